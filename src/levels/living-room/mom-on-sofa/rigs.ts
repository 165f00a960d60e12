/** Mom's rig on the sofa. */
import { rig, unusedStates } from '../../../cast/rig.ts';
import { stopAsOne } from '../../../game/scripts.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import type { ClipSymbol } from '../../../stage/index.ts';
import { momLeadsToGarden, momRefusing, momSendsToysAway, momWithAlbum } from '../unplayed/mom-on-sofa.ts';
import { momSaysItIsPemma, momWantsAlbum } from './talking.ts';
import { momCoolsRoom, momDrinksJuice, momLetsAlbumGo, momPutsPhotoIntoAlbum, momTakesPhoto } from './tasks.ts';
import { momLaughing, momWaiting, momWithPhoto, momWorried, momWorriedWithPhoto } from './waiting.ts';

/**
 * The empty place leaves a clip at the rig's own origin, so she keeps her seat when the state
 * changes.
 */
const here = (clip: ClipSymbol) => clip.at({});

/**
 * A state's position in this list is its frame in the rig, counted from 0: 'normal' is 0,
 * 'album_dissappear' 12, 'put_dirty_toys' 14. The two shadows below go by these numbers and skip
 * 13 and 16, the unused states. Adding or removing a state in the middle shifts those after it,
 * and the shadows' ranges have to shift with them.
 */
export const momOnSofa = rig('Mc_MomSitting', {
  states: [
    ['normal', here(momWaiting), stopAsOne],
    ['laugh', here(momLaughing)],
    ['tense', here(momWorried)],
    ['no', here(momRefusing)],
    ['ac_on', here(momCoolsRoom)],
    ['drink_juice', here(momDrinksJuice)],
    ['take_photo', here(momTakesPhoto)],
    ['its_you', here(momSaysItIsPemma)],
    ['normal_photo', here(momWithPhoto)],
    ['tense_photo', here(momWorriedWithPhoto)],
    ['keep_in_album', here(momWantsAlbum)],
    ['place_photo', here(momPutsPhotoIntoAlbum)],
    ['album_dissappear', here(momLetsAlbumGo)],
    ...unusedStates(1),
    ['put_dirty_toys', here(momSendsToysAway)],
    ['backyard', here(momLeadsToGarden)],
    ...unusedStates(1),
    ['normal_photo_album', here(momWithAlbum)],
  ],
  under: [floorShadow, floorShadow].map((shadow, i) =>
    shadow
      .at({ x: i ? 20 : -30, y: 156, scale: [0.5, 0.8] })
      .onFrames(0, 12)
      .onFrames(14, 15)
      .onFrames(17),
  ),
});

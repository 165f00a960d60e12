/** Mom's rig where she stands in the living room: by the sofa, and at the television. */
import { momLaughing, momTellsWhatIsLeft, momWaiting, momWorried } from '../../../cast/mom/moods.ts';
import { rig, unusedStates } from '../../../cast/rig.ts';
import { momClipPlace, momShadowPlace } from '../../../cast/standpoint.ts';
import { stopAsOne } from '../../../game/scripts.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import type { ClipSymbol } from '../../../stage/index.ts';
import { momWantsToWash } from '../unplayed/mom.ts';
import { comingInPlace, goingOutPlace, momComesBack, momEndsPlaying, momTakesLaundryOut, momWithBasket } from './basket.ts';
import { momDustsTelevision } from './dusting.ts';
import { momLetsVacuumGo, momVacuums, momVacuumsRoom } from './vacuuming.ts';

/** At the other end of the room, where she ends vacuuming and turns to Pemma. */
const far = { x: 344.2, mirrored: true } as const;
const here = (clip: ClipSymbol) => clip.at(momClipPlace);
const there = (clip: ClipSymbol) => clip.at(far);

// One part for several states, so that the clip plays on when the rig goes from one to another
const calm = here(momWaiting).cut(6, far);
const tense = here(momWorried).cut(7, far);
const withBasket = there(momWithBasket).cut(9, { x: 33.3 });

export const momStanding = rig('Mc_momstep3', {
  states: [
    ['normal', calm, stopAsOne],
    ['laugh', here(momLaughing)],
    ['tense', tense],
    ['cleaner1', momVacuums.named('m11').at(momClipPlace)],
    ['cleaner2', momVacuumsRoom.at({ x: 27.7, y: 64.7 })],
    ['vaccum_disappear', there(momLetsVacuumGo)],
    ['normal1', calm],
    ['tense1', tense],
    ['normal_basket', withBasket],
    ['normal_basket1', withBasket],
    ['stop_playing', there(momEndsPlaying)],
    ['go_out', momTakesLaundryOut.at(goingOutPlace)],
    ['come_in', momComesBack.at(comingInPlace)],
    ['clean_tv1', here(momDustsTelevision)],
    ...unusedStates(1),
    ['cleaner3', momVacuums.named('m12').at(far)],
    ['gonna_wash', there(momWantsToWash)],
    ...unusedStates(1),
    ['nothing', here(momTellsWhatIsLeft)],
    ['clean_tv', momDustsTelevision.named('cleanTv_mom').at(momClipPlace)],
    [null, here(momWithBasket)],
  ],
  under: [
    floorShadow
      .at(momShadowPlace)
      .cut(5, { x: 338 })
      .cut(9, { x: 27 })
      .cut(10, { x: 338 })
      .cut(13, { x: 3.1 })
      .cut(15, { x: 338 })
      .cut(18, { x: 3.1 })
      .onFrames(0, 3)
      .onFrames(5, 10)
      .onFrames(13, 13)
      .onFrames(15, 16)
      .onFrames(18),
  ],
});

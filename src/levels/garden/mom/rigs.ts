/** Mom's rigs in the back garden: by the swing, at the table and at the drying rack, and seated at the table. */
import { momLaughing, momTellsWhatIsLeft, momWaiting, momWorried } from '../../../cast/mom/moods.ts';
import { longState, rig, unusedStates } from '../../../cast/rig.ts';
import { momClipPlace, momShadowPlace } from '../../../cast/standpoint.ts';
import { stopAsOne } from '../../../game/scripts.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { touchArea } from '../../../props/unseen.ts';
import {
  momForbidsPin,
  momHangsPin,
  momLetsPemmaHelp,
  momTakesPin,
  momWantsToysWashed,
  momWithGarment,
  momWorriedWithGarment,
  momWorriedWithSmoothie,
} from '../unplayed/mom.ts';
import { momHangsLaundry } from './at-rack.ts';
import { momIsProud, momSpraysTable, momTakesCloth, momWipesTable, momWorriedWithCloth } from './at-table.ts';
import { momHangsSwing, momRakes, momScoldsPemma, momTakesRake } from './by-swing.ts';
import * as seated from '../unplayed/mom-seated.ts';
import { momComesOut, momGoesIn, momInDoor, momTakesSmoothie, momWithSmoothie } from './smoothie.ts';

/** Towards Pemma, who plays ball. */
const turned = { x: 12.2, mirrored: true } as const;
/**
 * The rows 'wash_toy' and 'great_work' share this one clip, so a change to it shows in both.
 */
const wantsToysWashed = momWantsToysWashed.at(momClipPlace);
/**
 * The rows of a rig count as its frames, from 0. 'normal' is row 0 and 'look_pemma1' is row 6, so
 * the cut at 6 leaves her as she is in the first and turns her in the second. A row put in between
 * would move 'look_pemma1' on, and the 6 would have to follow.
 */
const calmBySwing = momWaiting.at(momClipPlace).cut(6, turned);

/**
 * The unused rows hold the places 7 to 9, which keeps 'wash_toy' at row 10. In 'rake' two clips
 * lie together in one row.
 */
export const momBySwing = rig('Mc_momstep4', {
  at: momClipPlace,
  states: [
    ['normal', calmBySwing, stopAsOne],
    ['laugh', momLaughing],
    ['tense', momWorried],
    ['attach_swing', momHangsSwing],
    ['rake', [momTakesRake.at(momClipPlace), momRakes.named('mom_rack').at(momClipPlace)]],
    ['scold_pemma1', momScoldsPemma.at(turned)],
    ['look_pemma1', calmBySwing],
    ...unusedStates(3),
    ['wash_toy', wantsToysWashed],
    ['great_work', wantsToysWashed],
    ['nothing', momTellsWhatIsLeft],
  ],
  // A touch just beside her picks her up, too
  over: [touchArea(-61.2, -111.3, 138.5, 359.5)],
  under: [floorShadow.at(momShadowPlace)],
});

/** Small, in the door of the house. */
const inDoor = { x: 168.4, y: -95.3, scale: 0.514, mirrored: true } as const;
/**
 * One clip for both places: in row 2 she stands at momClipPlace, and from row 14, 'tense1', she is
 * in the door, at the same place as in 'normal1' just before it.
 */
const tense = momWorried.at(momClipPlace).cut(14, inDoor);
/**
 * Shared by the long 'hang_pin' state and the three rows without a name further down.
 */
const hangingPin = momHangsPin.at(momClipPlace);

/**
 * The frame numbers of the shadow count these rows. Rows 10 and 11, 'go_in_smoothie' and
 * 'come_out', get none here, because those clips draw their own, which changes size with her. Row
 * 15, 'blank', shows nobody, so it has none either. Row 13 is the first in the door, and there the
 * shadow becomes small. Whoever adds or drops a row must move these numbers and the cut in tense.
 * The laundry clip needs the name 'm1', because the moves pass the garment to 'mom3.m1.dress'.
 */
export const momAtTableAndRack = rig('Mc_momstep4table', {
  at: momClipPlace,
  states: [
    ['normal', momWaiting, stopAsOne],
    ['laugh', momLaughing],
    ['tense', tense],
    ['sure_baby', momLetsPemmaHelp],
    ['normal_cloth', momTakesCloth],
    ['tense_cloth', momWorriedWithCloth],
    ['spray_cleaner', momSpraysTable],
    ['clean_table', momWipesTable.named('mom_tableClean').at(momClipPlace)],
    ['hang', momHangsLaundry.named('m1').at(momClipPlace)],
    ['normal_smoothie', momTakesSmoothie],
    ['go_in_smoothie', momGoesIn],
    ['come_out', momComesOut.at({ x: 6.4, y: 66.7 })],
    ['great_job', momIsProud],
    ['normal1', momInDoor.at(inDoor)],
    ['tense1', tense],
    ['blank', null],
    [null, tense],
    [null, tense],
    ['dont', momForbidsPin],
    ['take_pin', momTakesPin],
    ...longState(3, 'hang_pin', hangingPin),
    ['normal_milkshake', momWithSmoothie],
    ['tense_milkshake', momWorriedWithSmoothie],
    [null, hangingPin],
    [null, hangingPin],
    [null, hangingPin],
    ['normal_dress', momWithGarment],
    ['tense_dress', momWorriedWithGarment],
  ],
  under: [
    floorShadow
      .at(momShadowPlace)
      .cut(13, { x: 165.6, y: 21, scale: [0.36, 0.51] })
      .cut(16, momShadowPlace)
      .onFrames(0, 9)
      .onFrames(12, 14)
      .onFrames(16),
  ],
});

/**
 * Neither shadow is bound to frames, so both lie under her in whichever row she is.
 */
export const momSeated = rig('Mc_MomSitting4', {
  states: [
    ['normal', seated.momWaiting, stopAsOne],
    ['laugh', seated.momLaughing],
    ['tense', seated.momWorried],
    ['great_work', seated.momPraisesWork],
    ['drink', seated.momDrinksSmoothie],
    ...longState(7, 'lets_rest', seated.momWantsToRest.at({})),
    ['no', seated.momRefusing],
  ],
  // The shadows of the seat and of her feet
  under: [
    floorShadow.at({ x: -5.9, y: 55.6, scale: [0.805, 1.715], skew: [-8.8, 0] }),
    floorShadow.at({ x: 3, y: 152, scale: [0.791, 1.26] }),
  ],
});

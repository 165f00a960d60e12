/** Mom's rigs in the bedroom: behind the bed, at the wardrobe, and at the window (never in play). */
import { momLaughing, momWaiting, momWorried } from '../../../cast/mom/moods.ts';
import { longState, rig, unlabelledStates } from '../../../cast/rig.ts';
import { momClipPlace, momShadowPlace } from '../../../cast/standpoint.ts';
import { stopAsOne } from '../../../game/scripts.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import type { ClipSymbol } from '../../../stage/index.ts';
import {
  momComesWithCake,
  momInvitesToDance,
  momInvitesToDanceAtWindow,
  momIsContent,
  momIsContentAtWindow,
  momIsImpressed,
  momLeadsOn,
  momLeadsOnFromWindow,
  momLeaves,
  momLetsPlateGo,
  momMakesBed,
  momPutsMusicOn,
  momSortsClothes,
  momThanksPemma,
  momWithCake,
  momWithCandy,
  momWithFoldedPile,
  momWithWhitePile,
} from '../unplayed/mom.ts';
import { momDustsWardrobe } from './cupboard.ts';
import { momWithNewDress } from './holding.ts';
import {
  momFillsBasket,
  momFillsWardrobe,
  momFoldsPemmaDress,
  momFoldsPinkStripedCloth,
  momFoldsWhiteCloth,
  momFoldsWhiteDress,
  momFoldsYellowDress,
} from './laundry.ts';
import { momPraisesPemma, momThinksOfDress } from './talking.ts';
import { momComesBack, momLeavesWithDress } from './walking.ts';

/**
 * One shared place keeps Mom from jumping when a rig changes state. The clips placed at `walk` are
 * the exception.
 */
const here = (clip: ClipSymbol) => clip.at(momClipPlace);
/**
 * Spread first into each rig, so these take frames 0, 1 and 2 everywhere. A mood added here shifts
 * the later states by one, and the shadow frames of `momAtWardrobe` must shift too.
 */
const moods = [
  ['normal', here(momWaiting), stopAsOne],
  ['laugh', here(momLaughing)],
  ['tense', here(momWorried)],
] as const;
/**
 * Each rig calls this for itself, and the wardrobe rig then narrows its shadow to certain frames.
 */
const shadow = () => floorShadow.at(momShadowPlace);

// One part for several states, so that the clip plays on when the rig goes from one to another
const foldingDress = here(momFoldsPemmaDress);
/**
 * This part fills the six unlabelled states and 'lets_dance' right after them, so the dance
 * invitation runs on through seven frames.
 */
const invitingToDance = here(momInvitesToDance);

/**
 * Clips that get a name can be reached by a path: `m1` leads to the part `cloth` inside
 * `momFillsBasket`. The folding clips share one report, 'clothFold', so the report alone does not
 * tell which cloth is done.
 */
export const momByBed = rig('Mc_momstep2', {
  states: [
    ...moods,
    ['fold_cloth5', foldingDress],
    ['drop_folded_cloth', momFillsBasket.named('m1').at(momClipPlace)],
    ['think', here(momThinksOfDress)],
    ...unlabelledStates(6, invitingToDance),
    ['lets_dance', invitingToDance],
    ['separate_cloths', here(momSortsClothes)],
    ['fold_cloth1', here(momFoldsWhiteCloth)],
    ['fold_cloth2', here(momFoldsPinkStripedCloth)],
    ['fold_cloth3', here(momFoldsWhiteDress)],
    ['fold_cloth4', here(momFoldsYellowDress)],
    ...longState(2, 'fold_cloth6', foldingDress),
    ...longState(7, 'set_bed', here(momMakesBed)),
    ['normal_folded_cloth', momWithFoldedPile.named('m1_1').at(momClipPlace)],
    ['good_job', here(momIsContent)],
    ['living_room', here(momLeadsOn)],
  ],
  under: [shadow()],
});

/** The clips in which she walks have their own shadow. */
const walk = { x: 6.4, y: 64.1 } as const;
/**
 * The order of states decides the frames in `under`, which leave out the four walks. After the
 * moods come 'clean_cupboard' at 3, 'go_out_dress' at 4, 'with_new_dress' at 5 and 'come_in1' at
 * 6. 'drop_white_fold' takes nine frames, 8 to 16, so 'thanku' is 17, and 'go_out' and 'come_in'
 * are 18 and 19. Insert or lengthen a state, and these ranges must be counted again, or a walk
 * gets two shadows.
 */
export const momAtWardrobe = rig('Mc_momstep2cupboard', {
  states: [
    ...moods,
    ['clean_cupboard', momDustsWardrobe.at(momClipPlace)],
    ['go_out_dress', momLeavesWithDress.at(walk)],
    ['with_new_dress', here(momWithNewDress)],
    ['come_in1', momComesBack.at(walk)],
    ['u_r_gud', here(momPraisesPemma)],
    ...longState(9, 'drop_white_fold', here(momFillsWardrobe)),
    ['thanku', here(momThanksPemma)],
    ['go_out', momLeaves.at(walk)],
    ['come_in', momComesWithCake.at(walk)],
    ['normal_cake', here(momWithCake)],
    ['great_job', here(momIsImpressed)],
    ...longState(3, 'plate_dissappear', here(momLetsPlateGo)),
    ['normal_white_fold', here(momWithWhitePile)],
    ['normal_candy', here(momWithCandy)],
  ],
  under: [shadow().onFrames(0, 3).onFrames(5, 5).onFrames(7, 17).onFrames(20)],
});

/**
 * None of these states is placed at `walk`, so the shadow needs no frame ranges.
 */
export const momAtWindow = rig('Mc_momstep2back', {
  states: [
    ...moods,
    ['start_music', here(momPutsMusicOn)],
    ['good_job', here(momIsContentAtWindow)],
    ...longState(3, 'living_room', here(momLeadsOnFromWindow)),
    ['lets_dance', here(momInvitesToDanceAtWindow)],
  ],
  under: [shadow()],
});

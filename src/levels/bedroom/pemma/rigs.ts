/** Pemma's rigs in the bedroom, once she has left her horse. */
import { pemmaLooksRight2, pemmaLooksUp, pemmaLooksUpInApron } from '../../../cast/pemma/looks.ts';
import { kneelingMoods, standingMoods, standingSlowlyMoods } from '../../../cast/pemma/moods.ts';
import { moodsOf, noMoodSounds, pemmaRig } from '../../../cast/pemma/states.ts';
import { longState, unusedStates } from '../../../cast/rig.ts';
import { pemmaClipPlace, pemmaShadowPlace } from '../../../cast/standpoint.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import {
  pemmaAsksMomWhatIsLeft,
  pemmaCheers,
  pemmaDances,
  pemmaDropsColouredCloth,
  pemmaDropsWhiteCloth,
  pemmaEatsCake,
  pemmaLaughingWithHeartsAtTable,
  pemmaTakesPencilFromTable,
  pemmaThanksForCandy,
  pemmaThinksAtWardrobe,
  pemmaWantsToHelp,
  pemmaWithColouredCloth,
  pemmaWithDuster,
  pemmaWithFoldedClothes,
  pemmaWithHardToy,
  pemmaWithSoftToy,
  pemmaWithWhiteCloth,
} from '../unplayed/pemma.ts';
import { pemmaIsAngry, pemmaShoutsAtRabbit } from './angry.ts';
import { pemmaLaughingWithHearts, pemmaSetsPillow } from './cheering.ts';
import { pemmaDropsDirtyCloth } from './laundry.ts';
import { pemmaLooksAtPapers, pemmaPilesPapers, pemmaPutsPencilAway } from './table.ts';
import { pemmaThanksMom } from './talking.ts';
import { pemmaPutsToyIntoBasket, pemmaPutsToyIntoWardrobe } from './toys.ts';
import { pemmaWalksToWardrobe, walkPlace } from './walking.ts';
import { pemmaDustsWardrobe, pemmaEatsCandy, pemmaPutsPileIntoWardrobe } from './wardrobe.ts';

/**
 * Gathers Pemma's clips into four rigs, one for each spot where she stands or kneels, and gives
 * their states the names that the moves set, such as `clean` or `set_pillow`. The place of a state
 * in its list is also its frame number, and the shadows under two of the rigs are cut by those
 * numbers. So a state put in or taken out moves all that follow, and the `onFrames` ranges have to
 * move with them. These seven moods fill 0 to 6 where the whole list is used, and a rig's own
 * states then begin at 7.
 */
const moods = ['normal', 'watch', 'tense', 'sob', 'cry', 'laugh', 'clap'] as const;
/**
 * A function, since each rig cuts the shadow to its own frames. At the table it is left out on 7
 * and 14, `place_pencil1` and `place_pencil`: both ends of a range count, so (0, 6) and (8, 13)
 * leave just 7 between them. The last `onFrames` has no end and runs on to the last state.
 */
const shadow = () => floorShadow.at({ ...pemmaShadowPlace, x: -21.9 });
/**
 * Clips that get a name here or serve several states are placed with this by hand, while the walk
 * to the wardrobe has `walkPlace`. The names matter to the moves: `baby4.b1.toy` finds the toy
 * through the `b1` given to `drop_toy`.
 */
const at = pemmaClipPlace;

// One part for several states, so that the clip plays on when the rig goes from one to another
const laughing = pemmaLaughingWithHearts.at(at);
/**
 * Fills 9 to 13 as `pile_paper`, and 15 and 16 without a name. `longState` takes up as many places
 * as its number says, five here, and that has to be counted in when working out a frame.
 */
const pilingPapers = pemmaPilesPapers.at(at);
/**
 * Stands on 10 without a name and on 20 as `drop_color_fold`. Those are the two frames that the
 * shadow of `pemmaAtWardrobe` leaves out, so the fixed shadow does not stay behind when she steps
 * aside. If this part moves in the list, both gaps have to move too.
 */
const puttingPileAway = pemmaPutsPileIntoWardrobe.at(at);
/**
 * Stands on 11 without a name and on 21 as `eat_candy`, each time right after the pile, and there
 * the fixed shadow is back.
 */
const eatingCandy = pemmaEatsCandy.at(at);

/** By the laundry basket and by the pillow; and by the two clothes baskets (never in play). */
export const pemmaInRoom = pemmaRig('Mc_Babystnd34_R', {
  states: [
    ...moodsOf(standingSlowlyMoods, moods),
    ['drop_dirty_cloth', pemmaDropsDirtyCloth.named('b1').at(at)],
    ['angry', pemmaIsAngry],
    ['shout', pemmaShoutsAtRabbit],
    ['set_pillow', pemmaSetsPillow],
    ['look_mom', pemmaLooksRight2],
    ['thanku', pemmaThanksMom],
    ['go_near_cupboard', pemmaWalksToWardrobe.at(walkPlace)],
    ...unusedStates(6),
    ['dance', pemmaDances],
    ['wanna_help', pemmaWantsToHelp],
    ['normal_curtain', pemmaLooksUp],
    ['drop_white_cloth', pemmaDropsWhiteCloth.named('b1_1').at(at)],
    ['drop_color_cloth', pemmaDropsColouredCloth.named('b1_2').at(at)],
    ['hurray', pemmaCheers],
    ...longState(3, 'end_laugh', laughing),
    ['normal_white_cloth', pemmaWithWhiteCloth.normal.named('b1_3').at(at)],
    ['normal_color_cloth', pemmaWithColouredCloth.normal.named('b1_4').at(at)],
  ],
  under: [shadow()],
});

/** On the floor by the toy basket. */
export const pemmaByBasket = pemmaRig('Mc_baby34sittingbasket', {
  states: [
    ['normal', kneelingMoods.normal, noMoodSounds],
    ...moodsOf(kneelingMoods, ['watch', 'tense', 'sob', 'cry', 'laugh']),
    ...longState(6, 'drop_toy', pemmaPutsToyIntoBasket.named('b1').at(at)),
    ['think', kneelingMoods.think],
    ['normal_toy', pemmaWithHardToy.normal.named('b1_1').at(at)],
    ['tense_toy', pemmaWithHardToy.tense.named('b1_2').at(at)],
    ['sob_toy', pemmaWithHardToy.sob.named('b1_3').at(at)],
  ],
  under: [floorShadow.at({ x: 20.4, y: 75.4, scale: [0.819, 0.959] })],
});

/** At the table under the window. Where she steps aside, her shadow goes with her. */
export const pemmaAtTable = pemmaRig('Mc_Babystnd34_Lstep2', {
  states: [
    ...moodsOf(standingMoods, moods),
    ['place_pencil1', pemmaPutsPencilAway],
    ['normal_look_paper', pemmaLooksAtPapers],
    ...longState(5, 'pile_paper', pilingPapers),
    ['place_pencil', pemmaTakesPencilFromTable],
    [null, pilingPapers],
    [null, pilingPapers],
    ['end_laugh', pemmaLaughingWithHeartsAtTable],
    ['wat_mom', pemmaAsksMomWhatIsLeft],
    ['normal_look', pemmaLooksUpInApron],
  ],
  under: [shadow().onFrames(0, 6).onFrames(8, 13).onFrames(15)],
});

/** Here, too, her shadow goes with her when she steps aside. */
export const pemmaAtWardrobe = pemmaRig('Mc_Babystnd34_cupboard', {
  states: [
    ...moodsOf(standingSlowlyMoods, moods),
    ['drop_toy', pemmaPutsToyIntoWardrobe.named('b1').at(at)],
    ['clean', pemmaDustsWardrobe],
    ['normal_duster', pemmaWithDuster.normal],
    [null, puttingPileAway],
    [null, eatingCandy],
    ['thanx_candy', pemmaThanksForCandy],
    ...longState(7, 'end_laugh', laughing),
    ['drop_color_fold', puttingPileAway],
    ['eat_candy', eatingCandy],
    ['think', pemmaThinksAtWardrobe],
    ...longState(6, 'eat_cake', pemmaEatsCake.at(at)),
    ['normal_curtain', pemmaLooksUp],
    ['wanna_help', pemmaWantsToHelp],
    ['normal_color_fold', pemmaWithFoldedClothes.normal],
    ['normal_toy', pemmaWithSoftToy.normal],
  ],
  under: [shadow().onFrames(0, 9).onFrames(11, 19).onFrames(21)],
});

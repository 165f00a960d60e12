/** Pemma's rigs in the back garden. On the swing she is part of the swing's rig: see `swing.ts`. */
import { atTubs, sitting, standingSlowly } from '../../../cast/pemma/figure.ts';
import { pemmaLooksRight, pemmaLooksRight2, pemmaSaysSheIsDone, pemmaThinks } from '../../../cast/pemma/looks.ts';
import { pemmaSittingLaughingWithHearts, sittingMoods, standingMoods, standingSlowlyMoods } from '../../../cast/pemma/moods.ts';
import { moodsOf, noMoodSounds, pemmaRig, withThing } from '../../../cast/pemma/states.ts';
import { thinkingFor } from '../../../cast/pemma/beginning.ts';
import { longState, unlabelledStates, unusedStates } from '../../../cast/rig.ts';
import {
  kneelingClipPlace,
  kneelingShadowPlace,
  pemmaClipPlace,
  pemmaShadowPlace,
  sittingShadowPlace,
} from '../../../cast/standpoint.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { pemmaDrinking } from '../pemma-drinking.ts';
import {
  pemmaAsksWhatNow,
  pemmaGivesPin,
  pemmaLooksAtMom,
  pemmaLooksAtMomStanding,
  pemmaOffersHelp,
  pemmaOpensChair,
  pemmaSaysOk,
  pemmaSaysYes,
  pemmaSaysYesOnChair,
  pemmaWithToys,
  pemmaWithWashedToys,
} from '../unplayed/pemma.ts';
import { pemmaHitsBall, pemmaHitsBallFar, pemmaPlacesBall, pemmaWithBat } from './ball.ts';
import { pemmaEatsCookie, pemmaThinksOnChair } from './chair.ts';
import { pemmaHangsToy, pemmaPlaysWithPin } from './hanging.ts';
import { pemmaDropsLeaves, pemmaEmptiesBasket, pemmaPutsRabbitDown, pemmaScoldsRabbit } from './leaves.ts';
import { pemmaIsBored, pemmaIsSorry, pemmaThanksMom } from './talking.ts';
import { atTubsMoods } from './tubs.ts';
import { pemmaDropsToys, pemmaIsHungry, pemmaPutsToysIntoWater, pemmaRinsesToys, pemmaScrubsToys } from './washing.ts';

/**
 * A function, so that each rig gets a shadow part of its own, which it may place anew, as the rig
 * at the ball stand does with its x.
 */
const shadow = () => floorShadow.at(pemmaShadowPlace);

/**
 * Clips listed bare leave their place to the rig. Those wrapped by `longState` bring their own
 * `at`, which has to be the same place, or Pemma would jump when the state changes. The names are
 * what a state is asked for by, so they can't be changed here alone.
 */
export const pemmaAtBallStand = pemmaRig('Mc_BabystndTBall', {
  states: [
    ...moodsOf(standingSlowlyMoods),
    ...withThing('bat', pemmaWithBat),
    ['place_ball', pemmaPlacesBall],
    ['hit_ball_near', pemmaHitsBall],
    ['hit_ball_far', pemmaHitsBallFar],
    ['sorry', pemmaIsSorry],
    ...longState(5, 'think', thinkingFor(60, standingSlowly, pemmaThinks).at(pemmaClipPlace)),
    ['help', pemmaOffersHelp],
    ['look_mom', pemmaLooksRight2],
    ...longState(14, 'yes_mom', pemmaSaysYes.at(pemmaClipPlace)),
    ...unusedStates(1),
    ['i_m_done', pemmaSaysSheIsDone],
  ],
  under: [shadow().at({ x: 5.1 })],
});

/**
 * One part for both laugh and end_laugh, so on the grass the two states look alike. On the chair
 * end_laugh has a clip of its own, with hearts.
 */
const laughing = standingMoods.laugh.at(pemmaClipPlace);

/** At the dustbin, and at the drying rack. */
export const pemmaOnGrass = pemmaRig('Mc_Babystndstep4', {
  states: [
    ['normal', standingMoods.normal],
    ['cry', null],
    ['laugh', laughing],
    ['end_laugh', laughing],
    ...moodsOf(standingMoods, ['watch', 'tense', 'sob']),
    ['drop_leaves', pemmaEmptiesBasket],
    ['wat_mom', pemmaAsksWhatNow],
    ['ok', pemmaSaysOk],
    ['play_with_pin', pemmaPlaysWithPin],
    ['give_pin', pemmaGivesPin],
    ['hang_toy', pemmaHangsToy.named('b1').at(pemmaClipPlace)],
    ['look_mom', pemmaLooksAtMomStanding],
    ['thanx', pemmaThanksMom],
  ],
  under: [shadow()],
});

/** Never shown in play. */
export const pemmaByChair = pemmaRig('Mc_Babystep4Chair', {
  states: [
    ...moodsOf(standingSlowlyMoods, ['normal', 'cry', 'laugh', 'watch', 'tense', 'sob']),
    ...longState(7, 'set_chair', pemmaOpensChair.at(pemmaClipPlace)),
    ['look_mom', pemmaLooksRight],
  ],
  under: [shadow()],
});

/**
 * For both rigs in which she is on the grass. On the chair her shadow has another place,
 * `sittingShadowPlace`.
 */
const seatedShadow = () => floorShadow.at(kneelingShadowPlace);
/**
 * Shared by the rigs at the leaves and at the tubs, so a change shows in both. The thinking mood
 * isn't among them: only the rig at the tubs has it, and adds it as a long state.
 */
const sittingOnGrass = moodsOf(atTubsMoods, ['normal', 'cry', 'laugh', 'watch', 'tense', 'sob']);

/**
 * `at` has to stay the `kneelingClipPlace` that `inClip` in `leaves.ts` reckons with. If it moved
 * here alone, the rabbit, the basket and the spilt leaves in her clip would no longer lie where
 * the scene has them.
 */
export const pemmaByLeaves = pemmaRig('Mc_babysittingstep4dusbin', {
  at: kneelingClipPlace,
  states: [
    ...sittingOnGrass,
    ['drop_leaves', pemmaDropsLeaves.named('baby_leaves').at(kneelingClipPlace)],
    ['scold_rabbit', pemmaScoldsRabbit],
    ['put_rabbit_down', pemmaPutsRabbitDown],
  ],
  under: [seatedShadow()],
});

/**
 * The washing clips join by their poses: drop_toy ends with her hands as wash_toy begins, and
 * drop_clean_toy ends as wash_toyCW and hungry begin. Put them in another order and her arms jump.
 * The tubs drawn in these clips are converted with `kneelingClipPlace` as well, so it can't be
 * changed for this rig alone.
 */
export const pemmaAtTubs = pemmaRig('Mc_babysittingstep4', {
  at: kneelingClipPlace,
  states: [
    ...sittingOnGrass,
    ['drop_toy', pemmaDropsToys.named('b1').at(kneelingClipPlace)],
    ['wash_toy', pemmaScrubsToys.named('b1_1').at(kneelingClipPlace)],
    ['drop_clean_toy', pemmaPutsToysIntoWater.named('b1_2').at(kneelingClipPlace)],
    ['wash_toyCW', pemmaRinsesToys.named('b1_3').at(kneelingClipPlace)],
    ['hungry', pemmaIsHungry],
    ...longState(9, 'think', thinkingFor(60, atTubs, atTubsMoods.think).at(kneelingClipPlace)),
    ['normal_toy', pemmaWithToys.normal],
    ['tense_toy', pemmaWithToys.tense],
    ...longState(3, 'sob_toy', pemmaWithToys.sob.at(kneelingClipPlace)),
    ...withThing('clean_toy', pemmaWithWashedToys),
  ],
  under: [seatedShadow()],
});

/**
 * Also fills the twelve states without a label, six after think and six after look_mom, so it is
 * placed once and used for all.
 */
const sayingYes = pemmaSaysYesOnChair.at(pemmaClipPlace);

/**
 * She thinks for 45 here and for 60 in the other rigs. The clap is the one state written out with
 * a third entry, `noMoodSounds`, which the swing's rig uses too for its normal state.
 */
export const pemmaOnChair = pemmaRig('Mc_Babychair', {
  states: [
    ...moodsOf(sittingMoods, ['normal', 'cry', 'laugh', 'watch', 'tense', 'sob']),
    ['end_laugh', pemmaSittingLaughingWithHearts],
    ['eat', pemmaEatsCookie],
    ['getting_bore', pemmaIsBored],
    ['think', thinkingFor(45, sitting, pemmaThinksOnChair)],
    ...unlabelledStates(6, sayingYes),
    ['drink', pemmaDrinking],
    ['yes_mom', sayingYes],
    ['look_mom', pemmaLooksAtMom],
    ...unlabelledStates(6, sayingYes),
    ['clap', sittingMoods.clap, noMoodSounds],
  ],
  under: [floorShadow.at(sittingShadowPlace)],
});

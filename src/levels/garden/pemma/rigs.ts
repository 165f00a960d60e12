/** Pemma in the back garden, as the rules see her, wherever she is carried. On the swing she is part of it: see `swing.ts`. */
import { pemmaLooksRight, pemmaLooksRight2, pemmaSaysSheIsDone, pemmaThinks } from '../../../cast/pemma/looks.ts';
import { pemmaSittingLaughingWithHearts, sittingMoods, standingMoods, standingSlowlyMoods } from '../../../cast/pemma/moods.ts';
import { moodsOf, noMoodSounds, pemmaRig, withThing } from '../../../cast/pemma/states.ts';
import { unused } from '../../../cast/rig.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { pemmaDrinking } from '../pemma-drinking.ts';
import { pemmaLooksAtMom, pemmaThinksOnChair } from './chair.ts';
import { atTubsMoods, pemmaWithToys, pemmaWithWashedToys } from './tubs.ts';

const shadow = () => floorShadow.at({ x: -28.2, y: 174.5, scale: [1.016, 1.318] });

export const pemmaAtBallStand = pemmaRig('Mc_BabystndTBall', {
  states: [
    ...moodsOf(standingSlowlyMoods),
    ['normal_bat', null],
    ['tense_bat', null],
    ['sob_bat', null],
    ['place_ball', null],
    ['hit_ball_near', null],
    ['hit_ball_far', null],
    ['sorry', null],
    ['think', pemmaThinks],
    ...unused(4),
    ['help', null],
    ['look_mom', pemmaLooksRight2],
    ['yes_mom', null],
    ...unused(14),
    ['i_m_done', pemmaSaysSheIsDone],
  ],
  under: [shadow().at({ x: 5.1 })],
});

/** At the dustbin, and at the drying rack. */
export const pemmaOnGrass = pemmaRig('Mc_Babystndstep4', {
  states: [
    ['normal', standingMoods.normal],
    ['cry', null],
    ['laugh', standingMoods.laugh],
    ['end_laugh', standingMoods.laugh],
    ...moodsOf(standingMoods, ['watch', 'tense', 'sob']),
    ['drop_leaves', null],
    ['wat_mom', null],
    ['ok', null],
    ['play_with_pin', null],
    ['give_pin', null],
    ['hang_toy', null],
    ['look_mom', null],
    ['thanx', null],
  ],
  under: [shadow()],
});

/** Where no play brings her. */
export const pemmaByChair = pemmaRig('Mc_Babystep4Chair', {
  states: [
    ...moodsOf(standingSlowlyMoods, ['normal', 'cry', 'laugh', 'watch', 'tense', 'sob']),
    ['set_chair', null],
    ...unused(6),
    ['look_mom', pemmaLooksRight],
  ],
  under: [shadow()],
});

const atClipPlace = { x: -10.9, y: -57.6 } as const;
const seatedShadow = () => floorShadow.at({ x: 11.9, y: 73, scale: [0.819, 0.959] });
const sittingOnGrass = moodsOf(atTubsMoods, ['normal', 'cry', 'laugh', 'watch', 'tense', 'sob']);

export const pemmaByLeaves = pemmaRig('Mc_babysittingstep4dusbin', {
  at: atClipPlace,
  states: [...sittingOnGrass, ['drop_leaves', null], ['scold_rabbit', null], ['put_rabbit_down', null]],
  under: [seatedShadow()],
});

export const pemmaAtTubs = pemmaRig('Mc_babysittingstep4', {
  at: atClipPlace,
  states: [
    ...sittingOnGrass,
    ['drop_toy', null],
    ['wash_toy', null],
    ['drop_clean_toy', null],
    ['wash_toyCW', null],
    ['hungry', null],
    ['think', atTubsMoods.think],
    ...unused(8),
    ...withThing('toy', pemmaWithToys),
    ...unused(2),
    ...withThing('clean_toy', pemmaWithWashedToys),
  ],
  under: [seatedShadow()],
});

export const pemmaOnChair = pemmaRig('Mc_Babychair', {
  states: [
    ...moodsOf(sittingMoods, ['normal', 'cry', 'laugh', 'watch', 'tense', 'sob']),
    ['end_laugh', pemmaSittingLaughingWithHearts],
    ['eat', null],
    ['getting_bore', null],
    ['think', pemmaThinksOnChair],
    ...unused(6),
    ['drink', pemmaDrinking],
    ['yes_mom', null],
    ['look_mom', pemmaLooksAtMom],
    ...unused(6),
    ['clap', sittingMoods.clap, noMoodSounds],
  ],
  under: [floorShadow.at({ x: -4.6, y: 88.1, scale: [0.889, 1.491], skew: [-7.4, 0] })],
});

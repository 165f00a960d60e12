/** Pemma in the bedroom, as the rules see her once she has left her horse. */
import { pemmaLooksRight2, pemmaLooksUp, pemmaLooksUpInApron } from '../../../cast/pemma/looks.ts';
import { kneelingMoods, standingMoods, standingSlowlyMoods } from '../../../cast/pemma/moods.ts';
import { moodsOf, noMoodSounds, pemmaRig } from '../../../cast/pemma/states.ts';
import { unused } from '../../../cast/rig.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { pemmaThanksMom, pemmaWantsToHelp } from './talking.ts';

const moods = ['normal', 'watch', 'tense', 'sob', 'cry', 'laugh', 'clap'] as const;

/** By the laundry basket and by the pillow; and by the two clothes baskets, where no play brings her. */
export const pemmaInRoom = pemmaRig('Mc_Babystnd34_R', {
  states: [
    ...moodsOf(standingSlowlyMoods, moods),
    ['drop_dirty_cloth', null],
    ['angry', null],
    ['shout', null],
    ['set_pillow', null],
    ['look_mom', pemmaLooksRight2],
    ['thanku', pemmaThanksMom],
    ['go_near_cupboard', null],
    ...unused(6),
    ['dance', null],
    ['wanna_help', pemmaWantsToHelp],
    ['normal_curtain', pemmaLooksUp],
    ['drop_white_cloth', null],
    ['drop_color_cloth', null],
    ['hurray', null],
    ['end_laugh', null],
    ...unused(2),
    ['normal_white_cloth', null],
    ['normal_color_cloth', null],
  ],
  under: [floorShadow.at({ x: -21.9, y: 174.5, scale: [1.016, 1.318] })],
});

/** On the floor by the toy basket. */
export const pemmaByBasket = pemmaRig('Mc_baby34sittingbasket', {
  states: [
    ['normal', kneelingMoods.normal, noMoodSounds],
    ...moodsOf(kneelingMoods, ['watch', 'tense', 'sob', 'cry', 'laugh']),
    ['drop_toy', null],
    ...unused(5),
    ['think', kneelingMoods.think],
    ['normal_toy', null],
    ['tense_toy', null],
    ['sob_toy', null],
  ],
  under: [floorShadow.at({ x: -21.9, y: 174.5, scale: [1.016, 1.318] })],
});

/** At the table under the window. */
export const pemmaAtTable = pemmaRig('Mc_Babystnd34_Lstep2', {
  states: [
    ...moodsOf(standingMoods, moods),
    ['place_pencil1', null],
    ['normal_look_paper', null],
    ['pile_paper', null],
    ...unused(4),
    ['place_pencil', null],
    ...unused(2),
    ['end_laugh', null],
    ['wat_mom', null],
    ['normal_look', pemmaLooksUpInApron],
  ],
  under: [floorShadow.at({ x: -21.9, y: 174.5, scale: [1.016, 1.318] })],
});

/** At the wardrobe. */
export const pemmaAtWardrobe = pemmaRig('Mc_Babystnd34_cupboard', {
  states: [
    ...moodsOf(standingSlowlyMoods, moods),
    ['drop_toy', null],
    ['clean', null],
    ['normal_duster', null],
    ...unused(2),
    ['thanx_candy', null],
    ['end_laugh', null],
    ...unused(6),
    ['drop_color_fold', null],
    ['eat_candy', null],
    ['think', null],
    ['eat_cake', null],
    ...unused(5),
    ['normal_curtain', pemmaLooksUp],
    ['wanna_help', pemmaWantsToHelp],
    ['normal_color_fold', null],
    ['normal_toy', null],
  ],
  under: [floorShadow.at({ x: -21.9, y: 174.5, scale: [1.016, 1.318] })],
});

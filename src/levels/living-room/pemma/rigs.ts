/** Pemma in the living room, as the rules see her. */
import { kneelingMoods, standingSlowlyMoods } from '../../../cast/pemma/moods.ts';
import { pemmaRig } from '../../../cast/pemma/states.ts';
import { unused } from '../../../cast/rig.ts';
import { onChairMoods } from './chair.ts';

/** On her chair, where the level finds her. */
export const pemmaOnChair = pemmaRig('Mc_Babysittingstep3', {
  states: [
    ['normal', onChairMoods.normal],
    ['cry', null],
    ['laugh', onChairMoods.laugh],
    ['watch', onChairMoods.watch],
    ['tense', onChairMoods.tense],
    ['sob', onChairMoods.sob],
    ['clap', onChairMoods.clap],
    ['drink_juice', null],
    ['play_toy', null],
    ...unused(1),
    ['got_energy', null],
    ['yes_mom', null],
    ['get_up', null],
    ...unused(1),
    ['end_laugh', null],
    ['eat', null],
  ],
});

/** On the floor by the toy basket. */
export const pemmaByBasket = pemmaRig('Mc_baby34sittibasketstep3', {
  states: [
    ['normal', kneelingMoods.normal],
    ['cry', null],
    ['laugh', kneelingMoods.laugh],
    ['watch', kneelingMoods.watch],
    ['tense', kneelingMoods.tense],
    ['sob', kneelingMoods.sob],
    ['drop_toy', null],
    ['look_table', null],
    ['table_dirty', null],
    ...unused(3),
    ['drop_flower', null],
    ...unused(6),
    ['think', null],
    ['look_mom', null],
    ...unused(1),
    ['normal_toy', null],
    ['tense_toy', null],
    ['sob_toy', null],
    ['normal_book', null],
    ['tense_book', null],
    ['sob_book', null],
  ],
});

/** At the book cupboard, and at the shoe rack. */
export const pemmaAtCupboard = pemmaRig('Mc_Babystnd34_bookcupboard', {
  states: [
    ['normal', standingSlowlyMoods.normal],
    ['cry', null],
    ['laugh', standingSlowlyMoods.laugh],
    ['watch', standingSlowlyMoods.watch],
    ['tense', standingSlowlyMoods.tense],
    ['sob', standingSlowlyMoods.sob],
    ['clap', standingSlowlyMoods.clap],
    ['normal_book', null],
    ['tense_book', null],
    ['sob_book', null],
    ['place_magazine', null],
    ['mom_gonna_shout', null],
    ['place_shoe1', null],
    ['think', null],
    ...unused(1),
    ['place_shoe2', null],
    ['done', null],
    ['ok', null],
    ['look_mom2', null],
    ...unused(1),
    ['think1', null],
    ['normal_magazine', null],
    ['normal_look', null],
  ],
});

/** By the fish bowl. */
export const pemmaAtFishBowl = pemmaRig('Mc_Babystnd34_tnk', {
  states: [
    ['normal', standingSlowlyMoods.normal],
    ['cry', null],
    ['laugh', standingSlowlyMoods.laugh],
    ['watch', standingSlowlyMoods.watch],
    ['tense', standingSlowlyMoods.tense],
    ['sob', standingSlowlyMoods.sob],
    ['clap', standingSlowlyMoods.clap],
    ['fish_food', null],
    ['disappear_food', null],
    ['look_photo', null],
    ['normal_photo', null],
    ['tense_photo', null],
    ['sob_photo', null],
    ...unused(1),
    ['normal_look', null],
    ['think', null],
    ['normal_food', null],
  ],
});

/** On the sofa, with the photo. */
export const pemmaOnSofa = pemmaRig('Mc_Babysofa', {
  states: [
    ['normal', null],
    ['laugh', null],
    ['watch', null],
    ['normal_photo', null],
    ['tense_photo', null],
    ['sob_photo', null],
    ['granny', null],
    ['give_photo', null],
    ['look_mom11', null],
    ['ok_mom', null],
    ['end_laugh', null],
    ['clap', null],
    ...unused(1),
    ['come_here', null],
    ['look_mom1', null],
    ['its_me', null],
    ['ok', null],
    ...unused(1),
    ['cry', null],
    ['tense', null],
    ['sob', null],
  ],
});

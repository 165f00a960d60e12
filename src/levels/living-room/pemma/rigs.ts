/** Pemma's rigs in the living room. */
import { pemmaLooksRight, pemmaLooksUp, pemmaSaysSheIsDone, pemmaThinks } from '../../../cast/pemma/looks.ts';
import { kneelingMoods, pemmaSittingLaughingWithHearts, sittingMoods, standingSlowlyMoods } from '../../../cast/pemma/moods.ts';
import { moodsOf, pemmaRig, withThing } from '../../../cast/pemma/states.ts';
import { unusedStates } from '../../../cast/rig.ts';
import { kneelingClipPlace, kneelingShadowPlace, pemmaShadowPlace, sittingShadowPlace } from '../../../cast/standpoint.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import {
  pemmaCallsMom,
  pemmaEatsCookieOnChair,
  pemmaFindsHerselfInPhoto,
  pemmaHasEnergyAgain,
  pemmaLaughingWithHeartsOnChair,
  pemmaLooksAtMomWithPhoto,
  pemmaLooksUpAtMom,
  pemmaPutsPurpleShoesAway,
  pemmaSaysOkAtShoeRack,
  pemmaSaysOkWithPhoto,
  pemmaSaysYesOnChair,
  pemmaWatchesTable,
  pemmaWithBooks2,
  pemmaWithJar,
  pemmaWithToyInLap,
} from '../unplayed/pemma.ts';
import {
  pemmaLooksAtTable,
  pemmaPutsFlowerIntoPot,
  pemmaPutsToyIntoBasket,
  pemmaTakesBooks,
  pemmaWithBooksInLap,
} from './basket.ts';
import { onChairMoods, onChairPlace, pemmaDrinksJuice, pemmaRocksToyRabbit } from './chair.ts';
import { pemmaPutsBlackShoesAway, pemmaPutsBooksAway, pemmaWithBooks } from './cupboard.ts';
import { pemmaFeedsFish, pemmaLooksAtPhoto, pemmaPutsJarAway } from './fish-bowl.ts';
import { pemmaGetsUp } from '../unplayed/pemma-getting-up.ts';
import { pemmaTakesPhoto, pemmaWithPhoto, pemmaWithPhotoOnSofa } from './photo.ts';
import { pemmaGivesPhotoToMom, pemmaLooksAtMomOnSofa } from './sofa.ts';
import { pemmaAsksWhoIsInPhoto, pemmaSaysOkOnSofa, pemmaThinksOfFish, pemmaThinksOfShoes } from './talking.ts';

/**
 * Each rig gathers the clips for one spot into a list of named states, and the length and order of
 * that list matter. The shadow ranges in pemmaByBasket follow it. Counted from 0, six moods fill 0
 * to 5, drop_toy is 6, drop_flower 12, think 19, look_mom 20, and the toy states start at 22. The
 * shadow is left off 13 to 18 and 21, where unusedStates holds the places. Adding or dropping an
 * entry shifts all that follow. This helper serves the two standing rigs; x comes after the
 * spread, so 5.1 replaces the shared x.
 */
const shadow = () => floorShadow.at({ ...pemmaShadowPlace, x: 5.1 });

/** On her chair, where she starts the level. */
export const pemmaOnChair = pemmaRig('Mc_Babysittingstep3', {
  at: onChairPlace,
  states: [
    ...moodsOf(onChairMoods),
    ['drink_juice', pemmaDrinksJuice],
    ['play_toy', pemmaRocksToyRabbit],
    ...unusedStates(1),
    ['got_energy', pemmaHasEnergyAgain],
    ['yes_mom', pemmaSaysYesOnChair],
    ['get_up', pemmaGetsUp],
    ...unusedStates(1),
    ['end_laugh', pemmaLaughingWithHeartsOnChair],
    ['eat', pemmaEatsCookieOnChair],
  ],
});

/** On the floor by the toy basket. */
export const pemmaByBasket = pemmaRig('Mc_baby34sittibasketstep3', {
  at: kneelingClipPlace,
  states: [
    ...moodsOf(kneelingMoods, ['normal', 'cry', 'laugh', 'watch', 'tense', 'sob']),
    ['drop_toy', pemmaPutsToyIntoBasket.named('b1').at(kneelingClipPlace)],
    ['look_table', pemmaLooksAtTable],
    ['table_dirty', pemmaWatchesTable],
    ...unusedStates(3),
    ['drop_flower', pemmaPutsFlowerIntoPot.named('b1_flower').at(kneelingClipPlace)],
    ...unusedStates(6),
    ['think', kneelingMoods.think],
    ['look_mom', pemmaLooksUpAtMom],
    ...unusedStates(1),
    ...withThing('toy', pemmaWithToyInLap),
    ...withThing('book', { ...pemmaWithBooksInLap, normal: pemmaTakesBooks }),
  ],
  under: [floorShadow.at(kneelingShadowPlace).onFrames(0, 12).onFrames(19, 20).onFrames(22)],
});

/** At the book cupboard, and at the shoe rack. */
export const pemmaAtCupboard = pemmaRig('Mc_Babystnd34_bookcupboard', {
  states: [
    ...moodsOf(standingSlowlyMoods),
    ...withThing('book', pemmaWithBooks),
    ['place_magazine', pemmaPutsBooksAway],
    ['mom_gonna_shout', pemmaThinksOfShoes],
    ['place_shoe1', pemmaPutsBlackShoesAway],
    ['think', pemmaThinksOfFish],
    ...unusedStates(1),
    ['place_shoe2', pemmaPutsPurpleShoesAway],
    ['done', pemmaSaysSheIsDone],
    ['ok', pemmaSaysOkAtShoeRack],
    ['look_mom2', pemmaLooksRight],
    ...unusedStates(1),
    ['think1', pemmaThinks],
    ['normal_magazine', pemmaWithBooks2],
    ['normal_look', pemmaLooksUp],
  ],
  under: [shadow()],
});

/** By the fish bowl. */
export const pemmaAtFishBowl = pemmaRig('Mc_Babystnd34_tnk', {
  states: [
    ...moodsOf(standingSlowlyMoods),
    ['fish_food', pemmaFeedsFish],
    ['disappear_food', pemmaPutsJarAway],
    ['look_photo', pemmaLooksAtPhoto],
    ...withThing('photo', { ...pemmaWithPhoto, normal: pemmaTakesPhoto }),
    ...unusedStates(1),
    ['normal_look', pemmaLooksUp],
    ['think', pemmaThinks],
    ['normal_food', pemmaWithJar],
  ],
  under: [shadow()],
});

/** On the sofa, with the photo. */
export const pemmaOnSofa = pemmaRig('Mc_Babysofa', {
  states: [
    ...moodsOf(sittingMoods, ['normal', 'laugh', 'watch']),
    ...withThing('photo', pemmaWithPhotoOnSofa),
    ['granny', pemmaAsksWhoIsInPhoto],
    ['give_photo', pemmaGivesPhotoToMom],
    ['look_mom11', pemmaLooksAtMomOnSofa],
    ['ok_mom', pemmaSaysOkOnSofa],
    ['end_laugh', pemmaSittingLaughingWithHearts],
    ['clap', sittingMoods.clap],
    ...unusedStates(1),
    ['come_here', pemmaCallsMom],
    ['look_mom1', pemmaLooksAtMomWithPhoto],
    ['its_me', pemmaFindsHerselfInPhoto],
    ['ok', pemmaSaysOkWithPhoto],
    ...unusedStates(1),
    ...moodsOf(sittingMoods, ['cry', 'tense', 'sob']),
  ],
  under: [floorShadow.at(sittingShadowPlace)],
});

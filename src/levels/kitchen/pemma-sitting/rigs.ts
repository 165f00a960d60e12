/** Pemma's rig on the little table by the dry rack. */
import { pemmaSittingLaughingWithHearts, sittingMoods } from '../../../cast/pemma/moods.ts';
import { moodsOf, noMoodSounds, pemmaRig, withThing } from '../../../cast/pemma/states.ts';
import { longState, unusedStates } from '../../../cast/rig.ts';
import { pemmaClipPlace as at, sittingShadowPlace } from '../../../cast/standpoint.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import {
  pemmaDriesGlass,
  pemmaPlacesGlass,
  pemmaPromisesMilk,
  pemmaPutsCupsAway,
  pemmaPutsGlassesAway,
  pemmaWithBananaPeel,
  pemmaWithDish,
  pemmaWithSpoon,
} from '../unplayed/pemma-sitting.ts';
import { pemmaEatsCookies } from './cookie.ts';
import { pemmaLicksLips } from './cupboard.ts';
import { pemmaDriesCup, pemmaDriesDish, pemmaDriesSpoon, pemmaPlacesCup, pemmaPlacesDish, pemmaPlacesSpoon } from './drying.ts';
import { pemmaWithCatBowl, pemmaWithCloth, pemmaWithDriedPiece } from './holding.ts';
import { pemmaScoldsCat } from './kitty.ts';
import { onTableMoods } from './moods.ts';

/**
 * Placed once and handed to both `cookie` and the `cookie eat` state at the end of the list, so a
 * change here reaches both. Entries below that are renamed or go through longState carry `at`
 * themselves; the plain mood clips are handed over without a place.
 */
const eating = pemmaEatsCookies.at(at);

/**
 * Without the apron her moods come from sittingMoods, with it from onTableMoods, and `cry_apron`
 * has null for a clip. States are picked by these strings, so keep each spelling. Near twins
 * differ: `place_cup_cloth` plays pemmaPlacesCup, while `place_cup` is the state of length 9 with
 * pemmaPutsCupsAway; `place_glass_cloth` and `place_glass` are split in the same way. The cloth,
 * spoon and banana get their states from withThing; dish, utensil and milk are written out as
 * normal, tense and sob, the last two because each clip needs a name of its own. One shadow lies
 * under all states.
 */
export const pemmaOnTable = pemmaRig('Mc_Babystnd34sitting', {
  states: [
    ['normal', sittingMoods.normal, noMoodSounds],
    ...moodsOf(sittingMoods, ['cry', 'laugh', 'watch', 'tense', 'sob', 'clap']),
    ...unusedStates(1),
    ['normal_apron', onTableMoods.normal],
    ['cry_apron', null],
    ['laugh_apron', onTableMoods.laugh],
    ['watch_apron', onTableMoods.watch],
    ['tense_apron', onTableMoods.tense],
    ['sob_apron', onTableMoods.sob],
    ['clap_apron', onTableMoods.clap],
    ...withThing('cloth', pemmaWithCloth),
    ['clean_dish', pemmaDriesDish],
    ['place_dish', pemmaPlacesDish.named('baby_dish').at(at)],
    ['clean_cup', pemmaDriesCup],
    ['place_cup_cloth', pemmaPlacesCup],
    ['clean_spoon', pemmaDriesSpoon],
    ['place_spoon_cloth', pemmaPlacesSpoon],
    ['normal_utensil', pemmaWithDriedPiece.normal.named('b2').at(at)],
    ['tense_utensil', pemmaWithDriedPiece.tense.named('b3').at(at)],
    ['sob_utensil', pemmaWithDriedPiece.sob.named('b4').at(at)],
    ['licking_anim', pemmaLicksLips],
    ['cookie', eating],
    ['kitty', pemmaScoldsCat],
    ['normal_milk', pemmaWithCatBowl.normal.named('b2_1').at(at)],
    ['tense_milk', pemmaWithCatBowl.tense.named('b2_2').at(at)],
    ['sob_milk', pemmaWithCatBowl.sob.named('b2_3').at(at)],
    ...unusedStates(1),
    ...longState(9, 'place_cup', pemmaPutsCupsAway.at(at)),
    ['end_laugh', pemmaSittingLaughingWithHearts],
    ['normal_dish', pemmaWithDish.normal],
    ['tense_dish', pemmaWithDish.tense],
    ['sob_dish', pemmaWithDish.sob, noMoodSounds],
    ['clean_glass', pemmaDriesGlass],
    ['place_glass_cloth', pemmaPlacesGlass],
    ...withThing('spoon', pemmaWithSpoon),
    ['place_glass', pemmaPutsGlassesAway],
    ['wait_kitty', pemmaPromisesMilk],
    ...withThing('banana', pemmaWithBananaPeel),
    ...longState(2, 'cookie eat', eating),
  ],
  under: [floorShadow.at(sittingShadowPlace)],
});

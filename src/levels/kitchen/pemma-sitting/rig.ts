/** Pemma on the little table by the dry rack, as the rules see her. */
import {
  pemmaSitting,
  pemmaSittingClapping,
  pemmaSittingLaughing,
  pemmaSittingLaughingWithHearts,
  pemmaSittingSobbing,
  pemmaSittingTense,
  pemmaSittingWatchful,
} from '../../../cast/pemma/moods.ts';
import { noMoodSounds, pemmaRig } from '../../../cast/pemma/states.ts';
import { floorShadow } from '../../../props/things.ts';
import { pemmaClipPlace as at } from '../places.ts';
import { pemmaEatsCookies } from './cookie.ts';
import { pemmaLicksLips, pemmaPutsCupsAway, pemmaPutsGlassesAway } from './cupboard.ts';
import {
  pemmaDriesCup,
  pemmaDriesDish,
  pemmaDriesGlass,
  pemmaDriesSpoon,
  pemmaPlacesCup,
  pemmaPlacesDish,
  pemmaPlacesGlass,
  pemmaPlacesSpoon,
} from './drying.ts';
import {
  pemmaWithBananaPeel,
  pemmaWithCatBowl,
  pemmaWithCloth,
  pemmaWithDish,
  pemmaWithDriedPiece,
  pemmaWithSpoon,
} from './holding.ts';
import { pemmaPromisesMilk, pemmaScoldsCat } from './kitty.ts';
import {
  pemmaCalmOnTable,
  pemmaClappingOnTable,
  pemmaLaughingOnTable,
  pemmaSobbingOnTable,
  pemmaTenseOnTable,
  pemmaWatchfulOnTable,
} from './moods.ts';

// These go on undisturbed from one of their frames to the next
const eating = pemmaEatsCookies.at(at);
/**
 * The same placed part serves `place_cup` and the eight nameless states after it, nine in a row.
 * It has to stay one shared constant: placing the clip anew for each state would give them
 * separate parts, and the movement could not run on across them. `eating` is shared in the same
 * way by `cookie`, `cookie eat` and the nameless state at the end.
 */
const puttingCupsAway = pemmaPutsCupsAway.at(at);

/**
 * The moves choose a state by its name, as in `setParts({ baby2: 'clean_cup' })`, so a name
 * changed here must change there too. Entries with a null name or clip still take up a place in
 * the list, which keeps the later ones where they are. The names `b2`, `b3` and `b4` are looked up
 * by the drying move, which sends the `utensil` inside each to the piece in hand. With `h_cup`,
 * for example, all three go to frame 3, the cup, so Pemma holds the same piece whether she is
 * calm, tense or sobbing.
 */
export const pemmaOnTable = pemmaRig('Mc_Babystnd34sitting', {
  at,
  states: [
    ['normal', pemmaSitting, noMoodSounds],
    ['cry', null],
    ['laugh', pemmaSittingLaughing],
    ['watch', pemmaSittingWatchful],
    ['tense', pemmaSittingTense],
    ['sob', pemmaSittingSobbing],
    ['clap', pemmaSittingClapping],
    [null, null],
    ['normal_apron', pemmaCalmOnTable],
    ['cry_apron', null],
    ['laugh_apron', pemmaLaughingOnTable],
    ['watch_apron', pemmaWatchfulOnTable],
    ['tense_apron', pemmaTenseOnTable],
    ['sob_apron', pemmaSobbingOnTable],
    ['clap_apron', pemmaClappingOnTable],
    ['normal_cloth', pemmaWithCloth.calm],
    ['tense_cloth', pemmaWithCloth.tense],
    ['sob_cloth', pemmaWithCloth.sobbing],
    ['clean_dish', pemmaDriesDish],
    ['place_dish', pemmaPlacesDish.named('baby_dish').at(at)],
    ['clean_cup', pemmaDriesCup],
    ['place_cup_cloth', pemmaPlacesCup],
    ['clean_spoon', pemmaDriesSpoon],
    ['place_spoon_cloth', pemmaPlacesSpoon],
    ['normal_utensil', pemmaWithDriedPiece.calm.named('b2').at(at)],
    ['tense_utensil', pemmaWithDriedPiece.tense.named('b3').at(at)],
    ['sob_utensil', pemmaWithDriedPiece.sobbing.named('b4').at(at)],
    ['licking_anim', pemmaLicksLips],
    ['cookie', eating],
    ['kitty', pemmaScoldsCat],
    ['normal_milk', pemmaWithCatBowl.calm.named('b2_1').at(at)],
    ['tense_milk', pemmaWithCatBowl.tense.named('b2_2').at(at)],
    ['sob_milk', pemmaWithCatBowl.sobbing.named('b2_3').at(at)],
    [null, null],
    ['place_cup', puttingCupsAway],
    ...Array.from({ length: 8 }, () => [null, puttingCupsAway] as const),
    ['end_laugh', pemmaSittingLaughingWithHearts],
    ['normal_dish', pemmaWithDish.calm],
    ['tense_dish', pemmaWithDish.tense],
    ['sob_dish', pemmaWithDish.sobbing, noMoodSounds],
    ['clean_glass', pemmaDriesGlass],
    ['place_glass_cloth', pemmaPlacesGlass],
    ['normal_spoon', pemmaWithSpoon.calm],
    ['tense_spoon', pemmaWithSpoon.tense],
    ['sob_spoon', pemmaWithSpoon.sobbing],
    ['place_glass', pemmaPutsGlassesAway],
    ['wait_kitty', pemmaPromisesMilk],
    ['normal_banana', pemmaWithBananaPeel.calm],
    ['tense_banana', pemmaWithBananaPeel.tense],
    ['sob_banana', pemmaWithBananaPeel.sobbing],
    ['cookie eat', eating],
    [null, eating],
  ],
  under: [floorShadow.at({ x: -4.6, y: 88.1, scale: [0.889, 1.491], skew: [-7.4, 0] })],
});

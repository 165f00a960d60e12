/** Pemma standing in the kitchen, as the rules see her: at her toy stove, on the floor by the sink, by the dustbin, by the chair. */
import { picture } from '../../../art/words.ts';
import { pemmaCalm, pemmaClapping, pemmaLaughing, pemmaSobbing, pemmaTense, pemmaWatchful } from '../../../cast/pemma/moods.ts';
import { atRest, noMoodSounds, onlySoundOf, pemmaRig } from '../../../cast/pemma/states.ts';
import { floorShadow } from '../../../props/things.ts';
import type { Part } from '../../../stage/index.ts';
import { pemmaClipPlace as at } from '../places.ts';
import {
  pemmaDropsBowlIntoBasin,
  pemmaHandsPlatesOver,
  pemmaHangsSpoonUp,
  pemmaPutsSaladIntoFridge,
  pemmaThrowsPeelAway,
} from './carrying.ts';
import {
  pemmaWithBananaPeel,
  pemmaWithIceCreamSpoon,
  pemmaWithPlates,
  pemmaWithSalad,
  pemmaWithSpoon,
  pemmaWithSpoonful,
} from './holding.ts';
import {
  pemmaCooks,
  pemmaLooksAtCookies,
  pemmaSetsChairUpright,
  pemmaSitsDownOnChair,
  pemmaSweeps,
  pemmaTurnsGlobe,
} from './chores.ts';
import { pemmaEatsIceCream, pemmaFeedsMom3, pemmaTakesIceCream } from './ice-cream.ts';
import {
  pemmaCalmByChair,
  pemmaCalmInApron,
  pemmaClappingInApron,
  pemmaLaughingByChair,
  pemmaLaughingInApron,
  pemmaLaughingWithHearts,
  pemmaLooksAtBananaPeel,
  pemmaLooksUp,
  pemmaSobbingByChair,
  pemmaSobbingInApron,
  pemmaTenseByChair,
  pemmaTenseInApron,
  pemmaWatchfulByChair,
  pemmaWatchfulInApron,
} from './moods.ts';
import { pemmaLooksAtMom } from './stove.ts';
import { pemmaAsksToHelp, pemmaAsksWhetherItIsForHer, pemmaSaysOkAtStove, pemmaSaysOkWithBroom } from './talking.ts';

/** These two show her with the ice cream higher up. */
const higher = { ...at, y: at.y - 63 };

/** A state that takes several frames. Nobody asks for the later ones. */
const lasting = (frames: number, label: string, shown: Part) =>
  Array.from({ length: frames }, (_, i) => [i === 0 ? label : null, shown] as const);

/** At her toy stove; and beside the fridge, where she never comes. */
export const pemmaAtStove = pemmaRig('Mc_Babystnd34_L', {
  at,
  states: [
    ['normal', pemmaCalm, atRest],
    ['cry', null],
    ['laugh', pemmaLaughing],
    ['watch', pemmaWatchful],
    ['tense', pemmaTense],
    ['sob', pemmaSobbing],
    ['clap', pemmaClapping],
    ['normal_apron', pemmaCalmInApron],
    ['cry_apron', null],
    ['watch_apron', pemmaWatchfulInApron],
    ['tense_apron', pemmaTenseInApron],
    ['sob_apron', pemmaSobbingInApron],
    ['end_laugh', pemmaLaughingWithHearts],
    ['cook', pemmaCooks],
    ['look_mom', pemmaAsksToHelp],
    ['need_help', pemmaAsksWhetherItIsForHer],
    ...lasting(8, 'mom look', pemmaLooksAtMom.at(at)),
    ['ok_mom', pemmaSaysOkAtStove],
    ['normal_salad', pemmaWithSalad.calm],
    ['tense_salad', pemmaWithSalad.tense],
    ['sob_salad', pemmaWithSalad.sobbing],
    ['place_salad', pemmaPutsSaladIntoFridge],
    ['normal_look_iceC', pemmaLooksUp],
    ...lasting(2, 'globe', pemmaTurnsGlobe.at(at)),
    ['take_iceC', pemmaTakesIceCream],
    [null, null],
    [null, null],
    ['normal_spoon', pemmaWithIceCreamSpoon],
    ['eat_iceC', pemmaEatsIceCream],
    ['normal_iceC', pemmaWithSpoonful.at(higher)],
    ...lasting(2, 'feed_mom', pemmaFeedsMom3.at(higher)),
  ],
  under: [picture('shadows/floor-shadow-flat').at({ x: -99.9, y: 165.1, scale: [0.281, 0.288] })],
});

const shadow = () => floorShadow.at({ x: -28.2, y: 174.5, scale: [1.016, 1.318] });

/** On the floor by the sink. */
export const pemmaBySink = pemmaRig('Mc_Babystnd34_kichen', {
  at,
  states: [
    ['normal', pemmaCalmInApron, noMoodSounds],
    ['cry', null],
    ['laugh', pemmaLaughingInApron],
    ['watch', pemmaWatchfulInApron],
    ['tense', pemmaTenseInApron],
    // The tense sound may end here
    ['sob', pemmaSobbingInApron, onlySoundOf('tensed')],
    ['clap', pemmaClappingInApron],
    ['place_spoon', pemmaHangsSpoonUp],
    ['broom', pemmaSweeps],
    ...lasting(10, 'ok', pemmaSaysOkWithBroom.at(at)),
    ['normal_spoon', pemmaWithSpoon.calm],
    ['tense_spoon', pemmaWithSpoon.tense],
    ['sob_spoon', pemmaWithSpoon.sobbing],
    ['normla_dish', pemmaWithPlates.calm],
    ['tense_dish', pemmaWithPlates.tense],
    ['sob_dish', pemmaWithPlates.sobbing],
    ['give_dish', pemmaHandsPlatesOver],
    ['look_cookie', pemmaLooksAtCookies],
  ],
  under: [shadow()],
});

export const pemmaByDustbin = pemmaRig('Mc_Babystnd34_dusbin', {
  at,
  states: [
    ['normal', pemmaCalmInApron, noMoodSounds],
    ['cry', null],
    ['laugh', pemmaLaughingInApron],
    ['watch', pemmaWatchfulInApron],
    ['tense', pemmaTenseInApron],
    ['sob', pemmaSobbingInApron],
    ['dustbin', pemmaThrowsPeelAway],
    ['drop_milk', pemmaDropsBowlIntoBasin],
    ['look_banana', pemmaLooksAtBananaPeel],
    [null, null],
    [null, null],
    ['clap', pemmaClappingInApron],
    ['normal_banana', pemmaWithBananaPeel.calm],
    ['tense_banana', pemmaWithBananaPeel.tense],
    ['sob_banana', pemmaWithBananaPeel.sobbing],
  ],
  under: [shadow()],
});

export const pemmaByChair = pemmaRig('Mc_Babystnd34Chair', {
  at,
  states: [
    ['normal', pemmaCalmByChair, noMoodSounds],
    ['cry', null],
    ['laugh', pemmaLaughingByChair],
    ['watch', pemmaWatchfulByChair],
    ['tense', pemmaTenseByChair],
    ['sob', pemmaSobbingByChair],
    ['set_chair', pemmaSetsChairUpright],
    [null, pemmaSitsDownOnChair],
  ],
  under: [shadow()],
});

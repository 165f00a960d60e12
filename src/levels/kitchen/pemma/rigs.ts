/** Pemma's rigs where she stands in the kitchen: at her toy stove, on the floor by the sink, by the dustbin, by the chair. */
import { picture } from '../../../art/words.ts';
import { pemmaLooksUpInApron } from '../../../cast/pemma/looks.ts';
import { standingMoods } from '../../../cast/pemma/moods.ts';
import { moodsOf, noMoodSounds, onlySoundOf, pemmaRig, withThing } from '../../../cast/pemma/states.ts';
import { longState, unusedStates } from '../../../cast/rig.ts';
import { pemmaClipPlace as at, pemmaShadowPlace } from '../../../cast/standpoint.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import {
  byChairMoods,
  pemmaHandsPlatesOver,
  pemmaHangsSpoonUp,
  pemmaLooksAtCookies,
  pemmaLooksAtMom,
  pemmaPutsSaladIntoFridge,
  pemmaSaysOkAtStove,
  pemmaSaysOkWithBroom,
  pemmaSetsChairUpright,
  pemmaSitsDownOnChair,
  pemmaTurnsGlobe,
  pemmaWithBananaPeel,
  pemmaWithPlates,
  pemmaWithSalad,
  pemmaWithSpoon,
  pemmaWithSpoonful,
} from '../unplayed/pemma.ts';
import { pemmaDropsBowlIntoBasin, pemmaThrowsPeelAway } from './carrying.ts';
import { pemmaWithIceCreamSpoon } from './holding.ts';
import { pemmaCooks, pemmaSweeps } from './chores.ts';
import { pemmaEatsIceCream, pemmaFeedsMom3, pemmaLaughsAfterIceCream, pemmaTakesIceCream } from './ice-cream.ts';
import { inApronMoods, pemmaLooksAtBananaPeel } from './moods.ts';
import { pemmaAsksToHelp, pemmaAsksWhetherItIsForHer } from './talking.ts';

/** These two show her with the ice cream higher up. */
const higher = { ...at, y: at.y - 63 };

/** At her toy stove; and beside the fridge (never in play). */
export const pemmaAtStove = pemmaRig('Mc_Babystnd34_L', {
  states: [
    ...moodsOf(standingMoods),
    ['normal_apron', inApronMoods.normal],
    ['cry_apron', null],
    ['watch_apron', inApronMoods.watch],
    ['tense_apron', inApronMoods.tense],
    ['sob_apron', inApronMoods.sob],
    ['end_laugh', pemmaLaughsAfterIceCream],
    ['cook', pemmaCooks],
    ['look_mom', pemmaAsksToHelp],
    ['need_help', pemmaAsksWhetherItIsForHer],
    ...longState(8, 'mom look', pemmaLooksAtMom.at(at)),
    ['ok_mom', pemmaSaysOkAtStove],
    ...withThing('salad', pemmaWithSalad),
    ['place_salad', pemmaPutsSaladIntoFridge],
    ['normal_look_iceC', pemmaLooksUpInApron],
    ...longState(2, 'globe', pemmaTurnsGlobe.at(at)),
    ['take_iceC', pemmaTakesIceCream],
    ...unusedStates(2),
    ['normal_spoon', pemmaWithIceCreamSpoon],
    ['eat_iceC', pemmaEatsIceCream],
    ['normal_iceC', pemmaWithSpoonful.at(higher)],
    ...longState(2, 'feed_mom', pemmaFeedsMom3.at(higher)),
  ],
  under: [picture('shadows/floor-shadow-flat').at({ x: -99.9, y: 165.1, scale: [0.281, 0.288] })],
});

/**
 * A function, so that each of the three rigs below asks for its own shadow. The rig at the stove
 * does not use it: it has another picture, with its own place and scale.
 */
const shadow = () => floorShadow.at(pemmaShadowPlace);

/** On the floor by the sink. */
export const pemmaBySink = pemmaRig('Mc_Babystnd34_kichen', {
  states: [
    ['normal', inApronMoods.normal, noMoodSounds],
    ...moodsOf(inApronMoods, ['cry', 'laugh', 'watch', 'tense']),
    // The tense sound may end here
    ['sob', inApronMoods.sob, onlySoundOf('tensed')],
    ['clap', inApronMoods.clap],
    ['place_spoon', pemmaHangsSpoonUp],
    ['broom', pemmaSweeps],
    ...longState(10, 'ok', pemmaSaysOkWithBroom.at(at)),
    ...withThing('spoon', pemmaWithSpoon),
    ['normla_dish', pemmaWithPlates.normal],
    ['tense_dish', pemmaWithPlates.tense],
    ['sob_dish', pemmaWithPlates.sob],
    ['give_dish', pemmaHandsPlatesOver],
    ['look_cookie', pemmaLooksAtCookies],
  ],
  under: [shadow()],
});

/**
 * pemmaThrowsPeelAway draws the dustbin itself, placed from pemmaByDustbinPlace, so that clip fits
 * only a rig standing there. That place is mirrored: the bin is 72.5 to the right of her in the
 * scene (611.2 against 538.7) but at negative x in her clips, which is why she reaches towards
 * negative x. inApronMoods has no clip for `cry`; at the stove the same mood is entered as null.
 * `sob` comes from moodsOf here, whereas by the sink it is written out to limit its sound.
 */
export const pemmaByDustbin = pemmaRig('Mc_Babystnd34_dusbin', {
  states: [
    ['normal', inApronMoods.normal, noMoodSounds],
    ...moodsOf(inApronMoods, ['cry', 'laugh', 'watch', 'tense', 'sob']),
    ['dustbin', pemmaThrowsPeelAway],
    ['drop_milk', pemmaDropsBowlIntoBasin],
    ['look_banana', pemmaLooksAtBananaPeel],
    ...unusedStates(2),
    ['clap', inApronMoods.clap],
    ...withThing('banana', pemmaWithBananaPeel),
  ],
  under: [shadow()],
});

/**
 * She has her own set of moods here, so a change to inApronMoods does not reach this rig, and
 * there is no `clap`. The last state has null for a name and cannot be asked for by name like the
 * others, so leave it in its place straight after `set_chair`. Unlike her other standing places,
 * pemmaByChairPlace is not mirrored: the chair, 99 to the left of her in the scene (124.5 against
 * 223.5), is to the left in her clips too.
 */
export const pemmaByChair = pemmaRig('Mc_Babystnd34Chair', {
  states: [
    ['normal', byChairMoods.normal, noMoodSounds],
    ...moodsOf(byChairMoods, ['cry', 'laugh', 'watch', 'tense', 'sob']),
    ['set_chair', pemmaSetsChairUpright],
    [null, pemmaSitsDownOnChair],
  ],
  under: [shadow()],
});

/**
 * Pemma waits with something in her hands, wherever in the kitchen she stands. Calm, tense or sobbing, she holds it in the same
 * place: only her face changes, and how deeply she breathes.
 */
import { picture } from '../../../art/words.ts';
import type { Layers } from '../../../cast/layers.ts';
import { inApron, type Pemma } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { iceCreamSpoon, spoon } from '../../../props/cutouts.ts';
import { symbol } from '../../../stage/index.ts';
import { bananaPeel, plateStackInHands, saladBowlInHands } from '../cutouts.ts';

/** A large thing between both hands. */
export const betweenHands = {
  near: { wrist: [-16.1, 84.7] },
  far: { wrist: [-77.5, 72.9], hand: 'softlyClosed' },
} as const;
/** A spoon before her, ready to eat or to feed somebody. */
export const spoonInFront = { near: { wrist: [-10.9, 83.6], hand: 'holdingSmallThing' } } as const;
export const spoonUp = { far: { wrist: [-76, 65.8], hand: 'softlyClosed' } } as const;
export const peelHanging = { near: { wrist: [19.4, 89.2], hand: 'holdingSmallThing' } } as const;

export const saladBetweenHands = () => saladBowlInHands.at({ x: -64.3, y: 68.6, scale: 0.855, mirrored: true });
/** No play comes to this. */
export const pemmaWithSalad = waiting(
  inApron,
  { normal: 'Babystnd34normalfruit', tense: 'Babystnd34tensefruit', sob: 'Babystnd34sobingfruit' },
  { ...betweenHands, held: saladBetweenHands, up: { normal: 0.7, tense: 1.5, sob: 3 } },
);

export const platesBetweenHands = () => plateStackInHands.at({ x: -65.2, y: 75.2, scale: 1.05, mirrored: true });
/** No play comes to this. */
export const pemmaWithPlates = waiting(
  inApron,
  { normal: 'Babystnd34normaldish', tense: 'Babystnd34tensedish', sob: 'Babystnd34sobingdish' },
  { ...betweenHands, held: platesBetweenHands, up: { normal: 0.7, tense: 1.3, sob: 3.3 } },
);

export const spoonHeldUp = () => spoon.at({ x: -100.2, y: 56.9, scale: 1.906, skew: [-19.6, 160.4] });
/** Her far hand closes over the spoon. */
export const spoonInFarHand = (pemma: Pemma, held = spoonHeldUp()): Layers<never> => [
  pemma.head,
  pemma.near.all,
  pemma.body,
  pemma.far.hand,
  pemma.far.carries(held),
  [pemma.far.forearm, pemma.far.upperArm],
];
/** No play comes to this. */
export const pemmaWithSpoon = waiting(
  inApron,
  { normal: 'Babystnd34normalspoon', tense: 'Babystnd34tensespoon', sob: 'Babystnd34sobingspoon' },
  { ...spoonUp, order: spoonInFarHand, up: { normal: 1.1, tense: 2.6, sob: [[3.5, 1.2], [3.7, 1.2], [4.4, 1.2]] } },
); // prettier-ignore

export const peelInHand = () => bananaPeel.at({ x: 2.2, y: 107.5 });
/** No play comes to this. */
export const pemmaWithBananaPeel = waiting(
  inApron,
  { normal: 'Babystnd34stndnormalbanana', tense: 'Babystnd34stndtensebanana', sob: 'Babystnd34stndsobingbanana' },
  { ...peelHanging, held: peelInHand, up: { normal: 1.3, tense: 2.7, sob: 3.8 } },
);

/** From a dimmer picture than the hand: it is brightened. */
export const iceCreamSpoonInFront = () =>
  iceCreamSpoon
    .at({ x: -51.3, y: 88.4, scale: 0.846, turn: 50 })
    .tinted({ area: [-19, -29, 38, 59], adjust: { brightness: 57, hue: 3 } });
export const pemmaWithIceCreamSpoon = waiting(
  inApron,
  { normal: 'Babystnd34normalsnoop' },
  { ...spoonInFront, held: iceCreamSpoonInFront, up: { normal: 0.8 } },
).normal;

export const spoonfulOfIceCream = symbol('icespoonn', {
  layers: [
    picture('food/ice-cream-on-spoon').at({ x: -20.2, y: 2.6, scale: 0.033, turn: 9.5 }),
    picture('food/ice-cream-spoon').at({ x: 1.8, y: -26.6, scale: [0.124, 0.133], skew: [32.6, 35.4] }),
  ],
});
export const spoonfulPlace = { x: -51.3, y: 88.4, turn: 18 } as const;
/** No play comes to this. */
export const pemmaWithSpoonful = waiting(
  inApron,
  { normal: 'Babystnd34normalice' },
  { ...spoonInFront, held: () => spoonfulOfIceCream.at(spoonfulPlace), up: { normal: 0.8 } },
).normal;

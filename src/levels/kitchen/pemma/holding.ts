/**
 * Pemma waits with something in her hands, wherever in the kitchen she stands. Calm, tense or sobbing, she holds it in the same
 * place: only her face changes, and how deeply she breathes.
 */
import { picture } from '../../../art/words.ts';
import { inApron } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { iceCreamSpoon } from '../../../props/cutouts.ts';
import { symbol } from '../../../stage/index.ts';
import { bananaPeel } from '../cutouts.ts';
/** A spoon before her, ready to eat or to feed somebody. */
export const spoonInFront = { near: { wrist: [-10.9, 83.6], hand: 'holdingSmallThing' } } as const;
export const peelHanging = { near: { wrist: [19.4, 89.2], hand: 'holdingSmallThing' } } as const;

export const peelInHand = () => bananaPeel.at({ x: 2.2, y: 107.5 });

/** Brightened, because its picture is dimmer than the hand's. */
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

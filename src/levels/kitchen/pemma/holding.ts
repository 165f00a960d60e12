/**
 * Pemma waits with something in her hands, wherever in the kitchen she stands. Calm, tense or sobbing, she holds it in the same
 * place: only her face changes, and how deeply she breathes.
 */
import { picture } from '../../../art/words.ts';
import type { Layers } from '../../../cast/layers.ts';
import { breathing, type Breath } from '../../../cast/pemma/breath.ts';
import { standing, type Pemma, type Pose, type Rise } from '../../../cast/pemma/figure.ts';
import { iceCreamSpoon, spoon } from '../../../props/things.ts';
import { symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { bananaPeel, plateStackInHands, saladBowlInHands } from '../things.ts';
import { inApron } from './moods.ts';

/** Where her hands are, and the thing that lies in them. */
interface Grip extends Pick<Pose, 'near' | 'far'> {
  readonly held?: () => Part;
  readonly order?: (pemma: Pemma) => Layers<never>;
}

/** The hands that hold the thing rise with every breath: told as a number, evenly. */
const holding = (
  name: string,
  { near, far, held, order }: Grip,
  mood: Breath & { readonly dress: 'apron' },
  up: number | Rise,
): ClipSymbol => {
  const rise = typeof up === 'number' ? ([up, up, up] as const) : up;
  return breathing(name, standing, {
    ...mood,
    pose: { near, far },
    peak: { ...mood.peak, ...(near && { nearUp: rise }), ...(far && { farUp: rise }) },
    held: held?.(),
    order,
  });
};

type Moods<T> = readonly [calm: T, tense: T, sobbing: T];

const inAllMoods = (names: Moods<string>, grip: Grip, up: Moods<number | Rise>) => ({
  calm: holding(names[0], grip, inApron.calm, up[0]),
  tense: holding(names[1], grip, inApron.tense, up[1]),
  sobbing: holding(names[2], grip, inApron.sad, up[2]),
});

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
export const pemmaWithSalad = inAllMoods(
  ['Babystnd34normalfruit', 'Babystnd34tensefruit', 'Babystnd34sobingfruit'],
  { ...betweenHands, held: saladBetweenHands },
  [0.7, 1.5, 3],
);

export const platesBetweenHands = () => plateStackInHands.at({ x: -65.2, y: 75.2, scale: 1.05, mirrored: true });
export const pemmaWithPlates = inAllMoods(
  ['Babystnd34normaldish', 'Babystnd34tensedish', 'Babystnd34sobingdish'],
  { ...betweenHands, held: platesBetweenHands },
  [0.7, 1.3, 3.3],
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
export const pemmaWithSpoon = inAllMoods(
  ['Babystnd34normalspoon', 'Babystnd34tensespoon', 'Babystnd34sobingspoon'],
  { ...spoonUp, order: spoonInFarHand },
  [1.1, 2.6, [[3.5, 1.2], [3.7, 1.2], [4.4, 1.2]]],
); // prettier-ignore

export const peelInHand = () => bananaPeel.at({ x: 2.2, y: 107.5 });
export const pemmaWithBananaPeel = inAllMoods(
  ['Babystnd34stndnormalbanana', 'Babystnd34stndtensebanana', 'Babystnd34stndsobingbanana'],
  { ...peelHanging, held: peelInHand },
  [1.3, 2.7, 3.8],
);

/** From a dimmer picture than the hand: it is brightened. */
export const iceCreamSpoonInFront = () =>
  iceCreamSpoon
    .at({ x: -51.3, y: 88.4, scale: 0.846, turn: 50 })
    .tinted({ area: [-19, -29, 38, 59], adjust: { brightness: 57, hue: 3 } });
export const pemmaWithIceCreamSpoon = holding(
  'Babystnd34normalsnoop',
  { ...spoonInFront, held: iceCreamSpoonInFront },
  inApron.calm,
  0.8,
);

export const spoonfulOfIceCream = symbol('icespoonn', {
  layers: [
    picture('food/ice-cream-on-spoon').at({ x: -20.2, y: 2.6, scale: 0.033, turn: 9.5 }),
    picture('food/ice-cream-spoon').at({ x: 1.8, y: -26.6, scale: [0.124, 0.133], skew: [32.6, 35.4] }),
  ],
});
export const spoonfulPlace = { x: -51.3, y: 88.4, turn: 18 } as const;
export const pemmaWithSpoonful = holding(
  'Babystnd34normalice',
  { ...spoonInFront, held: () => spoonfulOfIceCream.at(spoonfulPlace) },
  inApron.calm,
  0.8,
);

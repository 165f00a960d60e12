/**
 * Pemma waits on the little table with something in her hands. Calm, tense or sobbing, she holds it in the same place: the cloth
 * on her lap, and what she has dried or is to take elsewhere in her raised hand.
 */
import { picture } from '../../../art/words.ts';
import type { Layers } from '../../../cast/layers.ts';
import { breathing } from '../../../cast/pemma/breath.ts';
import type { Pemma, Pose } from '../../../cast/pemma/figure.ts';
import { all, stop } from '../../../game/scripts.ts';
import { state } from '../../../game/state.ts';
import { plate, spoon } from '../../../props/things.ts';
import { frames, symbol, type Part } from '../../../stage/index.ts';
import { placeWithin } from '../places.ts';
import { dryingCloth } from '../sink-things.ts';
import { bananaPeel, blueCup, catBowlInPemmaHands, glassInPemmaHand } from '../things.ts';
import { onTable, seated } from './moods.ts';

export const onLap = { wrist: [5, 105] } as const;
export const raised = { wrist: [-76.9, 62.9], hand: 'softlyClosed' } as const;

export const clothOnLap = () => dryingCloth.at({ x: -1.5, y: 107.9, scale: [1.45, 1.1] });

interface Raised<N extends string> {
  readonly thing: () => Part<N>;
  readonly cloth?: () => Part;
  /** The last frame in which she has it. */
  readonly until?: number;
}

/** Her near hand lies on the cloth. The raised one is behind the thing and has its thumb over it. */
export const raising =
  <N extends string = never>({ thing, cloth, until = Infinity }: Raised<N>) =>
  (pemma: Pemma): Layers<N> => {
    const thumb = picture('pemma/hands/pemma-thumb-over-held-thing').at({ x: -74, y: 46, scale: 0.13, turn: 60 });
    return [
      pemma.head,
      [pemma.near.hand, pemma.near.forearm],
      cloth ? pemma.near.carries(cloth()) : [],
      [thumb, thing()].map((part) => pemma.far.carries(part.on(0, until))),
      [pemma.near.upperArm, pemma.body],
      pemma.far.all,
    ];
  };

/** What she dries, as it lies in her palm. */
const pieces = {
  // Its second skew is told a whole turn on: so the dish turns the short way into the rack
  dish: { look: plate, inPalm: { x: -11.2, y: -7.1, scale: 1.1, skew: [-103.7, 256.3] } },
  spoon: { look: spoon, inPalm: { x: -5.8, y: -20.7, scale: 1.905, skew: [-9.5, 170.5] } },
  cup: { look: blueCup, inPalm: { x: -14.8, y: -13.9, scale: [1.728, 1.077], turn: 10, mirrored: true } },
  glass: { look: glassInPemmaHand, inPalm: { x: -13, y: -12, scale: 0.9, turn: 10, mirrored: true } },
} as const;
export type Piece = keyof typeof pieces;

const palm = { x: -74.6, y: 78.2, scale: 1 } as const;
const inPalm = (piece: Piece): Part => pieces[piece].look.at(pieces[piece].inPalm);
export const inHand = (piece: Piece): Part => pieces[piece].look.at(placeWithin(palm, pieces[piece].inPalm));

/** Whichever piece she has just dried: the rules choose it by the wish for it. */
const driedPiece = symbol('allobject', {
  frames: 5,
  labels: { h_dish1: 0, h_dish2: 1, h_spoon: 2, h_cup: 3 },
  layers: frames({ 0: inPalm('dish'), 1: inPalm('dish'), 2: inPalm('spoon'), 3: inPalm('cup'), 4: inPalm('glass') }),
  scripts: { 0: all(stop, (clip) => clip.goToAndStop(state.crntUtensilH)) },
});

interface Hold<N extends string> extends Pick<Pose, 'near' | 'far'> {
  readonly held?: () => Part<N>;
  readonly order?: (pemma: Pemma) => Layers<N>;
}

/** While she is calm her raised hand keeps still. */
function waiting<N extends string = never>(
  names: readonly [calm: string, tense: string, sobbing: string],
  { near, far, held, order }: Hold<N>,
) {
  const told = () => ({ pose: { near, far }, held: held?.(), order });
  const up = (by: number): Pose => (far ? { farUp: [by, by, by] } : {});
  const { calm, tense, sad } = seated;
  return {
    calm: breathing(names[0], onTable, { ...calm, ...told() }),
    tense: breathing(names[1], onTable, { ...tense, ...told(), peak: { ...tense.peak, ...up(1.6) } }),
    sobbing: breathing(names[2], onTable, { ...sad, ...told(), peak: { ...sad.peak, ...up(2.4) } }),
  };
}

export const pemmaWithCloth = waiting(
  ['Babystnd34sittingnormalcloth', 'Babystnd34sittingtensecloth', 'Babystnd34sittingsobingcloth'],
  { near: onLap, held: clothOnLap },
);
export const pemmaWithDriedPiece = waiting(
  ['Babystnd34sittingnormalclothutensil', 'Babystnd34sittingtenseclothutensil', 'Babystnd34sittingsobingclothutensil'],
  { near: onLap, far: raised, order: raising({ thing: () => driedPiece.named('utensil').at(palm), cloth: clothOnLap }) },
);
export const pemmaWithDish = waiting(
  ['Babystnd34sittingnormaldish', 'Babystnd34sittingtensedish', 'Babystnd34sittingsobingdish'],
  { near: onLap, far: raised, order: raising({ thing: () => inHand('dish'), cloth: clothOnLap }) },
);
export const pemmaWithSpoon = waiting(
  ['Babystnd34sittingnormalspoon', 'Babystnd34sittingtensespoon', 'Babystnd34sittingsobingspoon'],
  { near: onLap, far: raised, order: raising({ thing: () => inHand('spoon'), cloth: clothOnLap }) },
);
export const pemmaWithCatBowl = waiting(
  [
    'Babystnd34sittingnormalclothutensilcopy',
    'Babystnd34sittingtenseclothutensilcopy',
    'Babystnd34sittingsobingclothutensilcopy',
  ],
  {
    near: onLap,
    far: { ...raised, wrist: [-76.9, 64.7] },
    order: raising({ thing: () => catBowlInPemmaHands.at({ x: -74.6, y: 80 }) }),
  },
);
export const pemmaWithBananaPeel = waiting(
  ['Babystnd34sittingnormalbanana', 'Babystnd34sittingtensebanana', 'Babystnd34sittingsobingbanana'],
  { near: { ...onLap, hand: 'holdingSmallThing' }, held: () => bananaPeel.at({ x: 2.2, y: 112.5 }) },
);

/**
 * Pemma waits on the little table with something in her hands. Calm, tense or sobbing, she holds it in the same place: the cloth
 * on her lap, and what she has dried or is to take elsewhere in her raised hand.
 */
import { picture } from '../../../art/words.ts';
import type { Layers } from '../../../cast/layers.ts';
import type { Pemma } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { all, stop } from '../../../game/scripts.ts';
import { plate, spoon } from '../../../props/cutouts.ts';
import { frames, placeWithin, symbol, type Part } from '../../../stage/index.ts';
import { dryingCloth } from '../sink-things.ts';
import { blueCup, catBowlInPemmaHands, glassInPemmaHand } from '../cutouts.ts';
import { dishes } from '../memory.ts';
import { onTable } from './moods.ts';

export const onLap = { wrist: [5, 105] } as const;
export const raisedHand = { wrist: [-76.9, 62.9], hand: 'softlyClosed' } as const;

export const clothOnLap = () => dryingCloth.at({ x: -1.5, y: 107.9, scale: [1.45, 1.1] });

interface RaisedThing<N extends string> {
  readonly thing: () => Part<N>;
  readonly cloth?: () => Part;
  /** The last frame in which she has it. */
  readonly until?: number;
}

/** Her near hand lies on the cloth. The raised one is behind the thing and has its thumb over it. */
export const withRaisedThing =
  <N extends string = never>({ thing, cloth, until = Infinity }: RaisedThing<N>) =>
  (pemma: Pemma): Layers<N> => {
    const thumb = picture('pemma/hands/pemma-thumb-over-held-thing').at({ x: -74, y: 46, scale: 0.13, turn: 60 });
    return [
      pemma.head,
      [pemma.near.hand, pemma.near.forearm],
      cloth ? pemma.near.carries(cloth()) : [],
      pemma.far.carries(thumb.onFrames(0, until)).brought(false),
      pemma.far.carries(thing().onFrames(0, until)),
      [pemma.near.upperArm, pemma.body],
      pemma.far.all,
    ];
  };

/** What she dries, as it lies in her palm. */
const pieces = {
  dish: { look: plate, inPalm: { x: -11.2, y: -7.1, scale: 1.1, turn: -103.7 } },
  spoon: { look: spoon, inPalm: { x: -5.8, y: -20.7, scale: 1.905, skew: [-9.5, 170.5] } },
  cup: { look: blueCup, inPalm: { x: -14.8, y: -13.9, scale: [1.728, 1.077], turn: 10, mirrored: true } },
  glass: { look: glassInPemmaHand, inPalm: { x: -13, y: -12, scale: 0.9, turn: 10, mirrored: true } },
} as const;
export type Piece = keyof typeof pieces;

const palm = { x: -74.6, y: 78.2, scale: 1 } as const;
const inPalm = (piece: Piece): Part => pieces[piece].look.at(pieces[piece].inPalm);
export const inHand = (piece: Piece): Part => pieces[piece].look.at(placeWithin(palm, pieces[piece].inPalm));

/** The piece that she has just dried. The rules choose it by the wish for it. */
const driedPiece = symbol('allobject', {
  frames: 5,
  labels: { h_dish1: 0, h_dish2: 1, h_spoon: 2, h_cup: 3 },
  layers: frames({ 0: inPalm('dish'), 1: inPalm('dish'), 2: inPalm('spoon'), 3: inPalm('cup'), 4: inPalm('glass') }),
  scripts: { 0: all(stop, (clip) => clip.goToAndStop(dishes.crntUtensilH)) },
});

/** Her hand on the lap goes along with her breath. */
export const handOnLap = { near: onLap, nearUp: { normal: 0.8, tense: [2.5, 1.9, 2], sob: [3.7, 3, 2.3] } } as const;

export const pemmaWithCloth = waiting(
  onTable,
  { normal: 'Babystnd34sittingnormalcloth', tense: 'Babystnd34sittingtensecloth', sob: 'Babystnd34sittingsobingcloth' },
  { ...handOnLap, held: clothOnLap },
);
export const pemmaWithDriedPiece = waiting(
  onTable,
  {
    normal: 'Babystnd34sittingnormalclothutensil',
    tense: 'Babystnd34sittingtenseclothutensil',
    sob: 'Babystnd34sittingsobingclothutensil',
  },
  {
    ...handOnLap,
    far: raisedHand,
    order: withRaisedThing({ thing: () => driedPiece.named('utensil').at(palm), cloth: clothOnLap }),
  },
);
export const pemmaWithCatBowl = waiting(
  onTable,
  {
    normal: 'Babystnd34sittingnormalclothutensilcopy',
    tense: 'Babystnd34sittingtenseclothutensilcopy',
    sob: 'Babystnd34sittingsobingclothutensilcopy',
  },
  {
    ...handOnLap,
    far: { ...raisedHand, wrist: [-76.9, 64.7] },
    order: withRaisedThing({ thing: () => catBowlInPemmaHands.at({ x: -74.6, y: 82, scale: 1.35 }) }),
  },
);

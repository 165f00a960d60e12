/**
 * How Pemma breathes, and her moods: each of them is just eyes, a mouth and a way to breathe. She rests in her pose, reaches the
 * peak of a breath, comes back and rests for one more frame, over and over.
 *
 *     breathing('Babystnd34normalmomlook', standing, { ...calm, eyes: lookingRight })
 *
 * Families of moods, with or without something in her hands, are made with `waiting.ts`.
 */
import type { Script } from '../../game/scripts.ts';
import { symbol, type ClipSymbol } from '../../stage/index.ts';
import type { Layers } from '../layers.ts';
import { outburstPart, outburstPoses, type Outburst } from '../outburst.ts';
import type { ByFrame } from '../spots.ts';
import { laughingEyes, lookingAhead, lookingUpRight, sobbing, watching, worrying } from './eyes.ts';
import type { Figure, FigureOptions, Pemma, Pose, Rise } from './puppet.ts';

export interface Breath {
  /** Frames to the peak, and back to rest. */
  readonly toPeak: number;
  readonly toRest: number;
  /** What is different at the peak. The turn of her head is added to that of the pose. */
  readonly peak: Pose;
  readonly pose?: Pose;
  /** The scale of her mouth throughout, unless the pose has one. */
  readonly grin?: Pose['grin'];
  /** She does not breathe evenly, but laughs or sobs. */
  readonly outburst?: Outburst;
}

function breath({ toPeak, toRest, peak, pose, grin = [1, 1], outburst }: Breath): ByFrame<Pose> {
  const atRest: Pose = { grin, ...pose };
  const at = (different: Pose): Pose => ({ ...atRest, ...different, head: (atRest.head ?? 0) + (different.head ?? 0) });
  const wide = ({ grin: [across, down] = grin }: Pose, mouthScale: number) => [across, down * mouthScale] as const;
  if (outburst)
    return outburstPoses(outburst, peak, (different, mouthScale) => at({ ...different, grin: wide(different, mouthScale) }));
  return { 0: atRest, [toPeak]: at(peak), [toPeak + toRest]: atRest };
}

export interface Breathing<Dress extends string, N extends string> extends Omit<FigureOptions<Dress, N>, 'poses'>, Breath {
  readonly order?: (pemma: Pemma) => Layers<N>;
  readonly scripts?: Readonly<Record<number, Script>>;
}

/** A clip in which she does nothing else. */
export function breathing<Dress extends string, N extends string = never>(
  name: string,
  figure: Figure<Dress>,
  { order, over = [], scripts = {}, ...rest }: Breathing<Dress, N>,
): ClipSymbol<N> {
  const { toPeak, toRest, outburst } = rest;
  const parts = figure<N>({ ...rest, poses: breath(rest) }, order);
  return symbol<N>(name, {
    frames: toPeak + toRest + 1,
    layers: [[over].flat(), outburst ? outburstPart(outburst, parts, figure.ground) : parts],
    scripts,
  });
}

export type Mood = 'normal' | 'watch' | 'tense' | 'sob' | 'laugh' | 'clap' | 'think';
/** How far each part of an arm rises with a breath. A number is for all of them. */
export type Rises = Readonly<Partial<Record<Mood, number | Rise>>>;

/** How a figure breathes, by the labels of her rigs. */
export interface Breaths extends Readonly<Record<Mood, Breathing<never, never>>> {
  /** How far her hands rise when they hold something. */
  readonly hands: Rises;
}

// Her moods as she stands; seated she breathes much the same

export const calm = {
  eyes: lookingAhead,
  mouth: 'smiling',
  toPeak: 9,
  toRest: 10,
  peak: { head: 2.2, nearUp: [0.8, 0.8, 0.8], farUp: [1.3, 1.3, 1.2] },
} as const;

export const watchful = {
  eyes: watching,
  mouth: 'laughing',
  toPeak: 10,
  toRest: 10,
  peak: { head: 1.2, headBy: [0, -2.2], tall: 1.0116, nearUp: [2.5, 1.9, 2], farUp: [2, 2, 1.9] },
} as const;

export const tense = { ...watchful, eyes: worrying, mouth: 'worried' } as const;

/**
 * In step with her voice: gasps, a few short sobs and a long one, and again. After 150 ticks her mood changes to tense, so she is
 * upright by then.
 */
const sobs: Outburst = {
  frames: 160,
  shakes: {
    0: [0, 0],
    9: [1, 0],
    19: [0, -2],
    24: [0.8, -4],
    30: [-0.2, -6],
    35: [0.4, -6],
    44: [-0.5, -8],
    62: [-0.3, -7],
    68: [1, -3],
    75: [0, -5],
    92: [-0.4, -7],
    101: [0, -6],
    105: [0.8, -4],
    108: [0.4, -4],
    112: [1.2, -3],
    120: [0, -5],
    126: [0.4, -6],
    137: [-0.5, -7],
    148: [0, 0],
    159: [0, 0],
  },
};

/** Her mouth is larger, and flattens with every sob. */
export const sad = {
  outburst: sobs,
  eyes: sobbing,
  mouth: 'worried',
  toPeak: 9,
  toRest: 10,
  grin: [1.037, 1.037],
  peak: {
    head: 2.5,
    headBy: [1, -4],
    grin: [1.037, 0.885],
    tall: 1.019,
    nearUp: [3.7, 3, 2.3],
    farUp: [[4, 0.5], [4.1, 0.5], [4.2, 0.5]],
  },
} as const; // prettier-ignore

/** In step with her voice: six times "ha", a gasp, three times "hi", and she is out of breath. Mostly she stops then. */
const giggling: Outburst = {
  frames: 104,
  shakes: {
    0: [0, 0],
    6: [1, 0],
    12: [0, 0],
    18: [2, 5],
    22: [0.6, 7],
    26: [2.2, 9],
    30: [0.7, 9],
    34: [2, 8],
    38: [0.4, 6],
    42: [1.4, 3],
    47: [-0.4, -2],
    53: [1, -4],
    56: [0, -6],
    60: [1.6, -7],
    63: [0, -8],
    67: [1.5, -8],
    71: [-0.2, -7],
    75: [1, -4],
    80: [0, 0],
    92: [0.6, 1],
    103: [0, 0],
  },
};

export const merry = {
  outburst: giggling,
  eyes: { 0: lookingAhead, 7: laughingEyes, 46: lookingAhead.inStep(12), 62: laughingEyes, 78: lookingAhead.inStep(12) },
  mouth: 'laughing',
  toPeak: 6,
  toRest: 6,
  peak: {
    head: 3.1,
    headBy: [1.1, -2.7],
    tall: 1.018,
    nearUp: [[3.3, 0.7], [3, 2], [3, 2, -2.1]],
    farUp: [[2.7, 1.2], [3, 1.2], [3.4, 1.3]],
  },
} as const; // prettier-ignore

/** Her chin in her hand, which turns as her head does. */
export const thoughtful = {
  eyes: lookingUpRight,
  mouth: 'smiling',
  toPeak: 7,
  toRest: 7,
  peak: { head: -4.2, headBy: [-0.2, 1.2], farUp: [0, [0, 1.5], [0, 20.7]] },
} as const;

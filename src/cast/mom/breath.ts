/**
 * Mom's moods as she waits, standing or seated, with or without something in her hands:
 *
 *     breathing('Mom_normalcake', standing, { ...calm, pose: holdingPlate, held: cake.at({ x: 50, y: 40 }) })
 *     breathing('Mom_sitingtensephoto', seated, { ...tenseSeated, body: momBodyOnSofa, pose: showing, held: photo.at({ ... }) })
 */
import { group, sequence, symbol, type ClipSymbol, type Part } from '../../stage/index.ts';
import { outburstPart, outburstPoses, type Outburst } from '../outburst.ts';
import type { Layers } from '../layers.ts';
import type { ByFrame } from '../spots.ts';
import {
  eyesAhead,
  eyesDown,
  eyesShutWithJoy,
  eyesWorried,
  seatedEyesAhead,
  seatedEyesShutWithJoy,
  seatedEyesWorried,
} from './eyes.ts';
import type { Mom, standing } from './figure.ts';
import type { seated } from './seated.ts';

/** Her frames, and what is different at the peak of a breath. */
export const calm = { frames: 27, eyes: eyesDown, peak: { head: 3 } } as const;
export const tense = { frames: 25, eyes: eyesWorried, mouth: 'worried', peak: { head: 1, tall: 1.01 } } as const;

/** In step with her voice: she draws breath, laughs five times "ha", softer and softer, and hums. */
const laughter: Outburst = {
  frames: 90,
  facesRight: true,
  shakes: {
    0: [0, 0],
    7: [1, 0],
    14: [0, 0],
    19: [1, 3],
    23: [2, 5],
    28: [0.2, 6],
    33: [2, 7],
    37: [0.2, 6],
    42: [1.7, 5],
    46: [0, 2],
    51: [1.2, 0],
    56: [-0.6, -4],
    62: [0, -6],
    66: [-0.5, -6],
    70: [0, -6],
    74: [-0.4, -5],
    84: [0.4, 0],
    89: [0, 0],
  },
};
const laughingEyes = (ahead: ClipSymbol, shut: ClipSymbol): ClipSymbol =>
  group({ frames: laughter.frames, layers: [sequence({ 0: ahead.inStep(15), 17: shut.at({}), 54: ahead.inStep(15) })] });

export const merry = {
  frames: 15,
  eyes: laughingEyes(eyesAhead, eyesShutWithJoy),
  mouth: 'laughing',
  peak: { head: -4.5, tall: 1.01, grin: 1.15 },
  outburst: laughter,
  ground: 241.5,
} as const;

export const calmSeated = { ...calm, eyes: seatedEyesAhead } as const;
export const merrySeated = {
  ...merry,
  eyes: laughingEyes(seatedEyesAhead, seatedEyesShutWithJoy),
  outburst: { ...laughter, facesRight: false },
  ground: 159.8,
} as const;
export const tenseSeated = { ...tense, eyes: seatedEyesWorried } as const;

type Bowing<P> = P & { readonly head?: number };

/**
 * Her poses while she waits: to the peak of a breath and back again, over and over. The head's turn in `peak` is added to that of
 * the pose.
 */
export function breath<P>(frames: number, pose = {} as Bowing<P>, peak = { head: 3 } as Bowing<P>): ByFrame<P> {
  const atPeak = { ...pose, ...peak, head: (pose.head ?? 0) + (peak.head ?? 0) };
  return { 0: pose, [Math.floor((frames - 1) / 2)]: atPeak, [frames - 1]: pose };
}

type Figure = typeof standing | typeof seated;
type OptionsOf<F extends Figure> = Parameters<F>[0];
type PoseOf<F extends Figure> = OptionsOf<F>['poses'][number];

interface Breathing<F extends Figure> {
  readonly frames: number;
  readonly pose?: PoseOf<F>;
  readonly peak: PoseOf<F>;
  /** She does not breathe evenly, but laughs, and leans from the ground where she stands or sits. */
  readonly outburst?: Outburst;
  readonly ground?: number;
}

export function breathing<F extends Figure>(
  name: string,
  figure: F,
  { frames, pose = {}, peak, outburst, ground, ...rest }: Omit<OptionsOf<F>, 'poses'> & Breathing<F>,
  order?: Parameters<F>[1],
): ClipSymbol<never> {
  const makeLayers = figure as (options: unknown, order?: unknown) => readonly Part[];
  if (!outburst) return symbol(name, { frames, layers: makeLayers({ ...rest, poses: breath(frames, pose, peak) }, order) });
  const poses = outburstPoses<PoseOf<F>>(outburst, peak, (different, mouthScale) => ({
    ...pose,
    ...different,
    head: (pose.head ?? 0) + (different.head ?? 0),
    grin: (different.grin ?? 1) * mouthScale,
  }));
  return symbol(name, { frames, layers: [outburstPart(outburst, makeLayers({ ...rest, poses }, order), ground)] });
}

/** Her far hand lies over what she holds in the near one. */
export const withHandOver =
  (thing: Part) =>
  ({ head, near, far, body, hair }: Mom): Layers<never> => [
    head,
    [near.hand, near.forearm],
    far.hand,
    near.carries(thing),
    [near.upperArm, body],
    [far.forearm, far.upperArm],
    hair,
  ];

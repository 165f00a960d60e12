/**
 * Mom's moods as she waits, standing or seated, with or without something in her hands:
 *
 *     breathing('Mom_normalcake', standing, { ...calm, pose: holdingPlate, held: cake.at({ x: 50, y: 40 }) })
 *     breathing('Mom_sitingtensephoto', seated, { ...tenseSeated, body: momBodyOnSofa, pose: showing, held: photo.at({ ... }) })
 */
import { symbol, type ClipSymbol, type Part } from '../../stage/index.ts';
import type { Layers } from '../layers.ts';
import type { Turns } from '../spots.ts';
import { eyesAhead, eyesDown, eyesWorried, seatedEyesAhead, seatedEyesWorried } from './eyes.ts';
import type { Mom, standing } from './figure.ts';
import type { seated } from './seated.ts';

/** Her frames, and what is different at the peak of a breath. */
export const calm = { frames: 27, eyes: eyesDown, by: { head: 3 } } as const;
export const merry = { frames: 15, eyes: eyesAhead, mouth: 'laughing', by: { head: -4.5, tall: 1.01, grin: 1.15 } } as const;
export const tense = { frames: 25, eyes: eyesWorried, mouth: 'worried', by: { head: 1, tall: 1.01 } } as const;

export const calmSeated = { ...calm, eyes: seatedEyesAhead } as const;
export const merrySeated = { ...merry, eyes: seatedEyesAhead } as const;
export const tenseSeated = { ...tense, eyes: seatedEyesWorried } as const;

type Bowing<P> = P & { readonly head?: number };

/** As she waits: out into a pose and back again, over and over. What `by` tells of her head comes on top of the pose. */
export function breath<P>(frames: number, pose = {} as Bowing<P>, by = { head: 3 } as Bowing<P>): Turns<P> {
  const out = { ...pose, ...by, head: (pose.head ?? 0) + (by.head ?? 0) };
  return { 0: pose, [Math.floor((frames - 1) / 2)]: out, [frames - 1]: pose };
}

type Figure = typeof standing | typeof seated;
type Telling<F extends Figure> = Parameters<F>[0];
type PoseOf<F extends Figure> = Telling<F>['poses'][number];

interface Breathing<F extends Figure> {
  readonly frames: number;
  readonly pose?: PoseOf<F>;
  readonly by: PoseOf<F>;
}

export function breathing<F extends Figure>(
  name: string,
  figure: F,
  { frames, pose, by, ...telling }: Omit<Telling<F>, 'poses'> & Breathing<F>,
  order?: Parameters<F>[1],
): ClipSymbol<never> {
  const tell = figure as (telling: unknown, order?: unknown) => readonly Part[];
  return symbol(name, { frames, layers: tell({ ...telling, poses: breath(frames, pose, by) }, order) });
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

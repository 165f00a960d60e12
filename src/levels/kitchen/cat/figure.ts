/**
 * The kitchen's cat, put together: a clip tells only what moves. As it is drawn it faces left; the scene shows it mirrored.
 *
 *     symbol('standnormal4', { frames: 30, layers: cat({ eyes: eyesAhead, poses: { 0: {}, 14: { head: { turn: 2 } }, 29: {} } }) });
 *
 * `{}` is the cat standing at rest. All its clips begin and end so, and none gives way to another with a jump.
 */
import { picture } from '../../../art/words.ts';
import { moving, pointOf, spot, told, turnedSpot, type Point, type Spot, type Turns } from '../../../cast/spots.ts';
import { frames, role, show, symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { catBackLeg, catBody, catFrontLeg, catHead, catTail } from '../things.ts';
import { mouth, type Mouth } from './mouth.ts';

/** How a part of the cat differs from rest: moved, turned about its joint, and drawn so many times as wide and as high. */
export interface Shift {
  readonly by?: Point;
  readonly turn?: number;
  readonly scale?: Point;
}

export interface Pose {
  /** Head, collar and tail go along with the body; so do the hips of legs that are off the ground. */
  readonly body?: Shift;
  /** The head turns about the neck. */
  readonly head?: Shift;
  /** How much larger eyes and mouth are drawn, where the head alone does not tell it. */
  readonly eyes?: Point;
  readonly mouth?: Point;
  readonly collar?: Shift;
  readonly tail?: Shift;
  readonly nearFront?: Leg;
  readonly nearBack?: Leg;
  readonly farFront?: Leg;
  readonly farBack?: Leg;
}

/** How high a leg is drawn, or how wide and high, while its paw stays on the ground; or how it has left the ground. */
export type Leg = number | Point | Shift;

const atRest = {
  mouth: spot({ x: -26.6, y: -6.5, mirrored: true, turn: 5 }),
  eyes: spot({ x: -17.5, y: -34.2, scale: 0.86, turn: 4 }),
  face: spot({ x: -18, y: -27, turn: -5 }),
  collar: spot({ x: -19, y: 6 }),
  nearBack: spot({ x: 27, y: 27 }),
  nearFront: spot({ x: -20, y: 30 }),
  body: spot({ x: 4, y: 20 }),
  tail: spot({ x: 37, y: 8 }),
  farBack: spot({ x: 17, y: 24, scale: 0.98 }),
  farFront: spot({ x: -24, y: 25, scale: 0.98, turn: 9 }),
};
const neck: Point = [-17, 4];
const collar = symbol('necklacecopy', {
  layers: [
    picture('animals/cat/cat-collar-bell').at({ x: -10, y: -1.5, scale: 0.72 }),
    picture('animals/cat/cat-collar-band').at({ x: -24, y: -10, scale: 0.72 }),
  ],
});

const tail = symbol('cattealstancopy', {
  frames: 3,
  layers: frames({
    0: picture('animals/cat/cat-tail-standing').at({ x: -12, y: -60, scale: 0.182 }),
    1: picture('animals/cat/cat-tail-jumping').at({ x: -12, y: -75, scale: 0.207 }),
  }),
});

/** How far below its joint a leg ends. */
const legLength = { nearFront: 36, farFront: 36, nearBack: 39, farBack: 39 };

const grown = (at: Spot, [across, down]: Point): Spot => ({ ...at, scale: [at.scale[0] * across, at.scale[1] * down] });
const moved = (at: Spot, [x, y]: Point): Spot => ({ ...at, x: at.x + x, y: at.y + y });
const shifted = (at: Spot, { by = [0, 0], turn = 0, scale = [1, 1] }: Shift = {}): Spot =>
  turnedSpot(moved(grown(at, scale), by), turn);

function stance(pose: Pose): Record<keyof typeof atRest, Spot> {
  const body = shifted(atRest.body, pose.body);
  /** How far the body has taken a point along. */
  const taken = ([x, y]: Point): Point => {
    const [u, v] = pointOf(body, [x - atRest.body.x, y - atRest.body.y]);
    return [u - x, v - y];
  };
  const hanging = (part: 'collar' | 'tail'): Spot => {
    const at = atRest[part];
    return shifted(moved(at, taken([at.x, at.y])), pose[part]);
  };
  const leg = (which: keyof typeof legLength): Spot => {
    const at = atRest[which];
    const told = pose[which] ?? 1;
    if (typeof told === 'object' && !('length' in told)) return shifted(moved(at, taken([at.x, at.y])), told);
    const [across, down] = typeof told === 'number' ? [1, told] : told;
    return moved(grown(at, [across, down]), [0, (1 - down) * legLength[which] * at.scale[1]]);
  };
  const { by = [0, 0], turn = 0, scale = [1, 1] } = pose.head ?? {};
  const [neckX, neckY] = taken(neck);
  const onHead = (part: 'mouth' | 'eyes' | 'face', size = scale): Spot => {
    const at = atRest[part];
    const headAt = spot({ x: neck[0] + neckX + by[0], y: neck[1] + neckY + by[1], turn, scale });
    const [x, y] = pointOf(headAt, [at.x - neck[0], at.y - neck[1]]);
    return turnedSpot({ ...grown(at, size), x, y }, turn);
  };
  return {
    mouth: onHead('mouth', pose.mouth),
    eyes: onHead('eyes', pose.eyes),
    face: onHead('face'),
    collar: hanging('collar'),
    nearBack: leg('nearBack'),
    nearFront: leg('nearFront'),
    body,
    tail: hanging('tail'),
    farBack: leg('farBack'),
    farFront: leg('farFront'),
  };
}

// ---- Telling it

interface Cat {
  readonly eyes: ClipSymbol;
  readonly mouth?: Mouth | Turns<Mouth>;
  readonly poses: Turns<Pose>;
  /** The tail of the jump streams out behind from one frame to another. */
  readonly tailFliesOn?: readonly [from: number, to: number];
}

/** Its parts, to put in another order than the usual one. */
export interface CatParts {
  readonly head: readonly Part[];
  readonly collar: Part;
  readonly nearLegs: readonly Part[];
  /** Body, tail and the far legs. */
  readonly rest: readonly Part[];
}

/** In the shade of the body. */
const shaded = (leg: Part): Part => leg.tinted({ area: [-20, -23, 42, 66], transform: [0.94, 0.94, 0.94, 1, 0, 0, 0, 0] });

export function catParts({ eyes, mouth: lips = 'calm', poses, tailFliesOn }: Cat): CatParts {
  const stances = told(poses).map(([frame, pose]) => [frame, stance(pose)] as const);
  const part = (which: keyof typeof atRest, look: Part): Part =>
    moving(
      look,
      stances.map(([frame, at]) => [frame, at[which]]),
    );
  const [flies, lands] = tailFliesOn ?? [];
  return {
    head: [part('mouth', mouth(lips)), part('eyes', show(eyes)), part('face', show(catHead))],
    collar: part('collar', show(collar)),
    nearLegs: [part('nearBack', show(catBackLeg)), part('nearFront', show(catFrontLeg))],
    rest: [
      part('body', show(catBody)),
      part('tail', flies ? role({ 0: tail.held(0), [flies]: tail.held(1), [lands! + 1]: tail.held(0) }) : show(catTail)),
      part('farBack', shaded(show(catBackLeg))),
      part('farFront', shaded(show(catFrontLeg))),
    ],
  };
}

export function cat(telling: Cat): readonly Part[] {
  const { head, collar, nearLegs, rest } = catParts(telling);
  return [...head, collar, ...nearLegs, ...rest];
}

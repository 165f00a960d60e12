/**
 * How the figures move: a part glides from spot to spot, and a spot is its complete place at one moment. Figures work out the
 * spots of all their parts from a pose (`mom/figure.ts`, `pemma/figure.ts`, `rabbit/figure.ts`).
 */
import { Part, sequence, type Pace, type Place } from '../stage/index.ts';
import type { Look, Phase } from '../stage/part.ts';

export type Point = readonly [x: number, y: number];

/** A part's complete place. A turn is a skew that is the same in both directions. */
export interface Spot {
  readonly x: number;
  readonly y: number;
  readonly scale: Point;
  readonly skew: Point;
  readonly reg: Point;
}

export const subtract = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];

export const spot = ({ x = 0, y = 0, scale = 1, turn = 0, skew = [turn, turn], mirrored, reg = [0, 0] }: Place): Spot => ({
  x,
  y,
  scale: typeof scale === 'number' ? [scale, scale] : scale,
  skew: mirrored ? [turn, turn + 180] : skew,
  reg,
});

export const turnedSpot = (at: Spot, by: number): Spot => ({ ...at, skew: [at.skew[0] + by, at.skew[1] + by] });

/** Where a point of a part is in the figure. Every pose needs this many times over, so it is computed without a matrix. */
export function pointInFigure({ x, y, scale, skew, reg }: Spot, point: Point): Point {
  const [u, v] = [(point[0] - reg[0]) * scale[0], (point[1] - reg[1]) * scale[1]];
  const [skewX, skewY] = [skew[0] * radians, skew[1] * radians];
  return [x + u * Math.cos(skewY) - v * Math.sin(skewX), y + u * Math.sin(skewY) + v * Math.cos(skewX)];
}
const radians = Math.PI / 180;

export const between = (a: number, b: number, t: number): number => a + (b - a) * t;
export const pointBetween = (a: Point, b: Point, t: number): Point => [between(a[0], b[0], t), between(a[1], b[1], t)];

export const spotBetween = (a: Spot, b: Spot, t: number): Spot => ({
  x: between(a.x, b.x, t),
  y: between(a.y, b.y, t),
  scale: pointBetween(a.scale, b.scale, t),
  skew: pointBetween(a.skew, b.skew, t),
  reg: pointBetween(a.reg, b.reg, t),
});

/** The same spot, with its turn written so that the part takes the short way round from `before`. */
export function withNearestTurn(before: Spot, at: Spot): Spot {
  return turnedSpot(at, 360 * Math.round((before.skew[0] - at.skew[0]) / 360));
}

/** By frame, from 0 on. */
export type ByFrame<T> = Readonly<Record<number, T>>;
/** The same as a list, with the pace at which each value is reached. */
export type Keyframes<T> = readonly (readonly [frame: number, value: T, pace?: Pace])[];
export type Glide = Keyframes<Spot>;

/** Converts values by frame to a list. A single value holds for all frames. */
export function keyframesOf<T>(values: T | ByFrame<T>): Keyframes<T> {
  const isByFrame = (values: T | ByFrame<T>): values is ByFrame<T> =>
    typeof values === 'object' && values !== null && 0 in values;
  return isByFrame(values) ? Object.entries(values).map(([frame, value]) => [Number(frame), value]) : [[0, values]];
}

/**
 * Gives poses weight. A pose that is given twice in a row is held, and then the first and the last pose count as held, too. She
 * leaves held poses slowly and arrives at them slowly. Where nothing is held, as in a breath, she moves evenly.
 */
export function withEasing<P>(poses: ByFrame<P>): Keyframes<P> {
  const all = keyframesOf(poses);
  const texts = all.map(([, pose]) => JSON.stringify(pose));
  const held = texts.map((text, i) => text === texts[i - 1] || text === texts[i + 1]);
  if (!held.includes(true)) return all;
  held[0] = held[held.length - 1] = true;
  return all.map(([frame, pose], i) => [frame, pose, [held[i - 1] ? 0 : 1, held[i] ? 0 : 1]]);
}

/** Works out something for each value, and keeps its frame and pace. */
export const mapKeyframes = <T, U>(keyframes: Keyframes<T>, convert: (value: T) => U): Keyframes<U> =>
  keyframes.map(([frame, value, pace]) => [frame, convert(value), pace]);

/** Moves a part from spot to spot. */
export function moving<N extends string>(part: Part<N>, glide: Glide): Part<N> {
  const [[, first], ...rest] = glide as [Glide[number], ...Glide];
  part.at(first);
  // A part that stands still needs only one spot, and there are many of those
  if (rest.some(([, at]) => JSON.stringify(at) !== JSON.stringify(first)))
    for (const [frame, at, pace] of rest) part.to(frame, at, pace);
  return part;
}

/** A part that shows different looks in turn. A look that stays the same is not started again. */
export function inTurn<T>(keyframes: Keyframes<T>, look: (value: T) => Part): Part {
  const changes = keyframes.filter(([, value], i) => i === 0 || value !== keyframes[i - 1]![1]);
  return sequence(Object.fromEntries(changes.map(([frame, value], i) => [i === 0 ? 0 : frame, look(value)])));
}

/**
 * Places the looks of one part in two ways: those that `isPicked` picks, and the others. Each kind becomes a part of its own,
 * which is empty while the other one shows.
 */
export function splitByLook(part: Part, isPicked: (look: Look) => boolean, picked: Glide, others: Glide): readonly Part[] {
  return [picked, others].flatMap((glide) => {
    const isShown = ({ look }: Phase) => look !== null && isPicked(look) === (glide === picked);
    if (!part.phases.some(isShown)) return [];
    return moving(
      new Part(part.phases.map((phase) => (isShown(phase) ? phase : { ...phase, look: null, startFrame: null }))),
      glide,
    );
  });
}

/** A body that leans and stretches while its feet stay where they are. */
export function leaning(upright: Spot, height: number, { lean = 0, tall = 1 }: { lean?: number; tall?: number }): Spot {
  const top = pointInFigure({ ...spot({}), scale: [1, tall], skew: [lean, 0] }, [0, -height]);
  const { x, y, scale } = upright;
  return { ...upright, x: x + top[0], y: y + height + top[1], scale: [scale[0], scale[1] * tall], skew: [lean, 0] };
}

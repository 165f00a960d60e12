/**
 * Where a part stands in its clip, and how that becomes the six numbers of a matrix.
 *
 * A point of the part goes through five steps, in this order: its registration point is taken away, then it is scaled,
 * turned, skewed and moved. A mirror image is a skew of 180 degrees, never a negative scale.
 */

/** A place as clips define it. Lengths are in pixels, angles in degrees, clockwise. */
export interface Place {
  x?: number;
  y?: number;
  scale?: number | readonly [across: number, down: number];
  turn?: number;
  skew?: readonly [x: number, y: number];
  /** Left to right: short for `skew: [0, 180]`. */
  mirrored?: true;
  /** The point of the part that stands at x, y and about which it turns and grows. */
  reg?: readonly [x: number, y: number];
  alpha?: number;
}

/** The ten numbers of a place, in the order of `field`. */
export type Pose = Float64Array;

export const field = { x: 0, y: 1, scaleX: 2, scaleY: 3, rotation: 4, skewX: 5, skewY: 6, regX: 7, regY: 8, alpha: 9 } as const;

export const restPose = (): Pose => Float64Array.of(0, 0, 1, 1, 0, 0, 0, 0, 0, 1);

/** A copy of `pose` with the values that `place` gives. */
export function placed(pose: Pose, place: Place): Pose {
  const next = pose.slice();
  if (place.x !== undefined) next[field.x] = place.x;
  if (place.y !== undefined) next[field.y] = place.y;
  if (place.scale !== undefined) [next[field.scaleX], next[field.scaleY]] = pair(place.scale);
  if (place.turn !== undefined) next[field.rotation] = place.turn;
  if (place.mirrored) [next[field.skewX], next[field.skewY]] = [0, 180];
  if (place.skew) [next[field.skewX], next[field.skewY]] = place.skew;
  if (place.reg) [next[field.regX], next[field.regY]] = place.reg;
  if (place.alpha !== undefined) next[field.alpha] = place.alpha;
  return next;
}

const pair = (scale: number | readonly [number, number]): readonly [number, number] =>
  typeof scale === 'number' ? [scale, scale] : scale;

const radians = Math.PI / 180;

/** The numbers of a matrix (a b c d e f) and its alpha. */
export const matrixSize = 7;

/** Writes a pose as a matrix and its alpha, from `at` on. */
export function writeMatrix(pose: Pose, out: Float32Array | Float64Array, at = 0): void {
  const turn = pose[field.rotation]! * radians;
  const cos = Math.cos(turn);
  const sin = Math.sin(turn);
  const skewX = pose[field.skewX]! * radians;
  const skewY = pose[field.skewY]! * radians;
  const [cosX, sinX, cosY, sinY] = [Math.cos(skewX), Math.sin(skewX), Math.cos(skewY), Math.sin(skewY)];
  const scaleX = pose[field.scaleX]!;
  const scaleY = pose[field.scaleY]!;
  const a = scaleX * (cos * cosY - sin * sinX);
  const b = scaleX * (cos * sinY + sin * cosX);
  const c = scaleY * (-sin * cosY - cos * sinX);
  const d = scaleY * (-sin * sinY + cos * cosX);
  const regX = pose[field.regX]!;
  const regY = pose[field.regY]!;
  out[at] = a;
  out[at + 1] = b;
  out[at + 2] = c;
  out[at + 3] = d;
  out[at + 4] = pose[field.x]! - regX * a - regY * c;
  out[at + 5] = pose[field.y]! - regX * b - regY * d;
  out[at + 6] = pose[field.alpha]!;
}

/** How many times larger a pose shows its part, in the direction in which it is stretched most. */
export function largestScale(pose: Pose): number {
  const m = new Float64Array(matrixSize);
  writeMatrix(pose, m);
  const [a, b, c, d] = m as unknown as [number, number, number, number];
  const half = (a * a + b * b + c * c + d * d) / 2;
  return Math.sqrt(half + Math.sqrt(Math.max(0, half * half - (a * d - b * c) ** 2)));
}

/**
 * A place in a clip as a part of that clip sees it, and back. Somebody who uses a thing of the scene draws it for the time being, while
 * the scene hides its own: worked out from where both stand, it lies at the same pixel, and nothing jumps.
 */
import { joined, type Box } from './box.ts';
import type { Clip } from './clip.ts';
import { list } from './draw.ts';
import { matrixSize, placed, restPose, writeMatrix, type Place } from './pose.ts';
import { Sheet } from './sheet.ts';

type Matrix = readonly [a: number, b: number, c: number, d: number, x: number, y: number];

function matrixOf(place: Place): Matrix {
  const matrix = new Float64Array(matrixSize);
  writeMatrix(placed(restPose(), place), matrix);
  return [...matrix] as unknown as Matrix;
}

const times = ([a, b, c, d, x, y]: Matrix, [A, B, C, D, X, Y]: Matrix): Matrix => [
  a * A + c * B,
  b * A + d * B,
  a * C + c * D,
  b * C + d * D,
  a * X + c * Y + x,
  b * X + d * Y + y,
];

function inverse([a, b, c, d, x, y]: Matrix): Matrix {
  const size = a * d - b * c;
  return [d / size, -b / size, -c / size, a / size, (c * y - d * x) / size, (b * x - a * y) / size];
}

const degrees = (y: number, x: number): number => (Math.atan2(y, x) * 180) / Math.PI;

/** Told about the part's own origin, whatever registration point it had. */
const placeOf = ([a, b, c, d, x, y]: Matrix, { alpha }: Place): Place => ({
  x,
  y,
  scale: [Math.hypot(a, b), Math.hypot(c, d)],
  turn: 0,
  skew: [degrees(-c, d), degrees(b, a)],
  reg: [0, 0],
  ...(alpha === undefined ? {} : { alpha }),
});

/** A place beside `stand`, for a part of what stands there. */
export const seenFrom = (stand: Place, place: Place): Place => placeOf(times(inverse(matrixOf(stand)), matrixOf(place)), place);

/** The place that a part of what stands at `stand` has beside it. */
export const placeWithin = (stand: Place, place: Place): Place => placeOf(times(matrixOf(stand), matrixOf(place)), place);

const marks = new Sheet();

/** The box around all that a clip shows now, in the pixels of what it stands in. */
export function reachOf(clip: Clip): Box {
  list(clip, marks, 1, 1);
  return joined(marks.marks.all.map(({ left, top, right, bottom }) => [left, top, right, bottom]));
}

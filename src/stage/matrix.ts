/** Places as the six numbers of a matrix. */
import { matrixSize, placed, restPose, writeMatrix, type Place } from './pose.ts';

export type Matrix = readonly [a: number, b: number, c: number, d: number, x: number, y: number];

export function matrixOf(place: Place): Matrix {
  const matrix = new Float64Array(matrixSize);
  writeMatrix(placed(restPose(), place), matrix);
  return [...matrix] as unknown as Matrix;
}

/**
 * The right-hand matrix acts first: a doubling times a shift by 10 moves the origin to 20, not 10.
 */
export const times = ([a, b, c, d, x, y]: Matrix, [A, B, C, D, X, Y]: Matrix): Matrix => [
  a * A + c * B,
  b * A + d * B,
  a * C + c * D,
  b * C + d * D,
  a * X + c * Y + x,
  b * X + d * Y + y,
];

export function inverse([a, b, c, d, x, y]: Matrix): Matrix {
  // The determinant. It is 0 for a place scaled to nothing, and the divisions below then give no
  // finite numbers.
  const size = a * d - b * c;
  return [d / size, -b / size, -c / size, a / size, (c * y - d * x) / size, (b * x - a * y) / size];
}

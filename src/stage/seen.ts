/**
 * Converts places between a clip and its parts. While a character uses a thing of the scene, her clip draws it and the scene
 * hides its own. With its place converted from the one to the other, it lies at the same pixel in both, and nothing jumps.
 */
import { union, type Box } from './box.ts';
import type { Clip } from './clip.ts';
import { list } from './draw.ts';
import { inverse, matrixOf, times, type Matrix } from './matrix.ts';
import type { Place } from './pose.ts';
import { Sheet, type Mark } from './sheet.ts';

const degrees = (y: number, x: number): number => (Math.atan2(y, x) * 180) / Math.PI;

/** Refers to the part's own origin, whatever registration point it had. */
const placeOf = ([a, b, c, d, x, y]: Matrix, { alpha }: Place): Place => ({
  x,
  y,
  scale: [Math.hypot(a, b), Math.hypot(c, d)],
  turn: 0,
  skew: [degrees(-c, d), degrees(b, a)],
  reg: [0, 0],
  ...(alpha === undefined ? {} : { alpha }),
});

/** Converts a place to the pixels of what stands at `stand`. Both places are in the same clip. */
export const relativeTo = (stand: Place, place: Place): Place => placeOf(times(inverse(matrixOf(stand)), matrixOf(place)), place);

/** The reverse: converts a place within what stands at `stand` to the pixels of the clip around it. */
export const placeWithin = (stand: Place, place: Place): Place => placeOf(times(matrixOf(stand), matrixOf(place)), place);

/** All that a clip shows now, from the bottom up, in the pixels of its parent. */
export function marksOf(clip: Clip): readonly Mark[] {
  const sheet = new Sheet();
  list(clip, sheet, 1, 1);
  return sheet.marks.all;
}

/** The box around it. */
export const boundsOf = (clip: Clip): Box =>
  union(marksOf(clip).map(({ left, top, right, bottom }) => [left, top, right, bottom]));

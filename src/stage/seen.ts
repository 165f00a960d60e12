/**
 * A place in a clip as a part of that clip sees it, and back. Somebody who uses a thing of the scene draws it for the time being, while
 * the scene hides its own: worked out from where both stand, it lies at the same pixel, and nothing jumps.
 */
import { joined, type Box } from './box.ts';
import type { Clip } from './clip.ts';
import { list } from './draw.ts';
import { inverse, matrixOf, times, type Matrix } from './matrix.ts';
import type { Place } from './pose.ts';
import { Sheet, type Mark } from './sheet.ts';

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

/** All that a clip shows now, from the bottom up, in the pixels of what it stands in. */
export function marksOf(clip: Clip): readonly Mark[] {
  const sheet = new Sheet();
  list(clip, sheet, 1, 1);
  return sheet.marks.all;
}

/** The box around it. */
export const reachOf = (clip: Clip): Box =>
  joined(marksOf(clip).map(({ left, top, right, bottom }) => [left, top, right, bottom]));

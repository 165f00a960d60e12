/** Bounding boxes. Their sides are always horizontal and vertical. */
import { last } from './lists.ts';

export type Box = readonly [left: number, top: number, right: number, bottom: number];

/** The box around some others. */
export function union(boxes: readonly Box[]): Box {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const box of boxes) {
    left = Math.min(left, box[0]);
    top = Math.min(top, box[1]);
    right = Math.max(right, box[2]);
    bottom = Math.max(bottom, box[3]);
  }
  return [left, top, right, bottom];
}

/** The overlap of two boxes. */
export function intersection(one: Box, other: Box): Box | null {
  const [left, top] = [Math.max(one[0], other[0]), Math.max(one[1], other[1])];
  const [right, bottom] = [Math.min(one[2], other[2]), Math.min(one[3], other[3])];
  return left < right && top < bottom ? [left, top, right, bottom] : null;
}

export const expanded = ([left, top, right, bottom]: Box, by: number): Box => [left - by, top - by, right + by, bottom + by];

/** The box around one that a matrix has transformed. Code that calls this all the time can pass a `result` to reuse. */
export function transformed(box: Box, m: Float64Array, result: [number, number, number, number] = [0, 0, 0, 0]): Box {
  const x = (box[0] + box[2]) / 2;
  const y = (box[1] + box[3]) / 2;
  const toX = m[0]! * x + m[2]! * y + m[4]!;
  const toY = m[1]! * x + m[3]! * y + m[5]!;
  const across = Math.abs(m[0]!) * (box[2] - x) + Math.abs(m[2]!) * (box[3] - y);
  const down = Math.abs(m[1]!) * (box[2] - x) + Math.abs(m[3]!) * (box[3] - y);
  result[0] = toX - across;
  result[1] = toY - down;
  result[2] = toX + across;
  result[3] = toY + down;
  return result;
}

type Point = readonly [x: number, y: number];

/** The SVG path commands that our outlines use, and how many numbers each takes. */
const lengths: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, Q: 4, C: 6, A: 7, Z: 0 };

/** The box of an outline that is written as in an SVG path: `M-10 0A10 4 0 1 0 10 0Z`. */
export function boxOf(outline: string): Box {
  const touched: Point[] = [];
  let pen: Point = [0, 0];
  for (const [, letter, parameters] of outline.matchAll(/([a-z])([^a-z]*)/gi)) {
    const kind = letter!.toUpperCase();
    if (!(kind in lengths)) throw new Error(`Unsupported path command ${letter} in ${outline}`);
    const [x, y] = letter === kind ? [0, 0] : pen;
    const numbers = parameters!.match(/-?\d*\.?\d+/g)?.map(Number) ?? [];
    while (numbers.length) {
      const line = numbers.splice(0, lengths[kind]);
      if (kind === 'H') line.push(pen[1] - y);
      if (kind === 'V') line.unshift(pen[0] - x);
      const radii = kind === 'A' ? line.splice(0, 5) : null;
      const points = kind === 'M' ? [] : [pen];
      for (let i = 0; i < line.length; i += 2) points.push([x + line[i]!, y + line[i + 1]!]);
      touched.push(...(radii ? alongArc(points, radii) : alongCurve(points)));
      pen = last(points)!;
    }
  }
  return union(touched.map(([x, y]) => [x, y, x, y]));
}

/** Points along a curve, close together; for a straight line, its ends. */
const alongCurve = (points: readonly Point[]): readonly Point[] =>
  points.length < 3 ? points : Array.from({ length: 33 }, (_, i) => pointAt(points, i / 32));

/** A point of a Bézier curve: interpolates between neighbouring control points until one is left (De Casteljau). */
const pointAt = (points: readonly Point[], t: number): Point =>
  points.length === 1
    ? points[0]!
    : pointAt(
        points.slice(1).map(([x, y], i) => [points[i]![0] * (1 - t) + x * t, points[i]![1] * (1 - t) + y * t]),
        t,
      );

/** The ends of an arc and its outermost points. Its ellipse must not be rotated. */
function alongArc(ends: readonly Point[], radii: readonly number[]): Point[] {
  const [across, down, , isLarge, isClockwise] = radii as [number, number, number, number, number];
  // Scaled to a circle of radius 1, or larger if the ends are too far apart
  const [[x, y], [toX, toY]] = ends.map(([x, y]): Point => [x / across, y / down]) as [Point, Point];
  const [dx, dy] = [(toX - x) / 2, (toY - y) / 2];
  const half = Math.hypot(dx, dy);
  const radius = Math.max(1, half);
  const aside = (Math.sqrt(radius * radius - half * half) / half) * (isLarge === isClockwise ? -1 : 1);
  const [centerX, centerY] = [x + dx - dy * aside, y + dy + dx * aside];
  const outermost: Point[] = [[radius, 0], [0, radius], [-radius, 0], [0, -radius]]; // prettier-ignore
  return outermost
    .map(([u, v]): Point => [centerX + u, centerY + v])
    .filter(([u, v]) => dx * (v - y) - dy * (u - x) < 0 === Boolean(isClockwise))
    .map(([u, v]): Point => [u * across, v * down])
    .concat(ends);
}

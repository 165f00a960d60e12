/**
 * Paints a clip 40 times a second, and each time only where it looks different: in a room where people breathe and blink, that
 * is a fifth of it.
 *
 * The canvas is seen as tiles, and each tile has a fingerprint. Into it goes, in its order, all that is painted there: which
 * picture, where it stands, how faint it is, within which mask. As long as a tile keeps its fingerprint, it keeps its look. The
 * others are painted anew, taken together to a few rectangles.
 */
import { joined, type Box } from './box.ts';
import type { Context } from './canvas.ts';
import type { Clip } from './clip.ts';
import { list } from './draw.ts';
import { stir } from './fingerprint.ts';
import { Sheet } from './sheet.ts';

/** Tiles. */
const [columns, rows] = [50, 30];

export class Painter {
  private readonly sheet = new Sheet();
  private tiles = new Int32Array(columns * rows);
  private before = new Int32Array(columns * rows);

  /** `whole` paints also what has not changed. */
  paint(clip: Clip, context: Context, scaleX: number, scaleY: number, whole: boolean): void {
    const { width, height } = context.canvas;
    list(clip, this.sheet, scaleX, scaleY);
    const changes = this.changes(width, height);
    // A canvas that was resized or lost is empty, and has forgotten this with all else that was set on it
    const isEmpty = context.lineDashOffset !== 1;
    context.lineDashOffset = 1;
    for (const box of whole || isEmpty ? [[0, 0, width, height] as const] : changes) {
      const [left, top, right, bottom] = box;
      context.clearRect(left, top, right - left, bottom - top);
      this.sheet.paint(context, box);
    }
  }

  /** Where the list differs from the last one. */
  private changes(width: number, height: number): Box[] {
    const [tileWidth, tileHeight] = [Math.ceil(width / columns), Math.ceil(height / rows)];
    [this.tiles, this.before] = [this.before, this.tiles];
    this.tiles.fill(0);
    for (const { left, top, right, bottom, print } of this.sheet.marks) {
      const toX = Math.min(columns, right / tileWidth);
      const toY = Math.min(rows, bottom / tileHeight);
      for (let y = Math.max(0, Math.floor(top / tileHeight)); y < toY; y++)
        for (let x = Math.max(0, Math.floor(left / tileWidth)); x < toX; x++) {
          const at = y * columns + x;
          this.tiles[at] = stir(this.tiles[at]!, print);
        }
    }
    const boxes: Box[] = [];
    for (let y = 0; y < rows; y++)
      for (const [from, to] of stretches(0, columns, (x) => this.hasChanged(x, y))) addTo(boxes, [from, y, to, y + 1]);
    return boxes.map(([left, top, right, bottom]) => [
      left * tileWidth,
      top * tileHeight,
      Math.min(width, right * tileWidth),
      Math.min(height, bottom * tileHeight),
    ]);
  }

  private hasChanged(x: number, y: number): boolean {
    return this.tiles[y * columns + x] !== this.before[y * columns + x];
  }
}

/** Adds a box of tiles, as one with any that lies so close that hardly more is painted than for both alone. */
function addTo(boxes: Box[], box: Box): void {
  const near = boxes.findIndex((other) => wasted(box, other) <= 12);
  if (near < 0) boxes.push(box);
  else addTo(boxes, joined([box, ...boxes.splice(near, 1)]));
}

/** How many tiles are painted for two boxes as one that are not for each alone. */
function wasted(one: Box, other: Box): number {
  const across = Math.max(one[2], other[2]) - Math.min(one[0], other[0]);
  const down = Math.max(one[3], other[3]) - Math.min(one[1], other[1]);
  return across * down - size(one) - size(other);
}

const size = (box: Box): number => (box[2] - box[0]) * (box[3] - box[1]);

/** From where to where something holds without a gap. */
function stretches(from: number, to: number, holds: (at: number) => boolean): [from: number, to: number][] {
  const found: [number, number][] = [];
  for (let at = from; at <= to; at++) {
    if (at < to && holds(at)) continue;
    if (at > from) found.push([from, at]);
    from = at + 1;
  }
  return found;
}

/**
 * Paints a clip 40 times a second, and each time only where it looks different: in a room where people breathe and blink, that
 * is a fifth of it.
 *
 * The canvas is seen as tiles, and each tile has a fingerprint. Into it goes, in its order, all that is painted there: which
 * picture, where it stands, how faint it is, within which mask. As long as a tile keeps its fingerprint, it keeps its look. The
 * others are painted anew, taken together to a few rectangles.
 *
 * There, too, most of what is painted stands still: see `still.ts`.
 */
import type { Context } from './canvas.ts';
import type { Clip } from './clip.ts';
import { list } from './draw.ts';
import { stir } from './fingerprint.ts';
import { Reused } from './reused.ts';
import { Sheet } from './sheet.ts';
import { none, Still } from './still.ts';

/** Tiles. */
const [columns, rows] = [100, 60];

/** What has not changed for so many pictures stands still, and if it is so many marks, it is worth a canvas. */
const [calm, many] = [30, 8];

/** A rectangle of them. */
class Area {
  left = 0;
  top = 0;
  right = 0;
  bottom = 0;
}

export class Painter {
  private readonly sheet = new Sheet();
  private tiles = new Int32Array(columns * rows);
  private before = new Int32Array(columns * rows);
  /** Where the list differs from the last one. */
  private readonly changes = new Reused(() => new Area());
  private readonly stills = [new Still(), new Still()];

  /** `whole` paints also what has not changed. */
  paint(clip: Clip, context: Context, scaleX: number, scaleY: number, whole: boolean): void {
    const { width, height } = context.canvas;
    list(clip, this.sheet, scaleX, scaleY);
    const tileWidth = Math.ceil(width / columns);
    const tileHeight = Math.ceil(height / rows);
    this.compare(tileWidth, tileHeight);
    // A canvas that was resized or lost is empty, and has forgotten this with all else that was set on it
    const isEmpty = context.lineDashOffset !== 1;
    context.lineDashOffset = 1;
    for (const still of this.stills) still.check(this.sheet);
    if (this.sheet.turn % calm === 0 && !this.stills.every(({ isTrue }) => isTrue)) this.gatherStills(width, height);
    if (whole || isEmpty) this.paintBox(context, 0, 0, width, height, none);
    else
      for (let i = 0; i < this.changes.length; i++) {
        const { left, top, right, bottom } = this.changes.at(i);
        this.paintBox(
          context,
          left * tileWidth,
          top * tileHeight,
          Math.min(width, right * tileWidth),
          Math.min(height, bottom * tileHeight),
          this.stills,
        );
      }
  }

  private paintBox(context: Context, left: number, top: number, right: number, bottom: number, stills: readonly Still[]): void {
    context.clearRect(left, top, right - left, bottom - top);
    this.sheet.paint(context, left, top, right, bottom, stills);
  }

  /** Paints the two longest stretches that stand still. */
  private gatherStills(width: number, height: number): void {
    const { marks, turn } = this.sheet;
    const stretches: [from: number, to: number][] = [];
    for (let from = 0, to = 0; to <= marks.length; to++) {
      if (to < marks.length && marks.at(to).since <= turn - calm) continue;
      if (to - from >= many) stretches.push([from, to]);
      from = to + 1;
    }
    const length = ([from, to]: readonly [number, number]) => to - from;
    const longest = stretches.sort((one, other) => length(other) - length(one)).slice(0, 2);
    longest.sort(([one], [other]) => one - other);
    this.stills.forEach((still, i) => still.show(this.sheet, longest[i] ?? [0, 0], width, height));
  }

  private compare(tileWidth: number, tileHeight: number): void {
    const { tiles: before, before: tiles } = this;
    this.tiles = tiles;
    this.before = before;
    tiles.fill(0);
    const { marks } = this.sheet;
    for (let i = 0; i < marks.length; i++) {
      const { left, top, right, bottom, print } = marks.at(i);
      const toX = Math.min(columns, Math.ceil(right / tileWidth));
      const toY = Math.min(rows, Math.ceil(bottom / tileHeight));
      for (let y = Math.max(0, Math.floor(top / tileHeight)); y < toY; y++)
        for (let x = Math.max(0, Math.floor(left / tileWidth)); x < toX; x++) {
          const at = y * columns + x;
          tiles[at] = stir(tiles[at]!, print);
        }
    }
    this.changes.length = 0;
    for (let y = 0; y < rows; y++)
      for (let x = 0; x < columns; x++) {
        const from = x;
        while (x < columns && tiles[y * columns + x] !== before[y * columns + x]) x++;
        if (x > from) this.change(from, y, x, y + 1);
      }
  }

  /** Adds an area, as one with any that lies so close that hardly more is painted than for both alone. */
  private change(left: number, top: number, right: number, bottom: number): void {
    const { changes } = this;
    for (let i = 0; i < changes.length; i++) {
      const near = changes.at(i);
      const toLeft = Math.min(left, near.left);
      const toTop = Math.min(top, near.top);
      const toRight = Math.max(right, near.right);
      const toBottom = Math.max(bottom, near.bottom);
      const both = size(left, top, right, bottom) + size(near.left, near.top, near.right, near.bottom);
      if (size(toLeft, toTop, toRight, toBottom) - both > 20) continue;
      changes.remove(i);
      return this.change(toLeft, toTop, toRight, toBottom);
    }
    const area = changes.next();
    area.left = left;
    area.top = top;
    area.right = right;
    area.bottom = bottom;
  }
}

const size = (left: number, top: number, right: number, bottom: number): number => (right - left) * (bottom - top);

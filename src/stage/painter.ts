/**
 * Paints a clip 40 times a second, but only where it has changed: in a room where people breathe and blink, that is a fifth of
 * the canvas.
 *
 * The canvas is divided into tiles. Each has a fingerprint of everything that is painted there, in order: which picture, where,
 * how faint, within which mask. Tiles whose fingerprint has not changed are left alone. The others are merged into a few
 * rectangles and repainted.
 *
 * Even in these, most things stand still. They are copied in one go: see `still.ts`.
 */
import type { Context } from './canvas.ts';
import type { Clip } from './clip.ts';
import { list } from './draw.ts';
import { mixIn } from './fingerprint.ts';
import { Reused } from './reused.ts';
import { Sheet } from './sheet.ts';
import { noStills, Still } from './still.ts';

/** The number of tiles across and down. */
const [columns, rows] = [100, 60];

/** Marks that have not changed for this many repaints stand still, and this many of them in a row are worth a canvas. */
const [stillAfter, shortestRun] = [30, 8];

/** A rectangle of tiles. */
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
  /** Where something has changed since the last repaint. */
  private readonly changes = new Reused(() => new Area());
  private readonly stills = [new Still(), new Still()];

  /** `whole` repaints everything, changed or not. */
  paint(clip: Clip, context: Context, scaleX: number, scaleY: number, whole: boolean): void {
    const { width, height } = context.canvas;
    list(clip, this.sheet, scaleX, scaleY);
    const tileWidth = Math.ceil(width / columns);
    const tileHeight = Math.ceil(height / rows);
    this.compare(tileWidth, tileHeight);
    // This setting serves as a marker: a canvas that was resized or lost is empty, and all its settings are reset
    const isEmpty = context.lineDashOffset !== 1;
    context.lineDashOffset = 1;
    for (const still of this.stills) still.check(this.sheet);
    if (this.sheet.revision % stillAfter === 0 && !this.stills.every(({ isValid }) => isValid)) this.gatherStills(width, height);
    if (whole || isEmpty) this.paintBox(context, 0, 0, width, height, noStills);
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

  /** Paints the two longest runs of marks that stand still, each on its own canvas. */
  private gatherStills(width: number, height: number): void {
    const { marks, revision } = this.sheet;
    const runs: [from: number, to: number][] = [];
    for (let from = 0, to = 0; to <= marks.length; to++) {
      if (to < marks.length && marks.at(to).changedAt <= revision - stillAfter) continue;
      if (to - from >= shortestRun) runs.push([from, to]);
      from = to + 1;
    }
    const length = ([from, to]: readonly [number, number]) => to - from;
    const longest = runs.sort((one, other) => length(other) - length(one)).slice(0, 2);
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
      const { left, top, right, bottom, fingerprint } = marks.at(i);
      const toX = Math.min(columns, Math.ceil(right / tileWidth));
      const toY = Math.min(rows, Math.ceil(bottom / tileHeight));
      for (let y = Math.max(0, Math.floor(top / tileHeight)); y < toY; y++)
        for (let x = Math.max(0, Math.floor(left / tileWidth)); x < toX; x++) {
          const at = y * columns + x;
          tiles[at] = mixIn(tiles[at]!, fingerprint);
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

  /** Adds an area. It is merged with another one if that hardly adds to what is painted. */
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

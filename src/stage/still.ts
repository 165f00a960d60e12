/**
 * Things that stand still are painted once, on a separate canvas. Where something moves in front of or behind them, they are
 * copied from there in one go, rather than painted one by one: a room has a hundred things, and two people.
 */
import { contextOf, newCanvas, type Context } from './canvas.ts';
import type { Sheet } from './sheet.ts';

/** A run of consecutive marks of a sheet. */
export class Still {
  from = 0;
  to = 0;
  /** Whether the canvas still shows the marks as they are now. */
  isValid = false;
  /** Null until there is something to show. */
  private context: Context | null = null;
  private paintedRevision = 0;

  get canvas(): CanvasImageSource {
    return this.context!.canvas;
  }

  check(sheet: Sheet): void {
    // This setting serves as a marker: a system short of memory may clear the canvas, which resets it
    this.isValid =
      this.context?.lineDashOffset === 1 && this.to > 0 && !sheet.hasChanged(this.from, this.to, this.paintedRevision);
  }

  show(sheet: Sheet, [from, to]: readonly [number, number], width: number, height: number): void {
    if (this.isValid && this.from === from && this.to === to) return;
    this.from = from;
    this.to = to;
    this.isValid = to > 0;
    if (!this.isValid) return;
    this.paintedRevision = sheet.revision;
    const context = (this.context ??= contextOf(newCanvas(1, 1)));
    // Setting its size clears it
    context.canvas.width = width;
    context.canvas.height = height;
    context.lineDashOffset = 1;
    sheet.paint(context, 0, 0, width, height, noStills, from, to);
  }
}

export const noStills: readonly Still[] = [];

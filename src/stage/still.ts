/**
 * Things that stand still are painted once, on a canvas of their own, and taken from there as one wherever something moves before
 * or behind them: a room has a hundred things, and two people.
 */
import { contextOf, newCanvas, type Context } from './canvas.ts';
import type { Sheet } from './sheet.ts';

/** Marks of a sheet that follow one another. */
export class Still {
  from = 0;
  to = 0;
  /** Whether they still look like that. */
  isTrue = false;
  /** None until there is something to show. */
  private context: Context | null = null;
  private painted = 0;

  get canvas(): CanvasImageSource {
    return this.context!.canvas;
  }

  check(sheet: Sheet): void {
    // A canvas that a system short of memory has emptied has forgotten this, too
    this.isTrue = this.context?.lineDashOffset === 1 && this.to > 0 && !sheet.hasChanged(this.from, this.to, this.painted);
  }

  show(sheet: Sheet, [from, to]: readonly [number, number], width: number, height: number): void {
    if (this.isTrue && this.from === from && this.to === to) return;
    this.from = from;
    this.to = to;
    this.isTrue = to > 0;
    if (!this.isTrue) return;
    this.painted = sheet.turn;
    const context = (this.context ??= contextOf(newCanvas(1, 1)));
    // A new size empties it
    context.canvas.width = width;
    context.canvas.height = height;
    context.lineDashOffset = 1;
    sheet.paint(context, 0, 0, width, height, none, from, to);
  }
}

export const none: readonly Still[] = [];

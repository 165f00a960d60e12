/** Compares a stage that paints only what has changed with one that repaints everything. */
import { createCanvas } from '@napi-rs/canvas';
import type { Context } from '../src/stage/canvas.ts';
import { Stage, type Clip } from '../src/stage/index.ts';

/** A separate canvas for a clip that is ticked elsewhere. */
export class View {
  private readonly canvas = createCanvas(1, 1);
  private readonly stage: Stage;

  constructor(clip: Clip, width: number, height: number) {
    this.stage = new Stage(clip);
    this.resize(width, height);
  }

  resize(width: number, height: number): void {
    [this.canvas.width, this.canvas.height] = [width, height];
    [this.stage.scaleX, this.stage.scaleY] = [width / 800, height / 480];
  }

  /** Returns the pixels. */
  paint(whole: boolean): Int32Array {
    const context = this.canvas.getContext('2d');
    this.stage.draw(context as unknown as Context, whole);
    return new Int32Array(context.getImageData(0, 0, this.canvas.width, this.canvas.height).data.buffer);
  }
}

export class Comparison {
  private readonly views: readonly [View, View];

  constructor(clip: Clip, width: number, height: number) {
    this.views = [new View(clip, width, height), new View(clip, width, height)];
  }

  resize(width: number, height: number): void {
    for (const view of this.views) view.resize(width, height);
  }

  /**
   * Paints what has changed, and counts the pixels that differ from a full repaint by more than `levels` of 255. Smaller
   * differences are normal, because the smoothing of an edge depends a little on what is painted with it.
   */
  wrongPixels(levels: number): number {
    const [byChanges, atOnce] = this.views.map((view, i) => view.paint(i === 1)) as [Int32Array, Int32Array];
    let wrong = 0;
    for (let i = 0; i < atOnce.length; i++)
      if (byChanges[i] !== atOnce[i] && distance(byChanges[i]!, atOnce[i]!) > levels) wrong++;
    return wrong;
  }
}

const distance = (a: number, b: number): number =>
  Math.max(...[0, 8, 16, 24].map((channel) => Math.abs(((a >> channel) & 255) - ((b >> channel) & 255))));

/** Lets the stage run without a page. */
import { Path2D as NodePath, createCanvas } from '@napi-rs/canvas';
import { useCanvas, type Canvas } from '../src/stage/canvas.ts';

export function nodeCanvas(): void {
  useCanvas({
    newCanvas: (width, height) => createCanvas(width, height) as unknown as Canvas,
    newPath: (outline) => new NodePath(outline) as unknown as Path2D,
  });
}

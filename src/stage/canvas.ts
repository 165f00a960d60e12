/**
 * Canvases and paths come from the browser, or from whoever runs the stage without a page.
 */
export type Canvas = HTMLCanvasElement | OffscreenCanvas;
export type Context = CanvasRenderingContext2D;

interface Paper {
  newCanvas(width: number, height: number): Canvas;
  newPath(outline: string): Path2D;
}

let paper: Paper = {
  newCanvas(width, height) {
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    return canvas;
  },
  newPath: (outline) => new Path2D(outline),
};

export function useCanvas(other: Paper): void {
  paper = other;
}

export const newCanvas = (width: number, height: number): Canvas => paper.newCanvas(width, height);

/** A path from its outline, written as in an SVG file. */
export const newPath = (outline: string): Path2D => paper.newPath(outline);

export const contextOf = (canvas: Canvas, readOften = false): Context =>
  canvas.getContext('2d', { willReadFrequently: readOften }) as Context;

let scratch: Context | undefined;

/** For questions only, such as how wide a word is: nobody sees what it draws. */
export const pencil = (): Context => (scratch ??= contextOf(newCanvas(1, 1)));

/**
 * Canvases and paths come from the browser or, without one, from the code that runs the stage: see `useCanvas`.
 */
export type Canvas = HTMLCanvasElement | OffscreenCanvas;
export type Context = CanvasRenderingContext2D;

interface CanvasFactory {
  newCanvas(width: number, height: number): Canvas;
  newPath(outline: string): Path2D;
}

let factory: CanvasFactory = {
  newCanvas(width, height) {
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    return canvas;
  },
  newPath: (outline) => new Path2D(outline),
};

export function useCanvas(other: CanvasFactory): void {
  factory = other;
}

export const newCanvas = (width: number, height: number): Canvas => factory.newCanvas(width, height);

/** A path from its outline, written as in an SVG file. */
export const newPath = (outline: string): Path2D => factory.newPath(outline);

export const contextOf = (canvas: Canvas, readOften = false): Context =>
  canvas.getContext('2d', { willReadFrequently: readOften }) as Context;

let scratch: Context | undefined;

/** For measuring only, such as how wide a word is: it is never shown. */
export const measuringContext = (): Context => (scratch ??= contextOf(newCanvas(1, 1)));

let truthful: boolean | undefined;

/**
 * Whether pixels can be read back from a canvas. Some browsers return noise instead, to prevent tracking: one black pixel shows
 * that. It is read only once, as some browsers ask the user for permission.
 */
export function canRead(): boolean {
  if (truthful === undefined) {
    const context = contextOf(newCanvas(1, 1), true);
    context.fillRect(0, 0, 1, 1);
    const [red, green, blue, alpha] = context.getImageData(0, 0, 1, 1).data as unknown as [number, number, number, number];
    truthful = red + green + blue < 9 && alpha > 246;
  }
  return truthful;
}

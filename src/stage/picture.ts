import { canRead, contextOf, newCanvas, type Context } from './canvas.ts';

/** A picture as the stage draws it: its own size in pixels, and the image that it currently draws from. */
export interface Picture {
  readonly id: string;
  readonly width: number;
  readonly height: number;
  /** Possibly a reduced copy: it is always drawn as wide and high as the picture itself. Null until it has loaded. */
  source: CanvasImageSource | null;
  /** Set only where canvases cannot be read: see `canRead`. */
  shape?: Shape;
}

/** What a picture covers, as a grid of squares, row by row. Each hexadecimal digit has four of them, a bit each: 1 is covered. */
export type Shape = readonly [columns: number, squares: string];

function isCovered([columns, squares]: Shape, across: number, down: number): boolean {
  const rows = (squares.length * 4) / columns;
  const at = Math.floor(down * rows) * columns + Math.floor(across * columns);
  return ((parseInt(squares[at >> 2]!, 16) << (at & 3)) & 8) > 0;
}

/** The alpha of a pixel of the picture, 0 to 255. */
export function alphaAt({ source, width, height, shape }: Picture, x: number, y: number): number {
  if (!source || x < 0 || y < 0 || x >= width || y >= height) return 0;
  if (!canRead()) return !shape || isCovered(shape, x / width, y / height) ? 255 : 0;
  reader ??= contextOf(newCanvas(1, 1), true);
  reader.setTransform(1, 0, 0, 1, 0, 0);
  // With smoothing, a reduced copy could be touched beside its edge
  reader.imageSmoothingEnabled = false;
  reader.clearRect(0, 0, 1, 1);
  reader.drawImage(source, -Math.floor(x), -Math.floor(y), width, height);
  try {
    return reader.getImageData(0, 0, 1, 1).data[3]!;
  } catch {
    // Browsers forbid reading pictures from another host, and from then on anything else on the same canvas
    reader = undefined;
    return 255;
  }
}
let reader: Context | undefined;

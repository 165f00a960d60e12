/** Lets the stage run without a page. */
import { join } from 'node:path';
import { GlobalFonts, Path2D as NodePath, createCanvas } from '@napi-rs/canvas';
import { fonts } from '../src/art/fonts.ts';
import { useCanvas, type Canvas } from '../src/stage/canvas.ts';

export function nodeCanvas(): void {
  useCanvas({
    // The casts convert nothing: the stage gets the library's own canvases and paths at run time.
    newCanvas: (width, height) => createCanvas(width, height) as unknown as Canvas,
    newPath: (outline) => new NodePath(outline) as unknown as Path2D,
  });
  for (const { family, file } of fonts) {
    const path = join(import.meta.dirname, '../node_modules', file);
    // `loadPictures` comes here on each call, so families already registered are skipped. A failed
    // registration returns a falsy result, which becomes an error here.
    if (!GlobalFonts.has(family) && !GlobalFonts.registerFromPath(path, family)) throw new Error(`Cannot read the font ${file}`);
  }
}

/** Loads the game's pictures when there is no page to do so. */
import { join } from 'node:path';
import { createCanvas, loadImage, type Canvas, type Image } from '@napi-rs/canvas';
import { pictures } from '../src/art/pictures.ts';
import type { Picture } from '../src/stage/picture.ts';
import { notInManifest } from './art-folder.ts';
import { www } from './folders.ts';
import { nodeCanvas } from './canvas.ts';
import { buildPictures, pictureFile } from './pictures.ts';

/**
 * Builds all pictures from the current drawings, and loads these, or all that the game itself loads. If people will look at
 * them, pass the largest scale at which each is shown: scaled down from full size in one step, small things look ragged.
 */
export async function loadPictures(ids: Iterable<string> = pictures.keys(), largestScale = (_: Picture) => 1): Promise<void> {
  nodeCanvas();
  await buildPictures();
  await Promise.all(
    [...ids].map(async (id) => {
      const picture = pictures.get(id);
      if (!picture) throw new Error(`No picture has the id ${id}`);
      if (picture.source || notInManifest.has(id)) return;
      let pixels: Image | Canvas = await loadImage(join(www, pictureFile(id)));
      for (let i = halvings(largestScale(picture)); i > 0; i--) pixels = halved(pixels);
      picture.source = pixels as unknown as CanvasImageSource;
    }),
  );
}

/** How many times a picture can be halved before it would have to be enlarged again. */
const halvings = (largestScale: number): number => Math.max(0, Math.floor(-Math.log2(Math.max(largestScale, 0.01))));

function halved(whole: Image | Canvas): Canvas {
  const half = createCanvas(Math.ceil(whole.width / 2), Math.ceil(whole.height / 2));
  half.getContext('2d').drawImage(whole, 0, 0, half.width, half.height);
  return half;
}

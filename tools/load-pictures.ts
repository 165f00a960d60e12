/** Gives the game its pictures when there is no page to load them. */
import { join } from 'node:path';
import { loadImage } from '@napi-rs/canvas';
import { pictures } from '../src/art/pictures.ts';
import { www, notInManifest } from './art-folder.ts';
import { nodeCanvas } from './canvas.ts';
import { buildPictures, pictureFile } from './pictures.ts';

/** Loads these pictures, or all: as the drawings are now, and only those that the game itself loads. */
export async function loadPictures(ids: Iterable<string> = pictures.keys()): Promise<void> {
  nodeCanvas();
  await buildPictures();
  await Promise.all(
    [...ids].map(async (id) => {
      const picture = pictures.get(id);
      if (!picture) throw new Error(`No picture has the id ${id}`);
      if (picture.source || notInManifest.has(id)) return;
      picture.source = (await loadImage(join(www, pictureFile(id)))) as unknown as CanvasImageSource;
    }),
  );
}

/** The game's pictures, each one object that all clips share. Their pixels come later, when the page has loaded them. */
import type { Picture } from '../stage/picture.ts';
import { catalogue, type PictureName } from './catalogue.ts';

export const pictures: ReadonlyMap<string, Picture> = new Map(
  Object.values(catalogue).map(([id, width, height]) => [id, { id, width, height, source: null }]),
);

export const pictureNamed = (name: PictureName): Picture => pictures.get(catalogue[name][0])!;

/**
 * Takes in the file of a picture that nothing ever shows larger than `largestScale`, counted in pixels of the screen. Most are
 * shown at a tenth to a half of their size: drawn whole they would glitter, and together fill the memory of a phone. So each
 * is halved as long as it stays large enough, and only that copy is kept.
 */
export async function settle(picture: Picture, file: Blob, largestScale: number): Promise<void> {
  let pixels = await createImageBitmap(file);
  for (let i = halvings(largestScale); i > 0; i--) {
    const whole = pixels;
    pixels = await createImageBitmap(whole, {
      resizeWidth: Math.ceil(whole.width / 2),
      resizeHeight: Math.ceil(whole.height / 2),
      resizeQuality: 'medium',
    });
    whole.close();
  }
  picture.source = pixels;
}

/** How often a picture can be halved and still need not be enlarged. */
export const halvings = (largestScale: number): number => Math.max(0, Math.floor(-Math.log2(Math.max(largestScale, 0.01))));

/** The bytes that all pictures hold now. */
export function memoryHeld(): number {
  let bytes = 0;
  for (const { source } of pictures.values()) if (source) bytes += 4 * (source as ImageBitmap).width * (source as ImageBitmap).height;
  return bytes;
}

/** The game's pictures, each one object that all clips share. Their `source` is set when the page has loaded them. */
import type { Picture, Shape } from '../stage/picture.ts';
import { catalogue, type PictureName } from './catalogue.ts';

export const pictures: ReadonlyMap<string, Picture> = new Map(
  Object.values(catalogue).map(([id, width, height]) => [id, { id, width, height, source: null }]),
);

/** Each picture's file as it was loaded, not decoded. */
export const files = new Map<Picture, Blob>();

export const pictureNamed = (name: PictureName): Picture => pictures.get(catalogue[name][0])!;

/** Where the browser does not let pages read canvas pixels, these shapes define where a picture reacts to touches. */
export function setShapes(shapes: Readonly<Record<string, Shape>>): void {
  for (const picture of pictures.values()) picture.shape = shapes[picture.id];
}

/** The bytes that all pictures hold now. */
export function memoryHeld(): number {
  let bytes = 0;
  for (const { source } of pictures.values()) if (source) bytes += 4 * (source as ImageBitmap).width * (source as ImageBitmap).height;
  return bytes;
}

/**
 * All pictures decoded at the size at which they are shown would fill a phone's memory. So only those that are shown now or may
 * be shown soon are kept at that size, and the others at half of it: a child who is faster than the browser sees a blurred room
 * for a moment, but never one with missing pictures.
 */
import { fineness } from '../art/fineness.ts';
import { files } from '../art/pictures.ts';
import { gameClips } from '../game/controller.ts';
import type { Page } from '../game/page.ts';
import { properties } from '../properties.ts';
import type { Picture } from '../stage/picture.ts';
import { largestScales } from '../stage/survey.ts';
import { forEachConcurrently } from './preload.ts';

/** Pixels of this screen per pixel of the game, along one side. */
const pixels = devicePixelRatio * Math.sqrt((screen.width * screen.height) / (properties.width * properties.height));
/** Pixels of a decoded picture per pixel of the game: some more on a coarse screen, where soft edges are noticeable. */
const sharpness = Math.max(pixels, Math.min(1.4 * pixels, 2.5));

const scales = gameClips.then(({ screens, firstScreens }) => {
  fullSize = new Set(largestScales(firstScreens).keys());
  return largestScales(screens);
});

/** The pictures that are kept at full size. */
let fullSize: ReadonlySet<Picture>;

/** Keeps a picture's file and decodes it. */
export async function addPictureFile(picture: Picture, file: Blob): Promise<void> {
  files.set(picture, file);
  await decode(picture);
}

async function decode(picture: Picture): Promise<void> {
  const scale = (await scales).get(picture) ?? 0;
  const isFullSize = fullSize.has(picture);
  const share = Math.min(fineness(scale), sharpness * scale) * (isFullSize ? 1 : 0.5);
  const [resizeWidth, resizeHeight] = [picture.width, picture.height].map((side) => Math.ceil(side * share) || 1);
  const before = picture.source as ImageBitmap | null;
  picture.source = await createImageBitmap((!isFullSize && before) || files.get(picture)!, {
    resizeWidth,
    resizeHeight,
    resizeQuality: 'medium',
  });
  before?.close();
}

let work: Promise<unknown> = Promise.resolve();

/** First shrinks pictures that are no longer needed, to free memory, then decodes new ones at full size, in the given order. */
export const preparePictures: Page['preparePictures'] = (screens) => {
  work = work.then(async () => {
    const before = fullSize;
    fullSize = new Set(largestScales(screens).keys());
    const changed = [...before, ...fullSize].filter((one) => files.has(one) && before.has(one) !== fullSize.has(one));
    await forEachConcurrently(changed, 4, (picture) => decode(picture).catch(console.error));
  });
};

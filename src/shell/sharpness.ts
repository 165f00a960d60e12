/**
 * Decoded at the size at which they are shown, all pictures together would fill the memory of a phone. So only those are held
 * like that which are shown now or may come soon. Of the others there is a copy of half that size: a child who is quicker than
 * the browser sees a room blurred for a moment, but never with a hole.
 */
import { fineness } from '../art/fineness.ts';
import { files } from '../art/pictures.ts';
import { gameClips } from '../game/controller.ts';
import type { Page } from '../game/page.ts';
import { properties } from '../properties.ts';
import type { Picture } from '../stage/picture.ts';
import { largestScales } from '../stage/survey.ts';
import { someAtATime } from './preload.ts';

/** How many pixels of this screen lie side by side in a pixel of the game. */
const pixels = devicePixelRatio * Math.sqrt((screen.width * screen.height) / (properties.width * properties.height));
/** And how many pixels of a picture should: some more on a coarse screen, where a soft edge shows. */
const sharpness = Math.max(pixels, Math.min(1.4 * pixels, 2.5));

const scales = gameClips.then(({ screens, firstScreens }) => {
  expected = new Set(largestScales(firstScreens).keys());
  return largestScales(screens);
});

/** The pictures that are held at full size. */
let expected: ReadonlySet<Picture>;

/** Takes in the file of a picture. */
export async function hold(picture: Picture, file: Blob): Promise<void> {
  files.set(picture, file);
  await develop(picture);
}

async function develop(picture: Picture): Promise<void> {
  const scale = (await scales).get(picture) ?? 0;
  const isExpected = expected.has(picture);
  const share = Math.min(fineness(scale), sharpness * scale) * (isExpected ? 1 : 0.5);
  const [resizeWidth, resizeHeight] = [picture.width, picture.height].map((side) => Math.ceil(side * share) || 1);
  const before = picture.source as ImageBitmap | null;
  picture.source = await createImageBitmap((!isExpected && before) || files.get(picture)!, {
    resizeWidth,
    resizeHeight,
    resizeQuality: 'medium',
  });
  before?.close();
}

let work: Promise<unknown> = Promise.resolve();

/** Makes room first, then sharpens what was not expected before, in the order in which it is told. */
export const expect: Page['expect'] = (screens) => {
  work = work.then(async () => {
    const before = expected;
    expected = new Set(largestScales(screens).keys());
    const changed = [...before, ...expected].filter((one) => files.has(one) && before.has(one) !== expected.has(one));
    await someAtATime(changed, 4, (picture) => develop(picture).catch(console.error));
  });
};

/*
 * Checks the built pictures and sounds against the manifest that the game loads them by. The
 * assets are built first; the manifest is worked out from the drawings and sound files, not from
 * the build's output, so a file that the build left out is noticed. The later tests open the
 * pictures themselves, one by one and from the common pack.
 */
import assert from 'node:assert/strict';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { before, describe, it } from 'node:test';
import { createCanvas, type Image } from '@napi-rs/canvas';
import sharp from 'sharp';
import loops from '../sounds/loops.json' with { type: 'json' };
import { pictures } from '../src/art/pictures.ts';
import { Pack } from '../src/shell/pack.ts';
import { readDrawings } from '../tools/art-folder.ts';
import { www } from '../tools/folders.ts';
import { buildAssets, createManifest } from '../tools/assets.ts';
import { loadPictures } from '../tools/load-pictures.ts';
import { soundFiles } from '../tools/sounds.ts';

before(buildAssets);

const manifest = createManifest(
  readDrawings().map(({ id }) => id),
  soundFiles(),
);
const assets = [...manifest.image_manifest, ...manifest.sound_manifest];

describe('pictures and sounds', () => {
  it('every file in the manifest exists and has a unique id, and every loop is a sound', () => {
    // Comparing the list of missing files with an empty one makes a failure name them.
    assert.deepEqual(
      assets.filter(({ src }) => !existsSync(join(www, src))),
      [],
    );
    // Ids that differ only in case count as duplicates.
    assert.equal(new Set(assets.map(({ id }) => id.toLowerCase())).size, assets.length);
    for (const id of Object.keys(loops))
      assert(
        manifest.sound_manifest.some((sound) => sound.id === id),
        `${id} is listed as a loop, but there is no such sound`,
      );
  });

  it('the manifest has the paths and ids that the game expects', () => {
    // The input is out of order on purpose: the result is sorted. `utube` and `portrait` are left
    // out, the credit screen is a jpg, and the sound's id, but not its path, starts in lower case.
    assert.deepEqual(createManifest(['_8', 'utube', 'portrait', 'credit_screen800X480', '_3pngffgf'], ['ThankUHSound.mp3']), {
      image_manifest: [
        { src: 'images/_3pngffgf.png', id: '_3pngffgf' },
        { src: 'images/_8.png', id: '_8' },
        { src: 'images/credit_screen800X480.jpg', id: 'credit_screen800X480' },
      ],
      sound_manifest: [{ src: 'sounds/ThankUHSound.mp3', id: 'thankUHSound' }],
    });
  });

  it('every picture has the size of its drawing and is not empty', async () => {
    await loadPictures();
    const wrong = manifest.image_manifest.filter(({ id }) => {
      const { source, width, height } = pictures.get(id)!;
      const image = source as unknown as Image;
      const context = createCanvas(width, height).getContext('2d');
      context.drawImage(image, 0, 0);
      // Views the four bytes of a pixel as one number, whose top eight bits are the alpha on a
      // little-endian machine. A picture with no alpha above 1 counts as empty.
      const pixels = new Uint32Array(context.getImageData(0, 0, width, height).data.buffer);
      return image.width !== width || image.height !== height || !pixels.some((pixel) => pixel >>> 24 > 1);
    });
    assert.deepEqual(wrong, []);
  });

  it('the pictures in images.bin look like the single files', async () => {
    const file = readFileSync(join(www, 'images.bin'), 'base64');
    const pack = new Pack(`data:;base64,${file}`, manifest.image_manifest);
    // Flattening gives transparent pixels one colour, so whatever colour is hidden under them
    // cannot count as a difference. Shrinking to 8 by 8 evens out the small errors of compression.
    const look = async (image: Buffer) =>
      sharp(image).flatten({ background: '#8a8' }).resize(8, 8, { fit: 'fill', fastShrinkOnLoad: false }).raw().toBuffer();
    const unlike: [string, number][] = [];
    await Promise.all(
      manifest.image_manifest.map(async ({ id, src }) => {
        const packed = await look(Buffer.from(await (await pack.file(id))!.arrayBuffer()));
        const single = await look(readFileSync(join(www, src)));
        // The mean difference per channel value, on a scale of 0 to 255. If half the values differ
        // by 10, the mean is 5 and the picture is reported.
        const difference = packed.reduce((sum, value, i) => sum + Math.abs(value - single[i]!), 0) / packed.length;
        if (difference > 4) unlike.push([id, difference]);
      }),
    );
    assert.deepEqual(unlike, []);
  });
});

/**
 * Lays all pictures that the game loads into one file, each encoded as lightly as its look allows: one answer comes sooner than
 * nine hundred. The page reads it in `src/shell/pack.ts`.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { AvifOptions, WebpOptions } from 'sharp';
import type { Drawing } from './art-folder.ts';
import { cache, www } from './folders.ts';
import { fillsScreen, pictureFile, replace } from './pictures.ts';

type Recipe = readonly ['avif', AvifOptions] | readonly ['webp', WebpOptions];

const light = { chromaSubsampling: '4:4:4', effort: 3 };

/**
 * WebP would blur the patterns and grey the pale lines of what is seen large. But browsers open it in half the time, and old
 * ones do not know AVIF. With small pictures little would be won.
 */
function recipeFor(drawing: Drawing): Recipe | null {
  const area = drawing.width * drawing.height;
  if (fillsScreen(drawing)) return ['avif', { ...light, quality: 80 }];
  if (area >= 100_000) return ['avif', { ...light, quality: 50 }];
  return area >= 20_000 ? ['webp', { quality: 75, smartSubsample: true }] : null;
}

const folder = join(cache, 'light');

export async function buildPack(drawings: readonly Drawing[]): Promise<void> {
  mkdirSync(folder, { recursive: true });
  const used = new Set<string>();
  const pictures = await Promise.all(
    drawings.map(async (drawing) => {
      const single = readFileSync(join(www, pictureFile(drawing.id)));
      const recipe = recipeFor(drawing);
      if (!recipe) return single;
      const name = createHash('sha1').update(JSON.stringify(recipe)).update(drawing.svg).digest('hex');
      used.add(name);
      const file = join(folder, name);
      if (!existsSync(file)) {
        const { default: sharp } = await import('sharp');
        replace(file, await sharp(drawing.svg).toFormat(recipe[0], recipe[1]).toBuffer());
      }
      const packed = readFileSync(file);
      return packed.length < single.length ? packed : single;
    }),
  );
  for (const name of readdirSync(folder)) if (!used.has(name)) rmSync(join(folder, name));

  const list = Buffer.from(JSON.stringify(drawings.map(({ id }, i) => [id, pictures[i]!.length])));
  const length = Buffer.alloc(4);
  length.writeUInt32LE(list.length);
  replace(join(www, 'images.bin'), Buffer.concat([length, list, ...pictures]));
}

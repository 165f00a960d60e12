/**
 * Lays all pictures that the game loads into one file, each encoded as lightly as its look allows: one answer comes sooner than
 * nine hundred. The page reads it in `src/shell/pack.ts`.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { AvifOptions } from 'sharp';
import type { Drawing } from './art-folder.ts';
import { cache, www } from './folders.ts';
import { fillsScreen, pictureFile, replace } from './pictures.ts';

/** Small pictures stay as they are: little would be won, and browsers take longer to open these. */
const large = 40_000;
const light: AvifOptions = { quality: 50, chromaSubsampling: '4:4:4', effort: 3 };
const lightBackground: AvifOptions = { ...light, quality: 80 };

const folder = join(cache, 'light');

export async function buildPack(drawings: readonly Drawing[]): Promise<void> {
  mkdirSync(folder, { recursive: true });
  const used = new Set<string>();
  const pictures = await Promise.all(
    drawings.map(async (drawing) => {
      const single = readFileSync(join(www, pictureFile(drawing.id)));
      if (drawing.width * drawing.height < large) return single;
      const options = fillsScreen(drawing) ? lightBackground : light;
      const name = createHash('sha1').update(JSON.stringify(options)).update(drawing.svg).digest('hex');
      used.add(name);
      const file = join(folder, name);
      if (!existsSync(file)) {
        const { default: sharp } = await import('sharp');
        replace(file, await sharp(drawing.svg).avif(options).toBuffer());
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

/**
 * Packs all pictures that the game loads into one file, because that loads faster than nine hundred. Each is encoded as small as
 * its look allows. The page reads the file in `src/shell/pack.ts`.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { AvifOptions, PngOptions, WebpOptions } from 'sharp';
import { fineness } from '../src/art/fineness.ts';
import { largestScales } from '../src/stage/survey.ts';
import type { Drawing } from './art-folder.ts';
import { nodeCanvas } from './canvas.ts';
import { cache, www } from './folders.ts';
import { fillsScreen, ownColours, replace, versionOf } from './pictures.ts';
import { progress } from './progress.ts';
import { buildShapes, shapesFile } from './shapes.ts';

const folder = join(cache, 'light');

/** Returns the version for the file's address: a hash of its content. */
export async function buildPack(drawings: readonly Drawing[]): Promise<string> {
  mkdirSync(folder, { recursive: true });
  const scales = await scalesInGame();
  const wanted = drawings.map((drawing) => {
    const scale = scales.get(drawing.id);
    // A picture that no clip shows can be coarse
    const share = scale ? fineness(scale) : 0.4;
    const width = Math.ceil(drawing.width * share);
    const height = Math.ceil(drawing.height * share);
    const recipe = recipeFor(drawing, width * height);
    const name = createHash('sha1')
      .update(JSON.stringify([width, height, recipe]))
      .update(drawing.svg)
      .digest('hex');
    return { name, file: join(folder, name), make: () => encode(drawing.svg, width, height, recipe) };
  });
  const missing = wanted.filter(({ file }) => !existsSync(file));
  if (missing.length || !existsSync(shapesFile)) await buildShapes(drawings, scales);
  const stepDone = progress('Packing pictures', missing.length);
  await Promise.all(
    missing.map(async ({ file, make }) => {
      replace(file, await make());
      stepDone();
    }),
  );
  const used = new Set(wanted.map(({ name }) => name));
  for (const name of readdirSync(folder)) if (!used.has(name)) rmSync(join(folder, name));

  const pictures = wanted.map(({ file }) => readFileSync(file));
  const list = Buffer.from(JSON.stringify(drawings.map(({ id }, i) => [id, pictures[i]!.length])));
  const length = Buffer.alloc(4);
  length.writeUInt32LE(list.length);
  const pack = Buffer.concat([length, list, ...pictures]);
  replace(join(www, 'images.bin'), pack);
  return versionOf(pack);
}

/** The largest scale at which the game shows each picture. Imports the game only now, as it needs the catalogue just written. */
async function scalesInGame(): Promise<Map<string, number>> {
  nodeCanvas();
  const { screens } = await import('../src/controller/flow.ts');
  return new Map(Array.from(largestScales(screens), ([{ id }, scale]) => [id, scale]));
}

/** Where both are given, the smaller file is taken. */
interface Recipe {
  readonly smooth?: readonly ['avif', AvifOptions] | readonly ['webp', WebpOptions];
  /** A flat drawing gets smaller with a palette, and stays sharp. */
  readonly flat?: PngOptions;
}

const avif = (quality: number) => ['avif', { quality, chromaSubsampling: '4:4:4', effort: 4 }] as const;

/**
 * Large pictures are AVIF, as WebP would blur their patterns and grey their pale lines. Medium ones are WebP: browsers decode it
 * in half the time, and old ones do not know AVIF. Small ones would gain little from either.
 */
function recipeFor(drawing: Drawing, area: number): Recipe {
  if (fillsScreen(drawing)) return { smooth: avif(60) };
  if (area >= 60_000) return { smooth: avif(50), flat: ownColours };
  return area >= 12_000 ? { smooth: ['webp', { quality: 75, smartSubsample: true }], flat: ownColours } : { flat: ownColours };
}

async function encode(svg: Buffer, width: number, height: number, { smooth, flat }: Recipe): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const picture = () => sharp(svg).resize(width, height, { fit: 'fill' });
  const files: Buffer[] = [];
  if (smooth) files.push(await picture().toFormat(smooth[0], smooth[1]).toBuffer());
  if (flat) files.push(await sharp(await picture().png(flat).toBuffer()).webp({ lossless: true }).toBuffer()); // prettier-ignore
  return files.reduce((one, other) => (other.length < one.length ? other : one));
}

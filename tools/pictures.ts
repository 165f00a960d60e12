/**
 * Renders the drawings to the pictures that the game loads, and lists them by name for the code. Unchanged drawings are skipped.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, readdirSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { JpegOptions, PngOptions } from 'sharp';
import { pagePictures, readDrawings, type Drawing } from './art-folder.ts';
import { cache, root, www } from './folders.ts';
import { progress } from './progress.ts';

/** Most pictures look as good with a palette of 256 colours as with all, at a third of the bytes. */
export const ownColours: PngOptions = { palette: true, quality: 90, dither: 0.5, compressionLevel: 9 };

/** These fill the screen with wide, pale gradients, where 256 colours would show as stripes. */
const wideGradients = new Set([
  'kitchen/kitchen-background',
  'bedroom/bedroom-background',
  'living-room/living-room-background',
  'garden/garden-background',
  'screens/welcome-background',
  'screens/instructions-background',
  'screens/win-background',
]);
const allColours: PngOptions = { adaptiveFiltering: true, compressionLevel: 9 };

const photo: JpegOptions = { quality: 80, chromaSubsampling: '4:4:4', mozjpeg: true };

/** Increase this when the code renders the same drawings differently, so that all are rendered again. */
const recipe = 4;

/** Whether a picture fills the screen behind everything else. */
export const fillsScreen = ({ name, id }: Drawing): boolean => wideGradients.has(name) || pictureFile(id).endsWith('.jpg');

/** The path of a picture, relative to the page. */
export const pictureFile = (id: string): string =>
  pagePictures[id] ?? `images/${id}.${id === 'credit_screen800X480' ? 'jpg' : 'png'}`;

export async function buildPictures(drawings = readDrawings()): Promise<void> {
  writeCatalogue(drawings);
  const wanted = new Map(drawings.map((drawing) => [pictureFile(drawing.id), drawing]));
  const images = join(www, 'images');
  mkdirSync(images, { recursive: true });
  for (const file of readdirSync(images)) if (!wanted.has(`images/${file}`)) rmSync(join(images, file));

  const record = join(cache, 'pictures.json');
  const done: Record<string, string> = existsSync(record) ? JSON.parse(readFileSync(record, 'utf8')) : {};
  const changed = [...wanted].flatMap(([file, drawing]) => {
    const mark = createHash('sha1').update(`${recipe} ${drawing.name}`).update(drawing.svg).digest('base64');
    return done[file] === mark && existsSync(join(www, file)) ? [] : [{ file, drawing, mark }];
  });
  if (!changed.length) return;

  // Removed from the record first, so that pictures are rendered again if this build is interrupted
  for (const { file } of changed) delete done[file];
  replace(record, JSON.stringify(done));
  const tell = progress('Drawing pictures', changed.length);
  await Promise.all(
    changed.map(async ({ drawing, file, mark }) => {
      replace(join(www, file), await paint(drawing, file));
      done[file] = mark;
      tell();
    }),
  );
  replace(record, JSON.stringify(done));
}

async function paint({ name, svg }: Drawing, file: string): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const picture = sharp(svg);
  if (file.endsWith('.jpg')) return picture.jpeg(photo).toBuffer();
  if (!wideGradients.has(name)) return picture.png(ownColours).toBuffer();
  const { data, info } = await picture.removeAlpha().raw().toBuffer({ resolveWithObject: true });
  // Nobody sees the last bit of a colour, but it takes a quarter of the bytes
  for (let i = 0; i < data.length; i++) data[i]! |= 1;
  return sharp(data, { raw: { width: info.width, height: info.height, channels: 3 } })
    .png(allColours)
    .toBuffer();
}

/** A version for a file's address, so that browsers notice when the content has changed. */
export const markOf = (content: Buffer): string => createHash('sha256').update(content).digest('hex').slice(0, 8);

/** Replaces a file in one step, so that code that reads it meanwhile gets the old one or the new one, never a part. */
export function replace(file: string, content: string | Buffer): void {
  mkdirSync(cache, { recursive: true });
  const draft = join(cache, `${basename(file)}.${process.pid}`);
  writeFileSync(draft, content);
  renameSync(draft, file);
}

/** Lists the game's pictures by what they show, for the code that places them. */
export function writeCatalogue(drawings: Drawing[]) {
  const lines = drawings
    .filter(({ id }) => !pagePictures[id])
    .map(({ name, id, width, height }) => `  '${name}': ['${id}', ${width}, ${height}],\n`);
  const text = `/** Written by tools/pictures.ts: every picture's id, width and height. */
export const catalogue = {
${lines.join('')}} as const;

/** A picture by what it shows: its path in the art folder. */
export type PictureName = keyof typeof catalogue;
`;
  const file = join(root, 'src/art/catalogue.ts');
  if (!existsSync(file) || readFileSync(file, 'utf8') !== text) replace(file, text);
}

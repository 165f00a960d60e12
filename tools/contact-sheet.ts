/**
 * Saves a sheet of pictures with their names, to help you find one:
 *
 *     npm run art -- kitchen        a room
 *     npm run art -- cup _521       all pictures with "cup" in their names, and the one with this id
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { readDrawings } from './art-folder.ts';
import { fail } from './fail.ts';
import { root, www } from './folders.ts';
import { buildPictures, pictureFile } from './pictures.ts';

const words = process.argv.slice(2);
const drawings = readDrawings();
const found = drawings.filter(({ name, id }) => words.some((word) => name.includes(word.toLowerCase()) || id === word));
if (!found.length) fail(words.length ? `No picture is called ${words.join(' or ')}.` : 'Which pictures? npm run art -- WORD ...');
await buildPictures(drawings);
const images = await Promise.all(found.map(({ id }) => loadImage(join(www, pictureFile(id)))));

const [sheetWidth, gap, caption] = [1600, 12, 30];
/** The largest height of a picture on the sheet. The more there are, the smaller they get. */
const tallest = found.length > 150 ? 90 : found.length > 40 ? 130 : 220;
const pen = createCanvas(1, 1).getContext('2d');
const nameFont = '11px sans-serif';
pen.font = nameFont;
let [x, y] = [gap, gap];
const cells = found.map((drawing, i) => {
  const { name, width, height } = drawing;
  const scale = Math.min(1, tallest / height, (2.5 * tallest) / width);
  const cell = Math.max(width * scale, pen.measureText(name).width);
  if (x > gap && x + cell > sheetWidth - gap) [x, y] = [gap, y + tallest + caption + gap];
  const place = { ...drawing, image: images[i]!, x, y, width: width * scale, height: height * scale };
  x += cell + gap;
  return { ...place, size: `${width} x ${height}` };
});

const sheet = createCanvas(sheetWidth, y + tallest + caption + gap);
const context = sheet.getContext('2d');
context.fillStyle = '#d5e3ee';
context.fillRect(0, 0, sheet.width, sheet.height);
context.imageSmoothingQuality = 'medium';
for (const { name, id, image, size, x, y, width, height } of cells) {
  context.drawImage(image, x, y + tallest - height, width, height);
  context.font = nameFont;
  context.fillStyle = '#2c2a33';
  context.fillText(name, x, y + tallest + 13);
  context.font = '10px sans-serif';
  context.fillStyle = '#6d7380';
  context.fillText(`${id}  ${size}`, x, y + tallest + 25);
}
const file = `looks/art-${words.join('-').replace(/[^\w-]/g, '-')}.png`;
mkdirSync(join(root, 'looks'), { recursive: true });
writeFileSync(join(root, file), sheet.toBuffer('image/png'));
console.log(`${file} (${sheet.width} by ${sheet.height}, ${found.length} pictures)`);

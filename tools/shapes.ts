/**
 * Writes a file with the area that each picture covers, for browsers in which pages can't read a canvas. Without it, touches
 * there would also hit the transparent corners of pictures. Other browsers don't load it.
 */
import { join } from 'node:path';
import type { Shape } from '../src/stage/picture.ts';
import type { Drawing } from './art-folder.ts';
import { www } from './folders.ts';
import { pictureFile, replace } from './pictures.ts';

export const shapesFile = join(www, 'shapes.json');

/** The width of a square of the grid, in pixels of the game. */
const square = 2;

/** `scales` has the largest scale at which the game shows each picture. */
export async function buildShapes(drawings: readonly Drawing[], scales: ReadonlyMap<string, number>): Promise<void> {
  const shown = drawings.filter(({ id }) => scales.has(id));
  const shapes = await Promise.all(
    shown.map(async ({ id, width, height }) => {
      const squares = [width, height].map((side) => Math.ceil((side * scales.get(id)!) / square));
      return [id, await shapeOf(join(www, pictureFile(id)), squares[0]!, squares[1]!)] as const;
    }),
  );
  replace(shapesFile, JSON.stringify(Object.fromEntries(shapes)));
}

async function shapeOf(file: string, across: number, down: number): Promise<Shape> {
  const { default: sharp } = await import('sharp');
  const columns = 4 * Math.ceil(across / 4);
  const alphas = await sharp(file)
    .ensureAlpha()
    .extractChannel('alpha')
    .resize(columns, down, { fit: 'fill', kernel: 'nearest' })
    .raw()
    .toBuffer();
  const bits = Array.from(alphas, (alpha) => (alpha > 1 ? 1 : 0)).join('');
  return [columns, bits.replace(/.{4}/g, (four) => parseInt(four, 2).toString(16))];
}

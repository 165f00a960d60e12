/**
 * The art folder holds one SVG per picture. The path says what it shows. The root element has the picture's id in the game
 * and its width and height in pixels.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './folders.ts';

const art = join(root, 'art');

export interface Drawing {
  /** What it shows: the path within the art folder, without the extension. */
  readonly name: string;
  readonly id: string;
  readonly width: number;
  readonly height: number;
  readonly svg: Buffer;
}

/** Old images of two link buttons. They are built like the others, but the game never loads them, and their clips stay empty. */
export const notInManifest = new Set(['fb', 'utube']);

/** Pictures that only the page shows, not the game. They go into the same folder as `index.html`. */
export const pagePictures: Record<string, string> = {
  preloader_pemma: 'preloader_pemma.png',
  Bg_Pause: 'Bg_Pause.jpg',
  portrait: 'portrait.png',
};

export function readDrawings(): Drawing[] {
  const files = readdirSync(art, { recursive: true, encoding: 'utf8' });
  return files
    .filter((file) => file.endsWith('.svg'))
    .sort()
    .map((file) => {
      const svg = readFileSync(join(art, file));
      const tag = /<svg[^>]*>/.exec(svg.toString('latin1', 0, 1000))?.[0] ?? '';
      const [id, width, height] = ['id', 'width', 'height'].map((key) => new RegExp(` ${key}="([^"]+)"`).exec(tag)?.[1]);
      if (!id || !Number(width) || !Number(height)) throw new Error(`art/${file} needs an id, a width and a height`);
      return { name: file.slice(0, -4), id, width: Number(width), height: Number(height), svg };
    });
}

/** The sounds go into the page's folder as they are. How they are made is told in `sounds/make/`. */
import { copyFileSync, mkdirSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { root, www } from './art-folder.ts';

const from = join(root, 'sounds');

export const soundFiles = (): string[] => readdirSync(from).filter((file) => file.endsWith('.mp3'));

export function buildSounds(): void {
  const to = join(www, 'sounds');
  rmSync(to, { recursive: true, force: true });
  mkdirSync(to, { recursive: true });
  for (const file of soundFiles()) copyFileSync(join(from, file), join(to, file));
}

/** Copies the sounds into the page's folder. The code that makes them is in `sounds/make/`. */
import { copyFileSync, existsSync, mkdirSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { root, www } from './folders.ts';

const source = join(root, 'sounds');

export const soundFiles = (): string[] => readdirSync(source).filter((file) => file.endsWith('.mp3'));

export function buildSounds(): void {
  mkdirSync(join(www, 'sounds'), { recursive: true });
  for (const file of soundFiles()) {
    const [from, to] = [join(source, file), join(www, 'sounds', file)];
    if (!existsSync(to) || statSync(to).mtimeMs < statSync(from).mtimeMs) copyFileSync(from, to);
  }
}

/** Everything that the game loads besides its scripts: pictures, sounds, and the manifest that lists them. */
import { copyFileSync, writeFileSync } from 'node:fs';
import { basename, extname, join } from 'node:path';
import { notInManifest, pagePictures, readDrawings } from './art-folder.ts';
import { root, www } from './folders.ts';
import { buildPack } from './pack.ts';
import { buildPictures, pictureFile } from './pictures.ts';
import { buildSounds, soundFiles } from './sounds.ts';

/** Returns the version of `images.bin`, which holds all pictures. */
export async function buildAssets(): Promise<string> {
  const drawings = readDrawings();
  await buildPictures(drawings);
  buildSounds();
  const manifest = createManifest(
    drawings.map(({ id }) => id),
    soundFiles(),
  );
  writeFileSync(join(www, 'manifest.json'), JSON.stringify(manifest));
  copyFileSync(join(root, 'licences.txt'), join(www, 'licences.txt'));
  // Otherwise GitHub Pages would leave out all pictures whose names begin with an underscore
  writeFileSync(join(www, '.nojekyll'), '');
  return buildPack(manifest.image_manifest.map(({ id }) => drawings.find((drawing) => drawing.id === id)!));
}

export function createManifest(pictureIds: string[], sounds: string[]) {
  return {
    image_manifest: pictureIds
      .filter((id) => !pagePictures[id] && !notInManifest.has(id))
      .sort((a, b) => (sortKey(a) < sortKey(b) ? -1 : 1))
      .map((id) => ({ src: pictureFile(id), id })),
    sound_manifest: sounds.sort().map((file) => ({ src: `sounds/${file}`, id: soundId(file) })),
  };
}

const soundId = (file: string) => file[0]!.toLowerCase() + basename(file, extname(file)).slice(1);

/**
 * Pictures are listed in the order of the library: by id, ignoring case and everything from "png" on. A few were renamed and
 * keep their old places.
 */
const sortKey = (id: string) => renamed[id] ?? id.toLowerCase().replace(/png.*/, '.');
const renamed: Record<string, string> = {
  kliol: '',
  bfjuy: 'bf',
  bgjk: 'bgz',
  bnhgjuh: 'bnk',
  cvdt: 'cdt',
  cbcggh: 'cdu',
  cbghyu: 'cdv',
  pemma32: 'gu',
  PemmaHInfe: 'gv',
  KJO: 'kh',
  MKLIO: 'm',
  vghfh: 'vbka',
  vbfy: 'vbkb',
};

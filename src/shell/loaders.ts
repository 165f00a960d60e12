/** How each kind of file is loaded: one function per kind, which makes an item for the loading queue. */
import type { Font } from '../art/fonts.ts';
import { pictures, setShapes } from '../art/pictures.ts';
import { useSoundPlayer } from '../game/sounds.ts';
import { tidora } from '../game/tidora.ts';
import { delay, fetchFile, longestPause, whileConnected } from './connection.ts';
import type { Pack } from './pack.ts';
import type { Item } from './preload.ts';
import { addPictureFile } from './sharpness.ts';
import { WebSoundPlayer } from './sound-player.ts';

export interface Manifest {
  readonly image_manifest: readonly Asset[];
  readonly sound_manifest: readonly Asset[];
}

export interface Asset {
  readonly src: string;
  readonly id: string;
}

/**
 * Scripts load in parallel and run in the order in which they were requested. Those that the game needs then expose a hash of
 * their shared files on `tidora`, as `hashName`. It is missing if the script was cut off, and missing or different if an update
 * has changed the shared files in the meantime. Browsers never request a module a second time: as soon as the script can be
 * fetched, the page reloads.
 */
export function loadScript(src: string, hashName?: string): Item {
  let wasRequested = false;
  return {
    src,
    isNeeded: hashName !== undefined,
    async load() {
      if (wasRequested) {
        if (wasReloaded()) await delay(longestPause);
        await fetchFile(src, undefined, 'reload');
        // If the reload got a busy server's error page, that would stay. So the server first has to deliver the page five times
        for (let times = 0; times < 5; times++) await fetchFile('');
        location.reload();
        // Waits for the reload, or fails if the connection is lost again
        return whileConnected(new Promise(() => {}));
      }
      wasRequested = true;
      const script = Object.assign(document.createElement('script'), { type: 'module', async: false, src });
      document.head.append(script);
      await whileConnected(whenLoaded(script));
      if (hashName && tidora[hashName] !== tidora.shared) throw new Error('The script is incomplete or from another version');
    },
  };
}

/** Then the next reload has to wait: the fault may last, and everybody who has the page open sends requests to the server. */
const wasReloaded = (): boolean =>
  (performance.getEntriesByType('navigation') as PerformanceNavigationTiming[])[0]?.type === 'reload';

export function loadFont({ family, weight, file }: Font): Item {
  const src = `fonts/${file.split('/').pop()}`;
  return {
    src,
    async load() {
      const face = new FontFace(family, await (await fetchFile(src)).arrayBuffer(), { weight: `${weight}` });
      document.fonts.add(await face.load());
    },
  };
}

/** Undefined where the browser has no Web Audio, as in an iPhone's Lockdown Mode: the game is silent then. */
const player = 'AudioContext' in globalThis ? new WebSoundPlayer() : undefined;
if (player) useSoundPlayer(player);

/** In the progress, a sound counts as much as this many pictures. */
const weight = 15;

export const loadSound = ({ id, src }: Asset): Item => ({
  src,
  weight,
  load: async (report) => player?.register(id, await (await fetchFile(src, report)).arrayBuffer()),
});

export function loadPicture({ id, src }: Asset, pack: Pack): Item {
  const open = (file: Blob) => addPictureFile(pictures.get(id)!, file);
  const single = async () => (await fetchFile(src)).blob();
  return {
    src,
    async load() {
      const file = (await pack.file(id)) ?? (await single());
      // An old browser may not support the format that the pack uses
      await open(file).catch(async () => open(await single()));
    },
  };
}

export const loadShapes = (src: string): Item => ({ src, load: async () => setShapes(await (await fetchFile(src)).json()) });

/** For style sheets and pictures in the page's HTML: after a failure, browsers don't request them again. */
export function loadAgain(element: HTMLLinkElement | HTMLImageElement): Item {
  return {
    src: 'href' in element ? element.href : element.src,
    // Without its styles the page stays white
    isNeeded: 'href' in element,
    load() {
      const next = element.cloneNode() as typeof element;
      element.replaceWith(next);
      element = next;
      return whileConnected(whenLoaded(next));
    },
  };
}

const whenLoaded = (element: HTMLElement) => new Promise((onload, onerror) => Object.assign(element, { onload, onerror }));

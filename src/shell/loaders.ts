/** How each kind of file is loaded: one function per kind, which makes an item for the loading queue. */
import type { Font } from '../art/fonts.ts';
import { pictures, takeShapes } from '../art/pictures.ts';
import { useSoundPlayer } from '../game/sounds.ts';
import { tidora } from '../game/tidora.ts';
import { fetchFile, longestPause, moment, whileHeard } from './line.ts';
import type { Pack } from './pack.ts';
import type { Item } from './preload.ts';
import { hold } from './sharpness.ts';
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
 * their shared files on `tidora`, under the name `word`. It is missing if the script was cut off, and differs if an update has
 * replaced the script in the meantime. Browsers never request a module a second time: as soon as the script can be fetched, the
 * page reloads.
 */
export function loadScript(src: string, word?: string): Item {
  let wasAskedFor = false;
  return {
    src,
    isNeeded: word !== undefined,
    async load() {
      if (wasAskedFor) {
        if (hasBegunAnew()) await moment(longestPause);
        await fetchFile(src, undefined, 'reload');
        // If the reload got a busy server's error page, that would stay. So the server first has to deliver the page five times
        for (let times = 0; times < 5; times++) await fetchFile('');
        location.reload();
        // Waits for the reload, or fails if the connection is lost again
        return whileHeard(new Promise(() => {}));
      }
      wasAskedFor = true;
      const script = Object.assign(document.createElement('script'), { type: 'module', async: false, src });
      document.head.append(script);
      await whileHeard(arrivalOf(script));
      if (word && tidora[word] !== tidora.shared) throw new Error('It does not go with the others');
    },
  };
}

/** Then the next reload has to wait: the fault may last, and everybody who has the page open sends requests to the server. */
const hasBegunAnew = (): boolean =>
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
  load: async (tell) => player?.register(id, await (await fetchFile(src, tell)).arrayBuffer()),
});

export function loadPicture({ id, src }: Asset, pack: Pack): Item {
  const open = (file: Blob) => hold(pictures.get(id)!, file);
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

export const loadShapes = (src: string): Item => ({ src, load: async () => takeShapes(await (await fetchFile(src)).json()) });

/** For style sheets and pictures in the page's HTML: after a failure, browsers don't request them again. */
export function loadAgain(lost: HTMLLinkElement | HTMLImageElement): Item {
  return {
    src: 'href' in lost ? lost.href : lost.src,
    // Without its styles the page stays white
    isNeeded: 'href' in lost,
    load() {
      const next = lost.cloneNode() as typeof lost;
      lost.replaceWith(next);
      lost = next;
      return whileHeard(arrivalOf(next));
    },
  };
}

const arrivalOf = (element: HTMLElement) => new Promise((onload, onerror) => Object.assign(element, { onload, onerror }));

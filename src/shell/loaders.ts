/** How each kind of file is loaded, once its turn comes. */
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
 * Scripts arrive as they can and run in the order in which they were asked for. Those without which there is no game then tell
 * under a `word` of their own which shared files they need. One that is cut off does not, and one that an update has laid there in
 * the meantime may need others. A browser remembers what it got and does not ask for it again: as soon as the script can be had,
 * the page begins anew.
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
        // And the page itself, each time: what a busy server says in its place would stay
        for (let times = 0; times < 5; times++) await fetchFile('');
        location.reload();
        // The page ends here, unless the line is lost once more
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

/** And in vain: what is wrong may last, and everybody who has the page open asks the server. */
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

/** None where the browser gives no sound, as in an iPhone's Lockdown Mode: the game is silent then. */
const player = 'AudioContext' in globalThis ? new WebSoundPlayer() : undefined;
if (player) useSoundPlayer(player);

/** As heavy as so many pictures. */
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
      // An old browser may not know how it is encoded in the pack
      await open(file).catch(async () => open(await single()));
    },
  };
}

export const loadShapes = (src: string): Item => ({ src, load: async () => takeShapes(await (await fetchFile(src)).json()) });

/** A style sheet or a picture that the page itself names: once lost, no browser asks for it again. */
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

/**
 * The page's way from empty to playing: it finds out what it runs on, fetches the list of pictures and sounds, and loads
 * these and the game's own scripts through one queue, while the loading picture counts up to 100%.
 */
import { pictures } from '../art/pictures.ts';
import { useSoundPlayer } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { getMobileOperatingSystem, isPhone } from './device.ts';
import { progress_count } from './elements.ts';
import { Game } from './files.ts';
import { preload } from './preload.ts';
import { WebSoundPlayer } from './sound-player.ts';

export const gameName = 'pemma-tidora';

export const game = new Game(gameName, document.documentElement.dataset.build!);
for (const [name, path, type] of [
  ['main', 'main.js', 'script'],
  ['Tidora', 'Tidora.js', 'script'],
  ['AllLinkButtons', 'AllLinkButtons.js', 'script'],
  ['manifest', 'manifest.json', 'JSON'],
] as const)
  game.addFile({ name, path, type, version: '0.0.0' });

const player = new WebSoundPlayer();
useSoundPlayer(player);

let handleComplete: () => void;

/** All scripts have run, and every sound and picture is there. */
export const loaded = new Promise<void>((resolve) => (handleComplete = resolve));

export function initGame(): void {
  state.fullScreenMode = false;
  state.isMobile = isPhone(navigator.userAgent);
  getMobileOperatingSystem();
  void loadAllFiles(game);
}

interface Asset {
  readonly src: string;
  readonly id: string;
}
type Item = Asset & { readonly load: (item: Asset) => Promise<unknown> };

async function loadAllFiles(game: Game): Promise<void> {
  const address = game.addressOf(game.getFile('manifest')!);
  const assets = await fetchFile(address)
    .then((answer) => answer.json() as Promise<Record<'image_manifest' | 'sound_manifest', Asset[]>>)
    .catch((error) => console.error(`${address} has not loaded`, error));
  if (!assets) return;
  const items: Item[] = [
    ...game.scripts.map((file) => ({ id: file.name, src: game.addressOf(file), load: loadScript })),
    ...assets.sound_manifest.map((asset) => ({ ...asset, load: loadSound })),
    ...assets.image_manifest.map((asset) => ({ ...asset, load: loadPicture })),
  ];
  await preload(items, (item) => item.load(item), 20, handleProgress);
  state.gameStarted = true;
  handleComplete();
}

function handleProgress(loaded: number): void {
  progress_count.textContent = `${Math.floor(loaded * 100)}%`;
}

async function fetchFile(address: string): Promise<Response> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${answer.status} ${answer.statusText}`);
  return answer;
}

async function loadSound({ id, src }: Asset): Promise<void> {
  await player.register(id, await (await fetchFile(src)).arrayBuffer());
}

/** Scripts arrive as they can and run in the order in which they were asked for. */
function loadScript({ src }: Asset): Promise<unknown> {
  const script = Object.assign(document.createElement('script'), { type: 'module', async: false, src });
  document.head.append(script);
  return arrival(script);
}

async function loadPicture({ id, src }: Asset): Promise<void> {
  const image = Object.assign(new Image(), { src });
  await arrival(image);
  pictures.get(id)!.source = image;
}

const arrival = (element: HTMLElement) =>
  new Promise((resolve, reject) => {
    element.onload = resolve;
    element.onerror = () => reject(new Error('No answer, or none that could be read'));
  });

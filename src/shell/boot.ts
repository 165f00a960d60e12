/**
 * The page's way from empty to playing: it finds out what it runs on, fetches the list of pictures and sounds, and loads
 * these and the game's own scripts through one queue, while the loading picture counts up to 100%.
 */
import { fonts } from '../art/fonts.ts';
import { sound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { gameName } from '../game/tidora.ts';
import { canRead } from '../stage/canvas.ts';
import { getMobileOperatingSystem, isPhone } from './device.ts';
import { progress_count } from './elements.ts';
import { Game } from './files.ts';
import { loadAgain, loadFont, loadPicture, loadScript, loadShapes, loadSound, type Manifest } from './loaders.ts';
import { fetchFile, insist } from './line.ts';
import { Pack } from './pack.ts';
import { preload } from './preload.ts';

export const game = new Game(gameName, document.documentElement.dataset.build!);
for (const [name, path, type] of [
  ['main', 'main.js', 'script'],
  ['Tidora', 'Tidora.js', 'script'],
  ['AllLinkButtons', 'AllLinkButtons.js', 'script'],
  ['manifest', 'manifest.json', 'JSON'],
] as const)
  game.addFile({ name, path, type, version: '0.0.0' });

/** Under what names the scripts without which there is no game tell which shared files they need. */
const words: Record<string, string> = { main: 'mainShared', Tidora: 'libraryShared' };

let handleComplete: () => void;

/** All scripts have run, and every sound and picture is there. */
export const loaded = new Promise<void>((resolve) => (handleComplete = resolve));

export function initGame(): void {
  state.fullScreenMode = false;
  state.isMobile = isPhone(navigator.userAgent);
  getMobileOperatingSystem();
  void loadAllFiles(game);
}

/** Browsers differ in what they leave of a style sheet that has not come: none, an empty one, or one that they forbid to read. */
function isLost({ sheet }: HTMLLinkElement): boolean {
  try {
    return !sheet?.cssRules.length;
  } catch {
    return true;
  }
}

async function loadAllFiles(game: Game): Promise<void> {
  const address = game.addressOf(game.getFile('manifest')!);
  const manifest: Manifest = await insist(address, async () => (await fetchFile(address)).json(), true);
  const { pictures } = document.documentElement.dataset;
  const pack = new Pack(`images.bin?v=${pictures}`, manifest.image_manifest);
  const lost = [
    ...[...document.querySelectorAll<HTMLLinkElement>('link[rel=stylesheet]')].filter(isLost),
    ...[...document.images].filter(({ complete, naturalWidth }) => complete && !naturalWidth),
  ];
  const items = [
    ...lost.map(loadAgain),
    ...game.scripts.map((file) => loadScript(game.addressOf(file), words[file.name])),
    ...fonts.map(loadFont),
    ...(canRead() ? [] : [loadShapes(`shapes.json?v=${pictures}`)]),
    ...manifest.sound_manifest.map(loadSound),
    ...manifest.image_manifest.map((asset) => loadPicture(asset, pack)),
  ];
  await preload(items, 20, handleProgress);
  state.gameStarted = true;
  // Whoever left and came back while the game was loading is here again
  state.active = !sound.muted;
  handleComplete();
}

/** Shares may add up to a hair less than they are. */
function handleProgress(loaded: number): void {
  progress_count.textContent = `${Math.floor(loaded * 100 + 1e-6)}%`;
}

/**
 * Starts the page: detects the device, fetches the list of pictures and sounds, and loads these and the game's own scripts
 * through one queue, while the loading picture counts up to 100%.
 */
import { fonts } from '../art/fonts.ts';
import { sound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { gameName } from '../game/tidora.ts';
import { canRead } from '../stage/canvas.ts';
import { fetchFile, retry } from './connection.ts';
import { getMobileOperatingSystem, isPhone } from './device.ts';
import { progress_count } from './elements.ts';
import { Game } from './files.ts';
import { loadAgain, loadFont, loadPicture, loadScript, loadShapes, loadSound, type Manifest } from './loaders.ts';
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

/** The scripts that the game can't run without, and the names under which they expose a hash of their shared files. */
const hashNames: Record<string, string> = { main: 'mainShared', Tidora: 'libraryShared' };

let handleComplete: () => void;

/** Resolves when every file has loaded or been given up. */
export const loaded = new Promise<void>((resolve) => (handleComplete = resolve));

export function initGame(): void {
  state.fullScreenMode = false;
  state.isMobile = isPhone(navigator.userAgent);
  getMobileOperatingSystem();
  void loadAllFiles(game);
}

/** If a style sheet has failed to load, its `sheet` is null, empty or not readable, depending on the browser. */
function hasFailed({ sheet }: HTMLLinkElement): boolean {
  try {
    return !sheet?.cssRules.length;
  } catch {
    return true;
  }
}

async function loadAllFiles(game: Game): Promise<void> {
  const address = game.addressOf(game.getFile('manifest')!);
  const manifest: Manifest = await retry(address, async () => (await fetchFile(address)).json(), true);
  const { pictures } = document.documentElement.dataset;
  const pack = new Pack(`images.bin?v=${pictures}`, manifest.image_manifest);
  const failed = [
    ...[...document.querySelectorAll<HTMLLinkElement>('link[rel=stylesheet]')].filter(hasFailed),
    ...[...document.images].filter(({ complete, naturalWidth }) => complete && !naturalWidth),
  ];
  const items = [
    ...failed.map(loadAgain),
    ...game.scripts.map((file) => loadScript(game.addressOf(file), hashNames[file.name])),
    ...fonts.map(loadFont),
    ...(canRead() ? [] : [loadShapes(`shapes.json?v=${pictures}`)]),
    ...manifest.sound_manifest.map(loadSound),
    ...manifest.image_manifest.map((asset) => loadPicture(asset, pack)),
  ];
  await preload(items, 20, handleProgress);
  state.gameStarted = true;
  // While the game was loading, `onResume` unmuted the sound but did not set `active`
  state.active = !sound.muted;
  handleComplete();
}

/** Rounding errors may leave the sum slightly too low, and 100% would show as 99%. */
function handleProgress(loaded: number): void {
  progress_count.textContent = `${Math.floor(loaded * 100 + 1e-6)}%`;
}

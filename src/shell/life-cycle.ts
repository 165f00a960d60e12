/**
 * In the background the game is silent, and a level that was being played stays paused until somebody taps. While a phone is
 * held upright the game is silent and frozen, too.
 */
import { initAd, onOffline, onOnline } from '../ads/ads.ts';
import { host } from '../container/container.ts';
import { controller } from '../game/controller.ts';
import { page } from '../game/page.ts';
import { sound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { mayBeHeard, volume } from '../game/volume.ts';

export function onReady(): void {
  const { container } = host;
  if (container.ads) initAd();
  else setTimeout(initAd, 1000);
  container.on('resume', onResume);
  container.on('pause', onPause);
  container.on('offline', onOffline);
  container.on('online', onOnline);
}

export function onPause(): void {
  sound.muted = true;
  state.active = false;
  sound.volume = volume.silent;
  if (!state.isAdPlaying && state.gameMode === 'landscape' && state.gameStarted) controller.callPause();
}

export function onResume(): void {
  sound.muted = false;
  sound.volume = volume.low;
  if (!state.gameStarted) return;
  if (mayBeHeard()) sound.volume = volume.on;
  state.active = true;
}

/** The phone is held upright. */
export function lock(): void {
  state.gameMode = 'portrait';
  page.showBlackPatch(1);
  if (state.lockGame !== null) return;
  state.lockGame = 1;
  sound.volume = volume.silent;
}

export function unlock(): void {
  state.gameMode = 'landscape';
  if (state.lockGame === null) return;
  state.lockGame = null;
  sound.volume = state.active && mayBeHeard() ? volume.on : volume.silent;
  if (state.Paused) page.showBlackPatch(2);
}

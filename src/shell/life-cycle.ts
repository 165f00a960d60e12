/** The app comes and goes: silence in the background, and a level that waits for a tap before it goes on. */
import { initAd, onOffline, onOnline } from '../ads/ads.ts';
import { around } from '../container/container.ts';
import { controller } from '../game/controller.ts';
import { sound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { mayBeHeard, volume } from '../game/volume.ts';

export function onReady(): void {
  const { container } = around;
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

/** The app goes to the background and comes back: a level in play waits until somebody taps its pause picture. */
import { page } from '../game/page.ts';
import { sound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { mayBeHeard, volume } from '../game/volume.ts';
import { hideBigHand } from './carry.ts';

export function callPause(): void {
  sound.volume = volume.silent;
  if (!state.currentStep || state.Paused || state.levelupDone) return;
  state.Paused = true;
  hideBigHand();
  page.showMouse();
  page.showBlackPatch(2);
}

export function callUnpause(): void {
  state.Paused = false;
  if (mayBeHeard()) sound.volume = volume.on;
  if (!state.dragObject) state.showHand = true;
  if (!state.levelupDone) page.hideMouse();
}

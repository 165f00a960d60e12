/** The sound switch. Its choice holds for all screens and levels, for as long as the page is open. */
import { sound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { mayBeHeard, volume } from '../game/volume.ts';

export function toggleSound(): void {
  state.isSound = !state.isSound;
  setSound();
}

/** Shows the choice on the screen's switch, if it has one, and applies it. */
export function setSound(): void {
  const button = state.currentScreen?.child('BtnSound');
  if (button) {
    button.child('s1')!.visible = state.isSound;
    button.child('s2')!.visible = !state.isSound;
  }
  if (!state.isSound) sound.volume = volume.silent;
  else if (mayBeHeard()) sound.volume = volume.on;
}

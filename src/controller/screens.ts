/** Screens. Each is created again whenever it is shown, and has the stage to itself. */
import { page } from '../game/page.ts';
import { playSound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { allBtnLinks, allBtnName, toogleFullScreenBtn } from '../links/buttons.ts';
import { Bearing, Clip, type ClipSymbol } from '../stage/index.ts';
import { stopTime } from '../stage/time.ts';
import { removeStep } from './level.ts';
import { stopLoopSFX } from './music.ts';
import { press } from './press.ts';
import { setSound } from './sound-switch.ts';

const screens = ['welcome', 'instruction', 'creditScreen', 'levelInstruction', 'youWin', 'levelUp'] as const;

/** What the buttons of a screen lead to, by their names. */
export type ButtonActions = Readonly<Record<string, () => void>>;

/** Clears the stage, and stops everything that still moves there. */
export function clearStage(): void {
  stopTime();
  stopLoopSFX();
  removeStep();
  for (const screen of screens) {
    if (state[screen]) state.root!.remove(state[screen]);
    state[screen] = null;
  }
}

export function showScreen(screen: Exclude<(typeof screens)[number], 'levelUp'>, look: ClipSymbol, actions: ButtonActions): Clip {
  clearStage();
  const clip = new Clip(look);
  // With a bearing, hair, skirts and ears swing as they do in the rooms
  clip.bearing = new Bearing();
  state.root!.add(clip);
  state[screen] = state.currentScreen = clip;
  page.showMouse();
  allBtnName();
  toogleFullScreenBtn();
  setSound();
  nameButtons(clip, Object.keys(actions));
  showPointerOverButtons(clip);
  clip.on('click', ({ name = '', target }) => {
    if (actions[name]) return leave(clip, target, actions[name]);
    if (name === 'fullScreenBtn') playSound('clickSound');
    allBtnLinks(name);
  });
  return clip;
}

/** A touch reports the name of the clip that it hit. Buttons get theirs here, link buttons in `links/`; scenery has none. */
export function nameButtons(holder: Clip, names: readonly string[]): void {
  for (const name of names) holder.child(name)!.name = name;
}

export function showPointerOverButtons(screen: Clip): void {
  screen.on('over', ({ name }) => page.showMouse(name ? 'pointer' : 'default'));
}

/** Leaves the screen by a button. Only the first press counts: while that button springs back, the other buttons do nothing. */
export function leave(screen: Clip, button: Clip, action: () => void): void {
  screen.off('click');
  screen.off('press');
  press(button, action);
}

/**
 * Fits the stage to the window, and locks the game while a phone is held upright: silent, frozen, with a hint to turn it.
 */
import { page } from '../game/page.ts';
import { sound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { mayBeHeard, volume } from '../game/volume.ts';
import type { Stage } from '../stage/index.ts';
import { anim_container, canvas, gameContainer, portraitDiv } from './elements.ts';
import { measure, type Mode } from './measure.ts';

let stage: Stage;
let mode: Mode;

export function startLayout(on: Stage): void {
  stage = on;
  addEventListener('resize', layOutSoon);
}

/** Lays the stage out in this mode from now on. */
export function makeResponsive(next: Mode): void {
  mode = next;
  layOutSoon();
}

/** A phone that is being turned takes a moment to tell its new size. */
const layOutSoon = () => setTimeout(layOut, 100);

function layOut(): void {
  const { surface, display, scale } = measure(mode, innerWidth, innerHeight, devicePixelRatio || 1);
  [canvas.width, canvas.height] = surface;
  [stage.scaleX, stage.scaleY] = scale;
  for (const { style } of [canvas, anim_container]) {
    style.width = `${display[0]}px`;
    style.height = `${display[1]}px`;
  }
  if (gameContainer.clientHeight > gameContainer.clientWidth) lock();
  else unlock();
}

function lock(): void {
  state.gameMode = 'portrait';
  portraitDiv.style.display = 'block';
  page.showBlackPatch(1);
  if (state.lockGame !== null) return;
  state.lockGame = 1;
  sound.volume = volume.silent;
}

function unlock(): void {
  state.gameMode = 'landscape';
  portraitDiv.style.display = 'none';
  if (state.lockGame === null) return;
  state.lockGame = null;
  sound.volume = state.active && mayBeHeard() ? volume.on : volume.silent;
  if (state.Paused) page.showBlackPatch(2);
}

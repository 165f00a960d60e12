/** Fits the stage to the window. Over a phone that is held upright lies a hint to turn it. */
import type { Stage } from '../stage/index.ts';
import { anim_container, canvas, gameContainer, portraitDiv } from './elements.ts';
import { lock, unlock } from './life-cycle.ts';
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
  const isUpright = gameContainer.clientHeight > gameContainer.clientWidth;
  portraitDiv.style.display = isUpright ? 'block' : 'none';
  if (isUpright) lock();
  else unlock();
}

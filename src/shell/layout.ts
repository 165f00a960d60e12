/** Fits the stage to the window. While a phone is held upright, a hint to turn it covers the stage. */
import { contextOf } from '../stage/canvas.ts';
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
export function setLayoutMode(next: Mode): void {
  mode = next;
  layOutSoon();
}

/** The same for the app container and the console: a `scaleType` of 3 stretches, any other fits. The rest is ignored. */
export const makeResponsive = (_isResp: boolean, _respDim: string, _isScale: boolean, scaleType: number): void =>
  setLayoutMode(scaleType === 3 ? 'stretch' : 'fit');

/** A phone that is being turned reports its new size with a delay. */
const layOutSoon = () => setTimeout(layOut, 100);

function layOut(): void {
  const { surface, display, scale } = measure(mode, innerWidth, innerHeight, devicePixelRatio || 1);
  [canvas.width, canvas.height] = surface;
  [stage.scaleX, stage.scaleY] = scale;
  for (const { style } of [canvas, anim_container]) {
    style.width = `${display[0]}px`;
    style.height = `${display[1]}px`;
  }
  // Resizing the canvas has cleared it
  stage.draw(contextOf(canvas));
  const isUpright = gameContainer.clientHeight > gameContainer.clientWidth;
  portraitDiv.style.display = isUpright ? 'block' : 'none';
  if (isUpright) lock();
  else unlock();
}

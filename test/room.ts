/** A room on stage, without a page, for tests that play it. */
import assert from 'node:assert/strict';
import { mock } from 'node:test';
import { levels } from '../src/controller/flow.ts';
import { createStep, removeStep } from '../src/controller/level.ts';
import { mainStage } from '../src/controller/main-stage.ts';
import { people } from '../src/game/people.ts';
import { state } from '../src/game/state.ts';
import { Clip, Stage } from '../src/stage/index.ts';
import { loadPictures } from '../tools/load-pictures.ts';
import { Child } from '../tools/play/child.ts';

await loadPictures();
export const stage = new Stage(new Clip(mainStage));
stage.tick();

let hasWon = false;
export const isWon = (): boolean => hasWon;

/** Starts a level. `draws` are the first random numbers, which decide what comes first; all others are 0. */
export function startLevel(level: number, ...draws: number[]): void {
  removeStep();
  mock.method(Math, 'random', () => draws.shift() ?? 0);
  hasWon = false;
  state.currentLevel = level;
  const [scene, rules] = levels[level - 1]!;
  createStep(scene, rules, () => (hasWon = true));
}

export function tick(times = 1): void {
  while (times--) stage.tick();
}

export function touch(x: number, y: number): void {
  stage.press(x, y);
  stage.release(x, y);
}

/** Lets a simulated child play until `isDone`. */
export function playUntil(isDone: () => boolean, meanwhile = () => {}, child = new Child()): void {
  for (let ticks = 0; !isDone(); ticks++) {
    assert(ticks < 4000, `still not done after 4000 ticks, with the wishes ${people.map(({ wish }) => wish).join(' and ')}`);
    tick();
    meanwhile();
    const spot = child.next();
    if (spot) touch(...spot);
  }
}

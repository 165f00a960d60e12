/** Keeps a stage going, 40 ticks a second. */
import type { Context } from './canvas.ts';
import type { Stage } from './stage.ts';
import { tickLength } from './time.ts';

/** After a longer pause than this the game goes on where it was, rather than racing after the clock. */
const longestCatchUp = 500;

/**
 * On a slow device several ticks pass before the next picture is drawn, so that game and music stay together. While the stage
 * is covered, time passes and nothing is drawn. A page in the background gets now and then a tick.
 */
export function run(stage: Stage, context: Context, isCovered: () => boolean): void {
  let last = performance.now();
  let owed = 0;
  let drawn = 0;
  const tick = () => {
    const time = performance.now();
    owed = Math.min(owed + time - last, longestCatchUp);
    last = time;
    const due = owed >= tickLength;
    while (owed >= tickLength) {
      owed -= tickLength;
      try {
        stage.tick();
      } catch (error) {
        console.error(error);
      }
    }
    return due;
  };
  const onFrame = () => {
    requestAnimationFrame(onFrame);
    if (!tick() || isCovered()) return;
    stage.hover();
    // After an absence all of it: a system short of memory throws away what nobody sees
    stage.draw(context, last - drawn > longestCatchUp);
    drawn = last;
  };
  requestAnimationFrame(onFrame);
  setInterval(() => document.hidden && tick(), 250);
}

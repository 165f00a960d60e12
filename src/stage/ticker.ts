/** Keeps a stage going, 40 ticks a second. */
import type { Context } from './canvas.ts';
import type { Stage } from './stage.ts';
import { tickLength } from './time.ts';

/** Milliseconds. After a longer pause the game catches up only this much, rather than racing through all that it missed. */
const longestCatchUp = 500;

/**
 * On a slow device several ticks run before the next repaint, so that game and music stay in time. While the stage is covered,
 * ticks go on but nothing is drawn. In the background, where browsers give no animation frames, a timer runs the ticks.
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
    // Repaints everything after a pause: a system short of memory may have discarded a hidden canvas
    stage.draw(context, last - drawn > longestCatchUp);
    drawn = last;
  };
  requestAnimationFrame(onFrame);
  setInterval(() => document.hidden && tick(), 250);
}

/**
 * In the page: how a room feels while it plays itself. A busy machine slows everything alike, so the unit of time is a picture
 * painted from corner to corner.
 */
import { startGame } from '../../src/controller/flow.ts';
import { state } from '../../src/game/state.ts';
import { contextOf, newCanvas } from '../../src/stage/canvas.ts';
import { Stage } from '../../src/stage/index.ts';
import { pressAt } from '../../src/stage/stage.ts';
import { play } from '../play/player.ts';

export interface Feel {
  /** How long it takes to paint what has changed, and to understand a touch. */
  readonly picture: number;
  readonly touch: number;
  /** Bytes that a tick and its picture leave for the collector. */
  readonly litter: number;
}

function feel(level: number): Feel {
  // Meanwhile the game's own clock stands still
  globalThis.requestAnimationFrame = () => 0;
  const [paintChanges, paintAll] = [painter(false), painter(true)];

  const changes: number[] = [];
  const whole: number[] = [];
  const touches: number[] = [];
  for (const { tick, touch } of play(level)) {
    if (touch) touches.push(timed(() => pressAt(state.root!, ...touch.spot)));
    // Five ticks of every thirty, after one that shows all that has changed since the last five
    if (tick % 30 > 5) continue;
    const time = paintChanges();
    if (tick % 30 === 0) continue;
    changes.push(time);
    whole.push(paintAll());
  }
  const unit = mean(whole);
  return { picture: mean(changes) / unit, touch: mean(touches) / unit, litter: litter(paintChanges) };
}

const timed = (run: () => unknown): number => {
  const start = performance.now();
  run();
  return performance.now() - start;
};

const mean = (all: readonly number[]): number => all.reduce((sum, next) => sum + next, 0) / all.length;

/** Paints what is on stage, as large as on a phone, and gives the milliseconds until the picture is there. */
function painter(whole: boolean): () => number {
  const context = contextOf(newCanvas(1200, 720), true);
  const stage = Object.assign(new Stage(state.root!), { scaleX: 1.5, scaleY: 1.5 });
  return () =>
    timed(() => {
      stage.draw(context, whole);
      // A browser paints no earlier than somebody looks
      context.getImageData(0, 0, 1, 1);
    });
}

/** Measured while nobody touches anything, once all that waits has been seen. */
function litter(paint: () => number): number {
  startGame();
  const stage = new Stage(state.root!);
  let [bytes, before] = [0, 0];
  for (let tick = 0; tick < 800; tick++) {
    stage.tick();
    paint();
    const now = performance.memory.usedJSHeapSize;
    // Unless the collector has just been there
    if (tick >= 400 && now > before) bytes += now - before;
    before = now;
  }
  return bytes / 400;
}

declare global {
  interface Performance {
    readonly memory: { readonly usedJSHeapSize: number };
  }
}

Object.assign(globalThis, { feel });

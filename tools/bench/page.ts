/**
 * Runs in the page and measures a room while it plays by itself. A busy machine slows everything alike, so the unit of time is
 * one full repaint of the stage.
 */
import { startGame } from '../../src/controller/flow.ts';
import { state } from '../../src/game/state.ts';
import { contextOf, newCanvas } from '../../src/stage/canvas.ts';
import { Stage } from '../../src/stage/index.ts';
import { pressAt } from '../../src/stage/stage.ts';
import { play } from '../play/player.ts';

export interface RoomFigures {
  /** The time to paint what has changed, and to find what a touch hits. */
  readonly paintTime: number;
  readonly touchTime: number;
  /** Bytes of garbage that a tick and its painting leave. */
  readonly garbage: number;
}

function measureRoom(level: number): RoomFigures {
  // Stops the game's own ticker
  globalThis.requestAnimationFrame = () => 0;
  const [paintChanges, paintAll] = [painter(false), painter(true)];

  const changes: number[] = [];
  const whole: number[] = [];
  const touches: number[] = [];
  for (const { tick, touch } of play(level)) {
    if (touch) touches.push(timed(() => pressAt(state.root!, ...touch.spot)));
    // Measures five ticks in thirty. The one before them is only painted, to catch up with all earlier changes
    if (tick % 30 > 5) continue;
    const time = paintChanges();
    if (tick % 30 === 0) continue;
    changes.push(time);
    whole.push(paintAll());
  }
  const unit = mean(whole);
  return { paintTime: mean(changes) / unit, touchTime: mean(touches) / unit, garbage: garbagePerTick(paintChanges) };
}

const timed = (run: () => unknown): number => {
  const start = performance.now();
  run();
  return performance.now() - start;
};

const mean = (all: readonly number[]): number => all.reduce((sum, next) => sum + next, 0) / all.length;

/** Returns a function that paints the stage at the size of a phone, and returns the milliseconds that it took. */
function painter(whole: boolean): () => number {
  const context = contextOf(newCanvas(1200, 720), true);
  const stage = Object.assign(new Stage(state.root!), { scaleX: 1.5, scaleY: 1.5 });
  return () =>
    timed(() => {
      stage.draw(context, whole);
      // Browsers may put off painting until the pixels are read
      context.getImageData(0, 0, 1, 1);
    });
}

/** Measured while nobody touches anything, after 400 ticks to warm up. */
function garbagePerTick(paint: () => number): number {
  startGame();
  const stage = new Stage(state.root!);
  let [bytes, before] = [0, 0];
  for (let tick = 0; tick < 800; tick++) {
    stage.tick();
    paint();
    const now = performance.memory.usedJSHeapSize;
    // If there is less, the garbage collector has just run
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

Object.assign(globalThis, { measureRoom });

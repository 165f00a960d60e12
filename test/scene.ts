/** A room without its rules: a test sends a figure to a label, lets it play, and checks what the clips report. */
import { forgetAll } from '../src/game/memory.ts';
import { enterAnswers } from '../src/game/reports.ts';
import { freshPlay, state } from '../src/game/state.ts';
import { Clip, Stage, type ClipSymbol } from '../src/stage/index.ts';
import { nodeCanvas } from '../tools/canvas.ts';

nodeCanvas();

export interface Scene {
  /** The expected reports that clips have made, each with its tick since `play` was called. */
  readonly told: readonly string[];
  play(ticks: number, beforeEachTick?: (tick: number) => void): void;
}

export function openScene(room: ClipSymbol, ...expected: string[]): Scene {
  Object.assign(state, freshPlay());
  forgetAll();
  const scene = new Clip(room);
  const stage = new Stage(scene);
  state.currentStep = scene;
  stage.tick();
  const told: string[] = [];
  let tick = 0;
  enterAnswers(expected.map((what) => ({ [what]: () => told.push(`${what} ${tick}`) })));
  return {
    told,
    play(ticks, beforeEachTick = () => {}) {
      for (tick = 1; tick <= ticks; tick++) {
        beforeEachTick(tick);
        stage.tick();
      }
    },
  };
}

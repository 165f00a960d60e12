/** A room without its rules: a test sends a figure to a label, lets it play, and checks what the clips report. */
import { resetMemory } from '../src/game/memory.ts';
import { registerAnswers } from '../src/game/reports.ts';
import { initialLevelState, state } from '../src/game/state.ts';
import { Clip, Stage, type ClipSymbol } from '../src/stage/index.ts';
import { nodeCanvas } from '../tools/canvas.ts';

nodeCanvas();

export interface Scene {
  /** The expected reports that clips have made, each with its tick since `play` was called. */
  readonly reports: readonly string[];
  play(ticks: number, beforeEachTick?: (tick: number) => void): void;
}

export function openScene(room: ClipSymbol, ...expected: string[]): Scene {
  Object.assign(state, initialLevelState());
  resetMemory();
  const scene = new Clip(room);
  const stage = new Stage(scene);
  state.currentStep = scene;
  stage.tick();
  const reports: string[] = [];
  let tick = 0;
  registerAnswers(expected.map((what) => ({ [what]: () => reports.push(`${what} ${tick}`) })));
  return {
    reports,
    play(ticks, beforeEachTick = () => {}) {
      for (tick = 1; tick <= ticks; tick++) {
        beforeEachTick(tick);
        stage.tick();
      }
    },
  };
}

/** What happens some time after a move. It counts only while the level runs: a pause holds it up, and the level's end cancels it. */
import { state } from './state.ts';

export function later(ticks: number, act: () => void): void {
  state.steps.push({ ticks, act });
}

/** One tick of the level has passed. */
export function countDown(): void {
  for (const step of [...state.steps]) {
    if (--step.ticks > 0) continue;
    state.steps = state.steps.filter((other) => other !== step);
    step.act();
  }
}

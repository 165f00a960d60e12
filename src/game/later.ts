/** What happens some time after a move. It counts only while the level runs: a pause holds it up, and the level's end cancels it. */
import { state } from './state.ts';

export function later(ticks: number, act: () => void): void {
  state.pending.push({ ticks, act });
}

/** One tick of the level has passed. */
export function countDown(): void {
  for (const next of [...state.pending]) {
    if (--next.ticks > 0) continue;
    state.pending = state.pending.filter((other) => other !== next);
    next.act();
  }
}

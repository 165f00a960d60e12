/** Delayed actions. Their time passes only while the level runs: a pause holds them up, and the level's end cancels them. */
import { state } from './state.ts';

export function later(ticks: number, act: () => void): void {
  state.pending.push({ ticks, act });
}

/** Called on every tick of the level. */
export function countDown(): void {
  for (const next of [...state.pending]) {
    if (--next.ticks > 0) continue;
    state.pending = state.pending.filter((other) => other !== next);
    next.act();
  }
}

/** Work that goes round and round: scrubbing, drying, wiping, stirring, sweeping. */
import type { Turns } from '../../cast/spots.ts';

/** Takes a stroke's poses one after another at even distances, so many frames a stroke, and ends in the first one again. */
export function strokes<P>(frames: number, poses: readonly P[], { times = 1, from = 0 } = {}): Turns<P> {
  const each = frames / poses.length;
  const all = Array.from({ length: times * poses.length + 1 }, (_, i) => [from + i * each, poses[i % poses.length]!] as const);
  return Object.fromEntries(all);
}

/** Work that goes round and round: scrubbing, drying, wiping, stirring, sweeping. */
import type { ByFrame } from './spots.ts';
import type { Part, Place } from '../stage/index.ts';

/** Spreads the poses of a stroke evenly over `frames` frames, repeats the stroke `times` times, and ends in its first pose. */
export function strokes<P>(frames: number, poses: readonly P[], { times = 1, from = 0 } = {}): ByFrame<P> {
  const each = frames / poses.length;
  const frameOf = (_: unknown, i: number) => [from + Math.round(i * each), poses[i % poses.length]!] as const;
  return Object.fromEntries(Array.from({ length: times * poses.length + 1 }, frameOf));
}

/** Moves a thing along with the strokes, from place to place. */
export function movedInStrokes<N extends string>(thing: Part<N>, ...places: Parameters<typeof strokes<Place>>): Part<N> {
  for (const [frame, place] of Object.entries(strokes(...places))) thing.to(Number(frame), place);
  return thing;
}

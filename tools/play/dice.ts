/** Repeatable random numbers from 0 up to 1: the same seed gives the same ones. */
export function diceOf(seed: number): () => number {
  let fate = seed + 1;
  return () => (fate = (fate * 16807) % 2147483647) / 2147483647;
}

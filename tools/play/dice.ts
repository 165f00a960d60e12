/** Luck that can come again: with the same seed, the dice show the same numbers, from 0 up to 1. */
export function diceOf(seed: number): () => number {
  let fate = seed + 1;
  return () => (fate = (fate * 16807) % 2147483647) / 2147483647;
}

/** Repeatable random numbers from 0 up to 1: the same seed gives the same ones. */
export function seededRandom(seed: number): () => number {
  let value = seed + 1;
  return () => (value = (value * 16807) % 2147483647) / 2147483647;
}

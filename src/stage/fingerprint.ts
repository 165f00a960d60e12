/**
 * A fingerprint is a hash of everything that determines how something looks: if it is the same, so is the look. By chance that is
 * wrong once in a hundred hours of play, and one tile of the canvas misses a repaint.
 */

/** Adds a number to a fingerprint. The order matters. */
export function mixIn(fingerprint: number, next: number): number {
  const mixed = Math.imul(fingerprint ^ next, 0x9e3779b1);
  return mixed ^ (mixed >>> 15);
}

/** Adds all bits of some numbers: even the smallest difference counts. */
export function mixInAll(fingerprint: number, numbers: Float64Array): number {
  for (let i = 0; i < numbers.length; i++) {
    number[0] = numbers[i]!;
    fingerprint = mixIn(mixIn(fingerprint, halves[0]!), halves[1]!);
  }
  return fingerprint;
}
const number = new Float64Array(1);
const halves = new Int32Array(number.buffer);

/** A unique number for an object that never changes its look; 0 for null, such as a picture that has not loaded yet. */
export function fingerprintOf(thing: object | null): number {
  if (!thing) return 0;
  let fingerprint = fingerprints.get(thing);
  if (!fingerprint) fingerprints.set(thing, (fingerprint = ++last));
  return fingerprint;
}
const fingerprints = new WeakMap<object, number>();
let last = 0;

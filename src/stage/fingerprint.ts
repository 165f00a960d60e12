/**
 * Fingerprints: one number stands for all that makes something look as it does, and what has the same number looks the same. By
 * chance that is wrong once in a hundred hours of play, for one tile of one picture.
 */

/** Works one more number into a fingerprint. Their order counts. */
export function stir(print: number, next: number): number {
  const stirred = Math.imul(print ^ next, 0x9e3779b1);
  return stirred ^ (stirred >>> 15);
}

/** Works all bits of some numbers in: a hair's breadth is a difference, too. */
export function stirAll(print: number, numbers: Float64Array): number {
  for (let i = 0; i < numbers.length; i++) {
    number[0] = numbers[i]!;
    print = stir(stir(print, halves[0]!), halves[1]!);
  }
  return print;
}
const number = new Float64Array(1);
const halves = new Int32Array(number.buffer);

/** Whatever never changes its look has a number of its own. What is not there yet looks like nothing. */
export function printOf(thing: object | null): number {
  if (!thing) return 0;
  let print = prints.get(thing);
  if (!print) prints.set(thing, (print = ++last));
  return print;
}
const prints = new WeakMap<object, number>();
let last = 0;

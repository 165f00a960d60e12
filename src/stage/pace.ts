/**
 * The easing of a move: its speed at the start and at the end, relative to an even move. `[1, 1]` is even, `[0, 0]` begins and
 * ends at rest.
 */
export type Pace = readonly [start: number, end: number];

export const even: Pace = [1, 1];

/** An even move bent by an amount from -1 (slow at first) to 1 (slow at the end). */
export const uneven = (amount: number): Pace => [1 + amount, 1 - amount];

/** Which share of the way is covered after a share of the time. */
export const progressAt = ([start, end]: Pace, time: number): number =>
  time * (start + time * (3 - 2 * start - end + time * (start + end - 2)));

/** The pace of a piece of the way, from one share of its time to another. */
export function paceWithin(pace: Pace, from: number, to: number): Pace {
  const [start, end] = pace;
  const speed = (time: number) => start + time * (2 * (3 - 2 * start - end) + time * 3 * (start + end - 2));
  const mean = (progressAt(pace, to) - progressAt(pace, from)) / (to - from);
  return [speed(from) / mean, speed(to) / mean];
}

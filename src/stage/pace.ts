/**
 * The easing of a move: its speed at the start and at the end, relative to an even move. `[1, 1]` is even, `[0, 0]` begins and
 * ends at rest.
 */
export type Pace = readonly [off: number, on: number];

export const even: Pace = [1, 1];

/** An even move bent by an amount from -1 (slow at first) to 1 (slow at the end). */
export const uneven = (amount: number): Pace => [1 + amount, 1 - amount];

/** Which share of the way is covered after a share of the time. */
export const progressAt = ([off, on]: Pace, time: number): number =>
  time * (off + time * (3 - 2 * off - on + time * (off + on - 2)));

/** The pace of a piece of the way, from one share of its time to another. */
export function paceWithin(pace: Pace, from: number, to: number): Pace {
  const [off, on] = pace;
  const speed = (time: number) => off + time * (2 * (3 - 2 * off - on) + time * 3 * (off + on - 2));
  const mean = (progressAt(pace, to) - progressAt(pace, from)) / (to - from);
  return [speed(from) / mean, speed(to) / mean];
}

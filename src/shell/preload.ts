import { insist } from './line.ts';

export interface Item {
  readonly src: string;
  /** There is no game without it. */
  readonly isNeeded?: boolean;
  /** May tell what share of it has come. */
  readonly load: (tell: (share: number) => void) => Promise<unknown>;
  /** What share of the way it is, beside others. */
  readonly weight?: number;
}

/**
 * Loads many things in their order, some at a time. What does not come however often it is asked for is left out: a game
 * without one of its pictures is better than none.
 */
export async function preload(
  items: readonly Item[],
  connections: number,
  onProgress: (fraction: number) => void,
): Promise<void> {
  let done = 0;
  const whole = items.reduce((sum, { weight = 1 }) => sum + weight, 0);
  await someAtATime(items, connections, async ({ src, load, isNeeded, weight = 1 }) => {
    let share = 0;
    const tell = (now: number) => {
      if (now <= share) return;
      done += weight * (now - share);
      share = now;
      onProgress(Math.min(1, done / whole));
    };
    await insist(src, () => load(tell), isNeeded).catch(() => {});
    tell(1);
  });
}

/** Does something with each of many things in their order: as many at a time as are told, and the next as soon as one is done. */
export async function someAtATime<T>(things: readonly T[], count: number, todo: (thing: T) => Promise<unknown>): Promise<void> {
  let next = 0;
  const goOn = async () => {
    while (next < things.length) await todo(things[next++]!);
  };
  await Promise.all(Array.from({ length: count }, goOn));
}

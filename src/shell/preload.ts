import { retry } from './connection.ts';

export interface Item {
  readonly src: string;
  /** The game can't run without it. */
  readonly isNeeded?: boolean;
  /** May report what fraction of it has loaded. */
  readonly load: (report: (share: number) => void) => Promise<unknown>;
  /** How much it counts in the progress, compared with others. */
  readonly weight?: number;
}

/**
 * Loads items in order, several at a time. One that keeps failing is left out: a game without one of its pictures is better
 * than none.
 */
export async function preload(
  items: readonly Item[],
  connections: number,
  onProgress: (fraction: number) => void,
): Promise<void> {
  let done = 0;
  const totalWeight = items.reduce((sum, { weight = 1 }) => sum + weight, 0);
  await forEachConcurrently(items, connections, async ({ src, load, isNeeded, weight = 1 }) => {
    let share = 0;
    const report = (now: number) => {
      if (now <= share) return;
      done += weight * (now - share);
      share = now;
      onProgress(Math.min(1, done / totalWeight));
    };
    await retry(src, () => load(report), isNeeded).catch(() => {});
    report(1);
  });
}

/** Calls `todo` for each thing in order, with up to `count` calls running at a time. */
export async function forEachConcurrently<T>(
  things: readonly T[],
  count: number,
  todo: (thing: T) => Promise<unknown>,
): Promise<void> {
  let next = 0;
  const worker = async () => {
    while (next < things.length) await todo(things[next++]!);
  };
  await Promise.all(Array.from({ length: count }, worker));
}

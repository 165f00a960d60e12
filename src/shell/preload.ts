import { insist } from './line.ts';

export interface Item {
  readonly src: string;
  readonly load: () => Promise<unknown>;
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
  let next = 0;
  let done = 0;
  const fetchOn = async () => {
    while (next < items.length) {
      const item = items[next++]!;
      await insist(item.src, item.load).catch(() => {});
      onProgress(++done / items.length);
    }
  };
  await Promise.all(Array.from({ length: connections }, fetchOn));
}

export interface Item {
  readonly src: string;
  load(): Promise<unknown>;
}

/**
 * Loads many things in their order, some at a time. One that fails is named on the console, and the others go on: a game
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
      await item.load().catch((error) => console.error(`${item.src} has not loaded`, error));
      onProgress(++done / items.length);
    }
  };
  await Promise.all(Array.from({ length: connections }, fetchOn));
}

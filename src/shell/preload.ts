/**
 * Loads many things, some at a time, in their order. One that fails is named on the console, and the others go on: a game
 * without one of its pictures is better than none.
 */
export async function preload<T extends { readonly src: string }>(
  items: readonly T[],
  load: (item: T) => Promise<unknown>,
  connections: number,
  onProgress: (fraction: number) => void,
): Promise<void> {
  let next = 0;
  let done = 0;
  const fetchOn = async () => {
    while (next < items.length) {
      const item = items[next++]!;
      await load(item).catch((error) => console.error(`${item.src} has not loaded`, error));
      onProgress(++done / items.length);
    }
  };
  await Promise.all(Array.from({ length: connections }, fetchOn));
}

/** What a room remembers during one play, declared beside the moves that use it. */
import { expose } from './tidora.ts';

const resets: (() => void)[] = [];

/** It is reset whenever a level starts. */
export function memory<T extends object>(initial: () => T): T {
  const remembered = initial();
  resets.push(() => Object.assign(remembered, initial()));
  expose(remembered);
  return remembered;
}

export const resetMemory = (): void => resets.forEach((reset) => reset());

/** What a room remembers during one play, declared beside the moves that use it. */
import { expose } from './tidora.ts';

const renewals: (() => void)[] = [];

/** It is reset whenever a level starts. */
export function memory<T extends object>(fresh: () => T): T {
  const remembered = fresh();
  renewals.push(() => Object.assign(remembered, fresh()));
  expose(remembered);
  return remembered;
}

export const forgetAll = (): void => renewals.forEach((renew) => renew());

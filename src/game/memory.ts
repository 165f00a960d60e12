/** What a room remembers of one play, beside the moves that use it. */
import { expose } from './tidora.ts';

const renewals: (() => void)[] = [];

/** Fresh whenever a level starts, whatever was played before. */
export function memory<T extends object>(fresh: () => T): T {
  const remembered = fresh();
  renewals.push(() => Object.assign(remembered, fresh()));
  expose(remembered);
  return remembered;
}

export const forgetAll = (): void => renewals.forEach((renew) => renew());

/** What a room remembers of one play, beside the moves that use it. */
import { expose } from './tidora.ts';

const rooms: (() => void)[] = [];

/** Fresh whenever a level starts, whatever was played before. */
export function memory<T extends object>(fresh: () => T): T {
  const now = fresh();
  rooms.push(() => Object.assign(now, fresh()));
  expose(now);
  return now;
}

export const forgetAll = (): void => rooms.forEach((forget) => forget());

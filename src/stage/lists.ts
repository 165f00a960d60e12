/** Array methods that the oldest supported browsers lack. */

export const last = <T>(list: readonly T[]): T | undefined => list[list.length - 1];

/** The last one that meets a condition. */
export function lastWhere<T>(list: readonly T[], holds: (one: T) => boolean): T | undefined {
  for (let i = list.length - 1; i >= 0; i--) if (holds(list[i]!)) return list[i];
  return undefined;
}

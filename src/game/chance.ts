/** Takes something out of a list at random. None is left: undefined. */
export const takeAny = <T>(list: T[]): T | undefined => list.splice(Math.floor(Math.random() * list.length), 1)[0];

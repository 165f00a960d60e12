/** Removes a random item from the list and returns it; undefined if the list is empty. */
export const takeRandom = <T>(list: T[]): T | undefined => list.splice(Math.floor(Math.random() * list.length), 1)[0];

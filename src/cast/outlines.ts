/** Moves and scales an outline that is drawn about its own middle: for the opening of a second eye, or of larger eyes. */
export const outlineAt = (outline: string, x: number, y: number, across = 1, down = 1): string =>
  outline.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, u, v) => `${(x + u * across).toFixed(2)} ${(y + v * down).toFixed(2)}`);

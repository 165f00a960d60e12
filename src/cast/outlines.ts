/** An outline, drawn about its own middle, at another place and size: for the openings of a second eye, or of larger ones. */
export const outlineAt = (outline: string, x: number, y: number, across = 1, down = 1): string =>
  outline.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, u, v) => `${(x + u * across).toFixed(2)} ${(y + v * down).toFixed(2)}`);

/**
 * How large a picture comes, as against its own size, by the largest scale at which the game shows it. A sharp phone puts three
 * pixels side by side for one of the game's. What fills the screen gets by with half of that, and spares bytes and memory.
 */
export const fineness = (scale: number): number => Math.min(3 * scale, Math.max(1, 1.5 * scale));

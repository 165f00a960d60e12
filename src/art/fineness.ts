/**
 * The size at which a picture is delivered, relative to its own size, for the largest scale at which the game shows it. A sharp
 * phone has three pixels per pixel of the game, along one side. Pictures that are shown at their own size, such as backgrounds,
 * make do with half of that, to save bytes and memory.
 */
export const fineness = (scale: number): number => Math.min(3 * scale, Math.max(1, 1.5 * scale));

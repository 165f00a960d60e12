/** A puff of smoke, in which clothes fold themselves. */
import { picture } from '../../art/words.ts';
import { symbol, type ClipSymbol, type Part } from '../../stage/index.ts';
import { largePuff, mediumPuff, mediumStarPuff, smallPuff, smallStarPuff, widePuff } from './cutouts.ts';

/**
 * Both copies share one corner and one width and differ only in height, 0.196 against 0.198, so
 * they cover each other almost exactly and translucent parts look denser.
 */
const doublePuff = symbol('sg07', {
  layers: [0.196, 0.198].map((down) => picture('effects/smoke-puff-star-large').at({ x: -24, y: -24, scale: [0.196, down] })),
});

/** Drifts outward, grows and fades. */
const drifting = (puff: ClipSymbol, [x, y]: readonly [number, number], scale: number, alpha: number, until: number): Part =>
  puff
    .at({ x, y, scale, alpha, turn: -165 })
    .stayUntil(1)
    .to(until, { x: 1.7 * x, y: 1.7 * y, scale: Math.max(1.2, 1.25 * scale), alpha: 0 })
    .onFrames(1);

/** Comes back once it has faded, as a speck. */
const again = (part: Part, from: number, brightest?: number): Part => {
  // The results of these calls are dropped, so this relies on `cut` and `to` changing the part in
  // place. `from` must come after the drift has ended, as with 3 then 4, or 7 then 8.
  part.cut(from, { scale: 0.36, alpha: 0.2 });
  // Without `brightest` the speck only fades, from 0.2 to 0. With 9 it first climbs to full at
  // frame 9, so the value must lie between `from` and 12.
  if (brightest) part.to(brightest, { alpha: 1 });
  return part.to(12, { alpha: 0 });
};

/** Starts small, is full when the others fade, and goes last. */
const rising = (puff: ClipSymbol, x: number, y: number): Part =>
  puff
    .at({ x, y, scale: 0.36, alpha: 0.2 })
    .stayUntil(1)
    .to(7, { scale: 0.9, alpha: 1 })
    .to(12, { scale: 1.1, alpha: 0 })
    .onFrames(1);

/**
 * Frames run from 0 to 12, and every layer starts at frame 1, so frame 0 is empty. Drifts multiply
 * their offset by 1.7: the puff at (-14, -22) ends at (-23.8, -37.4), while the one at (0, 0) only
 * grows.
 */
export const smoke = symbol('Smoke', {
  frames: 13,
  layers: [
    rising(widePuff, 20, -16),
    rising(largePuff, -18, 14),
    smallStarPuff
      .at({ x: 4, y: 18, scale: 0.62 })
      .stayUntil(1)
      .to(8, { scale: 1.1 })
      .to(12, { scale: 1.28, alpha: 0 })
      .onFrames(1),
    again(drifting(smallPuff, [-14, -22], 0.76, 0.38, 3), 4, 9),
    again(drifting(doublePuff, [24, 6], 1, 0.8, 7), 8),
    again(drifting(mediumPuff, [-24, 0], 1.1, 0.7, 7), 8),
    drifting(largePuff, [10, -26], 1.31, 1, 11),
    drifting(smallStarPuff, [26, -12], 0.9, 0.9, 12),
    drifting(mediumStarPuff, [-8, 24], 1.2, 0.8, 12),
    drifting(widePuff, [0, 0], 1.25, 1, 11),
  ],
});

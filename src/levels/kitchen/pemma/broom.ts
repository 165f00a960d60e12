/** Pemma with the broom: she holds its stick with both hands, and its head is before her on the floor. */
import type { Pose } from '../../../cast/pemma/figure.ts';
import type { Point } from '../../../cast/spots.ts';
import type { Place } from '../../../stage/index.ts';

/** From the middle of the stick to the middle of the head, which the stick goes into. */
const length = 157;

/** The broom's two parts when the stick goes through her hands and its head stands on a spot of the floor. */
export function broomPlaces(hands: Point, head: Point, size = 1): Record<'stick' | 'head', Place> {
  const [x, y] = [head[0] - hands[0], head[1] - hands[1]];
  const turn = (-Math.atan2(x, y) * 180) / Math.PI;
  const up = (length * size) / Math.hypot(x, y);
  return {
    stick: { x: head[0] - x * up, y: head[1] - y * up, scale: [1.254 * size, size], turn },
    head: { x: head[0], y: head[1], scale: [1.188 * size, 1.141 * size], turn },
  };
}

export const holdingBroom: Pose = {
  near: { elbow: [62, 75.8], wrist: [27.4, 104.7] },
  far: { elbow: [-62.2, 72.3], wrist: [-15.8, 82.6], hand: 'holdingStick' },
};
/** The stick upright beside her feet. */
export const broomAtRest = broomPlaces([1, 95], [50.1, 291.5]);

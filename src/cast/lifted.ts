/** Pemma and Mom as a finger carries them: a picture of them, and eyes that blink on the way. */
import type { PictureName } from '../art/catalogue.ts';
import { picture } from '../art/words.ts';
import type { Part, Place } from '../stage/index.ts';
import { eyesAhead } from './mom/eyes.ts';
import { lookingAhead, type Gaze } from './pemma/eyes.ts';
import { standing } from './pemma/figure.ts';

/** `lower` is by how much her eyes are lower than when she stands. */
export const liftedPemma = (look: PictureName, place: Place, eyes: Gaze = lookingAhead, lower = 0): readonly Part[] => [
  ...standing({ eyes: { 0: eyes }, poses: { 0: { headBy: [0, lower] } } }, (she) => [she.firstEye, she.secondEye]),
  picture(look).at({ y: -186.2, ...place }),
];

export const liftedMom = (look: PictureName, x: number, eyes: Place, gaze = eyesAhead): readonly Part[] => [
  gaze.at({ y: -59, scale: 0.597, ...eyes }),
  picture(look).at({ x, y: -122, scale: 0.5 }),
];

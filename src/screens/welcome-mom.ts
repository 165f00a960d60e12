/*
 * Poses Mom for the welcome screen: a holding pose and a slightly changed copy of it go to
 * `breath` for the 15 frames of her clip.
 */
import { eyesDown } from '../cast/mom/eyes.ts';
import { breath } from '../cast/mom/breath.ts';
import { standing, type Pose } from '../cast/mom/figure.ts';
import { whitePile } from '../levels/bedroom/clothes.ts';
import { symbol } from '../stage/index.ts';

/**
 * Both poses use these arms, so if the wrists move, the pile in `held` must move too.
 */
const holding: Pose = {
  near: { wrist: [23.7, 56.1], turn: 94.8 },
  far: { wrist: [64.6, 26.4], hand: 'gripping', turn: -74.3 },
};

/** Mom on the welcome screen: she holds the white clothes, nods and laughs. */
export const momWelcoming = symbol('Mom_welcome', {
  frames: 15,
  layers: standing({
    eyes: eyesDown,
    mouth: 'laughing',
    poses: breath(15, holding, { ...holding, head: -4.8, tall: 1.003, grin: 1.135 }),
    held: whitePile.at({ x: 54.8, y: 42.8, scale: 0.855, skew: [-15, 165] }),
  }),
});

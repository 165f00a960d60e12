/** Pemma has a jar of cookies in her arm. */
import { bittenCookie } from '../../../cast/pemma/cookie.ts';
import { lookingDown } from '../../../cast/pemma/eyes.ts';
import type { Pose } from '../../../cast/pemma/figure.ts';
import { strokes } from '../../../cast/strokes.ts';
import { loopingSound, stoppingSounds } from '../../../game/scripts.ts';
import { symbol } from '../../../stage/index.ts';
import { cookieJarWithPemma } from '../cutouts.ts';
import { onTable } from './moods.ts';

/**
 * Builds one pass of 80 frames in which Pemma reaches into the jar, brings a cookie to her mouth
 * and chews. The far hand keeps hold of the jar in all the poses, while the near arm, head and
 * body do the moving. The cookie is in her hand on frames 9 to 16, from the jar to the mouth, and
 * the eating sound starts at 16. Four strokes of 14 from frame 23 end at 23 + 56 = 79, the last
 * frame, so changing one of these numbers means checking that sum.
 */
const hand = 'holdingSmallThing';
const far: Pose['far'] = { wrist: [-95, 100], hand: 'holdingJar' };
const resting: Pose = { far, near: { wrist: [5, 100], hand } };
/** Her body follows her hand down, and rises a little as it comes up. */
const inJar: Pose = { far, near: { wrist: [-50, 60], hand, bend: -55 }, head: -7, lean: -3, tall: 0.98 };
const atMouth: Pose = { far, near: { elbow: [46, 76], wrist: [8, 20], hand }, head: -4, tall: 1.01 };
/**
 * Built on `resting`, so her hand is down again while she chews.
 */
const relishing: Pose = { ...resting, head: 4, lean: 0.8, tall: 1.014 };

/** Cookie after cookie, until the rules send her on. */
export const pemmaEatsCookies = symbol('Babystnd34sittingeat', {
  frames: 80,
  layers: onTable(
    {
      eyes: lookingDown,
      mouth: {
        0: 'laughing', 16: 'smiling', 23: 'laughing', 28: 'smiling', 33: 'wideOpen', 38: 'smiling', 43: 'wideOpen',
        48: 'smiling', 53: 'wideOpen', 58: 'smiling', 63: 'wideOpen', 68: 'smiling',
      },
      poses: { 0: resting, 7: inJar, 9: inJar, 16: atMouth, 18: atMouth, ...strokes(14, [resting, relishing], { times: 4, from: 23 }) },
    },
    (pemma) => [
      [pemma.near.hand, pemma.near.forearm],
      pemma.near.carries(bittenCookie.atFrame(1).at({ x: -60.5, y: 90.5, scale: 0.62, turn: -122.6 }).onFrames(9, 16)),
      pemma.far.hand,
      cookieJarWithPemma.named('cookie').at({ x: -62, y: 96, scale: 0.8, mirrored: true }).brought(),
      pemma.head,
      [pemma.near.upperArm, pemma.body, pemma.far.forearm, pemma.far.upperArm],
    ],
  ),
  scripts: { 15: stoppingSounds('eatSND'), 16: loopingSound('eat'), 79: stoppingSounds('eatSND') },
}); // prettier-ignore

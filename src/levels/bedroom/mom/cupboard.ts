/** Mom dusts the wardrobe. */
import { eyesRight } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import type { Point } from '../../../cast/spots.ts';
import { relativeToMom } from '../../../cast/standpoint.ts';
import { strokes } from '../../../cast/strokes.ts';
import { dustPatch, featherDuster } from '../../../props/cutouts.ts';
import { symbol } from '../../../stage/index.ts';
import { dusterPlace, dustOnWardrobePlace, momAtWardrobePlace } from '../places.ts';
import { done } from '../reports.ts';

const dusting = (wrist: Point, rest: Pose): Pose => ({ ...rest, far: { wrist, hand: 'gripping' } });
const taking = dusting([78, 40], { head: 4 });
const up = dusting([92, 4], { head: -5, lean: 3, tall: 1.015 });
/** Round and round over the dust: she goes down into her knees with the feathers, and stretches up again. */
const strokesOverDust = [
  dusting([100, 42], { head: 4, lean: 8, tall: 0.975 }),
  dusting([86, 24], { head: -1, lean: 4, tall: 0.995 }),
  up,
  dusting([106, 18], { head: -1, lean: 8, tall: 0.995 }),
];

// Mom is mirrored. The duster in her hand is mirrored back, so that it matches the one on the peg
const dusterInHand = { x: 108, y: 28, scale: 1.1, turn: 124, mirrored: true } as const;
const { x, y } = relativeToMom(momAtWardrobePlace, dusterPlace);
const dusterOnPeg = { x, y, scale: dusterPlace.scale, turn: 0 };
const dusterUp = { ...dusterInHand, x: 112, y: -23, turn: 167 } as const;
/** Her hand goes up to the peg with it. */
const hangingUp: Pose = { head: -6, lean: 2, tall: 1.015, far: { wrist: [x! - 6, y! - 12], hand: 'gripping' } };

/**
 * Twice round, and the dust up there is gone; the dust on the doors is left for Pemma. The scene hides its own dust meanwhile.
 * The duster goes back to its peg.
 */
export const momDustsWardrobe = symbol('Mom_clean_cupboard_L2', {
  frames: 58,
  layers: standing(
    {
      eyes: eyesRight,
      poses: {
        0: {},
        4: taking,
        ...strokes(14, strokesOverDust, { times: 2, from: 8 }),
        43: up,
        49: hangingUp,
        52: hangingUp,
        55: { far: { wrist: [84, 50], elbowUp: true } },
        57: {},
      },
    },
    ({ head, near, far, body, hair }) => [
      head,
      far.hand,
      far.carries(featherDuster.at(dusterInHand).stayUntil(4).onFrames(0, 42)),
      far.carries(featherDuster.at(dusterUp).to(49, dusterOnPeg).onFrames(43, 49)),
      featherDuster.at(dusterOnPeg).onFrames(50),
      near.all,
      body,
      [far.forearm, far.upperArm],
      hair,
      dustPatch
        .named('dirt')
        .at(relativeToMom(momAtWardrobePlace, dustOnWardrobePlace))
        .stayUntil(8)
        .to(43, { alpha: 0 })
        .onFrames(0, 43),
    ],
  ),
  scripts: { 57: done('cupboardCleanedM') },
});

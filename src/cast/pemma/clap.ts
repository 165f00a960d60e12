/** Pemma claps: both forearms come up before her chest and point at us, and her hands meet at the peak. */
import type { Place } from '../../stage/index.ts';
import type { Outburst } from '../outburst.ts';
import type { Point } from '../spots.ts';
import type { Breathing } from './breath.ts';
import { laughingEyes, lookingAhead } from './eyes.ts';
import type { Pose } from './puppet.ts';

/** Where shoulder, elbow and wrist of an arm are. */
type Joints = readonly [shoulder: Point, elbow: Point, wrist: Point];
interface Arms {
  readonly near: Joints;
  readonly far: Joints;
}

const arm = (joints: Joints, turns: readonly [Place, Place, Place]) =>
  turns.map((turn, i) => ({ ...turn, x: joints[i]![0], y: joints[i]![1] })) as [Place, Place, Place];

const apartAt: Arms = {
  near: [[33.5, 28.8], [49.7, 86.7], [10.3, 45.9]],
  far: [[-32, 33.5], [-64.7, 84], [-30, 55.2]],
}; // prettier-ignore
const handsApart = ({ near, far }: Arms): Pose => ({
  grin: [0.952, 0.952],
  near: {
    hand: 'nearClapping',
    parts: arm(near, [
      { scale: [1.082, 1.169], skew: [-7, 173], reg: [0, -26.9] },
      { scale: [1.036, 1.4], skew: [125.4, -53.8], reg: [-0.3, -25] },
      { scale: 1.222, skew: [135.9, -44.1], reg: [-0.3, -13.5] },
    ]),
  },
  far: {
    hand: 'farClapping',
    parts: arm(far, [
      { scale: [0.942, 1.177], skew: [29.5, 22], reg: [0, -25.4] },
      { scale: [1.009, 1.063], skew: [-138.2, -139], reg: [-1.4, -24.9] },
      { scale: 1.045, skew: [91.1, -88.9], reg: [-10, -10.9] },
    ]),
  },
});

const togetherAt: Arms = {
  near: [[35.6, 28.6], [50.1, 82.3], [2.4, 50.9]],
  far: [[-32.6, 31.2], [-61.3, 81.3], [-19.1, 65]],
}; // prettier-ignore
const handsTogether = ({ near, far }: Arms): Pose => ({
  near: {
    hand: 'nearClapping',
    parts: arm(near, [
      { scale: [1.082, 1.12], skew: [-4.3, 175.7], reg: [0, -26.9] },
      { scale: [1.03, 1.4], skew: [113.2, -66.1], reg: [-0.3, -25] },
      { scale: 1.16, skew: [99.4, -80.6], reg: [-0.3, -13.5] },
    ]),
  },
  far: {
    hand: 'farClapping',
    parts: arm(far, [
      { scale: [0.94, 1.13], skew: [24.1, 16.6], reg: [0, -25.4] },
      { scale: [1.01, 1.15], skew: [-119.3, -120.2], reg: [-1.4, -24.9] },
      { scale: 1.045, skew: [125, -55], reg: [-10, -10.9] },
    ]),
  },
});

interface Clapping {
  readonly apart?: Arms;
  readonly together?: Arms;
  /** How far she stretches with every clap. */
  readonly tall?: number;
}

/**
 * She claps eight times, laughing, and rocks from side to side: this is the turn of her head in each round. The sound is in step
 * with her.
 */
const rocking = [0, 0, 5, 8, 5, -3, -7, -4];
const round = 11;
const applause: Outburst = {
  frames: rocking.length * round,
  shakes: Object.fromEntries(
    rocking.flatMap((turn, i) => [
      [i * round, [0, turn]],
      [i * round + 5, [1, turn]],
      [i * round + 10, [0, rocking[i + 1] ?? 0]],
    ]),
  ),
};

/** A breath that claps. */
export const clap = ({ apart = apartAt, together = togetherAt, tall = 1.008 }: Clapping = {}): Breathing<never, never> => ({
  outburst: applause,
  eyes: { 0: lookingAhead, 7: laughingEyes, 42: lookingAhead.inStep(12) },
  mouth: 'laughingWide',
  toPeak: 5,
  toRest: 5,
  pose: handsApart(apart),
  peak: { head: 4.2, headBy: [3, -3.9], tall, ...handsTogether(together) },
  order: (pemma) => [
    [pemma.near.hand, pemma.far.hand, pemma.near.forearm],
    pemma.head,
    [pemma.far.forearm, pemma.near.upperArm, pemma.body, pemma.far.upperArm],
  ],
});

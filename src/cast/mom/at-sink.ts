/**
 * Mom at the sink, seen from the side. Her clips are written as in `figure.ts`, with poses that say where her hands are:
 *
 *     layers: atSink({
 *       poses: breath(21, { far: { wrist: [80, 16] } }),
 *       held: utensils.named('utensil').at({ x: 97, y: 9 }),
 *     })
 *
 * Her near arm is the one in front of her, which washes; its `tool` lies between forearm and upper arm. Her far arm holds what is
 * washed: `held` lies over that hand and under her body. Both go with their hands.
 */
import { asPart, type ClipSymbol, type Part } from '../../stage/index.ts';
import { reachingArm, type ArmBuild, type Wrist } from '../arm.ts';
import type { Layers, PartOrParts } from '../layers.ts';
import { mapKeyframes, moving, spot, turnedSpot, type ByFrame, type Point } from '../spots.ts';
import { sideEyes } from './eyes.ts';
import { nearHand, type NearHand } from './hands.ts';
import { momPalmBehindSpoon, momSideBody, momSideForearm, momSideHead, momSideUpperArm } from './parts.ts';
import { trunkParts, type Pose, type Trunk, type TrunkParts } from './trunk.ts';

/** The poses of all her hands, and the palm that lies behind the spoon she washes. */
type SinkHand = NearHand | 'behindSpoon';

export type SinkPose = Omit<Pose<NearHand, SinkHand>, 'grin'>;

export interface AtSink<N extends string> {
  readonly poses: ByFrame<SinkPose>;
  /** Her head and eyes, if she talks or looks elsewhere. */
  readonly head?: Part | ClipSymbol;
  readonly eyes?: Part | ClipSymbol;
  readonly tool?: PartOrParts<N>;
  readonly held?: PartOrParts<N>;
  readonly over?: PartOrParts<N>;
}

interface MomAtSink extends TrunkParts {
  readonly eyes: Part;
  readonly head: Part;
}

const headAtRest = spot({ scale: 1.25, turn: 3, reg: [40, 73.6] });

const bones = {
  upper: { look: momSideUpperArm, scale: [1, 1], reg: [0, 0], from: [0, 0], to: [0, 46] },
  forearm: { look: momSideForearm, scale: [1, 1], reg: [0, 0], from: [0, 0], to: [0, 46] },
} as const;
const wrist: Wrist = { scale: [0.649, 0.509], reg: [0.6, 24.4], turn: 90 };

function arm<H extends SinkHand>(wristOf: (hand: H) => Wrist, shoulder: Point, handAtRest: H, at: Point): ArmBuild<H> {
  const build = { ...bones, wrist: wristOf };
  return { ...build, atRest: reachingArm(build, shoulder, { wrist: at, bend: 6 }, handAtRest), handAtRest };
}
const nearArm = arm<NearHand>(() => wrist, [1, -19], 'resting', [13, 64]);
const farArm = arm<SinkHand>(
  (hand) => (hand === 'behindSpoon' ? { scale: [0.6, 0.6], reg: [2.3, 37.6], turn: 90 } : { ...wrist, skew: [0, 180] }),
  [15, -22],
  'offering',
  [58, 32],
);

const trunk: Trunk<NearHand, SinkHand> = {
  body: { at: spot({ x: -58, y: -53, scale: 0.687 }), height: 260 },
  joints: { neck: [107.7, 16], near: [85.9, 49.5], far: [106.3, 45.1] },
  near: nearArm,
  far: farArm,
  nearHand,
  farHand: (hand) => (hand === 'behindSpoon' ? momPalmBehindSpoon.atFrame(0) : nearHand(hand)),
};

export function atSink<N extends string = never>(
  { poses, head = momSideHead, eyes = sideEyes, tool = [], held = [], over = [] }: AtSink<N>,
  order?: (mom: MomAtSink) => Layers<N>,
): readonly Part<N>[] {
  const [parts, heads] = trunkParts(trunk, momSideBody, poses);
  const glide = mapKeyframes(heads, ({ neck: [x, y], turn }) => turnedSpot({ ...headAtRest, x, y }, turn));
  const mom: MomAtSink = {
    ...parts,
    eyes: moving(asPart(eyes), glide).ofLimb('head'),
    head: moving(asPart(head), glide).ofLimb('head'),
  };
  const usualOrder = (): Layers<N> => [
    [mom.near.hand, mom.near.forearm],
    [tool].flat().map(mom.near.carries),
    [mom.near.upperArm, mom.eyes, mom.head, mom.body],
    [held].flat().map(mom.far.carries),
    mom.far.all,
  ];
  return [over, order?.(mom) ?? usualOrder()].flat(3) as readonly Part<N>[];
}

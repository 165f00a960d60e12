/**
 * Mom at the sink, seen from the side. She is told as in `figure.ts`, by poses whose hands are told by where they are to be:
 *
 *     layers: atSink({
 *       poses: breath(21, { far: { wrist: [80, 16] } }),
 *       held: utensils.named('utensil').at({ x: 97, y: 9 }),
 *     })
 *
 * Her near arm is the one in front of her, which washes; its `tool` lies between forearm and upper arm. Her far arm holds what
 * is washed: `held` lies over that hand and under her body. Both go with their hands.
 */
import { Part, show, type ClipSymbol } from '../../stage/index.ts';
import { armParts, reaching, type ArmBuild, type ArmParts, type Reach, type Wrist } from '../arm.ts';
import { leaning, moving, pointOf, spot, told, turnedSpot, type Point, type Turns } from '../spots.ts';
import { sideEyes } from './eyes.ts';
import type { Layers, Some } from './figure.ts';
import { nearHand, type NearHand } from './hands.ts';
import { momPalmBehindSpoon, momSideBody, momSideForearm, momSideHead, momSideUpperArm } from './parts.ts';

/** The poses of all her hands, and the palm that lies behind the spoon she washes. */
type SinkHand = NearHand | 'behindSpoon';

export interface SinkPose {
  readonly head?: number;
  readonly lean?: number;
  readonly tall?: number;
  readonly near?: Reach<NearHand>;
  readonly far?: Reach<SinkHand>;
}

export interface AtSink<N extends string> {
  readonly poses: Turns<SinkPose>;
  /** Her head and eyes; told where she talks or looks elsewhere. */
  readonly head?: Part | ClipSymbol;
  readonly eyes?: Part | ClipSymbol;
  readonly tool?: Some<N>;
  readonly held?: Some<N>;
  readonly over?: Some<N>;
}

export interface MomAtSink {
  readonly eyes: Part;
  readonly head: Part;
  readonly near: ArmParts;
  readonly body: Part;
  readonly far: ArmParts;
}

const bodyAtRest = spot({ x: -58, y: -53, scale: 0.687 });
const height = 260;
const joints = { head: [107.7, 16], near: [85.9, 49.5], far: [106.3, 45.1] } as const;
const headAtRest = spot({ scale: 1.25, turn: 3, reg: [40, 73.6] });

const bones = {
  upper: { look: momSideUpperArm, scale: [1, 1], reg: [0, 0], from: [0, 0], to: [0, 46] },
  forearm: { look: momSideForearm, scale: [1, 1], reg: [0, 0], from: [0, 0], to: [0, 46] },
} as const;
const wrist: Wrist = { scale: [0.649, 0.509], reg: [0.6, 24.4], turn: 90 };

function arm<H extends SinkHand>(wristOf: (hand: H) => Wrist, shoulder: Point, handAtRest: H, at: Point): ArmBuild<H> {
  const build = { ...bones, wrist: wristOf };
  return { ...build, atRest: reaching(build, shoulder, { wrist: at, bend: 6 }, handAtRest), handAtRest };
}
const nearArm = arm<NearHand>(() => wrist, [1, -19], 'resting', [13, 64]);
const farArm = arm<SinkHand>(
  (hand) => (hand === 'behindSpoon' ? { scale: [0.6, 0.6], reg: [2.3, 37.6], turn: 90 } : { ...wrist, skew: [0, 180] }),
  [15, -22],
  'offering',
  [58, 32],
);

const asPart = (look: Part | ClipSymbol): Part => (look instanceof Part ? look : show(look));

export function atSink<N extends string = never>(
  { poses, head = momSideHead, eyes = sideEyes, tool = [], held = [], over = [] }: AtSink<N>,
  order?: (mom: MomAtSink) => Layers<N>,
): readonly Part<N>[] {
  const stances = told(poses).map(([frame, pose]) => [frame, pose, leaning(bodyAtRest, height, pose)] as const);
  const headTrack = stances.map(([frame, { head: bow = 0 }, at]) => {
    const [x, y] = pointOf(at, joints.head);
    return [frame, turnedSpot({ ...headAtRest, x, y }, bow)] as const;
  });
  const mom: MomAtSink = {
    eyes: moving(asPart(eyes), headTrack),
    head: moving(asPart(head), headTrack),
    near: armParts(
      nearArm,
      nearHand,
      stances.map(([frame, { near }, at]) => [frame, near, pointOf(at, joints.near)]),
    ),
    far: armParts(
      farArm,
      (hand) => (hand === 'behindSpoon' ? momPalmBehindSpoon.held(0) : nearHand(hand)),
      stances.map(([frame, { far }, at]) => [frame, far, pointOf(at, joints.far)]),
    ),
    body: moving(
      momSideBody.held(0),
      stances.map(([frame, , at]) => [frame, at]),
    ),
  };
  const usual = (): Layers<N> => [
    [mom.near.hand, mom.near.forearm],
    [tool].flat().map(mom.near.carries),
    [mom.near.upperArm, mom.eyes, mom.head, mom.body],
    [held].flat().map(mom.far.carries),
    mom.far.all,
  ];
  return [over, order?.(mom) ?? usual()].flat(3) as readonly Part<N>[];
}

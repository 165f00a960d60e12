/**
 * Puts Mom together. A clip defines only what is special about it; her joints follow by themselves.
 *
 *     symbol('Mom_normalice', {
 *       frames: 27,
 *       layers: standing({
 *         body: momBodyInApron,
 *         eyes: eyesAhead,
 *         poses: breath(27, { near: { wrist: [36, 44] }, far: { wrist: [66, 34], hand: 'gripping' } }),
 *         held: iceCreamCupInMomHand.at({ x: 58, y: 24, scale: 0.948 }),
 *       }),
 *     });
 *
 * **Poses** are listed by frame. She glides from one to the next; a pose that is given twice in a row is held, and she leaves and
 * reaches it slowly. `{}` is her calm stance, and whatever a pose leaves out is as in that one. While she waits, her poses come
 * from `breath.ts`.
 * - `head` bows her head by this many degrees, `lean` leans her forward from the feet, `tall` stretches her (1.01: a breath).
 * - `near` is the arm on the left of the picture, in front of her; `far` is the one behind her. `wrist` is where the hand should
 *   be, in the clip's own pixels. The elbow follows, and the arm stays in one piece on its way.
 * - Hands and mouths have names: see `hands.ts` and `mouth.ts`. A hand changes when the glide towards its pose ends.
 *
 * **Things**: `held` lies between the near forearm and upper arm, in front of her body; `behind` lies behind her body, over the
 * far hand; `over` lies on top of everything, as her speech does. What is `held` or `behind` goes wherever its hand goes,
 * starting from its place in the first frame that shows it. Where it leaves the hand, give its last place with `to`: it slides
 * there within the hand.
 *
 * **Another order** of the layers is a second argument, from the top down:
 *
 *     standing({ ... }, (mom) => [mom.near.hand, mom.near.forearm, mom.near.carries(rake.at({ ... })), mom.head, mom.near.upperArm,
 *       mom.body, mom.far.all, mom.hair])
 *
 * **Eyes and mouth** take any part: she speaks with `mouth: sequence({ 0: lipSync.atFrame(0), 13: lipSync.inStep() })` and looks
 * up with `eyes: sequence({ 0: eyesDown.inStepOnce(1), 8: eyesAhead.inStep(10) })`.
 *
 * Clips of Mom at the sink, where she is seen from the side, and of Mom seated are written in the same way: see `at-sink.ts` and
 * `seated.ts`. `walking.ts` takes her from place to place, and with `taking.ts` she reaches for what she is brought.
 */
import type { ClipSymbol, Part } from '../../stage/index.ts';
import type { ArmBuild } from '../arm.ts';
import type { Layers, PartOrParts } from '../layers.ts';
import { spot, type ByFrame } from '../spots.ts';
import { farHand, nearHand, type FarHand, type NearHand } from './hands.ts';
import { standingHead, type HeadParts } from './head.ts';
import type { Mouth } from './mouth.ts';
import { momBody, momFarUpperArm, momForearm, momUpperArm } from './parts.ts';
import { trunkParts, type Pose as PoseOf, type Trunk, type TrunkParts } from './trunk.ts';

export type Pose = PoseOf<NearHand, FarHand>;

export interface Standing<N extends string> {
  /** Her dress, if it isn't the usual one. */
  readonly body?: ClipSymbol;
  readonly eyes: Part | ClipSymbol;
  readonly mouth?: Mouth | Part;
  readonly poses: ByFrame<Pose>;
  readonly held?: PartOrParts<N>;
  readonly behind?: PartOrParts<N>;
  readonly over?: PartOrParts<N>;
}

/** Her parts, to put in another order than the usual one. */
export type Mom = HeadParts & TrunkParts;

// ---- Her anatomy: where everything is as she stands calmly

const forearm = { look: momForearm, reg: [0.1, -0.1], from: [-1.1, 30.2], to: [5, -33.1] } as const;

const nearArm: ArmBuild<NearHand> = {
  upper: { look: momUpperArm, scale: [0.582, 0.578], reg: [31.7, -25.9], from: [31.7, -25.9], to: [-25.7, 25] },
  forearm: { ...forearm, scale: [0.656, 0.713] },
  wrist: () => ({ scale: [0.649, 0.509], reg: [0.6, 24.4], turn: 72.4 }),
  atRest: [
    spot({ x: -17.1, y: -2.8, scale: [0.582, 0.578], turn: -40.7, reg: [31.7, -25.9] }),
    spot({ x: -21.5, y: 64.8, scale: [0.656, 0.713], turn: 172, reg: [0.1, -0.1] }),
    spot({ x: -21.5, y: 87.9, scale: [0.649, 0.509], turn: 159.7, reg: [0.6, 24.4] }),
  ],
  handAtRest: 'resting',
};

const farWrists: Record<FarHand, { turn: number; offset?: number }> = {
  resting: { turn: -87.5 },
  spread: { turn: -84 },
  holding: { turn: -62 },
  gripping: { turn: -59, offset: -8.7 },
  withSpoon: { turn: -84 },
  withCandy: { turn: -84 },
  pointing: { turn: -84 },
};
const farArm: ArmBuild<FarHand> = {
  upper: { look: momFarUpperArm, scale: [0.74, 0.591], reg: [-21.7, -29.2], from: [-21.7, -29.2], to: [19.1, 26.3] },
  forearm: { ...forearm, scale: [0.643, 0.6], skew: [2.9, -2.9] },
  wrist: (hand) => ({ scale: [0.623, 0.638], reg: [9.5, -20.7], ...farWrists[hand] }),
  atRest: [
    spot({ x: 28.2, y: -4.7, scale: [0.74, 0.591], turn: 33, reg: [-21.7, -29.2] }),
    spot({ x: 44.3, y: 58.7, scale: [0.643, 0.6], skew: [154.1, 148.3], reg: [0.1, -0.1] }),
    spot({ x: 52.2, y: 78, scale: [0.623, 0.638], skew: [-17.5, -17.8], reg: [9.5, -20.7] }),
  ],
  handAtRest: 'resting',
};

const trunk: Trunk<NearHand, FarHand> = {
  body: { at: spot({ x: -34.9, y: -19 }), height: 260.5 },
  joints: { neck: [43.6, 2.1], near: [17.8, 16.2], far: [63.1, 14.3] },
  near: nearArm,
  far: farArm,
  nearHand,
  farHand,
};

// ---- Her layers

export function standing<N extends string = never>(
  { body = momBody, eyes, mouth, poses, held = [], behind = [], over = [] }: Standing<N>,
  order?: (mom: Mom) => Layers<N>,
): readonly Part<N>[] {
  const [parts, heads] = trunkParts(trunk, body, poses);
  const mom: Mom = { ...parts, ...standingHead({ eyes, mouth, heads }) };
  const usualOrder = (): Layers<N> => [
    mom.head,
    [mom.near.hand, mom.near.forearm],
    [held].flat().map(mom.near.carries),
    [mom.near.upperArm, mom.body],
    [behind].flat().map(mom.far.carries),
    mom.far.all,
    mom.hair,
  ];
  return [over, order?.(mom) ?? usualOrder()].flat(3) as readonly Part<N>[];
}

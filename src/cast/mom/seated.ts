/**
 * Mom seated, facing left. Her clips are written as in `figure.ts`:
 *
 *     layers: seated({
 *       body: momBodyOnSofa,
 *       eyes: seatedEyesAside,
 *       poses: breath(27, { far: { wrist: [-42, -20], hand: 'offering' } }),
 *       held: photo.at({ x: -64, y: -38 }),
 *     })
 *
 * Her near arm is on the right of the picture, its hand in her lap; what she has there is `onLap` and lies under forearm and
 * hand. Her far arm is on the left, and `held` lies under its hand. Both hands have the poses of her near hand when she stands.
 */
import type { ClipSymbol, Part } from '../../stage/index.ts';
import type { ArmBuild } from '../arm.ts';
import type { Layers, PartOrParts } from '../layers.ts';
import { spot, type ByFrame } from '../spots.ts';
import { nearHand, type NearHand } from './hands.ts';
import { seatedHead, type HeadParts } from './head.ts';
import type { Mouth } from './mouth.ts';
import { momFarForearmSeated, momForearm, momUpperArm } from './parts.ts';
import { trunkParts, type Pose, type Trunk, type TrunkParts } from './trunk.ts';

export type SeatedPose = Pose<NearHand, NearHand>;

interface Seated<N extends string> {
  readonly body: ClipSymbol;
  readonly eyes: Part | ClipSymbol;
  readonly mouth?: Mouth | Part;
  readonly poses: ByFrame<SeatedPose>;
  readonly onLap?: PartOrParts<N>;
  readonly held?: PartOrParts<N>;
  readonly over?: PartOrParts<N>;
}

type MomSeated = HeadParts & TrunkParts;

const nearArm: ArmBuild<NearHand> = {
  upper: { look: momUpperArm, scale: [0.595, 0.595], reg: [31.8, -26.3], skew: [0, 180], from: [31.8, -26.3], to: [-25.7, 24.6] },
  forearm: { look: momForearm, scale: [0.661, 0.718], reg: [0, 0], skew: [0, 180], from: [-1.2, 30.1], to: [4.9, -32.7] },
  wrist: () => ({ scale: [0.654, 0.514], reg: [0.8, 24.2], skew: [0, 180], turn: 122.5 }),
  atRest: [
    spot({ x: 40.8, y: -45, scale: 0.595, skew: [42, 222], reg: [31.8, -26.3] }),
    spot({ x: 27.9, y: 13.6, scale: [0.661, 0.718], skew: [-128.7, 51.3] }),
    spot({ x: 11.9, y: 30.4, scale: [0.654, 0.514], skew: [-104, 76], reg: [0.8, 24.2] }),
  ],
  handAtRest: 'flat',
  facesLeft: true,
};
const farArm: ArmBuild<NearHand> = {
  upper: { look: momUpperArm, scale: [0.536, 0.536], reg: [31.7, -26.3], from: [31.7, -26.3], to: [-25.8, 24.6] },
  forearm: { look: momFarForearmSeated, scale: [0.591, 0.591], reg: [17.1, 33.1], from: [10.8, 26.7], to: [-11.5, -23.8] },
  wrist: () => ({ scale: [0.649, 0.509], reg: [0.4, 24.4], turn: 60 }),
  atRest: [
    spot({ x: -1, y: -49.3, scale: 0.536, turn: -27, reg: [31.7, -26.3] }),
    spot({ x: -12.8, y: -15.7, scale: 0.591, turn: -104.2, reg: [17.1, 33.1] }),
    spot({ x: -40.5, y: 10.4, scale: [0.649, 0.509], turn: -158, reg: [0.4, 24.4] }),
  ],
  handAtRest: 'resting',
  facesLeft: true,
};

const trunk: Trunk<NearHand, NearHand> = {
  body: { at: spot({ x: -66, y: -63.2 }), height: 223 },
  joints: { neck: [83.8, 15.7], near: [106.8, 18.2], far: [65, 13.9] },
  near: nearArm,
  far: farArm,
  nearHand,
  farHand: nearHand,
};

export function seated<N extends string = never>(
  { body, eyes, mouth, poses, onLap = [], held = [], over = [] }: Seated<N>,
  order?: (mom: MomSeated) => Layers<N>,
): readonly Part<N>[] {
  const [parts, heads] = trunkParts(trunk, body, poses);
  const mom: MomSeated = { ...parts, ...seatedHead({ eyes, mouth, heads }) };
  const usualOrder = (): Layers<N> => [
    [mom.near.hand, mom.near.forearm],
    [onLap].flat().map(mom.near.carries),
    [mom.near.upperArm, mom.eyes, mom.mouth, mom.far.hand],
    [held].flat().map(mom.far.carries),
    [mom.far.forearm, mom.face, mom.body, mom.far.upperArm, mom.hair],
  ];
  return [over, order?.(mom) ?? usualOrder()].flat(3) as readonly Part<N>[];
}

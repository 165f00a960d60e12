/** How Pemma is built: where everything rests in her calm stance, and where her arms bend. */
import { show, type ClipSymbol, type Part, type Place } from '../../stage/index.ts';
import { reachingArm, type Arm, type ArmBuild, type Reach } from '../arm.ts';
import { pointInFigure, spot, subtract, type Point, type Spot } from '../spots.ts';
import { forearm, pemmaForearm, pemmaUpperArm, wristOf, type Forearm, type Hand } from './arms.ts';
import {
  pemmaBody,
  pemmaBodyInApron,
  pemmaBodyKneeling,
  pemmaBodyOnChair,
  pemmaBodyOnRockingHorse,
  pemmaBodySeated,
  pemmaBodySeatedInApron,
  pemmaFarUpperArm,
} from './parts.ts';

export interface Anatomy<Dress extends string> {
  readonly neck: Point;
  readonly head: Readonly<Record<'firstEye' | 'secondEye' | 'hair' | 'mouth' | 'talkingMouth' | 'face', Place>>;
  readonly near: ArmAnatomy;
  readonly far: ArmAnatomy;
  /** The arm whose hand holds her chin while she thinks. */
  readonly chinInHand: { readonly near: Grip } | { readonly far: Grip };
  /** What she can wear, placed by the middle of its lower edge. The first is the usual one. */
  readonly bodies: Readonly<Record<Dress, readonly [ClipSymbol, Place]>>;
}

export interface ArmAnatomy extends ArmBuild<Hand> {
  readonly upperArmLook: () => Part;
  readonly forearmLook: () => Part;
}

/** Where a hand is to be, and the elbow if that matters; or all parts of an arm in their places. */
export type Grip =
  (Reach<Hand> & { readonly elbow?: Point }) | { readonly parts: readonly [Place, Place, Place]; readonly hand: Hand };

// Both arms are drawn with round ends that overlap at the elbow. These are the middles of those ends, in the parts' own pixels.
const upperArms = {
  near: { clip: pemmaUpperArm, look: () => pemmaUpperArm.atFrame(4), elbow: [-2.2, 17.7] },
  far: { clip: pemmaFarUpperArm, look: () => show(pemmaFarUpperArm), elbow: [-0.8, 17.7] },
} as const;
const elbowOf: Record<Forearm, Point> = { near: [-0.2, -15.6], far: [-0.5, -16.6], kneeling: [0, -15] };

/** An arm as it hangs. Everything else follows from where its upper arm, forearm and hand are at rest. */
function arm(
  [upperArmAt, forearmAt, handAt]: readonly [Place, Place, Place],
  looks: { readonly upperArm: keyof typeof upperArms; readonly forearm: Forearm; readonly hand: Hand },
): ArmAnatomy {
  const [upper, fore, handSpot] = [spot(upperArmAt), spot(forearmAt), spot(handAt)];
  const { clip, look, elbow } = upperArms[looks.upperArm];
  /** Its skews at a turn of 0. */
  const flat = ({ skew }: Spot): Point => [0, skew[1] - skew[0]];
  const from = elbowOf[looks.forearm];
  const [x, y] = subtract([handSpot.x, handSpot.y], pointInFigure(fore, from));
  const restTurn = handSpot.skew[0] - (Math.atan2(y, x) * 180) / Math.PI;
  const resting = wristOf(looks.hand);
  return {
    upper: { ...upper, look: clip, skew: flat(upper), from: upper.reg, to: elbow },
    forearm: { ...fore, look: pemmaForearm, skew: flat(fore), from, to: pointInPart(fore, [handSpot.x, handSpot.y]) },
    // Every other hand sits at the end of the forearm just as the one at rest
    wrist(hand) {
      const { at, angle } = wristOf(hand);
      const turn = angle - resting.angle;
      const reg = pointInFigure(spot({ x: at[0], y: at[1], turn }), subtract(handSpot.reg, resting.at));
      return { ...handSpot, skew: flat(handSpot), reg, turn: restTurn + turn };
    },
    atRest: [upper, fore, handSpot],
    handAtRest: looks.hand,
    upperArmLook: look,
    forearmLook: () => forearm(looks.forearm),
  };
}

/** Which point of a part lies at a point of the figure. */
export function pointInPart(part: Spot, point: Point): Point {
  const origin = pointInFigure(part, [0, 0]);
  const [a, b] = subtract(pointInFigure(part, [1, 0]), origin);
  const [c, d] = subtract(pointInFigure(part, [0, 1]), origin);
  const [u, v] = subtract(point, origin);
  return [(u * d - v * c) / (a * d - b * c), (v * a - u * b) / (a * d - b * c)];
}

export const shifted = (at: Spot, [x, y]: Point): Spot => ({ ...at, x: at.x + x, y: at.y + y });
const distance = (a: Point, b: Point): number => Math.hypot(a[0] - b[0], a[1] - b[1]);

/** An arm as a pose has it, at a shoulder that has moved. */
export function armIn(build: ArmAnatomy, grip: Grip | undefined, moved: Point): Arm {
  const [upper, fore, handSpot] = build.atRest;
  if (!grip) return [shifted(upper, moved), shifted(fore, moved), shifted(handSpot, moved)];
  if ('parts' in grip) return grip.parts.map(spot) as unknown as Arm;
  const hand = grip.hand ?? build.handAtRest;
  const shoulder: Point = [upper.x + moved[0], upper.y + moved[1]];
  const { elbow: givenElbow, wrist } = grip;
  // She mostly reaches to the left of the picture, where an elbow would be above by default. Hers is below
  if (!givenElbow) return reachingArm(build, shoulder, { ...grip, elbowUp: !grip.elbowUp }, hand);

  // `elbow` is the place of the forearm's upper end, which is a little further up than the joint
  const [joint, end] = [pointInFigure(fore, build.forearm.from), [handSpot.x, handSpot.y] as const];
  const share = distance(joint, [fore.x, fore.y]) / distance(givenElbow, wrist);
  const elbow: Point = [givenElbow[0] + (wrist[0] - givenElbow[0]) * share, givenElbow[1] + (wrist[1] - givenElbow[1]) * share];
  const length = distance(shoulder, elbow) / distance([upper.x, upper.y], pointInFigure(upper, build.upper.to));
  const forearmLength = distance(elbow, wrist) / distance(joint, end) / length;
  const [[u, v], [x, y]] = [subtract(wrist, shoulder), subtract(elbow, shoulder)];
  return reachingArm(build, shoulder, { ...grip, elbowUp: u * y < v * x, length, forearmLength }, hand);
}

const head: Anatomy<never>['head'] = {
  firstEye: { x: -57.6, y: -49.7, scale: [0.907, 0.967], skew: [-9.1, -6.2] },
  secondEye: { x: 17.4, y: -51.7, scale: [1.043, 1.017], skew: [1.9, -178.1] },
  hair: { x: -5.2, y: -99.5, scale: [1.082, 0.938], skew: [-8.2, 172.2], reg: [0.2, 0.1] },
  mouth: { x: -19.2, y: -9.7, scale: [1.403, 1.232], skew: [16.9, -165] },
  talkingMouth: { x: -19.8, y: -6, scale: 1.051 },
  face: { x: -1.5, y: -73.6, scale: [1.56, 1.52], turn: 1.5 },
};

const near = arm(
  [
    { x: 33.9, y: 28.8, scale: [1.082, 1.229], skew: [-17.9, 162.1], reg: [-0.1, -26.8] },
    { x: 56, y: 71.1, scale: [1.094, 1.211], skew: [9.1, -170.1], reg: [-0.2, -24.9] },
    { x: 43.5, y: 114.3, scale: [1.204, 1.173], skew: [18.9, -161.1], reg: [-0.5, -13.5] },
  ],
  { upperArm: 'near', forearm: 'near', hand: 'nearResting' },
);

export const standingBuild: Anatomy<'plain' | 'apron'> = {
  neck: [-12, 12],
  head,
  near,
  far: arm(
    [
      { x: -33.6, y: 30, scale: [0.942, 1.063], skew: [16.8, 11.2], reg: [0.1, -25.4] },
      { x: -43.7, y: 74.9, scale: [0.994, 0.973], skew: [36.3, -142.9], reg: [-1.9, -25.4] },
      { x: -69, y: 103.1, scale: 1.144, skew: [8.5, -171.5], reg: [-10.2, -10.9] },
    ],
    { upperArm: 'far', forearm: 'far', hand: 'farResting' },
  ),
  chinInHand: {
    far: {
      hand: 'thinking',
      parts: [
        { x: -33.6, y: 30, scale: [0.942, 1.063], skew: [24.5, 18.9], reg: [0.1, -25.4] },
        { x: -53.5, y: 80.4, scale: [0.994, 1.106], skew: [166, -14], reg: [-1.9, -25.4] },
        { x: -66.4, y: 37.6, scale: 1.143, skew: [128, -52], reg: [-10.2, -10.9] },
      ],
    },
  },
  bodies: {
    plain: [pemmaBody, { x: -6.1, y: 253.1, reg: [72, 259] }],
    apron: [pemmaBodyInApron, { x: -5.7, y: 253.1, reg: [71.8, 259] }],
  },
};

export const sittingBuild: Anatomy<'plain' | 'apron'> = {
  neck: [-12, 12],
  head,
  near,
  far: arm(
    [
      { x: -30.8, y: 30.2, scale: [0.942, 1.117], skew: [15.3, 9.8], reg: [-0.1, -25.5] },
      { x: -40.4, y: 77.9, scale: [0.994, 0.973], skew: [41.4, -137.8], reg: [-1.9, -25.4] },
      { x: -68.2, y: 103.9, scale: 1.143, skew: [13.6, -166.4], reg: [-10.1, -10.8] },
    ],
    { upperArm: 'near', forearm: 'far', hand: 'farResting' },
  ),
  chinInHand: {
    near: {
      hand: 'thinking',
      parts: [
        { x: 33.9, y: 28.8, scale: [1.082, 1.229], skew: [-17.9, 162.1], reg: [-0.1, -26.8] },
        { x: 58, y: 78, scale: [1.094, 1.211], skew: [139, -40.2], reg: [-0.2, -24.9] },
        { x: 31, y: 39, scale: 1.143, turn: -95, reg: [-9, -6] },
      ],
    },
  },
  bodies: {
    plain: [pemmaBodySeated, { x: -7.4, y: 241.5, scale: [1, 1.004], skew: [-1.2, 0], reg: [76, 247] }],
    apron: [pemmaBodySeatedInApron, { x: -7.4, y: 241.5, scale: [1, 1.004], skew: [-1.2, 0], reg: [77.5, 247] }],
  },
};

export const kneelingBuild: Anatomy<'plain'> = {
  neck: [11, 28],
  head: {
    firstEye: { x: -18.7, y: -14.2, scale: [0.582, 0.62], skew: [-13.1, -10.3] },
    secondEye: { x: 29.2, y: -18.9, scale: [0.669, 0.652], skew: [-2.1, 177.9] },
    hair: { x: 12.6, y: -48.4, scale: [0.694, 0.601], skew: [-12.2, 168.2] },
    mouth: { x: 7.7, y: 9.7, scale: [0.856, 0.752], skew: [12.9, -169] },
    talkingMouth: { x: 7.5, y: 12, scale: 0.642, turn: -4 },
    face: { x: 16.1, y: -32, scale: [1, 0.974], turn: -2.5 },
  },
  near: arm(
    [
      { x: 42.7, y: 31.8, scale: [0.694, 0.666], skew: [-22, 158], reg: [-0.1, -26.8] },
      { x: 56.1, y: 57.4, scale: [0.654, 0.777], skew: [20.5, -159.5], reg: [-0.2, -23.8] },
      { x: 42, y: 84.4, scale: 0.772, skew: [18.9, -161.1], reg: [-0.5, -13.5] },
    ],
    { upperArm: 'near', forearm: 'kneeling', hand: 'nearResting' },
  ),
  far: arm(
    [
      { x: -0.8, y: 33.7, scale: [0.604, 0.796], skew: [14, 9], reg: [0.1, -25.4] },
      { x: -5.8, y: 60.7, scale: [0.637, 0.624], skew: [38, -142], reg: [0, -23.8] },
      { x: -22.1, y: 78.5, scale: 0.733, skew: [8.5, -171.5], reg: [-8, -12] },
    ],
    { upperArm: 'far', forearm: 'kneeling', hand: 'softlyClosed' },
  ),
  chinInHand: {
    far: {
      hand: 'thinking',
      parts: [
        { x: -4.4, y: 34.3, scale: [0.603, 0.68], skew: [24.5, 18.9], reg: [0.1, -25.4] },
        { x: -17.2, y: 66.6, scale: [0.636, 0.708], skew: [166, -14], reg: [-1.9, -25.4] },
        { x: -25.4, y: 39.2, scale: 0.731, skew: [128, -52], reg: [-10.2, -10.9] },
      ],
    },
  },
  bodies: { plain: [pemmaBodyKneeling, { x: 19.3, y: 146.9, reg: [52.3, 135.5] }] },
};

/** Her near hand holds the mane, the far one reaches round the neck. */
export const onHorseBuild: Anatomy<'plain'> = {
  ...standingBuild,
  near: arm(
    [
      { x: 34, y: 32, scale: [1.06, 1.22], skew: [14.1, 194.1], reg: [0, -22.5] },
      { x: 24, y: 82, scale: [1.06, 1.37], skew: [79.1, 259.1], reg: [0, -17.5] },
      { x: -26, y: 92, scale: 1.15, skew: [66, 246], reg: [-2, -14] },
    ],
    { upperArm: 'near', forearm: 'near', hand: 'onRockingHorse' },
  ),
  far: arm(
    [
      { x: -30, y: 34, scale: [1.06, 1.12], turn: 31.6, reg: [0, -22.5] },
      { x: -56, y: 72, scale: [1.06, 1.54], turn: 51.6, reg: [0, -18.1] },
      { x: -108, y: 112, scale: 1.1, turn: 80, reg: [-2, -14] },
    ],
    { upperArm: 'near', forearm: 'far', hand: 'onRockingHorse' },
  ),
  // Higher than standing: the horse's head would hide a hand below her chin
  chinInHand: {
    far: {
      hand: 'thinking',
      parts: [
        { x: -33.6, y: 30, scale: [0.942, 1.063], skew: [24.5, 18.9], reg: [0.1, -25.4] },
        { x: -66, y: 66, scale: [0.994, 1.106], skew: [166, -14], reg: [-1.9, -25.4] },
        { x: -80, y: 22, scale: 1.143, skew: [128, -52], reg: [-10.2, -10.9] },
      ],
    },
  },
  bodies: { plain: [pemmaBodyOnRockingHorse, { x: -6, y: 249, reg: [74, 250] }] },
};

export const onChairBuild: Anatomy<'plain'> = {
  ...sittingBuild,
  near: arm(
    [
      { x: 34, y: 32, scale: [1.06, 1.2], skew: [-14.6, 165.4], reg: [0, -22.5] },
      { x: 49, y: 80, scale: [1.06, 1.31], skew: [47.4, 227.4], reg: [0, -17.2] },
      { x: 12, y: 114, scale: 1.17, skew: [52, 232], reg: [-4, -11] },
    ],
    { upperArm: 'near', forearm: 'near', hand: 'nearResting' },
  ),
  bodies: { plain: [pemmaBodyOnChair, { x: -19.5, y: 248, reg: [96.5, 250] }] },
};

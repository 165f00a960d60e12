/**
 * How an arm of Mom's bends: told where her hand is to be, it finds the elbow, and it stays in one piece on the way from one
 * pose to the next, however far it swings.
 */
import type { ClipSymbol, Place } from '../../stage/index.ts';
import { placed, restPose, writeMatrix } from '../../stage/pose.ts';

export type Point = readonly [x: number, y: number];

/** A part of a figure at one moment, all told: parts glide from spot to spot. A turn is a skew that is the same both ways. */
export interface Spot {
  readonly x: number;
  readonly y: number;
  readonly scale: Point;
  readonly skew: Point;
  readonly reg: Point;
}

/** An upper arm or a forearm: how large the figure shows it, and where in its own pixels the joints at its ends are. */
export interface Bone {
  readonly look: ClipSymbol;
  readonly scale: Point;
  readonly reg: Point;
  /** Its skew at a turn of 0: [0, 180] for a bone seen mirrored. */
  readonly skew?: Point;
  readonly from: Point;
  readonly to: Point;
}

export interface ArmBuild<H extends string> {
  readonly upper: Bone;
  readonly forearm: Bone;
  readonly hand: { readonly scale: Point; readonly reg: Point; readonly skew?: Point };
  /** How a hand in this pose is turned against the forearm that it continues, and how far it is shifted along it. */
  readonly wristOf: (pose: H) => { readonly turn: number; readonly back?: number };
}

/** Where a hand is to be. */
export interface Reach<H extends string> {
  readonly wrist: Point;
  readonly hand?: H;
  /** The elbow is above the line from shoulder to wrist rather than below. */
  readonly elbowUp?: boolean;
  /** The hand's turn against its forearm, beyond that which its pose has. */
  readonly bend?: number;
  /** The hand's turn as the figure sees it, where it is told. */
  readonly turn?: number;
  /** How long the arm is drawn, and its forearm alone: less than 1 as it points at us or away. */
  readonly length?: number;
  readonly forearmLength?: number;
}

export type Arm = readonly [upper: Spot, forearm: Spot, hand: Spot];

const radians = Math.PI / 180;
const less = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];
const length = ([x, y]: Point): number => Math.hypot(x, y);
const direction = ([x, y]: Point): number => Math.atan2(y, x) / radians;
const turnedBy = ([x, y]: Point, turn: number): Point => {
  const [cos, sin] = [Math.cos(turn * radians), Math.sin(turn * radians)];
  return [x * cos - y * sin, x * sin + y * cos];
};

export const spot = ({ x = 0, y = 0, scale = 1, turn = 0, skew = [turn, turn], mirrored, reg = [0, 0] }: Place): Spot => ({
  x,
  y,
  scale: typeof scale === 'number' ? [scale, scale] : scale,
  skew: mirrored ? [turn, turn + 180] : skew,
  reg,
});

export const turnedSpot = (at: Spot, by: number): Spot => ({ ...at, skew: [at.skew[0] + by, at.skew[1] + by] });

/** Where a point of a part is in the figure. */
export function pointOf(at: Spot, [x, y]: Point): Point {
  const m = new Float64Array(7);
  writeMatrix(placed(restPose(), at), m);
  return [m[0]! * x + m[2]! * y + m[4]!, m[1]! * x + m[3]! * y + m[5]!];
}

/** The bone with the joint `from` at a point, turned so that it points along `along`. */
function laid({ scale, skew = [0, 0], reg, from, to }: Bone, stretch: Point, at: Point, along: number): Spot {
  const flat: Spot = { x: 0, y: 0, scale: [scale[0] * stretch[0], scale[1] * stretch[1]], skew, reg };
  const turned = turnedSpot(flat, along - direction(less(pointOf(flat, to), pointOf(flat, from))));
  const [x, y] = less(at, pointOf(turned, from));
  return { ...turned, x, y };
}

export function reaching<H extends string>(
  build: ArmBuild<H>,
  shoulder: Point,
  { wrist, hand, elbowUp, bend = 0, turn, length: long = 1, forearmLength = 1 }: Reach<H>,
  rest: H,
): Arm {
  const { upper, forearm } = build;
  const span = ({ scale, skew = [0, 0], reg, from, to }: Bone, grown: number) => {
    const flat: Spot = { x: 0, y: 0, scale: [scale[0], scale[1] * grown], skew, reg };
    return length(less(pointOf(flat, to), pointOf(flat, from)));
  };
  const far = length(less(wrist, shoulder));
  // Out of reach, the arm grows by what is missing: it is a drawing, and a stride would be too much to tell
  const grown = long * Math.max(1, far / ((span(upper, 1) + span(forearm, forearmLength)) * long * 0.9995));
  const [a, b] = [span(upper, 1) * grown, span(forearm, forearmLength * grown)];
  const reach = Math.min(a + b - 0.01, Math.max(Math.abs(a - b) + 0.01, far));
  const opening = Math.acos((a * a + reach * reach - b * b) / (2 * a * reach)) / radians;
  const upperAlong = direction(less(wrist, shoulder)) + (elbowUp ? -opening : opening);

  const upperSpot = laid(upper, [grown, grown], shoulder, upperAlong);
  const elbow = pointOf(upperSpot, upper.to);
  const along = direction(less(wrist, elbow));
  const forearmSpot = laid(forearm, [1, forearmLength * grown], elbow, along);
  const set = build.wristOf(hand ?? rest);
  const [x, y] = turnedBy([set.back ?? 0, 0], along);
  const { scale, reg, skew = [0, 0] } = build.hand;
  return [
    upperSpot,
    forearmSpot,
    turnedSpot({ x: wrist[0] + x, y: wrist[1] + y, scale, reg, skew }, turn ?? along + set.turn + bend),
  ];
}

const between = (a: number, b: number, t: number): number => a + (b - a) * t;
const pointBetween = (a: Point, b: Point, t: number): Point => [between(a[0], b[0], t), between(a[1], b[1], t)];

export const spotBetween = (a: Spot, b: Spot, t: number): Spot => ({
  x: between(a.x, b.x, t),
  y: between(a.y, b.y, t),
  scale: pointBetween(a.scale, b.scale, t),
  skew: pointBetween(a.skew, b.skew, t),
  reg: pointBetween(a.reg, b.reg, t),
});

/** The same spot, its turn written so that the way there from `before` is the short one. */
export function theShortWay(before: Spot, at: Spot): Spot {
  return turnedSpot(at, 360 * Math.round((before.skew[0] - at.skew[0]) / 360));
}

/** A part on its way that hangs on the end of another. What gap a pose leaves at the joint closes and opens evenly, too. */
function hanging(a: Spot, b: Spot, t: number, joint: Point, [endOfA, endOfB, end]: readonly [Point, Point, Point]): Spot {
  const at = spotBetween(a, b, t);
  const gap = pointBetween(less(pointOf(a, joint), endOfA), less(pointOf(b, joint), endOfB), t);
  const off = less(pointOf(at, joint), end);
  return { ...at, x: at.x - off[0] + gap[0], y: at.y - off[1] + gap[1] };
}

/** The arm on its way from one pose to another: each part turns evenly, and each begins where the one above it ends. */
export function armBetween<H extends string>({ upper, forearm, hand }: ArmBuild<H>, a: Arm, b: Arm, t: number): Arm {
  const elbow = (at: Spot) => pointOf(at, upper.to);
  const wrist = (at: Spot) => pointOf(at, forearm.to);
  const upperAt = spotBetween(a[0], b[0], t);
  const forearmAt = hanging(a[1], b[1], t, forearm.from, [elbow(a[0]), elbow(b[0]), elbow(upperAt)]);
  return [upperAt, forearmAt, hanging(a[2], b[2], t, hand.reg, [wrist(a[1]), wrist(b[1]), wrist(forearmAt)])];
}

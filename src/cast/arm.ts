/**
 * How an arm bends. The place of the elbow is worked out from that of the hand, and the arm stays in one piece on the way from
 * one pose to the next, however far it swings.
 */
import { even, last, paceWithin, progressAt, type ClipSymbol, type Pace, type Part } from '../stage/index.ts';
import { carried } from './carried.ts';
import {
  inTurn,
  mapKeyframes,
  moving,
  pointBetween,
  pointInFigure,
  spotBetween,
  subtract,
  turnedSpot,
  withNearestTurn,
  type Glide,
  type Keyframes,
  type Point,
  type Spot,
} from './spots.ts';

/** An upper arm or a forearm: how large the figure shows it, and where in its own pixels the joints at its ends are. */
interface Bone {
  readonly look: ClipSymbol;
  readonly scale: Point;
  readonly reg: Point;
  /** Its skew at a turn of 0: [0, 180] for a bone seen mirrored. */
  readonly skew?: Point;
  readonly from: Point;
  readonly to: Point;
}

/** How a hand in a certain pose sits at the end of the forearm. */
export interface Wrist {
  readonly scale: Point;
  readonly reg: Point;
  /** Its skew at a turn of 0: [0, 180] for a hand seen mirrored. */
  readonly skew?: Point;
  /** Its turn relative to the direction of the forearm, and how far it is shifted along that. */
  readonly turn: number;
  readonly offset?: number;
}

export interface ArmBuild<H extends string> {
  readonly upper: Bone;
  readonly forearm: Bone;
  readonly wrist: (hand: H) => Wrist;
  /** How it hangs unless a pose says otherwise. */
  readonly atRest: Arm;
  readonly handAtRest: H;
  /** The figure faces left: its elbow is below the line to a hand on the left. */
  readonly facesLeft?: boolean;
}

/** Where a hand is to be. */
export interface Reach<H extends string> {
  readonly wrist: Point;
  readonly hand?: H;
  /**
   * The elbow is above the line to a hand on the right, instead of below it. For a hand on the left it is the other way round.
   * If the figure faces left, left and right are swapped.
   */
  readonly elbowUp?: boolean;
  /** The hand's turn against its forearm, in addition to the one that belongs to its pose. */
  readonly bend?: number;
  /** The hand's turn within the figure, whichever way the forearm points. */
  readonly turn?: number;
  /** The scale of the hand. */
  readonly handSize?: number;
  /** The scale of the arm's length, and of the forearm's alone: less than 1 if it points towards us or away. */
  readonly length?: number;
  readonly forearmLength?: number;
}

export type Arm = readonly [upper: Spot, forearm: Spot, hand: Spot];

export const wristAtRest = ({ atRest: [, , { x, y }] }: { readonly atRest: Arm }): Point => [x, y];

const radians = Math.PI / 180;
const length = ([x, y]: Point): number => Math.hypot(x, y);
const direction = ([x, y]: Point): number => Math.atan2(y, x) / radians;

/** The bone with the joint `from` at a point, turned so that it points in the direction `angle`. */
function placedBone({ scale, skew = [0, 0], reg, from, to }: Bone, stretch: Point, at: Point, angle: number): Spot {
  const flat: Spot = { x: 0, y: 0, scale: [scale[0] * stretch[0], scale[1] * stretch[1]], skew, reg };
  const turned = turnedSpot(flat, angle - direction(subtract(pointInFigure(flat, to), pointInFigure(flat, from))));
  const [x, y] = subtract(at, pointInFigure(turned, from));
  return { ...turned, x, y };
}

/** How long a bone is in the figure when its length is multiplied by `stretch`. */
function boneLength({ scale, skew = [0, 0], reg, from, to }: Bone, stretch: number): number {
  const flat: Spot = { x: 0, y: 0, scale: [scale[0], scale[1] * stretch], skew, reg };
  return length(subtract(pointInFigure(flat, to), pointInFigure(flat, from)));
}

export function reachingArm<H extends string>(
  { upper, forearm, wrist: wristOf }: Pick<ArmBuild<H>, 'upper' | 'forearm' | 'wrist'>,
  shoulder: Point,
  { wrist, elbowUp, bend = 0, turn, handSize = 1, length: lengthScale = 1, forearmLength = 1 }: Reach<H>,
  hand: H,
): Arm {
  const distance = length(subtract(wrist, shoulder));
  // If the hand is out of reach, the arm is stretched by what is missing
  const stretch = Math.max(lengthScale, distance / (boneLength(upper, 1) + boneLength(forearm, forearmLength)) + 0.0005);
  const [a, b] = [boneLength(upper, 1) * stretch, boneLength(forearm, forearmLength * stretch)];
  const reach = Math.min(a + b - 0.01, Math.max(Math.abs(a - b) + 0.01, distance));
  const shoulderAngle = Math.acos((a * a + reach * reach - b * b) / (2 * a * reach)) / radians;

  const upperAt = placedBone(
    upper,
    [stretch, stretch],
    shoulder,
    direction(subtract(wrist, shoulder)) + (elbowUp ? -shoulderAngle : shoulderAngle),
  );
  const elbow = pointInFigure(upperAt, upper.to);
  const angle = direction(subtract(wrist, elbow));
  const { turn: wristTurn, offset = 0, skew = [0, 0], scale, reg } = wristOf(hand);
  const handAt = {
    x: wrist[0] + offset * Math.cos(angle * radians),
    y: wrist[1] + offset * Math.sin(angle * radians),
    scale: [scale[0] * handSize, scale[1] * handSize] as const,
    reg,
    skew,
  };
  return [
    upperAt,
    placedBone(forearm, [1, forearmLength * stretch], elbow, angle),
    turnedSpot(handAt, turn ?? angle + wristTurn + bend),
  ];
}

/** The arm at a shoulder: reaching for something, or at rest. */
function armAt<H extends string>(build: ArmBuild<H>, shoulder: Point, reach?: Reach<H>): Arm {
  if (reach) {
    const { hand = build.handAtRest, elbowUp = false } = reach;
    return reachingArm(build, shoulder, { ...reach, elbowUp: elbowUp !== (build.facesLeft ?? false) }, hand);
  }
  const [{ x, y }] = build.atRest;
  return build.atRest.map((at) => ({ ...at, x: at.x + shoulder[0] - x, y: at.y + shoulder[1] - y })) as unknown as Arm;
}

function turnedBy(degrees: number, [x, y]: Point): Point {
  const [cos, sin] = [Math.cos(degrees * radians), Math.sin(degrees * radians)];
  return [x * cos - y * sin, x * sin + y * cos];
}

/**
 * A part between two poses, attached to the end of a bone. If a pose leaves a gap at the joint, the gap turns with the bone and
 * changes evenly.
 */
function attachedBetween(
  a: Spot,
  b: Spot,
  t: number,
  joint: (at: Spot) => Point,
  bones: readonly [Spot, Spot, Spot],
  end: Point,
): Spot {
  const at = spotBetween(a, b, t);
  const [gapOfA, gapOfB] = [a, b].map((part, i) =>
    turnedBy(-bones[i]!.skew[0], subtract(joint(part), pointInFigure(bones[i]!, end))),
  ) as [Point, Point];
  const gap = turnedBy(bones[2].skew[0], pointBetween(gapOfA, gapOfB, t));
  const off = subtract(joint(at), pointInFigure(bones[2], end));
  return { ...at, x: at.x - off[0] + gap[0], y: at.y - off[1] + gap[1] };
}

/** The arm between two poses: each part turns evenly, and begins where the one above it ends. */
function armBetween({ upper, forearm }: Pick<ArmBuild<never>, 'upper' | 'forearm'>, a: Arm, b: Arm, t: number): Arm {
  const upperAt = spotBetween(a[0], b[0], t);
  const forearmAt = attachedBetween(a[1], b[1], t, (at) => pointInFigure(at, forearm.from), [a[0], b[0], upperAt], upper.to);
  return [upperAt, forearmAt, attachedBetween(a[2], b[2], t, ({ x, y }) => [x, y], [a[1], b[1], forearmAt], forearm.to)];
}

/** Degrees that a part of an arm may turn in one step before a gap at its joints would be visible. */
const maxTurn = 15;

/** Adds steps between an arm's poses, as many as its joints need. */
function swinging(build: Pick<ArmBuild<never>, 'upper' | 'forearm'>, poses: Keyframes<Arm>): Keyframes<Arm> {
  const steps: [number, Arm, Pace][] = [];
  for (const [frame, pose, pace = even] of poses) {
    const [from, before] = last(steps) ?? [frame, pose];
    const next = pose.map((at, i) => withNearestTurn(before[i]!, at)) as unknown as Arm;
    const widest = Math.max(...next.map((at, i) => Math.abs(at.skew[0] - before[i]!.skew[0])));
    const count = Math.min(frame - from, Math.ceil(widest / maxTurn));
    let elapsed = 0;
    for (let i = 1; i < count; i++) {
      const at = from + Math.round(((frame - from) * i) / count);
      const time = (at - from) / (frame - from);
      steps.push([at, armBetween(build, before, next, progressAt(pace, time)), paceWithin(pace, elapsed, time)]);
      elapsed = time;
    }
    steps.push([frame, next, paceWithin(pace, elapsed, 1)]);
  }
  return steps;
}

/**
 * The picture of a hand changes when its pose is reached. Until then the old hand keeps its place on the forearm: on the way to
 * the place of the next one it would come off, and shrink to a splinter if that one is mirrored.
 */
function keepingHands(
  build: Pick<ArmBuild<never>, 'upper' | 'forearm'>,
  poses: Keyframes<Arm>,
  hands: Keyframes<unknown>,
): Keyframes<Arm> {
  return poses.flatMap(([frame, arm, pace = even], i) => {
    const [from, before] = poses[i - 1] ?? [frame, arm];
    if (frame - from < 2 || hands[i]![1] === hands[i - 1]![1]) return [[frame, arm, pace]];
    const [upper, forearm, next] = arm.map((at, part) => withNearestTurn(before[part]!, at)) as unknown as Arm;
    const hand = before[2];
    const turned = forearm.skew[0] - before[1].skew[0];
    const [x, y] = turnedBy(turned, subtract([hand.x, hand.y], pointInFigure(before[1], build.forearm.to)));
    const end = pointInFigure(forearm, build.forearm.to);
    const isMirrored = Math.cos((next.skew[1] - next.skew[0] - hand.skew[1] + hand.skew[0]) * radians) < 0;
    const kept = turnedSpot({ ...hand, x: end[0] + x, y: end[1] + y }, isMirrored ? turned : next.skew[0] - hand.skew[0]);
    const time = (frame - 1 - from) / (frame - from);
    return [
      [frame - 1, armBetween(build, before, [upper, forearm, kept], progressAt(pace, time)), paceWithin(pace, 0, time)],
      [frame, arm, paceWithin(pace, time, 1)],
    ];
  });
}

export interface ArmParts {
  readonly hand: Part;
  readonly forearm: Part;
  readonly upperArm: Part;
  /** The three of them, from the top down. */
  readonly all: readonly Part[];
  /** Lets a thing go along with the hand. */
  carries<N extends string>(thing: Part<N>): Part<N>;
}

export function armParts<H extends string>(
  side: string,
  build: ArmBuild<H>,
  look: (hand: H) => Part,
  poses: Keyframes<readonly [shoulder: Point, reach?: Reach<H>]>,
): ArmParts {
  return movingArm(
    side,
    build,
    mapKeyframes(poses, ([shoulder, reach]) => armAt(build, shoulder, reach)),
    mapKeyframes(poses, ([, reach]) => reach?.hand ?? build.handAtRest),
    look,
    build.forearm.look.atFrame(0),
    build.upper.look.atFrame(0),
  );
}

export function movingArm<H extends string>(
  side: string,
  build: ArmBuild<H>,
  poses: Keyframes<Arm>,
  hands: Keyframes<H>,
  look: (hand: H) => Part,
  forearm: Part,
  upperArm: Part,
): ArmParts {
  const steps = swinging(build, poses);
  const glide = (part: 0 | 1 | 2): Glide => mapKeyframes(steps, (arm) => arm[part]);
  const changes = hands.some(([, hand]) => hand !== hands[0]![1]);
  // This is only for the hand itself: what she holds glides on from one hand's place to the next
  const own = changes ? swinging(build, keepingHands(build, poses, hands)) : steps;
  const lower = `lower ${side} arm`;
  const hand = moving(inTurn(hands, look), mapKeyframes(own, ([, , at]) => at)).ofLimb(lower); // prettier-ignore
  moving(forearm, glide(1)).ofLimb(lower, build.forearm.from);
  moving(upperArm, glide(0)).ofLimb(`upper ${side} arm`);
  const carries: ArmParts['carries'] = (thing) => carried(thing, glide(2), poses).ofLimb(lower);
  return { hand, forearm, upperArm, all: [hand, forearm, upperArm], carries };
}

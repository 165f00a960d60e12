/** What all of Mom's figures have in common: how poses that are told by frame become the moves of her parts. */
import { role, type Part, type Place } from '../../stage/index.ts';
import { field } from '../../stage/pose.ts';
import {
  armAt,
  armBetween,
  pointOf,
  spot,
  spotBetween,
  theShortWay,
  type Arm,
  type ArmBuild,
  type Point,
  type Reach,
  type Spot,
} from './arm.ts';

/** By frame, from 0 on. */
export type Turns<T> = Readonly<Record<number, T>>;
export type Told<T> = readonly (readonly [frame: number, what: T])[];
export type Track = Told<Spot>;

export const told = <T>(turns: Turns<T>): Told<T> => Object.entries(turns).map(([frame, what]) => [Number(frame), what]);

/** Moves a part from spot to spot. */
export function moving<N extends string>(part: Part<N>, track: Track): Part<N> {
  const [[, first], ...rest] = track as [Track[number], ...Track];
  part.at(first);
  // One that stands still has one spot: there are many of those
  if (rest.some(([, at]) => JSON.stringify(at) !== JSON.stringify(first))) for (const [frame, at] of rest) part.to(frame, at);
  return part;
}

/** The looks of a part in turn; what stays the same is told once. */
function inTurn<T extends string>(turns: Told<T>, look: (what: T) => Part): Part {
  const changes = turns.filter(([, what], i) => i === 0 || what !== turns[i - 1]![1]);
  return role(Object.fromEntries(changes.map(([frame, what], i) => [i === 0 ? 0 : frame, look(what)])));
}

/** Degrees that a part of an arm may turn before its joints would open visibly. */
const arc = 15;

/** All steps on an arm's way, as many as its joints need. */
export function swinging(build: Pick<ArmBuild<never>, 'upper' | 'forearm'>, poses: Told<Arm>): Told<Arm> {
  const steps: [number, Arm][] = [];
  for (const [frame, pose] of poses) {
    const [from, last] = steps.at(-1) ?? [frame, pose];
    const next = pose.map((at, i) => theShortWay(last[i]!, at)) as unknown as Arm;
    const widest = Math.max(...next.map((at, i) => Math.abs(at.skew[0] - last[i]!.skew[0])));
    const count = Math.min(frame - from, Math.ceil(widest / arc));
    for (let i = 1; i < count; i++) {
      const at = from + Math.round(((frame - from) * i) / count);
      steps.push([at, armBetween(build, last, next, (at - from) / (frame - from))]);
    }
    steps.push([frame, next]);
  }
  return steps;
}

export interface ArmParts {
  readonly hand: Part;
  readonly forearm: Part;
  readonly upperArm: Part;
  /** The three of them, from the top down. */
  readonly all: readonly Part[];
  /** Lets a thing go wherever the hand goes, from its place in the first frame that shows it. One that moves by itself is left alone. */
  carries<N extends string>(thing: Part<N>): Part<N>;
}

export function armParts<H extends string>(
  build: ArmBuild<H>,
  look: (hand: H) => Part,
  poses: readonly (readonly [frame: number, reach: Reach<H> | undefined, shoulder: Point])[],
): ArmParts {
  const steps = swinging(
    build,
    poses.map(([frame, reach, shoulder]) => [frame, armAt(build, shoulder, reach)]),
  );
  const track = (part: 0 | 1 | 2): Track => steps.map(([frame, arm]) => [frame, arm[part]]);
  const hands = poses.map(([frame, reach]) => [frame, reach?.hand ?? build.handAtRest] as const);
  const hand = moving(inTurn(hands, look), track(2));
  const forearm = moving(build.forearm.look.held(0), track(1));
  const upperArm = moving(build.upper.look.held(0), track(0));
  return { hand, forearm, upperArm, all: [hand, forearm, upperArm], carries: (thing) => carried(thing, track(2)) };
}

/** A body that leans and stretches while its feet stay where they are. */
export function leaning(upright: Spot, height: number, { lean = 0, tall = 1 }: { lean?: number; tall?: number }): Spot {
  const top = pointOf({ ...spot({}), scale: [1, tall], skew: [lean, 0] }, [0, -height]);
  const { x, y, scale } = upright;
  return { ...upright, x: x + top[0], y: y + height + top[1], scale: [scale[0], scale[1] * tall], skew: [lean, 0] };
}

function spotAt(track: Track, frame: number): Spot {
  const next = track.findIndex(([at]) => at > frame);
  if (next <= 0) return track.at(next)![1];
  const [[from, a], [to, b]] = [track[next - 1]!, track[next]!];
  return spotBetween(a, b, (frame - from) / (to - from));
}

export function carried<N extends string>(thing: Part<N>, hand: Track): Part<N> {
  if (thing.keys.length > 1) return thing;
  const pose = thing.keys[0]!.pose;
  const since = thing.spans?.[0]![0] ?? 0;
  const grip = spotAt(hand, since);
  const offset: Point = [pose[field.x]! - grip.x, pose[field.y]! - grip.y];
  const placeIn = (at: Spot): Place => {
    const turn = at.skew[0] - grip.skew[0];
    const [x, y] = pointOf(spot({ x: at.x, y: at.y, turn }), offset);
    return { x, y, skew: [pose[field.skewX]! + turn, pose[field.skewY]! + turn] };
  };
  const ahead = hand.filter(([frame]) => frame > since);
  if (ahead.some(([, at]) => at.x !== grip.x || at.y !== grip.y || at.skew[0] !== grip.skew[0]))
    for (const [frame, at] of [[since, grip] as const, ...ahead]) if (frame > 0) thing.to(frame, placeIn(at));
  return thing;
}

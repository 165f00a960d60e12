/** What somebody carries: it goes wherever the hand goes. */
import { even, group, last, paceWithin, progressAt, type Part } from '../stage/index.ts';
import type { Keyframe } from '../stage/part.ts';
import { field, type Pose } from '../stage/pose.ts';
import { pointInFigure, spot, spotBetween, subtract, type Glide, type Keyframes, type Point, type Spot } from './spots.ts';

/** Adds a spot to a glide at a frame, without changing its course. */
function withSpotAt(frame: number, glide: Glide): Glide {
  const next = glide.findIndex(([at]) => at >= frame);
  if (next < 0) return [...glide, [frame, last(glide)![1]]];
  const [to, there, pace = even] = glide[next]!;
  if (to === frame) return glide;
  const [from, here] = glide[next - 1]!;
  const time = (frame - from) / (to - from);
  const spot = spotBetween(here, there, progressAt(pace, time));
  const pieces: Glide = [[frame, spot, paceWithin(pace, 0, time)], [to, there, paceWithin(pace, time, 1)]]; // prettier-ignore
  return [...glide.slice(0, next), ...pieces, ...glide.slice(next + 1)];
}

/** Converts a place in the figure to one relative to the hand, or back. */
function converted(pose: Pose, { x, y, skew: [turn] }: Spot, into: 'hand' | 'figure'): Pose {
  const there = pose.slice();
  const by = into === 'figure' ? turn : -turn;
  const from: Point = into === 'figure' ? [0, 0] : [x, y];
  const to = into === 'figure' ? { x, y } : {};
  [there[field.x], there[field.y]] = pointInFigure(spot({ ...to, turn: by }), subtract([pose[field.x]!, pose[field.y]!], from));
  there[field.skewX]! += by;
  there[field.skewY]! += by;
  return there;
}

/**
 * Lets a thing go wherever the hand goes, starting from its place in the first frame that shows it. If it has further places, it
 * is there in their frames; on the way it turns and slides within the hand, at the pace at which the figure changes poses.
 */
export function carried<N extends string>(thing: Part<N>, hand: Glide, poses: Keyframes<unknown>): Part<N> {
  const firstFrame = thing.spans?.[0]![0] ?? 0;
  const [first, ...more] = thing.keyframes as [Keyframe, ...Keyframe[]];
  const places = [{ ...first, frame: firstFrame }, ...more.filter(({ frame }) => frame > firstFrame)];
  const steps = places.reduce((glide, { frame }) => withSpotAt(frame, glide), hand).filter(([frame]) => frame >= firstFrame);
  const spots = new Map(steps.map(([frame, at]) => [frame, at]));
  const inHand = places.map((place) => converted(place.pose, spots.get(place.frame)!, 'hand'));

  const keyframes = steps.map(([frame, at, pace = even]): Keyframe => {
    const i = places.filter((place) => place.frame <= frame).length - 1;
    const [here, next] = [places[i]!, places[i + 1]];
    let pose = inHand[i]!;
    if (next?.isTweened && frame > here.frame) {
      const asPosed = poses.find(([to], k) => to === next.frame && poses[k - 1]?.[0] === here.frame)?.[2];
      const progress = progressAt(asPosed ?? even, (frame - here.frame) / (next.frame - here.frame));
      pose = pose.map((value, k) => value + (inHand[i + 1]![k]! - value) * progress);
    }
    return { frame, pose: converted(pose, at, 'figure'), isTweened: frame !== here.frame || here.isTweened, pace };
  });
  const moves = keyframes.some(({ pose }) => pose.some((value, k) => Math.abs(value - keyframes[0]!.pose[k]!) > 1e-9));
  thing.keyframes = moves ? keyframes : [first];
  return thing.brought();
}

/** A thing that fades out between two frames, however the hand that holds it moves meanwhile. */
export const fading = (thing: Part, from: number, to: number): Part =>
  group({ frames: to + 1, layers: [thing.stayUntil(from).to(to, { alpha: 0 })] }).inStepOnce();

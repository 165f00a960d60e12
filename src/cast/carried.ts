/** What somebody carries: it goes wherever the hand goes. */
import { covered, even, group, last, paceWithin, type Part } from '../stage/index.ts';
import type { Key } from '../stage/part.ts';
import { field, type Pose } from '../stage/pose.ts';
import { less, pointOf, spot, spotBetween, type Glide, type Point, type Spot, type Told } from './spots.ts';

/** Adds a spot to a glide at a frame, without changing its course. */
function withSpotAt(frame: number, glide: Glide): Glide {
  const next = glide.findIndex(([at]) => at >= frame);
  if (next < 0) return [...glide, [frame, last(glide)![1]]];
  const [to, there, pace = even] = glide[next]!;
  if (to === frame) return glide;
  const [from, here] = glide[next - 1]!;
  const gone = (frame - from) / (to - from);
  const spot = spotBetween(here, there, covered(pace, gone));
  const pieces: Glide = [[frame, spot, paceWithin(pace, 0, gone)], [to, there, paceWithin(pace, gone, 1)]]; // prettier-ignore
  return [...glide.slice(0, next), ...pieces, ...glide.slice(next + 1)];
}

/** Converts a place in the figure to one relative to the hand, or back. */
function inHand(pose: Pose, { x, y, skew: [turn] }: Spot, way: 'seen' | 'back'): Pose {
  const there = pose.slice();
  const by = way === 'back' ? turn : -turn;
  const from: Point = way === 'back' ? [0, 0] : [x, y];
  const to = way === 'back' ? { x, y } : {};
  [there[field.x], there[field.y]] = pointOf(spot({ ...to, turn: by }), less([pose[field.x]!, pose[field.y]!], from));
  there[field.skewX]! += by;
  there[field.skewY]! += by;
  return there;
}

/**
 * Lets a thing go wherever the hand goes, starting from its place in the first frame that shows it. If it has further places, it
 * is there in their frames; on the way it turns and slides within the hand, at the pace at which the figure changes poses.
 */
export function carried<N extends string>(thing: Part<N>, hand: Glide, poses: Told<unknown>): Part<N> {
  const since = thing.spans?.[0]![0] ?? 0;
  const [first, ...more] = thing.keys as [Key, ...Key[]];
  const places = [{ ...first, frame: since }, ...more.filter(({ frame }) => frame > since)];
  const way = places.reduce((glide, { frame }) => withSpotAt(frame, glide), hand).filter(([frame]) => frame >= since);
  const spots = new Map(way.map(([frame, at]) => [frame, at]));
  const seen = places.map((place) => inHand(place.pose, spots.get(place.frame)!, 'seen'));

  const keys = way.map(([frame, at, pace = even]): Key => {
    const i = places.filter((place) => place.frame <= frame).length - 1;
    const [here, next] = [places[i]!, places[i + 1]];
    let pose = seen[i]!;
    if (next?.moves && frame > here.frame) {
      const asPosed = poses.find(([to], k) => to === next.frame && poses[k - 1]?.[0] === here.frame)?.[2];
      const gone = covered(asPosed ?? even, (frame - here.frame) / (next.frame - here.frame));
      pose = pose.map((value, k) => value + (seen[i + 1]![k]! - value) * gone);
    }
    return { frame, pose: inHand(pose, at, 'back'), moves: frame !== here.frame || here.moves, pace };
  });
  const moves = keys.some(({ pose }) => pose.some((value, k) => Math.abs(value - keys[0]!.pose[k]!) > 1e-9));
  thing.keys = moves ? keys : [first];
  return thing.brought();
}

/** A thing that fades out between two frames, however the hand that holds it moves meanwhile. */
export const fading = (thing: Part, from: number, to: number): Part =>
  group({ frames: to + 1, layers: [thing.rest(from).to(to, { alpha: 0 })] }).inStepOnce();

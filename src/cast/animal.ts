/**
 * An animal on four legs, put together: its head turns about the neck, and head, tail and hips go along with the body.
 * A pose tells only what differs from how the animal stands at rest.
 */
import { less, pointOf, spot, turnedSpot, type Point, type Spot } from './spots.ts';

/** How a part differs from rest: moved, turned about its joint, and drawn so many times as wide and as high. */
export interface Shift {
  readonly by?: Point;
  readonly turn?: number;
  readonly scale?: Point;
}

/** What stands on the ground, and how far below its joint or middle that is. */
interface Standing {
  readonly at: Spot;
  readonly ground: number;
}

export interface Animal<H extends string, T extends string, L extends string> {
  readonly body: Standing;
  readonly neck: Point;
  readonly head: Readonly<Record<H, Spot>>;
  readonly tail: Readonly<Record<T, Spot>>;
  readonly legs: Readonly<Record<L, Standing>>;
}

/** A number is the height of what stays on the ground: 1 at rest, less as it crouches. */
export type AnimalPose<H extends string, T extends string, L extends string> = {
  readonly body?: Shift | number;
  readonly head?: Shift;
} & { readonly [part in H | T]?: Shift } & { readonly [leg in L]?: Shift | number };

const shifted = (at: Spot, { by: [x, y] = [0, 0], turn = 0, scale: [across, down] = [1, 1] }: Shift = {}): Spot =>
  turnedSpot({ ...at, x: at.x + x, y: at.y + y, scale: [at.scale[0] * across, at.scale[1] * down] }, turn);

const standing = ({ at, ground }: Standing, told: Shift | number = 1): Spot =>
  shifted(at, typeof told === 'number' ? { scale: [1, told], by: [0, (1 - told) * ground * at.scale[1]] } : told);

export function animalAt<H extends string, T extends string, L extends string>(
  { body, neck, head, tail, legs }: Animal<H, T, L>,
  pose: AnimalPose<H, T, L>,
): Readonly<Record<H | T | L | 'body', Spot>> {
  const told = pose as Readonly<Record<string, Shift | number | undefined>>;
  const bodyAt = standing(body, pose.body);
  /** How far the body has taken a point along. */
  const taken = (point: Point): Point => less(pointOf(bodyAt, less(point, [body.at.x, body.at.y])), point);
  const along = (at: Spot): Spot => shifted(at, { by: taken([at.x, at.y]) });

  const neckAt = spot({ x: neck[0], y: neck[1] });
  const headAt = shifted(shifted(neckAt, { by: taken(neck) }), pose.head);
  const { turn = 0, scale } = pose.head ?? {};

  const each = <K extends string, V>(parts: Readonly<Record<K, V>>, place: (part: V, told: Shift | number | undefined) => Spot) =>
    Object.fromEntries(Object.entries<V>(parts).map(([name, part]) => [name, place(part, told[name])])) as Record<K, Spot>;
  return {
    body: bodyAt,
    ...each(head, (at, more) => {
      const [x, y] = pointOf(headAt, less([at.x, at.y], neck));
      return shifted({ ...shifted(at, { turn, scale }), x, y }, more as Shift);
    }),
    ...each(tail, (at, more) => shifted(along(at), more as Shift)),
    ...each(legs, (leg, more) => (typeof more === 'object' ? shifted(along(leg.at), more) : standing(leg, more))),
  };
}

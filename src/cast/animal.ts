/**
 * Puts a four-legged animal together: its head turns about the neck, and head, tail and hips go along with the body. A pose
 * defines only what differs from how the animal stands at rest.
 */
import { pointInFigure, spot, subtract, turnedSpot, type Point, type Spot } from './spots.ts';

/** How a part differs from rest: moved, turned about its joint, and scaled in width and height. */
interface Shift {
  readonly by?: Point;
  readonly turn?: number;
  readonly scale?: Point;
}

/** A part that stands on the ground, and how far below its joint or middle that is. */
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

/** With its paw on the ground: the scale of a leg's height, or of width and height. Off the ground: how the leg has moved. */
type Leg = number | Point | Shift;

export type AnimalPose<H extends string, T extends string, L extends string> = {
  /** A number scales its height while it stays on the ground. */
  readonly body?: number | Shift;
  readonly head?: Shift;
} & {
  /** A pair scales a part of the head in width and height, whatever the scale of the head is. */
  readonly [part in H]?: Point | Shift;
} & { readonly [part in T]?: Shift } & { readonly [leg in L]?: Leg };

const isSize = (value: Leg | undefined): value is Point => Array.isArray(value);

const shifted = (at: Spot, { by: [x, y] = [0, 0], turn = 0, scale: [across, down] = [1, 1] }: Shift = {}): Spot =>
  turnedSpot({ ...at, x: at.x + x, y: at.y + y, scale: [at.scale[0] * across, at.scale[1] * down] }, turn);

const onGround = ({ at, ground }: Standing, pose: Leg = 1): Spot => {
  if (typeof pose === 'object' && !isSize(pose)) return shifted(at, pose);
  const [across, down] = typeof pose === 'number' ? [1, pose] : pose;
  return shifted(at, { scale: [across, down], by: [0, (1 - down) * ground * at.scale[1]] });
};

export function animalAt<H extends string, T extends string, L extends string>(
  { body, neck, head, tail, legs }: Animal<H, T, L>,
  pose: AnimalPose<H, T, L>,
): Readonly<Record<H | T | L | 'body', Spot>> {
  const partPoses = pose as Readonly<Record<string, Leg | undefined>>;
  const bodyAt = onGround(body, pose.body);
  /** A part that the body takes along. */
  const onBody = (at: Spot): Spot => {
    const [x, y] = pointInFigure(bodyAt, subtract([at.x, at.y], [body.at.x, body.at.y]));
    return { ...at, x, y };
  };
  const headAt = shifted(onBody(spot({ x: neck[0], y: neck[1] })), pose.head);
  const { turn = 0, scale } = pose.head ?? {};

  const placeAll = <K extends string, V>(parts: Readonly<Record<K, V>>, place: (part: V, pose: Leg | undefined) => Spot) =>
    Object.fromEntries(Object.entries<V>(parts).map(([name, part]) => [name, place(part, partPoses[name])])) as Record<K, Spot>;
  return {
    body: bodyAt,
    ...placeAll(head, (at, own) => {
      const [x, y] = pointInFigure(headAt, subtract([at.x, at.y], neck));
      const onHead = { ...shifted(at, { turn, scale: isSize(own) ? own : scale }), x, y };
      return isSize(own) ? onHead : shifted(onHead, own as Shift);
    }),
    ...placeAll(tail, (at, own) => shifted(onBody(at), own as Shift)),
    ...placeAll(legs, (leg, own) =>
      typeof own === 'object' && !isSize(own) ? shifted(onBody(leg.at), own) : onGround(leg, own),
    ),
  };
}

/** Whoever does something with her hands does it with her whole body. */
import { last } from '../stage/index.ts';
import { less, type Point, type Turns } from './spots.ts';

interface Handling {
  readonly near?: object;
  readonly far?: object;
}

/** What a pose can say about her body. Clips that use any of it are left as they are. */
const toldOfBody = ['lean', 'tall', 'headBy', 'faceBy', 'bodyBy', 'nearUp', 'farUp'];

/**
 * She leans by this many degrees at most, by half of it when her hands have gone this many pixels, and gets shorter by this share
 * at most.
 */
const [leans, halfWay, bends] = [3.6, 26, 0.03];
const share = (way: number): number => way / (Math.abs(way) + halfWay);

/** With a hand closer to her neck than this, in pixels, she eats or holds her chin, and her face has to wait for it. */
const close = 45;

/** Where her wrists and her neck are in her calm stance. */
interface Calm {
  readonly near: Point;
  readonly far: Point;
  readonly neck: Point;
}

/**
 * She leans to where her hands go, and bends down after them. The first and the last pose stay as they are, so that the next clip
 * can go on from there: what counts is how far her hands are off the straight way between these two.
 */
export function withBody<P extends Handling>(poses: Turns<P>, calm: Calm): Turns<P> {
  const told = Object.entries(poses).map(([frame, pose]) => [Number(frame), pose] as const);
  if (told.length < 3 || told.some(([, pose]) => toldOfBody.some((word) => word in pose))) return poses;
  const [[begins, first], [ends, end]] = [told[0]!, last(told)!];
  const wrist = (pose: P, side: 'near' | 'far') => (pose[side] as { wrist?: Point } | undefined)?.wrist ?? calm[side];
  const isAtFace = (pose: P) =>
    (['near', 'far'] as const).some((side) => Math.hypot(...less(wrist(pose, side), calm.neck)) < close);

  return Object.fromEntries(
    told.map(([frame, pose]) => {
      if (isAtFace(pose)) return [frame, pose];
      const gone = (frame - begins) / (ends - begins);
      const off = (side: 'near' | 'far', axis: 0 | 1) => {
        const [here, from, to] = [pose, first, end].map((pose) => wrist(pose, side)) as [Point, Point, Point];
        return here[axis] - from[axis] * (1 - gone) - to[axis] * gone;
      };
      const [aside, down] = ([0, 1] as const).map((axis) => share(off('near', axis) + off('far', axis))) as [number, number];
      return [frame, { ...pose, lean: leans * aside, tall: 1 - bends * Math.max(0, down) }];
    }),
  );
}

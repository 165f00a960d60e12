/** Whoever does something with her hands does it with her whole body. */
import { last } from '../stage/index.ts';
import { subtract, type ByFrame, type Point } from './spots.ts';

interface HandPose {
  readonly near?: object;
  readonly far?: object;
}

/** What a pose can say about her body. Clips that use any of it are left as they are. */
const bodyKeys = ['lean', 'tall', 'headBy', 'faceBy', 'bodyBy', 'nearUp', 'farUp'];

/**
 * She leans by this many degrees at most, by half of it when her hands have gone this many pixels, and gets shorter by this share
 * at most.
 */
const [maxLean, halfWay, maxBend] = [3.6, 26, 0.03];
const shareOfMax = (distance: number): number => distance / (Math.abs(distance) + halfWay);

/** With a hand closer to her neck than this, in pixels, she eats or holds her chin, and her face has to wait for it. */
const faceDistance = 45;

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
export function withBodyMotion<P extends HandPose>(poses: ByFrame<P>, calm: Calm): ByFrame<P> {
  const keyframes = Object.entries(poses).map(([frame, pose]) => [Number(frame), pose] as const);
  if (keyframes.length < 3 || keyframes.some(([, pose]) => bodyKeys.some((key) => key in pose))) return poses;
  const [[firstFrame, firstPose], [lastFrame, lastPose]] = [keyframes[0]!, last(keyframes)!];
  const wrist = (pose: P, side: 'near' | 'far') => (pose[side] as { wrist?: Point } | undefined)?.wrist ?? calm[side];
  const isAtFace = (pose: P) =>
    (['near', 'far'] as const).some((side) => Math.hypot(...subtract(wrist(pose, side), calm.neck)) < faceDistance);

  return Object.fromEntries(
    keyframes.map(([frame, pose]) => {
      if (isAtFace(pose)) return [frame, pose];
      const progress = (frame - firstFrame) / (lastFrame - firstFrame);
      const off = (side: 'near' | 'far', axis: 0 | 1) => {
        const [here, from, to] = [pose, firstPose, lastPose].map((pose) => wrist(pose, side)) as [Point, Point, Point];
        return here[axis] - from[axis] * (1 - progress) - to[axis] * progress;
      };
      const [aside, down] = ([0, 1] as const).map((axis) => shareOfMax(off('near', axis) + off('far', axis))) as [number, number];
      return [frame, { ...pose, lean: maxLean * aside, tall: 1 - maxBend * Math.max(0, down) }];
    }),
  );
}

/** Whoever speaks also nods: at each word that matters, as her lips open for it. */
import type { ByFrame } from './spots.ts';

/** By how many degrees her head turns, and how far she looks down. */
type Nod = readonly [turn: number, nod: number];

/** The nods of one round of her lips, and how many frames it takes before they start over. */
export interface NodLoop {
  readonly frames: number;
  readonly nods: ByFrame<Nod>;
}

export interface HeadPose {
  readonly head?: number;
  readonly nod?: number;
}

/** Frames for which a pose is held before the first word, and after the last. */
const pause = 3;

/** Adds nods to poses that are held while her lips move. */
export function withNods<P extends HeadPose>(
  poses: ByFrame<P>,
  [from, to]: readonly [from: number, to: number],
  { frames, nods }: NodLoop,
): ByFrame<P> {
  const keyframes = Object.entries(poses).map(([frame, pose]) => [Number(frame), pose] as const);
  const nodding = keyframes.flatMap(([since, pose], i) => {
    const [until, next] = keyframes[i + 1] ?? [since, pose];
    if (JSON.stringify(next) !== JSON.stringify(pose)) return [];
    const nodPoses: [number, P][] = [];
    for (let round = from; round < to; round += frames)
      for (const [at, [turn, nod]] of Object.entries(nods)) {
        const frame = round + Number(at);
        if (frame <= since + pause || frame >= Math.min(until - pause, to)) continue;
        nodPoses.push([frame, { ...pose, head: (pose.head ?? 0) + turn, nod: (pose.nod ?? 0) + nod }]);
      }
    return nodPoses.length ? [[since + pause, pose] as const, ...nodPoses, [until - pause, pose] as const] : [];
  });
  return { ...poses, ...Object.fromEntries(nodding) };
}

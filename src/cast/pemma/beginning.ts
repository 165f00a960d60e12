/** How Pemma begins to think and to hold a thing. */
import { stop } from '../../game/scripts.ts';
import { group, type ClipSymbol } from '../../stage/index.ts';
import { beginWith } from '../beginning.ts';
import type { Layers } from '../layers.ts';
import type { Figure, Pemma, Pose } from './puppet.ts';

/** She thinks for this many ticks. Her hand comes to her chin, and leaves it at the end, at the peak of a breath. */
export function thinkingFor<Dress extends string>(ticks: number, figure: Figure<Dress>, thinks: ClipSymbol<string>): ClipSymbol {
  const { eyes, order, toPeak, pose, peak } = figure.breaths.think;
  const atChin: Pose = { ...pose, ...peak };
  const moving = (from: Pose, to: Pose) => figure({ eyes, poses: { 0: from, [toPeak]: to } }, order);
  const end = ticks - toPeak;
  return group({
    frames: ticks,
    layers: [
      beginWith(toPeak, moving({}, atChin), thinks).at({}).cut(end, { alpha: 0 }),
      group({ frames: toPeak + 1, layers: moving(atChin, {}) })
        .inStepOnce()
        .onFrames(end),
    ],
    scripts: { [ticks - 1]: stop },
  });
}

interface Holding extends Pick<Pose, 'near' | 'far'> {
  readonly order: (pemma: Pemma) => Layers<never>;
}

/** Frames until she has what she was given. The thing needs its place once more at that frame: `.to(framesToTake, place)`. */
export const framesToTake = 5;

/** She reaches for it. How she holds it is defined as for `waiting`. */
export const beginningToHold = <Dress extends string>(
  figure: Figure<Dress>,
  { order, ...pose }: Holding,
  holds: ClipSymbol<string>,
): ClipSymbol => beginWith(framesToTake, figure({ poses: { 0: {}, [framesToTake]: pose } }, order), holds);

/** What Pemma goes on doing, as thinking or holding a thing, she begins with her hands where they rest. */
import { stop } from '../../game/scripts.ts';
import { group, type ClipSymbol, type Part } from '../../stage/index.ts';
import type { Layers } from '../layers.ts';
import type { Figure, Pemma, Pose } from './puppet.ts';

/** `then` plays meanwhile, unseen: it ends as early as without it. */
const beginning = (frames: number, she: readonly Part[], then: ClipSymbol<string>): ClipSymbol =>
  group({
    frames: frames + 1,
    layers: [
      group({ frames: frames + 1, layers: she })
        .inStepOnce()
        .on(0, frames - 1),
      then.at({ alpha: 0 }).cut(frames, { alpha: 1 }),
    ],
    scripts: { [frames]: stop },
  });

/** Her hand is at her chin at the peak of her first breath. */
export function beginningToThink<Dress extends string>(figure: Figure<Dress>, thinks: ClipSymbol<string>): ClipSymbol {
  const { eyes, order, out, pose, peak } = figure.breaths.think;
  return beginning(out, figure({ eyes, poses: { 0: {}, [out]: { ...pose, ...peak } } }, order), thinks);
}

interface Holding extends Pick<Pose, 'near' | 'far'> {
  readonly order: (pemma: Pemma) => Layers<never>;
}

/** Frames after which she has what she was given: there it is told its place once more. */
export const takes = 5;

/** She reaches for it. It is told as for `waiting`. */
export const beginningToHold = <Dress extends string>(
  figure: Figure<Dress>,
  { order, ...pose }: Holding,
  holds: ClipSymbol<string>,
): ClipSymbol => beginning(takes, figure({ poses: { 0: {}, [takes]: pose } }, order), holds);

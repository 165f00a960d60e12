/** Pemma raises her hand to her chin as she begins to think. */
import { stop } from '../../game/scripts.ts';
import { group, type ClipSymbol } from '../../stage/index.ts';
import type { Figure } from './puppet.ts';

/** `thinks` plays meanwhile, unseen: it ends as early as without it. Her hand is there at the peak of her first breath. */
export function beginningToThink<Dress extends string>(figure: Figure<Dress>, thinks: ClipSymbol<string>): ClipSymbol {
  const { eyes, order, out, pose, peak } = figure.breaths.think;
  const frames = out + 1;
  const raising = group({ frames, layers: figure({ eyes, poses: { 0: {}, [out]: { ...pose, ...peak } } }, order) });
  return group({
    frames,
    layers: [raising.inStepOnce().on(0, out - 1), thinks.at({ alpha: 0 }).cut(out, { alpha: 1 })],
    scripts: { [out]: stop },
  });
}

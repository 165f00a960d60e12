/** What somebody goes on doing, as cooking or holding a thing, she begins with her hands where they rest. */
import { stop } from '../game/scripts.ts';
import { group, type ClipSymbol, type Part } from '../stage/index.ts';

/** `then` plays meanwhile, unseen: it ends as early as without it. */
export const beginning = (frames: number, she: readonly Part[], then: ClipSymbol<string>): ClipSymbol =>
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

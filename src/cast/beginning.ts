/** How something lasting begins, such as cooking or holding a thing: with her hands where they rest. */
import { stop } from '../game/scripts.ts';
import { group, type ClipSymbol, type Part } from '../stage/index.ts';

/** `then` already plays meanwhile, invisibly, so that it ends as early as it would without this. */
export const beginWith = (frames: number, parts: readonly Part[], then: ClipSymbol<string>): ClipSymbol =>
  group({
    frames: frames + 1,
    layers: [
      group({ frames: frames + 1, layers: parts })
        .inStepOnce()
        .onFrames(0, frames - 1),
      then.at({ alpha: 0 }).cut(frames, { alpha: 1 }),
    ],
    scripts: { [frames]: stop },
  });

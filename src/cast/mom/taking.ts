/** Mom reaches for what she is brought, and then waits with it. */
import { stop } from '../../game/scripts.ts';
import { group, sequence, show, type ClipSymbol, type Part } from '../../stage/index.ts';
import { eyesDown } from './eyes.ts';
import { standing, type Pose } from './figure.ts';

/** Frames that it takes her. Meanwhile the thing glides into her hand. */
const framesToReach = 5;

/** The thing is `held` in her near hand, or `behind` in the far one, in the same place as in the first frame of `waits`. */
export function taking(
  waits: ClipSymbol<string>,
  pose: Pose,
  { held, behind }: { readonly held?: Part; readonly behind?: Part },
): ClipSymbol {
  const reaching = standing({
    eyes: eyesDown.atFrame(0),
    poses: { 0: {}, [framesToReach]: pose },
    held: held?.stayUntil(framesToReach),
    behind: behind?.stayUntil(framesToReach),
  });
  // One frame after her hand has arrived. A cut before that would hold it back, and what she is given would sink with it
  const there = framesToReach + 1;
  return group({
    frames: there + 1,
    layers: [sequence({ 0: group({ frames: there, layers: reaching }).inStepOnce(), [there]: show(waits) })],
    scripts: { [there]: stop },
  });
}

/** Mom reaches for what she is brought, and waits with it then. */
import { stop } from '../../game/scripts.ts';
import { group, role, show, type ClipSymbol, type Part } from '../../stage/index.ts';
import { eyesDown } from './eyes.ts';
import { standing, type Pose } from './figure.ts';

/** So many frames it takes her. The thing glides into her hand meanwhile. */
const reach = 5;

/** `held` in her near hand, or `behind` in the far one, as `waits` has it in its first frame. */
export function taking(
  waits: ClipSymbol<string>,
  pose: Pose,
  { held, behind }: { readonly held?: Part; readonly behind?: Part },
): ClipSymbol {
  const reaching = standing({
    eyes: eyesDown.held(0),
    poses: { 0: {}, [reach]: pose },
    held: held?.rest(reach),
    behind: behind?.rest(reach),
  });
  // Her hand has arrived by then: on its way it would be held back, and what it is given would sink with it
  const there = reach + 1;
  return group({
    frames: there + 1,
    layers: [role({ 0: group({ frames: there, layers: reaching }).inStepOnce(), [there]: show(waits) })],
    scripts: { [there]: stop },
  });
}

/** The rules of the game, for the main stage symbol that sets them up and for the screens around the levels. */
import { state } from '../game/state.ts';
import type { Clip } from '../stage/index.ts';
import { onMouseMove } from './carry.ts';

export { hideBigHand } from './carry.ts';
export { createStep, removeStep } from './level.ts';

/** Runs once, when the main stage symbol first ticks. `root` then holds every screen and level. */
export function setUp(root: Clip): void {
  root.stop();
  state.root = root;
  root.on('move', onMouseMove);
}

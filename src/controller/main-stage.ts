import { setUpController } from '../game/controller.ts';
import { state } from '../game/state.ts';
import { expose } from '../game/tidora.ts';
import { symbol } from '../stage/index.ts';
import { onMouseMove } from './carry.ts';
import { createLevelInstruction, createWelcome, createWinScreen, levelupLockUnlock, showLevelup } from './flow.ts';
import { callPause, callUnpause } from './pause.ts';

/** The whole game. Its first frame sets the rules up; screens and levels are laid on it. */
export const mainStage = symbol('Tidora', {
  scripts: {
    0: (root) => {
      root.stop();
      root.on('move', onMouseMove);
      state.root = root;
      const forThePage = { createWelcome, callPause, callUnpause, levelupLockUnlock };
      expose({ ...forThePage, createLevelInstruction, createWinScreen, showLevelup });
      setUpController(forThePage);
    },
  },
});

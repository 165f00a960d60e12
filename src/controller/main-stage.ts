import { setUpController } from '../game/controller.ts';
import { symbol } from '../stage/index.ts';

/** The whole game. Its first frame sets the controller up; screens and levels are laid on it. */
export const mainStage = symbol('Tidora', {
  scripts: {
    0: (clip) => {
      clip.stop();
      setUpController({ createWelcome() {}, callPause() {}, callUnpause() {}, levelupLockUnlock() {} });
    },
  },
});

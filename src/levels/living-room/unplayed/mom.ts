/** Mom's other clip in the living room, which is never shown in play. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing } from '../../../cast/mom/figure.ts';
import { line, onHerRight } from '../../../cast/mom/saying.ts';
import { symbol } from '../../../stage/index.ts';
import { pulling, withVacuum } from '../mom/vacuuming.ts';
import { setParts } from '../words.ts';

/**
 * The length 92 stands both here and in `line`, and the script sits on 91, the last frame counted
 * from 0. Change all three together.
 */
export const momWantsToWash = symbol('Mom_vacuumcleanerlipsing', {
  frames: 92,
  layers: standing(
    {
      eyes: eyesDown,
      ...line({ frames: 92, sentence: 11, scale: 0.47, from: { ...onHerRight, y: -20 }, lips: [12, 74], pose: pulling }),
    },
    withVacuum(),
  ),
  scripts: {
    // The clip stops itself before the scene changes, so it rests on its last frame and this
    // script is not reached a second time by playing on.
    91(clip) {
      clip.stop();
      setParts({ mom2: 'vaccum_disappear' });
    },
  },
});

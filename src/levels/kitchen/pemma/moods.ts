/**
 * Pemma waits in her apron, wherever in the kitchen she has been put. She breathes a little more slowly than elsewhere, and
 * does not stretch: the apron rises with her.
 */
import { breathing, calm, merry, sad, tense, watchful, type Breath } from '../../../cast/pemma/breath.ts';
import { clapping } from '../../../cast/pemma/clap.ts';
import { gaze, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { pemmaHair2 } from '../../../cast/pemma/hair.ts';
import { heartsFromMouth } from '../../../cast/pemma/hearts.ts';
import { afterPasses } from '../../../game/scripts.ts';

const rising = <M extends Breath>(mood: M, nearUp: Pose['nearUp']) => ({
  ...mood,
  dress: 'apron' as const,
  peak: { ...mood.peak, tall: 1, bodyBy: [0, -0.7] as const, nearUp },
});

/** What she is like in each mood; whatever she then holds comes on top. */
export const inApron = {
  calm: rising({ ...calm, out: 11, back: 12 }, [0.8, 0.8, 0.8]),
  watchful: rising({ ...watchful, out: 12, back: 12 }, [1.5, 0.9, 1]),
  tense: rising({ ...tense, out: 12, back: 12, grin: sad.grin }, [1.5, 0.9, 1]),
  sad: rising(sad, [0.9, 0.8, 0.7]),
  merry: rising(merry, [[1.3, 0.7], [1, 2], [1, 2, -2.1]]),
}; // prettier-ignore

export const pemmaCalmInApron = breathing('Babystnd34normalapron', standing, inApron.calm);
export const pemmaWatchfulInApron = breathing('Babystnd34watchapron', standing, inApron.watchful);
export const pemmaTenseInApron = breathing('Babystnd34tenseapron', standing, inApron.tense);
export const pemmaSobbingInApron = breathing('Babystnd34sobingapron', standing, inApron.sad);
export const pemmaLaughingInApron = breathing('Babystnd34laughapron', standing, inApron.merry);
export const pemmaClappingInApron = clapping('Babystnd34clapingapron', standing, { dress: 'apron', tall: 1.0112 });

/** With this the level ends. */
export const pemmaLaughingWithHearts = breathing('Babystnd34happyhartA', standing, {
  ...merry,
  dress: 'apron',
  over: heartsFromMouth(),
});

/** To the floor on her right: in the kitchen, the banana peel. */
const lookingDownRight = gaze(['Eyebkink001bottumcopy2', 'Eyeblink002bottumcopy2'], { iris: [9.7, 9.8] }, { iris: [-2.1, 10.2] });
export const pemmaLooksAtBananaPeel = breathing('Babystnd34normalaproncopy', standing, {
  ...inApron.calm,
  eyes: lookingDownRight,
});

/** Shown on a hidden rig, to count the time until the salad stands in the fridge. */
export const pemmaLooksUp = breathing('Babystnd34normalicelook', standing, {
  ...inApron.calm,
  eyes: lookingUpLeft,
  scripts: { 23: afterPasses(2, 'placedSalad') },
});

// By the chair she has the other hair

const byChair = { dress: 'apron', hair: pemmaHair2, out: 12, back: 12 } as const;

export const pemmaCalmByChair = breathing('Babystnd34normalA', standing, { ...inApron.calm, hair: pemmaHair2 });
export const pemmaWatchfulByChair = breathing('Babystnd34watchA', standing, { ...watchful, ...byChair });
export const pemmaTenseByChair = breathing('Babystnd34tenseA', standing, {
  ...tense,
  ...byChair,
  peak: { ...tense.peak, tall: 1, bodyBy: [0, -0.7] },
});
export const pemmaSobbingByChair = breathing('Babystnd34sobingA', standing, { ...sad, dress: 'apron', hair: pemmaHair2 });
export const pemmaLaughingByChair = breathing('Babystnd34laughA', standing, { ...merry, dress: 'apron', hair: pemmaHair2 });

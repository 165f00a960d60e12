/** Pemma waits in her apron, wherever in the kitchen she has been put. */
import { breathing, merry } from '../../../cast/pemma/breath.ts';
import { gaze } from '../../../cast/pemma/eyes.ts';
import { inApron } from '../../../cast/pemma/figure.ts';
import { heartsAroundHead } from '../../../cast/pemma/hearts.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';

export const inApronMoods = waiting(inApron, {
  normal: 'Babystnd34normalapron',
  watch: 'Babystnd34watchapron',
  tense: 'Babystnd34tenseapron',
  sob: 'Babystnd34sobingapron',
  laugh: 'Babystnd34laughapron',
  clap: 'Babystnd34clapingapron',
});

/** With this the level ends. */
export const pemmaLaughingWithHearts = breathing('Babystnd34happyhartA', inApron, {
  ...merry,
  over: heartsAroundHead(),
});

/** To the floor on her right: in the kitchen, the banana peel. */
const lookingDownRight = gaze(['Eyebkink001bottumcopy2', 'Eyeblink002bottumcopy2'], { iris: [9.7, 9.8] }, { iris: [-2.1, 10.2] });
export const pemmaLooksAtBananaPeel = breathing('Babystnd34normalaproncopy', inApron, {
  ...inApron.breaths.normal,
  eyes: lookingDownRight,
});

/**
 * Pemma waits in her apron, wherever in the kitchen she has been put. She breathes a little more slowly than elsewhere, and
 * does not stretch: the apron rises with her.
 */
import { standingBuild } from '../../../cast/pemma/anatomy.ts';
import { breathing, calm, merry, sad, tense, watchful, type Breath } from '../../../cast/pemma/breath.ts';
import { clap } from '../../../cast/pemma/clap.ts';
import { gaze, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { figure, standing, type Pose } from '../../../cast/pemma/figure.ts';
import { pemmaHair2 } from '../../../cast/pemma/hair.ts';
import { heartsAroundHead } from '../../../cast/pemma/hearts.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { afterPasses } from '../reports.ts';

const rising = <M extends Breath>(mood: M, nearUp: Pose['nearUp']) => ({
  ...mood,
  peak: { ...mood.peak, tall: 1, bodyBy: [0, -0.7] as const, nearUp },
});

export const inApron = figure({
  ...standingBuild,
  bodies: { apron: standingBuild.bodies.apron },
  breaths: {
    ...standing.breaths,
    normal: rising({ ...calm, out: 11, back: 12 }, [0.8, 0.8, 0.8]),
    watch: rising({ ...watchful, out: 12, back: 12 }, [1.5, 0.9, 1]),
    tense: rising({ ...tense, out: 12, back: 12, grin: sad.grin }, [1.5, 0.9, 1]),
    sob: rising(sad, [0.9, 0.8, 0.7]),
    laugh: rising(merry, [[1.3, 0.7], [1, 2], [1, 2, -2.1]]),
    clap: clap({ tall: 1.0112 }),
  },
}); // prettier-ignore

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

/** Shown on a hidden rig, to count the time until the salad stands in the fridge. */
export const pemmaLooksUp = breathing('Babystnd34normalicelook', inApron, {
  ...inApron.breaths.normal,
  eyes: lookingUpLeft,
  scripts: { 23: afterPasses(2, 'placedSalad') },
});

/** By the chair she has the other hair. */
const byChair = figure({
  ...standingBuild,
  bodies: { apron: standingBuild.bodies.apron },
  hair: pemmaHair2,
  breaths: {
    ...inApron.breaths,
    watch: { ...watchful, out: 12, back: 12 },
    tense: { ...tense, out: 12, back: 12, peak: { ...tense.peak, tall: 1, bodyBy: [0, -0.7] } },
    sob: sad,
    laugh: merry,
  },
});
export const byChairMoods = waiting(byChair, {
  normal: 'Babystnd34normalA',
  watch: 'Babystnd34watchA',
  tense: 'Babystnd34tenseA',
  sob: 'Babystnd34sobingA',
  laugh: 'Babystnd34laughA',
});

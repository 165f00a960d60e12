/** Pemma sits on the little table by the dry rack, in her apron, and waits. */
import { sittingBuild } from '../../../cast/pemma/anatomy.ts';
import { breathing, calm, merry, sad, tense, watchful } from '../../../cast/pemma/breath.ts';
import { clapping } from '../../../cast/pemma/clap.ts';
import { figure } from '../../../cast/pemma/figure.ts';

export const onTable = figure({ ...sittingBuild, bodies: { apron: sittingBuild.bodies.apron } });

/** What she is like in each mood; whatever she then holds comes on top. */
export const seated = {
  calm: { ...calm, out: 11, back: 12, peak: { ...calm.peak, bodyBy: [0, -0.4], farUp: [0, 0, 0] } },
  watchful: { ...watchful, out: 12, back: 12, peak: { ...watchful.peak, tall: 1.013 } },
  tense: { ...tense, out: 12, back: 12, peak: { ...tense.peak, tall: 1.013 } },
  sad: { ...sad, peak: { ...sad.peak, tall: 1.014 } },
} as const;

export const pemmaCalmOnTable = breathing('Babystnd34sittingnormalA', onTable, seated.calm);
export const pemmaWatchfulOnTable = breathing('Babystnd34sittingwatchA', onTable, seated.watchful);
export const pemmaTenseOnTable = breathing('Babystnd34sittingtenseA', onTable, seated.tense);
export const pemmaSobbingOnTable = breathing('Babystnd34sittingsobingA', onTable, seated.sad);
export const pemmaLaughingOnTable = breathing('Babystnd34sittinglaughA', onTable, merry);
export const pemmaClappingOnTable = clapping('Babystnd34sittingclapingA', onTable, { tall: 1.013 });

/** Pemma sits on the little table by the dry rack, in her apron, and waits. */
import { sittingBuild } from '../../../cast/pemma/anatomy.ts';
import { calm, merry, sad, tense, watchful } from '../../../cast/pemma/breath.ts';
import { clap } from '../../../cast/pemma/clap.ts';
import { figure, sitting } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';

/**
 * Gives the clips on the little table one common figure, always in the apron, and makes her six
 * waiting moods from it. The shared breaths are adapted here; each changed `peak` spreads the old
 * one first, since a bare `peak` would drop its other values.
 */
export const onTable = figure({
  ...sittingBuild,
  bodies: { apron: sittingBuild.bodies.apron },
  breaths: {
    normal: { ...calm, toPeak: 11, toRest: 12, peak: { ...calm.peak, bodyBy: [0, -0.4], farUp: [0, 0, 0] } },
    watch: { ...watchful, toPeak: 12, toRest: 12, peak: { ...watchful.peak, tall: 1.013 } },
    tense: { ...tense, toPeak: 12, toRest: 12, peak: { ...tense.peak, tall: 1.013 } },
    sob: { ...sad, peak: { ...sad.peak, tall: 1.014 } },
    laugh: merry,
    clap: clap({ tall: 1.013 }),
    think: sitting.breaths.think,
    hands: { normal: 0, tense: 1.6, sob: 2.4 },
  },
});

/**
 * These keys match breaths of `onTable`, so a new mood needs its breath there too.
 */
export const onTableMoods = waiting(onTable, {
  normal: 'Babystnd34sittingnormalA',
  watch: 'Babystnd34sittingwatchA',
  tense: 'Babystnd34sittingtenseA',
  sob: 'Babystnd34sittingsobingA',
  laugh: 'Babystnd34sittinglaughA',
  clap: 'Babystnd34sittingclapingA',
});

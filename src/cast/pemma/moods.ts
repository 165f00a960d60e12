/** Pemma's moods with empty hands, by the labels of her rigs: the clips that several rooms share. */
import { afterPasses } from '../../game/scripts.ts';
import { breathing, merry } from './breath.ts';
import { kneeling, sitting, standing, standingSlowly } from './figure.ts';
import { heartsAroundHead } from './hearts.ts';
import { waiting } from './waiting.ts';

/**
 * The keys are the labels of the moods, the values the names of their clips. The override adds
 * hearts to the laugh alone; called without a colour, heartsAroundHead leaves its fourth pair
 * without a glow.
 */
export const standingMoods = waiting(
  standing,
  {
    normal: 'Babystnd34normal',
    watch: 'Babystnd34watch',
    tense: 'Babystnd34tense',
    sob: 'Babystnd34sobing',
    laugh: 'Babystnd34laugh',
    clap: 'Babystnd34claping',
  },
  { overrides: { laugh: { over: heartsAroundHead() } } },
);

/**
 * The same six labels as in standingMoods, but with no overrides, so no hearts are added to this
 * laugh.
 */
export const standingSlowlyMoods = waiting(standingSlowly, {
  normal: 'Babystnd34normalR',
  watch: 'Babystnd34watchR',
  tense: 'Babystnd34tenseR',
  sob: 'Babystnd34sobingR',
  laugh: 'Babystnd34laughR',
  clap: 'Babystnd34clapingR',
});

export const sittingMoods = waiting(sitting, {
  normal: 'Babystnd34sittingnormal',
  watch: 'Babystnd34sittingwatch',
  tense: 'Babystnd34sittingtense',
  sob: 'Babystnd34sittingsobing',
  laugh: 'Babystnd34sittinglaugh',
  clap: 'Babystnd34sittingclaping',
});
/**
 * The peak here replaces that of merry as a whole, because a spread doesn't merge nested objects:
 * a peak value of merry that is not repeated here is lost. The colour gives a glow to the last of
 * the four pairs of hearts.
 */
export const pemmaSittingLaughingWithHearts = breathing('Babystnd34sittinghappyhart', sitting, {
  ...merry,
  peak: {
    head: 3.2,
    headBy: [1.1, -2.8],
    tall: 1.013,
    nearUp: [[2.5, 0.5, -0.7], [2.3, 2, -1.2], [2.2, 2, -2.4]],
    farUp: [[2.3, 1.2], [2.5, 1.2], [3.4, 1.3]],
  },
  over: heartsAroundHead('white'),
}); // prettier-ignore

export const kneelingMoods = waiting(
  kneeling,
  {
    normal: 'baby34sitting_bsketnormal',
    watch: 'baby34sittingbsketwacth',
    tense: 'baby34sittingbskettensewacth',
    sob: 'baby34sittingbsketsobbing',
    laugh: 'baby34sittingbsketHappy',
    think: 'baby34sitting_thinksR',
  },
  { overrides: { think: { scripts: { 14: afterPasses(6, 'thinkingDone') } } } },
);

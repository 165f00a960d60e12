/** Pemma's bare moods, by the labels of her rigs, in the clips that several rooms share. */
import { afterPasses } from '../../game/scripts.ts';
import { breathing, merry } from './breath.ts';
import { lookingUpRight } from './eyes.ts';
import { kneeling, sitting, standing, standingSlowly } from './figure.ts';
import { heartsFromMouth } from './hearts.ts';
import { waiting } from './waiting.ts';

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
  { but: { laugh: { over: heartsFromMouth() } } },
);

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
export const pemmaSittingLaughingWithHearts = breathing('Babystnd34sittinghappyhart', sitting, {
  ...merry,
  peak: {
    head: 3.2,
    headBy: [1.1, -2.8],
    tall: 1.013,
    nearUp: [[2.5, 0.5, -0.7], [2.3, 2, -1.2], [2.2, 2, -2.4]],
    farUp: [[2.3, 1.2], [2.5, 1.2], [3.4, 1.3]],
  },
  over: heartsFromMouth('white'),
}); // prettier-ignore

export const kneelingMoods = waiting(kneeling, {
  normal: 'baby34sitting_bsketnormal',
  watch: 'baby34sittingbsketwacth',
  tense: 'baby34sittingbskettensewacth',
  sob: 'baby34sittingbsketsobbing',
  laugh: 'baby34sittingbsketHappy',
});
export const pemmaKneelingThinking = breathing('baby34sitting_thinksR', kneeling, {
  eyes: lookingUpRight,
  out: 7,
  back: 7,
  pose: { far: { elbow: [-14.2, 71.6], wrist: [-21.1, 42.8], hand: 'thinking' } },
  peak: { head: -3.9, headBy: [-0.1, 1.1], farUp: [0, [0, 3.3], [0, 29.9]] },
  order: (pemma) => [pemma.far.hand, pemma.head, pemma.near.all, pemma.body, pemma.far.forearm, pemma.far.upperArm],
  scripts: { 14: afterPasses(6, 'thinkingDone') },
});

/**
 * Pemma's moods in the clips that several rigs share: standing, sitting, and kneeling by a basket. The standing ones come
 * twice, since the rigs of some rooms breathe more slowly.
 */
import { afterPasses } from '../../game/scripts.ts';
import { breathing, calm, merry, sad, tense, watchful } from './breath.ts';
import { clapping } from './clap.ts';
import { lookingUpRight } from './eyes.ts';
import { kneeling, sitting, standing } from './figure.ts';
import { pemmaHair2 } from './hair.ts';
import { heartsFromMouth } from './hearts.ts';

// ---- Standing

const slow = { hair: pemmaHair2, out: 12, back: 12 };

export const pemmaCalm = breathing('Babystnd34normal', standing, calm);
export const pemmaWatchful = breathing('Babystnd34watch', standing, watchful);
export const pemmaTense = breathing('Babystnd34tense', standing, tense);
export const pemmaSobbing = breathing('Babystnd34sobing', standing, sad);
export const pemmaLaughing = breathing('Babystnd34laugh', standing, { ...merry, over: heartsFromMouth() });

export const pemmaCalm2 = breathing('Babystnd34normalR', standing, { ...calm, ...slow, out: 11 });
export const pemmaWatchful2 = breathing('Babystnd34watchR', standing, { ...watchful, ...slow });
export const pemmaTense2 = breathing('Babystnd34tenseR', standing, { ...tense, ...slow });
export const pemmaSobbing2 = breathing('Babystnd34sobingR', standing, { ...sad, hair: pemmaHair2 });
export const pemmaLaughing2 = breathing('Babystnd34laughR', standing, {
  ...merry,
  hair: pemmaHair2,
  peak: { ...merry.peak, tall: 1.011, nearUp: [1.5, [1.2, 2], [1.2, 2, -1]] },
});

// ---- Clapping

export const pemmaClapping = clapping('Babystnd34claping', standing);
export const pemmaClapping2 = clapping('Babystnd34clapingR', standing, {
  hair: pemmaHair2,
  tall: 1.0097,
  apart: { near: [[35.2, 29], [49.7, 87], [8.5, 46.3]], far: [[-32, 33.5], [-66, 85.3], [-31.3, 56.5]] },
}); // prettier-ignore

// ---- Sitting: on the kitchen's little table, on the sofa, on a garden chair

export const pemmaSitting = breathing('Babystnd34sittingnormal', sitting, {
  ...calm,
  out: 10,
  back: 11,
  peak: { ...calm.peak, tall: 1.006, farUp: [0, 0, 0] },
});
export const pemmaSittingWatchful = breathing('Babystnd34sittingwatch', sitting, {
  ...watchful,
  peak: { ...watchful.peak, tall: 1.015 },
});
export const pemmaSittingTense = breathing('Babystnd34sittingtense', sitting, { ...tense, peak: { ...tense.peak, tall: 1.013 } });
export const pemmaSittingSobbing = breathing('Babystnd34sittingsobing', sitting, {
  ...sad,
  peak: { ...sad.peak, tall: 1.017, farUp: [[3.9, 0, 1.3], [3.9, 0, 1.3], [3.9, 0, 1.3]] },
}); // prettier-ignore
export const pemmaSittingLaughing = breathing('Babystnd34sittinglaugh', sitting, {
  ...merry,
  peak: {
    head: 4.9,
    headBy: [1.1, -3.3],
    tall: 1.016,
    lean: 0.7,
    nearUp: [[2.5, 0.5], [2.3, 2], [2.2, 2]],
    farUp: [[3.9, 1.7], [4.1, 1.7], [5, 1.7]],
  },
}); // prettier-ignore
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
export const pemmaSittingClapping = clapping('Babystnd34sittingclaping', sitting, {
  tall: 1.013,
  apart: { near: [[34.2, 29.2], [50.1, 86.7], [9.7, 46.7]], far: [[-32, 33.5], [-65.8, 85.3], [-30, 54.7]] },
  together: { near: [[34.4, 26.5], [48.5, 80.7], [0.8, 49.3]], far: [[-32.6, 31.2], [-62.7, 82.2], [-19.1, 65]] },
}); // prettier-ignore

// ---- Kneeling by a basket

const kneelingBreath = { hair: pemmaHair2, out: 13, back: 14 };

export const pemmaKneeling = breathing('baby34sitting_bsketnormal', kneeling, {
  hair: pemmaHair2,
  out: 11,
  back: 12,
  peak: { head: 2 },
  // Her hand lies on her lap
  order: (pemma) => [pemma.head, pemma.near.all, pemma.far.hand, pemma.body, pemma.far.forearm, pemma.far.upperArm],
});
export const pemmaKneelingWatchful = breathing('baby34sittingbsketwacth', kneeling, {
  ...watchful,
  ...kneelingBreath,
  peak: { head: 1, headBy: [-0.1, -1.3], bodyBy: [0, -0.1], nearUp: [0.5, 0, 0], farUp: [0, 0, 0] },
});
export const pemmaKneelingTense = breathing('baby34sittingbskettensewacth', kneeling, {
  ...tense,
  ...kneelingBreath,
  peak: { head: 1, headBy: [-0.1, -1.3], bodyBy: [0, -0.3], nearUp: [0.5, 0, 0], farUp: [0, 0, 0] },
});
export const pemmaKneelingSobbing = breathing('baby34sittingbsketsobbing', kneeling, {
  ...sad,
  hair: pemmaHair2,
  grin: [1, 1],
  peak: {
    head: 3.2,
    headBy: [1.2, -2.7],
    grin: [1, 0.88],
    tall: 1.018,
    nearUp: [[2, 1], [1.8, 2], [2.1, 2]],
    farUp: [[2.3, 1], [2.2, 2], [2.7, 2]],
  },
}); // prettier-ignore
export const pemmaKneelingLaughing = breathing('baby34sittingbsketHappy', kneeling, {
  ...merry,
  hair: pemmaHair2,
  peak: {
    head: 3.9,
    headBy: [-0.3, -3],
    tall: 1.018,
    nearUp: [[2.2, 1], [2, 1, -0.5], [2.2, 1, -0.9]],
    farUp: [[2.9, 1], [3, 1, -0.5], [3.4, 1, -0.9]],
  },
}); // prettier-ignore
export const pemmaKneelingThinking = breathing('baby34sitting_thinksR', kneeling, {
  hair: pemmaHair2,
  eyes: lookingUpRight,
  out: 7,
  back: 7,
  pose: { far: { elbow: [-14.2, 71.6], wrist: [-21.1, 42.8], hand: 'thinking' } },
  peak: { head: -3.9, headBy: [-0.1, 1.1], farUp: [0, [0, 3.3], [0, 29.9]] },
  order: (pemma) => [pemma.far.hand, pemma.head, pemma.near.all, pemma.body, pemma.far.forearm, pemma.far.upperArm],
  scripts: { 14: afterPasses(6, 'thinkingDone') },
});

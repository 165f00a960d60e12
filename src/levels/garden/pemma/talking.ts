/** What Pemma says in the garden. The rabbit hears it in `leaves.ts`. */
import { lookingAhead2, lookingRight, lookingRight2, lookingUpLeft, lookingUpRight } from '../../../cast/pemma/eyes.ts';
import { sitting, standing, standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { saying, toHerLeft, toHerRight } from '../../../cast/pemma/saying.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { silences, sounds } from '../../../game/scripts.ts';
import { pemmaSpeechLater as speech } from '../../../speech/pemma.ts';
import { done } from '../reports.ts';

const handOut: Pose = { head: -5.4, far: { wrist: [-82, 66], hand: 'softlyClosed' } };

export const pemmaIsSorry = saying('Babystnd34_sorry', standingSlowly, {
  frames: 51,
  sentence: 16,
  from: toHerRight,
  ahead: lookingAhead2,
  glance: lookingRight2,
  lips: [11, 37],
  gesture: handOut,
  scripts: { 15: sounds('sorryH'), 38: silences('sorryHSND') },
  then: done('sorry1'),
});

export const pemmaThanksMom = saying('Babystnd34_thanx_L4', standing, {
  frames: 42,
  sentence: 12,
  speech,
  from: toHerRight,
  glance: lookingUpLeft,
  lips: [11, 33],
  gesture: { ...handOut, head: 7 },
  scripts: { 17: sounds('thankUH') },
  then: done('pemma6SaidThanx'),
});

const bothHands: Pose = {
  head: 6,
  near: { wrist: [4, 80], hand: 'softlyClosed' },
  far: { wrist: [-78, 72], hand: 'softlyClosed' },
};

export const pemmaIsBored = saying('Babysitting_getting_boreL4', sitting, {
  frames: 62,
  sentence: 10,
  speech,
  glance: lookingUpLeft,
  lips: [12, 48],
  voice: [16, 44],
  gesture: bothHands,
  then: done('pemma7GettingBore'),
});

// No play comes to these

export const pemmaOffersHelp = saying('Babystnd34helpu', standingSlowly, {
  frames: 80,
  sentence: 9,
  from: toHerRight,
  glance: lookingRight,
  lips: [11, 66],
  voice: [15, 67],
  gesture: handOut,
  then: done('mayIHelp'),
});
export const pemmaSaysYes = saying('Babystnd34yesmom', standingSlowly, {
  frames: 47,
  sentence: 10,
  from: toHerRight,
  glance: lookingRight,
  lips: [11, 33],
  gesture: { head: -4 },
  then: done('yesMom1'),
});
export const pemmaSaysOk = saying('Babystnd34_ok_mom_l4', standing, {
  frames: 48,
  sentence: 9,
  speech,
  from: toHerLeft,
  glance: lookingUpRight,
  lips: [12, 33],
  gesture: handOut,
  scripts: { 19: sounds('okH') },
  then: done('okMom'),
});
export const pemmaSaysYesOnChair = saying('Babysittingyesmom', sitting, {
  frames: 45,
  sentence: 8,
  speech,
  glance: lookingUpLeft,
  lips: [12, 31],
  gesture: { head: 6, near: { wrist: [5, 78], hand: 'holdingStick' } },
  then: done('pemma7SaidYes'),
});
export const pemmaAsksWhatNow = saying('Babystnd34nowwhat', standing, {
  frames: 65,
  sentence: 7,
  speech,
  glance: lookingUpRight,
  lips: [12, 50],
  voice: [19, 51],
  gesture: handOut,
  then: done('watMom'),
});

export const { normal: pemmaLooksAtMomStanding } = waiting(
  standing,
  { normal: 'Babystnd34normalcopy' },
  { but: { normal: { eyes: lookingRight, out: 10, back: 11 } } },
);

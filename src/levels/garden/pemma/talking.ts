/** What Pemma says in the garden. The rabbit hears it in `leaves.ts`. */
import { lookingAhead2, lookingRight2, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { sitting, standing, standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { onHerRight, saying } from '../../../cast/pemma/saying.ts';
import { playingSound, stoppingSounds } from '../../../game/scripts.ts';
import { pemmaSpeechLater as speech } from '../../../speech/pemma.ts';
import { done } from '../reports.ts';

/**
 * Spread first in a gesture, so that what follows adds to it or replaces it: the thanks turn head
 * from -5.4 to 7 and keep the hand.
 */
export const handOut: Pose = { head: -5.4, far: { wrist: [-82, 66], hand: 'softlyClosed' } };

/**
 * Plays its sound by scripts: it starts in frame 15 and is stopped in 38, right after her lips
 * close in 37.
 */
export const pemmaIsSorry = saying('Babystnd34_sorry', standingSlowly, {
  frames: 51,
  sentence: 16,
  from: onHerRight,
  ahead: lookingAhead2,
  glance: lookingRight2,
  lips: [11, 37],
  gesture: { ...handOut, lean: 3, tall: 0.96, nod: 4 },
  scripts: { 15: playingSound('sorryH'), 38: stoppingSounds('sorryHSND') },
  then: done('sorry1'),
});

export const pemmaThanksMom = saying('Babystnd34_thanx_L4', standing, {
  frames: 42,
  sentence: 12,
  speech,
  from: onHerRight,
  glance: lookingUpLeft,
  lips: [11, 33],
  gesture: { ...handOut, head: 7 },
  scripts: { 17: playingSound('thankUH') },
  then: done('pemma6SaidThanx'),
});

const bothHands: Pose = {
  head: 6,
  near: { wrist: [4, 80], hand: 'softlyClosed' },
  far: { wrist: [-78, 72], hand: 'softlyClosed' },
};

/**
 * Her lips move from 12 to 48, a little before and after the voice from 16 to 44. The report comes
 * from `then`, as in the others here, and lets the scene go on.
 */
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

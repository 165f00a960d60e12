/** What Pemma says in the living room. */
import { lookingAhead, lookingAside, lookingRight, lookingUp, lookingUpRight } from '../../../cast/pemma/eyes.ts';
import { onChair, onSofa, standingSlowly } from '../../../cast/pemma/figure.ts';
import { saying, toHerRight } from '../../../cast/pemma/saying.ts';
import { sounds } from '../../../game/scripts.ts';
import { pemmaSpeechLater } from '../../../speech/pemma.ts';
import { done, reporting } from '../reports.ts';
import { now } from '../words.ts';
import { betweenHands, inHands, onLap, photoOnLap } from './photo.ts';

// At the cupboard and at the shoe rack

export const pemmaThinksOfShoes = saying('Babystnd34normalRcopy2', standingSlowly, {
  frames: 100,
  sentence: 14,
  scale: 0.92,
  from: toHerRight,
  lips: [10, 91],
  voice: [10, 92],
  then: done('momGonnaShout'),
});

const { chinInHand, breaths } = standingSlowly;
const thinking = { ...chinInHand, head: -4 };
const sayingSo = { head: -3 };
/** It is the fish that she means. */
export const pemmaThinksOfFish = saying('Babystnd34normalRcopy3', standingSlowly, {
  frames: 111,
  sentence: 15,
  scale: 1.11,
  from: toHerRight,
  grows: [28, 36],
  shrinks: [102, 110],
  lips: [40, 101],
  voice: [44, 102],
  eyes: { 0: lookingUpRight.held(14), 28: lookingUpRight.inStepOnce(1), 36: lookingAhead },
  poses: { 0: chinInHand, 7: thinking, 14: chinInHand, 21: thinking, 28: chinInHand, 36: sayingSo, 102: sayingSo, 110: {} },
  order: breaths.think.order,
  then: done('pemma5ThinkDone'),
});

/** No play comes to this. */
export const pemmaSaysOkAtShoeRack = saying('Babystnd34_pos5_ok', standingSlowly, {
  frames: 52,
  sentence: 1,
  scale: 1.02,
  from: toHerRight,
  lips: [11, 38],
  glance: lookingRight,
  gesture: { head: -4, far: { wrist: [-84, 66], hand: 'softlyClosed' } },
  scripts: { 15: sounds('okH'), 27: () => now({ fish: 'jump' }) },
  then: reporting('pemma5SaidOk'),
});

// On her chair, to Mom on the sofa. No play comes to these

export const pemmaHasEnergyAgain = saying('Babystnd34chairIgot', onChair, {
  frames: 120,
  sentence: 0,
  speech: pemmaSpeechLater,
  grows: [0, 8],
  shrinks: [110, 119],
  lips: [12, 100],
  voice: [16, 101],
  glance: lookingAside,
  gesture: { head: 4.5, far: { wrist: [-88, 68], hand: 'softlyClosed' } },
  then: done('gotEnergy'),
});
export const pemmaSaysYesOnChair = saying('Babystnd34chairyes', onChair, {
  frames: 50,
  sentence: 1,
  speech: pemmaSpeechLater,
  grows: [0, 8],
  lips: [12, 35],
  voice: [16, 36],
  glance: lookingAside,
  gesture: { head: 4.5 },
  then: done('yesMom'),
});

// On the sofa. Only her question and her last word come up in play

const withPhoto = {
  speech: pemmaSpeechLater,
  scale: 1.05,
  from: toHerRight,
  pose: onLap,
  gesture: { head: 4, ...inHands(102) },
  order: betweenHands(photoOnLap),
};
export const pemmaAsksWhoIsInPhoto = saying('Babysittinggranny', onSofa, {
  ...withPhoto,
  frames: 97,
  sentence: 4,
  scale: 1.16,
  lips: [12, 82],
  voice: [16, 79],
  glance: lookingUp,
  then: done('whoZWithGranny'),
});
export const pemmaCallsMom = saying('Babysittingcomehere', onSofa, {
  ...withPhoto,
  frames: 97,
  sentence: 3,
  lips: [12, 82],
  voice: [16, 83],
  then: done('comeHere'),
});
export const pemmaFindsHerselfInPhoto = saying('Babysittingmegranny', onSofa, {
  ...withPhoto,
  frames: 86,
  sentence: 5,
  lips: [12, 72],
  voice: [17, 73],
  gesture: { head: -4, ...inHands(96) },
  then: done('itsMe'),
});
const ok = { sentence: 6, glance: lookingUp, scripts: { 20: sounds('okH') } };
export const pemmaSaysOkWithPhoto = saying('Babysittingok', onSofa, {
  ...withPhoto,
  ...ok,
  frames: 47,
  lips: [12, 33],
  gesture: { head: 4, near: { wrist: [6, 72], hand: 'holdingStick' }, far: onLap.far },
  then: done('pemma7SaidOk'),
});
export const pemmaSaysOkOnSofa = saying('Babysittingok_without_photo', onSofa, {
  ...ok,
  frames: 46,
  speech: pemmaSpeechLater,
  scale: 1.05,
  from: toHerRight,
  lips: [12, 32],
  then: done('pemma7SaidOk1'),
});

/** What Pemma says in the living room. */
import { lookingAhead, lookingUp, lookingUpRight } from '../../../cast/pemma/eyes.ts';
import { onSofa, standingSlowly } from '../../../cast/pemma/figure.ts';
import { onHerRight, saying } from '../../../cast/pemma/saying.ts';
import { playingSound } from '../../../game/scripts.ts';
import { pemmaSpeechLater } from '../../../speech/pemma.ts';
import { done } from '../reports.ts';
import { betweenHands, handsOnLap, handsOnPhoto, photoOnLap } from './photo.ts';

// At the cupboard and at the shoe rack

/** Shoes and fish are below her, on the left. */
const towardsFloor = { head: -5, lean: -3 };

/**
 * The lips move in frames 10 to 91 and the voice runs from 10 to 92, so both end before the 100
 * frames are over. The gesture is the same object that the fish clip uses as a pose, so a change
 * to it bends her in both.
 */
export const pemmaThinksOfShoes = saying('Babystnd34normalRcopy2', standingSlowly, {
  frames: 100,
  sentence: 14,
  scale: 0.92,
  from: onHerRight,
  lips: [10, 91],
  voice: [10, 92],
  gesture: towardsFloor,
  then: done('momGonnaShout'),
});

/**
 * Both come from the figure that is also handed to saying, so the hand at her chin and the layer
 * order of the think breath belong to the same drawing.
 */
const { chinInHand, breaths } = standingSlowly;
/**
 * The spread comes first, so only the head differs from chinInHand. Switching between the two at
 * frames 6, 10, 14, 21 and 28 therefore nods her head while the hand stays at her chin. She leaves
 * this pose from 28 to 36, just as the bubble grows, and returns to rest from 102 to 110, just as
 * it shrinks.
 */
const thinking = { ...chinInHand, head: -4 };
/** It is the fish that she means. */
export const pemmaThinksOfFish = saying('Babystnd34normalRcopy3', standingSlowly, {
  frames: 111,
  sentence: 15,
  scale: 1.11,
  from: onHerRight,
  grows: [28, 36],
  shrinks: [102, 110],
  lips: [40, 101],
  voice: [44, 102],
  eyes: { 0: lookingUpRight.atFrame(14), 28: lookingUpRight.inStepOnce(1), 36: lookingAhead },
  poses: {
    0: {},
    6: chinInHand,
    10: thinking,
    14: chinInHand,
    21: thinking,
    28: chinInHand,
    36: towardsFloor,
    102: towardsFloor,
    110: {},
  },
  order: breaths.think.order,
  then: done('pemma5ThinkDone'),
});

// On the sofa

export const withPhoto = {
  speech: pemmaSpeechLater,
  scale: 1.05,
  from: onHerRight,
  pose: handsOnLap,
  gesture: { head: 4, ...handsOnPhoto(102) },
  order: betweenHands(photoOnLap),
};
/**
 * The spread must come first: the scale of 1.16 then replaces the 1.05 in withPhoto, while pose,
 * gesture and layer order still keep the photo in her hands. The voice, 16 to 79, lies within the
 * lip movement, 12 to 82.
 */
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
/**
 * Meant to be spread into a clip. The sound starts from a script at frame 20 rather than from a
 * voice range, so a clip that uses it must run past frame 20 and have its lips moving by then.
 */
export const ok = { sentence: 6, glance: lookingUp, scripts: { 20: playingSound('okH') } };
/**
 * Speech, scale and side are repeated here instead of spreading withPhoto, because that would also
 * bring the pose and layer order that put the photo in her hands. The lips, 12 to 32, span the
 * sound at frame 20. It reports pemma7SaidOk1, which is a different report from pemma7SaidOk.
 */
export const pemmaSaysOkOnSofa = saying('Babysittingok_without_photo', onSofa, {
  ...ok,
  frames: 46,
  speech: pemmaSpeechLater,
  scale: 1.05,
  from: onHerRight,
  lips: [12, 32],
  then: done('pemma7SaidOk1'),
});

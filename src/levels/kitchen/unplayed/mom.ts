/** Mom's other clips in the kitchen, which are never shown in play. */
import { breathing, withHandOver } from '../../../cast/mom/breath.ts';
import { eyesDown, eyesLeft } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { lipSync } from '../../../cast/mom/mouth.ts';
import { momBodyInApron } from '../../../cast/mom/parts.ts';
import { onHerLeft } from '../../../cast/mom/saying.ts';
import { momSpeech } from '../../../speech/mom.ts';
import { sentenceBubbles } from '../../../speech/spoken.ts';
import { sequence, symbol } from '../../../stage/index.ts';
import { iceCreamCupInMomHand } from '../cutouts.ts';
import { inApron } from '../mom/waiting.ts';
import { done } from '../reports.ts';
import { setParts, shown } from '../words.ts';

// Waiting, with ice cream

const holdingCup: Pose = { near: { wrist: [36, 44] }, far: { wrist: [61, 34], hand: 'gripping' } };
/**
 * The strong bend and the forearm shortened to 0.8 bring the far hand in front of her. No hand
 * shape is named here; surprising adds 'spread' on top of this pose.
 */
const hidingCup: Pose = {
  near: { wrist: [22, 46] },
  far: { wrist: [58, 21], bend: -122, handSize: 1.1, forearmLength: 0.8 },
};
export const momLookingLeft = breathing('Mom_normalcopy4', standing, { ...inApron, eyes: eyesLeft });
/**
 * The cup's place in holdingCup. momPutsIceCreamDown starts its path from here too, so the cup
 * does not jump between the two clips.
 */
const cupInHand = () => iceCreamCupInMomHand.at({ x: 58, y: 24, scale: 0.948 });
export const momWithCup = breathing('Mom_normalice', standing, { ...inApron, pose: holdingCup, held: cupInHand() });
/**
 * Sits 17 nearer to her body than the cup in holdingCup, and slightly smaller.
 */
const hiddenCup = () => iceCreamCupInMomHand.at({ x: 41, y: 24, scale: 0.902 });
/**
 * The cup goes in through withHandOver instead of as a held thing, so that the hand comes to lie
 * over it.
 */
export const momHidingCup = breathing(
  'Mom_normalicehide',
  standing,
  { ...inApron, eyes: eyesDown, pose: hidingCup },
  withHandOver(hiddenCup()),
);

// The surprise

const surprising: Pose = { ...hidingCup, far: { ...hidingCup.far!, hand: 'spread' } };

/**
 * Head, lips and bubble share their keys: the bubble is full from frame 7 to 50, and the head
 * tilts by 3 for the same time. Lips run from 7 and rest on set mouths from 45 on, before she is
 * done speaking. Frame 57 is the last of the 58 and reports the surprise.
 */
export const momSurprisesPemma = symbol('Mom_surprise', {
  frames: 58,
  layers: standing(
    {
      body: momBodyInApron,
      eyes: eyesDown,
      mouth: sequence({
        0: lipSync.atFrame(0),
        7: lipSync.inStep(0),
        45: lipSync.atFrame(30),
        50: lipSync.atFrame(29),
        57: lipSync.atFrame(0),
      }),
      poses: { 0: surprising, 7: { ...surprising, head: 3 }, 50: { ...surprising, head: 3 }, 57: surprising },
      over: sentenceBubbles(momSpeech, onHerLeft, [
        { sentence: 4, grows: [0, 7], shrinks: [50, 57], scale: 0.42, speck: [0.135, 0.14] },
      ]),
    },
    withHandOver(hiddenCup()),
  ),
  scripts: { 57: done('momSurprise') },
});

/**
 * The far wrist ends at [86, 124], next to the cup's own end at [85, 126]; shift one and the cup
 * leaves her hand.
 */
const bent: Pose = {
  head: 8,
  lean: 9,
  tall: 0.94,
  near: { wrist: [62, 132] },
  far: { wrist: [86, 124], hand: 'gripping' },
};

/** The scene's own cup takes over on the table. */
export const momPutsIceCreamDown = symbol('Mom_dropice', {
  frames: 20,
  layers: standing({
    body: momBodyInApron,
    eyes: eyesDown,
    poses: { 0: holdingCup, 7: bent, 12: bent, 19: {} },
    held: cupInHand().to(7, { x: 85, y: 126, turn: 3, scale: 0.72 }).onFrames(0, 7),
  }),
  scripts: {
    // The held cup is last seen on frame 7. Earlier than 8 there would be two cups, later there
    // would be a gap with none.
    8: () => setParts({ iceC1: shown }),
    19: done('iceCDropped'),
  },
});

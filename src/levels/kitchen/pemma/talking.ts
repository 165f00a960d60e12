/** Pemma says something to Mom: she turns to her, a bubble opens beside her, and one hand goes along with the words. */
import { lookingAhead, lookingDown, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { speechNods, talkingMouth } from '../../../cast/pemma/mouths.ts';
import { withNods } from '../../../cast/speaking.ts';
import { speaks, stoppingSounds } from '../../../game/scripts.ts';
import { pemmaSpeech } from '../../../speech/pemma.ts';
import { symbol } from '../../../stage/index.ts';
import { atSpoon, behindTable, gasBottle, potWithSpoon, stirring, stove } from './stove.ts';
import { done } from '../reports.ts';

/**
 * Shared by both talks, so her hand rises to the same height in each. It is used as the far hand,
 * because at the stove the near one is on the spoon. Without `as const` the wrist would widen to
 * number[] and the hand to string.
 */
const raisedHand = { wrist: [-86, 62], hand: 'softlyClosed' } as const;

/**
 * Reached in frame 7 and left from 46 to 53, the same frames in which the bubble opens and closes.
 * Change them together.
 */
const askingMom: Pose = { head: 4, far: raisedHand };

/** At her place by the table. */
export const pemmaAsksWhetherItIsForHer = symbol('Babystnd34whatmomcopy', {
  frames: 54,
  layers: standing({
    dress: 'apron',
    eyes: { 0: lookingAhead.inStepOnce(1), 7: lookingUpLeft.inStep(19), 46: lookingUpLeft.inStep(1), 53: lookingAhead },
    mouth: {
      0: talkingMouth.atFrame(14),
      11: talkingMouth.inStepOnce(),
      40: talkingMouth.atFrame(37),
      46: talkingMouth.atFrame(14),
    },
    poses: withNods({ 0: {}, 7: askingMom, 46: askingMom, 53: {} }, [11, 40], speechNods),
    // Above her, because Mom stands beside her and would cover the bubble
    over: pemmaSpeech
      .atFrame(12)
      .at({ x: -20, y: -140, scale: 0.392, alpha: 0 })
      .to(7, { x: -55, y: -258, scale: 0.97, alpha: 1 })
      .stayUntil(46)
      .back(53),
  }),
  scripts: { ...speaks(16, 41), 46: stoppingSounds('talkSND'), 53: done('needHelpMom') },
});

// At the stove she looks up from her pot

export const upFromPot: Pose = { ...atSpoon, head: 1 };
/**
 * Built on atSpoon, so her near hand stays on the spoon while the other talks. Her head comes up
 * in two steps: from -6.4 when stirring to 1 in frame 7, then to 5 in frame 18.
 */
export const talkingToMom: Pose = { ...atSpoon, head: 5, far: raisedHand };

/**
 * It starts and ends in `stirring`, the pose in which pemmaCooks begins, so going from one to the
 * other does not make her jump. She looks up first; the bubble is hidden until frame 12 and opens
 * by 18, along with her hand. The pot has its spoon in it here, because her hand on it does not
 * move, whereas pemmaCooks lets the hand carry a separate spoon. `canPemma1Help` is reported in
 * the last frame, after the bubble has closed.
 */
export const pemmaAsksToHelp = symbol('Babystnd34momlook', {
  frames: 104,
  layers: standing(
    {
      eyes: {
        0: lookingDown.inStepOnce(2),
        7: lookingUpLeft.atFrame(2),
        18: lookingUpLeft.inStep(19),
        97: lookingUpLeft.inStepOnce(2),
        103: lookingDown.inStepOnce(2),
      },
      mouth: {
        0: talkingMouth.atFrame(4),
        22: talkingMouth.inStep(4),
        92: talkingMouth.atFrame(14),
        103: talkingMouth.atFrame(4),
      },
      poses: withNods(
        { 0: stirring, 7: upFromPot, 12: upFromPot, 18: talkingToMom, 97: talkingToMom, 103: stirring },
        [22, 92],
        speechNods,
      ),
      over: pemmaSpeech
        .atFrame(0)
        .at({ x: -106, y: -100, scale: 0.307, alpha: 0 })
        .stayUntil(12)
        .to(18, { x: -252, y: -200, scale: 1.1, alpha: 1 })
        .stayUntil(97)
        .back(103)
        .onFrames(12),
    },
    behindTable(gasBottle(), potWithSpoon(), stove()),
  ),
  scripts: { ...speaks(25, 90), 103: done('canPemma1Help') },
});

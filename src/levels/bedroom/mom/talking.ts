/** What Mom says in the bedroom. */
import { eyesDown, eyesRight } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { lipSync, speechNods } from '../../../cast/mom/mouth.ts';
import { onHerRight, saying } from '../../../cast/mom/saying.ts';
import { withNods } from '../../../cast/speaking.ts';
import { momSpeech } from '../../../speech/mom.ts';
import { sentenceBubbles } from '../../../speech/spoken.ts';
import { sequence, symbol } from '../../../stage/index.ts';
import { done } from '../reports.ts';

/**
 * Mom swings between this pose and `pondering` from frame 5 to 27. At 34 she lets go of her chin,
 * just as the bubble starts to grow.
 */
const thinking: Pose = { head: -3, lean: -1, near: { wrist: [6, 4], hand: 'pointing' } };
/**
 * The wrist moves by only 2 each way while the head turns from -3 to 4, which keeps the hand close
 * to the chin.
 */
const pondering: Pose = { head: 4, lean: 1.5, near: { wrist: [8, 6], hand: 'pointing' } };
/**
 * Held from frame 106 to 182, past the end of her speech at 155, until the bubble shrinks. It sets
 * no wrist, since her hand has already left her chin.
 */
const deciding: Pose = { head: 5, lean: -1.5, tall: 1.008 };

/** Hand at her chin, Mom thinks of the new dress, and then of what to do about it. */
export const momThinksOfDress = symbol('Mom_think_say_L2', {
  frames: 190,
  layers: standing(
    {
      eyes: sequence({
        0: eyesRight.atFrame(1),
        34: eyesDown.inStepOnce(2),
        40: eyesDown.inStepOnce(19),
        182: eyesDown.inStepOnce(1),
        189: eyesDown.atFrame(1),
      }),
      mouth: sequence({ 0: lipSync.atFrame(0), 44: lipSync.inStep(0), 155: lipSync.atFrame(29), 182: lipSync.atFrame(0) }),
      poses: withNods(
        {
          0: {},
          5: thinking,
          10: pondering,
          14: thinking,
          21: pondering,
          27: thinking,
          34: {},
          40: { head: 3 },
          98: { head: 3 },
          106: deciding,
          182: deciding,
          189: {},
        },
        [44, 155],
        speechNods,
      ),
      over: sentenceBubbles(momSpeech, { ...onHerRight, x: 54, y: -26 }, [
        { sentence: 14, grows: [34, 40], shrinks: [182, 189], scale: 0.49, speck: [0.12, 0.12] },
      ]),
    },
    // Her hand lies over her chin
    ({ head, near, far, body, hair }) => [near.hand, head, [near.forearm, near.upperArm, body], far.all, hair],
  ),
  scripts: { 189: done('newDress') },
});

/**
 * `lips` and `rest` both begin at 12, but `rest` ends at 97, nine frames after the lips stop, and
 * seven more lead to the last frame, 104. With a longer sentence, both ranges and `frames` have to
 * grow together.
 */
export const momPraisesPemma = saying('Mom_lipsing3_uRGoodMyKid', {
  frames: 105,
  sentence: 15,
  from: onHerRight,
  scale: 0.49,
  lips: [12, 88],
  rest: [12, 97],
  gesture: { lean: 2.5 },
  then: done('momSaidURGud'),
});

/** The rabbit hangs on the curtain, and Pemma is angry with it. */
import { gaze, lookingAhead } from '../../../cast/pemma/eyes.ts';
import { standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { talkingMouth } from '../../../cast/pemma/mouths.ts';
import { strokes } from '../../../cast/strokes.ts';
import { speaks } from '../../../game/scripts.ts';
import { pemmaSpeech } from '../../../speech/pemma.ts';
import { sentenceBubbles } from '../../../speech/spoken.ts';
import { symbol } from '../../../stage/index.ts';
import { onHerLeft } from '../../../cast/pemma/saying.ts';
import { afterPasses, done } from '../reports.ts';

/**
 * Builds Pemma's two clips for the rabbit on the curtain, both with this gaze. In the first she
 * shakes her fists in a loop of 22 frames and reports angryDone after two passes. In the second
 * she speaks a sentence in a bubble, throws herself about in time with it, and reports
 * shoutOnRabbit on the last frame, when she is back at rest.
 */
const lookingAtRabbit = gaze(['Eyebkink001side', 'Eyeblink002side'], { iris: [-6.2, 6.9] }, { iris: [15.6, 8.1] });

/** She shakes her fists twice while her head sways once. */
const fists = (head: number, lean: number): Pose => ({
  head,
  lean,
  tall: 0.97,
  near: { wrist: [48, 98], hand: 'gripping' },
  far: { wrist: [-84, 96], hand: 'gripping' },
});
const shaking: Pose = {
  head: -3,
  lean: -3,
  tall: 1.015,
  near: { wrist: [62, 62], hand: 'gripping' },
  far: { wrist: [-110, 58], hand: 'gripping' },
};

/**
 * The poses on 0 and 21 are the same, so the loop closes without a jump. `shaking` comes on 5 and
 * 15, while her head goes from 2 to -8 and back only once. With two passes the report comes after
 * 44 frames.
 */
export const pemmaIsAngry = symbol('Babystnd34Angry', {
  frames: 22,
  layers: standingSlowly({
    eyes: lookingAtRabbit,
    mouth: 'wideOpen',
    poses: { 0: fists(2, -2), 5: shaking, 10: fists(-8, -7), 15: shaking, 21: fists(2, -2) },
  }),
  scripts: { 21: afterPasses(2, 'angryDone') },
});

const arms: Pose = { near: { wrist: [58, 62], hand: 'pointing' }, far: { wrist: [-100, 60], hand: 'pointing' } };
/** Her whole body scolds: with her words she throws herself forward, and her fingers wag. */
const shouting: Pose = {
  head: -1,
  lean: 4,
  near: { wrist: [68, 8], hand: 'pointing' },
  far: { wrist: [-114, 12], hand: 'pointing' },
};
const scolding: Pose = {
  head: -5,
  lean: 0,
  tall: 0.95,
  near: { wrist: [56, 26], hand: 'pointing', bend: -16 },
  far: { wrist: [-134, 34], hand: 'pointing', bend: -30 },
};

/**
 * Four strokes of 20 frames from 18 on reach to 98, which fits the speech from 18 to 99; change
 * one and the other has to follow. The bubble grows on 0 to 7 and shrinks on 112 to 119, while her
 * pose and eyes return to rest, so that the next state can take over from there.
 */
export const pemmaShoutsAtRabbit = symbol('Babystnd34lipsing_shout_on_rabbit_L2', {
  frames: 120,
  layers: standingSlowly({
    eyes: { 0: lookingAtRabbit, 112: lookingAtRabbit.inStepOnce(1), 119: lookingAhead },
    mouth: { 0: talkingMouth.atFrame(44), 11: talkingMouth.inStep(14), 105: talkingMouth.atFrame(0) },
    poses: {
      0: arms,
      7: shouting,
      14: shouting,
      ...strokes(20, [shouting, scolding], { times: 4, from: 18 }),
      112: shouting,
      119: {},
    },
    over: sentenceBubbles(pemmaSpeech, onHerLeft, [
      { sentence: 11, grows: [0, 7], shrinks: [112, 119], scale: 1.07, speck: [0.325, 0.33] },
    ]),
  }),
  scripts: { ...speaks(18, 99), 119: done('shoutOnRabbit') },
});

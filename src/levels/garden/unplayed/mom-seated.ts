/** Mom seated at the garden table. Never shown in play, where only Pemma sits there. */
import { breathing, calmSeated, merrySeated, tenseSeated } from '../../../cast/mom/breath.ts';
import { seatedEyesAhead, seatedEyesAside } from '../../../cast/mom/eyes.ts';
import { lipSync } from '../../../cast/mom/mouth.ts';
import { momBodyInGarden as body } from '../../../cast/mom/parts.ts';
import { line } from '../../../cast/mom/saying.ts';
import { seated, type SeatedPose } from '../../../cast/mom/seated.ts';
import { momSpeechLater as speech } from '../../../speech/mom.ts';
import { sentenceBubbles } from '../../../speech/spoken.ts';
import { sequence, symbol } from '../../../stage/index.ts';
import { afterPasses, done } from '../reports.ts';
import { momSmoothieInHand } from '../smoothie.ts';

export const momWaiting = breathing('Mom_sitingnormal', seated, { ...calmSeated, frames: 23, body });
export const momLaughing = breathing('Mom_sitinghappy', seated, { ...merrySeated, body });
export const momWorried = breathing('Mom_sitingtense', seated, { ...tenseSeated, frames: 21, body });
/**
 * The far arm given here comes after the spread, so it replaces what `tenseSeated` sets for `pose`
 * and `peak`. Between the two, the wrist goes from [-52, -50] to [-62, -40], 10 units along each
 * axis, with the hand spread throughout.
 */
export const momRefusing = breathing('Mom_sitingNo', seated, {
  ...tenseSeated,
  frames: 19,
  body,
  pose: { far: { wrist: [-52, -50], hand: 'spread' } },
  peak: { head: -5, far: { wrist: [-62, -40], hand: 'spread' } },
});

const sipping: SeatedPose = { near: { wrist: [29, -38], hand: 'flat' } };
const swallowing: SeatedPose = { head: 2.5, near: { wrist: [30, -41], hand: 'flat' } };
/**
 * The poses at 0 and 20 are the same, so the sip can repeat without a jump; only after repeated
 * passes does frame 20 report `milkShakeDone`. Layers are listed front to back: the hand and
 * forearm must stay before the glass for her fingers to close over it, and `near.carries` makes
 * the glass follow that hand.
 */
export const momDrinksSmoothie = symbol('Mom_sitingdrink', {
  frames: 21,
  layers: seated(
    { body, eyes: seatedEyesAhead, mouth: 'drinking', poses: { 0: sipping, 10: swallowing, 20: sipping } },
    ({ head, near, far, body, hair }) => [
      [near.hand, near.forearm],
      near.carries(momSmoothieInHand.at({ x: 20, y: -56, scale: 0.6 })),
      [near.upperArm, head[0]!, head[1]!],
      [far.hand, far.forearm, head[2]!, body, far.upperArm, hair],
    ],
  ),
  scripts: { 20: afterPasses(3, 'milkShakeDone') },
});

/**
 * `last` is the clip's final frame, not its length: 150 gives keys 0, 7, 143 and 150. It must be
 * above 14, or the glance back would start before the glance aside.
 */
const toPemma = (last: number) =>
  sequence({
    0: seatedEyesAhead.inStepOnce(2),
    7: seatedEyesAside.inStep(34),
    [last - 7]: seatedEyesAside.inStepOnce(3),
    [last]: seatedEyesAhead.atFrame(2),
  });
const onHerLeft = { x: -34, y: -96 } as const;

/**
 * The first bubble is gone at 82 and the second starts at 89, so they never overlap. The lips rest
 * from 75, when the first begins to shrink, to 96, when the second is fully grown.
 */
export const momPraisesWork = symbol('Mom_sitinglip3', {
  frames: 151,
  layers: seated({
    body,
    eyes: toPemma(150),
    mouth: sequence({
      0: lipSync.atFrame(0),
      11: lipSync.inStep(0),
      75: lipSync.atFrame(40),
      96: lipSync.inStep(40),
      143: lipSync.inStep(12),
      150: lipSync.atFrame(0),
    }),
    poses: { 0: {}, 7: { head: 3 }, 143: { head: 3 }, 150: {} },
    over: sentenceBubbles(speech, onHerLeft, [
      { sentence: 6, grows: [0, 7], shrinks: [75, 82], scale: 0.5, speck: [0.104, 0.104] },
      { sentence: 7, grows: [89, 96], shrinks: [143, 150], scale: 0.5, speck: [0.104, 0.104] },
    ]),
  }),
  scripts: { 150: done('greatWork') },
});

/**
 * With 85 frames the last is 84, and the eyes, the `rest` range and the script all use it; change
 * them together.
 */
export const momWantsToRest = symbol('Mom_sitinglip3copy', {
  frames: 85,
  layers: seated({
    body,
    eyes: toPemma(84),
    ...line<SeatedPose>({ frames: 85, sentence: 9, speech, scale: 0.5, from: onHerLeft, lips: [11, 76], rest: [12, 84] }),
  }),
  scripts: { 84: done('letsRest') },
});

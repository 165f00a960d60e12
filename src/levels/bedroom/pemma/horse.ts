/** The rocking horse, and Pemma on it, with whom the bedroom begins. */
import { lookingAhead, lookingUpRight } from '../../../cast/pemma/eyes.ts';
import { horseParts, onHorse, type Pose } from '../../../cast/pemma/figure.ts';
import { speechNods, talkingMouth } from '../../../cast/pemma/mouths.ts';
import { moodsOf, pemmaRig } from '../../../cast/pemma/states.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { withNods } from '../../../cast/speaking.ts';
import { speaks, stop, stoppingSounds } from '../../../game/scripts.ts';
import { horseBody, horseHandle, horseHead, horseRockers, largeShadow } from '../../../props/cutouts.ts';
import { pemmaSpeech } from '../../../speech/pemma.ts';
import { frames, symbol, type Pace, type Place } from '../../../stage/index.ts';
import { done } from '../reports.ts';

/** She drives it on: as it tips back she leans back, with straight arms. */
const riding: Pose = {
  head: -3,
  lean: 4,
  tall: 1.015,
  near: { elbow: [27, 80], wrist: [-22, 90], hand: 'onRockingHorse' },
  far: { elbow: [-53, 71], wrist: [-108, 112], hand: 'onRockingHorse' },
};

const moods = waiting(
  onHorse,
  {
    normal: 'Babystnd34sittingnormalhors',
    laugh: 'Babystnd34sittinglaughhors',
    watch: 'Babystnd34sittingwatchhors',
    tense: 'Babystnd34sittingtensehors',
    sob: 'Babystnd34sittingsobinghors',
  },
  { overrides: { normal: { peak: riding } } },
);

const thinking = onHorse.chinInHand;
const thinkingHard = { ...thinking, head: -4 };
const talking = { head: 4 };

export const pemmaThinksOnHorse = symbol('Babystnd34sittingnormalhors_think_anim_L2', {
  frames: 115,
  layers: onHorse(
    {
      eyes: { 0: lookingUpRight.atFrame(14), 28: lookingUpRight.inStepOnce(1), 36: lookingAhead, 114: lookingAhead.inStep(1) },
      mouth: { 0: 'smiling', 40: talkingMouth.inStep(), 106: talkingMouth.atFrame(66), 114: talkingMouth.atFrame(14) },
      poses: withNods(
        { 0: {}, 5: thinking, 9: thinkingHard, 14: thinking, 21: thinkingHard, 28: thinking, 36: talking, 106: talking, 114: {} },
        [40, 106],
        speechNods,
      ),
      over: pemmaSpeech
        .atFrame(13)
        .at({ x: -106, y: -100, scale: 0.24, alpha: 0 })
        .stayUntil(28)
        .to(36, { x: -276, y: -194, scale: 1.12, alpha: 1 })
        .stayUntil(106)
        .back(114)
        .onFrames(28),
    },
    ({ features, face, near, body, far }) => [
      near.hand,
      horseHead.at(horseParts.head),
      [...features, far.hand, face],
      [near.forearm, near.upperArm, body],
      horseBody.at(horseParts.body),
      horseHandle.at(horseParts.handle),
      [far.forearm, far.upperArm],
    ],
  ),
  scripts: { ...speaks(36, 106), 114: done('rockerThinkDone') },
});

/** Turned so that her clips are upright at the end of the horse's swing. */
const at = { x: 17.3, y: -143.1, scale: 0.52, turn: 2 };

const pemmaOnHorse = pemmaRig('zfgdfgsdfs', {
  at,
  states: [
    ['normal', moods.normal.named('b1').at(at)],
    ...moodsOf(moods, ['laugh', 'watch', 'tense', 'sob']),
    ['think', pemmaThinksOnHorse.named('b1_1').at(at)],
  ],
  under: [horseRockers.at({ x: -3.5, y: -24.2, scale: 1.294, turn: 2 })],
});

/** Frames of one swing, to and fro. The top, where she is, swings a little further. */
export const swing = 24;
const slowAtEnds: Pace = [0.3, 0.3];

/** Each new swing silences the sound of her looking about. */
const rocking = symbol('hrusduifk', {
  frames: swing,
  layers: [
    pemmaOnHorse
      .named('baby7')
      .at({ x: 16, y: 58.7, reg: [16, -7.2], turn: -2 })
      .to(11, { turn: 4.1, skew: [4, 0] }, slowAtEnds)
      .to(swing - 1, { turn: -2, skew: [0, 0] }, slowAtEnds),
  ],
  scripts: { 0: stoppingSounds('watchSND') },
});

/** The empty horse stands as it does in her clips, so that it does not move when she is lifted off. */
const standing = ({ x, y, scale }: { x: number; y: number; scale: number }): Place => ({
  x: 12.54 + 0.52 * x,
  y: -77.18 + 0.52 * y,
  scale: 0.52 * scale,
});

export const rockingHorse = symbol('Mc_rockinghorse', {
  frames: 2,
  labels: { empty: 0, with_baby: 1 },
  layers: [
    frames({
      0: [
        horseHead.at(standing(horseParts.head)),
        horseBody.at(standing(horseParts.body)),
        horseHandle.at(standing(horseParts.handle)),
        horseRockers.at(standing(horseParts.rockers)),
      ],
      1: rocking.named('h11'),
    }),
    largeShadow.at({ x: 7.5, y: 74, scale: [0.78, 0.4], alpha: 0.621 }),
  ],
  scripts: { 0: stop },
});

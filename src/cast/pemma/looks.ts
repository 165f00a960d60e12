/** Pemma looks at somebody, thinks, or says that she is done: standing clips that the rigs of several rooms share. */
import { afterPasses, speaks, reporting } from '../../game/scripts.ts';
import { pemmaSpeech } from '../../speech/pemma.ts';
import { state } from '../../game/state.ts';
import { symbol } from '../../stage/index.ts';
import { breathing, calm } from './breath.ts';
import { lookingAhead, lookingRight, lookingUpLeft, lookingUpRight } from './eyes.ts';
import { standing, type Pose } from './figure.ts';
import { pemmaHair2 } from './hair.ts';
import { talkingMouth } from './mouths.ts';

const looks = { ...calm, hair: pemmaHair2, out: 11, back: 12 };

export const pemmaLooksRight = breathing('Babystnd34normalmomlook', standing, {
  ...looks,
  eyes: lookingRight,
  peak: { ...calm.peak, tall: 1.0073 },
});
export const pemmaLooksRight2 = breathing('Babystnd34normalR_look_mom2_L4', standing, {
  ...looks,
  eyes: lookingRight,
  out: 10,
  back: 11,
  peak: { ...calm.peak, bodyBy: [0, -0.5] },
});
export const pemmaLooksUp = breathing('Babystnd34normalcurtain', standing, {
  ...looks,
  eyes: lookingUpLeft,
  peak: { ...calm.peak, bodyBy: [0, -0.2] },
});

export const pemmaThinks = breathing('Babystnd34think', standing, {
  eyes: lookingUpRight,
  hair: pemmaHair2,
  out: 7,
  back: 7,
  pose: {
    far: {
      hand: 'thinking',
      parts: [
        { x: -33.6, y: 30, scale: [0.942, 1.063], skew: [24.5, 18.9], reg: [0.1, -25.4] },
        { x: -53.5, y: 80.4, scale: [0.994, 1.106], skew: [166, -14], reg: [-1.9, -25.4] },
        { x: -66.4, y: 37.6, scale: 1.143, skew: [128, -52], reg: [-10.2, -10.9] },
      ],
    },
  },
  peak: { head: -4.2, headBy: [-0.2, 1.2], farUp: [0, [0, 1.5], [0, 20.7]] },
  // Her hand holds the chin, below the mouth
  order: (pemma) => [
    pemma.features,
    pemma.far.hand,
    pemma.face,
    pemma.near.all,
    pemma.body,
    pemma.far.forearm,
    pemma.far.upperArm,
  ],
  scripts: { 14: afterPasses(4, 'pemma1thinkDone') },
});

const toMom: Pose = {
  head: -5.4,
  headBy: [0.3, 1.7],
  far: { elbow: [-48.3, 73.6], wrist: [-82.6, 65.1], hand: 'softlyClosed', turn: 75.5 },
};

export const pemmaSaysSheIsDone = symbol('Babystnd34Idone', {
  frames: 82,
  layers: standing({
    hair: pemmaHair2,
    eyes: { 0: lookingAhead, 7: lookingRight, 81: lookingAhead },
    mouth: { 0: talkingMouth.held(0), 11: talkingMouth.inStep(), 69: talkingMouth.held(0) },
    poses: { 0: {}, 7: toMom, 74: toMom, 81: {} },
    over: pemmaSpeech
      .held(8)
      .at({ x: 105.9, y: -147.5, scale: 0.262, mirrored: true, alpha: 0 })
      .to(7, { x: 212.8, y: -197.3, scale: 1.02, alpha: 1 })
      .rest(74)
      .back(81),
  }),
  scripts: {
    ...speaks(15, 69),
    // The living room's fish jumps for her
    40: () => state.currentStep?.child('fish')?.goToAndStop(1),
    81: reporting('watzRemaining'),
  },
});

/** Pemma looks at somebody, thinks, or says that she is done: standing clips that the rigs of several rooms share. */
import { afterPasses, speaks, reporting } from '../../game/scripts.ts';
import { pemmaSpeech } from '../../speech/pemma.ts';
import { state } from '../../game/state.ts';
import { symbol } from '../../stage/index.ts';
import { breathing, calm } from './breath.ts';
import { lookingAhead, lookingRight, lookingUpLeft } from './eyes.ts';
import { inApron, standingSlowly, type Pose } from './figure.ts';
import { talkingMouth } from './mouths.ts';

const normal = standingSlowly.breaths.normal;

export const pemmaLooksRight = breathing('Babystnd34normalmomlook', standingSlowly, {
  ...normal,
  eyes: lookingRight,
  peak: { ...calm.peak, tall: 1.0073 },
});
export const pemmaLooksRight2 = breathing('Babystnd34normalR_look_mom2_L4', standingSlowly, {
  ...normal,
  eyes: lookingRight,
  toPeak: 10,
  toRest: 11,
  peak: { ...calm.peak, bodyBy: [0, -0.5] },
});
export const pemmaLooksUp = breathing('Babystnd34normalcurtain', standingSlowly, {
  ...normal,
  eyes: lookingUpLeft,
  peak: { ...calm.peak, bodyBy: [0, -0.2] },
});

/** She looks up after she has put the salad into the fridge. This never comes up in play. */
export const pemmaLooksUpInApron = breathing('Babystnd34normalicelook', inApron, {
  ...inApron.breaths.normal,
  eyes: lookingUpLeft,
  scripts: { 23: afterPasses(2, 'placedSalad') },
});

export const pemmaThinks = breathing('Babystnd34think', standingSlowly, {
  ...standingSlowly.breaths.think,
  scripts: { 14: afterPasses(4, 'pemma1thinkDone') },
});

const toMom: Pose = {
  head: -5.4,
  headBy: [0.3, 1.7],
  far: { elbow: [-48.3, 73.6], wrist: [-82.6, 65.1], hand: 'softlyClosed', turn: 75.5 },
};

export const pemmaSaysSheIsDone = symbol('Babystnd34Idone', {
  frames: 82,
  layers: standingSlowly({
    eyes: { 0: lookingAhead, 7: lookingRight, 81: lookingAhead },
    mouth: { 0: talkingMouth.atFrame(0), 11: talkingMouth.inStep(), 69: talkingMouth.atFrame(0) },
    poses: { 0: {}, 7: toMom, 74: toMom, 81: {} },
    over: pemmaSpeech
      .atFrame(8)
      .at({ x: 105.9, y: -147.5, scale: 0.262, mirrored: true, alpha: 0 })
      .to(7, { x: 212.8, y: -197.3, scale: 1.02, alpha: 1 })
      .stayUntil(74)
      .back(81),
  }),
  scripts: {
    ...speaks(15, 69),
    // The living room's fish jumps for her
    40: () => state.currentStep?.child('fish')?.goToAndStop(1),
    81: reporting('watzRemaining'),
  },
});

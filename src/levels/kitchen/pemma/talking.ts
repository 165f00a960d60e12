/** Pemma says something to Mom: she turns to her, a bubble opens beside her, and one hand goes along with the words. */
import { lookingAhead, lookingDown, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { talkingMouth } from '../../../cast/pemma/mouths.ts';
import { silences, sounds, speaks } from '../../../game/scripts.ts';
import { pemmaSpeech } from '../../../speech/pemma.ts';
import { filled, show, symbol } from '../../../stage/index.ts';
import { broomHead, broomStick, toyPotFront } from '../cutouts.ts';
import { broomAtRest, holdingBroom } from './broom.ts';
import { atSpoon, behindTable, gasBottle, potPlace, potWithSpoon, stirring, stove } from './stove.ts';
import { done, reporting } from '../reports.ts';

const raisedHand = { wrist: [-86, 62], hand: 'softlyClosed' } as const;

const askingMom: Pose = { head: 4, far: raisedHand };

/** At her place by the table. */
export const pemmaAsksWhetherItIsForHer = symbol('Babystnd34whatmomcopy', {
  frames: 54,
  layers: standing({
    dress: 'apron',
    eyes: { 0: lookingAhead.inStepOnce(1), 7: lookingUpLeft.inStep(19), 46: lookingUpLeft.inStep(1), 53: lookingAhead },
    mouth: { 0: talkingMouth.held(14), 11: talkingMouth.inStepOnce(), 40: talkingMouth.held(37), 46: talkingMouth.held(14) },
    poses: { 0: {}, 7: askingMom, 46: askingMom, 53: {} },
    // Above her: Mom stands beside her, and before the bubble
    over: pemmaSpeech
      .held(12)
      .at({ x: -20, y: -140, scale: 0.392, alpha: 0 })
      .to(7, { x: -55, y: -258, scale: 0.97, alpha: 1 })
      .rest(46)
      .back(53),
  }),
  scripts: { ...speaks(16, 41), 46: silences('talkSND'), 53: done('needHelpMom') },
});

// At the stove she looks up from her pot

const lookingUp: Pose = { ...atSpoon, head: 1 };
const talkingToMom: Pose = { ...atSpoon, head: 5, far: raisedHand };

export const pemmaAsksToHelp = symbol('Babystnd34momlook', {
  frames: 104,
  layers: standing(
    {
      eyes: {
        0: lookingDown.inStepOnce(2),
        7: lookingUpLeft.held(2),
        18: lookingUpLeft.inStep(19),
        97: lookingUpLeft.inStepOnce(2),
        103: lookingDown.inStepOnce(2),
      },
      mouth: { 0: talkingMouth.held(4), 22: talkingMouth.inStep(4), 92: talkingMouth.held(14), 103: talkingMouth.held(4) },
      poses: { 0: stirring, 7: lookingUp, 12: lookingUp, 18: talkingToMom, 97: talkingToMom, 103: stirring },
      over: pemmaSpeech
        .held(0)
        .at({ x: -106, y: -100, scale: 0.307, alpha: 0 })
        .rest(12)
        .to(18, { x: -252, y: -200, scale: 1.1, alpha: 1 })
        .rest(97)
        .back(103)
        .on(12),
    },
    behindTable(gasBottle(), potWithSpoon(), stove()),
  ),
  scripts: { ...speaks(25, 90), 103: done('canPemma1Help') },
});

const cookedFood = symbol('ffzxczxc', {
  layers: [
    show(
      filled('M-20.8 5.4C-20 1 -16.6 -1.6 -12.6 -1.8C-10.6 -5 -6 -6.2 -2.6 -5.2C0.6 -8 6.6 -7.8 9 -4.6C13 -5 16.4 -2.4 17 0.6C19.4 1.4 20.9 3.2 20.9 5.4C14 8.1 -13 8.1 -20.8 5.4Z', {
        linear: [-8, -7, 6, 7],
        stops: [[0, '#FFE9A8'], [0.5, '#FFC862'], [1, '#EE9A3C']],
      }),
    ),
  ],
}); // prettier-ignore

/** No play comes to this. */
export const pemmaSaysOkAtStove = symbol('Babystnd34okmom', {
  frames: 45,
  layers: standing(
    {
      eyes: {
        0: lookingDown.inStepOnce(2),
        7: lookingUpLeft.held(2),
        18: lookingUpLeft.inStep(19),
        38: lookingUpLeft.inStep(3),
        44: lookingAhead,
      },
      mouth: {
        0: talkingMouth.held(4),
        22: talkingMouth.inStepOnce(4),
        33: talkingMouth.held(35),
        38: talkingMouth.held(40),
        44: talkingMouth.held(14),
      },
      poses: { 0: stirring, 7: lookingUp, 12: lookingUp, 18: talkingToMom, 38: talkingToMom, 44: atSpoon },
      over: pemmaSpeech
        .held(1)
        .at({ x: -106, y: -100, scale: 0.279, alpha: 0 })
        .rest(12)
        .to(15, { x: -182, y: -150, scale: 0.64, alpha: 0.5 })
        .to(18, { x: -239, y: -188, scale: 1, alpha: 1 })
        .rest(38)
        .back(44)
        .on(12),
    },
    behindTable(
      gasBottle(),
      toyPotFront.at(potPlace),
      cookedFood.at({ x: potPlace.x, y: potPlace.y! - 13, mirrored: true }),
      potWithSpoon(),
      stove(),
    ),
  ),
  scripts: { 26: sounds('okH'), 44: reporting('pemmaSaidOk') },
});

const answeringMom: Pose = { ...holdingBroom, head: 5 };

/** No play comes to this. */
export const pemmaSaysOkWithBroom = symbol('Babystnd34ok', {
  frames: 40,
  layers: standing(
    {
      dress: 'apron',
      mouth: { 0: talkingMouth.held(0), 11: talkingMouth.inStepOnce(), 26: talkingMouth.held(32), 39: talkingMouth.held(0) },
      poses: { 0: holdingBroom, 7: answeringMom, 32: answeringMom, 39: holdingBroom },
      over: pemmaSpeech
        .held(4)
        .at({ x: 106, y: -100, scale: 0.273, alpha: 0, mirrored: true })
        .to(7, { x: 239, y: -188, scale: 1, alpha: 1 })
        .rest(32)
        .back(39),
    },
    (pemma) => [
      [pemma.far.hand, pemma.far.forearm, pemma.near.hand, pemma.near.forearm],
      broomHead.at(broomAtRest.head).shadow('rgba(0, 0, 0, 0.25)', 0, 0, 2),
      broomStick.at(broomAtRest.stick),
      pemma.head,
      [pemma.near.upperArm, pemma.body, pemma.far.upperArm],
    ],
  ),
  scripts: { 14: sounds('okH'), 39: done('pemmaSaidOk') },
});

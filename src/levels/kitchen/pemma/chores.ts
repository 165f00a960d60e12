/** Pemma at work and at play: she cooks on her toy stove, and sweeps. */
import { lookingDown } from '../../../cast/pemma/eyes.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { movedInStrokes, strokes } from '../../../cast/strokes.ts';
import { fadeIn } from '../../../game/put-back.ts';
import { state } from '../../../game/state.ts';
import { symbol, type Part } from '../../../stage/index.ts';
import { pemmaBySinkPlace, spiltMilkPlace } from '../places.ts';
import { broomHead, broomStick, spiltMilk, toyPotBack, toyPotFront, toySpoon } from '../cutouts.ts';
import { broomAtRest, broomPlaces, holdingBroom } from './broom.ts';
import { behindTable, gasBottle, handAtSpoon, potBackPlace, potPlace, spoonPlace, stirring, stove } from './stove.ts';
import { find, setParts } from '../words.ts';

/** She stirs round in the pot. `x` and `y` are how far her hand is from where it began. */
const stirringPose = (x: number, y: number, rest: Pose): Pose => {
  const { wrist, hand } = handAtSpoon;
  return { ...stirring, ...rest, near: { wrist: [wrist[0] + x, wrist[1] + y], hand } };
};

export const pemmaCooks = symbol('Babystnd34cooking', {
  frames: 23,
  layers: standing(
    {
      eyes: lookingDown,
      mouth: 'laughing',
      poses: strokes(22, [
        stirring,
        // Nearly upright, because Mom's answer stops her in the middle of this stroke
        stirringPose(-7, 2, { head: -2.5, lean: -0.2, tall: 0.995 }),
        stirringPose(-13.5, 0, { head: -6, lean: -1.8, tall: 0.98 }),
        stirringPose(-7, -5, { head: -9, lean: -2.4 }),
      ]),
    },
    (pemma) =>
      behindTable(
        gasBottle(),
        toyPotFront.at(potPlace),
        pemma.near.carries(toySpoon.at(spoonPlace)),
        toyPotBack.at(potBackPlace),
        stove(),
      )(pemma),
  ),
});

const strokeOut: Pose = {
  head: -5,
  faceBy: [-12.3, 2.4],
  lean: -1.1,
  near: { elbow: [45.5, 81.1], wrist: [9.8, 108.1], handSize: 1.05 },
  far: { elbow: [-68.8, 72.4], wrist: [-21.9, 80.3], hand: 'holdingStick' },
};
const broomOut = broomPlaces([-7, 94], [-18.5, 335.6], 1.05);

/** Half way out she puts her weight on the broom, and half way back she straightens up and lifts it. */
const pressing: Pose = {
  head: -6,
  lean: -3.2,
  tall: 0.965,
  near: { elbow: [52, 82], wrist: [17.5, 111], handSize: 1.02 },
  far: { elbow: [-68, 78], wrist: [-20, 88.5], hand: 'holdingStick' },
};
const broomDown = broomPlaces([-4, 100], [21, 323], 1.03);
const lifting: Pose = {
  head: 1,
  lean: 2.4,
  tall: 1.012,
  near: { elbow: [56, 74], wrist: [20, 99.5], handSize: 1.02 },
  far: { elbow: [-63, 68], wrist: [-17.5, 75], hand: 'holdingStick' },
};
const broomUp = broomPlaces([-2, 87], [14, 298], 1.02);

const broom = [broomAtRest, broomDown, broomOut, broomUp];
const sweeping = (part: Part, of: 'stick' | 'head'): Part =>
  movedInStrokes(part, 20, broom.map((places) => places[of]), { times: 2 }).brought(); // prettier-ignore

export const pemmaSweeps = symbol('Babystnd34broom', {
  frames: 41,
  layers: standing(
    {
      dress: 'apron',
      eyes: lookingDown,
      poses: strokes(20, [holdingBroom, pressing, strokeOut, lifting], { times: 2 }),
    },
    (pemma) => [
      [pemma.far.hand, pemma.far.forearm, pemma.near.hand, pemma.near.forearm],
      sweeping(broomHead.at({}), 'head').shadow('rgba(0, 0, 0, 0.25)', 2),
      sweeping(broomStick.at({}), 'stick'),
      spiltMilk.named('milk').at(relativeToPemma(pemmaBySinkPlace, spiltMilkPlace)),
      pemma.head,
      [pemma.near.upperArm, pemma.body, pemma.far.upperArm],
    ],
  ),
  scripts: {
    // She stops when there is ice cream. Until then there is less milk after every pass
    40(clip) {
      if (find('iceC1').visible) {
        state.responseTimeH = 0;
        setParts({ baby3: 'normal' });
        fadeIn(find('broom'));
        return;
      }
      const milk = clip.child('milk')!;
      milk.scaleX *= 0.92;
      milk.scaleY *= 0.92;
    },
  },
});

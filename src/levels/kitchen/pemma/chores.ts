/** Pemma at work and at play: she cooks on her toy stove, sweeps, sets the chair upright and turns the globe. */
import { picture } from '../../../art/words.ts';
import { lookingAhead, lookingDown, lookingUp } from '../../../cast/pemma/eyes.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { pemmaHair2 } from '../../../cast/pemma/hair.ts';
import { seenByPemma } from '../../../cast/standpoint.ts';
import { comeBack } from '../../../game/put-back.ts';
import { stop } from '../../../game/scripts.ts';
import { state } from '../../../game/state.ts';
import { role, symbol, type Part } from '../../../stage/index.ts';
import { chairPlace, pemmaByChairPlace, pemmaBySinkPlace, spiltMilkPlace } from '../places.ts';
import { chair, globeInTurn } from '../props.ts';
import { broomHead, broomStick, spiltMilk, toyPotBack, toyPotFront, toySpoon } from '../cutouts.ts';
import { broomAtRest, broomBetween, holdingBroom } from './broom.ts';
import { behindTable, gasBottle, handAtSpoon, potBackPlace, potPlace, spoonPlace, stirring, stove, table } from './stove.ts';
import { done } from '../reports.ts';
import { find, now } from '../words.ts';

/** Over to the other side of the pot. */
const stirred = -13.5;

export const pemmaCooks = symbol('Babystnd34cooking', {
  frames: 23,
  layers: standing(
    {
      eyes: lookingDown,
      mouth: 'laughing',
      poses: {
        0: stirring,
        11: { head: stirring.head! - 2, near: { ...handAtSpoon, wrist: [handAtSpoon.wrist[0] + stirred, handAtSpoon.wrist[1]] } },
        22: stirring,
      },
    },
    behindTable(
      gasBottle(),
      toyPotFront.at(potPlace),
      toySpoon
        .at(spoonPlace)
        .to(11, { x: spoonPlace.x! + stirred })
        .back(22),
      toyPotBack.at(potBackPlace),
      stove(),
    ),
  ),
});

const strokeOut: Pose = {
  head: -5,
  faceBy: [-12.3, 2.4],
  lean: -1.1,
  near: { elbow: [45.5, 81.1], wrist: [9.8, 108.1], handSize: 1.05 },
  far: { elbow: [-68.8, 72.4], wrist: [-21.9, 80.3], hand: 'holdingStick' },
};
const broomOut = broomBetween([-7, 94], [-18.5, 335.6], 1.05);

/** Half way out she puts her weight on the broom, and half way back she straightens up and lifts it. */
const pressing: Pose = {
  head: -6,
  lean: -3.2,
  tall: 0.965,
  near: { elbow: [52, 82], wrist: [17.5, 111], handSize: 1.02 },
  far: { elbow: [-68, 78], wrist: [-20, 88.5], hand: 'holdingStick' },
};
const broomDown = broomBetween([-4, 100], [21, 323], 1.03);
const lifting: Pose = {
  head: 1,
  lean: 2.4,
  tall: 1.012,
  near: { elbow: [56, 74], wrist: [20, 99.5], handSize: 1.02 },
  far: { elbow: [-63, 68], wrist: [-17.5, 75], hand: 'holdingStick' },
};
const broomUp = broomBetween([-2, 87], [14, 298], 1.02);

const sweeping = (part: Part, of: 'stick' | 'head'): Part => {
  part.at(broomAtRest[of]);
  for (const start of [0, 20])
    part
      .to(start + 5, broomDown[of])
      .to(start + 10, broomOut[of])
      .to(start + 15, broomUp[of])
      .to(start + 20, broomAtRest[of]);
  return part;
};

export const pemmaSweeps = symbol('Babystnd34broom', {
  frames: 41,
  layers: standing(
    {
      dress: 'apron',
      eyes: lookingDown,
      poses: {
        0: holdingBroom,
        5: pressing,
        10: strokeOut,
        15: lifting,
        20: holdingBroom,
        25: pressing,
        30: strokeOut,
        35: lifting,
        40: holdingBroom,
      },
    },
    (pemma) => [
      [pemma.far.hand, pemma.far.forearm, pemma.near.hand, pemma.near.forearm],
      sweeping(broomHead.at({}), 'head').shadow('rgba(0, 0, 0, 0.25)', 2),
      sweeping(broomStick.at({}), 'stick'),
      spiltMilk.named('milk').at(seenByPemma(pemmaBySinkPlace, spiltMilkPlace)),
      pemma.head,
      [pemma.near.upperArm, pemma.body, pemma.far.upperArm],
    ],
  ),
  scripts: {
    // She stops when there is ice cream. Until then there is less milk after every pass
    40(clip) {
      if (find('iceC1').visible) {
        state.responseTimeH = 0;
        now({ baby3: 'normal' });
        comeBack(find('broom'));
        return;
      }
      const milk = clip.child('milk')!;
      milk.scaleX *= 0.92;
      milk.scaleY *= 0.92;
    },
  },
});

// No play comes to these. The chair has tipped over, and she has the other hair here

/** Her hand is on the corner of its seat, so much higher or lower. */
const atChair = (down: number): Pose => ({
  head: -4.1,
  faceBy: [-7.8, 1.5],
  far: { wrist: [-81, 73 + down], hand: 'softlyClosed' },
});
const chairBefore = seenByPemma(pemmaByChairPlace, chairPlace);

/** She shakes it twice, then it stands. */
export const pemmaSetsChairUpright = symbol('Babystnd34ChairsetA', {
  frames: 40,
  layers: standing(
    {
      dress: 'apron',
      hair: pemmaHair2,
      mouth: { 0: 'smiling', 7: 'laughing', 32: 'smiling' },
      poses: {
        0: {},
        7: atChair(0),
        12: atChair(-4),
        17: atChair(0),
        22: atChair(-3),
        27: atChair(6),
        32: atChair(7),
        39: {},
      },
    },
    (pemma) => [
      pemma.far.hand,
      role({ 0: chair.held(0), 28: chair.held(1) })
        .at(chairBefore)
        .rest(7)
        .to(12, { turn: -3.2 })
        .to(17, { turn: 0 })
        .to(22, { turn: -2.2 })
        .to(27, { turn: 4.8 })
        .cut(28, { turn: 0 }),
      [pemma.head, pemma.near.all, pemma.body, pemma.far.forearm, pemma.far.upperArm],
    ],
  ),
  scripts: { 39: done('chairSet') },
});

const pemmaSeated = symbol('seat', {
  layers: standing({ hair: pemmaHair2 }, (pemma) => [
    pemma.head,
    picture('pemma/bodies/pemma-body-seated-with-arms').at({ x: -78, y: -6, scale: 0.5 }),
  ]),
});

export const pemmaSitsDownOnChair = symbol('Babystnd34Chairseat', {
  frames: 8,
  layers: [
    pemmaSeated
      .at({ x: -3.9, y: 19 })
      .to(2, { x: -61.6, y: 21.6 })
      .to(5, { x: -148.2, y: 25.6 })
      .cut(6, { x: -170.7, y: 21.1, scale: 1.05, mirrored: true })
      .on(0, 6),
    chair.held(1).at(chairBefore),
  ],
  scripts: { 7: stop },
});

const below: Pose = { head: -10.1, far: { elbow: [-74, 72], wrist: [-62, 112], hand: 'nearResting' } };
const above: Pose = { head: -4.4, tall: 1.01, far: { elbow: [-74, 60], wrist: [-50, 88], hand: 'nearResting' } };

/** Her hand strokes over it and back. */
export const pemmaTurnsGlobe = symbol('Babystnd34globeplay', {
  frames: 17,
  layers: standing(
    { dress: 'apron', eyes: lookingDown, mouth: 'laughing', poses: { 0: below, 8: above, 16: below } },
    (pemma) => [
      pemma.far.hand,
      globeInTurn.at({ x: -29.4, y: 119.6, scale: 1.542 }),
      table(),
      pemma.head,
      [pemma.near.all, pemma.body, pemma.far.forearm, pemma.far.upperArm],
    ],
  ),
});

const toCookies: Pose = { head: 9.3, faceBy: [14.1, 0], lean: 0.7, tall: 1.01, near: { wrist: [27, 103] } };

/** They are in the wall cupboard. */
export const pemmaLooksAtCookies = symbol('Babystnd34cookieslook', {
  frames: 52,
  layers: standing({
    dress: 'apron',
    eyes: {
      0: lookingAhead.inStepOnce(1),
      7: lookingUp.inStep(19),
      44: lookingUp.inStepOnce(3),
      51: lookingAhead,
    },
    poses: { 0: {}, 7: toCookies, 44: toCookies, 51: {} },
  }),
  scripts: { 51: stop },
});

/** Pemma puts things where they belong: each leaves her hand in the frame in which the scene shows it in its new place. */
import { picture } from '../../../art/words.ts';
import { lookingAhead, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { seenByPemma } from '../../../cast/standpoint.ts';
import { all, sounds, stop, type Script } from '../../../game/scripts.ts';
import { symbol, within, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { dustbinPlace, pemmaByDustbinPlace } from '../places.ts';
import { dustbin } from '../props.ts';
import {
  betweenHands,
  peelHanging,
  peelInHand,
  platesBetweenHands,
  saladBetweenHands,
  spoonHeldUp,
  spoonInFarHand,
  spoonUp,
} from './holding.ts';
import { done, reporting } from '../reports.ts';
import { now, shown } from '../words.ts';

const atRail: Pose = {
  head: 4.2,
  faceBy: [-6.3, -4.2],
  lean: -2.7,
  tall: 1.03,
  far: { elbow: [-80.8, 40.9], wrist: [-124.8, 28.1], hand: 'softlyClosed' },
};

/** The rail has no place for it: the spoon is just gone. No play comes to this. */
export const pemmaHangsSpoonUp = symbol('Babystnd34spoonplace', {
  frames: 20,
  layers: standing({ dress: 'apron', poses: { 0: spoonUp, 7: atRail, 12: atRail, 19: {} } }, (pemma) =>
    spoonInFarHand(pemma, spoonHeldUp().on(0, 7)),
  ),
  scripts: { 19: done('pemmaHangedSpoon') },
});

/** She holds out what is in both her hands. */
const holdingOut = (name: string, thing: Part, lean: number, scripts: Record<number, Script>): ClipSymbol => {
  const out: Pose = {
    head: 6.9,
    lean,
    near: { elbow: [0.2, 68.8], wrist: [-58.1, 63.4] },
    far: { elbow: [-76.6, 60.9], wrist: [-119.5, 51.6], hand: 'softlyClosed' },
  };
  return symbol(name, {
    frames: 21,
    layers: standing({ dress: 'apron', poses: { 0: betweenHands, 8: out, 12: out, 20: {} }, held: thing.on(0, 8) }),
    scripts,
  });
};

/** No play comes to this. */
export const pemmaPutsSaladIntoFridge = holdingOut(
  'Babystnd34fruitplace',
  saladBetweenHands().to(8, { x: -85, y: 31, scale: 0.82 }),
  -1.7,
  { 9: () => now({ 'fridge.salad1': shown }), 20: all(stop, () => now({ baby1: 'normal_look_iceC' })) },
);
/** No play comes to this. */
export const pemmaHandsPlatesOver = holdingOut('Babystnd34dishgiving', platesBetweenHands().to(8, { x: -109.8, y: 49.9 }), -1.3, {
  20: stop,
});

const catBowlInHand = symbol('milkplatcopy', {
  layers: [
    picture('animals/cat/cat-bowl-milk-leftovers').at({ x: -43.2, y: -26.4, scale: [0.146, 0.075] }),
    picture('animals/cat/cat-bowl-in-hand').at({ x: -51, y: -31, scale: 0.092 }),
  ],
});

const overBasin: Pose = {
  head: 4.5,
  lean: -1.6,
  tall: 1.02,
  far: { wrist: [-92.8, -24], hand: 'softlyClosed' },
};

/** Mom looks round when it splashes. */
export const pemmaDropsBowlIntoBasin = symbol('Babystnd34dropmbowl', {
  frames: 24,
  layers: standing({
    dress: 'apron',
    eyes: { 0: lookingUpLeft.held(0), 14: lookingUpLeft.inStepOnce(1), 23: lookingAhead },
    poses: { 0: { far: { wrist: [-79.9, 71.1], hand: 'softlyClosed' } }, 9: overBasin, 14: overBasin, 23: {} },
    behind: catBowlInHand
      .named('milkC2')
      .at({ x: -130.8, y: 64, scale: 1.28, mirrored: true })
      .to(4, { x: -150, y: 19, skew: [3, 183] })
      .to(9, { x: -143.4, y: -53, skew: [6.5, 186.5] })
      .on(0, 9),
  }),
  scripts: {
    10: () => now({ 'basin.milkC2': shown, mom3: 'look_baby4', table: shown, dirt: shown }),
    23: done('milkBowlDropped'),
  },
});

const overBin: Pose = {
  head: -9.7,
  faceBy: [-31.7, 8],
  lean: -3.3,
  near: { elbow: [-1.6, 74.1], wrist: [-55.2, 76.4], hand: 'holdingSmallThing' },
};
const lettingGo: Pose = { ...overBin, near: { elbow: [-4, 80], wrist: [-61.1, 85.7], hand: 'nearClapping' } };
/** Where the peel leaves her hand. */
const peelOverBin = { x: -72.6, y: 93, turn: 3.2 } as const;

export const pemmaThrowsPeelAway = symbol('Babystnd34dusbinbanana', {
  frames: 30,
  layers: standing(
    {
      dress: 'apron',
      poses: { 0: peelHanging, 8: overBin, 10: lettingGo, 21: lettingGo, 29: {} },
    },
    (pemma) => [
      pemma.head,
      pemma.near.hand,
      within(
        { 0: null, 10: 'M-72 -90V34.4A57.6 13 0 0 0 43.3 34.4V-90Z', 19: null },
        [
          pemma.near.carries(peelInHand().to(8, peelOverBin).rest(10).on(0, 9)),
          peelInHand().at(peelOverBin).rest(10).to(18, { x: -85.7, y: 198.1, turn: 16.4 }, -1).on(10, 18),
        ],
        { x: -103.6, y: 112.8 },
      ),
      [pemma.near.forearm, pemma.near.upperArm],
      dustbin.held(1).at(seenByPemma(pemmaByDustbinPlace, dustbinPlace)),
      [pemma.body, ...pemma.far.all],
    ],
  ),
  scripts: { 29: all(stop, sounds('dustbin'), reporting('bananaDropped')) },
});

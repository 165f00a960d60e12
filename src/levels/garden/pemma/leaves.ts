/** Pemma gathers the leaves, scolds the rabbit that has tipped them out, and empties the basket into the dustbin. */
import { lookingAhead, lookingDown } from '../../../cast/pemma/eyes.ts';
import { atTubs, standing, type Pose } from '../../../cast/pemma/figure.ts';
import { saying } from '../../../cast/pemma/saying.ts';
import { rabbitMoods } from '../../../cast/rabbit/rigs.ts';
import { kneelingClipPlace, relativeToPemma } from '../../../cast/standpoint.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { pemmaSpeechLater } from '../../../speech/pemma.ts';
import { sequence, symbol, type Place } from '../../../stage/index.ts';
import { leavesArmful } from '../cutouts.ts';
import { basketBeingEmptied, leavesBasket, spiltLeaves } from '../leaves.ts';
import {
  dustbinPlace,
  leavesBasketPlace,
  pemmaAtDustbinPlace,
  pemmaByLeavesPlace,
  rabbitLeavingPlace,
  spiltLeavesPlace,
} from '../places.ts';
import { dustbin } from '../props.ts';
import { done } from '../reports.ts';
import { find, setParts, shown } from '../words.ts';

/**
 * Converts a place in the scene to the coordinates of a clip that plays while Pemma is by the
 * leaves. Things drawn inside the clip then cover the same spot as those of the scene. It doesn't
 * fit the clip at the dustbin, where she has another place and scale.
 */
const inClip = (place: Place): Place => relativeToPemma(pemmaByLeavesPlace, place, kneelingClipPlace);

const withArmful: Pose = { near: { wrist: [24, 84] }, far: { wrist: [-40, 78] } };
const overBasket: Pose = { head: -5, lean: -7, near: { wrist: [-30, 70] }, far: { wrist: [-92, 62] } };
const lettingGo: Pose = { head: -6, lean: -8, near: { wrist: [-36, 82] }, far: { wrist: [-104, 76] } };

/**
 * The armful is drawn up to frame 12, and in frame 13 the scene's own basket changes to the one
 * with leaves, so the leaves are neither doubled nor missing. She holds `lettingGo` from 12 to 17,
 * which keeps her hands still over that change. Only then does she return to rest, and the end is
 * reported in the last frame.
 */
export const pemmaDropsLeaves = symbol('babysitting_bsketleaves', {
  frames: 25,
  layers: atTubs({
    poses: { 0: {}, 4: withArmful, 8: overBasket, 12: lettingGo, 17: lettingGo, 24: {} },
    held: leavesArmful
      .at({ x: -8.9, y: 71.3, scale: 1.5 })
      .stayUntil(4)
      .to(8, { x: -62, y: 52 })
      .to(12, { x: -84, y: 72, scale: 1.3 })
      .onFrames(0, 12),
  }),
  scripts: { 13: () => setParts({ leaves_basket: 'with_leaves' }), 24: done('leavesDropped') },
});

/**
 * The intervals lie inside one another: the bubble has grown by frame 8, her lips move from 12 to
 * 82, the voice sounds from 16 to 78, and the bubble shrinks from 83. Lengthening the voice means
 * moving all that follows it, `frames` included. A pose given twice, as at 40 and 83, is held in
 * between. The rabbit tenses up in frame 25, before she points at it.
 */
export const pemmaScoldsRabbit = saying('babysitting_bsket_scold_rabbit', atTubs, {
  frames: 92,
  sentence: 13,
  speech: pemmaSpeechLater,
  scale: 0.74,
  // Above the dustbin
  from: { x: -46, y: -44 },
  grows: [0, 8],
  shrinks: [83, 91],
  lips: [12, 82],
  voice: [16, 78],
  poses: {
    0: {},
    8: { head: 2 },
    33: { head: 2 },
    40: { head: 2, far: { wrist: [-58, 42], hand: 'pointing' } },
    83: { head: 2, far: { wrist: [-58, 42], hand: 'pointing' } },
    91: {},
  },
  scripts: { 25: () => setParts({ rabbit: 'tense' }) },
  then: done('scoldRabbit'),
});

const withRabbit: Pose = { near: { wrist: [22, 70] }, far: { wrist: [-32, 66] } };
/**
 * Held from frame 9 to 12, so that she is still bent down when the rabbit reaches the ground in
 * frame 10 and its shadow appears.
 */
const toGround: Pose = {
  head: -4,
  lean: -6,
  tall: 0.93,
  near: { wrist: [10, 112], hand: 'pointing' },
  far: { wrist: [-44, 108] },
};
/**
 * The rabbit ends here, just where the scene has it leave. Its first place in the clip spreads
 * this one too, so that it keeps the mirroring and only x, y and scale differ.
 */
const rabbitPlaceInClip = inClip(rabbitLeavingPlace);

/** The scene hides its basket and leaves meanwhile. */
export const pemmaPutsRabbitDown = symbol('babysitting_bsketplace_rabbit', {
  frames: 22,
  layers: [
    atTubs(
      {
        eyes: { 0: lookingDown.atFrame(0), 13: lookingDown.inStepOnce(1), 21: lookingAhead },
        poses: { 0: {}, 4: withRabbit, 9: toGround, 12: toGround, 21: {} },
      },
      ({ head, near, body, far }) => [
        [near.hand, near.forearm],
        rabbitMoods.normal
          .at({ ...rabbitPlaceInClip, x: -4.3, y: 48.2, scale: 0.431 })
          .stayUntil(4)
          .to(9, { x: -18.3, y: 99.4, scale: 0.47 })
          .to(10, rabbitPlaceInClip)
          .brought(),
        [head, near.upperArm, body],
        far.all,
      ],
    ),
    floorShadow.at({ x: -11.7, y: 152.2, scale: [0.526, 0.645], turn: -4 }).onFrames(10),
    spiltLeaves.named('leaves2').at(inClip(spiltLeavesPlace)),
    leavesBasket.atFrame(3).at(inClip(leavesBasketPlace)),
  ],
  scripts: { 21: done('putRabbit') },
});

// At the dustbin

const carrying: Pose = { lean: 2, near: { wrist: [2, 104] }, far: { wrist: [-104, 92], hand: 'softlyClosed' } };
/** One hand lifts its rim, the other one is below it. She leans back: it is heavy, and her face stays free. */
const tipping = (lean: number, lifted: number): Pose => ({
  head: -7,
  lean,
  near: { wrist: [-56, 40 - lifted] },
  far: { wrist: [-116, 104 - lifted], hand: 'softlyClosed' },
});
/**
 * Takes the same `lifted` as `tipping`, so that the basket goes up and down with her hands. With 9
 * the basket is at y 52 and her wrists at 31 and 95; with -2 they are at 63, 42 and 106.
 */
const tipped = (turn: number, lifted: number): Place => ({ x: -118, y: 61 - lifted, scale: 1.65, turn });
/** She shakes the leaves out. */
const shakes = [
  [6, tipping(3, 0), tipped(-23.2, 0)],
  [11, tipping(3, 0), tipped(-25, 0)],
  [15, tipping(5, 9), tipped(-29, 9)],
  [18, tipping(2, -2), tipped(-26, -2)],
  [22, tipping(5, 9), tipped(-31, 9)],
  [25, tipping(2, -2), tipped(-28, -2)],
  [34, tipping(4, 4), tipped(-34, 4)],
  [39, tipping(4, 4), tipped(-34, 4)],
] as const;
const puttingDown: Pose = {
  head: -2,
  tall: 0.84,
  near: { wrist: [62, 152] },
  far: { wrist: [-26, 154], hand: 'softlyClosed' },
};

/** Where the scene shows the basket again. */
const onGround = { ...relativeToPemma(pemmaAtDustbinPlace, leavesBasketPlace), skew: [0, 0] } as const;

/**
 * `shakes` is read twice, once for her poses and once for the basket's path, so the two can't get
 * out of step. Its frames must rise and stay between 3 and 43, as the basket's path is built in
 * that order and the poses around it are fixed. The basket picture waits in its first frame until
 * 6, and then the leaves start to fall.
 */
export const pemmaEmptiesBasket = symbol('Babystnd34leavesdrop', {
  frames: 57,
  layers: [
    standing(
      {
        mouth: { 0: 'smiling', 6: 'laughing', 45: 'smiling' },
        poses: {
          0: {},
          3: carrying,
          ...Object.fromEntries(shakes.map(([frame, pose]) => [frame, pose])),
          43: carrying,
          47: puttingDown,
          51: puttingDown,
          56: {},
        },
      },
      ({ head, near, body, far }) => [
        [near.hand, near.forearm],
        shakes
          .reduce(
            (basket, [frame, , place]) => basket.to(frame, place),
            sequence({ 0: basketBeingEmptied.atFrame(0), 6: basketBeingEmptied.inStepOnce(0) }).at({ x: -52, y: 92, scale: 1.9 }),
          )
          .to(43, { x: -52, y: 92, scale: 1.9, turn: 0 })
          .to(47, { x: 18, y: 206, scale: 2.1 })
          .to(50, onGround)
          .onFrames(0, 50)
          .brought(),
        [head, near.upperArm, body],
        far.all,
      ],
    ),
    dustbin.atFrame(1).at(relativeToPemma(pemmaAtDustbinPlace, dustbinPlace)),
  ],
  scripts: {
    // The clip draws its basket up to frame 50, where it has arrived at `onGround`. In this next
    // frame the scene's basket takes over at the same place, now empty. An earlier frame would
    // show two baskets, a later one none.
    51() {
      setParts({ leaves_basket: [shown, 'empty'] });
      // The basket can take the mouse from here on, five frames before dustbinDone is reported and
      // while Pemma is still getting up.
      find('leaves_basket').mouseEnabled = true;
    },
    56: done('dustbinDone'),
  },
});

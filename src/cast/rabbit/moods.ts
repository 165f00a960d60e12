/** The rabbit waiting, laughing, dancing, hopping and sniffing. Each clip loops for as long as it is on show. */
import { alias } from '../../art/words.ts';
import { floorShadow } from '../../props/cutouts.ts';
import { sequence, symbol } from '../../stage/index.ts';
import { rabbitEyesCalm, rabbitEyesSad, rabbitEyesWatching } from './eyes.ts';
import { rabbit, rabbitShadowPlace, type RabbitPose } from './figure.ts';

/**
 * The last of the 25 frames is 24, and it has the same empty pose as frame 0, so the loop closes
 * without a jump. If the length changes, the last key has to move with it.
 */
export const rabbitWaiting = symbol('Mc_rabbit_normal', {
  frames: 25,
  layers: rabbit({
    eyes: rabbitEyesCalm,
    poses: { 0: {}, 12: { head: { by: [-1, 1], turn: -4 }, tail: { turn: 7 } }, 24: {} },
  }),
});

/**
 * Two settings shape the mouth: the option `mouth` chooses the worried picture, and the pose's own
 * `mouth` flattens it to 0.92 at frame 8, halfway through the loop.
 */
export const rabbitSad = symbol('Mc_rabbit_sad', {
  frames: 17,
  layers: rabbit({
    eyes: rabbitEyesSad,
    mouth: 'worried',
    poses: { 0: {}, 8: { head: { by: [0, -1.5], turn: 3 }, mouth: { scale: [1, 0.92] }, ears: 7 }, 16: {} },
  }),
});

/**
 * It is used at frames 9 and 35, on the way out and on the way back, so a change here alters both
 * dips. The mouth turns calm on those same two frames.
 */
const dipping: RabbitPose = {
  body: 0.93,
  head: { by: [-2, 1], turn: -4, scale: [1, 0.95] },
  ears: 6,
  tail: { turn: 8 },
  nearBack: 0.95,
  nearFront: 0.93,
  farFront: 0.94,
};
/**
 * Given at both 13 and 31, which keeps the rabbit still for the 18 frames between. If the two
 * differed, it would drift through the look instead.
 */
const lookingOut: RabbitPose = { body: { by: [0, -0.5], turn: -1, scale: [1, 1.01] }, head: { by: [-5, -1], turn: -2 } };

/** It dips, looks out and dips back, and shuts its eyes as it rises from either dip. */
export const rabbitWatching = symbol('Mc_rabbit_looking', {
  frames: 40,
  layers: rabbit({
    eyes: sequence({ 0: rabbitEyesWatching.inStep(0), 39: rabbitEyesWatching.inStep(0) }),
    mouth: { 0: 'watching', 9: 'calm', 13: 'watching', 35: 'calm', 39: 'watching' },
    poses: { 0: {}, 5: {}, 9: dipping, 13: lookingOut, 31: lookingOut, 35: dipping, 39: {} },
  }),
});

/**
 * One swell per loop: up to the peak at 7, then back to rest at 14, the last frame. The far back
 * leg has no entry in the peak pose.
 */
export const rabbitLaughing = symbol('Mc_rabbit_happycopy', {
  frames: 15,
  layers: rabbit({
    eyes: rabbitEyesCalm,
    mouth: 'happy',
    poses: {
      0: {},
      7: {
        body: { by: [0, -2], turn: 1.5, scale: [1, 1.02] },
        head: { by: [0, -1], turn: 4 },
        ears: 7,
        tail: { turn: 10 },
        nearFront: 1.06,
        farFront: 1.06,
        nearBack: 1.02,
      },
      14: {},
    },
  }),
});
/**
 * The `laugh` state in rigs.ts takes `rabbitLaughing` itself, not this second name.
 */
export const rabbitLaughing2 = alias('Mc_rabbit_happy', rabbitLaughing);

/**
 * It passes through rest at 12, between a lean to one side at 6 (body turn -3) and one to the
 * other at 18 (turn 5). The front legs swap roles: the near one swings by 38 at 6, the far one by
 * 44 at 18. The list that is returned sets the order of the layers, front to back, and leaves out
 * the near arm.
 */
export const rabbitDancing = symbol('Mc_rabbit_dance', {
  frames: 25,
  layers: rabbit(
    {
      eyes: rabbitEyesCalm,
      mouth: 'happy',
      poses: {
        0: {},
        6: {
          body: { by: [-2, -4], turn: -3 },
          head: { by: [-1, -2], turn: -5 },
          nearFront: { turn: 38, scale: [1, 1.17] },
          farFront: 1.16,
          nearBack: 1.04,
          tail: { by: [2, -1] },
        },
        12: {},
        18: {
          body: { by: [2, -5], turn: 5 },
          head: { by: [1, -2], turn: 5 },
          nearFront: 1.36,
          farFront: { turn: 44 },
          tail: { turn: 14 },
        },
        24: {},
      },
    },
    ({ nearLegs, head, body, farFrontLeg, tail, farArm, farBackLeg }) => [
      nearLegs,
      head,
      body,
      farFrontLeg,
      tail,
      farArm,
      farBackLeg,
    ],
  ),
});

/**
 * Used for the crouch before the jump and again for the landing, so both change together. Body and
 * all four legs share the value 0.91.
 */
const crouching: RabbitPose = {
  body: 0.91,
  head: { by: [-3, 2], turn: -5, scale: [1, 0.91] },
  ears: 5,
  tail: { scale: [1, 0.91] },
  nearBack: 0.91,
  nearFront: 0.91,
  farBack: 0.91,
  farFront: 0.91,
};
/**
 * The back legs change to their stretched picture here, and `flying` has to name it again because
 * it is not built on this pose.
 */
const takingOff: RabbitPose = {
  body: { by: [-2, -16], turn: 7, scale: [0.95, 1.13] },
  head: { by: [-2, 2], turn: -4 },
  nearFront: 1.52,
  farFront: 1.6,
  nearBack: { by: [2, -2] },
  farBack: { by: [4, 0] },
  backLegs: 'stretched',
  tail: { turn: 6 },
};
/**
 * The top of this jump lifts the body by 34, against 100 in hop.ts, and leaves the front legs
 * without a picture of their own choosing.
 */
const flying: RabbitPose = {
  body: { by: [2, -34], turn: 6, scale: [1.02, 0.97] },
  head: { by: [-12, 6], turn: -2 },
  nearEar: { turn: 24 },
  farEar: { turn: 16 },
  nearFront: { by: [3, 8], turn: 16 },
  farFront: { by: [5, 7], turn: 28 },
  nearBack: { by: [7, -3], turn: -20 },
  farBack: { by: [13, -4], turn: -10 },
  backLegs: 'stretched',
  tail: { by: [2, -8], turn: 2 },
};

/**
 * The landing at 19 is a copy of `crouching`, so its extra `pace` does not reach the crouch at 5.
 * The shadow follows the body: wide at 5, smallest at 14 when the rabbit is highest, wide again at
 * 24. As the clip brings this shadow along, a rig has to hide its own while it shows.
 */
export const rabbitHopping = symbol('Mc_rabbit_jump', {
  frames: 25,
  layers: rabbit(
    {
      eyes: rabbitEyesCalm,
      mouth: { 0: 'happy', 5: 'calm', 24: 'happy' },
      poses: { 0: {}, 5: crouching, 10: takingOff, 14: flying, 19: { ...crouching, pace: -1 }, 24: { head: { turn: -0.6 } } },
    },
    ({ nearLegs, head, body, tail, farFrontLeg, farBackLeg }) => [
      nearLegs,
      head,
      body,
      tail,
      farFrontLeg,
      farBackLeg,
      floorShadow
        .at(rabbitShadowPlace)
        .to(5, { scale: [1.1, 1.316] })
        .to(14, { scale: [0.78, 0.92] })
        .to(24, { scale: [1.07, 1.32] }),
    ],
  ),
});

/**
 * Repeated at 6 and 10, and at 30 and 34, to hold the lean before and after the sniffs. At 20 it
 * separates them.
 */
const leaningIn: RabbitPose = {
  body: { turn: -1.5 },
  head: { by: [-6, 5], turn: -4 },
  mouth: { scale: [1.07, 1.07] },
  tail: { turn: 6 },
};
/**
 * Reached twice, at 15 and 25. Measured from `leaningIn`, the head moves only 2 further across and
 * half a unit down, while the mouth goes from evenly enlarged to wide and flat.
 */
const sniffing: RabbitPose = {
  body: { by: [-1.5, 0], turn: -2.5 },
  head: { by: [-8, 5.5], turn: -6 },
  ears: 4,
  mouth: { scale: [1.13, 0.87] },
  tail: { turn: 11 },
  nearFront: 0.98,
  farFront: 0.98,
};

/**
 * The shadow is a layer of its own, listed last so that it lies beneath the whole rabbit.
 */
export const rabbitSniffing = symbol('Mc_rabbit_smell', {
  frames: 41,
  layers: [
    rabbit({
      // It does not blink while it sniffs
      eyes: rabbitEyesCalm.atFrame(2),
      mouth: 'sniffing',
      poses: {
        0: {},
        6: leaningIn,
        10: leaningIn,
        15: sniffing,
        20: leaningIn,
        25: sniffing,
        30: leaningIn,
        34: leaningIn,
        40: {},
      },
    }),
    floorShadow.at(rabbitShadowPlace),
  ],
});

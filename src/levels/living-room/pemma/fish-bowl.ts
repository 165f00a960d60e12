/** Pemma feeds the fish. Meanwhile her clip shows bowl and photo, and the room hides its own; the photo falls down. */
import { alias, picture } from '../../../art/words.ts';
import { lookingAhead, lookingDown } from '../../../cast/pemma/eyes.ts';
import { standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { pemmaClipPlace, relativeToPemma, spotInScene } from '../../../cast/standpoint.ts';
import { putBack } from '../../../game/put-back.ts';
import { stopAsOne } from '../../../game/scripts.ts';
import { sequence, symbol, type ClipSymbol, type Part, type Place } from '../../../stage/index.ts';
import { blueFlake, grannyPhotoShadow, greenFlake, purpleFlake, redFlake } from '../cutouts.ts';
import { fishBowl } from '../fish.ts';
import { fishBowlPlace, pemmaAtFishBowlPlace, photoOnFloorPlace, photoOnTablePlace } from '../places.ts';
import { fishFoodInPemmaHand, grannyPhoto } from '../props.ts';
import { done } from '../reports.ts';
import { find, setParts, shown } from '../words.ts';

/**
 * Turns a place in the room into one inside Pemma's clip, so that the bowl and photo drawn here
 * lie exactly where the room has its own.
 */
const inClip = (place: Place): Place => relativeToPemma(pemmaAtFishBowlPlace, place);

// Spoon, food and photo

const flake = (look: ClipSymbol, x: number, y: number, right: number, down: number, mirrored?: true): Part =>
  look
    .at({ x, y, ...(mirrored && { mirrored }) })
    .to(5, { y: y + 1 })
    .stayUntil(10)
    .to(16, { x: x + right * 0.2, y: y + down * 0.3 })
    .to(20, { x: x + right * 0.6, y: y + down * 0.7 })
    .to(29, { x: x + right, y: y + down });

/**
 * The last two numbers of a flake are how far it drifts and sinks in all. The first one dips by 1,
 * waits until frame 10, then covers 0.2 of its 12 to the right and 0.3 of its 46 down by frame 16,
 * which takes it from (-1, -3) to (1.4, 10.8). It ends at (11, 43) on frame 29, where the first
 * two flakes have also faded out.
 */
const flakes = symbol('food', {
  frames: 30,
  layers: [
    flake(blueFlake, -1, -3, 12, 46).to(29, { alpha: 0 }),
    flake(greenFlake, 3, -2, 20, 52).to(29, { alpha: 0 }),
    flake(purpleFlake, -4, -1, 10, 60),
    flake(redFlake, 1, 0, 18, 66, true),
    flake(redFlake, -2, 1, 26, 71),
    flake(purpleFlake, 4, 1, 30, 58, true),
    flake(blueFlake, 6, 0, 24, 63, true),
  ],
});

/** With its bowl to the left. Frame 1: with food. */
const spoon = symbol('bluespoon', {
  frames: 2,
  layers: [
    flakes.atFrame(0).at({ x: -9, y: -3 }).onFrames(1),
    picture('animals/fish/fish-food-spoon').at({ x: -15.4, y: -6.3, scale: [0.198, 0.195] }),
  ],
});

const photoOnTable = alias('photogranynpemmacopy3', grannyPhoto);
const fallingPhoto = symbol('photogranynpemmacopy4', {
  frames: 2,
  layers: [
    picture('living-room/granny-photo')
      .at({ x: -38.1, y: -17.5, scale: [0.183, 0.177], skew: [-1.2, -1] })
      .onFrames(0, 0),
  ],
  scripts: { 0: stopAsOne },
});
/** Like a leaf. */
const photoFalls = () => {
  // Both ends come from places in the room, so the fall joins up with the room's photos. It swings
  // left to -62 and right to 62, and lies on the floor by frame 78. That must stay before frame
  // 82, when foodDone makes the room show photo2. The shadow fades in over the last eight frames
  // as the photo comes down.
  const [before, after] = [inClip(photoOnTablePlace), inClip(photoOnFloorPlace)];
  return [
    photoOnTable.at(before).onFrames(0, 35),
    fallingPhoto
      .at(before)
      .stayUntil(36)
      .to(47, { x: -62, y: 165, skew: [16, 16] }, -1)
      .to(58, { x: 62, y: 214, skew: [-10, -10] })
      .to(68, { x: 6, y: 256, skew: [9, 9] })
      .to(78, after, 1)
      .onFrames(36),
    grannyPhotoShadow
      .at({ ...after, alpha: 0 })
      .stayUntil(70)
      .to(78, { alpha: 0.5 })
      .onFrames(70),
  ];
};

// Feeding

/** However she bends, the jar stays upright. */
export const handWithJar: Pose['near'] = { wrist: [20, 92], hand: 'holdingStick', turn: 57 };
/**
 * Feeding ends and putting away begins with the jar here, so it stays put when one clip replaces
 * the other. The wrist in handWithJar is given separately and has to be changed along with it.
 */
export const jarPlace = { x: -12, y: 82, scale: 1.7 } as const;
const withJar: Pose = { near: handWithJar };

/**
 * `rest` is spread between the two hands: it could replace the near hand, but the far wrist always
 * comes from x and y.
 */
const spooning = (x: number, y: number, rest: Pose = {}): Pose => ({
  near: handWithJar,
  ...rest,
  far: { wrist: [x, y], hand: 'holdingSmallThing' },
});
const aboveJar = spooning(-70, 40);
/** She digs in with a bent head. */
const inJar = spooning(-64, 54, { head: -6, nod: 4, lean: 1.5, tall: 0.965 });
const lifted = spooning(-68, 44, { head: -4, nod: 2, lean: 0.5, tall: 0.99 });
/** The spoon mirrored: at first its bowl is to the right, towards the jar. */
const toJar = (x: number, y: number, turn: number): Place => ({ x, y, skew: [turn, turn + 180] });

/**
 * `shaken` is 0 with the spoon held high and 1 at the bottom of a shake: the head goes from 5 to
 * 1, the height from 1.035 to 1.015 and the wrist from -16 down to -9. In `shakes` the odd steps,
 * frames 46, 51, 56 and 61, are the four dips. Frames 44 and 64 are high, matching the plain poses
 * at 39 and 69.
 */
const overBowl = (shaken = 0): Pose => ({
  near: handWithJar,
  head: 5 - 4 * shaken,
  lean: -3 - 1.4 * shaken,
  tall: 1.035 - 0.02 * shaken,
  far: { wrist: [-112, -16 + 7 * shaken], hand: 'underThing', bend: -16 * shaken },
});
/** She shakes the spoon four times, bending her knees. */
const shakes = Object.fromEntries([44, 46, 49, 51, 54, 56, 59, 61, 64].map((frame, i) => [frame, overBowl(i % 2)]));

/**
 * Earlier layers lie in front, so the photo falls before her and the bowl stands behind. The spoon
 * is drawn in three stretches. Up to frame 26 it digs and narrows to a width of 0.4; from 27 a
 * second one starts equally narrow and widens, which looks like one spoon turning over; from 78 an
 * empty one slides into the jar. Its food goes at frame 59, during the shaking, while the loose
 * flakes are seen from 44 to 70. Moving one of these frames means moving its partners.
 */
export const pemmaFeedsFish = symbol('Babystnd34fishfooddrop', {
  frames: 83,
  layers: [
    photoFalls(),
    standingSlowly(
      {
        eyes: {
          0: lookingAhead.inStepOnce(2),
          8: lookingDown.atFrame(0),
          19: lookingDown.inStepOnce(2),
          26: lookingAhead.atFrame(2),
        },
        poses: {
          0: {},
          4: aboveJar,
          8: inJar,
          13: lifted,
          19: lifted,
          26: aboveJar,
          32: aboveJar,
          39: overBowl(),
          ...shakes,
          69: overBowl(),
          77: { near: handWithJar, far: { wrist: [-66, 40], hand: 'underThing' } },
          82: withJar,
        },
      },
      ({ head, near, far, body }) => [
        flakes.inStepOnce(0).at({ x: -156, y: -14, scale: 1.6 }).onFrames(44, 70),
        head,
        far.hand,
        far.carries(
          sequence({ 0: spoon.atFrame(0), 8: spoon.atFrame(1) })
            .at({ ...toJar(-56, 35, 24), scale: 1.9 })
            .to(4, toJar(-56, 35, 24))
            .to(8, toJar(-46, 53, 18))
            .to(13, toJar(-54, 39, 0))
            .stayUntil(23)
            .to(26, { scale: [0.4, 1.9] })
            .onFrames(0, 26),
        ),
        far.carries(
          sequence({ 0: spoon.atFrame(1), 59: spoon.atFrame(0) })
            .at({ x: -80, y: 33, scale: [0.4, 1.9] })
            .stayUntil(27)
            .to(30, { x: -96, scale: 1.9 })
            .stayUntil(32)
            .to(39, { x: -138, y: -22, turn: -10 })
            .stayUntil(69)
            .to(77, { x: -40, y: 46, turn: -155 })
            .onFrames(27, 77),
        ),
        [near.hand, near.forearm],
        near.carries(
          sequence({ 0: fishFoodInPemmaHand.atFrame(0), 8: fishFoodInPemmaHand.atFrame(1), 70: fishFoodInPemmaHand.atFrame(2) })
            .at(jarPlace)
            .to(4, jarPlace),
        ),
        // It slips in behind the glass
        spoon
          .atFrame(0)
          .at({ x: -32, y: 36, scale: 1.9, turn: -135 })
          .stayUntil(78)
          .to(81, { x: -14, y: 78, turn: -100 })
          .onFrames(78, 81),
        [near.upperArm, far.forearm, body, far.upperArm],
      ],
    ),
    fishBowl.at(inClip(fishBowlPlace)),
  ],
  scripts: { 82: done('foodDone') },
});

/**
 * The jar in the clip ends here on frame 6, and the room's jar sets out from here on frame 7.
 * Sharing the constant keeps the two joined.
 */
const jarHeldOut = { x: -34, y: 72 } as const;

/** She puts the jar back on its table, where its lid lies. */
export const pemmaPutsJarAway = symbol('Babystnd34disapperfood', {
  frames: 14,
  layers: standingSlowly({
    poses: { 0: withJar, 6: { head: -5, lean: -4, near: { ...handWithJar, wrist: [-2, 82] } }, 13: {} },
    held: fishFoodInPemmaHand.atFrame(2).at(jarPlace).to(6, jarHeldOut).onFrames(0, 6),
  }),
  scripts: {
    7() {
      // h_food left `food` at 1, and this puts it back to 0 just as the clip's own jar disappears.
      // foodGone follows six frames later by the clip's count and does not wait for putBack.
      setParts({ food: [shown, 0] });
      putBack(find('food'), spotInScene(pemmaAtFishBowlPlace, pemmaClipPlace, jarHeldOut));
    },
    13: done('foodGone'),
  },
});

/** She nods towards it with every breath. */
export const pemmaLooksAtPhoto = waiting(
  standingSlowly,
  { normal: 'Babystnd34normallookphoto' },
  {
    overrides: {
      normal: { eyes: lookingDown, peak: { ...standingSlowly.breaths.normal.peak, head: 8, headBy: [4, 9], nod: 7 } },
    },
  },
).normal;

/** The fish in its bowl. It swims in place, or jumps out of the water until it is fed. */
import { picture } from '../../art/words.ts';
import { playingSound, stop, stoppingSounds } from '../../game/scripts.ts';
import { frames, sequence, symbol } from '../../stage/index.ts';
import {
  bowlWater,
  bowlWaterSurface,
  fishBackFin,
  fishBellyFin,
  fishBody,
  fishBowlFront,
  fishEyeGlints,
  fishEyelidClosed,
  fishEyelidHalfClosed,
  fishEyelidOpen,
  fishEyeWhite,
  fishIris,
  fishPupil,
  fishSideFin,
  fishTail,
  splashColumn,
  splashDrops,
  splashRing,
} from './cutouts.ts';

/** It blinks about once a second. */
const eye = symbol('fisheye', {
  frames: 35,
  layers: [
    sequence({ 0: fishEyelidOpen.at({}), 4: fishEyelidHalfClosed.at({}), 6: null, 8: fishEyelidOpen.at({}) }),
    sequence({ 0: fishEyeGlints.at({}), 6: fishEyelidClosed.at({}), 8: fishEyeGlints.at({}) })
      .at({ x: -0.6 })
      .cut(4, { y: 0.8 })
      .cut(6, { x: 0, y: 0 })
      .cut(8, { x: -0.6 }),
    fishPupil.at({ x: -0.9, y: 0.1 }),
    fishIris.at({ x: -0.6, y: 0.2 }),
    fishEyeWhite.at({}),
  ],
});

/**
 * One stroke out to frame 8 and back by 16, where each part is at its start again, so the loop
 * shows no jerk. The eye and the body both rise by 1.5; give them equal shifts, or the eye slides
 * over the face.
 */
const fish = symbol('fish', {
  frames: 17,
  layers: [
    eye.at({ x: -8.5, y: -3.5 }).to(8, { y: -5 }).back(16),
    fishSideFin.at({ x: 1, y: 4 }).to(8, { y: 3, turn: -22 }).back(16),
    fishBody.at({}).to(8, { y: -1.5 }).back(16),
    fishTail
      .at({ x: 18 })
      .to(8, { y: -1, scale: [0.72, 1.04], turn: 6 })
      .back(16),
    fishBellyFin
      .at({ x: 2, y: 12, scale: [1, 0.8], skew: [174, -6] })
      .to(8, { y: 11, scale: [1, 0.6] })
      .back(16),
    fishBackFin
      .at({ y: -12 })
      .to(8, { y: -13, scale: [1, 0.8], turn: -5 })
      .back(16),
  ],
});

/**
 * The surface flattens and settles again while the water below barely moves. Its 20 frames differ
 * from the fish's 17, so the two movements don't keep repeating in the same combination.
 */
const water = symbol('bbwater', {
  frames: 20,
  layers: [
    bowlWaterSurface
      .at({})
      .to(9, { y: 1, scale: [1, 0.84] })
      .back(18),
    bowlWater
      .at({})
      .to(9, { y: 1, scale: [1, 0.98] })
      .back(19),
  ],
});

/** A column of water rises, drops fall back, and a ring spreads. */
const splash = symbol('waterflsh', {
  frames: 17,
  layers: [
    splashDrops
      .at({ y: -18, scale: 0.8 })
      .stayUntil(8)
      .to(16, { y: 0, scale: [1.15, 0.9], alpha: 0.2 })
      .onFrames(8),
    splashColumn
      .at({ scale: [0.7, 0.2], reg: [0, 4] })
      .to(7, { scale: [1, 1.1] })
      .onFrames(0, 7),
    splashRing
      .at({ scale: 0.6 })
      .stayUntil(6)
      .to(16, { scale: [1.5, 1.2], alpha: 0 })
      .onFrames(6),
  ],
});

/**
 * Shared by both states and by the start and end of the jump, so the fish is in the same spot
 * whenever one follows the other.
 */
const inBowl = { x: -3, y: 12, scale: 0.86 } as const;
/**
 * A function, so that each of the two symbols gets parts of its own.
 */
const bowl = () => [
  picture('animals/fish/fish-bowl-back').at({ x: -42, y: -38, scale: 0.575 }),
  picture('shadows/floor-shadow-oval').at({ x: -42, y: 29, scale: [0.119, 0.167] }),
];

/**
 * From front to back: glass, fish, water, back of the bowl.
 */
const swimming = symbol('fishjumpcopyxv', {
  frames: 25,
  layers: [fishBowlFront.at({}), fish.at(inBowl), water.at({}), bowl()],
});

/**
 * The fish rises from y 12 to -48 by frame 10 and is back at 21. One splash goes with the leap;
 * the second replaces it at 12, during the fall. The sound is stopped on the last frame so that it
 * cannot run on into the next round.
 */
const jumping = symbol('fishjump', {
  frames: 25,
  layers: [
    fishBowlFront.at({}),
    sequence({ 0: splash.inStepOnce(), 12: splash.inStepOnce() }).at({ x: -3, y: -10 }),
    fish.at(inBowl).to(10, { y: -48, turn: 18.7 }, 1).to(21, inBowl, 0.5),
    water.at({}),
    bowl(),
  ],
  scripts: { 6: playingSound('fishJump'), 24: stoppingSounds('fishJumpSND') },
});

/**
 * Stopping on frame 0 keeps the two states from alternating; a jump begins only when other code
 * moves the clip to its label.
 */
export const fishBowl = symbol('Mc_Fishpot', {
  frames: 2,
  labels: { normal: 0, jump: 1 },
  layers: [frames({ 0: swimming.at({}), 1: jumping.at({}) })],
  scripts: { 0: stop },
});

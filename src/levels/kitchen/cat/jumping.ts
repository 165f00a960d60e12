/** The cat leaps: one jump on the spot, and how it carries the cat into the kitchen and out again. */
import { all, playingSound, stop, stoppingSounds } from '../../../game/scripts.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { sequence, symbol } from '../../../stage/index.ts';
import { eyesAhead } from './eyes.ts';
import { catParts } from './figure.ts';
import { reporting } from '../reports.ts';

/**
 * Draws one leap and plays it twice in each direction across the stage. `catParts` turns the
 * poses, keyed by frame, into separate parts; `catJump` stacks them over a shadow; `catLeapingIn`
 * and `catLeapingOut` run `catJump` twice in a sequence while they carry it sideways. The keys
 * here and the travel keys there have to agree: the body sinks at frame 3, is highest at 11 and is
 * nearly down at 19. In `catLeapingIn` the second jump starts at 27, so its travel runs from 27 +
 * 3 = 30 to 27 + 19 = 46.
 */
const { head, collar, nearLegs, rest } = catParts({
  eyes: eyesAhead,
  tailFlyingFrames: [7, 18],
  poses: {
    0: {},
    3: {
      body: { by: [0, 3.3], scale: [1, 0.91] },
      head: { scale: [1, 0.91] },
      tail: { scale: [1, 0.83] },
      nearFront: 0.91,
      nearBack: 0.91,
      farFront: 0.91,
      farBack: 0.91,
    },
    7: {
      body: { by: [-2, -26], turn: 14, scale: [1.06, 1.03] },
      head: { turn: 10, by: [-5, 3] },
      nearFront: { turn: 34 },
      farFront: { turn: 44 },
      nearBack: { turn: -32, by: [4, 0] },
      farBack: { turn: -44, by: [8, 0] },
    },
    11: {
      body: { by: [-4, -39], turn: 9, scale: [1.13, 1.07] },
      head: { turn: 8, by: [-10, 6], scale: [1.07, 1.03] },
      tail: { turn: 10 },
      nearFront: { turn: 50, scale: [1.02, 1.08], by: [0, 5] },
      farFront: { turn: 57, scale: [1.02, 1.08], by: [0, 5] },
      nearBack: { turn: -64, scale: [1.15, 1.05], by: [8, 0] },
      farBack: { turn: -82, scale: [1.15, 1.05], by: [14, 0] },
    },
    15: {
      body: { by: [-3, -22], turn: 0, scale: [1.08, 1.02] },
      head: { turn: 2, by: [-6, 4] },
      nearFront: { turn: 18, scale: [1, 1.08] },
      farFront: { turn: 16, scale: [1, 1.08] },
      nearBack: { turn: -38, by: [4, 0] },
      farBack: { turn: -50, by: [8, 0] },
    },
    19: {
      body: { by: [-2, -3], turn: -6, scale: [1.06, 0.96] },
      head: { turn: -7 },
      nearFront: 1.13,
      farFront: 1.11,
      nearBack: [1.06, 0.85],
      farBack: [1.06, 0.87],
    },
    24: {},
  },
});

/**
 * Layers go from front to back, so the shadow comes last. It is smallest and faintest at frame 11,
 * just when the body is 39 up, and has its full strength again at 24, where the pose is back at
 * rest. Only its size and alpha change here; the clips that carry the jump move it along with the
 * cat.
 */
const catJump = symbol('standjump1', {
  frames: 25,
  layers: [
    head,
    nearLegs,
    collar,
    rest,
    floorShadow
      .at({ x: -1.7, y: 63.2, scale: [0.62, 0.725] })
      .to(3, { scale: [0.65, 0.76] })
      .to(7, { scale: [0.59, 0.69], alpha: 0.699 })
      .to(11, { scale: [0.53, 0.62], alpha: 0.5 })
      .to(15, { scale: [0.59, 0.69], alpha: 0.699 })
      .to(19, { scale: [0.56, 0.65], alpha: 0.801 })
      .to(24, { scale: [0.62, 0.73], alpha: 1 }),
  ],
});

/**
 * The stop comes first, so that a second leap does not sound on top of what is left of the first.
 */
const startJumpSound = all(stoppingSounds('jumpSND'), playingSound('jump'));
/**
 * Runs one frame before the second leap's sound starts, and again at the end of both clips.
 */
const stopJumpSound = stoppingSounds('jumpSND');

/** Two jumps, from the left edge of the stage to the bowl. `x` falls, because the scene mirrors the cat. */
export const catLeapingIn = symbol('catjumpin', {
  frames: 55,
  layers: [
    sequence({ 0: catJump.inStepOnce(), 27: catJump.inStepOnce() })
      .at({ x: 665.5, y: -0.3 })
      .stayUntil(3)
      .to(19, { x: 243.5, y: -27.4 })
      .stayUntil(30)
      .to(46, { x: 0, y: -0.3 }),
  ],
  scripts: {
    3: startJumpSound,
    29: stopJumpSound,
    30: startJumpSound,
    53: stopJumpSound,
    54: all(stop, stopJumpSound, reporting('catCame')),
  },
});

/** It turns round in the air, and after the second jump it is gone. */
export const catLeapingOut = symbol('catjumpgo', {
  frames: 48,
  layers: [
    sequence({ 0: catJump.inStepOnce(), 26: catJump.inStepOnce(), 47: null })
      .at({ y: -0.3 })
      .cut(4, { mirrored: true })
      .to(19, { x: 241.5, y: -30.4 })
      .stayUntil(29)
      .to(46, { x: 664 }),
  ],
  scripts: { 4: startJumpSound, 28: stopJumpSound, 29: startJumpSound, 46: stopJumpSound, 47: all(stop, stopJumpSound) },
});

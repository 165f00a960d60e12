/** Mom hangs the swing up, rakes leaves under the tree, and has a word with Pemma from there. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Mom, type Pose } from '../../../cast/mom/figure.ts';
import { onHerRight, saying } from '../../../cast/mom/saying.ts';
import { pointInFigure, spot } from '../../../cast/spots.ts';
import { relativeToMom } from '../../../cast/standpoint.ts';
import type { Layers } from '../../../cast/layers.ts';
import { fadeIn } from '../../../game/put-back.ts';
import { all, loopingSound, stop, stoppingSounds } from '../../../game/scripts.ts';
import { momSpeechLater as speech } from '../../../speech/mom.ts';
import { group, placeWithin, symbol, type Part, type Place } from '../../../stage/index.ts';
import { gardenRake, swingSeatOnGround } from '../cutouts.ts';
import { leavesUnderRake, leavesUnderTree } from '../leaves.ts';
import { gardenMemory } from '../memory.ts';
import { looseRope, ropeRight, swing, tornLoop } from '../pemma/swing.ts';
import { leavesPlace, momBySwingPlace, swingPlace } from '../places.ts';
import { done } from '../reports.ts';
import { find, setParts } from '../words.ts';

// The swing. The scene hides its own meanwhile

const swingInClip = relativeToMom(momBySwingPlace, swingPlace);
const inSwing = (place: Place) => placeWithin(swingInClip, place);

/** One hand at the seat, the other one at the rope above it. */
const atSeat = (x: number, y: number): Pick<Pose, 'near' | 'far'> => ({
  near: { wrist: [x, y], hand: 'gripping' },
  far: { wrist: [x + 6, y - 21], hand: 'gripping' },
});
const grasping: Pose = { head: 11, lean: 8, tall: 0.91, ...atSeat(66, 128) };
const lifting: Pose = { head: 6, lean: 4, tall: 0.98, ...atSeat(64, 104) };

export const momHangsSwing = symbol('Mom_swingattch', {
  frames: 25,
  layers: [
    standing({ eyes: eyesDown, poses: { 0: {}, 7: grasping, 13: lifting, 18: lifting, 24: {} } }),
    tornLoop(inSwing)
      .stayUntil(6)
      .to(14, inSwing({ x: -60, y: 64, scale: 0.19 }))
      .onFrames(0, 14),
    looseRope(inSwing).onFrames(0, 14),
    ropeRight(inSwing).onFrames(0, 14),
    swingSeatOnGround
      .at(inSwing({ x: 4.4, y: 96.6 }))
      .stayUntil(6)
      .to(14, inSwing({ x: 2.5, y: 60.6, turn: 13 }))
      .onFrames(0, 14),
    swing.atFrame(1).at(swingInClip).onFrames(15),
  ],
  scripts: { 24: done('swingAttached') },
});

// The leaves

/** The rake where she has drawn the leaves to, and how she stands then. */
const drawnIn = [
  { x: 78, y: 149, scale: 1.32, skew: [-14.7, 169.3] },
  { head: 3, lean: -3 },
] as const;
/** Over the leaves, down into them, and back with all her weight. */
const stroke = [
  [6, { x: 124, y: 144, scale: 1.35, skew: [-26, 166] }, { head: 7, lean: 2, tall: 1.01 }],
  [12, { x: 162, y: 161, scale: 1.38, skew: [-35, 164.2] }, { head: 13, lean: 8, tall: 0.95 }],
  [15, { x: 157, y: 167, scale: 1.38, skew: [-35, 164.2] }, { head: 14, lean: 7, tall: 0.93 }],
  [21, { x: 104, y: 158, scale: 1.34, skew: [-19, 168] }, { head: 6, lean: -4, tall: 0.96 }],
] as const;
const strokes: readonly (readonly [frame: number, rake: Place, pose: Pose])[] = [
  [0, ...drawnIn],
  ...stroke,
  [25, ...drawnIn],
  ...stroke.map(([frame, ...at]) => [frame + 26, ...at] as const),
  [51, ...drawnIn],
  [57, ...drawnIn],
];

/** Both hands are on the stick. */
const raking = (rake: Place, rest: Pose): Pose => {
  const gripping = (x: number, y: number) => ({ wrist: pointInFigure(spot(rake), [x, y]), hand: 'gripping' }) as const;
  return { ...rest, near: gripping(-2, -73), far: gripping(-12, -44) };
};
const withRake =
  (rake: Part) =>
  (mom: Mom): Layers<never> => [
    [mom.near.hand, mom.near.forearm],
    mom.far.hand.copy().onFrames(0, 57),
    mom.near.carries(rake),
    [mom.head, mom.near.upperArm, mom.body],
    mom.far.all,
    mom.hair,
  ];
const rakeInHands = strokes.reduce((rake, [frame, place]) => rake.to(frame, place), gardenRake.at(drawnIn[0]));

const heap = { ...relativeToMom(momBySwingPlace, leavesPlace), alpha: 1 };
/** Softly: it goes on for as long as Pemma bathes her toys, eats and plays. */
const startRakingSound = loopingSound('broom', 0.3);
const stopRakingSound = stoppingSounds('broomSND');

/** The leaves as she pushes the rake into them, and pulls it back. */
const [pushed, pulled] = [placeWithin(heap, { x: 3 }), placeWithin(heap, { x: -9, scale: [0.97, 1.06] })];

/** She rakes until Pemma's ball has knocked her smoothie over. */
export const momRakes = symbol('Mom_raking', {
  frames: 64,
  layers: [
    standing(
      {
        eyes: eyesDown,
        poses: { ...Object.fromEntries(strokes.map(([frame, rake, pose]) => [frame, raking(rake, pose)])), 63: {} },
      },
      withRake(rakeInHands.to(57, { alpha: 0 }).onFrames(0, 57)),
    ),
    // With her last stroke they grow into the heap that the scene shows afterwards
    leavesUnderTree
      .atFrame(1)
      .at({ ...placeWithin(heap, { scale: 0.5 }), alpha: 0 })
      .stayUntil(26)
      .to(35, { ...placeWithin(heap, { scale: 0.7 }), alpha: 1 })
      .to(51, heap)
      .onFrames(26),
    leavesUnderRake.atFrame(0).at(heap).to(12, pushed).to(21, pulled).to(25, heap).to(38, pushed).to(47, pulled).to(51, heap),
  ],
  scripts: {
    11: stopRakingSound,
    12: startRakingSound,
    25(clip) {
      if (!gardenMemory.juiceSpread) clip.goToAndPlay(0);
    },
    37: stopRakingSound,
    38: startRakingSound,
    51: stopRakingSound,
    58() {
      fadeIn(find('rake'));
      find('rake').mouseEnabled = false;
    },
    63: done('rakeDone'),
  },
});

const [reached, overLeaves, poseOverLeaves] = stroke[0];
const reachingForRake = group({
  frames: reached + 1,
  layers: [
    standing(
      { eyes: eyesDown, poses: { 0: {}, [reached]: raking(overLeaves, poseOverLeaves) } },
      withRake(gardenRake.at(overLeaves).stayUntil(reached)),
    ),
    leavesUnderRake.atFrame(0).at(heap),
  ],
});
const setRakingAlpha = (alpha: number) => () => {
  find('mom1.mom_rack').alpha = alpha;
};
/** She reaches for the rake. Meanwhile the raking clip, which restarts after each stroke, already plays, but invisibly. */
export const momTakesRake = group({
  frames: reached + 1,
  layers: [reachingForRake.inStepOnce().onFrames(0, reached - 1)],
  scripts: { 0: setRakingAlpha(0), [reached]: all(stop, setRakingAlpha(1)) },
});

// What she says

export const lifted: Pose = { far: { wrist: [80, 34], hand: 'holding' } };

export const momScoldsPemma = saying('Mom_scold_pemma1_L4', {
  frames: 101,
  sentence: 10,
  speech,
  scale: 0.57,
  // Lower than elsewhere: she stands at the upper edge of the picture
  from: { ...onHerRight, y: -8 },
  lips: [12, 87],
  rest: [11, 100],
  gesture: lifted,
  scripts: { 29: () => setParts({ baby1: 'tense' }) },
  then: done('scoldPemma1'),
});

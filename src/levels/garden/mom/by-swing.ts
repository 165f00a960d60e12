/** Mom hangs the swing up, rakes leaves under the tree, and has a word with Pemma from there. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { onHerRight, saying } from '../../../cast/mom/saying.ts';
import { seenByMom } from '../../../cast/standpoint.ts';
import { comeBack } from '../../../game/put-back.ts';
import { silences, soundsOn } from '../../../game/scripts.ts';
import { momSpeechLater as speech } from '../../../speech/mom.ts';
import { placeWithin, symbol, type Place } from '../../../stage/index.ts';
import { gardenRake, swingSeatOnGround } from '../cutouts.ts';
import { leavesUnderRake, leavesUnderTree } from '../leaves.ts';
import { yard } from '../memory.ts';
import { looseRope, ropeRight, swing, tornLoop } from '../pemma/swing.ts';
import { leavesPlace, momBySwingPlace, swingPlace } from '../places.ts';
import { done } from '../reports.ts';
import { find, now } from '../words.ts';

// The swing. The scene hides its own meanwhile

const hanging = seenByMom(momBySwingPlace, swingPlace);
const inSwing = (place: Place) => placeWithin(hanging, place);

const grasping: Pose = { head: 9, lean: 7, tall: 0.93, near: { wrist: [66, 128], hand: 'gripping' } };
const lifting: Pose = { head: 5, lean: 5, near: { wrist: [64, 104], hand: 'gripping' } };

export const momHangsSwing = symbol('Mom_swingattch', {
  frames: 25,
  layers: [
    standing({ eyes: eyesDown, poses: { 0: {}, 7: grasping, 13: lifting, 18: lifting, 24: {} } }),
    tornLoop(inSwing)
      .rest(6)
      .to(14, inSwing({ x: -60, y: 64, scale: 0.19 }))
      .on(0, 14),
    looseRope(inSwing).on(0, 14),
    ropeRight(inSwing).on(0, 14),
    swingSeatOnGround
      .at(inSwing({ x: 4.4, y: 96.6 }))
      .rest(6)
      .to(14, inSwing({ x: 2.5, y: 60.6, turn: 13 }))
      .on(0, 14),
    swing.held(1).at(hanging).on(15),
  ],
  scripts: { 24: done('swingAttached') },
});

// The leaves

const pulling: Pose = {
  head: 5,
  near: { wrist: [58, 58], hand: 'gripping' },
  far: { wrist: [80, 90], hand: 'gripping' },
};
const pushing: Pose = {
  head: 12,
  lean: 5.5,
  near: { wrist: [100, 74], hand: 'gripping' },
  far: { wrist: [138, 106], hand: 'gripping' },
};
const near = { x: 78, y: 149, scale: [1.32, 1.323], skew: [-14.7, 169.3] } as const;
const out = { x: 162, y: 161, scale: 1.38, skew: [-35, 164.2] } as const;
const heap = { ...seenByMom(momBySwingPlace, leavesPlace), alpha: 1 };
/** Softly: it goes on for as long as Pemma bathes her toys, eats and plays. */
const broomSweeps = soundsOn('broom', 0.3);
const broomRests = silences('broomSND');

/** The leaves as she pushes the rake into them, and pulls it back. */
const [pushed, pulled] = [placeWithin(heap, { x: 3 }), placeWithin(heap, { x: -9, scale: [0.97, 1.06] })];

/** She rakes until Pemma's ball has knocked her smoothie over. */
export const momRakes = symbol('Mom_raking', {
  frames: 64,
  layers: standing(
    {
      eyes: eyesDown,
      poses: { 0: pulling, 12: pushing, 25: pulling, 38: pushing, 51: pulling, 57: pulling, 63: {} },
    },
    (mom) => [
      [mom.near.hand, mom.near.forearm],
      mom.near.carries(gardenRake.at(near).to(12, out).to(25, near).to(38, out).to(51, near).to(57, { alpha: 0 }).on(0, 57)),
      [mom.head, mom.near.upperArm, mom.body],
      mom.far.all,
      mom.hair,
      // With her last stroke they grow into the heap that the scene shows afterwards
      leavesUnderTree
        .held(1)
        .at(placeWithin(heap, { scale: 0.5 }))
        .rest(26)
        .to(51, heap)
        .on(26),
      leavesUnderRake.held(0).at(heap).to(12, pushed).to(21, pulled).to(25, heap).to(38, pushed).to(47, pulled).to(51, heap),
    ],
  ),
  scripts: {
    11: broomRests,
    12: broomSweeps,
    25(clip) {
      if (!yard.juiceSpread) clip.goToAndPlay(0);
    },
    37: broomRests,
    38: broomSweeps,
    51: broomRests,
    58() {
      comeBack(find('rake'));
      find('rake').mouseEnabled = false;
    },
    63: done('rakeDone'),
  },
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
  scripts: { 29: () => now({ baby1: 'tense' }) },
  then: done('scoldPemma1'),
});

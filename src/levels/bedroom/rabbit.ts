/** The rabbit in the bedroom. It plays with the curtain, jumps onto the table, throws down what lies there, and is gone. */
import { beginWith } from '../../cast/beginning.ts';
import { rabbitEyesLookingAhead } from '../../cast/rabbit/eyes.ts';
import { rabbit, type RabbitPose } from '../../cast/rabbit/figure.ts';
import { rabbitHop } from '../../cast/rabbit/hop.ts';
import { hopOnItsWay, rabbitMoods, rabbitOnItsWay, rabbitRig } from '../../cast/rabbit/rigs.ts';
import { longState, statesOf } from '../../cast/rig.ts';
import type { ByFrame } from '../../cast/spots.ts';
import { all, loopingSound, stop, stoppingSounds } from '../../game/scripts.ts';
import { relativeTo, sequence, symbol, type Part, type Place } from '../../stage/index.ts';
import { curtainPulledByRabbit } from './cutouts.ts';
import { pencilsLandFrame } from './desk.ts';
import { leftCurtainPlace, rabbitPlace } from './places.ts';
import { done } from './reports.ts';
import { hidden, setParts, shown } from './words.ts';

// At the curtain. Its clip has a curtain of its own, which covers the room's

const curtainInClip = relativeTo(rabbitPlace, leftCurtainPlace);
/**
 * The pull stretches the curtain in height alone, so the two scales are needed apart. A place may
 * also have a single number as its scale, and taking that apart would fail as the module loads.
 * Keep pairs in the places this is worked out from.
 */
const [curtainScaleX, curtainScaleY] = curtainInClip.scale as readonly [number, number];

/**
 * The pose that joins the curtain clips: the rise ends in it, the pull starts and ends in it, and
 * the rabbit drops out of it when it is caught. A change here therefore carries through all three
 * without a jump.
 */
const reaching: RabbitPose = {
  body: { by: [10, -24], turn: 52 },
  head: { by: [10, -8], turn: -4 },
  nearArm: { by: [-36, -14], turn: 96, scale: [1.25, 1.7] },
  farArm: { by: [-46, -38], turn: 112, scale: [1.2, 1.6] },
  tail: { turn: 40 },
};
/** It leans back with its whole weight, and its ears fly. */
const pulling: RabbitPose = {
  body: { by: [20, -14], turn: 64 },
  head: { by: [21, -1], turn: 11 },
  nearArm: { by: [-32, -6], turn: 88, scale: [1.2, 1.95] },
  farArm: { by: [-42, -25], turn: 98, scale: [1.15, 1.85] },
  tail: { turn: 40 },
  ears: 12,
  nearBack: 0.92,
  farBack: 0.92,
};

/**
 * Draws the rabbit upright, from front to back: the near arm covers everything, and whatever is
 * passed as `behind` lies under the whole animal. Of the near legs it takes just the first, the
 * back one, because the arms are drawn in their own right. The exclamation mark promises that this
 * leg exists.
 */
const onHindLegs = (poses: ByFrame<RabbitPose>, ...behind: readonly Part[]) =>
  rabbit(
    { eyes: rabbitEyesLookingAhead, mouth: 'happy', poses },
    ({ nearLegs: [nearBackLeg], nearArm, head, body, tail, farArm, farBackLeg }) => [
      nearArm,
      nearBackLeg!,
      head,
      body,
      tail,
      farArm,
      farBackLeg,
      behind,
    ],
  );

/**
 * Frames 0 and 16 have the same pose and the same curtain, so the clip can repeat without a jerk.
 * In frame 8, when the rabbit leans back furthest, the curtain is 14 lower and 6.3 percent longer,
 * which makes it seem to give under the weight.
 */
const pullingCurtain = symbol('Mc_rabbit_pulling', {
  frames: 17,
  layers: onHindLegs(
    { 0: reaching, 8: pulling, 16: reaching },
    curtainPulledByRabbit
      .at(curtainInClip)
      .to(8, { y: curtainInClip.y! + 14, scale: [curtainScaleX, curtainScaleY * 1.063] })
      .to(16, curtainInClip),
  ),
});
/**
 * Five frames lead from the plain pose to `reaching`, with which the pulling clip opens. The rise
 * has no curtain of its own; that comes with the pulling clip.
 */
const risingToCurtain = beginWith(5, onHindLegs({ 0: {}, 5: reaching }), pullingCurtain);
/** Pemma shouts at it. */
const caught = beginWith(4, onHindLegs({ 0: reaching, 4: {} }), rabbitMoods.tense);

// Away

const stopJumpSound = stoppingSounds('jumpSND');
/**
 * The stop stands before the loop, so that a new hop does not lay a second loop over a sound that
 * is still running.
 */
const startJumpSound = all(stopJumpSound, loopingSound('jump'));
/**
 * Where it is in frame 5, as it sets off. Both `hopTwice` and `oneHop` start their journey from
 * here, and in `overTable` the jumping sound starts in the same frame.
 */
const still = { x: -0.2, y: 1.1 } as const;

/** Two hops, with a pause between them in which it may step aside. The second one may lead over something. */
const hopTwice = (there: Place, onwards: Place, aside: Place = {}, over?: Place) => {
  // The first hop lasts from frame 5 to 21 and the second from 35 to 51. In 35 it is put at
  // `aside` at once, without a glide, and the default {} leaves it where it landed. The calls
  // change the part itself, which is why the next line can ignore the result. Frame 43 has to be
  // added before 51 to keep the frames in order. After 58 the rabbit is no longer seen.
  const rabbit = rabbitHop.inStep().at(hopOnItsWay).cut(5, still).to(21, there).cut(35, aside);
  if (over) rabbit.to(43, over);
  return rabbit.to(51, onwards).onFrames(0, 58);
};

/**
 * Holds the second hop up at the height of the table until frame 43, halfway through. Without it
 * the straight way from x 304.4, y -225.3 to x 887.1, y 35.6 would already have sunk to about y
 * -95 there.
 */
const overPemma: Place = { x: 590, y: -228 };

/**
 * The room changes in time with the two hops. The sound runs from 5 to 22 and from 35 to 52, so it
 * stops one frame after each landing. The report waits for 59, the first frame without the rabbit,
 * so that whatever follows does not begin while it is still in sight.
 */
const overTable = symbol('Mc_Rabbit_jump_on_table_n_go_out', {
  frames: 60,
  layers: [hopTwice({ x: 269.9, y: -225.3 }, { x: 887.1, y: 35.6 }, { x: 304.4 }, overPemma)],
  scripts: {
    5: startJumpSound,
    22: stopJumpSound,
    // Three frames after it lands on the table. The pencils on the table vanish in the same frame
    // in which the fallen ones appear and begin to move, so they look like the same pencils.
    24: () => setParts({ paper: 1, pencil: hidden, pencil1: [shown, 1] }),
    35: startJumpSound,
    // Counted from frame 24, where the fall begins, so both have to move together. The sum must
    // stay below 60 to be reached at all. It must also differ from the other frames in this list:
    // if it came to 49, the entry below would replace this one and `pencil1` would not be changed.
    [24 + pencilsLandFrame]: () => setParts({ pencil1: 0 }),
    // The papers change over while the second hop is still in the air, two frames before it ends
    // in 51.
    49: () => setParts({ paper: hidden, paper1: shown }),
    52: stopJumpSound,
    59: done('rabbitRan'),
  },
});

// These two are never shown in play

const outOfRoom = symbol('Mc_Rabbitoutroom', {
  frames: 60,
  layers: [hopTwice({ x: 288.2, y: 19.3 }, { x: 616.7, y: 74.1 })],
  scripts: { 59: stop },
});
/**
 * It has arrived by frame 15, and from 16 the hop's own clip is played out once on the spot. Move
 * the two frames together. Its report is the same as that of `overTable`, while `outOfRoom` just
 * stops.
 */
const oneHop = symbol('Mc_Rabbitjumpfront', {
  frames: 33,
  layers: [
    sequence({ 0: rabbitHop.inStep(), 16: rabbitHop.inStepOnce(19) })
      .at(hopOnItsWay)
      .cut(5, still)
      .to(9, { x: 197.9, y: 23.3 })
      .to(15, { x: 209.2, y: 33.2 }),
  ],
  scripts: { 32: done('rabbitRan') },
});

/**
 * The scene uses this rig for three rabbits, but the curtain in 'pull_curtain' was placed relative
 * to `rabbitPlace`, so it covers the room's curtain just for `rabbit2`, which stands there.
 * `caught` replaces the tense mood here so that the rabbit first comes down from the curtain; the
 * other moods are taken as they are.
 */
export const bedroomRabbit = rabbitRig('Mc_Rabbitcopy', {
  states: [
    ...statesOf({ ...rabbitMoods, tense: caught }, ['normal', 'tense', 'watch', 'laugh']),
    ['pull_curtain', risingToCurtain],
    ['jump_on_table', overTable.at(rabbitOnItsWay)],
    ...longState(8, 'jump', rabbitMoods.jump.at({})),
    ...statesOf(rabbitMoods, ['dance']),
    ['go_out', outOfRoom.at(rabbitOnItsWay)],
    ['run', oneHop.at(rabbitOnItsWay)],
    ...statesOf(rabbitMoods, ['smell']),
  ],
  // These are frames of the rig, counted along the states above. With one frame for a state and
  // eight for 'jump', 0 to 4 are 'normal' to 'pull_curtain' and 14 is 'dance'. Adding, removing or
  // moving a state means counting again.
  shadow: (shadow) => shadow.onFrames(0, 4).onFrames(14, 14),
});

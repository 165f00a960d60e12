/** Pemma plays with bat and ball. Her clips show the stand for as long as the scene hides its own. */
import { lookingAhead } from '../../../cast/pemma/eyes.ts';
import { standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { pointInFigure, spot } from '../../../cast/spots.ts';
import { pemmaClipPlace, relativeToPemma, spotInScene } from '../../../cast/standpoint.ts';
import { putBack } from '../../../game/put-back.ts';
import { all, playingSound, type Script } from '../../../game/scripts.ts';
import { ease, sequence, symbol, tween, type Part, type Place } from '../../../stage/index.ts';
import { batInPemmaHand, flyingBall, pinkBall } from '../cutouts.ts';
import { gardenMemory } from '../memory.ts';
import { ballStandPlace, hitBallPlace, pemmaAtBallStandPlace } from '../places.ts';
import { ballOnGrass, ballStand } from '../props.ts';
import { done } from '../reports.ts';
import { find, setParts, shown } from '../words.ts';

/**
 * The scene's stand, seen from Pemma's own place. Because it is worked out from the two places in
 * the scene, the stand in her clips covers the one they replace, even if either place is changed.
 */
const stand = relativeToPemma(pemmaAtBallStandPlace, ballStandPlace);

/** The bat by her feet, and her hand on its end. */
const batAtRest = { x: -3.4, y: 149.1, turn: -6.7 } as const;
/**
 * The wrist is worked out from the bat: the point 54, -20 on the bat is turned and moved with it
 * into her figure. So move the bat, and the hand follows.
 */
const handOnBat = (bat: Place) => ({ wrist: pointInFigure(spot(bat), [54, -20]), hand: 'gripping' }) as const;
const withBat = { near: handOnBat(batAtRest) };

/**
 * The poses of waiting, with the near hand kept on the resting bat.
 */
export const pemmaWithBat = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalbat', tense: 'Babystnd34tensebat', sob: 'Babystnd34sobbat' },
  { ...withBat, held: () => batInPemmaHand.at(batAtRest) },
);

// The ball onto the stand

const ball = { x: -112, y: 62, scale: 2.03 } as const;
/**
 * The far wrist lies 20 to the right of the ball and 10 below it. In toStand it is 22 and 8, so
 * the hand stays with the ball on the way.
 */
const withBall: Pose = { ...withBat, far: { wrist: [-92, 72], hand: 'softlyClosed' } };
/**
 * The ball's place is counted from the stand, 5 to the right and 141 up. It shrinks from 2.03 to
 * 1.67 on the way, and 1.671 is also the size at which the near hit starts.
 */
const onStand = { x: stand.x! + 5, y: stand.y! - 141, scale: 1.67 } as const;
const toStand: Pose = {
  ...withBat,
  head: -4,
  lean: -6,
  tall: 1.02,
  far: { wrist: [onStand.x + 22, onStand.y + 8], hand: 'softlyClosed' },
};

/**
 * The ball in her hand is shown up to frame 8. From frame 9 the stand switches to its second look,
 * which has the ball on it. Both numbers must change together, or there are two balls or none for
 * a moment.
 */
export const pemmaPlacesBall = symbol('Babystnd34placeball', {
  frames: 20,
  layers: [
    sequence({ 0: ballStand.atFrame(0), 9: ballStand.atFrame(1) }).at(stand),
    standingSlowly({
      mouth: { 0: 'laughingSmall', 19: 'smiling' },
      poses: { 0: withBat, 3: withBall, 8: toStand, 12: toStand, 19: withBat },
      held: batInPemmaHand.at(batAtRest),
      behind: pinkBall.at(ball).stayUntil(3).to(8, onStand).onFrames(0, 8),
    }),
  ],
  scripts: { 19: done('ballPlaced') },
});

// The hit

/** Both hands on the bat. */
const swinging = (bat: Place, rest: Pose): Pose => ({
  ...rest,
  near: handOnBat(bat),
  far: { wrist: pointInFigure(spot(bat), [32, -12]), hand: 'gripping' },
});
/**
 * A pair of bat and pose. The table below spreads it behind a frame number, which makes the three
 * entries it needs.
 */
const raised = [
  { x: -96.4, y: 32.6, turn: 70.8 },
  { head: -3, lean: 1, tall: 1.01 },
] as const;
const swaying = [
  { x: -104.2, y: 40.4, turn: 62.6 },
  { head: -7, lean: -5, tall: 0.965 },
] as const;
/** She goes from one leg to the other, and bends her knees. And then she hits. */
const posesBeforeHit: readonly (readonly [frame: number, bat: Place, pose: Pose])[] = [
  [7, ...raised],
  [11, ...raised],
  [17, ...swaying],
  [23, ...raised],
  [29, ...swaying],
  [35, ...raised],
  [40, ...swaying],
  [44, { x: -64.4, y: -8.7, turn: 100.1 }, { head: -5, lean: 6, tall: 1.01 }],
  [47, { x: -104.2, y: 55.3, turn: 57.3 }, { head: -7, lean: -8, tall: 0.96 }],
];

/** After the hit the bat has swung round in front of her. It swings back below her hands. */
const swungRound = { x: 15, y: 130, scale: 0.8, turn: -137 } as const;
const swingingBack = { x: 8, y: 152, scale: 0.9, turn: -78 } as const;
/**
 * The bat rests at swungRound while only her lean eases, from 8 on frame 50 to 4 on frame 56.
 */
const followThrough = (lean: number): Pose => swinging(swungRound, { head: 6, lean, tall: 0.98 });

/**
 * Both hits share this clip and differ in length, flight and reports. Frame 48 is the hit: the
 * stand loses its ball, the flight appears, and the bat she carries is shown for the last time
 * before the swung one takes over on 49. The sound starts one frame earlier. Scripts given by the
 * caller are spread last, so one on frame 47 would replace the sound.
 */
const hittingClip = (name: string, frames: number, flight: Part, scripts: Readonly<Record<number, Script>>) => {
  // The near hit has 75 frames and has the bat back at rest on 61, the far one on 62. Mouth, pose
  // and bat all use this number, so they arrive together.
  const endOfSwing = frames === 75 ? 61 : 62;
  return symbol(name, {
    frames,
    layers: [
      flight.onFrames(48),
      sequence({ 0: ballStand.atFrame(1), 48: ballStand.atFrame(0) }).at(stand),
      standingSlowly(
        {
          // She does not blink as she hits
          eyes: lookingAhead.inStep(20),
          mouth: { 0: 'smiling', 7: 'laughingSmall', [endOfSwing]: 'smiling' },
          poses: {
            0: withBat,
            ...Object.fromEntries(posesBeforeHit.map(([frame, bat, pose]) => [frame, swinging(bat, pose)])),
            50: followThrough(8),
            56: followThrough(4),
            58: { head: 6, lean: 2, near: handOnBat(swingingBack) },
            // She still looks after the ball
            [endOfSwing]: { ...withBat, head: 5 },
            [frames - 1]: withBat,
          },
        },
        ({ head, near, body, far }) => [
          head,
          [near.hand, far.hand, near.forearm],
          near.carries(
            posesBeforeHit.reduce((bat, [frame, place]) => bat.to(frame, place), batInPemmaHand.at(batAtRest)).onFrames(0, 48),
          ),
          batInPemmaHand
            .at(swungRound)
            .stayUntil(56)
            .to(58, swingingBack)
            .to(endOfSwing, { scale: 1, ...batAtRest })
            .onFrames(49),
          [near.upperArm, body],
          [far.forearm, far.upperArm],
        ],
      ),
    ],
    scripts: { 47: playingSound('bat'), ...scripts },
  });
};

type Leg = readonly [frame: number, x: number, y: number, scale: number];
/**
 * The first leg says where the ball starts and until when it waits there. Each later leg is the
 * place it has reached by its frame. With 48 and 51 as the first two, it stays until 48 and is at
 * the second place on 51. The list needs at least one leg, and its frames must rise.
 */
const fly = (look: Part, legs: readonly Leg[]): Part => {
  const [[start, x, y, scale], ...rest] = legs as readonly [Leg, ...Leg[]];
  return rest.reduce((part, [frame, x, y, scale]) => part.to(frame, { x, y, scale }), look.at({ x, y, scale }).stayUntil(start));
};

/** It bounces twice, and stays where the scene shows it then. */
const ballRestPlace = relativeToPemma(pemmaAtBallStandPlace, hitBallPlace);
/**
 * The looks and the legs share their frame numbers. On 58 and 65 the ball touches the ground and
 * shows its look on the grass for one frame, then rises again. On 74 it lies still at
 * ballRestPlace, and the report lets the scene show ball3 there.
 */
export const pemmaHitsBall = hittingClip(
  'Babystnd34hitball',
  75,
  fly(
    sequence({
      0: pinkBall.at({}),
      58: ballOnGrass.at({}),
      59: pinkBall.at({}),
      65: ballOnGrass.at({}),
      66: pinkBall.at({}),
      74: ballOnGrass.at({}),
    }),
    [
      [48, -156.3, 13.4, 1.671],
      [51, -108.7, 92.7, 1.671],
      [54, -91.6, 182.3, 1.671],
      [58, -84.1, 301.9, 1.671],
      [59, -77.1, 286.7, 1.7],
      [62, -34.5, 286, 1.82],
      [65, -16.3, 333.5, 1.93],
      [66, -8.4, 328, 1.95],
      [69, 20.2, 325.5, 1.98],
      [74, ballRestPlace.x!, ballRestPlace.y!, 2.03],
    ],
  ),
  { 74: done('hitBallNear') },
);

/**
 * Turns the bat's resting place in her clip into a place in the scene, so the scene's bat starts
 * where hers was and goes back from there. It runs before the report hitBallFar, whose answer
 * shows the bat.
 */
const dropsBat: Script = () =>
  putBack(find('bat'), { ...spotInScene(pemmaAtBallStandPlace, pemmaClipPlace, batAtRest), turn: -6 }, ease.sineOut);

/** Over the table, where it knocks the smoothie over, and out of sight. */
export const pemmaHitsBallFar = hittingClip(
  'Babystnd34hitballgo',
  70,
  fly(flyingBall.at({}), [
    [48, -154.5, 13.2, 1],
    [51, 45, 88.8, 1.28],
    [56, 118.4, 472.4, 1.74],
    [59, 344.4, 363.4, 1.91],
    [62, 581, 485.6, 2.08],
    [65, 736.4, 705.4, 2.26],
    [68, 851.4, 945.2, 2.43],
  ]),
  {
    // One frame before the leg that ends on 56, the glass falls over and the spilt smoothie comes
    // into the scene. juiceSpread keeps the fact in the garden's memory.
    55() {
      setParts({ juiceM: 3, milk: shown });
      // Nothing is spilt before the glass has fallen over
      const drops = find('milk');
      // The milk was shown just above, so it is made clear at once. It waits 200 and then fades in
      // over 75.
      drops.alpha = 0;
      tween(drops).wait(200).to({ alpha: 1 }, 75);
      gardenMemory.juiceSpread = true;
    },
    69: all(dropsBat, done('hitBallFar')),
  },
);

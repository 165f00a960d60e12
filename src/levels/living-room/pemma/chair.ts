/** Pemma on her chair in the living room, where she starts the level. */
import { onChair, type Pose } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { pointInFigure, spot } from '../../../cast/spots.ts';
import { pemmaClipPlace, spotInScene } from '../../../cast/standpoint.ts';
import { putBack } from '../../../game/put-back.ts';
import { symbol } from '../../../stage/index.ts';
import { toyRabbitInBasket } from '../cutouts.ts';
import { drinkingScripts, glassInPemmaHand, pemmaGlassTilts } from '../juice.ts';
import { pemmaOnChairPlace } from '../places.ts';
import { done } from '../reports.ts';
import { find, setParts, shown } from '../words.ts';

export const onChairMoods = waiting(onChair, {
  normal: 'Babystnd34chairnormal',
  laugh: 'Babystnd34chairlaugh',
  watch: 'Babystnd34chairwatch',
  tense: 'Babystnd34chairtense',
  sob: 'Babystnd34chairsobing',
  clap: 'Babystnd34chairclaping',
});

/** She leans back in it. */
export const onChairPlace = { ...pemmaClipPlace, turn: 5 };

const withGlass: Pose = { near: { wrist: [12, 86], hand: 'holdingStick' } };
/**
 * The clip is turned by 5 in the scene, so the glass gets -5 and stands upright there.
 */
const glass = { x: -10, y: 76, scale: 1.72, turn: -onChairPlace.turn } as const;
/** The glass is tipped more and more. With every gulp her lips are narrower. */
const drinkingUp = (drunk: number, gulp: boolean): Pose => ({
  head: 8 * drunk - 3,
  tall: 1 + 0.008 * drunk + (gulp ? 0.008 : 0),
  grin: [gulp ? 0.62 : 1, 1],
  near: { wrist: [12 * drunk, 28 - 17 * drunk], hand: 'holdingStick', turn: 20 },
});
/** She lets out her breath. */
const refreshed: Pose = { ...withGlass, head: -4, tall: 0.975 };
/**
 * The tilt is counted from upright, so it is taken off the -5 that the glass starts with: a tilt
 * of 30 gives -35 in the clip and -30 in the scene.
 */
const tipped = (by: number, x: number, y: number) => ({ x, y, turn: glass.turn - by });

/**
 * The nine drinking poses from frame 8 to 56 are six frames apart. `drunk` rises from 0 to 1 in
 * eighths, with a gulp at each odd step. Frame 14 is step 1: head 8 × 0.125 - 3 = -2, tall 1 +
 * 0.001 + 0.008 = 1.009, and narrow lips. By frame 56 the head has come up to 5.
 */
export const pemmaDrinksJuice = symbol('Babystnd34chairjuice', {
  frames: 76,
  layers: onChair(
    {
      mouth: { 0: 'laughingSmall', 8: 'smiling', 56: 'sipping', 75: 'smiling' },
      poses: {
        0: {},
        ...Object.fromEntries([8, 14, 20, 26, 32, 38, 44, 50, 56].map((frame, i) => [frame, drinkingUp(i / 8, i % 2 === 1)])),
        63: refreshed,
        68: refreshed,
        75: {},
      },
    },
    ({ head, near, body, far }) => [
      near.hand,
      near.carries(
        glassInPemmaHand
          .inStepOnce()
          .at(glass)
          .to(8, tipped(pemmaGlassTilts[8], -14, 18))
          .to(44, tipped(pemmaGlassTilts[44], -3, 5))
          .to(53, tipped(pemmaGlassTilts[53], 0, -1))
          .stayUntil(56)
          .to(63, glass)
          .onFrames(0, 62),
      ),
      head,
      [near.forearm, near.upperArm, body],
      far.all,
    ],
  ),
  scripts: {
    ...drinkingScripts(8, 56),
    // The clip shows its glass up to frame 62, so the room's glass1 takes over here without a gap.
    // Its start is worked out with onChairPlace, which includes the tilt of this clip; with a
    // different place the glass would seem to jump.
    63() {
      setParts({ glass1: [shown, 0], Dglass1: 0 });
      const { x, y } = spotInScene(pemmaOnChairPlace, onChairPlace, glass);
      putBack(find('glass1'), { x, y });
    },
    75: done('juiceDoneH'),
  },
});

const rabbitSize = 1.4;
/** To and fro, between both hands: it hops from one side to the other, and she rocks along. */
const rabbitAt = { 0: { x: -24, y: 76 }, 7: { x: -12, y: 62, turn: 16 }, 21: { x: -36, y: 62, turn: -16 } } as const;
/**
 * Both wrists are worked out from the rabbit's spot on that frame, so a change in rabbitAt moves
 * the hands too. The lean follows the head: at frame 7 a head of 6 gives a lean of 2.4 and she
 * stretches to 1.015, while in the middle she sinks to 0.985.
 */
const rocking = (frame: keyof typeof rabbitAt, head: number): Pose => {
  const rabbit = spot(rabbitAt[frame]);
  return {
    head,
    lean: 0.4 * head,
    tall: head ? 1.015 : 0.985,
    near: { wrist: pointInFigure(rabbit, [34, 30]), hand: 'holdingStick' },
    far: { wrist: pointInFigure(rabbit, [-38, 14]), hand: 'softlyClosedTurned' },
  };
};

/**
 * Her poses and the rabbit's steps share the frames 7, 14, 21 and 28; shift one alone and the
 * hands leave the toy. Frame 28 equals frame 0, so a repeat begins without a jerk.
 */
export const pemmaRocksToyRabbit = symbol('Babystnd34chairtoy', {
  frames: 29,
  layers: onChair(
    {
      mouth: 'laughing',
      poses: { 0: rocking(0, 0), 7: rocking(7, 6), 14: rocking(0, 0), 21: rocking(21, -6), 28: rocking(0, 0) },
    },
    ({ head, near, body, far }) => [
      [near.hand, near.forearm],
      toyRabbitInBasket
        .named('soft31')
        .at({ ...rabbitAt[0], scale: rabbitSize })
        .to(7, rabbitAt[7])
        .back(14)
        .to(21, rabbitAt[21])
        .back(28)
        .shadow('rgba(0, 0, 0, 0.3)', 1)
        .brought(),
      [...head, near.upperArm, body, ...far.all],
    ],
  ),
});

/** It drops to where it lay before. */
export function pemmaLetsRabbitGo(): void {
  const hands = spotInScene(pemmaOnChairPlace, pemmaClipPlace, rabbitAt[0]);
  setParts({ baby1: 'tense' });
  // The rabbit leaves at the size it had in her hands: 1.4 within the figure, times the figure's
  // own scale in the room.
  putBack(find('soft3'), { ...hands, scale: rabbitSize * pemmaOnChairPlace.scale });
}

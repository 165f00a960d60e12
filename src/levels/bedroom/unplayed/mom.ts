/** Mom's other clips in the bedroom, which are never shown in play. */
import { eyesDown, eyesLeft, eyesRight } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { momStill } from '../../../cast/mom/moods.ts';
import { glancing, onHerRight, saying } from '../../../cast/mom/saying.ts';
import { stop } from '../../../game/scripts.ts';
import { laidFlat, plate } from '../../../props/cutouts.ts';
import { symbol } from '../../../stage/index.ts';
import { foldedPile, whitePile } from '../clothes.ts';
import { cakeInMomHand } from '../cutouts.ts';
import { holdingPlate, pileInHands, stillClip, swayingClip } from '../mom/holding.ts';
import { comingInClip, goingOutClip } from '../mom/walking.ts';
import { done } from '../reports.ts';
import { setParts } from '../words.ts';

// With something in her hands

const emptyPlate = () => plate.at({ x: 50, y: 46, reg: [-8.6, 8.3], ...laidFlat(0.4) });
/**
 * Called anew for each clip, so none of them share parts. The cake comes first in the list and so
 * lies in front of the plate.
 */
const cakeInHands = () => [cakeInMomHand.at({ x: 50, y: 38 }), emptyPlate()];
export const momWithCake = swayingClip('Mom_normalcake', holdingPlate, cakeInHands());
/**
 * The still counterpart of `momWithCake`, used only as the stance of `momComesWithCake`.
 */
const momCarryingCake = stillClip('Mom_normalcakecopy', holdingPlate, cakeInHands());
/**
 * The scale and the mirroring stand after the spread so that they win over anything `pileInHands`
 * sets.
 */
export const momWithWhitePile = swayingClip('Mom_normalclothbanch', holdingPlate, [
  whitePile.at({ ...pileInHands, scale: 0.855, mirrored: true }),
]);
export const momWithFoldedPile = swayingClip('Mom_normalcloth', holdingPlate, [foldedPile.at(pileInHands)]);

/**
 * Nothing is passed as held here, unlike the clips above: only the far hand's shape changes.
 */
export const momWithCandy = swayingClip('Mom_normalcopycndy', { far: { wrist: [74, 26], hand: 'withCandy' } });

// Music, and an empty plate

const reaching: Pose = { head: 4, far: { wrist: [100, 14] } };
/**
 * Equal poses at 10 and 14 keep her arm out for four frames. She starts and ends in the plain
 * pose, so the clip joins on to a standing one.
 */
export const momPutsMusicOn = symbol('Mom_playeron', {
  frames: 25,
  layers: standing({ eyes: eyesDown, poses: { 0: {}, 10: reaching, 14: reaching, 24: {} } }),
});

const lettingGo: Pose = { ...holdingPlate, head: 3 };
/**
 * The plate fades from frame 1 to 7 while her hands stay where they held it; only then do they
 * sink, until 14. Lowering them sooner would leave the plate hanging in the air. The answer to
 * `plateGone` sets `mom4` back to normal.
 */
export const momLetsPlateGo = symbol('Mom_platedissappear', {
  frames: 15,
  layers: standing({
    eyes: eyesDown,
    poses: { 0: holdingPlate, 7: lettingGo, 14: {} },
    held: emptyPlate().stayUntil(1).to(7, { alpha: 0 }).onFrames(0, 7),
  }),
  scripts: { 14: done('plateGone') },
});

// The bed

const bent: Pose = { head: 18, lean: 5, tall: 0.88, near: { wrist: [34, 122], hand: 'flat' }, far: { wrist: [66, 112] } };
/**
 * The spread is shallow: `near` and `far` are replaced whole, so only the head, lean and height
 * come from `bent`.
 */
const smoothing: Pose = { ...bent, near: { wrist: [66, 120] }, far: { wrist: [92, 112] } };

/** The cover lies smooth after her last stroke. */
export const momMakesBed = symbol('Mom_bedset', {
  frames: 45,
  layers: standing({
    eyes: eyesDown,
    poses: {
      0: {},
      7: bent,
      12: bent,
      17: smoothing,
      22: bent,
      27: smoothing,
      32: bent,
      37: bent,
      44: {},
    },
  }),
  scripts: {
    // The second stroke goes out at 27 and is back at 32, so this key has to move along with that
    // pose.
    32: () => setParts({ bed_sheet: 1 }),
    // The last of the 45 frames. No report is sent: the clip stops itself and switches `mom5`
    // directly, so nothing in the answers follows from it.
    44(clip) {
      clip.stop();
      setParts({ mom5: 'normal' });
    },
  },
});

// What she says

const lifted: Pose = { far: { wrist: [80, 30], hand: 'holding' } };
const inviting: Pose = { near: { wrist: [-58, 40], hand: 'offering' } };

/**
 * The glances run to 144, the last of the 145 frames, and must change with the length. The answer
 * to `letsDance` sets her back to normal and repeats her current wish.
 */
export const momInvitesToDance = saying('Mom_lipsing1', {
  frames: 145,
  sentence: 5,
  eyes: glancing(eyesLeft, 144, 25),
  lips: [11, 129],
  rest: [29, 137],
  then: done('letsDance'),
});
/**
 * Its report starts the sorting: Pemma is asked for one random cloth after another until none is
 * left, and then Mom wants the first one to fold.
 */
export const momSortsClothes = saying('Mom_lipsing2', {
  frames: 145,
  sentence: 6,
  from: onHerRight,
  eyes: glancing(eyesRight, 144),
  lips: [11, 129],
  rest: [29, 137],
  then: done('separateCloths'),
});
/**
 * Ends in a plain stop, whereas the shorter clip below says the same sentence and reports. In
 * both, the lips end 15 frames before the length given: 100 and 85, 71 and 56.
 */
export const momIsContent = saying('Mom_lipssingdone', { frames: 100, sentence: 9, lips: [11, 85], gesture: lifted, then: stop });
/**
 * `goodJob` sets Pemma cheering, and when `hurrayDone` comes back, `mom2` goes on to
 * `living_room`.
 */
export const momIsContentAtWindow = saying('Mom_lipssingdone2', {
  frames: 71,
  sentence: 9,
  lips: [11, 56],
  gesture: lifted,
  then: done('goodJob'),
});
export const momLeadsOn = saying('Mom_lipssinglivingroom', {
  frames: 100,
  sentence: 10,
  lips: [11, 85],
  gesture: inviting,
  then: done('gotoLivingRoom'),
});
/**
 * The same sentence, gesture and report as `momLeadsOn`, with 33 frames fewer; the lips stop 33
 * frames sooner to match.
 */
export const momLeadsOnFromWindow = saying('Mom_lipssinglivingroom213123', {
  frames: 67,
  sentence: 10,
  lips: [11, 52],
  gesture: inviting,
  then: done('gotoLivingRoom'),
});
export const momInvitesToDanceAtWindow = saying('Mom_goodjob', {
  frames: 100,
  sentence: 5,
  from: onHerRight,
  scale: 0.47,
  eyes: glancing(eyesLeft, 99, 2),
  lips: [11, 84],
  rest: [29, 99],
  then: stop,
});
export const momThanksPemma = saying('Mom_lipsing3', {
  frames: 130,
  sentence: 7,
  lips: [12, 113],
  rest: [12, 122],
  then: done('momSaidThanku'),
});
/**
 * `pose` and `held` belong together: one puts her hands where the other draws the cake and plate.
 * Her report leads to `normal_cake`, so she still has the cake afterwards.
 */
export const momIsImpressed = saying('Mom_great', {
  frames: 100,
  sentence: 8,
  lips: [12, 86],
  rest: [30, 99],
  pose: holdingPlate,
  held: cakeInHands(),
  then: done('greatJob'),
});

// In and out

export const momComesWithCake = comingInClip('momin', { stance: momCarryingCake }, { pose: holdingPlate, held: cakeInHands() });
/**
 * No pose or held part is given, so she walks out empty-handed.
 */
export const momLeaves = goingOutClip('momgo', { stance: momStill });

/** Pemma at the table under the window: she puts the pencil into its box and the papers on their pile. */
import { breathing } from '../../../cast/pemma/breath.ts';
import { lookingAhead, lookingDown, lookingLeft, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { placeWithin, symbol, type Part, type Place } from '../../../stage/index.ts';
import { paperPilePlace, pemmaAtTablePlace, pencilBoxPlace } from '../places.ts';
import { done } from '../reports.ts';
import { setParts, shown } from '../words.ts';
import { pencilInHand, sheetInHand, sheetsInHand } from './in-hand.ts';
import { shadowAside } from './walking.ts';

/**
 * Builds the clips in which Pemma looks at her papers, puts the pencil into its box and squares
 * the sheets into a pile. The room's places are first turned into coordinates of her own clip, so
 * that the carried thing ends exactly where the room shows it. Poses, the thing in her hand and
 * her shadow then run on the same frame numbers, and these have to be changed together. In the
 * frame after the carried thing is last seen, a script changes the room's own part through
 * `setParts`, and the last frame sends the report. The pencil's movement takes its starting frame
 * as an argument, so other clips can begin it later.
 */
export const pemmaLooksAtPapers = breathing('Babystnd34normalpaperlook', standing, {
  ...standing.breaths.normal,
  toPeak: 11,
  toRest: 12,
  eyes: lookingLeft,
});

// The pencil. The box stands beside her: she steps there, and back

export const inClip = (place: Place): Place => relativeToPemma(pemmaAtTablePlace, place);
/**
 * A point inside the box, 12 to the left of and 22 above its origin, in the coordinates of her
 * clip. The zeros stand in because a place may leave out x or y.
 */
const { x: boxX = 0, y: boxY = 0 } = inClip(placeWithin(pencilBoxPlace, { x: -12, y: -22 }));
/**
 * 136 is the distance her far wrist reaches out in `reaching`. `steppedAside` adds the step to
 * that wrist, so it ends at -136 + boxX + 136 = boxX, right at the box. Change the two numbers
 * together.
 */
const step = boxX + 136;

/**
 * The pencil starts at x -84, y 38, which is 6 to the left of this wrist and 32 above it. Move one
 * and the other has to follow.
 */
export const withPencil: Pose = { far: { wrist: [-78, 70], hand: 'softlyClosed' } };
/** Her pose after this `share` of the way there. Halfway she hops. */
const steppedAside = (pose: Pose, share = 1): Pose => ({
  ...pose,
  bodyBy: [step * share, share < 1 ? -9 : 0],
  far: pose.far && 'wrist' in pose.far ? { ...pose.far, wrist: [pose.far.wrist[0] + step * share, pose.far.wrist[1]] } : pose.far,
});
/**
 * She sinks a little with the pencil still in her hand, to 0.96 of her height, before she
 * stretches to 1.04 in `reaching`.
 */
const gathering: Pose = { ...withPencil, head: -5, tall: 0.96 };
/**
 * The wrist is given as if she had not stepped aside, since `steppedAside` moves it later. It ends
 * 22 below the pencil's last point, while the pencil itself goes to boxY.
 */
const reaching: Pose = { head: 5, tall: 1.04, far: { wrist: [-136, boxY + 22], hand: 'softlyClosed' } };

/** `from` is the frame in which she has it in her hand. */
export const pencilAwayPoses = (from: number): Readonly<Record<number, Pose>> => ({
  [from]: withPencil,
  [from + 4]: steppedAside(withPencil, 0.5),
  [from + 7]: steppedAside(withPencil),
  [from + 10]: steppedAside(withPencil),
  [from + 13]: steppedAside(gathering),
  [from + 17]: steppedAside(reaching),
  [from + 22]: steppedAside(reaching),
  [from + 28]: steppedAside({}),
  [from + 32]: steppedAside({}),
  [from + 36]: steppedAside({}, 0.5),
  [from + 40]: {},
});
/**
 * These are the frames of `pencilAwayPoses`: off at `from`, fully aside at 7, still there at 32,
 * home at 40. With other numbers the shadow would slide away from under her feet.
 */
export const shadowWithHer = (from: number): Part => shadowAside(step, [from, from + 7, from + 32, from + 40]);
/**
 * `shown` is the first frame in which the pencil is seen, and here it hides the imported word of
 * the same name. The pencil arrives, and is seen for the last time, at `from` + 17, the frame in
 * which her arm is fully stretched.
 */
export const pencilToBox = (shown: number, from: number): Part =>
  pencilInHand
    .at({ x: -84, y: 38, scale: 1.2 })
    .to(from + 17, { x: boxX, y: boxY, scale: 1 })
    .onFrames(shown, from + 17);

/**
 * The pencil in her hand is last seen in frame 17, and the room's `pencil2` changes in 18, so
 * there is neither a gap nor a second pencil. Frame 40 is the last of the 41 and has her back in
 * her plain pose when the report goes out.
 */
export const pemmaPutsPencilAway = symbol('Babystnd34putpencilscopy', {
  frames: 41,
  layers: [standing({ eyes: lookingUpLeft, poses: pencilAwayPoses(0), behind: pencilToBox(0, 0) }), shadowWithHer(0)],
  scripts: { 18: () => setParts({ pencil2: 1 }), 40: done('pencilDone') },
});

// The papers

const together: Pose = { head: -5, tall: 0.985, near: { wrist: [-22, 86] }, far: { wrist: [-66, 84], hand: 'softlyClosed' } };
/**
 * Her wrists are 64 apart here and 44 apart in `together`. She changes between the two so that her
 * hands close in frames 5, 10 and 15, just when the sheets of a beat meet.
 */
const apart: Pose = {
  head: -8,
  tall: 1.012,
  near: { wrist: [-12, 74] },
  far: { wrist: [-76, 72], hand: 'softlyClosed' },
};
/**
 * The sheets follow the pile when its place changes, but the wrist in `laying` is a fixed number
 * and has to be adjusted by hand.
 */
export const onPile = inClip(paperPilePlace);
/**
 * Her far wrist is at the same height, 34, as the sheets in frame 24, so they rise together.
 */
const lifting: Pose = { head: -1, lean: -3, near: { wrist: [-56, 54] }, far: { wrist: [-104, 34], hand: 'softlyClosed' } };
/**
 * One arm reaches up to the pile while the other swings back. She holds this from 28 to 36, so her
 * hand is still there when the room's pile takes over in 29.
 */
const laying: Pose = {
  head: 5,
  lean: -5,
  tall: 1.04,
  near: { wrist: [18, 98] },
  far: { wrist: [-134, -56], hand: 'softlyClosed' },
};

/** Three beats, and they lie edge on edge. */
const squaring = (beat: number): readonly Part[] =>
  [-9, 0, 8].map((off, i) =>
    sheetInHand
      .at({ x: -44 + 1.6 * off * (1 - beat / 4), y: 80 + i, scale: 1.8, turn: off * (2 - beat / 2) })
      .stayUntil(5 * beat)
      .to(5 * beat + 5, { x: -44, turn: 0 })
      .onFrames(beat && 5 * beat + 1, 5 * beat + 5),
  );

/**
 * Three loose sheets are seen in frames 0 to 5, 6 to 10 and 11 to 15, one beat after another, and
 * start less askew every time: the first sheet is turned by -18, then -13.5, then -9. From 16 a
 * single bundle replaces them, rests until 21, is lifted by 24 and reaches the pile in 28. In 29
 * the room's `paper` changes, so these ranges must go on meeting without a gap or an overlap.
 */
export const pemmaPilesPapers = symbol('Babystnd34pilepaper', {
  frames: 44,
  layers: standing({
    eyes: {
      0: lookingDown.atFrame(3),
      21: lookingDown.inStepOnce(2),
      28: lookingUpLeft.atFrame(3),
      36: lookingUpLeft.inStepOnce(3),
      43: lookingAhead,
    },
    poses: {
      0: {},
      5: together,
      8: apart,
      10: together,
      13: apart,
      15: together,
      20: together,
      24: lifting,
      28: laying,
      36: laying,
      43: {},
    },
    held: [
      sheetsInHand
        .at({ x: -44, y: 80, scale: 1.8, mirrored: true })
        .stayUntil(21)
        .to(24, { x: -92, y: 34, scale: 2 })
        .to(28, onPile)
        .onFrames(16, 28),
      ...[0, 1, 2].flatMap(squaring),
    ],
  }),
  scripts: { 29: () => setParts({ paper: [shown, 2] }), 43: done('pilePaper') },
});

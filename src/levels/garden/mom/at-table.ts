/** Mom at the garden table: she sprays it, wipes the smoothie away, and speaks with Pemma. */
import { alias } from '../../../art/words.ts';
import { breathing, calm, tense } from '../../../cast/mom/breath.ts';
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { farHand } from '../../../cast/mom/hands.ts';
import { momBendingLegs, momBendingSkirt, momBendingUpperBody } from '../../../cast/mom/parts.ts';
import { onHerRight, saying } from '../../../cast/mom/saying.ts';
import { taking } from '../../../cast/mom/taking.ts';
import { momClipPlace, relativeToMom, spotInScene } from '../../../cast/standpoint.ts';
import { putBack } from '../../../game/put-back.ts';
import { all, playingSound, stoppingSounds } from '../../../game/scripts.ts';
import { wipingCloth } from '../../../props/cutouts.ts';
import { momSpeechLater as speech } from '../../../speech/mom.ts';
import { ease, sequence, symbol, type Part, type Place } from '../../../stage/index.ts';
import { sprayBottle, sprayMist, sprayTrigger } from '../cutouts.ts';
import { momAtTablePlace, spiltSmoothiePlace, tablePlace } from '../places.ts';
import { gardenTable } from '../props.ts';
import { done } from '../reports.ts';
import { smoothieToWipe } from '../smoothie.ts';
import { find, hidden, setParts } from '../words.ts';

/** The spot in the scene for a place in her clip. */
const toScene = (place: Place): Place => spotInScene(momAtTablePlace, momClipPlace, place);

// The cloth in her hand

const cloth = { scale: 0.658, skew: [7.5, -172.5] } as const;
const withCloth: Pose = { far: { wrist: [63, 54], hand: 'holding', turn: -75 } };
/** Held over the lawn, because it would not show up against the tub's foam. */
const clothInFingers = () => wipingCloth.at({ ...cloth, x: 79, y: 51 });

const momWithCloth = breathing('Mom_normalclouth', standing, {
  ...calm,
  frames: 23,
  pose: withCloth,
  behind: clothInFingers(),
});
export const momTakesCloth = taking(momWithCloth, withCloth, { behind: clothInFingers() });
export const momWorriedWithCloth = breathing('Mom_tenseclouth', standing, {
  ...tense,
  frames: 21,
  pose: withCloth,
  behind: clothInFingers(),
});

/** Cloth and hand in one, while the other hand sprays. */
const clothInHand = symbol('Tween3', {
  layers: [wipingCloth.at({ ...cloth, y: -2.5 }), farHand('holding').at({ x: -16, y: 0.9, scale: [0.623, 0.638], turn: -75.7 })],
});
const clothInHand2 = alias('Tween2', clothInHand);

// Spraying

const spraying = symbol('clenercopy', {
  frames: 13,
  layers: [
    sprayBottle.at({}),
    sprayTrigger.at({ x: -4.5, y: -30 }).to(6, { turn: -17.7 }).back(12),
    sprayMist
      .inStepOnce(0)
      .at({ x: -23, y: -37, scale: 0.1, turn: -22, reg: [16, 0.5] })
      .to(6, { scale: [1.47, 0.8] })
      .back(12),
  ],
});

const aiming: Pose = { ...withCloth, head: 7, lean: 3, tall: 0.98, near: { wrist: [22, 98], hand: 'holding' } };
const bottleInHand = { x: 36, y: 88, turn: -44 } as const;
const squeezing: Pose = { ...aiming, head: 11, lean: 5, tall: 0.965, near: { wrist: [25, 99], hand: 'holding' } };
const sprays = playingSound('spray');

export const momSpraysTable = symbol('Mom_cleanerspry', {
  frames: 56,
  layers: standing(
    {
      eyes: eyesDown,
      poses: {
        0: withCloth,
        7: aiming,
        11: aiming,
        17: squeezing,
        23: aiming,
        30: squeezing,
        36: aiming,
        48: aiming,
        55: withCloth,
      },
    },
    ({ head, near, far, body, hair }) => [
      [near.hand, near.forearm],
      near.carries(
        sequence({ 0: spraying.atFrame(0), 11: spraying.inStepOnce(0), 24: spraying.inStepOnce(0), 36: spraying.atFrame(0) })
          .at({ x: -10, y: 104, scale: 0.73, mirrored: true })
          .to(7, bottleInHand)
          .onFrames(0, 48),
      ),
      [head, near.upperArm, body],
      far.carries(sequence({ 0: clothInHand2.at({}), 7: clothInHand.at({}) }).at({ x: 79, y: 53 })),
      [far.forearm, far.upperArm],
      hair,
    ],
  ),
  scripts: {
    11: sprays,
    23: all(stoppingSounds('spraySND'), sprays),
    49() {
      putBack(find('cleaner'), toScene(bottleInHand));
      find('cleaner').mouseEnabled = true;
    },
    55: done('cleanerDone'),
  },
});

// Wiping. She bends over the table, so the clip has a table of its own, and the scene's is hidden meanwhile

interface WipingPose {
  readonly pose: Pose;
  readonly skirt: Place;
  readonly upperBody: Place;
}

/** How she bends with her hand at `x`, `y`. `reach` is 1 over the table and -1 at its edge. Above the belt she bends more. */
const wipingPose = (reach: number, x: number, y: number): WipingPose => ({
  pose: { head: 21 - 2 * reach, lean: 13.3 + 1.4 * reach, tall: 0.902 - 0.008 * reach, far: { wrist: [x, y], hand: 'holding' } },
  skirt: { x: 33 + 3 * reach, y: 70 + 1.5 * reach, scale: [1.08, 0.85], skew: [20 + 1.5 * reach, 0] },
  upperBody: { x: 33 + 3 * reach, y: 71 + 1.5 * reach, skew: [28 + 3 * reach, 8 + reach] },
});
const reachingOut = wipingPose(1, 88, 112);
const clothUnderHand = { x: 90, y: 132 } as const;
/** Round and round, twice. */
const strokes: readonly (readonly [frame: number, at: WipingPose])[] = [
  [8, reachingOut],
  [12, reachingOut],
  [17, wipingPose(0.2, 66, 112)],
  [21, wipingPose(-1, 48, 124)],
  [26, wipingPose(-0.2, 68, 131)],
  [30, reachingOut],
  [35, wipingPose(0.2, 66, 112)],
  [39, wipingPose(-1, 48, 124)],
  [44, wipingPose(-0.2, 68, 131)],
  [48, reachingOut],
  [55, reachingOut],
];

const waist = { x: 9, y: 51 } as const;
const bending = (part: Part, of: 'skirt' | 'upperBody'): Part =>
  strokes
    .reduce((part, [frame, at]) => part.to(frame, at[of], frame === 8 ? [0, 0] : undefined), part.at(waist))
    .to(63, { ...waist, scale: 1, skew: [0, 0] }, [0, 0]);

/** She wipes until Pemma sits by the leaves. */
export const momWipesTable = symbol('Mom_tablecline', {
  frames: 64,
  labels: { startClean: 12 },
  layers: standing(
    {
      eyes: eyesDown,
      poses: { 0: withCloth, ...Object.fromEntries(strokes.map(([frame, { pose }]) => [frame, pose])), 63: {} },
    },
    ({ head, near, far, hair }) => [
      // Before she reaches out, and when she stands again, her arm is behind her
      [far.hand, far.forearm].map((part) => part.copy().onFrames(3, 59)),
      far.carries(clothInFingers().to(8, clothUnderHand).onFrames(0, 55)),
      [head, near.all],
      bending(momBendingUpperBody.atFrame(0), 'upperBody'),
      smoothieToWipe.at(relativeToMom(momAtTablePlace, spiltSmoothiePlace)).onFrames(0, 48),
      gardenTable.at(relativeToMom(momAtTablePlace, tablePlace)),
      bending(momBendingSkirt.atFrame(0), 'skirt'),
      [far.hand, far.forearm].map((part) => part.copy().onFrames(0, 2).onFrames(60)),
      far.upperArm,
      hair,
      momBendingLegs.at({ x: -35, y: 108 }),
    ],
  ),
  scripts: {
    48(clip) {
      if (!find('baby3').visible) clip.goToAndPlay('startClean');
    },
    // What was spilt is gone, and the glass stands again
    49() {
      const glass = find('juiceM');
      setParts({ juiceM: 1 });
      putBack(glass, { x: glass.x + 42, y: glass.y + 42, turn: 95 });
    },
    56() {
      setParts({ milk: hidden });
      // Past the plate, not under it
      putBack(find('cloth'), toScene(clothUnderHand), ease.sineOut);
      find('cloth').mouseEnabled = true;
    },
    63: done('tableCleaned'),
  },
});

// What she says

const waving: Pose = { head: 7, nod: 2.5, far: { wrist: [77, -19], hand: 'pointing', bend: 10 } };
const waved: Pose = { head: 5, nod: -1, far: { wrist: [69, -20], hand: 'pointing', bend: -4 } };

/** On its way her hand stays close to her body: Pemma stands beside her. */
const halfway: Pose = { head: 3, far: { wrist: [44, 34], hand: 'pointing' } };

/** Her raised finger swings with her words: an even number of swings, of six frames each. */
export const withFinger = (swings: number, last: number): Record<number, Pose> => ({
  0: {},
  3: halfway,
  ...Object.fromEntries(Array.from({ length: swings + 1 }, (_, i) => [7 + 6 * i, i % 2 ? waved : waving])),
  [last - 7]: waving,
  [last - 3]: halfway,
  [last]: {},
});

export const momIsProud = saying('Mom_dontcopy', {
  frames: 120,
  sentence: 11,
  speech,
  scale: 0.54,
  from: onHerRight,
  lips: [12, 111],
  rest: [32, 119],
  poses: withFinger(8, 119),
  then: done('greatJob'),
});

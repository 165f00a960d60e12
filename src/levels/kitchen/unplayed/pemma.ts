/** Pemma's other clips in the kitchen, which are never shown in play. */
import { picture } from '../../../art/words.ts';
import type { Layers } from '../../../cast/layers.ts';
import { standingBuild } from '../../../cast/pemma/anatomy.ts';
import { breathing, calm, merry, sad, tense, watchful } from '../../../cast/pemma/breath.ts';
import { lookingAhead, lookingDown, lookingUp, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { figure, inApron, standing, type Pemma, type Pose } from '../../../cast/pemma/figure.ts';
import { pemmaHair2 } from '../../../cast/pemma/hair.ts';
import { talkingMouth } from '../../../cast/pemma/mouths.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { all, playingSound, stop, type Script } from '../../../game/scripts.ts';
import { spoon } from '../../../props/cutouts.ts';
import { pemmaSpeech } from '../../../speech/pemma.ts';
import { filled, sequence, show, symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { broomHead, broomStick, plateStackInHands, saladBowlInHands, toyPotFront } from '../cutouts.ts';
import { broomAtRest, holdingBroom } from '../pemma/broom.ts';
import { peelHanging, peelInHand, spoonfulOfIceCream, spoonfulPlace, spoonInFront } from '../pemma/holding.ts';
import { atSpoon, behindTable, gasBottle, potPlace, potWithSpoon, stirring, stove, table } from '../pemma/stove.ts';
import { talkingToMom, upFromPot } from '../pemma/talking.ts';
import { chairPlace, pemmaByChairPlace } from '../places.ts';
import { chair, globeInTurn } from '../props.ts';
import { done, reporting } from '../reports.ts';
import { setParts, shown } from '../words.ts';

// With something in her hands

/** A large thing between both hands. */
export const betweenHands = {
  near: { wrist: [-16.1, 84.7] },
  far: { wrist: [-77.5, 72.9], hand: 'softlyClosed' },
} as const;
/**
 * Names the far arm alone, so the near one stays as the figure has it. pemmaHangsSpoonUp starts
 * from this same pose, so the step from waiting to hanging up shows no jump.
 */
const spoonUp = { far: { wrist: [-76, 65.8], hand: 'softlyClosed' } } as const;

/**
 * This is also where the bowl's path into the fridge starts. A new place here moves both clips,
 * and the hands in betweenHands must still fit it.
 */
const saladBetweenHands = () => saladBowlInHands.at({ x: -64.3, y: 68.6, scale: 0.855, mirrored: true });
/**
 * The function itself is handed over as held, not its result, so the bowl can be built anew for
 * each mood. The numbers in up rise with the mood, from 0.7 at rest to 3 when she sobs.
 */
export const pemmaWithSalad = waiting(
  inApron,
  { normal: 'Babystnd34normalfruit', tense: 'Babystnd34tensefruit', sob: 'Babystnd34sobingfruit' },
  { ...betweenHands, held: saladBetweenHands, up: { normal: 0.7, tense: 1.5, sob: 3 } },
);

/**
 * Start of the path in pemmaHandsPlatesOver too, so the stack begins there just where she held it
 * while waiting.
 */
const platesBetweenHands = () => plateStackInHands.at({ x: -65.2, y: 75.2, scale: 1.05, mirrored: true });
/**
 * Uses the same hands as the salad. A change to betweenHands for one of the two things shifts the
 * grip on the other as well.
 */
export const pemmaWithPlates = waiting(
  inApron,
  { normal: 'Babystnd34normaldish', tense: 'Babystnd34tensedish', sob: 'Babystnd34sobingdish' },
  { ...betweenHands, held: platesBetweenHands, up: { normal: 0.7, tense: 1.3, sob: 3.3 } },
);

/**
 * The two skew angles lie 180 apart (-19.6 + 180 = 160.4), which turns the spoon and mirrors it
 * without bending its shape. Changing one angle alone would distort it.
 */
const spoonHeldUp = () => spoon.at({ x: -100.2, y: 56.9, scale: 1.906, skew: [-19.6, 160.4] });
/** Her far hand closes over the spoon. */
const spoonInFarHand = (pemma: Pemma, held = spoonHeldUp()): Layers<never> => [
  pemma.head,
  pemma.near.all,
  pemma.body,
  pemma.far.hand,
  pemma.far.carries(held),
  [pemma.far.forearm, pemma.far.upperArm],
];
/**
 * spoonInFarHand goes in as the layer order, because the spoon must lie under the hand but over
 * the forearm. Its second argument falls back to the spoon held up; pemmaHangsSpoonUp passes one
 * that disappears after frame 7 instead. The sob gives three pairs in up where the other moods
 * have a single number.
 */
export const pemmaWithSpoon = waiting(
  inApron,
  { normal: 'Babystnd34normalspoon', tense: 'Babystnd34tensespoon', sob: 'Babystnd34sobingspoon' },
  { ...spoonUp, order: spoonInFarHand, up: { normal: 1.1, tense: 2.6, sob: [[3.5, 1.2], [3.7, 1.2], [4.4, 1.2]] } },
); // prettier-ignore
export const pemmaWithBananaPeel = waiting(
  inApron,
  { normal: 'Babystnd34stndnormalbanana', tense: 'Babystnd34stndtensebanana', sob: 'Babystnd34stndsobingbanana' },
  { ...peelHanging, held: peelInHand, up: { normal: 1.3, tense: 2.7, sob: 3.8 } },
);
/**
 * There is just the normal mood, and .normal takes it out of the set, so this export is a clip and
 * not a group of moods like its neighbours.
 */
export const pemmaWithSpoonful = waiting(
  inApron,
  { normal: 'Babystnd34normalice' },
  { ...spoonInFront, held: () => spoonfulOfIceCream.at(spoonfulPlace), up: { normal: 0.8 } },
).normal;

// Putting it away

const atRail: Pose = {
  head: 4.2,
  faceBy: [-6.3, -4.2],
  lean: -2.7,
  tall: 1.03,
  far: { elbow: [-80.8, 40.9], wrist: [-124.8, 28.1], hand: 'softlyClosed' },
};

/** The rail has no place for it: the spoon is just gone. */
export const pemmaHangsSpoonUp = symbol('Babystnd34spoonplace', {
  frames: 20,
  layers: standing({ dress: 'apron', poses: { 0: spoonUp, 7: atRail, 12: atRail, 19: {} } }, (pemma) =>
    spoonInFarHand(pemma, spoonHeldUp().onFrames(0, 7)),
  ),
  scripts: { 19: done('pemmaHangedSpoon') },
});

/** She holds out what is in both her hands. */
const holdingOutClip = (name: string, thing: Part, lean: number, scripts: Record<number, Script>): ClipSymbol => {
  // Both wrists move by the same amount from betweenHands: 42 outwards and 21.3 up (near -16.1 to
  // -58.1 and 84.7 to 63.4, far -77.5 to -119.5 and 72.9 to 51.6). The distance between the hands
  // stays the same, so the thing still fits between them. Keep that when changing either pose.
  const out: Pose = {
    head: 6.9,
    lean,
    near: { elbow: [0.2, 68.8], wrist: [-58.1, 63.4] },
    far: { elbow: [-76.6, 60.9], wrist: [-119.5, 51.6], hand: 'softlyClosed' },
  };
  // The thing is cut off after frame 8 whatever path the caller gives it, so that path should end
  // at 8 and whatever takes its place should appear on 9. The hands stay out until 12 and are back
  // at rest, empty, on the last frame, 20.
  return symbol(name, {
    frames: 21,
    layers: standing({ dress: 'apron', poses: { 0: betweenHands, 8: out, 12: out, 20: {} }, held: thing.onFrames(0, 8) }),
    scripts,
  });
};

/**
 * On frame 9, the first without the bowl in her hands, the fridge's own bowl is shown. At the end
 * the clip stops itself and then switches her to another state directly, without sending a report.
 */
export const pemmaPutsSaladIntoFridge = holdingOutClip(
  'Babystnd34fruitplace',
  saladBetweenHands().to(8, { x: -85, y: 31, scale: 0.82 }),
  -1.7,
  { 9: () => setParts({ 'fridge.salad1': shown }), 20: all(stop, () => setParts({ baby1: 'normal_look_iceC' })) },
);
/**
 * Plays inside momTakingPlates, once, beside Mom. The stack leaves these hands after frame 8 and
 * Mom's own stack appears there on frame 9, so the two clips must keep their timing together. It
 * stops without a report, because Mom's clip reports the plates as taken.
 */
export const pemmaHandsPlatesOver = holdingOutClip(
  'Babystnd34dishgiving',
  platesBetweenHands().to(8, { x: -109.8, y: 49.9 }),
  -1.3,
  {
    20: stop,
  },
);

// At her toy stove

/** She looks up from the pot, to Mom. Only her head moves. */
export const pemmaLooksAtMom = breathing('Babystnd34momlookcopy', standing, {
  ...calm,
  eyes: lookingUpLeft,
  toPeak: 11,
  toRest: 12,
  pose: atSpoon,
  peak: { head: calm.peak.head },
  order: behindTable(potWithSpoon()),
});

// The chair, the globe and the cookies

/** Her hand on the corner of the chair's seat, moved by `down`. */
const atChair = (down: number): Pose => ({
  head: -4.1,
  faceBy: [-7.8, 1.5],
  far: { wrist: [-81, 73 + down], hand: 'softlyClosed' },
});
/**
 * The chair's place in the scene, worked out as seen from Pemma where she stands beside it. Both
 * chair clips draw their chair here, so it lies where the scene has it, and it follows if either
 * place is moved.
 */
const chairBefore = relativeToPemma(pemmaByChairPlace, chairPlace);

/** She shakes it twice, then it stands. */
export const pemmaSetsChairUpright = symbol('Babystnd34ChairsetA', {
  frames: 40,
  layers: standing(
    {
      dress: 'apron',
      hair: pemmaHair2,
      mouth: { 0: 'smiling', 7: 'laughing', 32: 'smiling' },
      poses: {
        0: {},
        7: atChair(0),
        12: atChair(-4),
        17: atChair(0),
        22: atChair(-3),
        27: atChair(6),
        32: atChair(7),
        39: {},
      },
    },
    (pemma) => [
      pemma.far.hand,
      sequence({ 0: chair.atFrame(0), 28: chair.atFrame(1) })
        .at(chairBefore)
        .stayUntil(7)
        .to(12, { turn: -3.2 })
        .to(17, { turn: 0 })
        .to(22, { turn: -2.2 })
        .to(27, { turn: 4.8 })
        .cut(28, { turn: 0 }),
      [pemma.head, pemma.near.all, pemma.body, pemma.far.forearm, pemma.far.upperArm],
    ],
  ),
  scripts: { 39: done('chairSet') },
});

/**
 * The picture has her body and arms in one piece, so the head is the one part taken from the
 * figure. Drawing any of the figure's arms as well would double them.
 */
const pemmaSeated = symbol('seat', {
  layers: standing({ hair: pemmaHair2 }, (pemma) => [
    pemma.head,
    picture('pemma/bodies/pemma-body-seated-with-arms').at({ x: -78, y: -6, scale: 0.5 }),
  ]),
});

/**
 * She slides sideways from -3.9 to -148.2 by frame 5. Frame 6 is a cut and not a movement, since
 * going over gradually to the mirrored picture would squash her flat on the way. On frame 7 she is
 * no longer drawn and the chair stays, and there the clip stops.
 */
export const pemmaSitsDownOnChair = symbol('Babystnd34Chairseat', {
  frames: 8,
  layers: [
    pemmaSeated
      .at({ x: -3.9, y: 19 })
      .to(2, { x: -61.6, y: 21.6 })
      .to(5, { x: -148.2, y: 25.6 })
      .cut(6, { x: -170.7, y: 21.1, scale: 1.05, mirrored: true })
      .onFrames(0, 6),
    chair.atFrame(1).at(chairBefore),
  ],
  scripts: { 7: stop },
});

/**
 * First and last pose of the stroke, at frames 0 and 16, so the clip can repeat without a jump.
 */
const below: Pose = { head: -10.1, far: { elbow: [-74, 72], wrist: [-62, 112], hand: 'nearResting' } };
/**
 * Midway, at frame 8, the wrist is 24 higher and 12 to the right of where it is in below. The hand
 * is listed above the globe in the layers and the forearm beneath it, so the stroke seems to pass
 * over the globe's surface.
 */
const above: Pose = { head: -4.4, tall: 1.01, far: { elbow: [-74, 60], wrist: [-50, 88], hand: 'nearResting' } };

/** Her hand strokes over it and back. */
export const pemmaTurnsGlobe = symbol('Babystnd34globeplay', {
  frames: 17,
  layers: standing(
    { dress: 'apron', eyes: lookingDown, mouth: 'laughing', poses: { 0: below, 8: above, 16: below } },
    (pemma) => [
      pemma.far.hand,
      globeInTurn.at({ x: -29.4, y: 119.6, scale: 1.542 }),
      table(),
      pemma.head,
      [pemma.near.all, pemma.body, pemma.far.forearm, pemma.far.upperArm],
    ],
  ),
});

/**
 * The face is moved 14.1 sideways on top of the turned head. She holds this from frame 7 to 44,
 * while the eyes look up, and both come back by 51.
 */
const toCookies: Pose = { head: 9.3, faceBy: [14.1, 0], lean: 0.7, tall: 1.01, near: { wrist: [27, 103] } };

/** They are in the wall cupboard. */
export const pemmaLooksAtCookies = symbol('Babystnd34cookieslook', {
  frames: 52,
  layers: standing({
    dress: 'apron',
    eyes: {
      0: lookingAhead.inStepOnce(1),
      7: lookingUp.inStep(19),
      44: lookingUp.inStepOnce(3),
      51: lookingAhead,
    },
    poses: { 0: {}, 7: toCookies, 44: toCookies, 51: {} },
  }),
  scripts: { 51: stop },
});

// By the chair

/** By the chair she has the other hair. */
const byChair = figure({
  ...standingBuild,
  bodies: { apron: standingBuild.bodies.apron },
  hair: pemmaHair2,
  breaths: {
    ...inApron.breaths,
    watch: { ...watchful, toPeak: 12, toRest: 12 },
    tense: { ...tense, toPeak: 12, toRest: 12, peak: { ...tense.peak, tall: 1, bodyBy: [0, -0.7] } },
    sob: sad,
    laugh: merry,
  },
});
/**
 * The names on the left pick breaths from byChair. It sets watch, tense, sob and laugh itself and
 * leaves normal to what it takes over from inApron. A mood added here needs a breath there under
 * the same name.
 */
export const byChairMoods = waiting(byChair, {
  normal: 'Babystnd34normalA',
  watch: 'Babystnd34watchA',
  tense: 'Babystnd34tenseA',
  sob: 'Babystnd34sobingA',
  laugh: 'Babystnd34laughA',
});

// What she says

const cookedFood = symbol('ffzxczxc', {
  layers: [
    show(
      filled('M-20.8 5.4C-20 1 -16.6 -1.6 -12.6 -1.8C-10.6 -5 -6 -6.2 -2.6 -5.2C0.6 -8 6.6 -7.8 9 -4.6C13 -5 16.4 -2.4 17 0.6C19.4 1.4 20.9 3.2 20.9 5.4C14 8.1 -13 8.1 -20.8 5.4Z', {
        linear: [-8, -7, 6, 7],
        stops: [[0, '#FFE9A8'], [0.5, '#FFC862'], [1, '#EE9A3C']],
      }),
    ),
  ],
}); // prettier-ignore

export const pemmaSaysOkAtStove = symbol('Babystnd34okmom', {
  frames: 45,
  layers: standing(
    {
      eyes: {
        0: lookingDown.inStepOnce(2),
        7: lookingUpLeft.atFrame(2),
        18: lookingUpLeft.inStep(19),
        38: lookingUpLeft.inStep(3),
        44: lookingAhead,
      },
      mouth: {
        0: talkingMouth.atFrame(4),
        22: talkingMouth.inStepOnce(4),
        33: talkingMouth.atFrame(35),
        38: talkingMouth.atFrame(40),
        44: talkingMouth.atFrame(14),
      },
      poses: { 0: stirring, 7: upFromPot, 12: upFromPot, 18: talkingToMom, 38: talkingToMom, 44: atSpoon },
      over: pemmaSpeech
        .atFrame(1)
        .at({ x: -106, y: -100, scale: 0.279, alpha: 0 })
        .stayUntil(12)
        .to(15, { x: -182, y: -150, scale: 0.64, alpha: 0.5 })
        .to(18, { x: -239, y: -188, scale: 1, alpha: 1 })
        .stayUntil(38)
        .back(44)
        .onFrames(12),
    },
    behindTable(
      gasBottle(),
      toyPotFront.at(potPlace),
      cookedFood.at({ x: potPlace.x, y: potPlace.y! - 13, mirrored: true }),
      potWithSpoon(),
      stove(),
    ),
  ),
  scripts: { 26: playingSound('okH'), 44: reporting('pemmaSaidOk') },
});

/**
 * Changes the head and nothing else. The hands must stay as in holdingBroom, because the broom is
 * drawn at a fixed place and would not follow them.
 */
const answeringMom: Pose = { ...holdingBroom, head: 5 };

/**
 * The hands and forearms lie over the broom, the head and upper arms under it. Her bubble opens to
 * the right, at 239, and is mirrored for it, where the one at the stove opens to the left. It is
 * full from frame 7 to 32, the voice starts at 14, and the last frame, 39, sends the same report
 * as the clip at the stove. The answer tells the two apart by which figure is visible, and for
 * this one it shows the scene's broom again.
 */
export const pemmaSaysOkWithBroom = symbol('Babystnd34ok', {
  frames: 40,
  layers: standing(
    {
      dress: 'apron',
      mouth: {
        0: talkingMouth.atFrame(0),
        11: talkingMouth.inStepOnce(),
        26: talkingMouth.atFrame(32),
        39: talkingMouth.atFrame(0),
      },
      poses: { 0: holdingBroom, 7: answeringMom, 32: answeringMom, 39: holdingBroom },
      over: pemmaSpeech
        .atFrame(4)
        .at({ x: 106, y: -100, scale: 0.273, alpha: 0, mirrored: true })
        .to(7, { x: 239, y: -188, scale: 1, alpha: 1 })
        .stayUntil(32)
        .back(39),
    },
    (pemma) => [
      [pemma.far.hand, pemma.far.forearm, pemma.near.hand, pemma.near.forearm],
      broomHead.at(broomAtRest.head).shadow('rgba(0, 0, 0, 0.25)', 0, 0, 2),
      broomStick.at(broomAtRest.stick),
      pemma.head,
      [pemma.near.upperArm, pemma.body, pemma.far.upperArm],
    ],
  ),
  scripts: { 14: playingSound('okH'), 39: done('pemmaSaidOk') },
});

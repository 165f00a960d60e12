/** The swing, and Pemma on it, seen from the front. */
import { picture } from '../../../art/words.ts';
import { frontEyesSobbing, frontEyesWorried } from '../../../cast/pemma/front.ts';
import { frontMouth, frontTalkingMouth, onSwing } from '../../../cast/pemma/on-swing.ts';
import { noMoodSounds, onlySoundOf } from '../../../cast/pemma/states.ts';
import { rig } from '../../../cast/rig.ts';
import { playingSound, speaks, stop, stopAsOne, stoppingSounds } from '../../../game/scripts.ts';
import { pemmaSpeechLater } from '../../../speech/pemma.ts';
import { group, sequence, show, symbol, type Part, type Place } from '../../../stage/index.ts';
import { swingRopeLeft, swingRopeRight, swingSeat, swingSeatOnGround } from '../cutouts.ts';
import { done } from '../reports.ts';

/** Her head lags behind the swing. */
const swaying = symbol('Babysittingnormalcopy', {
  frames: 35,
  layers: onSwing(
    { poses: { 0: {}, 9: { head: -3.2, headBy: [0, 4] }, 20: {}, 27: { head: 4.2, headBy: [0, -4] }, 34: {} } },
    (pemma) => [
      [...pemma.hands, ...pemma.head, pemma.body],
      [...pemma.arms, pemma.shadow],
    ],
  ),
});

/**
 * She breathes: highest in frame 12, and in frame 24 as in 0, so that it can repeat without a
 * jump. Her hands come first in the layers, as what is listed first is drawn in front; her arms
 * and shadow are behind her body.
 */
const calm = symbol('Babysittingnormal', {
  frames: 25,
  layers: onSwing({ poses: { 0: {}, 12: { head: 2.7, up: 2, tall: 1.004 }, 24: {} } }, (pemma) => [
    [...pemma.hands, ...pemma.head, pemma.body],
    [...pemma.arms, pemma.shadow],
  ]),
});

const tense = symbol('Babysittingwatchtense', {
  frames: 25,
  layers: onSwing({
    eyes: frontEyesWorried,
    mouth: frontMouth('worried'),
    poses: { 0: {}, 12: { headBy: [0, -1.2], up: 1.5, tall: 1.004 }, 24: {} },
  }),
});

/**
 * Her eyes play once over frames 0 to 8 and then rest in their first picture, while her head goes
 * up and her mouth is pressed from 1.036 to 0.87 in height. Frame 18 repeats the values of frame 0
 * for the loop.
 */
const sobbing = symbol('Babysittingsobbing', {
  frames: 19,
  layers: onSwing({
    eyes: sequence({ 0: frontEyesSobbing.inStepOnce(), 9: frontEyesSobbing.atFrame(0) }),
    mouth: frontMouth('worried'),
    poses: {
      0: { grin: [1.036, 1.036] },
      9: { headBy: [-2.1, -4.8], grin: [1.036, 0.87], up: 3, tall: 1.01 },
      18: { grin: [1.036, 1.036] },
    },
  }),
});

const remembering = { head: -2.2 };

/**
 * The bubble grows out of nothing near her and is in full view by frame 7, stays until 77 and goes
 * back the same way by 84. Lips and speech fall within that time. `comingToRest` stops in its
 * frame 12, but shows this clip running by itself, so it still gets to frame 84 and reports
 * swingTalkDone.
 */
const talking = symbol('Babysittinglipsing', {
  frames: 85,
  layers: onSwing({
    mouth: sequence({ 0: frontTalkingMouth.atFrame(0), 10: frontTalkingMouth.inStep(), 77: frontTalkingMouth.atFrame(0) }),
    poses: { 0: {}, 7: remembering, 77: remembering, 84: {} },
    over: pemmaSpeechLater
      .atFrame(14)
      .at({ x: -110, y: -110, scale: 0.327, alpha: 0 })
      .to(7, { x: -300, y: -215, scale: 1.28, alpha: 1 })
      .stayUntil(77)
      .back(84),
  }),
  scripts: { ...speaks(14, 77), 84: done('swingTalkDone') },
});

const left = { x: -52.4, y: -93.8 };
/**
 * The places where the ropes hang. `swingingParts` starts from them and then changes only scale
 * and turn, so the ropes stay fixed here while the rest swings.
 */
const right = { x: 51.2, y: -93.8 };

/** Converts the places of the torn swing to the coordinates of the clip that shows it: this one or Mom's. */
type PlaceConverter = (place: Place) => Place;
/**
 * The numbers are in the swing's own coordinates. Another clip passes its converter instead of
 * copying them, so the torn swing looks the same in both.
 */
export const tornLoop = (convert: PlaceConverter) =>
  picture('garden/swing-rope-torn-loop').at(convert({ x: -62, y: 100, scale: 0.19 }));
/**
 * Less than one unit from `left`, so the loose rope hangs where the whole one does once the swing
 * is mended.
 */
export const looseRope = (convert: PlaceConverter) =>
  picture('garden/swing-rope-left-loose').at(convert({ x: -53.2, y: -93.4, scale: 0.4 }));
/**
 * The right rope is whole from the start, and uses the same `right` as the mended swing, so it
 * doesn't move between the two.
 */
export const ropeRight = (convert: PlaceConverter) => swingRopeRight.at(convert(right));
const unconverted: PlaceConverter = (place) => place;

/**
 * Her place at rest and also the middle of the swinging. `comingToRest` ends here in frame 12, so
 * the calm state can follow without a jump.
 */
const seated = { x: -0.6, y: 13, scale: 0.456 };
const seat = { x: 1, y: 69.7 };

/** What swings: where it is in the middle, away from us and towards us. */
const swingingParts = (pemma: Part): readonly (readonly [part: Part, middle: Place, away: Place, near: Place])[] => [
  [show(swingRopeLeft), { ...left, scale: 1, turn: 0 }, { scale: [0.9, 0.86], turn: -3.5 }, { scale: 1.05, turn: 2.9 }],
  [show(swingRopeRight), { ...right, scale: 1, turn: 0 }, { scale: [0.9, 0.86], turn: 3.2 }, { scale: 1.05, turn: -2.5 }],
  [pemma, seated, { y: -0.4, scale: 0.39 }, { y: 12.5, scale: 0.51 }],
  [show(swingSeat), { ...seat, scale: 1 }, { y: 45.3, scale: 0.86 }, { y: 78.4, scale: 1.12 }],
];

/** Away, back, near and back, and a creak each time. It slows down, turns round and hurries through the middle. */
const swinging = symbol('swinging', {
  frames: 35,
  layers: swingingParts(swaying.inStep()).map(([part, middle, away, near]) =>
    part.at(middle).to(9, away, [1.5, 0]).stayUntil(11).to(20, middle, [0, 1.5]).to(27, near, [1.5, 0]).to(34, middle, [0, 1.5]),
  ),
  scripts: { 0: stoppingSounds('swingSND'), 1: playingSound('swing'), 34: stoppingSounds('swingSND') },
});

/** Something comes to her mind as she is near: she lets the swing come to rest. */
const comingToRest = group({
  frames: 13,
  layers: swingingParts(show(talking)).map(([part, middle, , near]) => part.at({ ...middle, ...near }).to(12, middle, [0, 0])),
  scripts: { 12: stop },
});

const ropes = () => [swingRopeLeft.at(left), swingRopeRight.at(right)];
/**
 * The ropes are in front of her and the seat behind. Called with no Pemma it gives the empty
 * swing.
 */
const hangingSwing = (...pemma: Part[]) => [...ropes(), ...pemma, swingSeat.at(seat)];

/**
 * The first two states, torn and mended but empty, have no name, so they are told apart by their
 * position in the list. The others have Pemma on the swing. While it moves, `swinging` itself
 * starts and stops the creak; tense and sob each let one mood sound through.
 */
export const swing = rig('swing', {
  states: [
    // As Mom finds it
    [
      null,
      [tornLoop(unconverted), looseRope(unconverted), ropeRight(unconverted), swingSeatOnGround.at({ x: 4.4, y: 96.6 })],
      stopAsOne,
    ],
    [null, hangingSwing()],
    ['swing', swinging.at({})],
    ['normal', hangingSwing(calm.at(seated)), noMoodSounds],
    ['tense', hangingSwing(tense.at(seated)), onlySoundOf('tensed')],
    ['sob', hangingSwing(sobbing.at(seated)), onlySoundOf('sobbing')],
    ['i_forgot', show(comingToRest), noMoodSounds],
  ],
});

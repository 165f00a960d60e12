/**
 * Pemma on the welcome screen, seen from the front. She takes a dress out of the basket, holds it up, looks at it, lets it fall
 * back, and laughs. It takes her 100 frames, over and over; she can be heard laughing only once a game.
 */
import { picture } from '../art/words.ts';
import { frontEyesAhead, frontEyesDown } from '../cast/pemma/front.ts';
import { pemmaFrontDress, pemmaFrontTorso, pemmaFrontUpperArm, pemmaFrontUpperArmMirrored } from '../cast/pemma/parts.ts';
import { startEffect, stopSounds } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { yellowDress } from '../levels/bedroom/clothes.ts';
import { bed, largeShadow, whiteBasketBack, whiteBasketFront, whiteDress } from '../props/cutouts.ts';
import { frames, sequence, show, symbol, type Part, type Place } from '../stage/index.ts';

// Her parts. These clips never play: each of their frames is a different look.

const hands = symbol('c_fingercc', {
  frames: 15,
  layers: frames({
    0: picture('pemma/hands/pemma-near-hand-resting').at({ x: 16.4, y: -11.7, scale: [0.142, 0.147], skew: [18.7, -161.3] }),
    11: picture('pemma/hands/pemma-front-hand-lifting-dress').at({ x: -16.3, y: -13.4, scale: 0.2 }),
  }),
});
/**
 * A function, because `acting` changes the part it is given; each hand needs a part of its own.
 * The same holds for the forearms and for the basket, which is listed three times.
 */
const hand = () => hands.atFrame(0);
const liftingHand = () => hands.atFrame(11);

const forearms = symbol('ccccc', {
  frames: 7,
  layers: frames({ 1: picture('pemma/arms/pemma-far-forearm').at({ x: -14.3, y: -25.8, scale: [0.159, 0.152], turn: -6 }) }),
});
const forearm = () => forearms.atFrame(1);

const mouths = symbol('Babymouth01cc', {
  frames: 15,
  layers: frames({
    1: picture('pemma/face/pemma-front-mouth-smiling').at({ x: -29.7, y: -13.1, scale: 0.148 }),
    3: picture('pemma/face/pemma-front-mouth-laughing-small').at({ x: -27.7, y: -12.5, scale: 0.198 }),
    7: picture('pemma/face/pemma-front-mouth-laughing').at({ x: -41.9, y: -18.5, scale: [0.197, 0.196] }),
  }),
});

const faces = symbol('Babyface1dfhfgghc', {
  frames: 8,
  layers: frames({ 6: picture('pemma/face/pemma-front-face').at({ x: -136.1, y: -108.1, scale: 0.464 }) }),
});

const feet = symbol('B_leg3cc', {
  frames: 5,
  layers: frames({ 1: picture('pemma/legs/pemma-front-foot').at({ x: -5.9, y: -7.6, scale: 0.094, skew: [-1.5, 0] }) }),
});

const leg = symbol('legfull01cc', {
  layers: [
    picture('pemma/legs/pemma-front-shin').at({ x: -20.2, y: -7.1, scale: [0.185, 0.181], turn: -5.1 }),
    picture('pemma/legs/pemma-front-thigh').at({ x: -49, y: -16.9, scale: [0.183, 0.175], turn: -47.5 }),
  ],
});
const otherLeg = symbol('Tween4', { layers: [leg.at({ x: -4.4, y: -4.9, mirrored: true })] });
/**
 * Mirrored like `otherLeg` but tilted by 2.8 degrees; it takes over for frames 9 to 22, while she
 * reaches and rises.
 */
const otherLegLeaning = symbol('Tween5', { layers: [leg.at({ x: -3.7, y: -5.3, skew: [-2.8, 180] })] });

// What she does

/** Where a part is in each phase. What a place leaves out stays as it was or, in `showing` and `between`, is as at rest. */
interface PlaceByPhase {
  /** Down to the basket, and half way up again. */
  readonly reaching?: Place;
  /**
   * Passed at frame 19 without a stop, on the way from the basket (9 to 15) to `showing` (23).
   */
  readonly rising?: Place;
  /** Holding the dress up; by default as at rest. */
  readonly showing?: Place;
  /**
   * Held from frame 33 to 37. Without it no key is set there, and the part goes straight from its
   * place at frame 26 to the one at 45.
   */
  readonly looking?: Place;
  /** Each time she laughs, and between two bursts; by default as at rest. */
  readonly laughing?: Place;
  readonly between?: Place;
}

/**
 * Sets the keys of one body part on the timetable that her moving parts share, in rising frame
 * order, and returns that same part. The frames are written out here and again in the dresses, the
 * eyes, the mouth and the basket ranges, so a change of timing has to be made in all of them.
 */
function acting(part: Part, atRest: Place, { reaching, rising, showing, looking, laughing, between }: PlaceByPhase): Part {
  // Rest must name scale and turn outright, since a place that leaves them out keeps the last
  // value: a hand turned to -10.9 at frame 9 comes back to 0 at 23 only because of this. A part
  // with skews gets no turn, as the skews already carry it.
  const rest = { scale: 1, ...(atRest.skew ? {} : { turn: 0 }), ...atRest };
  part.at(rest);
  if (reaching) part.to(9, reaching).stayUntil(15);
  if (rising) part.to(19, rising);
  part.to(23, { ...rest, ...showing }).stayUntil(26);
  if (looking) part.to(33, looking).stayUntil(37);
  part.to(45, { ...rest, ...between }).stayUntil(48);
  // Each burst peaks at its frame and settles six later: 54 to 60, 66 to 72, 78 to 84. On the last
  // one `false` is spread, which adds nothing, so she ends exactly at rest and frame 99 joins
  // frame 0 without a jump.
  for (const frame of [54, 66, 78]) part.to(frame, { ...laughing }).to(frame + 6, { ...rest, ...(frame < 78 && between) });
  return part;
}

const basketFront = () => whiteBasketFront.at({ x: -40.8, y: 233, scale: 1.763, turn: 1.9 });
const clothesInBasket = () => [
  picture('clothes/clothes-heap-in-white-basket').at({ x: -157.2, y: 148.9, scale: [0.297, 0.295] }),
  picture('clothes/new-dress').at({ x: 41.4, y: 107.6, scale: [0.349, 0.325], skew: [47, 49.8] }),
  picture('clothes/clothes-in-white-basket').at({ x: -103.1, y: 137.7, scale: [0.293, 0.303] }),
  whiteDress.at({ x: -37.7, y: 244, scale: [1.245, 1.622], skew: [-5.2, 177.6] }),
];
const basketBack = () => [
  whiteBasketBack.at({ x: -35.2, y: 220.8, scale: 1.763, turn: 1.9 }),
  largeShadow.at({ x: -63.9, y: 273.3, scale: [1.056, 1.124], skew: [9.2, 161] }),
];
/**
 * Both ends count: 0 to 25, 26 to 36 and 37 to 99 together cover all 100 frames, with no gap and
 * no double basket. A layer's depth is its place in the list, so the basket is listed again
 * instead of being moved.
 */
const during = (from: number, to: number, parts: readonly Part[]) => parts.map((part) => part.onFrames(from, to));

/**
 * Takes over from `heldDress` at frame 37 in exactly the pose that one ends with at 36: x -27.6, y
 * 126.8, scale [1.18, 1.25], skew [-55.2, -65.2]. Change both together, or the dress jumps. It
 * lands at 42, lies still to 72 and is gone at 84.
 */
const fallingDress = yellowDress
  .at({ x: -27.6, y: 126.8, scale: [1.18, 1.25], skew: [-55.2, -65.2] })
  .stayUntil(37)
  .to(42, { x: -43.3, y: 205.2, scale: [1.503, 1.479], skew: [-50.1, -60.1] })
  .stayUntil(72)
  .to(84, { alpha: 0 })
  .onFrames(37, 84)
  // With a tint it is drawn as one picture, so that its shadow doesn't show through as it fades out
  .tinted({ area: [-53, -63, 109, 131] });

/**
 * Its keys follow those of the hand that holds it: at the basket from 9 to 15, then 19, 23 to 26,
 * and 33. It is a separate part from `fallingDress` because it must be in front of the basket from
 * 26 on, and the other one behind the basket's front.
 */
const heldDress = yellowDress
  .at({ x: -67.4, y: 205, scale: [1.293, 1.272], skew: [-78.7, -88.7] })
  .stayUntil(15)
  .to(19, { x: -12.9, y: 145.3, scale: [1.25, 1.27], skew: [-76.4, -86.4] })
  .to(23, { x: -8.6, y: 76.6, scale: [1.2, 1.27], skew: [-73.9, -83.9] })
  .stayUntil(26)
  .to(33, { x: -27.6, y: 126.8, skew: [-55.2, -65.2] })
  .to(36, { scale: [1.18, 1.25] })
  .onFrames(9, 36);

/**
 * She looks down from frame 9 to 22, while she is busy at the basket, and ahead otherwise. The
 * starts match the phases in `acting`.
 */
const eyes = sequence({
  0: frontEyesAhead.inStepOnce(2),
  9: frontEyesDown.atFrame(1),
  15: frontEyesDown.inStepOnce(2),
  23: frontEyesAhead.atFrame(0),
  37: frontEyesAhead.inStepOnce(2),
  45: frontEyesAhead.atFrame(0),
});

/**
 * The hand and forearm that lift the dress, and the held dress itself, come before the bed and so
 * pass in front of it; the other arm, the head, the body and the legs come after it and stand
 * behind it. The feet don't go through `acting`: they stay put while the rest of her moves.
 */
export const pemmaWelcoming = symbol('Babywelcome', {
  frames: 100,
  layers: [
    // The basket stands before her, but her hands and the dress come out over its rim
    during(0, 25, [basketFront(), ...clothesInBasket(), ...basketBack()]),
    during(37, 99, [basketFront(), fallingDress, ...clothesInBasket(), ...basketBack()]),
    acting(
      sequence({ 0: hand(), 23: liftingHand(), 45: hand() }),
      { x: -57, y: 118.1, skew: [-14.1, 165.9], reg: [6.2, -14.3] },
      {
        reaching: { x: -89.5, y: 117.3, skew: [18.4, 198.4] },
        rising: { x: -41.3, y: 99.1, skew: [-26.3, 153.7] },
        showing: { x: -44.6, y: 47.5, skew: [-71.1, 108.9] },
        looking: { x: -48.5, y: 87.8, skew: [-52.4, 127.6] },
        laughing: { x: -56.3, y: 115.8, skew: [-13.8, 166.2] },
      },
    ),
    acting(
      forearm(),
      { x: -63.9, y: 71.6, reg: [-0.1, -26.7] },
      {
        reaching: { x: -67.5, y: 74.3, turn: 32.5, scale: [1, 1.09] },
        rising: { x: -75.8, y: 69.1, turn: -38.6, scale: [1, 1.04] },
        showing: { x: -82.7, y: 71.1, turn: -109.6 },
        looking: { x: -77.8, y: 67.5, turn: -53.5 },
        laughing: { x: -63, y: 69.3, turn: 0.3 },
      },
    ),
    heldDress,
    during(26, 36, [basketFront(), ...clothesInBasket(), ...basketBack()]),
    picture('bedroom/bed-cover-smooth').at({ x: -324.1, y: 134.7, scale: [1.149, 0.969] }),
    bed.at({ x: -341.8, y: 246.9, scale: [1.044, 0.963] }),
    acting(
      hand(),
      { x: 55.3, y: 112.9, reg: [6.3, -14.2] },
      { reaching: { x: 59.6, y: 111.9, turn: -10.9 }, looking: { y: 114.9 }, laughing: { x: 55.9, y: 111.3, turn: 0.3 } },
    ),
    acting(
      forearm(),
      { x: 61.7, y: 71.6, skew: [0, 180], reg: [-0.1, -26.7] },
      {
        reaching: { x: 58.1, y: 70.2, skew: [-10.9, 169.1] },
        looking: { y: 73.6 },
        laughing: { x: 62.6, y: 70, skew: [0.3, 180.3] },
      },
    ),
    acting(
      eyes,
      { x: 4.3, y: -56.9, scale: 1.387 },
      {
        reaching: { x: -6.8, y: -53.1, turn: -5.2 },
        looking: { x: 9.9, y: -54.2, turn: 4.2, scale: 1.4 },
        laughing: { x: 8.8, y: -60.5, turn: 2.5 },
      },
    ),
    acting(
      sequence({ 0: mouths.atFrame(1), 9: mouths.atFrame(3), 37: mouths.atFrame(7), 84: mouths.atFrame(1) }),
      { x: -1.9, y: -4.3, scale: 0.966 },
      {
        reaching: { x: -8.3, y: 0, turn: -5.2 },
        looking: { x: -0.3, y: -1.6, turn: 4.2, scale: 0.98 },
        laughing: { x: 0.3, y: -8.2, turn: 2.5, scale: [0.97, 1] },
        between: { scale: [0.97, 0.9] },
      },
    ),
    acting(
      faces.atFrame(6),
      { x: 0, y: -81.5, scale: 0.966 },
      {
        reaching: { x: -13.3, y: -77.2, turn: -5.2 },
        looking: { x: 7.4, y: -79.3, turn: 4.2, scale: 0.98 },
        laughing: { x: 5.5, y: -85.3, turn: 2.5 },
      },
    ),
    acting(
      show(pemmaFrontDress),
      { x: -0.1, y: 64.4, scale: 0.99 },
      { reaching: { x: -3.3, y: 64.5, turn: -1.4 }, looking: { y: 66.4 }, laughing: { x: 0.8, y: 62.5, turn: 0.3 } },
    ),
    acting(
      show(pemmaFrontTorso),
      { x: -4.1, y: 41.4, scale: [1.172, 1.051] },
      { reaching: { x: -7.9, y: 41.5, turn: -1.5 }, looking: { y: 43.3 }, laughing: { x: -3, y: 39.4, turn: 0.3 } },
    ),
    acting(
      show(pemmaFrontUpperArm),
      { x: 35.8, y: 36.5, skew: [-21.6, -18.3], reg: [-7.9, -25.9] },
      {
        reaching: { x: 31.8, y: 35.6, skew: [-23, -19.8] },
        looking: { y: 38.4 },
        laughing: { x: 36.9, y: 34.7, skew: [-21.3, -18] },
      },
    ),
    feet.atFrame(1).at({ x: 42.8, y: 211.4, scale: 1.255, skew: [-22, 158] }),
    acting(
      show(pemmaFrontUpperArmMirrored),
      { x: -34.9, y: 30.2, skew: [18.1, 13.8], reg: [9.7, -27.9] },
      {
        reaching: { x: -38, y: 32.1, skew: [19.6, 15.3] },
        showing: { x: -32.6, y: 32.8, skew: [30.5, 26.3] },
        looking: { y: 34.8 },
        laughing: { x: -33.8, y: 28, skew: [18.4, 14.1] },
      },
    ),
    acting(
      sequence({ 0: show(otherLeg), 9: show(otherLegLeaning), 23: show(otherLeg) }),
      { x: 32.5, y: 172 },
      { laughing: { x: 32.8, y: 170.2, turn: 0.3 } },
    ),
    feet.atFrame(1).at({ x: -42.1, y: 211.4, scale: 1.255, turn: 22 }),
    acting(show(leg), { x: -28, y: 166.6, skew: [2.8, 0] }, { laughing: { x: -27.7, y: 164.5, skew: [3.1, 0.3] } }),
  ],
  scripts: {
    // The counter goes up on each pass of frame 37, where the laughing mouth appears, and the
    // sound starts only on a pass that finds it at 1. The test has to come before the increment,
    // or the laugh would start one pass early.
    37: () => {
      if (state.entrycnt === 1) startEffect('laugh', -1);
      state.entrycnt++;
    },
    // Four frames after the last burst has settled at 84. It runs on each pass, also on those that
    // started no laugh.
    88: () => stopSounds('laughSND'),
  },
});

/**
 * Pemma's arms: a hand, a forearm and an upper arm each, hung one from the other. The near arm lies over her body, the far one
 * behind it. These clips never play; every frame is a pose that others choose by name.
 */
import { picture } from '../../art/words.ts';
import { featherDuster, spoon } from '../../props/cutouts.ts';
import { filled, frames, lined, show, symbol, type Part } from '../../stage/index.ts';

/** Fingers closed around a thing: it lies over the palm and the thumb, and under the fingers. */
const grip = (thing: Part[] = []) => [
  picture('pemma/hands/pemma-gripping-fingers').at({ x: -10.1, y: -9.3, scale: 0.132 }),
  ...thing,
  picture('pemma/hands/pemma-gripping-thumb').at({ x: -7.2, y: -14.6, scale: [0.133, 0.131] }),
  picture('pemma/hands/pemma-gripping-palm').at({ x: -13, y: -12.6, scale: [0.131, 0.134] }),
];

/** The hand on which she props her head when she is bored. It is drawn here, not a picture. */
function proppingHand(): Part[] {
  const skin = { linear: [2, -7, 14, -22], stops: [[0, '#FFE6D5'], [0.5, '#FFDDC7'], [1, '#F9C8AB']] } as const; // prettier-ignore
  const palm =
    'M4 -7.5C3.2 -8.5 2.9 -10.4 3 -12C3.1 -13.6 3.6 -15.8 4.5 -17C5.4 -18.2 7.2 -18.9 8.5 -19C9.8 -19.1 11.7 -18.6 12.5 -17.5' +
    'C13.4 -16.4 13.7 -14.1 13.6 -12.5C13.5 -10.9 12.9 -9 12 -8C11.1 -7 9.3 -6.4 8 -6.3C6.7 -6.2 4.8 -6.6 4 -7.5Z';
  const fingers = [
    ['M5 -13C4.9 -15.5 4.7 -18 5.4 -19.6', 3.3],
    ['M7.8 -14C7.8 -16.5 7.7 -19.4 8.4 -20.9', 3.3],
    ['M10.5 -14C10.6 -16.4 10.7 -19 11.2 -20.3', 3.1],
    ['M12.6 -12.5C12.8 -14.4 12.9 -16.2 13.2 -17.1', 2.7],
  ] as const;
  const thumb = 'M5.5 -8.8C4.4 -10.4 3.6 -12.4 3.4 -14.4';
  const [edge, crease] = ['#F3CDB4', 'rgba(219,148,116,0.75)'];
  return [
    lined(thumb, skin, 3.1),
    lined(thumb, edge, 4),
    lined('M6.4 -15.5V-19.2M9.2 -15.5L9.4 -19.6M11.9 -14.5L12.1 -17.8', crease, 0.8),
    ...fingers.map(([outline, width]) => lined(outline, skin, width)),
    filled(palm, skin),
    ...fingers.map(([outline, width]) => lined(outline, edge, width + 0.8)),
    lined(palm, edge, 0.8),
  ].map(show);
}

const softlyClosed = () => picture('pemma/hands/pemma-hand-softly-closed');

const pemmaHand = symbol('bpaw', {
  frames: 34,
  layers: [
    frames({
      0: picture('pemma/hands/pemma-near-hand-resting').at({ x: -11, y: -13, scale: 0.122 }),
      2: picture('pemma/hands/pemma-hand-holding-small-thing').at({ x: -5.9, y: -8.5, scale: [0.071, 0.072] }),
      3: picture('pemma/hands/pemma-hand-on-rocking-horse').at({ x: -8.2, y: -17.4, scale: [0.197, 0.199] }),
      5: picture('pemma/hands/pemma-far-hand-clapping').at({ x: -4.6, y: -10.8, scale: 0.061 }),
      6: picture('pemma/hands/pemma-hand-pointing').at({ x: -9.3, y: -13.1, scale: 0.132 }),
      7: softlyClosed().at({ x: -9.6, y: -13.5, scale: [0.122, 0.12] }),
      8: [
        picture('pemma/hands/pemma-thumb-over-held-thing').at({ x: 0.4, y: -8.3, scale: [0.088, 0.089] }),
        picture('pemma/hands/pemma-hand-under-held-thing').at({ x: -14.4, y: -11, scale: 0.11, skew: [0.4, 0] }),
      ],
      13: picture('pemma/hands/pemma-hand-holding-stick').at({ x: -9.7, y: -12.5, scale: 0.131 }),
      14: picture('pemma/hands/pemma-far-hand-resting').at({ x: -14.4, y: -13.5, scale: 0.067 }),
      15: picture('pemma/hands/pemma-hand-thinking').at({ x: -7.9, y: -16.4, scale: [0.088, 0.089] }),
      16: picture('pemma/hands/pemma-near-hand-clapping').at({ x: -8, y: -11.2, scale: [0.077, 0.08], skew: [-0.5, -0.8] }),
      19: picture('pemma/hands/pemma-far-hand-holding-jar').at({ x: 0.4, y: -9.3, scale: [0.133, 0.131] }),
      27: proppingHand(),
      30: [
        picture('pemma/hands/pemma-gripping-fingers').at({ x: -6.9, y: -7.1, scale: [0.134, 0.139], turn: -14.7 }),
        picture('pemma/hands/pemma-gripping-thumb').at({ x: -7.1, y: -13.1, scale: [0.128, 0.135], turn: -18.7 }),
        spoon.at({ x: 3, y: -5.5, scale: 1.667, turn: 91 }),
        picture('pemma/hands/pemma-gripping-palm').at({ x: -11.1, y: -11.7, scale: 0.134, turn: -3.7 }),
      ],
      31: grip([featherDuster.at({ x: 43.4, y: -10.1, scale: 1.773, skew: [-97.9, 82.1], reg: [-0.1, -0.3] }).brought()]),
      32: grip(),
      33: softlyClosed().at({ x: -0.7, y: -16.8, scale: [0.122, 0.12], skew: [42.2, 41.5] }),
    }),
  ],
});

export const pemmaForearm = symbol('bhand1', {
  frames: 4,
  layers: [
    frames({
      0: picture('pemma/arms/pemma-far-forearm').at({ x: -10.8, y: -24.9, scale: [0.143, 0.137] }),
      1: picture('pemma/arms/pemma-forearm-at-basket').at({ x: -11.3, y: -23.8, scale: [0.165, 0.16] }),
      3: picture('pemma/arms/pemma-near-forearm').at({ x: -11.2, y: -23.4, scale: [0.141, 0.144] }),
    }),
  ],
});

export const pemmaUpperArm = symbol('barm', {
  frames: 5,
  layers: [frames({ 4: picture('pemma/arms/pemma-near-upper-arm').at({ x: -11.7, y: -25.7, scale: 0.139 }) })],
});

/** The frame; then where the forearm joins, in the hand's own pixels, and which way it points there, in degrees. */
const hands = {
  nearResting: [0, -5, -13.6, 82],
  /** Around a banana, a small spoon, a cookie. */
  holdingSmallThing: [2, -4, -9.5, 66],
  onRockingHorse: [3, -3, -18, 81],
  farClapping: [5, -6, -2, 0],
  pointing: [6, -7, -13.6, 75],
  softlyClosed: [7, -8, -13.5, 72],
  /** The hand under a thing, its thumb over it. */
  underThing: [8, -15, -9, 39],
  /** Around a broom, a bat, a glass. */
  holdingStick: [13, -8.4, -13, 68],
  farResting: [14, -12, -13, 77],
  thinking: [15, -9, -6, -10],
  nearClapping: [16, -8, -9.5, 52],
  holdingJar: [19, 3, -1, 0],
  propping: [27, 8, -8, -90],
  /** These two include the thing. */
  grippingSpoon: [30, -4, -10, 77],
  grippingDuster: [31, -4, -10, 77],
  gripping: [32, -4, -10, 77],
  softlyClosedTurned: [33, 0.5, -16, 114],
} as const;
export type Hand = keyof typeof hands;

export const hand = (pose: Hand): Part => pemmaHand.atFrame(hands[pose][0]);

export function wristOf(pose: Hand): { at: readonly [x: number, y: number]; angle: number } {
  const [, x, y, angle] = hands[pose];
  return { at: [x, y], angle };
}

export type Forearm = keyof typeof forearms;
const forearms = { far: 0, kneeling: 1, near: 3 };
export const forearm = (pose: Forearm): Part => pemmaForearm.atFrame(forearms[pose]);

/**
 * Mom's hands, one pose per frame. The hand of her near arm, on the left of the picture, lies in front of her; that of the far
 * arm lies behind. Clips choose a pose by name: `nearHand('offering')`.
 */
import { picture } from '../../art/words.ts';
import { candyInMomHand, iceCreamSpoon } from '../../props/cutouts.ts';
import { frames, symbol, type Part } from '../../stage/index.ts';

/**
 * Each name stands for a frame number of the `near` symbol, so a number here and the key of its
 * picture there must change together. The numbers have a gap: no name leads to frame 4.
 */
const nearPoses = { flat: 0, pointing: 1, spread: 2, resting: 3, gripping: 5, offering: 6, holding: 7 } as const;
/**
 * Numbered apart from the near hand, so the same name can mean another frame: 'gripping' is 5
 * there and 6 here, 'holding' 7 there and 3 here.
 */
const farPoses = { resting: 0, spread: 2, holding: 3, gripping: 6, withSpoon: 7, withCandy: 8, pointing: 9 } as const;

/**
 * The name 'resting' has to stay in both tables, since both arms in `figure.ts` fall back on it
 * through `handAtRest`.
 */
export type NearHand = keyof typeof nearPoses;
/**
 * A new name also needs an entry in `farWrists` in `figure.ts`, which is a record over all these
 * names and doesn't compile without it.
 */
export type FarHand = keyof typeof farPoses;

/**
 * `nearArm` holds every pose by the same point, [0.6, 24.4], so the offset of each picture has to
 * bring its wrist to the same place. Otherwise the hand jumps at the wrist when the pose changes.
 */
const near = symbol('mh2', {
  frames: 8,
  layers: frames({
    0: picture('mom/hands/mom-near-hand-flat').at({ x: -9.7, y: -24.7, scale: 0.135 }),
    1: picture('mom/hands/mom-near-hand-pointing').at({ x: -8.6, y: -20.8, scale: 0.135 }),
    2: picture('mom/hands/mom-near-hand-spread').at({ x: -15.6, y: -23.7, scale: 0.135 }),
    3: picture('mom/hands/mom-near-hand-resting').at({ x: -7.7, y: -19, scale: [0.135, 0.136] }),
    5: picture('mom/hands/mom-near-hand-gripping').at({ x: -11, y: -11, scale: 0.135 }),
    6: picture('mom/hands/mom-near-hand-offering').at({ x: -16.7, y: -22.8, scale: 0.135 }),
    7: picture('mom/hands/mom-near-hand-holding').at({ x: -14.5, y: -16.9, scale: 0.135 }),
  }),
});

// The palm lies behind what she holds, the fingers close over it
const around = { x: -1.7, y: -23.8, scale: 0.119 };
/**
 * Where a hand holds something, the list runs from the top down: fingers, thing, palm. Fingers and
 * palm share `around` so that the two halves meet. The skews of spoon and candy differ by 180
 * degrees (-32 and 148, 20 and 200), which mirrors them as well as turning them.
 */
const far = symbol('hand_1', {
  frames: 10,
  layers: frames({
    0: picture('mom/hands/mom-far-hand-resting').at({ x: -11.5, y: -21.4, scale: 0.119 }),
    2: picture('mom/hands/mom-far-hand-spread').at({ x: -4.1, y: -23.8, scale: 0.119 }),
    3: picture('mom/hands/mom-far-hand-holding').at({ x: -2.5, y: -23.8, scale: 0.119 }),
    6: picture('mom/hands/mom-far-hand-gripping').at({ x: -1.6, y: -14.3, scale: [0.107, 0.105] }),
    7: [
      picture('mom/hands/mom-fingers-over-spoon').at(around),
      iceCreamSpoon
        .at({ x: 12, y: 3, skew: [-32, 148] })
        .tinted({ area: [-18, -29, 37, 58], adjust: { brightness: 57, hue: 3 } })
        .brought(),
      picture('mom/hands/mom-palm-behind-spoon').at(around),
    ],
    8: [
      picture('mom/hands/mom-fingers-over-candy').at(around),
      candyInMomHand.at({ x: 17.5, y: 6, skew: [20, 200] }),
      picture('mom/hands/mom-palm-behind-candy').at(around),
    ],
    9: picture('mom/hands/mom-far-hand-pointing').at({ x: -1.7, y: -23.8, scale: 0.119 }),
  }),
});

export const nearHand = (pose: NearHand): Part => near.atFrame(nearPoses[pose]);
export const farHand = (pose: FarHand): Part => far.atFrame(farPoses[pose]);

/** Pemma hangs her washed toys on the drying rack, and plays with a clothespin. */
import { beginWith } from '../../../cast/beginning.ts';
import { lookingDown } from '../../../cast/pemma/eyes.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { stop } from '../../../game/scripts.ts';
import { frames, group, symbol, type Part, type Place } from '../../../stage/index.ts';
import { pinned } from '../carried.ts';
import { clothespin } from '../cutouts.ts';
import { done, reporting } from '../reports.ts';

/** In her hands it comes to hang as it then does on the rack. */
const letDown = (toy: readonly Part[], hangs: Place): Part =>
  group({ frames: 8, layers: [group({ layers: toy }).at({}).stayUntil(4).to(7, hangs)], scripts: { 7: stop } }).at({});

/**
 * Each frame holds one toy, and its label picks it: soft21_h the fish, soft11_h the doll, soft41_h
 * the rabbit. The stop in frame 0 keeps the clip from running on through the others. Each toy has
 * its own way to hang at the end: the fish turned by 48, the doll 22 higher, the rabbit 18 lower.
 */
const toyWithPins = symbol('Mc_toycopy', {
  frames: 3,
  labels: { soft21_h: 0, soft11_h: 1, soft41_h: 2 },
  layers: [
    frames({
      0: letDown(pinned.fish(), { turn: 48 }),
      1: letDown(pinned.doll(), { y: -22 }),
      2: letDown(pinned.rabbit(), { y: 18 }),
    }),
  ],
  scripts: { 0: stop },
});

/** She lifts it over the line, and lets it down there with both hands. */
const lifting: Pose = {
  head: 2,
  lean: -3,
  tall: 1.03,
  near: { wrist: [-58, 74], hand: 'holdingStick' },
  far: { wrist: [-98, 84] },
};
/**
 * Held from frame 7 to 12, across the handover: the toy in her hands is drawn up to frame 7, and
 * showHangToy is reported in frame 8, while she keeps still.
 */
const overLine: Pose = {
  head: -12,
  lean: -13,
  tall: 0.88,
  near: { wrist: [-96, 138], hand: 'holdingStick' },
  far: { wrist: [-138, 140], hand: 'softlyClosed' },
};

/** The rack shows the toy as it leaves her hands. */
export const pemmaHangsToy = symbol('Babystndtoyhanging', {
  frames: 20,
  layers: standing({ poses: { 0: {}, 4: lifting, 7: overLine, 12: overLine, 19: {} } }, ({ head, near, body, far }) => [
    [near.hand, near.forearm],
    far.hand.copy().onFrames(3, 15),
    near.carries(
      toyWithPins.named('toy').at({ x: -72, y: 112, scale: 1.6 }).stayUntil(4).to(7, { x: -118, y: 228 }).onFrames(0, 7),
    ),
    [head, near.upperArm, body],
    far.all,
  ]),
  scripts: { 8: reporting('showHangToy'), 19: done('hangToyDone') },
});

export const playing: Pose = { near: { wrist: [-8, 70], hand: 'pointing' } };
const turning: Pose = { head: -6, lean: -3, tall: 0.985, near: { wrist: [-20, 58], hand: 'pointing' } };
export const pin = { x: -24, y: 66, scale: 1.8, turn: 24 } as const;
/**
 * Gives no scale, so the pin keeps the 1.8 it has from `pin` while it turns through 32.
 */
const pinTurned = { x: -37, y: 52, turn: -8 } as const;

/**
 * A loop: frames 0 and 18 have the same pose and the pin is back at its start by 18, so it closes
 * without a jump.
 */
const playsWithPin = symbol('Babystnd34pinplay', {
  frames: 19,
  layers: standing({
    eyes: lookingDown,
    mouth: 'laughingSmall',
    poses: { 0: playing, 9: turning, 18: playing },
    over: clothespin.at(pin).to(9, pinTurned).back(18).brought(),
  }),
});

/**
 * Her hand rises from rest by frame 4 and then moves on to `turning` and `pinTurned` in frame 9.
 * That is exactly what the loop shows in its own frame 9, so the one can pass into the other
 * there. Shift a 9 in just one of them and the join becomes visible.
 */
export const pemmaPlaysWithPin = beginWith(
  9,
  standing({
    eyes: lookingDown,
    mouth: 'laughingSmall',
    poses: { 0: {}, 4: playing, 9: turning },
    over: clothespin.at(pin).stayUntil(4).to(9, pinTurned).brought(),
  }),
  playsWithPin,
);

/** Pemma's mouths. Clips choose one by name; when she speaks, they let the talking mouth run. */
import { picture } from '../../art/words.ts';
import { frames, symbol, type Part } from '../../stage/index.ts';
import type { NodLoop } from '../speaking.ts';
import { inTurn, keyframesOf } from '../spots.ts';
import { lickingLowerLip, lickingMouthOpening, lickingTongue, lickingUpperLip } from './parts.ts';

/**
 * Only the tongue moves. It is stretched to 2.14 in height at frame 13, shrinks to 1.53 at 26 and
 * is back at its first place on 38, the last frame, so that a repeat starts without a jump. The
 * lower lip lies in front of it, the upper lip and the opening behind.
 */
const lickingMouth = symbol('sdfgdfgdfg', {
  frames: 39,
  layers: [
    lickingLowerLip.at({ x: -0.4, y: -0.8 }),
    lickingTongue
      .at({ x: -1.1, y: 1.1, scale: [3.568, 1.214], skew: [-30.6, -165.7] })
      .to(13, { x: -1.9, y: -0.4, scale: [3.5, 2.14], skew: [-33.9, -166.7], reg: [0, -0.1] })
      .to(26, { x: 1.1, y: 0.4, scale: [3.57, 1.53], skew: [-8.3, -165.7], reg: [-0.1, -0.2] })
      .back(38),
    lickingUpperLip.at({ x: 0.3, y: -6.1 }),
    lickingMouthOpening.at({ x: 0.4, y: -2.3 }),
    picture('pemma/face/pemma-licking-chin-line').at({ x: -9.2, y: 8.4, scale: 0.5 }),
  ],
});

/**
 * Each frame is a different look, to be held and not played through. Frames 2, 6 to 8 and 10 have
 * no entry, and poses names none of them.
 */
const mouths = symbol('leaps34', {
  frames: 14,
  layers: [
    frames({
      0: picture('pemma/face/pemma-mouth-smiling').at({ x: -12.9, y: -9.4, scale: 0.064 }),
      1: picture('pemma/face/pemma-mouth-laughing').at({ x: -21.7, y: -12.3, scale: 0.102 }),
      3: picture('pemma/face/pemma-mouth-worried').at({ x: -10.8, y: -5.7, scale: [0.061, 0.062] }),
      4: picture('pemma/face/pemma-mouth-wide-open').at({ x: -10.9, y: -6.6, scale: [0.076, 0.077] }),
      5: picture('pemma/face/pemma-mouth-laughing-wide').at({ x: -24.3, y: -13.8, scale: 0.095 }),
      9: picture('pemma/face/pemma-mouth-laughing-small').at({ x: -19.6, y: -11.6, scale: 0.104 }),
      11: picture('pemma/face/pemma-mouth-drinking').at({ x: -8.5, y: -5.2, scale: [0.132, 0.133] }),
      12: picture('pemma/face/pemma-mouth-sipping').at({ x: -14.7, y: -11.9, scale: [0.199, 0.197] }),
      13: lickingMouth.at({ x: 2, y: 2.3 }),
    }),
  ],
});

/**
 * These numbers are the keys of the frames in mouths, so both must change together: sipping is 12,
 * and frame 12 there holds the sipping picture.
 */
const poses = {
  smiling: 0,
  laughing: 1,
  worried: 3,
  wideOpen: 4,
  laughingWide: 5,
  laughingSmall: 9,
  drinking: 11,
  sipping: 12,
  licking: 13,
};

/**
 * Taken from the keys of poses, so a new pose is accepted here at once, and a misspelt one fails
 * to compile.
 */
export type Mouth = keyof typeof poses;

export const mouth = (pose: Mouth): Part => mouths.atFrame(poses[pose]);

/**
 * Her mouth while she speaks. Held on a frame that smiles (0, 14 to 20, 31 to 40) it rests; in step with its clip it runs through
 * what a sentence needs, and starts over if the sentence is long.
 */
export const talkingMouth = symbol('lipsingcopy2', {
  frames: 70,
  layers: [spoken().at({ x: 0.5, y: -3.6, scale: [1.336, 1.173], skew: [16.9, -165] })],
});

/** How her head nods with it. */
export const speechNods: NodLoop = {
  frames: 70,
  nods: {
    6: [2.4, 4],
    14: [0, -1.5],
    24: [-2.2, 3],
    31: [0.6, 0],
    43: [2.6, 4.5],
    51: [0, -1.5],
    57: [-2, 3],
    66: [0, 0],
  },
};

/**
 * talkingMouth calls this while the module loads, which works because a function declaration is
 * hoisted. The constants mouths, poses and mouth are not usable that early, so they must stay
 * above talkingMouth.
 */
function spoken(): Part {
  const [closed, open, round, wide] = ['smiling', 'laughing', 'wideOpen', 'laughingSmall'] as const;
  // Each number is the frame on which a shape begins, and it holds until the next: smiling on 0 to
  // 3, laughing on 4 to 6, wideOpen on 7 to 10. The last, from 65 to 69, smiles like frame 0, so a
  // repeat joins smoothly. Clips hold the resting frames by number and speechNods follows the same
  // 70 frames, so a shifted key must be matched there.
  const turns = {
    0: closed, 4: open, 7: round, 11: wide, 14: closed, 21: round, 24: open, 27: round,
    31: closed, 41: open, 44: round, 48: wide, 51: closed, 55: round, 58: open, 61: round, 65: closed,
  }; // prettier-ignore
  return inTurn(keyframesOf<Mouth>(turns), mouth);
}

/** Mom's mouths, one per frame, and how they move as she speaks. Clips choose one by name: `mouth('laughing')`. */
import { picture } from '../../art/words.ts';
import { frames, symbol, type Part } from '../../stage/index.ts';
import type { NodLoop } from '../speaking.ts';
import { inTurn, keyframesOf, type ByFrame } from '../spots.ts';

const poses = { smiling: 0, crooked: 1, laughing: 2, drinking: 3, worried: 4, talking: 5 } as const;

export type Mouth = keyof typeof poses;

const mouths = symbol('mouthmcopy', {
  frames: 7,
  layers: frames({
    0: picture('mom/face/mom-mouth-smiling').at({ x: -21.3, y: -8.2, scale: 0.16 }),
    1: picture('mom/face/mom-mouth-smiling-crookedly').at({ x: -16.6, y: -8.3, scale: 0.166, skew: [-3, 1] }),
    2: picture('mom/face/mom-mouth-laughing').at({ x: -23, y: -15, scale: 0.16 }),
    3: picture('mom/face/mom-mouth-drinking').at({ x: -10, y: -10, scale: 0.16 }),
    4: picture('mom/face/mom-mouth-worried').at({ x: -16, y: -8, scale: 0.16 }),
    5: picture('mom/face/mom-mouth-talking').at({ x: -13, y: -12, scale: 0.16 }),
    6: picture('mom/face/mom-mouth-smiling-crookedly').at({ x: -16, y: -8, scale: 0.16 }),
  }),
});

export const mouth = (pose: Mouth): Part => mouths.atFrame(poses[pose]);

/** One mouth after another: `mouthing({ 0: 'smiling', 10: 'laughing' })`. */
export const mouthing = (turns: ByFrame<Mouth>): Part => inTurn(keyframesOf(turns), mouth);

/** The scale of the mouths within `lipSync`. `head.ts` divides by it, so that they are as large as the still ones. */
export const lipSyncScale = 0.547;
export const lipSync = symbol('lipsing', {
  frames: 45,
  layers: [
    mouthing({
      0: 'smiling',
      4: 'laughing',
      7: 'talking',
      10: 'smiling',
      14: 'laughing',
      17: 'smiling',
      22: 'talking',
      25: 'laughing',
      29: 'smiling',
      33: 'laughing',
      39: 'smiling',
    }).at({ scale: lipSyncScale }),
  ],
});

/** How her head nods with it. */
export const speechNods: NodLoop = {
  frames: 45,
  nods: {
    6: [2, 3.4],
    11: [0, -0.8],
    15: [-1.8, 2.4],
    19: [0.5, 0],
    25: [2, 3.8],
    30: [0, -1],
    35: [-2, 2.6],
    41: [0, 0],
  },
};

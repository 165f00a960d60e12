/** The cat's mouths, one per frame. */
import { picture } from '../../../art/words.ts';
import { frames, symbol, type Part } from '../../../stage/index.ts';

/**
 * Gives each mouth a name and keeps them all in one clip, which `mouth` holds still at the frame
 * of the name asked for. The numbers here are the keys of `frames` in `mouths`, so a mouth that
 * moves to another frame has to be changed in both places. 4, 5 and 7 have no name and no key.
 */
const poses = { calm: 0, drinking: 1, watching: 2, angry: 3, laughing: 6, lapping: 8 } as const;

export type Mouth = keyof typeof poses;

const middle = { x: -14, y: -8, scale: 0.72 };
/**
 * A function, because the wide mouth is needed twice, on frame 6 alone and on frame 8 behind the
 * tongue and the milk drops.
 */
const wideOpen = () => picture('animals/cat/cat-mouth-laughing').at({ x: -15.7, y: -9, scale: 0.806 });

const mouths = symbol('catlip', {
  frames: 9,
  layers: frames({
    0: picture('animals/cat/cat-mouth-calm').at(middle),
    1: picture('animals/cat/cat-mouth-drinking').at(middle),
    2: picture('animals/cat/cat-mouth-laughing').at(middle),
    3: picture('animals/cat/cat-mouth-angry').at(middle),
    6: wideOpen(),
    8: [
      picture('animals/cat/cat-milk-drops').at({ x: -13, y: 4, scale: 0.72 }),
      picture('animals/cat/cat-tongue').at({ x: -6, y: -1, scale: [0.72, 0.86] }),
      wideOpen(),
    ],
  }),
});

/**
 * `mouth('lapping')`, for instance, holds the clip at frame 8.
 */
export const mouth = (pose: Mouth): Part => mouths.atFrame(poses[pose]);

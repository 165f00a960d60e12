/** Pemma and Mom under the finger, with what they have in their hands. */
import { picture } from '../../art/words.ts';
import { liftedPemma } from '../../cast/lifted.ts';
import { eyesAhead, eyesDown } from '../../cast/mom/eyes.ts';
import { lookingAhead, lookingDown } from '../../cast/pemma/eyes.ts';
import { stop } from '../../game/scripts.ts';
import { frames, symbol } from '../../stage/index.ts';

/** Frames: 0 empty-handed, 1 with the books, 2 with the photo. */
export const carriedPemma = symbol('Babystnd34_pL3', {
  frames: 3,
  layers: [
    frames({
      0: liftedPemma('carried/pemma-carried-in-living-room', { x: -134.7, scale: 0.839 }),
      1: liftedPemma('carried/pemma-carried-with-books', { x: -133.9, y: -240.1, scale: 0.832 }, lookingAhead, -55),
      2: liftedPemma('carried/pemma-carried-with-photo', { x: -149.5, y: -243.9, scale: 0.805 }, lookingDown, -55),
    }),
  ],
  scripts: { 0: stop },
});

/** Frame 1: with the laundry basket. */
export const carriedMom = symbol('Mom_pL3', {
  frames: 2,
  layers: [
    frames({
      0: [
        eyesAhead.at({ x: -7.8, y: -123.1, scale: 0.597, skew: [-2.9, 177.1] }),
        picture('carried/mom-carried-in-living-room').at({ x: -51.7, y: -172.5, scale: 0.731 }),
      ],
      1: [
        eyesDown.at({ x: 10, y: -122.6, scale: 0.597, turn: 5.9 }),
        picture('carried/mom-carried-with-laundry').at({ x: 106, y: -175.5, scale: 0.702, mirrored: true }),
      ],
    }),
  ],
  scripts: { 0: stop },
});

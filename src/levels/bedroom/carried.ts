/** What hangs on the finger while it is carried, where that is more than one picture of the room's cutouts. */
import { cutout, picture } from '../../art/words.ts';
import { liftedMom, liftedPemma } from '../../cast/lifted.ts';
import { rabbitEyesCalm } from '../../cast/rabbit/eyes.ts';
import { teddy } from '../../props/soft-toys.ts';
import { emptyHand } from '../../props/unseen.ts';
import { symbol } from '../../stage/index.ts';
import { yellowDress } from './clothes.ts';
import { toyDog } from './cutouts.ts';

export const carriedPemma = symbol('Babystnd34_pL2', {
  layers: [liftedPemma('carried/pemma-carried-in-bedroom', { x: 125.6, scale: 0.832, mirrored: true })],
});
/**
 * The two skew angles are 180 degrees apart, so the axes stay at right angles: she is mirrored and
 * slightly turned, not slanted. To turn her further, change both by the same amount.
 */
export const carriedMom = symbol('Symbol122', {
  layers: [liftedMom('carried/mom-carried-in-bedroom', -52, { x: -5, y: -71, skew: [-2.9, 177.1] })],
});
/** Never carried in play. */
export const carriedRabbit = symbol('Mc_Rabbitdrag', {
  layers: [
    rabbitEyesCalm.at({ x: -45.5, y: -13, scale: 0.97 }),
    picture('carried/rabbit-carried-in-bedroom').at({ x: -88, y: -98, scale: 0.626 }),
  ],
});

export const carriedTeddy = symbol('coubodtoy_pcopy', {
  layers: [emptyHand.atFrame(0).at({}), teddy.at({ scale: 0.42, turn: 18 })],
});
/**
 * The place brings the point 160, 103 of the picture to the origin (30.4 / 0.19 and 19.6 / 0.19),
 * so a new scale needs a new x and y.
 */
export const carriedFish = symbol('coubodtoy_p2copy', {
  layers: [emptyHand.atFrame(0).at({}), picture('toys/toy-fish-large').at({ x: -30.4, y: -19.6, scale: 0.19 })],
});
export const carriedDog = symbol('coubodtoy_p4', { layers: [emptyHand.atFrame(0).at({}), toyDog.at({ x: 5 })] });
export const carriedToyRabbit = cutout('rabbittoy_p3copy', 'carried/worn-toy-rabbit-carried', {
  x: -42.5,
  y: -67,
  scale: 0.25,
});
/**
 * Made from the lying garment, not from a picture: its shadow comes along, and the scales
 * multiply, 1.173 × 0.5 or about 0.59 in width.
 */
export const carriedYellowDress = cutout('d2', yellowDress, { x: 0.1, scale: [1.173, 0.786], skew: [9.7, -170.3] });

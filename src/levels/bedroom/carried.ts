/** What hangs on the finger while it is carried, where that is more than one picture of the room's cutouts. */
import { cutout, picture } from '../../art/words.ts';
import { eyesAhead } from '../../cast/mom/eyes.ts';
import { lookingAhead } from '../../cast/pemma/eyes.ts';
import { standing } from '../../cast/pemma/figure.ts';
import { toyDog } from '../../props/cutouts.ts';
import { teddy } from '../../props/soft-toys.ts';
import { emptyHand } from '../../props/utility.ts';
import { symbol } from '../../stage/index.ts';
import { yellowDress } from './clothes.ts';

/** Their eyes are clips of their own, so that they blink on the way. */
export const carriedPemma = symbol('Babystnd34_pL2', {
  layers: [
    standing({ eyes: { 0: lookingAhead } }, (she) => [she.firstEye, she.secondEye]),
    picture('carried/pemma-carried-in-bedroom').at({ x: -142.6, y: -186.2, scale: 0.832 }),
  ],
});
export const carriedMom = symbol('Symbol122', {
  layers: [
    eyesAhead.at({ x: 16.6, y: -59, scale: 0.597, turn: 2.9 }),
    picture('carried/mom-carried-in-bedroom').at({ x: -52, y: -122, scale: 0.5 }),
  ],
});

export const carriedTeddy = symbol('coubodtoy_pcopy', {
  layers: [emptyHand.held(0).at({}), teddy.at({ scale: 0.42, turn: 18 })],
});
export const carriedFish = symbol('coubodtoy_p2copy', {
  layers: [emptyHand.held(0).at({}), picture('toys/toy-fish-large').at({ x: -30.4, y: -19.6, scale: 0.19 })],
});
export const carriedDog = symbol('coubodtoy_p4', { layers: [emptyHand.held(0).at({}), toyDog.at({ x: 5 })] });
export const carriedToyRabbit = cutout('rabbittoy_p3copy', 'carried/worn-toy-rabbit-carried', {
  x: -42.5,
  y: -67,
  scale: 0.25,
});
export const carriedYellowDress = cutout('d2', yellowDress, { x: 0.1, scale: [1.173, 0.786], skew: [9.7, -170.3] });

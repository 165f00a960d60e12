/** The soft toys, and the basket that three of them live in. */
import { cutout, picture } from '../art/words.ts';
import { stopAsOne, touchedAsOne } from '../game/scripts.ts';
import { symbol } from '../stage/index.ts';
import { toyBasketBack, toyBasketFront, toyFishShadow } from './cutouts.ts';
import { touchArea } from './unseen.ts';

/**
 * The mirrored picture starts at its right edge, x 48, just inside the touch area, which ends at
 * 50.
 */
export const ragDoll = symbol('kcbzxbzxbxbxbcbcgnscczcopy7', {
  layers: [touchArea(-50, -64, 100, 128), picture('toys/rag-doll').at({ x: 48, y: -61.5, scale: 0.75, mirrored: true })],
  scripts: { 0: touchedAsOne },
});

/**
 * Skewed by 7.1 and 10 degrees, so the bear leans slightly and is a little slanted. It has no
 * touch area of its own, and its script is `stopAsOne`, not the `touchedAsOne` of the other toys
 * here.
 */
export const teddy = symbol('kcbzxbzxbxbxbcbcgnsccz', {
  layers: [picture('toys/teddy-bear').at({ x: -100, y: -124, scale: [0.475, 0.483], skew: [7.1, 10] })],
  scripts: { 0: stopAsOne },
});

/** No clip shows it. */
export const wishedTeddy = cutout('kcbzxbzxbxbxbcbcgnscczcopy', teddy, {
  x: 0.2,
  y: 0.3,
  scale: [1.009, 0.985],
  skew: [0.9, -0.1],
  reg: [-0.4, -0.1],
});

/**
 * Fish and shadow are mirrored alike and have the same scale, unlike the dresses, whose shadows
 * need twice the scale.
 */
export const toyFish = symbol('ffiscopy', {
  layers: [
    touchArea(-40, -27, 80, 54),
    picture('toys/toy-fish').at({ x: 37, y: -24, scale: 0.413, mirrored: true }),
    toyFishShadow.at({ x: 36, y: -24.2, scale: 0.413, mirrored: true, alpha: 0.5 }),
  ],
  scripts: { 0: touchedAsOne },
});

export const toyRabbit = symbol('rabbittoycopy2', {
  layers: [touchArea(-37, -41, 74, 82), picture('toys/toy-rabbit').at({ x: -35.6, y: -39.5, scale: 0.523 })],
  scripts: { 0: touchedAsOne },
});

/**
 * The order makes the basket hold its toys: the front covers them, and they cover the back. A toy
 * listed before the front would hang outside. The names tell the three toys apart within the
 * basket.
 */
export const softToyBasket = symbol('Mc_toybasketcopy', {
  layers: [
    toyBasketFront.at({ scale: [0.606, 0.641] }),
    toyFish.named('soft21').at({ x: 1, y: -7, scale: 0.86, turn: -112 }),
    ragDoll.named('soft11').at({ x: -24, y: -12, scale: 0.5, turn: -12 }),
    toyRabbit.named('soft41').at({ x: 25, y: -14, scale: 0.86, turn: 12 }),
    toyBasketBack.at({ scale: 0.616 }),
    picture('shadows/toy-basket-shadow-garden').at({ x: -49, y: 27, scale: [0.2, 0.15] }),
  ],
});

/** Clothes, toys and the duster, as they lie about in several rooms. */
import { alias, picture } from '../art/words.ts';
import { stopAsOne, touchedAsOne } from '../game/scripts.ts';
import { frames, symbol } from '../stage/index.ts';
import {
  ballStar,
  crumpledTowel,
  greenDressShadow,
  largeShadow,
  laundryBasketFront,
  laundryBasketInside,
  laundryBasketLining,
  pemmaDressShadow,
  pinkDress,
  socksShadow,
  yellowShirt,
} from './cutouts.ts';
import { touchArea } from './unseen.ts';

/**
 * Layers are listed from the top down, so the faint touch area lies over the picture and the
 * shadow comes last. The area reaches equally far to both sides of the origin, from -44 to 44 and
 * from -52 to 52. In the laundry basket this symbol appears twice, at scale 0.9, which makes the
 * area there 79.2 by 93.6.
 */
export const socks = symbol('sox', {
  layers: [
    touchArea(-44, -52, 88, 104),
    picture('clothes/pink-socks').at({ x: -29.4, y: -39.7, scale: 0.32 }),
    socksShadow.at({ x: -31.9, y: -41.2, scale: 0.64, alpha: 0.5 }),
  ],
});

/**
 * The shadow's scale is twice the dress's, 0.362 against 0.181, and their corners almost coincide:
 * resize or move one and the other must follow. In the basket, `dirty21` stretches both by 1.1
 * across and 1.2 down, so the dress picture ends up at about 0.199 by 0.217.
 */
export const greenDress = symbol('frock2', {
  layers: [
    picture('clothes/green-dress-lying').at({ x: -59, y: -30, scale: 0.181 }),
    greenDressShadow.at({ x: -59.5, y: -29.5, scale: 0.362, alpha: 0.512 }),
  ],
});

/**
 * Here too the shadow has double the scale, 0.556 for 0.278. Its corner sits 1.9 further left and
 * 0.9 higher, which lets an edge of it show around the dress.
 */
export const pemmaDress = symbol('pemmadress', {
  layers: [
    picture('clothes/pemma-dress').at({ x: -38.9, y: -45, scale: 0.278 }),
    pemmaDressShadow.at({ x: -40.8, y: -45.9, scale: 0.556, alpha: 0.512 }),
  ],
});

/** A curtain that has been taken down to be washed. */
const curtainCloth = symbol('windoclouthcopy', {
  layers: [picture('bedroom/curtain-crumpled').at({ x: -62.7, y: -47.5, scale: 0.38 })],
});

/** Where the laundry lies in its basket. */
export const laundryPlaces = {
  dirty11: { x: 0, y: -78, scale: [1.5, 1.6], turn: -8 },
  dirty21: { x: -34, y: -58, scale: [1.1, 1.2], turn: 10 },
  dirty31: { x: -44, y: -52, scale: 1.1, turn: -16 },
  dirty41: { x: -8, y: -66, scale: 0.9, turn: 18 },
  dirty51: { x: 36, y: -62, scale: 0.9, turn: -16 },
  curtain: { x: 46, y: -54, turn: 8 },
} as const;

/** Full to the brim. The bedroom empties it at first and lets Pemma fill it again, piece by piece. */
export const laundryBasket = symbol('laundrybasket', {
  layers: [
    laundryBasketFront.at({ x: 4.9, y: -23.6, scale: 2.268, mirrored: true }),
    socks.named('dirty41').at(laundryPlaces.dirty41),
    socks.named('dirty51').at(laundryPlaces.dirty51),
    pinkDress.named('dirty31').at(laundryPlaces.dirty31),
    yellowShirt.at({ x: 40, y: -40, scale: 0.9, turn: 14 }),
    greenDress.named('dirty21').at(laundryPlaces.dirty21),
    curtainCloth.named('curtain21').at(laundryPlaces.curtain),
    crumpledTowel.named('dirty11').at(laundryPlaces.dirty11),
    curtainCloth.named('curtain11').at({ x: -26, y: -50, turn: -6 }).shadow('#000000', 1, 1),
    laundryBasketLining.at({ x: 4.3, y: 4.3, scale: 2.268, mirrored: true }),
    laundryBasketInside.at({ x: 9.8, y: -53, scale: 2.268, mirrored: true }),
    largeShadow.at({ x: 19.9, y: 28, scale: [0.85, 0.7] }),
  ],
  scripts: { 0: stopAsOne },
});
/**
 * Built from the basket above under a second symbol name, so a change to that basket's layers or
 * to `laundryPlaces` has to suit both rooms.
 */
export const laundryBasketInWelcomeRoom = alias('laundrybasketcopy2', laundryBasket);

/** Frame 0: it hangs on its peg; frame 1: it has been taken. */
export const hangingDuster = symbol('staticduster', {
  frames: 2,
  layers: [
    frames({
      0: [
        touchArea(-28, -46, 56, 92),
        picture('cleaning/duster-loop').at({ x: -7.3, y: -40.7, scale: 0.227 }),
        picture('cleaning/duster-hanging').at({ x: -11.9, y: -39.5, scale: [0.199, 0.2] }),
        picture('cleaning/duster-wall-peg').at({ x: -8.2, y: -46.1, scale: 0.227 }),
        picture('shadows/duster-shadow').at({ x: -12, y: -41, scale: [0.199, 0.2] }),
      ],
      1: [
        picture('cleaning/duster-wall-peg').at({ x: -8.2, y: -46.1, scale: 0.227 }),
        picture('shadows/duster-wall-peg-shadow').at({ x: -8, y: -46, scale: 0.23 }),
      ],
    }),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * The engine has the same corner and scale as `toyEngine` in the cutouts. One can therefore take
 * the other's place without a jump; what differs is the shadow on the floor.
 */
export const toyEngineOnFloor = symbol('engen', {
  layers: [
    picture('toys/toy-engine').at({ x: -19.4, y: -18.6, scale: 0.134 }),
    picture('shadows/floor-shadow-oval').at({ x: -21, y: 13, scale: 0.06 }),
  ],
});

/**
 * The stars are listed before the ball and so lie on it. `reg` names the point of a star that
 * lands on x and y and about which it turns: -6.4, -6.4 is the corner of the star's picture, as
 * set in `ballStar`. The first star thus has its corner at 2.3, 9.1 and is turned 85 degrees about
 * it. The turns go down in steps of 17, and the last star, without a place, stays upright in the
 * middle.
 */
const starryBall = symbol('ballani', {
  layers: [
    ballStar.at({ x: 2.3, y: 9.1, scale: 0.56, turn: 85, reg: [-6.4, -6.4] }),
    ballStar.at({ x: -1.2, y: -16.2, scale: 0.5, turn: 68, reg: [-6.4, -6.4] }),
    ballStar.at({ x: 11.7, y: 0.8, scale: 0.69, turn: 51, reg: [-6.4, -6.4] }),
    ballStar.at({ x: 6.9, y: -16.6, scale: 0.62, turn: 34, reg: [-6.4, -6.4] }),
    ballStar.at({ x: -13.7, y: -1, scale: 0.62, turn: 17, reg: [-6.4, -6.4] }),
    ballStar.at({}),
    picture('toys/toy-ball-without-stars').at({ x: -19.2, y: -19.2, scale: 0.16 }),
  ],
});

/**
 * The shadow comes second, so the ball covers its upper part. It is the engine's shadow picture, a
 * little narrower (0.057 for 0.06) but a third taller (0.08).
 */
export const ballOnFloor = symbol('ball', {
  layers: [starryBall.at({}), picture('shadows/floor-shadow-oval').at({ x: -20, y: 13, scale: [0.057, 0.08] })],
  scripts: { 0: touchedAsOne },
});

/** The bedroom's things that are more than a picture: what stands on the writing table, hangs at the window and lies in baskets. */
import { cutout, picture } from '../../art/words.ts';
import { stop, stopAsOne, touchedAsOne } from '../../game/scripts.ts';
import { ballOnFloor, toyEngineOnFloor } from '../../props/clothes-and-toys.ts';
import { dustPatch, floorShadow, racingCar, toyBasketBack, toyBasketFront, toyCar, toyTortoise } from '../../props/cutouts.ts';
import { symbol } from '../../stage/index.ts';
import {
  boxShadow,
  candyBoxFront,
  greenPencil,
  orangePen,
  pencilBoxBack,
  pencilBoxFront,
  turquoisePen,
  whiteClothesShadow,
  wrappedCandy,
  yellowDressShadow,
} from './cutouts.ts';

// At the window

export const windowTable = symbol('tble', {
  layers: [
    picture('bedroom/window-table-cloth').at({ x: -27.6, y: -68.2, scale: [0.281, 0.273] }),
    picture('bedroom/window-table').at({ x: -95, y: -69.8, scale: [0.281, 0.273] }),
  ],
});

export const tableLamp = symbol('lamp', {
  layers: [
    picture('bedroom/table-lamp').at({ x: -34.6, y: -43.3, scale: 0.34 }),
    picture('shadows/floor-shadow-oval').at({ x: -38, y: 33, scale: [0.106, 0.09] }),
  ],
});

export const paperSheet = symbol('paper', {
  layers: [
    picture('bedroom/paper-sheet').at({ x: -23.4, y: -10.6, scale: 0.199 }),
    picture('shadows/paper-sheet-shadow').at({ x: -23.1, y: -9.8, scale: 0.5 }),
  ],
});

/** 0 clean, 1 with dust on it. */
export const curtain = symbol('WindoesCurtens', {
  frames: 2,
  layers: [
    dustPatch
      .named('dirt')
      .at({ x: 6, y: 50, scale: [0.4, 0.52], turn: 180, alpha: 0.871 })
      .on(1),
    picture('bedroom/curtain-tied-back').at({ x: -36.7, y: -102.1, scale: 0.345 }),
  ],
  scripts: { 0: stop },
});

/** 0 and one more pen and pencil in frame 1, when all are back. */
export const pencilBox = symbol('pencilbox', {
  frames: 2,
  layers: [
    pencilBoxFront.at({}),
    turquoisePen.at({}).on(1),
    orangePen.at({ x: 9, y: 0.4, turn: 8 }).on(1),
    orangePen.at({}),
    picture('bedroom/purple-pencil-in-box').at({ x: 6, y: -22.4, scale: 0.215 }),
    picture('bedroom/yellow-pencil-in-box').at({ x: 1, y: -27.4, scale: 0.215 }),
    picture('bedroom/blue-pencil-in-box').at({ x: -5, y: -23.4, scale: 0.215 }),
    greenPencil.at({}),
    picture('bedroom/pink-pencil-in-box').at({ x: -17, y: -24.4, scale: 0.215 }),
    pencilBoxBack.at({}),
    boxShadow.at({ x: 0.2, y: 17.6 }),
  ],
  scripts: { 0: stopAsOne },
});

/** With two candies, one, none. */
export const candyBox = symbol('candybox', {
  frames: 3,
  layers: [
    picture('food/candy-box-lace').at({ x: -16.3, y: 0.9, scale: 0.215 }),
    candyBoxFront.at({}),
    wrappedCandy.at({ x: 9, y: -12, scale: 1.1, turn: 24 }).on(0, 0),
    wrappedCandy.at({ x: -6, y: -14, scale: 1.2 }).on(0, 1),
    picture('food/candy-box-back').at({ x: -16.3, y: -5.2, scale: 0.215 }),
    boxShadow.at({ x: 0.2, y: 20.6 }),
  ],
  scripts: { 0: stopAsOne },
});

// On the floor

export const toyDogOnFloor = symbol('dog', {
  layers: [
    picture('toys/toy-dog').at({ x: -31.5, y: -36, scale: 0.302 }),
    floorShadow.at({ y: 32, scale: [0.434, 0.508], reg: [0, 5.2] }),
  ],
});

export const toyBasket = symbol('Mc_toybasket', {
  layers: [
    toyBasketFront.at({ x: -0.3, y: -29, scale: [1.122, 1.282] }),
    toyEngineOnFloor.named('hard41').at({ x: 50, y: -36, scale: 1.1, turn: 6 }),
    toyCar.named('hard51').at({ x: -22, y: -32, scale: 0.86, turn: 8 }),
    toyTortoise.named('hard21').at({ x: 38, y: -58, scale: 1.15, turn: 8 }),
    ballOnFloor.named('hard31').at({ y: -54, scale: 1.2 }),
    racingCar.named('hard11').at({ x: -42, y: -48, scale: 1.4, turn: -14 }),
    toyBasketBack.at({ x: -0.3, y: -17.9, scale: [1.122, 1.02] }),
    picture('shadows/toy-basket-shadow-bedroom').at({ x: -90, y: 20, scale: [0.34, 0.3] }),
  ],
});

// Clothes

export const foldedDress = symbol('bdress', {
  layers: [
    picture('clothes/yellow-dress-folded').at({ x: -31, y: -22, scale: 0.5 }),
    picture('shadows/folded-dress-shadow').at({ x: -30.8, y: -21.7, scale: 0.5 }),
  ],
});

export const yellowDress = symbol('frock2copy', {
  layers: [
    picture('clothes/yellow-dress').at({ x: -51.2, y: -60.8, scale: 0.5 }),
    yellowDressShadow.at({ x: -56.2, y: -64.8, alpha: 0.512 }),
  ],
});

export const carriedYellowDress = cutout('d2', yellowDress, { x: 0.1, scale: [1.173, 0.786], skew: [9.7, -170.3] });

export const whiteClothes = symbol('whitedress', {
  layers: [
    picture('clothes/white-clothes-pile').at({ x: -40.6, y: -30.5, scale: 0.419 }),
    whiteClothesShadow.at({ x: -44.5, y: -33.4, scale: 0.838, alpha: 0.512 }),
  ],
  scripts: { 0: touchedAsOne },
});

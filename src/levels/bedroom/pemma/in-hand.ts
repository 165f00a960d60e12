/** What Pemma holds in the bedroom: toys and clothes by their names, which the moves choose, and the rest of what goes into the wardrobe. */
import { centred, cutout, picture } from '../../../art/words.ts';
import { stop, touchedAsOne } from '../../../game/scripts.ts';
import { pemmaDress } from '../../../props/clothes-and-toys.ts';
import {
  crumpledTowel,
  pinkDressFolded,
  racingCarHeld,
  toyBall,
  toyCarHeld,
  toyDog,
  toyEngine,
  toyTortoiseHeld,
  towelFolded,
  whiteDress,
  yellowShirt,
} from '../../../props/cutouts.ts';
import { teddy, toyFish, toyRabbit } from '../../../props/soft-toys.ts';
import { frames, symbol, type Part } from '../../../stage/index.ts';
import { towelInBasket, whiteCloth, yellowDress } from '../clothes.ts';
import { pinkStripedCloth, yellowDressFolded } from '../cutouts.ts';

const choice = <const L extends string>(name: string, labels: Readonly<Record<L, number>>, looks: readonly Part[]) =>
  symbol<never, L>(name, { frames: looks.length, labels, layers: frames({ ...looks }), scripts: { 0: stop } });

// Toys

export const softToy = choice('coubodtoycopy', { soft11: 0, soft51: 1, soft21: 2, soft31: 3, soft41: 4 }, [
  teddy.at({ scale: 0.62 }),
  centred('toys/toy-dog', 0.36),
  centred('toys/toy-fish-large', 0.26),
  centred('toys/toy-rooster', 0.25).at({ mirrored: true }),
  centred('toys/worn-toy-rabbit', 0.3),
]);
const rooster = cutout('cocktoycopy', 'toys/toy-rooster', { x: -38, y: -36, scale: 0.25 });
/** No play comes to this. */
export const softToyHeld = choice('coubodtoy', { soft11: 0, soft51: 1, soft21: 2, soft31: 3, soft41: 4 }, [
  teddy.at({ scale: 0.62 }),
  toyDog.at({ scale: 1.1 }),
  toyFish.at({}),
  rooster.at({ mirrored: true }),
  toyRabbit.at({ mirrored: true }),
]);

export const hardToy = choice('baskettoy', { hard31: 0, hard51: 1, hard11: 2, hard41: 3, hard21: 4 }, [
  toyBall.at({ scale: 1.15 }),
  toyCarHeld.at({}),
  racingCarHeld.at({}),
  toyEngine.at({ scale: 1.3 }),
  toyTortoiseHeld.at({}),
]);

// Clothes

const socks = centred('clothes/pink-socks', 0.34);
/** 0 the curtain, 1 a shirt that nobody gives her. */
export const dirtyCloth = choice('windoclouth', { dirty11: 2, dirty21: 3, dirty31: 4, dirty41: 5, dirty51: 6 }, [
  centred('bedroom/curtain-crumpled', 0.42),
  yellowShirt.at({}),
  crumpledTowel.at({ scale: 1.5 }),
  centred('clothes/green-dress-lying', 0.3),
  centred('clothes/pink-dress-muddy', 0.4),
  socks,
  socks,
]);
export const whiteClothes = choice('windoclouthcopy2', { cloth21: 0, cloth11: 1, cloth31: 2 }, [
  pinkStripedCloth.at({}),
  whiteCloth.at({}),
  whiteDress.at({}),
]);
export const colouredClothes = choice('windoclouthcopy3', { cloth41: 0, cloth51: 1, cloth61: 2 }, [
  yellowDress.at({}),
  pemmaDress.at({}),
  towelInBasket.at({}),
]);

/** The folded colours, on their way into the wardrobe. */
export const foldedColours = symbol('colordresscopy2fgfg', {
  layers: [
    pinkDressFolded.named('cloth52').at({ x: 2, y: -9 }),
    towelFolded.named('cloth62').at({ x: -1, y: 8, scale: [1.05, 1] }),
    yellowDressFolded.named('cloth42').at({ x: 2, y: 20, scale: [1.05, 1] }),
  ],
  scripts: { 0: touchedAsOne },
});

// Pencil and paper

export const pencilInHand = symbol('pencill', {
  layers: [
    picture('bedroom/pink-pencil-tip').at({ x: 17.1, y: 34.1, scale: 0.48, turn: -111.9 }),
    picture('bedroom/pink-pencil-shaft').at({ x: -10.6, y: 46.3, scale: 0.48, turn: -111.9 }),
  ],
});
export const sheetInHand = symbol('papercopy', {
  layers: [
    picture('bedroom/paper-sheet').at({ x: -23.4, y: -10.6, scale: 0.199 }),
    picture('shadows/paper-sheet-shadow').at({ x: -23.1, y: -9.8, scale: 0.5 }),
  ],
});
export const sheetsInHand = symbol('Symbol2', {
  layers: [0, 1.4, 2.8].map((y, i) => sheetInHand.at({ x: 0.5 * i, y, skew: [4 - i, 0] })),
});

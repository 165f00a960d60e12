/** What stands and lies on the table under the window, and what the rabbit throws down from it. */
import { picture } from '../../art/words.ts';
import { stopAsOne } from '../../game/scripts.ts';
import { touchArea } from '../../props/unseen.ts';
import { frames, placeWithin, relativeTo, sequence, symbol, type Place } from '../../stage/index.ts';
import {
  boxShadow,
  candyBoxFront,
  fallingSheet,
  fallingSheet2,
  fallingSheet3,
  greenPencil,
  orangePen,
  pencilBoxBack,
  pencilBoxFront,
  pinkPencilShaft,
  pinkPencilTip,
  turquoisePen,
  wrappedCandy,
} from './cutouts.ts';
import { fallenPapersPlace, fallenPencilsPlace, paperPilePlace, pencilsPlace } from './places.ts';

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

/** Frame 1 has two more pens: then all are back. */
export const pencilBox = symbol('pencilbox', {
  frames: 2,
  layers: [
    pencilBoxFront.at({}),
    turquoisePen.at({}).onFrames(1),
    orangePen.at({ x: 9, y: 0.4, turn: 8 }).onFrames(1),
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

/** Those that do not stand in the box. Frame 1 is empty. */
export const loosePencils = symbol('pencillcopy', {
  frames: 2,
  layers: [
    [
      touchArea(-56, -52, 112, 112),
      pinkPencilTip.at({}),
      pinkPencilShaft.at({}),
      picture('bedroom/orange-pencil-lying').at({ x: -48, y: 16, scale: 0.62, turn: 2 }),
      picture('bedroom/orange-pencil-lying').at({ x: -28, y: -44, scale: 0.62, turn: 52 }),
    ].map((part) => part.onFrames(0, 0)),
  ],
  scripts: { 0: stopAsOne },
});

/** Frames: 0 with two candies, 1 with one, 2 with none. */
export const candyBox = symbol('candybox', {
  frames: 3,
  layers: [
    picture('food/candy-box-lace').at({ x: -16.3, y: 0.9, scale: 0.215 }),
    candyBoxFront.at({}),
    wrappedCandy.at({ x: 9, y: -12, scale: 1.1, turn: 24 }).onFrames(0, 0),
    wrappedCandy.at({ x: -6, y: -14, scale: 1.2 }).onFrames(0, 1),
    picture('food/candy-box-back').at({ x: -16.3, y: -5.2, scale: 0.215 }),
    boxShadow.at({ x: 0.2, y: 20.6 }),
  ],
  scripts: { 0: stopAsOne },
});

// Paper

export const paperSheet = symbol('paper', {
  layers: [
    picture('bedroom/paper-sheet').at({ x: -23.4, y: -10.6, scale: 0.199 }),
    picture('shadows/paper-sheet-shadow').at({ x: -23.1, y: -9.8, scale: 0.5 }),
  ],
});

const pile = (places: readonly Place[]) => places.map((place) => paperSheet.at(place));

/** Sheets on the pile, from the top, and on the floor, where the rabbit throws them. */
const sheetsOnPile: readonly Place[] = [{ y: -1.2 }, { x: 2, y: 1.2, turn: 4 }, { x: -1.5, y: 3.4, turn: -3 }];
const sheetsOnFloor: readonly Place[] = [
  { y: -8, scale: 1.4, turn: 8 },
  { x: 24, y: 12, scale: 1.4, turn: -158 },
  { x: -26, y: 10, scale: 1.4, turn: 168 },
];

/** The place of a sheet on the floor, in the pile's coordinates. */
const sheetLandingPlace = (sheet: number): Place =>
  relativeTo(paperPilePlace, placeWithin(fallenPapersPlace, sheetsOnFloor[sheet]!));

/** A sheet slides off the pile, tumbles and comes to lie where the fallen papers will be. */
const falls = (sheet: number, ...[slid, turned, over]: readonly [Place, Place, Place]) =>
  sequence({ 0: paperSheet.atFrame(0), 2: fallingSheets[sheet]!.atFrame(0), 24: paperSheet.atFrame(0) })
    .at(sheetsOnPile[sheet]!)
    .to(2, slid)
    .to(12, turned)
    .to(19, over)
    .to(24, sheetLandingPlace(sheet));
const fallingSheets = [fallingSheet3, fallingSheet2, fallingSheet];

/** The pencils roll off the papers first. From frame `pencilsLandFrame` on, the scene shows them on the floor instead. */
export const pencilsLandFrame = 12;
const rollingPencils = () => {
  const lying = relativeTo(paperPilePlace, pencilsPlace);
  const landed = relativeTo(paperPilePlace, fallenPencilsPlace);
  return loosePencils
    .atFrame(0)
    .at(lying)
    .to(4, { x: lying.x! - 10, y: lying.y! + 14 })
    .to(pencilsLandFrame, landed, -0.7)
    .onFrames(0, pencilsLandFrame);
};

const fallingPapers = symbol('paperfoll', {
  frames: 29,
  layers: [
    rollingPencils(),
    falls(0, { x: 4, y: 0, turn: 2 }, { x: 34, y: 36, scale: [1, 0.86], turn: 14 }, { x: 18, y: 92, scale: 1, turn: -6 }),
    falls(1, { x: 6, y: 4, turn: 2 }, { x: 26, y: 44, scale: [1, 0.76], turn: -64 }, { x: 4, y: 100, scale: 1.04, turn: -128 }),
    falls(2, { x: -8, y: 6, turn: -3 }, { x: -44, y: 50, scale: [1, 0.8], turn: 52 }, { x: -30, y: 104, scale: 1.05, turn: 118 }),
  ],
});

/** Frames: 0 as it was left, 1 falling down, 2 tidy. */
export const paperPile = symbol('paapredg', {
  frames: 3,
  layers: [
    frames({
      0: pile(sheetsOnPile),
      1: fallingPapers.at({}),
      2: pile([0.6, 1.3, 2].map((y) => ({ y, scale: [0.941, 1.008], skew: [5, 0] }))),
    }),
  ],
  scripts: { 0: stopAsOne },
});

/** Frame 1 is empty: they have been picked up. */
export const fallenPapers = symbol('xcvxcvxcv', {
  frames: 2,
  layers: [[touchArea(-56, -34, 112, 74), ...pile(sheetsOnFloor)].map((part) => part.onFrames(0, 0))],
  scripts: { 0: stopAsOne },
});

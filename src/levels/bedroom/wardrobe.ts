/** The wardrobe, its doors, and what hangs and lies in it. */
import { picture } from '../../art/words.ts';
import { stop, stopAsOne } from '../../game/scripts.ts';
import { wardrobeKnob } from '../../props/cutouts.ts';
import { touchArea } from '../../props/unseen.ts';
import { filled, frames, show, symbol, type Place } from '../../stage/index.ts';
import { wardrobeInside, wardrobeSide, whiteClothesShadow } from './cutouts.ts';

// Frames of both doors: 0 closed, 1 open

export const rightDoor = symbol('door1', {
  frames: 2,
  layers: [
    frames({
      0: picture('bedroom/wardrobe-right-door-closed').at({ x: -18.7, y: -158, scale: 0.3333 }),
      1: picture('bedroom/wardrobe-right-door-open').at({ x: 17.9, y: -152.1, scale: 0.3333 }),
    }),
  ],
  scripts: { 0: stopAsOne },
});

/** Open, it is seen from its edge: too narrow for a finger without the area around it. */
export const leftDoor = symbol('door2', {
  frames: 2,
  layers: [
    frames({
      0: [
        wardrobeKnob.at({ x: 14.5, y: -13.9 }),
        picture('bedroom/wardrobe-left-door-closed').at({ x: -26.7, y: -178.7, scale: 0.3333 }),
      ],
      1: [
        wardrobeKnob.at({ x: -39.2, y: 22.3, mirrored: true }),
        picture('bedroom/wardrobe-left-door-open').at({ x: -45.4, y: -175.8, scale: 0.3333 }),
        touchArea(-78, -176, 66, 400),
      ],
    }),
  ],
  scripts: { 0: stopAsOne },
});

const hanger = (place: Place) => picture('bedroom/clothes-hanger').at({ ...place, scale: 0.2 });

/** Frame 1: without the new dress. */
export const hangingDresses = symbol('dresshanker', {
  frames: 2,
  layers: [
    picture('clothes/orange-dress-in-wardrobe').at({ x: 9, y: -30, scale: 0.2 }),
    hanger({ x: 12, y: -40 }),
    frames({
      0: picture('clothes/new-dress-on-hanger').at({ x: -23, y: -38, scale: 0.215 }),
      1: hanger({ x: -13, y: -36 }),
    }),
    picture('clothes/turquoise-dress-in-wardrobe').at({ x: -42, y: -21, scale: 0.2 }),
    hanger({ x: -39, y: -31 }),
    picture('bedroom/clothes-rail').at({ x: -46, y: -46, scale: 0.29 }),
  ],
  scripts: { 0: stop },
});

// The piles on its shelf. Frame 1 is empty

export const colourPileInWardrobe = symbol('colordresscopy', {
  frames: 2,
  layers: [picture('clothes/coloured-clothes-pile').at({ x: -33, y: -32, scale: 0.2 }).onFrames(0, 0)],
  scripts: { 0: stop },
});
export const whitePileInWardrobe = symbol('whitedresscopy', {
  frames: 2,
  layers: [
    picture('clothes/white-clothes-pile').at({ x: -40.6, y: -30.5, scale: 0.419 }).onFrames(0, 0),
    whiteClothesShadow.at({ x: -44.5, y: -34.4, scale: 0.838, alpha: 0.512 }).onFrames(0, 0),
  ],
  scripts: { 0: stop },
});

/** The shelf on which the piles lie, in the room's coordinates. */
export const shelf = [
  show(
    filled('M104 272.4L178.5 227.9L181.4 227.7L104 277.4Z', {
      linear: [101, 0, 181.4, 0],
      stops: [
        [0, '#E9D2E2'],
        [1, '#FFFFFF'],
      ],
    }),
  ),
  show(
    filled('M104 227.9H178.5L104 272.4Z', {
      linear: [104, 0, 178.5, 0],
      stops: [
        [0, '#DEA8FF'],
        [1, '#EFD5FF'],
      ],
    }),
  ),
];

/** The full wardrobe, as a picture behind the one whose things can be taken. */
export const wardrobe = symbol('Mc_cupboard', {
  layers: [
    wardrobeSide.at({}),
    hangingDresses.at({ x: 29.3, y: -67.5 }),
    whitePileInWardrobe.at({ x: 35.2, y: 13.9, scale: [0.911, 0.914] }),
    colourPileInWardrobe.at({ x: 3.7, y: 28.1 }),
    wardrobeInside.at({}),
  ],
});

/** Pemma's hair with its two bows. Two pictures of it look alike: each figure has one of them, but a clip can use the other. */
import { picture } from '../../art/words.ts';
import type { PictureName } from '../../art/catalogue.ts';
import { symbol, type Place } from '../../stage/index.ts';
import { pemmaHairPin } from './parts.ts';

/**
 * The pin is a layer of the bow, so it goes along when the whole bow is placed, mirrored or swung.
 */
const pemmaBow = symbol('hair_bow', {
  layers: [
    picture('pemma/hair/pemma-hair-bow').at({ x: -23.8, y: -35.9, scale: 0.19 }),
    pemmaHairPin.at({ x: -15.2, y: 5.8, scale: 0.773, turn: 63.9 }),
  ],
});

/**
 * Layers run from front to back: one bow over the hair, then the hair, then the bow behind it. The
 * scale, skew and reg written after the spread of backBow override any that it brings.
 */
const hair = (symbolName: string, look: PictureName, place: Place, backBow: Place) =>
  symbol(symbolName, {
    layers: [
      pemmaBow
        .at({ x: -91.7, y: -25.1, scale: [1.243, 1.211], skew: [-3.9, 176.7], reg: [0.1, -0.1] })
        .hanging({ from: [0, 0], to: [24, -24] }),
      picture(look)
        .at(place)
        .hanging({ from: [250, 0], to: [30, 430], bends: 0.06 }),
      pemmaBow
        .at({ ...backBow, scale: [1.095, 1.098], skew: [116.4, -66.1], reg: [0.3, -0.1] })
        .hanging({ from: [0, 0], to: [24, -24] }),
    ],
  });

export const pemmaHair = hair(
  'bhair03',
  'pemma/hair/pemma-hair-large',
  { x: -90.8, y: -79, scale: [0.356, 0.354] },
  { x: 74.4, y: -55.3 },
);
/**
 * The scale is about 1.15 times that of pemmaHair (0.409 against 0.356), while the places differ
 * by less than one unit, so either can stand in for the other.
 */
export const pemmaHair2 = hair(
  'bhair01copy',
  'pemma/hair/pemma-hair-small',
  { x: -91, y: -78.8, scale: [0.409, 0.411] },
  { x: 75.3, y: -55.5 },
);

/** Smoothie in tall glasses, and what becomes of Mom's when a ball hits it. */
import type { PictureName } from '../../art/catalogue.ts';
import { picture } from '../../art/words.ts';
import { stopAsOne } from '../../game/scripts.ts';
import { flatShadow } from '../../props/cutouts.ts';
import { filled, frames, group, show, symbol, type Part, type Place } from '../../stage/index.ts';
import { smoothieFilling, smoothieFilling2, smoothiePuddle, tubShadow } from './cutouts.ts';

/**
 * The filling goes between the body and the rim, so the rim is drawn behind it and the body in
 * front. With an empty list the glass is empty, though cream, orange and straw remain. `height`
 * stretches only the body's vertical scale, while `width` scales the rim in both directions.
 */
const glass = (body: PictureName, height: number, rim: PictureName, width: number, filling: readonly Part[]) => [
  picture('drinks/smoothie-cream-and-orange').at({ x: -23, y: -45, scale: 0.206 }),
  picture(body).at({ x: -14.1, y: -22.4, scale: [0.202, height] }),
  ...filling,
  picture(rim).at({ x: -14.1, y: -25, scale: width }),
  picture('drinks/smoothie-straw').at({ x: -9.6, y: -36.6, scale: 0.202 }),
  picture('drinks/smoothie-glass-bottom').at({ x: -7.6, y: 40.3, scale: 0.202 }),
];
/**
 * Called without arguments it gives the empty glass, which is how frame 2 of `momSmoothie` is
 * made.
 */
const momGlass = (...filling: Part[]) =>
  glass('drinks/mom-smoothie-glass-body', 0.217, 'drinks/mom-smoothie-glass-rim', 0.202, filling);
/**
 * Same build as Mom's, with other pictures for body and rim; the scales belong to those pictures
 * and cannot be swapped between the two glasses.
 */
const pemmaGlass = (...filling: Part[]) =>
  glass('drinks/pemma-smoothie-glass-body', 0.233, 'drinks/pemma-smoothie-glass-rim', 0.09, filling);
/**
 * Shared by every filled glass here, so that the smoothie sits at the same level in all of them.
 * It fits the parts in `glass`; move those and this has to follow.
 */
const poured: Place = { x: -0.5, y: -6.3, scale: [0.9, 1.031] };

/**
 * A clip of its own because it is used both upright and tipping over. It has no shadow, since a
 * shadow inside it would turn along with the glass; `momSmoothie` adds one for the frames in which
 * the glass stands.
 */
const fullGlass = symbol('fgjcgh', { layers: momGlass(smoothieFilling2.at(poured)) });

/** The pieces of what has run out and of the straw, from the topmost down. */
const spilt: readonly (readonly [outline: string, colour: string | readonly [from: string, to: string]])[] = [
  [
    'M43.7 13.5C43.9 12.7 44.4 12.1 44.9 12.2C45.3 12.3 45.6 13 45.5 13.9C45.3 14.7 44.8 15.3 44.3 15.2C43.9 15.1 43.6 14.4 43.7 13.5Z',
    '#B93A5E',
  ],
  ['M39.5 11.2L44.9 12.2L44.3 15.2L39 14.2Z', '#FFFFFF'],
  ['M34.2 10.2L39.5 11.2L39 14.2L33.7 13.2Z', '#E8577A'],
  ['M28.9 9.2L34.2 10.2L33.7 13.2L28.3 12.2Z', '#FFFFFF'],
  ['M23.5 8.2L28.9 9.2L28.3 12.2L23 11.2Z', '#E8577A'],
  ['M18.2 7.2L23.5 8.2L23 11.2L17.7 10.2Z', '#FFFFFF'],
  ['M12.9 6.2L18.2 7.2L17.7 10.2L12.3 9.2Z', '#E8577A'],
  [
    'M13.3 2C13.8 -4 15.1 -8.8 16.2 -8.8C17.2 -8.7 17.6 -3.7 17.1 2.4C16.6 8.4 15.3 13.2 14.2 13.2C13.2 13.1 12.8 8.1 13.3 2Z',
    '#FFFFFF',
  ],
  [
    'M11.2 3.4C11.9 -4.7 14 -11.1 15.9 -10.9C17.8 -10.8 18.7 -4.1 18 4C17.3 12.1 15.2 18.5 13.3 18.3C11.4 18.2 10.5 11.5 11.2 3.4Z',
    '#E4F5FA',
  ],
  ['M50.6 22.7C54.6 20.7 59.6 21.7 59.6 23.7C58.6 25.7 51.6 25.7 50.6 22.7Z', ['#FFB341', '#FFD37A']],
  ['M10.6 15.7C18.6 10.7 28.6 11.7 36.6 14.7C30.6 17.7 18.6 19.7 10.6 15.7Z', ['#FFC964', '#FFE6A6']],
  [
    'M-31.4 7.7C-15.4 8.7 2.6 6.7 14.6 5.7C28.6 4.7 52.6 9.7 50.6 16.7C46.6 23.7 22.6 22.7 10.6 17.7C-5.4 15.7 -29.4 14.7 -31.4 7.7Z',
    ['#F4812F', '#FFD37A'],
  ],
];

/**
 * A plain string in `spilt` is one flat colour, and a pair is a gradient from left to right. The
 * gradient's line is the same for each piece, from x -31.4 to 59.6, the full width of the spill,
 * so the colours of neighbouring pieces agree in position. The small drop that begins at 50.6
 * therefore starts at (50.6 + 31.4) / 91, about 0.9 of the way, and shows little but its second
 * colour.
 */
const fallenGlass = symbol('Symbol146', {
  layers: [
    picture('drinks/smoothie-cream-and-orange').at({ x: 41.1, y: -20.1, scale: 0.206, turn: 95 }),
    picture('drinks/mom-smoothie-glass-body').at({ x: 17.8, y: -13.2, scale: [0.202, 0.217], turn: 95 }),
    ...spilt.map(([outline, colour]) =>
      show(
        filled(
          outline,
          typeof colour === 'string'
            ? colour
            : {
                linear: [-31.4, 0, 59.6, 0],
                stops: [
                  [0, colour[0]],
                  [1, colour[1]],
                ],
              },
        ),
      ),
    ),
    tubShadow.at({ x: -14, y: 15, scale: [0.74, 0.34], alpha: 0.7 }),
  ],
});

/**
 * Full and empty glass share this place, so nothing jumps when Mom's glass is emptied.
 * `fallingGlass` depends on it too: it puts the point (10.7, 45.7) of the glass at (7, 45), and 7
 * - 10.7 = -3.7 and 45 - 45.7 = -0.7 give this very place. The fall thus starts where the glass
 * stood and pivots on its lower edge. Change one and the other must be worked out again.
 */
const standing = { x: -3.7, y: -0.7 };
/**
 * The same part serves frames 0 and 1 of `momSmoothie`, so those two look alike and differ only in
 * number.
 */
const full = fullGlass.at(standing);

/** The ball has hit it: it tips over its edge, falls, and runs out. */
const fallingGlass = group({
  frames: 16,
  layers: [
    fullGlass
      .at({ x: 7, y: 45, reg: [10.7, 45.7], turn: 9 })
      .to(3, { turn: 24 })
      .to(6, { turn: 54 })
      .to(8, { turn: 94 })
      .onFrames(0, 8),
    fallenGlass
      .at({ x: 44, y: 44.9, scale: [0.8, 1], turn: -7 })
      .to(11, { x: 49, scale: [1.05, 0.97], turn: 1.5 })
      .to(15, { x: 48.4, scale: 1, turn: 0 })
      .onFrames(9),
  ],
  scripts: { 15: (clip) => clip.stop() },
});

/** Frames: 0 and 1 full, 2 empty, 3 knocked over. */
export const momSmoothie = symbol('Symbol147', {
  frames: 4,
  layers: [
    frames({ 0: full, 1: full, 2: group({ layers: momGlass() }).at(standing), 3: show(fallingGlass).at({}) }),
    tubShadow.at({ x: 2, y: 46.6, scale: [0.33, 0.297] }).onFrames(0, 2),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * A function, so that each use gets a part of its own: frames 0 and 1 of Pemma's glass and the
 * glass in Mom's hand. Frame 2 of `pemmaSmoothie` has neither glass nor shadow, so nothing is left
 * behind on the table.
 */
const shadow = () => flatShadow.at({ x: 1, y: 46, scale: [0.3, 0.28] });

/** Frames: 0 full, 1 empty, 2 gone. */
export const pemmaSmoothie = symbol('juicee', {
  frames: 3,
  layers: [frames({ 0: [...pemmaGlass(smoothieFilling.at(poured)), shadow()], 1: [...pemmaGlass(), shadow()] })],
  scripts: { 0: stopAsOne },
});

/** As Mom drinks it. */
export const momSmoothieInHand = symbol('juiceecopy2', { layers: [momGlass(smoothieFilling.at(poured)), shadow()] });

/**
 * The half transparent soft edge is listed second and so lies under the puddle. `smoothieToWipe`
 * repeats this at about 0.74 of the size (0.137 / 0.185 and 0.46 / 0.622) and the other way round,
 * with the mirroring on the soft edge instead of the puddle. Keep the two alike.
 */
export const spiltSmoothie = symbol('milkshk', {
  layers: [
    picture('drinks/smoothie-puddle').at({ x: 13.1, y: -9.8, scale: [0.185, 0.182], mirrored: true }),
    smoothiePuddle.at({ scale: 0.622, alpha: 0.5 }),
  ],
});
/** The same puddle in Mom's clip, until she has wiped it away. */
export const smoothieToWipe = symbol('Symbol151', {
  layers: [
    picture('drinks/smoothie-puddle').at({ x: -9.7, y: -7.2, scale: 0.137 }),
    smoothiePuddle.at({ scale: 0.46, mirrored: true, alpha: 0.5 }),
  ],
});

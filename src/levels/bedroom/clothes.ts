/** Clothes: as they lie about, hang in baskets, and in the hands of Mom, who folds them. */
import type { PictureName } from '../../art/catalogue.ts';
import { alias, centred, picture } from '../../art/words.ts';
import { stop, stopAsOne, touchedAsOne } from '../../game/scripts.ts';
import { pemmaDress } from '../../props/clothes-and-toys.ts';
import { largeShadow, pinkDressFolded, towelFolded, whiteBasketBack, whiteBasketFront, whiteDress } from '../../props/cutouts.ts';
import { frames, symbol, type ClipSymbol, type Part, type Place } from '../../stage/index.ts';
import {
  pemmaDressFolded,
  pemmaDressFoldedLengthwise,
  pemmaDressHalfFolded,
  pemmaDressHeldUp,
  pinkDressShadow,
  pinkStripedCloth,
  pinkStripedClothFolded,
  pinkStripedClothHalfFolded,
  pinkStripedClothHeldUp,
  stripedTowelShadow,
  whiteClothesShadow,
  whiteClothShadow,
  whiteDressShadow,
  yellowDressHalfFolded,
  yellowDressHeldUp,
  yellowDressShadow,
} from './cutouts.ts';

// As they lie about

const lyingGarment = (name: string, look: PictureName, place: Place, shadow: ClipSymbol, below: Place) =>
  symbol(name, { layers: [picture(look).at(place), shadow.at({ ...below, alpha: 0.512 })] });

/**
 * Layers are listed from front to back, so the dress covers its shadow. The shadow's scale is
 * twice the garment's, here 0.6 to 0.3, as with the other garments made by `lyingGarment`: change
 * the two together.
 */
export const muddyDress = lyingGarment(
  'frockfiltercopyndmm',
  'clothes/pink-dress-muddy',
  { x: -46.2, y: -44.4, scale: 0.3 },
  pinkDressShadow,
  { x: -48.4, y: -44.6, scale: 0.6 },
);
/**
 * `colourBasket` shows this same clip as `cloth11`, turned but not rescaled, so a new size here
 * also shows in the basket.
 */
export const whiteCloth = lyingGarment('vzxvzxvz', 'clothes/white-cloth', { x: -49.5, y: -31.7, scale: 0.24 }, whiteClothShadow, {
  x: -50.9,
  y: -32.1,
  scale: 0.48,
});
/**
 * Not the white dress of `colourBasket`: `cloth31` there is `whiteDress` from the props, which a
 * change here does not reach.
 */
export const whiteDressLying = lyingGarment(
  'frockcopy3fbf',
  'clothes/white-dress',
  { x: -49, y: -43.4, scale: 0.28 },
  whiteDressShadow,
  { x: -50.9, y: -44.3, scale: 0.56 },
);
/**
 * The shadow is given no scale: at full size it is already twice the garment's 0.5. `whiteBasket`
 * and `carriedYellowDress` reuse this clip, so they show its shadow too.
 */
export const yellowDress = lyingGarment(
  'frock2copy',
  'clothes/yellow-dress',
  { x: -51.2, y: -60.8, scale: 0.5 },
  yellowDressShadow,
  {
    x: -56.2,
    y: -64.8,
  },
);
/**
 * Towel and shadow share this slant, so that their outlines match. `as const` keeps the skew a
 * pair; without it the type would widen to an array of any length.
 */
const slanted = { scale: 0.3, skew: [-14, 22] } as const;
/**
 * In the shadow's place the scale has to come after the spread: the later key wins, so 0.6
 * replaces the 0.3 of `slanted`. The other way round, the shadow would be half as large.
 */
export const towel = lyingGarment(
  'towel1copyfbdsf',
  'clothes/striped-towel',
  { ...slanted, x: -56, y: -50 },
  stripedTowelShadow,
  {
    ...slanted,
    x: -58.9,
    y: -52.6,
    scale: 0.6,
  },
);
export const towelInBasket = alias('towel1', towel);

// Folded

export const foldedDress = symbol('bdress', {
  layers: [
    picture('clothes/yellow-dress-folded').at({ x: -31, y: -22, scale: 0.5 }),
    picture('shadows/folded-dress-shadow').at({ x: -30.8, y: -21.7, scale: 0.5 }),
  ],
});

/**
 * The shadow again has twice the scale of the picture, 0.838 to 0.419. The script makes a press
 * count for the pile and not for one of its two layers.
 */
export const whitePile = symbol('whitedress', {
  layers: [
    picture('clothes/white-clothes-pile').at({ x: -40.6, y: -30.5, scale: 0.419 }),
    whiteClothesShadow.at({ x: -44.5, y: -33.4, scale: 0.838, alpha: 0.512 }),
  ],
  scripts: { 0: touchedAsOne },
});

/**
 * The pink dress comes first and so lies on top, the yellow one at the bottom. The parts have
 * names, so a path can lead to each, yet a press counts for the whole pile.
 */
export const colourPile = symbol('colordress', {
  layers: [
    pinkDressFolded.named('cloth52').at({ x: 2, y: -9 }),
    towelFolded.named('cloth62').at({ x: -1, y: 8, scale: [1.05, 1] }),
    foldedDress.named('cloth42').at({ x: 2, y: 20, scale: [1.05, 1] }),
  ],
  scripts: { 0: touchedAsOne },
});

// In the two baskets before the bed

const inBasket = <N extends string>(contents: readonly Part<N>[]) => [
  whiteBasketFront.at({ x: -1, y: 8 }),
  ...contents,
  whiteBasketBack.at({}),
  largeShadow.at({ x: -2, y: 34, scale: [0.5, 0.3] }),
];

/** Frames: 0 whites as they come from the line, 1 folded colours, 2 with Pemma's dress on top. */
export const colourBasket = symbol('whitebasketcloth', {
  frames: 3,
  layers: [
    inBasket([
      whiteDress.named('cloth31').at({ y: -10, scale: 0.6 }).onFrames(0, 0),
      pinkStripedCloth
        .named('cloth21')
        .at({ x: 20, y: -24, scale: [0.43, 0.48], turn: 10 })
        .onFrames(0, 0),
      whiteCloth.named('cloth11').at({ x: -18, y: -26, turn: -8 }).onFrames(0, 0),
      foldedDress.named('cloth42').at({ x: 24, y: -24, scale: 1.3, turn: 5 }).onFrames(1, 1),
      towelFolded.named('cloth62').at({ x: -22, y: -24, scale: 1.3, turn: -6 }).onFrames(1, 1),
      colourPile.named('color').at({ x: 2, y: -34, scale: 1.25 }).onFrames(2),
    ]),
  ],
  scripts: { 0: stopAsOne },
});

/** Frames: 0 colours as they come from the line, 1 folded whites. */
export const whiteBasket = symbol('whitebasketclothcopy', {
  frames: 2,
  layers: [
    inBasket([
      pemmaDress
        .named('cloth51')
        .at({ y: -18, scale: [0.9, 0.7] })
        .onFrames(0, 0),
      towelInBasket.named('cloth61').at({ x: 24, y: -24, scale: 0.7, turn: 8 }).onFrames(0, 0),
      yellowDress
        .named('cloth41')
        .at({ x: -26, y: -26, scale: [0.7, 0.6], turn: -12 })
        .onFrames(0, 0),
      whitePile
        .named('white')
        .at({ y: -28, scale: [1.25, 1.15] })
        .onFrames(1),
    ]),
  ],
  scripts: { 0: stopAsOne },
});

// In Mom's hands while she folds. Frames: 0 spread out, 1 and 2 half folded, 3 folded

const foldingStages = (name: string, ...steps: readonly [Part, Part | null, Part, Part]) =>
  symbol(name, { frames: 4, layers: [frames({ ...steps })] });

/**
 * `foldingStages` spreads the steps into an object whose keys, 0 to 3, are the frames. The null
 * keeps the place of frame 1, so that the half folded cloth stays on frame 2 and the folded one on
 * frame 3.
 */
export const foldingWhiteCloth = foldingStages(
  'vzxvzxvzcopy',
  centred('clothes/white-cloth-spread-out', 0.33),
  null,
  centred('clothes/white-cloth-half-folded', 0.318),
  centred('clothes/white-cloth-folded', 0.31),
);
/**
 * The cutouts bring their own offsets and scales, so empty places are enough here. The last one is
 * also frame 1 of `foldedPile`, and a change to it shows in both.
 */
export const foldingPinkStripedCloth = foldingStages(
  'vzxvzxvzcopy4',
  pinkStripedClothHeldUp.at({}),
  null,
  pinkStripedClothHalfFolded.at({}),
  pinkStripedClothFolded.at({}),
);
/**
 * The folded dress is mirrored here, while `foldedPile` shows the same picture at the same scale
 * unmirrored.
 */
export const foldingWhiteDress = foldingStages(
  'vzxvzxvzcopy5',
  centred('clothes/white-dress-spread-out', 0.33),
  null,
  centred('clothes/white-dress-half-folded', 0.33),
  centred('clothes/white-dress-folded', 0.3).at({ mirrored: true }),
);
/**
 * Frames 1 and 2 share one cutout. The second is pressed to 0.8 of its height, 0.3 × 0.8 = 0.24,
 * and so looks folded further without a picture of its own.
 */
export const foldingYellowDress = foldingStages(
  'vzxvzxvzcopy8dvnmfrn',
  yellowDressHeldUp.at({}),
  yellowDressHalfFolded.at({}),
  yellowDressHalfFolded.at({ scale: [1, 0.8] }),
  foldedDress.at({}),
);
export const foldingPemmaDress = foldingStages(
  'vzxvzxvzcopy8cxsc',
  pemmaDressHeldUp.at({}),
  pemmaDressHalfFolded.at({}),
  pemmaDressFoldedLengthwise.at({}),
  pemmaDressFolded.at({}),
);

/** What she has folded, on its way into the basket. */
export const foldedPile = symbol('allfold', {
  frames: 6,
  labels: { cloth11: 0, cloth21: 1, cloth31: 2, cloth41: 3, cloth51: 4, cloth61: 5 },
  layers: [
    frames({
      0: centred('clothes/white-cloth-pile', 0.2),
      1: pinkStripedClothFolded.at({}),
      2: centred('clothes/white-dress-folded', 0.3),
      3: foldedDress.at({}),
      4: pemmaDressFolded.at({}),
      5: towelFolded.at({}),
    }),
  ],
  scripts: { 0: stop },
});

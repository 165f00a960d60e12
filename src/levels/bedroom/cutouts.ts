/** The small things of the bedroom, one picture each: its middle, its size, its turn. */
import { alias, cutout } from '../../art/words.ts';
import { toyEngine } from '../../props/cutouts.ts';

// The writing desk and its candy
export const pencilBoxFront = cutout('pencilboxdfd', 'bedroom/pencil-box-front', { x: -16.9, y: -1.7, scale: 0.215 });
/**
 * Back and front are separate clips, so that pencils can stand between them, as the clothes do in
 * the two baskets of `clothes.ts`.
 */
export const pencilBoxBack = cutout('cgncgvn', 'bedroom/pencil-box-back', { x: -16.9, y: -2.6, scale: 0.215 });
/**
 * The pencils in the box have the same scale as its front and back, 0.215. Resize them together,
 * or they no longer fit.
 */
export const greenPencil = cutout('greenpencil', 'bedroom/green-pencil-in-box', { x: -11, y: -28.4, scale: 0.215 });
export const orangePen = cutout('peen', 'bedroom/orange-pen-in-box', { x: -10, y: -29.4, scale: 0.215, turn: -7.3 });
export const turquoisePen = cutout('pen', 'bedroom/turquoise-pen-in-box', { x: -2, y: -29.4, scale: 0.215 });
export const pinkPencilShaft = cutout('pinkpencil', 'bedroom/pink-pencil-shaft', { x: -10.6, y: 46.3, scale: 0.48, turn: -111.9 });
/**
 * Tip and shaft must keep the same scale and turn to form one pencil. Their offsets are about 30.3
 * apart, which is 63 units of the picture at scale 0.48, so a new scale needs new offsets as well.
 */
export const pinkPencilTip = cutout('ccvnc', 'bedroom/pink-pencil-tip', { x: 17.1, y: 34.1, scale: 0.48, turn: -111.9 });
export const fallingSheet = cutout('papercopyFGG', 'bedroom/paper-sheet', { x: -23.4, y: -10.6, scale: 0.199 });
/**
 * The aliases take their picture and place from `fallingSheet`, so the three sheets are adjusted
 * in one line.
 */
export const fallingSheet2 = alias('papercopyGGHG', fallingSheet);
export const fallingSheet3 = alias('papercopyGHGFH', fallingSheet);
export const candyBoxFront = cutout('boxf', 'food/candy-box-front', { x: -16.3, y: 0.9, scale: 0.215 });
/**
 * Same picture, offset and scale as `carriedCandy`, so the candy looks the same in the box and on
 * the finger. Change both together.
 */
export const wrappedCandy = cutout('cndycopy2', 'food/candy-in-box', { x: -10.2, y: -10.2, scale: 0.16 });
/** No clip shows it. */
export const whiteCandyBall = cutout('nbcvbcvbxc', 'food/candy-white-ball', { x: -3, y: -3, scale: 0.1 });
export const candyInPemmaHand = cutout('cndycopy_1', 'food/candy-in-pemma-hand', { x: -12.8, y: -12.8, scale: 0.2 });
export const cakeInMomHand = cutout('cakepic', 'food/cake-slice-in-mom-hand', { x: -17, y: -14.1, scale: 0.112 });
export const cakeInPemmaHand = cutout('cakepiccopy', 'food/cake-slice-in-pemma-hand', { x: -21.3, y: -21, scale: 0.14 });
/**
 * The picture is shrunk to about a seventeenth, so the offset depends strongly on the scale: 20.2
 * / 0.057 is about 354, and 0.01 more in scale moves the left edge by some 3.5.
 */
export const boxShadow = cutout('fgdgdg', 'shadows/floor-shadow-oval', { x: -20.2, y: -3.6, scale: [0.057, 0.06] });

// Clothes as they are folded
/** No clip shows it. */
export const pinkStripedClothSpread = cutout('vzxvzxvzcopy2', 'clothes/pink-striped-cloth', { x: -53, y: -33.4, scale: 0.15 });
/**
 * Other places multiply this scale: in `colourBasket` the width comes to 0.281 × 0.43, about 0.12.
 * `carriedPinkStripedCloth` builds on it too, so a change here shows in both.
 */
export const pinkStripedCloth = cutout('vzxvzxvzcopy3', 'clothes/pink-striped-cloth', { x: -94.3, y: -62.8, scale: [0.281, 0.275] });
export const pinkStripedClothHeldUp = cutout('dd1', 'clothes/pink-striped-cloth-spread-out', { x: -37.9, y: -33, scale: 0.33 });
export const pinkStripedClothHalfFolded = cutout('gdffd', 'clothes/pink-striped-cloth-half-folded', { x: -35, y: -21.3, scale: 0.318 });
/**
 * Serves both as the last folding stage and in `foldedPile`, so the cloth keeps its look and size
 * from one to the other.
 */
export const pinkStripedClothFolded = cutout('cfdf', 'clothes/pink-striped-cloth-folded', { x: -31, y: -20, scale: 0.2 });
/**
 * The same picture and place as `yellowDress` in `clothes.ts`, but without the shadow that belongs
 * to a dress lying down.
 */
export const yellowDressHeldUp = cutout('frock2copy4CNNM', 'clothes/yellow-dress', { x: -51.2, y: -60.8, scale: 0.5 });
/** No clip shows it. */
export const yellowDressSpread = cutout('frock2copy2', 'clothes/yellow-dress-spread-out', { x: -37.5, y: -36.2, scale: 0.25 });
export const yellowDressHalfFolded = cutout('frock2copy3', 'clothes/yellow-dress-half-folded', { x: -36.6, y: -28.8, scale: 0.3 });
export const yellowDressFolded = cutout('bdresscopyffg', 'clothes/yellow-dress-folded', { x: -31, y: -22, scale: 0.5 });
export const pemmaDressHeldUp = cutout('pemmadresscopy6cscvb', 'clothes/pemma-dress-held-up', { x: -38, y: -41, scale: 0.36 });
/**
 * Not one of the folding stages, which begin with `pemmaDressHeldUp`. It reaches the finger
 * through `carriedPemmaDress`.
 */
export const pemmaDressSpread = cutout('pemmadresscopy2', 'clothes/pemma-dress', { x: -35, y: -40.5, scale: 0.25 });
export const pemmaDressHalfFolded = cutout('pemmadresscopy3', 'clothes/pemma-dress-half-folded', { x: -27, y: -25, scale: 0.36 });
export const pemmaDressFoldedLengthwise = cutout('pemmadresscopy4', 'clothes/pemma-dress-folded-lengthwise', { x: -24, y: -41, scale: 0.36 });
/**
 * The folding stages of this dress all have the scale 0.36, so that it does not seem to grow or
 * shrink between frames. `foldedPile` shows this last one again.
 */
export const pemmaDressFolded = cutout('pemmadresscopy5', 'clothes/pemma-dress-folded', { x: -27, y: -19, scale: 0.36 });
export const newDressInMomHand = cutout('purple', 'clothes/new-dress-in-mom-hand', { x: -29, y: -41.7, scale: 0.246 });

// The wardrobe
export const wardrobeInside = cutout('cubgj', 'bedroom/wardrobe-inside', { x: -81.4, y: -187.8, scale: [0.832, 0.826] });
export const wardrobeSide = cutout('Mc_cupboardcopy', 'bedroom/wardrobe-side', { x: -64.8, y: -172.5, scale: [0.826, 0.828] });

// Bed, curtain and toys
export const toyDog = cutout('dogcopy', 'toys/toy-dog', { x: -38.4, y: -35.2, scale: [0.298, 0.302] });
export const heartPillow = cutout('pillow2copy', 'bedroom/heart-pillow-wide', { x: -55.8, y: -45, scale: 0.3 });
export const curtainPulledByRabbit = cutout('WindoesCurtenscopy', 'bedroom/curtain-pulled-by-rabbit', { x: -36.7, y: -102.1, scale: 0.345 });
/**
 * The offset brings the point 48, 48 of the picture (9.6 / 0.2) to the origin, around which the
 * clip turns. If scale and offset do not change together, a turning wheel wobbles.
 */
export const racingCarWheel = cutout('fararrywheel', 'toys/racing-car-wheel', { x: -9.6, y: -9.6, scale: 0.2 });

// Shadows
export const pinkDressShadow = cutout('Symbol126', 'shadows/pink-dress-shadow');
/**
 * The shadows have no place here. `lyingGarment` gives this one its offset, slant and scale, and
 * the alpha of 0.512 that makes it faint.
 */
export const stripedTowelShadow = cutout('Symbol127', 'shadows/striped-towel-shadow');
export const teddyShadow = cutout('Symbol128', 'shadows/teddy-bear-shadow');
export const whiteDressShadow = cutout('Symbol129', 'shadows/white-dress-shadow');
export const yellowDressShadow = cutout('Symbol131', 'shadows/yellow-dress-shadow');
/**
 * `whitePile` places this one itself, with the same alpha that `lyingGarment` gives.
 */
export const whiteClothesShadow = cutout('Symbol134', 'shadows/white-clothes-pile-shadow');
export const whiteClothShadow = cutout('Symbol135', 'shadows/white-cloth-shadow');

// The smoke in which the dress changes
export const largePuff = cutout('sg06', 'effects/smoke-puff-large', { x: -26, y: -23, scale: 0.2 });
/**
 * The puffs share the scale 0.2, so their differences in size come from the pictures. Each offset
 * is that puff's own, and keeps the smoke around one point when one puff follows another.
 */
export const widePuff = cutout('sg12', 'effects/smoke-puff-wide', { x: -27, y: -22, scale: 0.2 });
export const mediumPuff = cutout('sg09', 'effects/smoke-puff-medium', { x: -22, y: -21, scale: 0.2 });
export const smallPuff = cutout('sg11', 'effects/smoke-puff-small', { x: -20, y: -19, scale: 0.2 });
export const mediumStarPuff = cutout('sg10', 'effects/smoke-puff-star-medium', { x: -25, y: -24, scale: 0.2 });
export const smallStarPuff = cutout('sg08', 'effects/smoke-puff-star-small', { x: -24, y: -25, scale: 0.2 });

// What the finger carries, held by its middle
export const carriedRacingCar = cutout('baskettoy_p', 'toys/racing-car-whole', { x: -28.5, y: -28.2, scale: 0.223 });
export const carriedTortoise = cutout('baskettoy_pH1', 'toys/toy-tortoise', { x: -25.6, y: -29.8, scale: 0.17 });
export const carriedBall = cutout('baskettoy_pH2', 'toys/toy-ball', { x: -22.8, y: -22.8, scale: 0.19 });
export const carriedToyCar = cutout('baskettoy_pH4', 'carried/toy-car-carried', { x: -35.1, y: -22.4, scale: 0.26 });
/**
 * Built on a clip that has its own place, not on a picture. That is why the scale is above 1 and
 * the offset small, unlike its neighbours.
 */
export const carriedToyEngine = cutout('baskettoy_pH3', toyEngine, { y: -4, scale: 1.21 });
export const carriedRooster = cutout('coubodtoy_p3', 'toys/toy-rooster', { x: -30.4, y: -28.5, scale: 0.19 });
export const carriedCake = cutout('cke1', 'carried/cake-slice-carried', { x: -25.8, y: -21.4, scale: 0.17 });
export const carriedCandy = cutout('cndy', 'food/candy-in-box', { x: -10.2, y: -10.2, scale: 0.16 });
export const carriedColouredClothes = cutout('colordressdrag', 'carried/coloured-clothes-pile-carried', { x: -36.3, y: -35, scale: 0.22 });
/**
 * The picture of `whitePile` at nearly the same scale, 0.42 to 0.419, without the shadow: the pile
 * leaves that behind when it is lifted.
 */
export const carriedWhiteClothes = cutout('whitedressdrag', 'clothes/white-clothes-pile', { x: -40.3, y: -31.1, scale: 0.42 });
export const carriedWhiteCloth = cutout('d1', 'clothes/white-cloth', { x: -51.5, y: -33, scale: 0.25 });
/**
 * The skew angles are 199.1 degrees apart. 180 of these mirror the cloth, and the other 19.1 slant
 * it, so that it hangs askew. The scale multiplies that of `pinkStripedCloth`: 0.281 × 0.865 is
 * about 0.24.
 */
export const carriedPinkStripedCloth = cutout('d3', pinkStripedCloth, { x: 6, y: 0.4, scale: [0.865, 1.177], skew: [-41.6, 157.5] });
export const carriedWhiteDress = cutout('d4', 'clothes/white-dress', { x: -49, y: -43.4, scale: 0.28 });
export const carriedPemmaDress = alias('pemmadress_p122w', pemmaDressSpread);
/**
 * Unlike `towel`, this one has no skew: the slant belongs to the towel on the floor.
 */
export const carriedTowel = cutout('tt', 'clothes/striped-towel', { x: -52, y: -33.5, scale: 0.26 });
export const carriedDirtyTowel = cutout('xcvxzvbzvdrag', 'clothes/striped-towel-crumpled', { x: -46, y: -23.4, scale: 0.2 });
export const carriedDirtyGreenDress = cutout('frock2drag', 'carried/green-dress-muddy-carried', { x: -55.4, y: -53.3, scale: 0.36 });
export const carriedDirtyPinkDress = cutout('frockdrag', 'clothes/pink-dress', { x: -49.3, y: -47.4, scale: 0.32 });
export const carriedSocks = cutout('soxdrag', 'clothes/pink-socks', { x: -22.1, y: -29.8, scale: 0.24 });
/**
 * Same picture and place as `carriedSocks` under a second name. The numbers are written out twice,
 * so change both lines.
 */
export const carriedSocks2 = cutout('soxdrag2', 'clothes/pink-socks', { x: -22.1, y: -29.8, scale: 0.24 });
export const carriedNewDress = cutout('MC_pemmanewdress_l2', 'clothes/new-dress', { x: -35.4, y: -50.8, scale: 0.3 });
export const carriedCurtain = cutout('windoclouth_P', 'bedroom/curtain-taken-down', { x: -28.3, y: -65.8, scale: 0.52 });
export const carriedPencil = cutout('fdffg', 'carried/pink-pencil-carried', { x: -36, y: -25.2, scale: 0.24 });
/**
 * The offset again follows from the scale: 39 / 0.26 = 150 and 27 / 0.26, about 104, is the point
 * of the picture that the finger holds.
 */
export const carriedPapers = cutout('paapredg_drag', 'carried/paper-sheets-carried', { x: -39, y: -27, scale: 0.26 });

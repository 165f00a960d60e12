/** The small things of the kitchen, one picture each: its middle, its size, its turn. */
import { cutout } from '../../art/words.ts';
import { iceCreamSpoon } from '../../props/cutouts.ts';

// On the table and in the fridge
export const kitchenTable = cutout('ftable', 'kitchen/kitchen-table', { x: -171.9, y: -129.3, scale: [0.772, 0.76] });
/**
 * The negative x and y pull the picture back by half its size as scaled, so a new scale needs new
 * offsets in the same proportion. By these numbers the chair's picture is about 2 × 82.3 / 0.638 =
 * 258 wide.
 */
export const kitchenChair = cutout('chair', 'kitchen/kitchen-chair', { x: -82.3, y: -76.7, scale: 0.638 });
export const redApple = cutout('redapple', 'food/red-apple', { x: -11.2, y: -11.6, scale: 0.2 });
export const bananaSlice = cutout('BananaSlice1', 'food/banana-slice', { x: -5.6, y: -4.2, scale: 0.2 });
/**
 * Has the same scale as the slice itself, so the two have to be resized together.
 */
export const bananaSliceShadow = cutout('bananasliceshadow', 'shadows/banana-slice-shadow', { x: -6, y: -3.6, scale: 0.2 });
export const orangeSlice = cutout('fruitslice', 'food/orange-slice', { x: -6.5, y: -4.9, scale: 0.18 });
export const kiwiSlice = cutout('Kiwislice1', 'food/kiwi-slice-round', { x: -6.1, y: -6.3, scale: 0.19 });
/**
 * As wide as the round slice but lower, 9.2 against 12.6, since it is seen lying down.
 */
export const kiwiSliceLyingFlat = cutout('Kivislice0001', 'food/kiwi-slice-flat', { x: -6.3, y: -4.6, scale: 0.19 });
export const strawberryHalf = cutout('Strawberryslice1', 'food/strawberry-half', { x: -5.6, y: -6.3, scale: 0.18 });
export const strawberrySliceCutSide = cutout('Strawberryslicecut1', 'food/strawberry-slice-cut-side', { x: -5.6, y: -5.8, scale: 0.2 });
/**
 * The other side of the same slice. Both sides keep the scale 0.2, so that one can take the
 * other's place without a change of size.
 */
export const strawberrySliceSkinSide = cutout('Strawberryslicecut2', 'food/strawberry-slice-skin-side', { x: -5.8, y: -5, scale: 0.2 });
export const saladBowlInHands = cutout('yogurtbowlcopy', 'food/salad-bowl-held', { x: -55.2, y: -37.2, scale: 0.5 });
export const bananaPeel = cutout('bananacopy', 'food/banana-peel-picked-up', { x: -26, y: -9, scale: 0.4 });
export const cookieJarWithPemma = cutout('cookisbottelcopy4dvaatjh', 'food/cookie-jar-with-pemma', { x: -51.3, y: -46.5, scale: 0.484 });
export const cookieJarInMomHands = cutout('cookisbottelcopy2', 'food/cookie-jar-in-mom-hands', { x: -31.8, y: -28.8, scale: 0.3 });
export const iceCreamCupInMomHand = cutout('icecreem', 'food/ice-cream-cup-full', { x: -20.4, y: -26.4, scale: 0.3 });
export const iceCreamOnMomSpoon = cutout('iccc', 'food/ice-cream-on-mom-spoon', { x: -6.3, y: -4.9, scale: 0.15 });
/**
 * Comes out nearly as large as the ice cream on Mom's spoon, though the scale is 0.033 against
 * 0.15: the offsets, which follow the size, are almost equal.
 */
export const iceCreamOnSpoon = cutout('icepink', 'food/ice-cream-on-spoon', { x: -6.5, y: -4.9, scale: 0.033 });
/**
 * Two skews take the place of a single turn. They differ by 2.8 degrees, so the spoon is slightly
 * slanted as well as turned.
 */
export const emptyIceCreamSpoon = cutout('icespoonncopy', 'food/ice-cream-spoon', { x: 1.8, y: -26.6, scale: [0.124, 0.133], skew: [32.6, 35.4] });
/**
 * Has no offset of its own. The fridge supplies the middle as `reg` when it places the carton, so
 * an x or y added here would shift the milk on its shelf.
 */
export const fridgeMilk = cutout('Symbol84', 'drinks/milk-carton', { scale: 0.246 });
/**
 * No scale: the puddle is used at the size of its picture.
 */
export const spiltMilk = cutout('water', 'drinks/milk-puddle', { x: -360, y: -115 });

// On the wall and the counter
export const fixedCupboardDoor = cutout('selfdoor4', 'kitchen/wall-cupboard-fixed-door', { x: -30.6, y: -68, scale: 0.396 });
export const cuttingBoard = cutout('Mc_Cuttingboard', 'kitchen/cutting-board', { x: -144.2, y: -71.4, scale: 0.511 });
export const plateOnCounter = cutout('Mc_Paltekbl', 'kitchen/plate-on-counter', { x: -78.3, y: -42.4, scale: [0.443, 0.452] });
export const waterGlass = cutout('kachechaglass', 'kitchen/water-glass', { x: -10.3, y: -15.8, scale: [0.136, 0.133] });

// The sink and the dishes
export const waterTap = cutout('pipe1', 'kitchen/water-tap', { x: -31.5, y: -42, scale: 0.25 });
export const sinkWater = cutout('Symbol96', 'kitchen/sink-water', { scale: 0.25 });
export const soapySponge = cutout('clinecopy', 'cleaning/sponge-soapy', { x: -17.5, y: -14.3, scale: 0.27 });
/**
 * Centred on its own middle, because the pouring bottle turns it by 105 degrees about that point
 * to keep the soap level.
 */
export const soapSurface = cutout('pavvv', 'cleaning/soap-surface', { x: -12, y: -3.2, scale: 0.25 });
/**
 * Centred across but not down: y stays 0, so the drop hangs from its top. When Mom pours, the
 * stream stretches from 0.4 to 3.14 in height, and its upper end stays at the pump while the lower
 * end runs down.
 */
export const soapDrop = cutout('dxcvbxcgbxcvbxcvbxcvbxcvbxcvbxccb', 'cleaning/soap-drop', { x: -3.3, scale: 0.3 });
export const wetRackBase = cutout('bbbcopy', 'kitchen/wet-dish-rack-base', { x: -92.1, y: -33.6, scale: 0.542 });
/**
 * Stretched in height, 0.4 against 0.25. The carried cup shows the same picture with an even
 * scale, and so looks lower.
 */
export const blueCup = cutout('cupcopy', 'kitchen/blue-cup', { x: -16.3, y: -28, scale: [0.25, 0.4] });
export const wetCup = cutout('cupcopy2', 'kitchen/blue-cup-wet', { x: -15.9, y: -14.3, scale: 0.27 });
export const wetPlate = cutout('disheshcopy', 'kitchen/plate-wet', { x: -22, y: -21.6, scale: 0.4 });
export const wetSpoon = cutout('spoon1copy', 'kitchen/spoon-wet', { x: -8.1, y: -25.1, scale: 0.27 });
export const cupStack = cutout('cupbunch', 'kitchen/blue-cup-stack', { x: -19.7, y: -24.1, scale: 0.34 });
export const glassGroup = cutout('glassbanch', 'kitchen/water-glass-group', { x: -40.5, y: -34.5, scale: 0.46 });
/**
 * The same picture as the glass on the counter, about twice as large.
 */
export const glassInPemmaHand = cutout('kachechaglasscopy', 'kitchen/water-glass', { x: -20.2, y: -32.3, scale: 0.27 });
export const plateStackInHands = cutout('dishescopy4', 'kitchen/plate-stack-in-both-hands', { x: -35.5, y: -40, scale: 0.5 });
export const wipingClothInHand = cutout('napkincopy2', 'cleaning/wiping-cloth-in-hand', { x: -38.3, y: -23.2, scale: 0.2 });

// Toys and tools
export const toyPotBack = cutout('bowlb', 'toys/toy-pot-back', { x: -40, y: -12.8, scale: 0.4 });
/**
 * Front and back of the pot are separate pictures at one scale, so that something can stand
 * between them. Resize both or neither.
 */
export const toyPotFront = cutout('bowlf', 'toys/toy-pot-front', { x: -49.6, y: -28.8, scale: 0.4 });
// Bowl down, as it stands in the pot
export const toySpoon = cutout('xbxcbvcmfm', 'toys/toy-spoon', { x: 36.5, y: 36.5, scale: 0.57, turn: 180 });
export const globeMap = cutout('cfghxfghxfg', 'toys/globe-map', { x: -61, y: -19, scale: 0.25 });
// As large as Pemma needs it for sweeping
export const broomHead = cutout('broomhairs', 'cleaning/broom-head', { x: -46.8, y: -53.4, scale: [0.52, 0.452] });
/**
 * Drawn out lengthwise by about half, 0.578 against 0.39, while the head is wider than it is tall
 * in scale. Each of the two needs its own pair of numbers.
 */
export const broomStick = cutout('broomstick', 'cleaning/broom-stick', { x: -8.6, y: -115.6, scale: [0.39, 0.578] });
export const dryingClothShadow = cutout('Symbol124', 'shadows/drying-cloth-shadow', { x: -21, y: -27, scale: 0.25 });
export const apronShadow = cutout('Symbol125', 'shadows/apron-shadow', { x: -31, y: -46, scale: 0.25 });
export const spongeShadow = cutout('Symbol155', 'shadows/sponge-shadow', { x: -42.5, y: -33, scale: 0.25 });

// The cat
export const catHead = cutout('catface', 'animals/cat/cat-head', { x: -58, y: -57, scale: 0.72 });
/**
 * Head, body, legs and eyebrow share the scale 0.72, and so do most of the mouths. A cat of
 * another size needs all of them changed together.
 */
export const catBody = cutout('catbodystand', 'animals/cat/cat-body', { x: -42, y: -24, scale: 0.72 });
export const catFrontLeg = cutout('catlegstand', 'animals/cat/cat-front-leg', { x: -14, y: -17, scale: 0.72 });
export const catBackLeg = cutout('catbackleg', 'animals/cat/cat-back-leg', { x: -19, y: -22, scale: 0.72 });
/**
 * Takes 0.182 where the body takes 0.72. To resize the cat, multiply each scale by the same
 * factor; do not set them all to one number.
 */
export const catTail = cutout('cattealstan', 'animals/cat/cat-tail-standing', { x: -12, y: -60, scale: 0.182 });
const catPupilShape = cutout('Symbol19', 'animals/cat/cat-pupil', { x: -6.8, y: -6.8, scale: 0.038 });
/**
 * A cutout can be made from another cutout as well as from a picture. This one adds no place of
 * its own, so size and middle come from `catPupilShape`.
 */
export const catPupil = cutout('catiball', catPupilShape);
export const catAngryEyebrow = cutout('Symbol25', 'animals/cat/cat-angry-eyebrow', { x: -11, y: -6, scale: 0.72 });
export const catBowlInPemmaHands = cutout('allobjectcopy', 'animals/cat/cat-bowl-with-leftovers', { x: -61.3, y: -29.4, scale: 0.5 });

// What the finger carries, held by its middle
export const carriedAppleBasket = cutout('applebasketcopy', 'carried/apple-basket-carried', { x: -22.8, y: -20.6, scale: 0.31 });
export const carriedApron = cutout('Aprondrag1', 'carried/apron-carried', { x: -26, y: -38.6, scale: 0.42 });
export const carriedBananaPeel = cutout('bananadrag1', 'food/banana-peel-picked-up', { x: -12, y: -20.5, scale: 0.27 });
/**
 * The jar with Pemma on it, made smaller: 51.3 × 0.25 / 0.484 = 26.5, so the middle stays where it
 * was.
 */
export const carriedCookieJar = cutout('cookisbotteldrag1copydva', 'food/cookie-jar-with-pemma', { x: -26.5, y: -24, scale: 0.25 });
export const carriedCupStack = cutout('cupbunch_p', 'carried/blue-cup-stack-carried', { x: -17.4, y: -21.3, scale: 0.3 });
export const carriedPlatePair = cutout('dishescopy', 'carried/plate-pair-carried', { x: -24.5, y: -12.6, scale: 0.36 });
/**
 * Shares scale and x with the plate pair. Only y differs, by 4, because the stack is 8 taller and
 * half of that lies above the middle.
 */
export const carriedPlateStack = cutout('dishescopy2', 'carried/plate-stack-carried', { x: -24.5, y: -16.6, scale: 0.36 });
/**
 * Placed by `reg`, a point in the picture itself, and not by x and y. The plate in Mom's hand at
 * the sink uses the same picture with the same point, [110, 98].
 */
export const carriedPlate = cutout('dishescopy5', 'kitchen/plate-on-edge', { scale: [0.4, 0.47], skew: [100, 165.9], reg: [110, 98] });
export const carriedGlassGroup = cutout('glassbanch_p', 'carried/water-glass-group-carried', { x: -22, y: -18.7, scale: 0.25 });
export const carriedIceCreamCup = cutout('icecreemdrag1copyxfg', 'carried/ice-cream-cup-carried', { x: -30.8, y: -41.1, scale: 0.27 });
export const carriedCup = cutout('kachechacup_p', 'kitchen/blue-cup', { x: -15, y: -16, scale: 0.23 });
/**
 * Has the same numbers as the glass on the counter, so it keeps its size when it is picked up.
 */
export const carriedGlass = cutout('kachechaglass_p', 'kitchen/water-glass', { x: -10.3, y: -15.8, scale: [0.136, 0.133] });
/**
 * Mirroring makes the picture run to the left of its origin, which is why x is positive here.
 */
export const carriedBroom = cutout('MC_cloth_broomdrag', 'carried/broom-carried', { x: 30, y: -101, scale: 0.5, mirrored: true });
export const carriedCatBowl = cutout('milkplat_p', 'carried/cat-bowl-carried', { x: -29.2, y: -17.2, scale: 0.39 });
export const carriedToyMixer = cutout('mixer_p', 'toys/toy-mixer', { x: -17, y: -22, scale: 0.19 });
export const carriedWipingCloth = cutout('sdgblgvgfi_drag_obj', 'cleaning/wiping-cloth-flat', { x: -33, y: -20, scale: 0.25 });
/**
 * The skews are exactly 180 degrees apart, which flips the spoon over as well as turning it; one
 * turn could not do that.
 */
export const carriedSpoon = cutout('spoon1_p', 'kitchen/spoon-slanted', { x: -5.8, y: -27.6, scale: 0.14, skew: [-42.7, 137.3] });
export const carriedSalad = cutout('yogurtbowldrag1', 'carried/salad-bowl-carried', { x: -50.4, y: -35.9, scale: 0.432 });
/**
 * Built on a finished cutout, so 0.78 and the turn come on top of what `iceCreamSpoon` already
 * has.
 */
export const carriedIceCreamSpoon = cutout('icespoonndrag1', iceCreamSpoon, { x: -0.5, y: -0.3, scale: 0.78, turn: 32.5 });

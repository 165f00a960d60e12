/** The small things that several levels and screens share: one picture each, with its middle, size and turn. */
import { cutout } from '../art/words.ts';
import type { Place } from '../stage/index.ts';

// Buttons, speech and the pointing hand
export const fullScreenFace = cutout('MC_FullScreen1', 'buttons/full-screen-button', { x: -31, y: -30.5, scale: 0.5 });
/**
 * A cutout's x and y say where the picture's top left corner lies, seen from the symbol's origin.
 * Divided by the scale they give the origin in picture pixels: 31.5 / 0.5 is 63 across, 30.2 / 0.5
 * is 60.4 down. The values nearly match those of `fullScreenFace`, so the two faces can be
 * exchanged in one spot.
 */
export const leaveFullScreenFace = cutout('MC_FullScreen2', 'buttons/leave-full-screen-button', { x: -31.5, y: -30.2, scale: 0.5 });
/**
 * A mirrored picture runs to the left from its x, which is why x is positive here while y is still
 * the top edge.
 */
export const speechBubble = cutout('textbox', 'hints/speech-bubble', { x: 147.2, y: -73.8, scale: [0.388, 0.361], mirrored: true });
/**
 * The tapping pointer turns this hand about the joint -30, 2, measured from this origin. Moving
 * the picture here without moving the joint would make the hand swing about a wrong point.
 */
export const tappingHand = cutout('mc_hand', 'effects/tapping-hand', { x: -42, y: -17, scale: 0.25 });
/**
 * Turns about its own joint, -6, -6.5, while the hand moves about another; that joint also depends
 * on the x and y given here.
 */
export const tappingFinger = cutout('mc_finger', 'effects/tapping-finger', { x: -15, y: -20, scale: 0.25 });
/**
 * The origin is 80 picture pixels in from the corner (20 / 0.25). It must stay in the ring's
 * middle: the pointer enlarges the ring about it from 0.576 to 1.04, and an origin off the middle
 * would let the ring drift away from the fingertip.
 */
export const tapRingPink = cutout('mc_wave_handcursor', 'effects/tap-ring-pink', { x: -20, y: -20, scale: 0.25 });
/**
 * Same corner and scale as the pink ring, so the two spread about one point.
 */
export const tapRingGold = cutout('mc_wave_2_handcursor', 'effects/tap-ring-gold', { x: -20, y: -20, scale: 0.25 });

// Shadows
export const floorShadow = cutout('shadow000', 'shadows/floor-shadow-oval', { x: -71.5, y: -7, scale: [0.202, 0.203] });
export const flatShadow = cutout('bbxcbxc', 'shadows/floor-shadow-flat', { x: -56.7, y: -20.8, scale: [0.219, 0.371], skew: [-0.7, 0.3] });
/**
 * The same picture as `flatShadow`, at about half its width (0.112 for 0.219) and less than a
 * third of its height.
 */
export const smallFlatShadow = cutout('xxxxxxc', 'shadows/floor-shadow-flat', { x: -28.9, y: -6.2, scale: [0.112, 0.111] });
/**
 * The two skews lie more than 90 degrees apart, so the picture is mirrored as well as slanted. It
 * runs leftwards from its corner, hence the positive x.
 */
export const largeShadow = cutout('rockershadow', 'shadows/floor-shadow-large', { x: 149.4, y: -138.3, scale: [0.562, 0.478], skew: [9.7, 161.1] });
/**
 * This shadow and the next three have no place of their own. The symbol that shows them sets
 * position, size and alpha, as `pemmaDress` does here, and must fit them to its own picture.
 */
export const pemmaDressShadow = cutout('Symbol130', 'shadows/pemma-dress-shadow');
export const greenDressShadow = cutout('Symbol133', 'shadows/green-dress-shadow');
export const socksShadow = cutout('Symbol136', 'shadows/pink-socks-shadow');
export const toyFishShadow = cutout('Symbol140', 'shadows/toy-fish-shadow');
export const wipingClothShadow = cutout('Symbol149', 'shadows/wiping-cloth-shadow', { x: -39.3, y: -20.8, scale: [0.298, 0.26] });

// Kitchen things
export const plate = cutout('dishesh', 'kitchen/plate-on-edge', { x: -50.4, y: -28.9, scale: 0.38 });
/** Makes the plate, which is drawn on edge, lie flat. */
export const laidFlat = (size: number, turn = 0): Place => ({
  scale: [1.95 * size, 2.29 * size],
  skew: [100 + turn, 165.9 + turn],
});
export const spoon = cutout('spoon1', 'kitchen/spoon-upright', { x: -5.9, y: -24.1, scale: [0.196, 0.198] });
/**
 * A skew of 180 and 0 turns the picture upside down without swapping left and right. It therefore
 * extends upwards from y, which is why y is positive.
 */
export const iceCreamSpoon = cutout('spoonnn', 'food/ice-cream-spoon-in-cup', { x: -17.2, y: 27.4, scale: [0.394, 0.391], skew: [180, 0] });
export const cookie = cutout('Cookies', 'food/cookie-flat', { x: -89.1, y: -38.5, scale: [0.329, 0.331] });
/**
 * The picture of `cookie` at about three quarters of its size, with the offsets reduced alike:
 * 66.5 / 0.245 and 89.1 / 0.329 both give about 271 pixels. The origin thus stays on the same
 * point of the cookie.
 */
export const carriedCookie = cutout('Cookies_p', 'food/cookie-flat', { x: -66.5, y: -28.8, scale: 0.245 });
export const candyInMomHand = cutout('cndycopy', 'food/candy-in-mom-hand', { x: -12.8, y: -12.8, scale: 0.2 });
export const wipingCloth = cutout('napkin', 'cleaning/wiping-cloth-crumpled', { x: -38.3, y: -23.2, scale: 0.2 });

// For cleaning
export const dustPatch = cutout('dust', 'cleaning/dust-patch', { x: -82.9, y: -70.1, scale: 0.5 });
/**
 * Picture, corner and scale are those of the duster in frame 0 of `hangingDuster`, so the two
 * coincide when put in the same place.
 */
export const featherDuster = cutout('duster', 'cleaning/duster-hanging', { x: -11.9, y: -39.5, scale: [0.199, 0.2] });
/**
 * The turn of 30 degrees is about the picture's corner and swings its lower end to the left. The
 * corner has to lie right of the origin to make up for that.
 */
export const carriedDuster = cutout('duster_p', 'carried/duster-carried', { x: 5.3, y: -48, scale: 0.22, turn: 30 });

// Bedroom furniture
export const bed = cutout('bed', 'bedroom/bed-with-mattress', { x: -523.3, y: -315.6 });
export const wardrobeKnob = cutout('Cpboardhandle', 'bedroom/wardrobe-knob', { x: -5, y: -5.5, scale: 0.25 });

// The rocking horse
export const horseHead = cutout('zdfdf', 'toys/rocking-horse-head', { x: -69.4, y: -73.7, scale: 0.445 });
export const horseHandle = cutout('xcvzxcvzxcv', 'toys/rocking-horse-handle', { x: -26.8, y: -15.1, scale: 0.372 });
export const horseBody = cutout('xdfgdfg', 'toys/rocking-horse-body', { x: -84.3, y: -61.9, scale: 0.58 });
export const horseRockers = cutout('xfgfgx', 'toys/rocking-horse-rockers', { x: -64.3, y: -41, scale: 0.268 });

// Laundry
export const whiteBasketFront = cutout('grinbF', 'clothes/white-basket-front', { x: -72.3, y: -45.2, scale: 0.4 });
/**
 * At the front's scale, but starting 6.8 higher: with both in one place, the back rises above the
 * front's edge.
 */
export const whiteBasketBack = cutout('grinbb', 'clothes/white-basket-back', { x: -69.4, y: -52, scale: 0.4 });
/**
 * Mirrored here and again in `laundryBasket`, so there it appears the way it was drawn, at 0.2 *
 * 2.268, or about 0.454. The same goes for the inside; the lining is not mirrored here and ends up
 * mirrored.
 */
export const laundryBasketFront = cutout('bxzcvzxzx', 'clothes/laundry-basket-front', { x: 52, y: -38, scale: 0.2, mirrored: true });
export const laundryBasketInside = cutout('xsvzvz', 'clothes/laundry-basket-inside', { x: 51.8, y: -31.2, scale: [0.196, 0.197], mirrored: true });
export const laundryBasketLining = cutout('zvbxzbxbx', 'clothes/laundry-basket-lining', { x: -41.4, y: -21.5, scale: [0.151, 0.15] });
export const pinkDress = cutout('frock', 'clothes/pink-dress', { x: -46.2, y: -44.4, scale: 0.3 });
/**
 * These skews lay the dress on its side and mirror it: what is down in the picture points to the
 * right, and what is right in it points down.
 */
export const whiteDress = cutout('frockcopy', 'clothes/white-dress', { x: -69.8, y: -29.2, scale: [0.277, 0.385], skew: [-102.7, 69.6] });
export const yellowShirt = cutout('xdbxcbcxb', 'clothes/yellow-shirt', { x: -59.4, y: -46.8, scale: 0.36 });
export const crumpledTowel = cutout('xcvxzvbzv', 'clothes/striped-towel-crumpled', { x: -45.4, y: -23, scale: 0.198 });
export const pinkDressFolded = cutout('pemmadresscopy', 'clothes/pink-dress-folded', { x: -33, y: -23, scale: [0.219, 0.227] });
export const towelFolded = cutout('ttowel', 'clothes/striped-towel-folded', { x: -29.9, y: -19.3, scale: 0.193 });

// Toys
export const toyBasketFront = cutout('basket2', 'toys/toy-basket-front', { x: -76.4, y: -3.9, scale: [0.294, 0.234] });
/**
 * Shares its left edge with the front but begins 23.7 higher, so that things placed between the
 * two seem to stand in the basket.
 */
export const toyBasketBack = cutout('basketpeace1', 'toys/toy-basket-back', { x: -76.4, y: -27.6, scale: 0.294 });
export const toyBall = cutout('ballcopy', 'toys/toy-ball', { x: -19.2, y: -19.2, scale: 0.16 });
/**
 * The corner values return as `reg` in the starry ball of `clothes-and-toys.ts`; change them
 * together.
 */
export const ballStar = cutout('stardesign', 'toys/toy-ball-star', { x: -6.4, y: -6.4, scale: 0.16 });
export const racingCar = cutout('fararicopy', 'toys/racing-car-whole', { x: -25.6, y: -15, scale: 0.2 });
export const racingCarHeld = cutout('fararicopy2', 'toys/racing-car-held', { x: -38.6, y: -19.6, scale: 0.2 });
export const toyCar = cutout('cartoycopy', 'toys/toy-car-in-basket', { x: -32, y: -25, scale: 0.25 });
export const toyCarHeld = cutout('cartoycopy2', 'toys/toy-car-held', { x: -32.7, y: -23, scale: 0.23 });
export const toyTortoise = cutout('totoies', 'toys/toy-tortoise', { x: -25.7, y: -29.2, scale: 0.157 });
export const toyTortoiseHeld = cutout('totoiescopy', 'toys/toy-tortoise-held', { x: -23.6, y: -27.6, scale: 0.157 });
export const toyEngine = cutout('engencopy', 'toys/toy-engine', { x: -19.4, y: -18.6, scale: 0.134 });

// The garden seen from the level card
export const leavesOverhead = cutout('treeleavess', 'garden/tree-leaves-overhead', { x: -263.3, y: -43, scale: [0.723, 0.716] });

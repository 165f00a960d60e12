/** The laundry: a basket full of it, with clothespins all along its rim, and the clothes one by one. */
import { picture } from '../../art/words.ts';
import { stop } from '../../game/scripts.ts';
import { socks } from '../../props/clothes-and-toys.ts';
import { largeShadow, laundryBasketFront, laundryBasketInside, laundryBasketLining } from '../../props/cutouts.ts';
import { frames, symbol, type Part } from '../../stage/index.ts';
import {
  clothespin,
  clothespin2,
  greenDressFolded,
  pinkDressFoldedInBasket,
  purpleDressFolded,
  stripedShirtInBasket,
} from './cutouts.ts';

/**
 * A garment's place in this list is its frame, and the labels in `garmentSymbol` count on it: the
 * pink dress is at 2 and so is `dirty71_m`. Reorder the list and the labels name the wrong
 * clothes. Each name is also part of two picture paths, `-in-mom-hand` and `-carried`, and `as
 * const` keeps the names exact enough for those paths to be built from them.
 */
const clothes = ['green-dress', 'striped-shirt', 'pink-dress', 'white-dress', 'purple-dress', 'pink-socks'] as const;

/** One per frame, labelled by Mom's wish for it. */
const garmentSymbol = (name: string, look: (garment: (typeof clothes)[number]) => Part) =>
  symbol(name, {
    frames: clothes.length,
    labels: { dirty21_m: 0, dirty11_m: 1, dirty71_m: 2, dirty31_m: 3, dirty61_m: 4, dirty41_m: 5 },
    layers: [frames(Object.fromEntries(clothes.map((garment, frame) => [frame, look(garment)])))],
    scripts: { 0: stop },
  });

/**
 * Five garments share one place and scale, and the socks have their own. The symbol stops at frame
 * 0, so it shows the green dress until it is sent to a label.
 */
export const garmentInMomHand = garmentSymbol('dress', (garment) =>
  picture(`clothes/${garment}-in-mom-hand`).at(
    garment === 'pink-socks' ? { x: -18, y: -1.1, scale: 0.267 } : { x: -36, y: -4.6, scale: 0.327 },
  ),
);
/**
 * Shares its labels and frames with `garmentInMomHand`, so one label picks the same garment on the
 * finger and in Mom's hand.
 */
export const carriedGarment = garmentSymbol('dress_p', (garment) =>
  picture(`carried/${garment}-carried`).at(
    garment === 'pink-socks' ? { x: -23, y: -28, scale: 0.3 } : { x: -33, y: -40, scale: 0.429 },
  ),
);

/**
 * One picture laid down twice with different tilts, -5 in front and 7 behind, makes the thicker
 * pile. The basket names the whole symbol `dirty31`, so both halves appear and vanish together.
 */
const whiteDressFolded = symbol('xcbcxbxczbx', {
  layers: [
    picture('clothes/white-dress-folded').at({ x: -39, y: -24, scale: [0.34, 0.3], turn: -5 }),
    picture('clothes/white-dress-folded').at({ x: -30, y: -31, scale: [0.34, 0.3], turn: 7 }),
  ],
});

/**
 * Pins 1 to 4 and 9 to 12 are made with this.
 */
const pin = <N extends string>(name: N, x: number, y: number) => clothespin.named(name).at({ x, y });
/**
 * The same for pins 5 to 8 and 13 to 17, which carry the alias's symbol name but look no
 * different. The names have to be unique across both helpers, as all these pins end up in one
 * basket.
 */
const pin2 = <N extends string>(name: N, x: number, y: number) => clothespin2.named(name).at({ x, y });

/** Everything goes to the drying rack, piece by piece, each with pins of its own. */
export const laundryBasket = symbol('basket2_1', {
  layers: [
    // On the near rim
    pin2('pin5', -18, -15),
    pin2('pin6', -27.5, -20.8),
    pin2('pin7', -37.6, -27.4),
    pin2('pin8', -46.5, -33.5),
    pin('pin1', 32.3, -17.9),
    pin('pin2', 23.2, -15.6),
    pin('pin3', 12.8, -13.7),
    pin('pin4', 2.8, -10.6),
    laundryBasketFront.at({ x: -3.5, y: -1.8 }),

    socks.named('dirty41').at({ x: -19.9, y: -18.2, scale: 0.6 }),
    socks.named('dirty51').at({ x: -14.5, y: -21.3, scale: 0.6 }),
    stripedShirtInBasket.named('dirty11').at({ x: 1.6, y: -18.5, reg: [0, 17.6] }),
    greenDressFolded.named('dirty21').at({ x: -21.1, y: -22.8 }),
    purpleDressFolded.named('dirty61').at({ x: -7.3, y: -15.8, scale: 0.729, mirrored: true }),
    pinkDressFoldedInBasket.named('dirty71').at({ x: -4.1, y: -10.7, scale: 0.729, mirrored: true }),
    whiteDressFolded.named('dirty31').at({ x: 4.3, y: -0.6, scale: 0.729, mirrored: true }),

    // On the far rim
    pin2('pin17', 37, -28.6),
    pin2('pin16', 27.5, -33.1),
    pin2('pin15', 18.4, -37.7),
    pin2('pin14', 9.1, -42.1),
    pin2('pin13', 0.3, -46.4),
    pin('pin12', -19.7, -48.5),
    pin('pin11', -28.5, -46.9),
    pin('pin10', -38.3, -44.8),
    pin('pin9', -48.5, -42.9),
    laundryBasketInside.at({ x: -5.7, y: -14.9 }),
    laundryBasketLining.at({ x: -3.3, y: 10.4, mirrored: true }),
    largeShadow.at({ y: 12.7, scale: [0.409, 0.443], skew: [-4.1, 20.9] }),
  ],
});

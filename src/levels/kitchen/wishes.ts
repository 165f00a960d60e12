/** What Pemma and Mom wish for in the kitchen, and the two bubbles in which it is seen. */
import { alias, picture } from '../../art/words.ts';
import { eyesDown } from '../../cast/mom/eyes.ts';
import { standing as mom } from '../../cast/mom/figure.ts';
import { momBodiceInHint } from '../../cast/mom/parts.ts';
import { lookingAhead } from '../../cast/pemma/eyes.ts';
import { standing as pemma } from '../../cast/pemma/figure.ts';
import { pemmaTorsoSeated } from '../../cast/pemma/parts.ts';
import { cookie, iceCreamSpoon, laidFlat } from '../../props/cutouts.ts';
import { cloud, inCloud, mirrored, portrait, thought, thoughtBubble, view, wishPictures, word } from '../../props/thoughts.ts';
import { frames, symbol, within, type ClipSymbol, type Part, type Place } from '../../stage/index.ts';
import { globePin } from './props.ts';
import {
  bananaSlice,
  bananaSliceShadow,
  broomHead,
  broomStick,
  kitchenChair,
  kiwiSlice,
  kiwiSliceLyingFlat,
  orangeSlice,
  redApple,
  strawberryHalf,
  strawberrySliceCutSide,
  strawberrySliceSkinSide,
  toyPotBack,
  toyPotFront,
} from './cutouts.ts';

// ---- Things

const spoon = () => thought('toys/toy-spoon', 0, 0, 56);
/**
 * The size goes through laidFlat, which sets the scale, so a plain 0 stands where the other things
 * give their measure.
 */
const plate = (x: number, y: number, size: number) => thought('kitchen/plate-on-edge', x, y, 0, laidFlat(size));
/**
 * mirrored takes a list, so even a single picture is wrapped in one.
 */
const cup = () => mirrored([thought('kitchen/blue-cup', 1, 0, 50)]);
/**
 * Flipped by the picture's own option and not by mirrored, which is meant for lists of parts.
 */
const dryingCloth = () => thought('carried/drying-cloth-carried', 0, 0, 52, { mirrored: true });
/**
 * Pump and body are two pictures that have to meet: the pump, listed first, lies over the body's
 * neck. Move or resize one and the bottle comes apart.
 */
const soapBottle = () =>
  mirrored([thought('cleaning/soap-bottle-pump', 3.1, -17.6, 23.9), thought('cleaning/soap-bottle-body', 0, 12.5, 30.7)]);
/**
 * The foam comes first and so lies on top of the sponge.
 */
const sponge = () => mirrored([thought('cleaning/sponge-foam', -0.6, -10.8, 55.7), thought('cleaning/sponge-dry', 0, 1.1, 65.3)]);
/**
 * The milk is passed in and lies over the bowl. In this way the leftovers of h_milk and the full
 * bowl of h_milk1 share one picture of the bowl.
 */
const bowl = (milk: Part) => [milk, thought('hints/cat-bowl-hint', 0, 3.4, 66)];

/** A slice of fruit, and one that throws a shadow on what lies below. */
const slice = (fruit: ClipSymbol, x: number, y: number, turn = 0) => fruit.at(inCloud(x, y, { turn }));
/**
 * Gives back two parts, the slice and beneath it the shadow, so callers must spread the result
 * into their list. The shadow lies 0.9 to the right and 1.7 down: a slice at 1.1, -5.7 has its
 * shadow at 2, -4. One shadow picture serves for each kind of fruit, and it does not turn with the
 * slice.
 */
const sliceWithShadow = (fruit: ClipSymbol, x: number, y: number, turn = 0) => [
  slice(fruit, x, y, turn),
  bananaSliceShadow.at(inCloud(x + 0.9, y + 1.7, { scale: 1.1 })),
];
/** An orange slice, tinted to pass for a lemon. */
const lemonSlice = (x: number, y: number, turn = 0) =>
  slice(orangeSlice, x, y, turn).tinted({ area: [-7, -5.5, 14, 11], adjust: { hue: 19 } });

/** Pemma never wishes for it in play. */
const fruitSalad = () => [
  thought('hints/salad-bowl-front-hint', 0, 12.5, 74.4),
  thought('hints/lettuce-leaf-small-hint', -19, -3, 27, { turn: 14 }),
  slice(bananaSlice, 21.6, -1.7),
  slice(kiwiSliceLyingFlat, -16.5, -2.8),
  slice(strawberrySliceCutSide, 25, -5.1),
  slice(strawberrySliceSkinSide, -4.5, -16.5),
  lemonSlice(8, -4.5),
  slice(strawberryHalf, 14.2, -4, 14),
  slice(kiwiSlice, -9.1, -4),
  lemonSlice(-28.4, -2.8, -34),
  ...sliceWithShadow(bananaSlice, 1.1, -5.7),
  ...sliceWithShadow(strawberrySliceSkinSide, -21, -6.2),
  ...sliceWithShadow(orangeSlice, 20.4, -7.4, 10),
  ...sliceWithShadow(kiwiSliceLyingFlat, 10.2, -10.8),
  ...sliceWithShadow(strawberrySliceCutSide, -1.1, -11.9),
  ...sliceWithShadow(bananaSlice, -11.4, -9.7),
  slice(kiwiSlice, 25.6, -13.6),
  lemonSlice(-25.6, -8, -30),
  slice(strawberrySliceSkinSide, 23.9, -9.1),
  slice(strawberrySliceCutSide, -1.1, -26.1),
  ...sliceWithShadow(kiwiSliceLyingFlat, 11.9, -23.3),
  ...sliceWithShadow(strawberryHalf, -14.2, -21.6, -16),
  ...sliceWithShadow(orangeSlice, 17.6, -15.9, 16),
  ...sliceWithShadow(bananaSlice, 5.7, -18.2),
  ...sliceWithShadow(kiwiSlice, -6.8, -19.3),
  ...sliceWithShadow(orangeSlice, -21, -14.2, -20),
  thought('hints/lettuce-leaf-large-hint', 1, -15, 80, { scale: [0.267, 0.31] }),
  thought('hints/salad-bowl-back-hint', 0, 0.6, 74.4),
];

/**
 * The offsets bring stem and apple round the symbol's own zero point, so the basket can place,
 * scale and turn it as one thing.
 */
const greenApple = symbol('apple', {
  layers: [
    picture('hints/apple-stem-hint').at({ x: -4.5, y: -12.6, scale: 0.157 }),
    picture('hints/green-apple-hint').at({ x: -9.6, y: -9.9, scale: 0.172 }),
  ],
});

/**
 * Order makes the depth: the front of the basket covers the lower row of apples, these cover the
 * higher ones, and the basket's back and its shadow come last. An apple added at the end of the
 * list would disappear behind the basket.
 */
const apples = () => [
  thought('hints/apple-basket-front-hint', 0, 13.1, 64.2),
  greenApple.at(inCloud(-22.2, -3.4, { scale: 0.86 })),
  redApple.at(inCloud(20.4, -5.1, { scale: 0.81, turn: 10 })),
  greenApple.at(inCloud(9.1, -4.5)),
  greenApple.at(inCloud(-9.7, -5.1)),
  redApple.at(inCloud(0.6, -18.2, { scale: 1.04 })),
  greenApple.at(inCloud(14.2, -13.1, { scale: 1.06 })),
  redApple.at(inCloud(-15.3, -13.1, { turn: -8 })),
  thought('hints/apple-basket-back-hint', 0, -6.2, 64.2),
  thought('hints/apple-basket-shadow-hint', 0, 32.4, 65.3),
];

/**
 * The three large cookies come first and lie over the small ones. Of the small ones every second
 * is flipped by a skew of [0, 180], so that one picture does not look the same each time: the one
 * at 0, 8 has index 1 and is flipped, its neighbours at index 0 and 2 are not. The as const keeps
 * each row a fixed group of three numbers, which the map takes apart.
 */
const cookies = () => [
  thought('hints/cookie-bitten-hint', 0, -15.9, 31.2),
  thought('hints/cookie-right-hint', 17.6, -11.9, 29.5),
  thought('hints/cookie-left-hint', -17, -11.4, 29.5),
  ...(
    [
      [-4, 2.8, -5],
      [0, 8, 0],
      [14.2, 13.1, 5],
      [-11.4, 13.6, -4],
      [0, 23.3, 0],
      [20.4, 19.9, 0],
      [-19.9, 19.3, 0],
    ] as const
  ).map(([x, y, turn], i) => cookie.at(inCloud(x, y, { scale: 0.24, turn, skew: i % 2 ? [0, 180] : [0, 0] }))),
];

/**
 * The area is measured from the spoon's own zero point and reaches 18 to each side and 28 up and
 * down. It must cover the whole spoon, or part of it would keep the old colour.
 */
const spoonInCup = (place: Place) =>
  iceCreamSpoon.at(place).tinted({ area: [-18, -28, 36, 56], adjust: { brightness: 57, hue: 3 } });

/** With a spoon for each of the two. */
const iceCream = () => [
  thought('food/ice-cream-cup-glass', 0, 14.5, 45),
  thought('food/ice-cream-cherry', -8.8, -20.3, 9),
  thought('food/ice-cream-scoop-pink', -9.1, -6.3, 24.6),
  thought('food/ice-cream-scoop-vanilla', 10.2, -5.6, 23.2),
  spoonInCup(inCloud(-15, -14, { scale: 0.65, mirrored: true })),
  spoonInCup(inCloud(15, -14, { scale: 0.65 })),
];

/**
 * Laid out unmirrored, while the bubble shows it mirrored: the mixer at 24 is seen on the left.
 * The pot's front lies over its back, and both over the stove they stand on.
 */
const stoveSet = () => [
  thought('toys/toy-mixer', 24, 8, 22),
  toyPotFront.at(inCloud(-14, -10, { scale: 0.5 })),
  toyPotBack.at(inCloud(-14, -18, { scale: 0.5 })),
  thought('toys/toy-stove', -14, 10, 46),
  thought('toys/toy-gas-bottle', 17, -8, 17),
];

// ---- Places, in a round cutout

const openFridge = symbol('msk5copy', { layers: [view('hints/open-fridge-hint')] });
/**
 * Wished for after placedSalad, while the open one belongs to h_fridge. Both are placed at the
 * middle of the cloud, so the two views have to be of the same size.
 */
const closeFridge = symbol('msk5copy2', { layers: [view('hints/close-fridge-hint')] });

/**
 * Frame 0 is the chair tipped by 5.7, frame 1 the chair standing straight.
 */
const chair = symbol('Mc_chaircopy', {
  frames: 2,
  layers: [frames({ 0: kitchenChair.at({ turn: -5.7 }), 1: kitchenChair.at({}) })],
});
/**
 * The frame is fixed at 0, so the wish shows the tipped chair. The chair is listed before the
 * background, or it would be hidden behind it.
 */
const chairToSet = symbol('msk5copy3', {
  layers: [chair.atFrame(0).at({ y: 2, scale: 0.3, mirrored: true }), view('hints/chair-background-hint')],
});

// ---- People: Pemma's and Mom's own faces, for when they are to be carried

const dress = symbol('Baby34Dresscopy', {
  layers: [
    picture('hints/pemma-bodice-hint').at({ x: -47, y: 12, scale: 0.33 }),
    picture('hints/pemma-skirt-hint').at({ x: -78, y: 94, scale: 0.33 }),
  ],
});

/**
 * The cutout is round just at the bottom. Its sides run straight up from -78 to -200, so her hair
 * is not cut, and the lower edge curves down to -78 + 122 = 44. Hands and the figure's own body
 * are left out, and the dress and seated torso stand in for them. The eyes are held on frame 0, so
 * the portrait keeps still.
 */
const pemmaFace = symbol('mskcopy7', {
  layers: [
    within(
      'M-150 -78V-200H150V-78A150 122 0 0 1 -150 -78Z',
      pemma({ eyes: { 0: lookingAhead.atFrame(0) } }, (parts) => [
        parts.head,
        parts.near.forearm,
        parts.near.upperArm,
        dress.at({}),
        pemmaTorsoSeated.at({}),
        parts.far.forearm,
        parts.far.upperArm,
      ]),
    ),
  ],
});
/**
 * Built from pemmaFace, so a change to the face shows in both. The portrait's sideways offset
 * changes its sign with it, from -2 to 2.
 */
const pemmaFaceMirrored = symbol('mskcopy', { layers: [pemmaFace.at({ mirrored: true })] });

/**
 * The cutout is a full oval, 67 wide and 61 high from its middle. The middle lies halfway between
 * -58 and 76, at 9, and at height -46. These are the very numbers portrait gets below, so if the
 * oval moves, they must move with it. Eyes and pose are fixed on a single frame, so nothing in the
 * portrait moves.
 */
const momFace = symbol('mommaskcopy6', {
  layers: [
    within(
      'M-58 -46A67 61 0 1 0 76 -46A67 61 0 1 0 -58 -46Z',
      mom({ eyes: eyesDown.atFrame(0), poses: { 0: {} } }, (parts) => [
        parts.head,
        parts.near.upperArm,
        momBodiceInHint.at({ x: -34.9, y: -19 }),
        parts.far.upperArm,
        parts.hair,
      ]),
    ),
  ],
});
/**
 * Mirroring takes the oval's middle from 9 to -9, which is why the portraits with this face are
 * given -9.
 */
const momFaceMirrored = symbol('mommaskcopy5', { layers: [momFace.at({ mirrored: true })] });
/**
 * A second name for the same picture. m_mom12 uses this one and m_mom11 the first, and both look
 * alike.
 */
const momFaceMirrored2 = alias('mommaskcopy2', momFaceMirrored);
/** No clip shows it. */
symbol('mommaskcopy', { layers: [momFace.at({ skew: [180, 0] })] });

// ---- Words

const cabinetDoor = () => [...word('cabinet', -3), ...word('door', 15)];
/**
 * word gives back a list for each line, so both are spread into one, with the lines at heights -3
 * and 15.
 */
const momKitchen = () => [...word('Mom', -3), ...word('kitchen', 15)];

// ---- The two clouds

const pemmaWishes = wishPictures(
  'Mc_hintbubble',
  41,
  [
    cloud(0.284, 387.4, -210.9).onFrames(0, 34),
    cloud(0.26, 393.3, -206.6).onFrames(35, 35),
    cloud(0.28, 388.4, -210.2).onFrames(36, 40),
  ],
  [
    [{ h_spoonH: 0, h_spoon: 1, h_spoon1: 2 }, spoon()],
    [
      { h_baby2: 3, h_baby31: 4, h_baby32: 5, h_baby33: 6, h_baby5: 8, h_baby6: 9, h_dropU: 39 },
      portrait(pemmaFace, 0.285, -2, -70),
    ],
    [{ h_baby4: 7, h_baby1: 10, h_baby7: 11, h_baby8: 12, h_dropU1: 40 }, portrait(pemmaFaceMirrored, 0.285, 2, -70)],
    [{ h_apron: 13 }, thought('hints/apron-hint', 0, 0.6, 42.6)],
    [{ h_cloth: 14 }, dryingCloth()],
    [{ h_dish1: 15, h_dish2: 16, h_dish3: 17 }, mirrored([plate(0, 0, 0.32)])],
    [{ h_cup: 18 }, cup()],
    [{ h_cup1: 19 }, mirrored([-24, 0, 24].map((x) => thought('kitchen/blue-cup', x, x ? -4 : 6, 30)))],
    [{ h_glass: 20 }, thought('kitchen/water-glass', 0, 0, 36)],
    [{ h_cookie1: 22 }, thought('food/cookie-flat', 0, 0, 70)],
    [{ h_milk: 23 }, bowl(thought('animals/cat/cat-bowl-milk-leftovers', 0, -4.5, 48, { scale: [0.158, 0.069] }))],
    [{ h_milk1: 24 }, bowl(thought('animals/cat/cat-bowl-milk-full', 0, -5.1, 58))],
    [
      { h_broom: 25 },
      [broomHead.at(inCloud(12, 13, { scale: 0.3, turn: -30 })), broomStick.at(inCloud(-9, -12, { scale: 0.23, turn: -30 }))],
    ],
    [{ h_banana: 26 }, thought('hints/banana-peel-hint', 0, 0.6, 71)],
    [{ h_chair: 27 }, chairToSet.at(inCloud(0, 0))],
    [{ h_salad: 28 }, fruitSalad()],
    [{ h_fridge: 29 }, openFridge.at(inCloud(0, 0))],
    [{ h_fridge1: 30 }, closeFridge.at(inCloud(0, 0))],
    [{ h_globe: 31 }, [globePin(inCloud(3, -13)), ...mirrored([thought('toys/globe-whole', 0, 0, 51)])]],
    [{ h_cookie: 32 }, cookies()],
    [{ h_pot: 33 }, thought('hints/toy-pot-hint', 0, -0.6, 67)],
    [{ h_iceSpoon: 35 }, iceCream()],
    [{ h_door1: 36, h_door2: 37 }, cabinetDoor()],
  ],
);

/**
 * The number after each name is the frame of the bubble on which that wish is shown, so it must
 * stay below 44 and belong to one name alone. Numbers count for this bubble only: h_cup is 3 here
 * and 18 in Pemma's. Names in one row share a picture but keep frames of their own, as do
 * m_iceSpoon and m_iceC, which look the same. Frames without a row, such as 7 and 8, show the
 * empty cloud.
 */
const momWishes = wishPictures(
  'Mc_hintbubblemom1',
  44,
  [cloud(0.285, 387, -210.7)],
  [
    [{ m_spoonB: 0, h_spoon: 1 }, spoon()],
    [{ m_cupB: 2, h_cup: 3 }, cup()],
    [{ m_soap: 4 }, soapBottle()],
    [{ m_scrub: 5 }, sponge()],
    [{ m_tapO: 6 }, mirrored([thought('kitchen/water-tap', 0, 0.6, 54)])],
    [{ h_dropU: 9 }, portrait(pemmaFace, 0.285, -2, -70)],
    [{ m_dish1: 13, m_dishB1: 14, m_dishB2: 15, h_dish1: 16, h_dish2: 17 }, plate(0, 0, 0.32)],
    [{ m_dish2: 19 }, [plate(-8, 6, 0.26), plate(9, -6, 0.26)]],
    [{ c_milk: 21 }, thought('animals/cat/cat-bowl-in-hand', 0, 0.6, 71)],
    [{ m_salad: 25 }, thought('food/salad-bowl-held', 0, 0, 76)],
    [{ m_apple: 26 }, apples()],
    [{ m_cookie: 30 }, cookies()],
    [{ m_toy: 31 }, mirrored(stoveSet())],
    [{ m_iceSpoon: 33 }, mirrored(iceCream())],
    [{ m_iceC: 34 }, mirrored(iceCream())],
    [{ m_door3: 35 }, cabinetDoor()],
    [{ m_door2: 36 }, cabinetDoor()],
    [{ m_mom11: 37 }, portrait(momFaceMirrored, 0.543, -9, -46)],
    [{ m_mom13: 39 }, portrait(momFace, 0.543, 9, -46)],
    [{ m_mom14: 40 }, portrait(momFace, 0.543, 9, -46)],
    [{ m_mom12: 41 }, portrait(momFaceMirrored2, 0.543, -9, -46)],
    [{ m_mom15: 42 }, momKitchen()],
    [{ m_cloth: 43 }, thought('cleaning/wiping-cloth-flat', 0, 0, 70)],
  ],
);

/**
 * Grows from 0.192 to 1.2, a little over six times, while it moves 392 to the left and 114.2 down.
 * Both ends are given because the small bubble has to begin near her and the full one has to end
 * clear of her.
 */
export const pemmaBubble = thoughtBubble('hintbubble1', 'actHintH', pemmaWishes, 9, {
  from: { x: -157.1, y: 99.1, scale: 0.192 },
  to: { x: -549.1, y: 213.3, scale: 1.2 },
});
/**
 * Gives the end place alone, without a from of its own. reg is the point within the bubble that
 * lands on x and y and stays put as it scales, so a change to reg moves the bubble even if x and y
 * stay the same.
 */
export const momBubble = thoughtBubble('hintbubble1mom', 'actHintM', momWishes, 9, {
  to: { x: -4.9, y: 16.8, scale: 1.14, reg: [460.2, -163.8] },
});

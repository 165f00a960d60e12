/** Food, toys and furniture: what is put away, carried about, swept up or sat on. */
import { picture } from '../../art/words.ts';
import { all, stopAsOne, stop, touchedAsOne } from '../../game/scripts.ts';
import { flatShadow, iceCreamSpoon, smallFlatShadow, wipingClothShadow } from '../../props/cutouts.ts';
import { touchArea } from '../../props/unseen.ts';
import { filled, frames, lined, show, symbol, within, type Place } from '../../stage/index.ts';
import { apronShadow, broomHead, broomStick, globeMap, kitchenChair, toyPotBack, toyPotFront, toySpoon } from './cutouts.ts';

// Food

export const saladBowl = symbol('yogurtbowl', {
  frames: 2,
  layers: [picture('food/salad-bowl').at({ x: -54.7, y: -37.6, scale: 0.5 }).onFrames(0, 0)],
  scripts: { 0: stopAsOne },
});

/**
 * The scene shows this as 'apple1', shrunk to 0.62. Besides touchedAsOne, its frame script sets
 * mouseEnabled to true on the clip, so entering frame 0 makes it touchable again even if something
 * had switched that off before.
 */
export const appleBasket = symbol('applebasket', {
  layers: [picture('food/apple-basket').at({ x: -38.6, y: -33, scale: 0.5 })],
  scripts: { 0: all(touchedAsOne, (clip) => (clip.mouseEnabled = true)) },
});

/** Frames: 0 with a spoon for Pemma and one for Mom, 1 Mom has taken hers, 2 both have, 3 eaten up. */
export const iceCream = symbol('icecreemcopy', {
  frames: 4,
  layers: [
    picture('food/ice-cream-cup-glass').at({ x: -17.3, y: -7.1, scale: 0.262 }).onFrames(0, 2),
    picture('food/ice-cream-scoop-pink').at({ x: -16.5, y: -15.5, scale: 0.197 }).onFrames(0, 2),
    picture('food/ice-cream-scoop-vanilla').at({ x: -1.1, y: -14.5, scale: 0.186 }).onFrames(0, 2),
    picture('food/ice-cream-cherry').at({ x: -10.3, y: -22.2, scale: 0.117 }).onFrames(0, 2),
    iceCreamSpoon.named('spoonH').at({ x: -16, y: -18, scale: 0.8, mirrored: true }).onFrames(0, 1),
    iceCreamSpoon.named('spoonM').at({ x: 16, y: -18, scale: 0.8 }).onFrames(0, 0),
    flatShadow.at({ x: 1, y: 23, scale: [0.4, 0.24] }).onFrames(0, 1),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * Both emptyCatBowl and catBowl call this, so one set of numbers places the bowl in each. It has
 * to come last in their lists: earlier layers lie in front, and placed first the bowl would cover
 * the milk. Without a frame range it stays visible on both frames of catBowl.
 */
const bowl = () => picture('animals/cat/cat-bowl').at({ x: -53.9, y: -31.6, scale: 0.465 });
/**
 * The picture is squeezed to 0.256 across and 0.108 down, so what is left lies as a flat puddle in
 * the bowl. No frame range is set here: catBowl limits it to its frame 1, while emptyCatBowl shows
 * it all the time, also in the basin, which uses that pair.
 */
export const milkLeftovers = () => picture('animals/cat/cat-bowl-milk-leftovers').at({ x: -39, y: -25, scale: [0.256, 0.108] });
/** The cat's bowl after the meal. */
export const emptyCatBowl = () => [milkLeftovers(), bowl()];

/** Frames: 0 full, 1 empty. */
export const catBowl = symbol('milkplat', {
  frames: 2,
  layers: [
    picture('animals/cat/cat-bowl-milk-full').at({ x: -46.5, y: -31.6, scale: 0.465 }).onFrames(0, 0),
    milkLeftovers().onFrames(1, 1),
    bowl(),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * A separate clip from cookieJar, which stays in the wall cupboard and has its own frame for the
 * empty mat. The scene has this one as 'cookie2' near the table, so a change to one jar's look or
 * script doesn't reach the other.
 */
export const openCookieJar = symbol('cookisbottel', {
  layers: [picture('food/cookie-jar-open').at({ x: -32.8, y: -24, scale: 0.25 })],
  scripts: { 0: stopAsOne },
});

/**
 * The single layer has no frame range, so both frames look the same; going from 0 to 1 changes
 * nothing that can be seen. It is placed by kitchenRoom, so the card before the level shows it as
 * well.
 */
export const bananaPeelOnFloor = symbol('banana', {
  frames: 2,
  layers: [picture('food/banana-peel-on-floor').at({ x: -31, y: -18, scale: 0.25 })],
  scripts: { 0: stopAsOne },
});

// Pemma's toy kitchen

export const toySpoonOnTable = symbol('xbxcbvcmfmcopy', {
  layers: [
    touchArea(-26, -26, 52, 52),
    picture('toys/toy-spoon').at({ x: -19.8, y: -19.8, scale: 0.31 }),
    picture('shadows/toy-spoon-shadow').at({ x: -18.3, y: -17, scale: 0.31 }),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * Measured from the pot's own origin, where toyPotFront sits. It is exported so that another
 * drawing of the pot can stand the spoon at the same spot; a change here shifts the spoon wherever
 * the constant is used, in toyPot on frame 1 only.
 */
export const spoonInToyPot = { x: -21, y: -12, scale: 0.95 } as const;
/**
 * The back of the pot sits 16 higher than the front and is listed after the spoon, so the spoon
 * stands between the two halves. toysPutAway doesn't use this constant but keeps the same gap in
 * its own numbers: 16 times 0.464 is about 7.4, and there the back is at -11.5 against -4 for the
 * front. Change both together.
 */
export const backOfToyPot = { x: 0, y: -16 } as const;
/** Frame 1: with a spoon standing in it. */
export const toyPot = symbol('Symbol73', {
  frames: 2,
  layers: [toyPotFront.at({}), toySpoon.at(spoonInToyPot).onFrames(1, 1), toyPotBack.at(backOfToyPot)],
  scripts: { 0: stopAsOne },
});

/**
 * It has no frame script, unlike the pot and the gas bottle beside it, so neither stopAsOne nor
 * touchedAsOne is applied. The scene lists the pot before it, which keeps the pot in front of the
 * stove.
 */
export const toyStove = symbol('shegdi', {
  layers: [
    picture('toys/toy-stove').at({ x: -47.8, y: -30.3, scale: 0.4 }),
    picture('shadows/toy-stove-shadow').at({ x: -49.4, y: 14, scale: 0.417 }),
  ],
});

/**
 * The shadow starts at the same x as the bottle, -25.5, and lies at its foot, so the two must be
 * moved together. toysPutAway draws the small bottle from another picture, so a change here isn't
 * seen there.
 */
export const toyGasBottle = symbol('silender', {
  layers: [
    picture('toys/toy-gas-bottle').at({ x: -25.5, y: -43.9, scale: 0.4 }),
    picture('shadows/floor-shadow-flat').at({ x: -25.5, y: 33.5, scale: 0.106 }),
  ],
  scripts: { 0: stopAsOne },
});

/** The level shows it mirrored. */
export const toyMixer = symbol('mixer_1', {
  layers: [
    picture('toys/toy-mixer').at({ x: 23.3, y: -26.2, scale: 0.239, mirrored: true }),
    picture('shadows/mixer-and-chair-shadow').at({ x: -19.4, y: 23.5, scale: [0.096, 0.058] }),
  ],
  scripts: { 0: stopAsOne },
});

/** All of it put away, small, beside the dry rack. */
export const toysPutAway = symbol('toyscopy', {
  frames: 2,
  layers: [
    [
      picture('toys/toy-mixer').at({ x: 37.5, y: -19, scale: 0.119, mirrored: true }),
      picture('shadows/mixer-and-chair-shadow').at({ x: 13.5, y: 4, scale: [0.06, 0.035] }),
      picture('toys/toy-gas-bottle-put-away').at({ x: 8, y: -28, scale: 0.278 }),
      toyPotFront.at({ x: -4.5, y: -4, scale: 0.464, mirrored: true }),
      toySpoon.at({ x: 5, y: -12.5, scale: 0.464, mirrored: true }),
      toyPotBack.at({ x: -5, y: -11.5, scale: 0.464, mirrored: true }),
      picture('toys/toy-stove').at({ x: -27.5, y: -10, scale: 0.188 }),
      picture('shadows/toy-stove-shadow').at({ x: -29, y: 12, scale: 0.21 }),
    ].map((part) => part.onFrames(0, 0)),
  ],
  scripts: { 0: stop },
});

// The globes

/** The map slides once across the ball and starts over. */
const turningGlobe = symbol('glob', {
  frames: 22,
  layers: [
    within('M-18.8 0A18.8 18.8 0 1 0 18.8 0A18.8 18.8 0 1 0 -18.8 0Z', [
      picture('toys/globe-shine').at({ x: -15.5, y: -16, scale: 0.25 }),
      picture('toys/globe-shading').at({ x: -19, y: -19, scale: 0.25 }),
      globeMap.at({ x: 40.6 }).to(21, { x: -40.4 }),
    ]),
    picture('toys/globe-blue-ball').at({ x: -19, y: -19, scale: 0.25 }),
  ],
});

/** A red pin marks where Pemma lives. */
const pin = filled('M-2.6 0A2.6 2.6 0 1 0 2.6 0A2.6 2.6 0 1 0 -2.6 0Z', {
  radial: [-0.8, -0.8, 0, 0, 0, 2.6],
  stops: [
    [0, '#FFB3A1'],
    [1, '#D93A2B'],
  ],
});
/**
 * The circle is drawn around its own origin, so the place given is the centre of the pin, not a
 * corner. At x -8, y -33, as in globe, the radius of 2.6 makes it reach from -10.6 to -5.4 across
 * and from -35.6 to -30.4 down.
 */
export const globePin = (place: Place) => show(pin).at(place);

/**
 * Every part is limited to frame 0, so frame 1 is empty: sending the clip there makes the globe
 * disappear while the clip itself keeps its place and name. A part added outside the mapped list
 * would stay visible on frame 1.
 */
export const globe = symbol('zxzvvz', {
  frames: 2,
  layers: [
    [
      picture('toys/globe-whole').at({ x: -30, y: -38.5, scale: 0.22 }),
      globePin({ x: -8, y: -33 }),
      smallFlatShadow.at({ x: 2, y: 36 }),
    ].map((part) => part.onFrames(0, 0)),
  ],
  scripts: { 0: stopAsOne },
});

/** The globe as it looks in Pemma's clip, in which she turns it. */
export const globeInTurn = symbol('globe', {
  frames: 22,
  layers: [
    picture('toys/globe-stand').at({ x: -23.5, y: -24, scale: [0.145, 0.142] }),
    picture('toys/globe-golden-ball').at({ x: -1.5, y: -22.5, scale: [0.021, 0.02] }),
    turningGlobe.inStep(),
    smallFlatShadow.at({ y: 34, scale: [0.663, 0.706] }),
  ],
});

/**
 * This reuses globeInTurn, mirrored, instead of a second drawing, so changes to the stand, the
 * ball or the map show up here too, with left and right swapped. The layer covers frame 0 only,
 * which leaves frame 1 empty, as in globe.
 */
export const globeOnStand = symbol('Symbol72', {
  frames: 2,
  layers: [globeInTurn.inStep().at({ mirrored: true }).onFrames(0, 0)],
  scripts: { 0: stopAsOne },
});

// Furniture, and what belongs on hooks

export const smallTable = symbol('table2', {
  layers: [
    picture('kitchen/small-round-table').at({ x: -6.5, y: -7, scale: 0.522 }),
    flatShadow.at({ x: 59.3, y: 132.5, scale: [1.2, 0.57] }),
  ],
});

/** Frames: 0 tipped, 1 upright. */
export const chair = symbol('Mc_chair', {
  frames: 2,
  layers: [frames({ 0: kitchenChair.at({ turn: -5.7 }), 1: kitchenChair.at({}) })],
  scripts: { 0: stopAsOne },
});

/** What shows of the bin's inside once its lid is up. */
const binOpening = 'M-39 -62.8A40 9 0 1 0 41 -62.8A40 9 0 1 0 -39 -62.8Z';
/** Frames: 0 closed, 1 with its lid swung up. */
export const dustbin = symbol('dusbin', {
  frames: 2,
  layers: [
    frames({
      0: picture('cleaning/kitchen-dustbin-lid').at({ x: -49.2, y: -93.5, scale: 0.38 }),
      1: [
        show(lined(binOpening, '#B7C4F8', 2.4)),
        show(
          filled(binOpening, {
            linear: [0, -72, 0, -54],
            stops: [
              [0, '#3D4A94'],
              [1, '#6676CC'],
            ],
          }),
        ),
      ],
    }),
    picture('cleaning/kitchen-dustbin-body').at({ x: -44.6, y: -69.6, scale: 0.38 }),
    picture('cleaning/kitchen-dustbin-lid')
      .at({ x: 2, y: -152, scale: 0.38, skew: [67.5, 62.8] })
      .onFrames(1, 1),
  ],
  scripts: { 0: stopAsOne },
});

/** The level shows it mirrored. */
export const wipingClothOnTable = symbol('napkincopy2dvdb', {
  layers: [
    picture('cleaning/wiping-cloth-flat').at({ x: 33, y: -20, scale: 0.25, mirrored: true }),
    wipingClothShadow.at({ x: -1, y: 2.5, scale: 0.84, alpha: 0.3, mirrored: true }),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * The unseen touch area is centred on the origin and much wider than the stick, so a finger
 * needn't hit the stick exactly. It shrinks with the clip: at the room's scale of 0.62, its 96 by
 * 340 becomes about 60 by 211. If head or stick are moved, the area has to follow by hand.
 */
export const broom = symbol('MC_cloth_broom', {
  layers: [
    touchArea(-48, -170, 96, 340),
    broomHead.at({ x: 2, y: 98, scale: [0.9, 1] }),
    broomStick.at({ y: -55 }),
    picture('shadows/floor-shadow-oval').at({ x: -40, y: 140, scale: [0.114, 0.12] }),
  ],
  scripts: { 0: touchedAsOne },
});

/**
 * Neither layer has a frame range, so both frames show the same hanging apron. The shadow comes
 * second to lie behind the cloth, and its small offset of 2 and 1.5 lets a faint edge of it show
 * to the right and below.
 */
export const apron = symbol('Apron', {
  frames: 2,
  layers: [
    picture('clothes/apron-on-hook').at({ x: -26, y: -38.6, scale: 0.21 }),
    apronShadow.at({ x: 2, y: 1.5, scale: 0.84, alpha: 0.512 }),
  ],
  scripts: { 0: stopAsOne },
});

/** Leaves: scattered under the tree, raked together, in the basket, and spilt on the lawn. */
import { picture, type Plain } from '../../art/words.ts';
import { stopAsOne } from '../../game/scripts.ts';
import { floorShadow } from '../../props/cutouts.ts';
import { touchArea } from '../../props/unseen.ts';
import { frames, group, placeWithin, relativeTo, symbol, type Part, type Place } from '../../stage/index.ts';
import { greenLeaf, leavesBasketBack, leavesBasketFront, orangeLeaf, yellowLeaf } from './cutouts.ts';
import { leavesBasketPlace, spiltLeavesPlace } from './places.ts';
import { setParts, shown } from './words.ts';

/** Frames: 0 as they fell, 1 raked together. */
export const leavesUnderTree = symbol('leaves', {
  frames: 2,
  layers: [
    frames({
      0: picture('garden/leaves-scattered').at({ x: -134, y: -42, scale: 0.5 }),
      1: picture('garden/leaves-raked').at({ x: -158, y: -66, scale: 0.5 }),
    }),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * The tipping basket and the spilt leaves below both use this picture, so the lawn looks the same
 * when one takes over from the other.
 */
const tippedOut = () => picture('garden/leaves-tipped-out').at({ x: -146, y: -56, scale: 0.5 });
export const spiltLeaves = symbol('leavesfall', { layers: [touchArea(-150, -52, 300, 96), tippedOut()] });

/**
 * One leaf as a row of numbers, read by position. Two nearly equal skew angles amount to a turn,
 * and the further they differ the more the leaf slants. Without a tint the drawing keeps its own
 * colours.
 */
type Leaf = readonly [
  kind: Plain,
  x: number,
  y: number,
  scale: readonly [number, number],
  skew: readonly [number, number],
  tint?: readonly [factor: number, red: number, green: number, blue: number],
];

/**
 * Turns a row into a part at its resting place. The raked, heaped, tipped and emptied leaves start
 * from here and add their own movement.
 */
const leafPart = ([kind, x, y, scale, skew, tint]: Leaf): Part => {
  const part: Part = kind.at({ x, y, scale, skew });
  if (!tint) return part;
  const [factor, red, green, blue] = tint;
  // Three multipliers and the one for alpha come first, then the four amounts to add. With
  // `reddish`, a red value of 200 becomes 0.48 * 200 + 132.6 = 228.6, while a green one of 200
  // drops to 113.16. The 1 and the 0 leave alpha as it is.
  return part.tinted({ area: [-106, -73, 214, 146], transform: [factor, factor, factor, 1, red, green, blue, 0] });
};

const reddish = [0.48, 132.6, 17.16, 32.76] as const;
const greenish = [0.78, 0, 56.1, 0] as const;
/** Tints a yellow leaf as if it had not quite turned yet. */
const unripe = [0.62, 8, 102, 20] as const;

/** The same leaves as under the tree, one by one. */
const scattered: readonly Leaf[] = [
  [greenLeaf, -39.9, 24.7, [0.28, 0.174], [178.4, 179.4], greenish],
  [yellowLeaf, 41.2, 23.1, [0.196, 0.289], [-100.7, -116.2]],
  [orangeLeaf, -4, 22.8, [0.321, 0.246], [-140.6, -162.5], reddish],
  [yellowLeaf, 87.9, 16, [0.179, 0.286], [-87.5, -83.6]],
  [orangeLeaf, -33.1, 15.5, [0.222, 0.321], [-102.1, -119], reddish],
  [orangeLeaf, -69, 15.2, [0.201, 0.283], [-103.4, -121.8], reddish],
  [greenLeaf, 48.4, 13.8, [0.253, 0.22], [-130.5, -155.8], greenish],
  [greenLeaf, 12.9, 13, [0.308, 0.209], [-26.2, -10.7], [0.91, 0, 22.95, 0]],
  [yellowLeaf, -100, 8.9, [0.241, 0.307], [-109, -131.8]],
  [yellowLeaf, 80.6, 6, [0.267, 0.166], [3.2, 1.2]],
  [yellowLeaf, -26, 5.5, [0.217, 0.341], [-84.4, -75.7]],
  [yellowLeaf, 19.7, 4.6, [0.156, 0.25], [92.5, 96.4]],
  [yellowLeaf, -64.3, 2.4, [0.22, 0.335], [81.9, 69.6]],
  [yellowLeaf, 53.4, 1.7, [0.341, 0.213], [-172, -176.9]],
  [yellowLeaf, -38.6, -3.9, [0.313, 0.265], [-47.4, -22.7]],
  [yellowLeaf, 18.9, -5.7, [0.284, 0.22], [40.6, 18.2]],
  [yellowLeaf, -83.8, -4.3, [0.257, 0.227], [-129.4, -155]],
  [orangeLeaf, 87.4, -6.5, [0.285, 0.176], [0, 0], reddish],
  [orangeLeaf, 55.8, -7.7, [0.289, 0.215], [-143.1, -163.9], reddish],
  [yellowLeaf, -1.7, -11.9, [0.186, 0.253], [105.4, 125.7]],
  [yellowLeaf, -44.2, -13, [0.222, 0.193], [49.5, 24.2]],
  [orangeLeaf, 26.7, -17.4, [0.244, 0.166], [153.8, 169.3], reddish],
  [yellowLeaf, -27.3, -20, [0.221, 0.239], [-117.5, -143.5]],
];

/** One stroke of a rake sweeps them to the left. Those on the right set off first. */
export const leavesUnderRake = symbol('leavescopy5', {
  frames: 40,
  layers: scattered.map((leaf) => {
    const [, x, y] = leaf;
    const part = leafPart(leaf);
    // Share 0 is where the leaf lay, share 1 is x / 4 - 70 and 0.6 * y. A leaf at 87.9, 16 ends at
    // about -48, 9.6, while the one at x -100 moves slightly right, to -95. The row shrinks to a
    // quarter of its width.
    const swept = (share: number): Place => ({ x: x + (0.25 * x - 70 - x) * share, y: y + (0.6 * y - y) * share });
    // Leaves right of 18 move from the start, those between -4 and 18 wait until frame 10, and the
    // rest until 24. A leaf at exactly -4 belongs to the last group. They arrive together on 39,
    // the last frame.
    if (x > 18) return part.to(10, swept(0.3)).to(24, swept(0.7)).to(39, swept(1));
    return (x > -4 ? part.stayUntil(10).to(24, swept(0.5)) : part.stayUntil(24)).to(39, swept(1));
  }),
});

// The leaves basket

/** From the top layer down, and where each leaf falls when the basket is tipped over. Those without a place only settle. */
const heaped: readonly (readonly [leaf: Leaf, falls?: readonly [x: number, y: number]])[] = [
  [
    [orangeLeaf, 30, -19.6, [0.234, 0.272], [-88.3, -87.7], reddish],
    [47, 22],
  ],
  [
    [yellowLeaf, 20.9, -18.7, [0.304, 0.266], [-162.7, -167]],
    [31, 31],
  ],
  [
    [orangeLeaf, 7.3, -24.2, [0.3, 0.271], [-27.4, -21]],
    [13, 34.3],
  ],
  [
    [yellowLeaf, -1.3, -23.6, [0.269, 0.302], [-107.4, -112.9], unripe],
    [-6, 29],
  ],
  [
    [yellowLeaf, -11.5, -20.9, [0.248, 0.265], [-118.3, -126]],
    [-24, 33],
  ],
  [[orangeLeaf, -19.3, -22.6, [0.287, 0.285], [131.7, 140.3], reddish]],
  [
    [yellowLeaf, -34.5, -20.8, [0.28, 0.324], [-83.1, -80.7]],
    [-45, 15.9],
  ],
  [[yellowLeaf, 26.7, -29.5, [0.277, 0.262], [38.1, 30.1], unripe]],
  [[orangeLeaf, 16.5, -35.6, [0.284, 0.329], [84, 81.9]]],
  [[yellowLeaf, 5, -35.9, [0.28, 0.313], [71.7, 65.9]]],
  [[yellowLeaf, -4.2, -33.7, [0.279, 0.297], [119.2, 127.1]]],
  [[greenLeaf, -15.7, -31.1, [0.278, 0.31], [109.2, 115.2], greenish]],
  [[orangeLeaf, -27.3, -31.1, [0.305, 0.271], [21.8, 16.5]]],
  [[yellowLeaf, 16.6, -39.8, [0.306, 0.308], [-50.3, -41.7]]],
  [[yellowLeaf, 6.1, -42.2, [0.277, 0.3], [-64.5, -57.2]]],
  [[orangeLeaf, -0.6, -45.6, [0.326, 0.287], [-161.6, -166.1], reddish]],
  [[yellowLeaf, -8.5, -46.4, [0.295, 0.254], [3.5, 2.6]]],
  [[yellowLeaf, -20.9, -37.7, [0.255, 0.271], [-60.8, -52.9], unripe]],
];

/**
 * The basket's states share these places, so that it stays put when one state replaces another.
 */
const front = () => leavesBasketFront.at({ x: -1.1, y: 8.2 });
const back = () => leavesBasketBack.at({ x: -1.1, y: -18.3 });
const shadow = () => floorShadow.at({ x: 6.7, y: 21.9, scale: [0.665, 0.827] });

export const emptyBasket = symbol('basketmt', { layers: [front(), back(), shadow()] });

/**
 * The leaves lie between front and back, so the front covers the lower ones. `heaped` is already
 * in layer order and must stay so.
 */
const fullBasket = symbol('Symbol152', {
  layers: [front(), shadow(), ...heaped.map(([leaf]) => leafPart(leaf)), back()],
});

/**
 * Also needed when the tipped leaves' landing place is worked out: that clip is itself shifted by
 * this much.
 */
const basketOffset = { x: -0.3, y: 0.8 };

const leftInBasket = () => picture('garden/leaves-left-in-basket').at({ x: -48.9, y: -32.3, scale: 0.278 });

/**
 * Up to frame 7 the front covers the leaves. From 8 it lies beneath them, so they come out over
 * the rim. Frame 21 shows the leaves on the lawn and switches the basket to `pick`, so the last
 * poses here have to match both.
 */
const tippedBasket = symbol('basketleavesfall', {
  frames: 22,
  layers: [
    // They spread over the lawn to where the scene shows them then
    group({ layers: [tippedOut()] })
      .at({ x: 0, y: -6, scale: [0.3, 0.4] })
      .stayUntil(8)
      .to(21, relativeTo(placeWithin(leavesBasketPlace, basketOffset), spiltLeavesPlace))
      .onFrames(8),
    front().onFrames(0, 7),
    ...heaped.map(([leaf, falls]) => {
      const [, x, y] = leaf;
      const part = leafPart(leaf);
      // These hop up by 5, then sink and fade while the picture of the remaining leaves takes
      // their place. From y -35.6 they pass -40.6 and -30.9 and vanish at -18.2.
      if (!falls)
        return part
          .to(8, { y: y - 5 })
          .to(15, { y: 0.7 * y - 6 })
          .to(21, { y: 0.4 * y - 4, alpha: 0 });
      const [left, down] = falls;
      // Up and halfway across, then straight down from above the landing place. The first leaf
      // goes from 30, -19.6 through 38.5, -27.6 and 47, 1.2 to 47, 22.
      return part
        .to(8, { x: (x + left) / 2, y: y - 8 })
        .to(15, { x: left, y: (y + down) / 2 })
        .to(21, { x: left, y: down });
    }),
    leftInBasket().at({ alpha: 0 }).stayUntil(8).to(15, { alpha: 1 }).onFrames(8),
    front().onFrames(8),
    back(),
    shadow(),
  ],
  scripts: { 21: () => setParts({ leaves2: shown, leaves_basket: 'pick' }) },
});

/**
 * The remaining leaves lie above the front, as they do at the end of the tipping.
 */
const basketWithAFewLeaves = symbol('basketleavespick', {
  layers: [leftInBasket(), front(), back(), shadow()],
});

// Emptied into the dustbin, it is turned to the left

/** They flutter between two poses. */
const fallingLeaves = symbol('dfgdfgfg', {
  frames: 4,
  layers: heaped.slice(0, 12).map(([leaf], i) => {
    // Four columns and three rows around the middle replace the places in the heap. Leaf 6 is in
    // column 2, row 1, and so at 6, 0.
    const [x, y] = [12 * (i % 4) - 18, 10 * Math.floor(i / 4) - 10];
    // The second pose shifts and turns by remainders of the index, so that neighbours differ: leaf
    // 6 jumps to 3, -2 and turns by -30. The last leaf shows only in the second pose.
    return leafPart(leaf)
      .at({ x, y })
      .cut(2, { x: x + (i % 3) * 3 - 3, y: y + (i % 2) * 5 - 2, turn: 30 * (i % 3) - 30 })
      .onFrames(i < 11 ? 0 : 2);
  }),
});

/**
 * The heap slides left inside the basket while the fluttering leaves, over the front from frame 6,
 * shrink away towards the dustbin. On frame 29 just the basket is left.
 */
export const basketBeingEmptied = symbol('basketleavedrop', {
  frames: 30,
  layers: [
    fallingLeaves
      .inStep()
      .at({ x: -12, y: -28, scale: 0.7 })
      .stayUntil(6)
      .to(9, { x: -26, y: -29, scale: 0.8 })
      .stayUntil(23)
      .to(28, { x: -49, y: -10, scale: 0.2 })
      .onFrames(6, 28),
    front(),
    ...heaped.map(([leaf], i) => {
      const [, x, y] = leaf;
      // By frame 23 the heap has shrunk to a third of its spread around -22, -16. The first leaf
      // goes from 30, -19.6 to about -12, -22.5.
      const sliding = leafPart(leaf)
        .to(6, { x: x - 4, y })
        .to(23, { x: x / 3 - 22, y: y / 3 - 16 });
      // The top four follow the fluttering leaves to the same vanishing point and are gone after
      // 28. The others disappear after 23, once the heap is drawn together.
      return i < 4 ? sliding.to(28, { x: -49, y: -10, scale: 0.05 }).onFrames(0, 28) : sliding.onFrames(0, 23);
    }),
    back(),
  ],
});

/**
 * The frames are states chosen by label, not an animation. `tippedBasket` asks for `pick` by name
 * when it ends, so that label cannot be renamed here alone.
 */
export const leavesBasket = symbol('basket', {
  frames: 4,
  labels: { empty: 0, with_leaves: 1, fall: 2, pick: 3 },
  layers: [
    frames({
      0: emptyBasket.at(basketOffset),
      1: fullBasket.at(basketOffset),
      2: tippedBasket.at(basketOffset),
      3: basketWithAFewLeaves.inStep().at(basketOffset),
    }),
  ],
  scripts: { 0: stopAsOne },
});

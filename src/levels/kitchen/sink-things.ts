/** The sink corner and the wall cupboards: the tap and its water, the dishes, what cleans them, and where they are kept. */
import { picture } from '../../art/words.ts';
import { all, stop, stopAsOne, touchedAsOne, untouchable } from '../../game/scripts.ts';
import { flatShadow, laidFlat, plate, smallFlatShadow, spoon } from '../../props/cutouts.ts';
import { touchArea } from '../../props/unseen.ts';
import { filled, frames, show, symbol, within, type Part, type Place } from '../../stage/index.ts';
import { emptyCatBowl } from './props.ts';
import { blueCup, dryingClothShadow, sinkWater, spongeShadow, waterTap } from './cutouts.ts';

// The tap

const trickle = symbol('pipewaterani', {
  frames: 4,
  layers: [
    picture('kitchen/tap-trickle-first').onFrames(0, 0).onFrames(2, 3),
    picture('kitchen/tap-trickle-second').onFrames(1, 1),
  ],
});

const stream = symbol('water_fall', {
  frames: 6,
  layers: [
    picture('kitchen/tap-stream-first').onFrames(0, 1),
    picture('kitchen/tap-stream-second').onFrames(2, 3),
    picture('kitchen/tap-stream-third').onFrames(4, 5),
  ],
});

const fromSpout = () => trickle.at({ x: -23.3, y: -2.3, scale: 0.25 });

const tapTrickling = symbol('pipe2', { layers: [waterTap.at({}), fromSpout().at({ scale: [0.25, 0.2] })] });

const tapRunning = symbol('pipe3', {
  layers: [
    waterTap.at({}),
    fromSpout(),
    within('M-34 -4H-6V47Q-20 53 -34 47Z', [stream.at({ x: -8.3, y: -2.3, scale: 0.25, mirrored: true })]),
  ],
});

/** Frames: 0 off, 1 a trickle, 2 running. */
export const tap = symbol('pipe', {
  frames: 3,
  layers: [touchArea(-36, -46, 72, 90), frames({ 0: waterTap.at({}), 1: tapTrickling.at({}), 2: tapRunning.at({}) })],
  scripts: { 0: stopAsOne },
});

// The basin. The room turns it by -3 degrees. Its pictures are drawn with that turn, so here they are turned back.

/** The water rises and falls a little, in steps too small to notice: between them the sink needn't be repainted. */
const rockingWater = symbol('bu', {
  frames: 30,
  layers: [
    sinkWater
      .at({ x: -6.4, y: -7.3, reg: [87.6, 29.8] })
      .cut(5, { y: -7.55 })
      .cut(10, { y: -7.8 })
      .cut(14, { y: -8 })
      .cut(19, { y: -7.8 })
      .cut(24, { y: -7.55 })
      .cut(29, { y: -7.3 }),
  ],
});

const bowlInBasin = symbol('milkplatcopy2', { layers: [emptyCatBowl()] });

const lyingPlate = (x: number, y: number, turn = 0): Place => ({ x, y, reg: [-8.6, 8.3], ...laidFlat(0.59, turn) });

export const basin = symbol('basin', {
  layers: [
    picture('kitchen/sink-front').at({ x: -125, y: -69, scale: 0.542, turn: 3 }),
    bowlInBasin.named('milkC2').at({ x: -25, y: -34, scale: 0.54 }),
    plate.named('d2').at(lyingPlate(0, -10)),
    rockingWater.at({ x: -0.7, y: -18.1, scale: 0.9, reg: [-0.7, 0] }),
    plate.named('d3').at(lyingPlate(17, 0, -8)),
    blueCup.named('c2').at({ x: 29, y: -16, scale: [1, 0.625] }),
    spoon.named('spoon').at({ x: -12, y: -40, turn: 32 }),
    blueCup.named('c1').at({ x: 5, y: -25, scale: [1, 0.625] }),
    plate.named('d1').at(lyingPlate(-24, -26, 10)),
    plate.named('d4').at(lyingPlate(-47, -37, -14)),
    picture('kitchen/sink-back').at({ x: -122.7, y: -71.1, scale: 0.542, turn: 3 }),
  ],
});

// What cleans and dries

/** Frames: 0 dry, 1 with foam. */
const sponge = () => [
  picture('cleaning/sponge-foam').at({ x: -19.5, y: -21, scale: 0.05 }).onFrames(1, 1),
  picture('cleaning/sponge-dry').at({ x: -21.8, y: -17, scale: 0.128 }),
];

export const spongeOnSink = symbol('clinecopy2DFBAZ', {
  frames: 2,
  layers: [sponge(), spongeShadow.at({ x: 1.5, y: 2, scale: 0.51, alpha: 0.5 })],
  scripts: { 0: stopAsOne },
});

export const spongeInHand = symbol('cline', { frames: 2, layers: [sponge()], scripts: { 0: stopAsOne } });

/** The pump over the body. */
export const soapBottleParts = () => [
  picture('cleaning/soap-bottle-pump').at({ x: -10.8, y: -27, scale: 0.102 }),
  picture('cleaning/soap-bottle-body').at({ x: -17.5, y: -12, scale: [0.236, 0.239] }),
];

export const soapBottle = symbol('Gril', {
  layers: [soapBottleParts(), smallFlatShadow.at({ x: 3, y: 23, scale: [0.55, 0.5] })],
  scripts: { 0: touchedAsOne },
});

export const dryingCloth = symbol('dryclouth', {
  layers: [
    picture('cleaning/drying-cloth').at({ x: -22.3, y: -33, scale: 0.298 }),
    dryingClothShadow.at({ x: 1.5, y: 1.5, scale: 1.19, alpha: 0.512 }),
  ],
  scripts: { 0: stopAsOne },
});

// In the wall cupboards

/** Frames: 0 low, 1 after Mom has put more on it. */
export const plateStack = symbol('dishes', {
  frames: 2,
  layers: [
    frames({
      0: picture('kitchen/plate-stack-low').at({ x: -35.2, y: -42.5, scale: 0.5 }),
      1: picture('kitchen/plate-stack-high').at({ x: -35.2, y: -64.5, scale: 0.5 }),
    }),
  ],
  scripts: { 0: stopAsOne },
});

/** Taller than it should be, because every place that uses it squeezes its height. */
export const cup = symbol('cup', {
  layers: [
    picture('kitchen/blue-cup').at({ x: -16.3, y: -28, scale: [0.25, 0.4] }),
    flatShadow.at({ x: -2, y: 15, scale: [0.29, 0.24] }),
  ],
});

/** Frames: 0 closed, 1 open. */
const cupboardDoor = (name: string, closed: Part, open: Part, enter = stopAsOne) =>
  symbol(name, { frames: 2, layers: [frames({ 0: closed, 1: open })], scripts: { 0: enter } });

export const backDoor = cupboardDoor(
  'selfdoor5',
  picture('kitchen/wall-cupboard-back-door-closed').at({ x: -85.7, y: -57.8, scale: 0.5 }),
  picture('kitchen/wall-cupboard-back-door-open').at({ x: -86.2, y: -65.8, scale: 0.5 }),
);
/** The cookies are behind it. */
export const cornerDoor = cupboardDoor(
  'seldoor3',
  picture('kitchen/wall-cupboard-corner-door').at({ x: -22, y: -60.7, scale: [0.293, 0.324] }),
  picture('kitchen/wall-cupboard-corner-door').at({ x: -22, y: -60.7, scale: [0.26, 0.324], mirrored: true }),
);
export const middleDoor = cupboardDoor(
  'selfdoor',
  picture('kitchen/wall-cupboard-middle-door-closed').at({ x: -39.1, y: -77.4, scale: [0.376, 0.433] }),
  picture('kitchen/wall-cupboard-middle-door-open').at({ x: -69, y: -79.5, scale: [0.378, 0.433] }),
);
export const endDoor = cupboardDoor(
  'selfdoor1',
  picture('kitchen/wall-cupboard-end-door-closed').at({ x: -45.5, y: -91.9, scale: [0.376, 0.433] }),
  picture('kitchen/wall-cupboard-end-door-open').at({ x: 6.9, y: -99.7, scale: [0.378, 0.433] }),
  stop,
);

/** A ring of the felt mat under the cookie jar. It has the cupboard's green, so as not to catch the eye once the jar is gone. */
const matRing = (size: number, color: string) =>
  show(filled('M-34 0A34 8 0 1 0 34 0A34 8 0 1 0 -34 0Z', color)).at({ x: 1, y: 33 + 2 * (1 - size), scale: size });

/** Frames: 0 the jar, 1 what it stood on. */
export const cookieJar = symbol('cookisbottelcopy', {
  frames: 2,
  layers: [
    frames({
      0: [
        picture('food/cookie-jar-on-shelf').at({ x: -44.4, y: -40.2, scale: 0.419 }),
        smallFlatShadow.at({ x: 1, y: 35, scale: [1.45, 1.1] }),
      ],
      1: [
        matRing(0.3, '#C4E2D4'),
        matRing(0.5, '#B5D9C8'),
        matRing(0.68, '#C4E2D4'),
        matRing(0.85, '#B5D9C8'),
        matRing(1, '#9CC8B4'),
      ],
    }),
  ],
  scripts: {
    0: all(stopAsOne, (clip) => (clip.mouseEnabled = true)),
    1: all(stop, untouchable),
  },
});

// On the wall

export const utensilRail = symbol('Symbol83', {
  layers: [
    picture('kitchen/utensil-rail').at({ x: -53, y: -43.5, scale: 0.4 }),
    picture('kitchen/spatula-on-rail').at({ x: -43.8, y: -32.8, scale: 0.25 }),
    picture('kitchen/wooden-spoon-on-rail').at({ x: -12.6, y: -23.9, scale: 0.25 }),
    picture('kitchen/whisk-on-rail').at({ x: 8, y: -18.2, scale: 0.25 }),
  ],
});

/** Light on the worktop: three slanted stripes that fade downwards. */
export const shine = symbol('bdxbxb', {
  layers: [
    ['M38 0H62L24 180H0Z', 'M70 0H104L66 180H32Z', 'M112 0H130L92 180H74Z'].map((stripe) =>
      show(
        filled(stripe, {
          linear: [0, 0, 0, 180],
          stops: [
            [0, 'rgba(255, 255, 255, 0.302)'],
            [1, 'rgba(255, 255, 255, 0)'],
          ],
        }),
      ),
    ),
  ],
});

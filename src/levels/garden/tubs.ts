/** The two tubs in which Pemma washes her soft toys: one full of suds, one with clean water. */
import { picture } from '../../art/words.ts';
import { stop, stopAsOne, untouchable, type Script } from '../../game/scripts.ts';
import { flatShadow } from '../../props/cutouts.ts';
import { ragDoll, teddy, toyFish, toyRabbit } from '../../props/soft-toys.ts';
import { touchArea } from '../../props/unseen.ts';
import { symbol, type Part } from '../../stage/index.ts';
import { cleanTubBack, cleanTubWater, soapyTubBack, soapyTubFoam, soapyTubWater } from './cutouts.ts';

/** It swells and settles. */
const water = <N extends string>(name: N, look: typeof soapyTubWater, x: number, scripts: Record<number, Script> = {}) =>
  symbol(name, {
    frames: 25,
    layers: [
      look
        .at({})
        .to(12, { x, y: -0.9, scale: [1.04, 1.02], skew: [0, 0.8] })
        .back(24),
    ],
    scripts,
  });
const soapyWater = water('Cwatrcopy', soapyTubWater, -0.2);
const cleanWater = water('Cwatr', cleanTubWater, 0.3, { 0: untouchable });

const foam = symbol('fom1', {
  frames: 20,
  layers: [
    soapyTubFoam.at({ x: -2.5, y: 8.2, alpha: 0.801 }).onFrames(0, 0),
    soapyTubFoam.at({ x: -2.5, y: 8.2, alpha: 0.602 }).to(19, { alpha: 1 }),
  ],
  scripts: { 19: stop },
});

export const soapyTubFront = symbol('b_f', {
  layers: [picture('garden/soapy-tub-front').at({ x: -78, y: -19.8, scale: 0.444 })],
  scripts: { 0: untouchable },
});
export const cleanTubFront = symbol('b_fcopy', {
  layers: [picture('garden/clean-tub-front').at({ x: -59, y: -19.7, scale: [0.416, 0.417] })],
  scripts: { 0: untouchable },
});

const soapyDoll = symbol('kcbzxbzxbxbxbcbcgnscczcopy8', {
  layers: [touchArea(-70, -80, 140, 160), picture('toys/rag-doll').at({ x: -63.3, y: -73.3, scale: 0.86, skew: [-66.1, 114.1] })],
  scripts: { 0: stopAsOne },
});

/** Toys lie between the water in front of them and the water behind. */
const soapyTubLayers = <N extends string>(toys: readonly Part<N>[], suds: Part<'suds'> = foam.named('suds')) => [
  suds.at({ x: -2.7, y: -16.3, scale: 0.729 }),
  soapyTubFront.at({ x: -3.4, y: -2.6 }),
  soapyWater.at({ x: -3.5, y: -1.2, scale: [1, 0.683] }),
  ...toys,
  soapyWater.at({ x: -3.5, y: -6.2 }),
  soapyTubBack.at({ x: -3.4, y: -16.4 }),
  flatShadow.at({ x: 8.8, y: 15.9, scale: 0.901 }),
];
const dollPlace = { x: -33.3, y: -14.9, scale: 0.418, skew: [-76, 104] } as const;
const fishPlace = { x: -3.6, y: -9, scale: 0.769, skew: [65.9, -114.1] } as const;
const rabbitPlace = { x: 27.5, y: -18.7, scale: 0.589, skew: [30.4, -149.6] } as const;

/** Frame 1, with other toys in it, is never used. */
export const soapyTub = symbol('Mc_soapywater', {
  frames: 2,
  layers: soapyTubLayers([
    soapyDoll.named('soft12').at(dollPlace).onFrames(0, 0),
    toyFish.named('soft22').at(fishPlace).cut(1, { x: -7.6, y: -18.5 }),
    teddy.named('soft12_1').at({ x: -25.8, y: -13.9, scale: 0.3 }).onFrames(1),
    toyRabbit.named('soft42').at(rabbitPlace).cut(1, { x: 20, y: -28.7 }),
  ]),
  scripts: { 0: stopAsOne },
});

/** The tub in Pemma's clip, where the foam has already risen. Frame 1: with her toys in it. */
export const soapyTubBeforeHer = symbol('Mc_soapywatercopy', {
  frames: 2,
  layers: soapyTubLayers(
    [
      soapyDoll.named('soft12').at(dollPlace).onFrames(1),
      toyFish.named('soft22').at(fishPlace).onFrames(1),
      toyRabbit.named('soft42').at(rabbitPlace).onFrames(1),
    ],
    foam.atFrame(19),
  ),
});

/** Frame 1: with the rinsed toys in it. Each can be touched by itself, through the water. */
export const cleanTub = symbol('Mc_cleanwater', {
  frames: 2,
  layers: [
    cleanTubFront.named('oTub').at({ x: -2.9, y: -1.8, scale: 1.05 }),
    cleanWater.named('water').at({ x: -3.1, y: -5.6, scale: 1.05 }),
    toyFish.named('soft23').at({ x: 1.1, y: -18.7, scale: 0.769, turn: -65.9 }).onFrames(1),
    ragDoll.named('soft13').at({ x: 29.6, y: -17.7, scale: 0.45, turn: 69 }).onFrames(1),
    toyRabbit.named('soft43').at({ x: -31.3, y: -21.6, scale: 0.589, turn: -30.4 }).onFrames(1),
    cleanTubBack.at({ x: -2.9, y: -16.2, scale: 1.05 }),
    flatShadow.at({ x: 9.9, y: 17.7, scale: 0.946 }),
  ],
  scripts: { 0: stop },
});

/** What hangs on the finger while it is carried, where that is more than one picture of the garden's cutouts. */
import { picture } from '../../art/words.ts';
import { liftedPemma } from '../../cast/lifted.ts';
import { eyesAhead, eyesDown } from '../../cast/mom/eyes.ts';
import { lookingDown } from '../../cast/pemma/eyes.ts';
import { rabbitEyesCalm } from '../../cast/rabbit/eyes.ts';
import { stop } from '../../game/scripts.ts';
import { racingCar, toyCar, toyEngine } from '../../props/cutouts.ts';
import { teddy, toyFish, toyRabbit } from '../../props/soft-toys.ts';
import { frames, symbol, type Part } from '../../stage/index.ts';
import { clothespin, ragDollAtTub, sprayBottle, sprayTrigger, toyFishAtTub, toyRabbitAtTub } from './cutouts.ts';

/** One look per frame; the rules choose the frame. */
const carriedThing = (name: string, looks: readonly (Part | readonly Part[])[]) =>
  symbol(name, { frames: looks.length, layers: [frames(Object.fromEntries(looks.entries()))], scripts: { 0: stop } });

/** Frames: 0 as they were raked together, 1 as they were tipped out. */
export const carriedLeaves = carriedThing('leaves_p', [
  picture('carried/leaves-raked-carried').at({ x: -62, y: -34, scale: 0.477 }),
  picture('carried/leaves-tipped-out-carried').at({ x: -70, y: -33, scale: 0.476 }),
]);
/**
 * Frame 0 is the tall glass, frame 1 the smoothie. `carriedThing` stops at 0, so the smoothie
 * appears only once something sends the symbol to frame 1. Each picture has its own corner and
 * scale, because the two files differ in size and must still sit alike on the finger.
 */
export const carriedMomGlass = carriedThing('juicee2_p', [
  picture('carried/tall-juice-glass-carried').at({ x: -16, y: -49, scale: 0.28 }),
  picture('carried/mom-smoothie-carried').at({ x: -22.8, y: -40, scale: 0.32 }),
]);
/**
 * Here the full glass comes first and the empty one is frame 1. Mom's glass has its smoothie in
 * frame 1, so the same frame number means something different for the two.
 */
export const carriedPemmaGlass = carriedThing('juicee_p', [
  picture('carried/pemma-smoothie-carried').at({ x: -28, y: -49, scale: 0.22 }),
  picture('carried/pemma-smoothie-empty-carried').at({ x: -32, y: -64, scale: 0.447 }),
]);

/**
 * It has a single look, so it needs neither frames nor a stop. The trigger is listed first and so
 * lies in front of the bottle, 30 above its middle.
 */
export const carriedSprayBottle = symbol('cleaner_p', { layers: [sprayTrigger.at({ x: -4.5, y: -30 }), sprayBottle.at({})] });

/** The washed toys, and the same with the pins that hold them on the rack. */
export const washedToys = {
  // These are functions because each toy is needed twice, once bare in frame 0 and once below its
  // pins in frame 1. As both frames take the place from here, the toy doesn't jump when the pins
  // come or go.
  doll: () => picture('toys/rag-doll').at({ x: -25, y: -32, scale: 0.39 }),
  fish: () => picture('toys/toy-fish-held').at({ x: -33, y: -34.5, scale: 0.172 }),
  rabbit: () => picture('toys/toy-rabbit').at({ x: -30, y: -33, scale: 0.44 }),
};
/**
 * The pins are listed before the toy so that they lie in front of it, as if they gripped it.
 */
export const pinned = {
  // The doll hangs by two pins, 14 to either side of the finger. The fish and the rabbit have one
  // each, straight above the finger at x 0.
  doll: () => [clothespin.at({ x: -14, y: -30 }), clothespin.at({ x: 14, y: -30 }), washedToys.doll()],
  fish: () => [clothespin.at({ y: -28 }), washedToys.fish()],
  rabbit: () => [clothespin.at({ y: -30 }), washedToys.rabbit()],
};
// Frame 1 is never used
export const carriedDoll = carriedThing('Mc_toy2_pcopy2', [washedToys.doll(), pinned.doll()]);
export const carriedFish = carriedThing('Mc_toy2_p', [washedToys.fish(), pinned.fish()]);
/**
 * The names of the three symbols differ only in their endings, and these don't follow the order
 * here: the doll has `copy2`, the fish nothing, the rabbit `copy`. Mixing them up would give one
 * toy the look of another.
 */
export const carriedToyRabbit = carriedThing('Mc_toy2_pcopy', [washedToys.rabbit(), pinned.rabbit()]);

/** Frame 1: all three. */
export const carriedToys = carriedThing('_3toy_P', [
  toyRabbitAtTub.at({ x: -29.7, y: 2.8, scale: 0.641, turn: -33 }),
  [
    toyFishAtTub.at({ x: -7.8, y: 3.5, scale: 0.855, turn: -88.9 }),
    ragDollAtTub.at({ x: 11.4, y: -9.1, scale: 0.377, turn: -46.8 }),
    toyRabbitAtTub.at({ x: -29.7, y: 2.8, scale: 0.641, turn: -33 }),
  ],
]);

/** Never carried in play. */
export const carriedHardToy = carriedThing('Mc_toy_p', [
  toyEngine.at({ scale: 0.875 }),
  racingCar.at({ x: -0.1, y: 7.5, scale: 1.08, mirrored: true }),
  toyFish.at({ x: 3.1, y: 1.3, scale: 0.95 }),
  teddy
    .at({ scale: 0.45, turn: 48.9 })
    .tinted({ area: [-117, -132, 250, 256], adjust: { brightness: -15, contrast: 10, hue: -166 } }),
  toyRabbit.at({ x: 4.6, y: -6.9, scale: 0.689 }),
  toyCar.at({ x: 3.3, y: 0.2, scale: 0.616 }),
]);

/** Frame 1, in which she looks down, is never used. */
export const carriedPemma = carriedThing('Babystnd34_p_L3', [
  liftedPemma('carried/pemma-carried-in-garden', { x: -136, scale: 0.697 }),
  liftedPemma('carried/pemma-carried-looking-down', { x: -136, scale: 0.7 }, lookingDown),
]);

/** Frame 1: with her smoothie. */
export const carriedMom = carriedThing('Mom_pcopy', [
  [
    eyesAhead.at({ x: -7.8, y: -123.1, scale: 0.597, skew: [-2.9, 177.1] }),
    picture('carried/mom-carried-in-garden').at({ x: -51.7, y: -172.5, scale: 0.579 }),
  ],
  [
    eyesDown.at({ x: -9, y: -129, scale: 0.597, skew: [-2.9, 177.1] }),
    picture('carried/mom-carried-with-juice').at({ x: -55.1, y: -181.6, scale: 0.567 }),
  ],
]);

/**
 * The eyes are a part of their own in front of the picture, so they don't follow when the picture
 * is moved. They sit 135.3 right of its corner (47.3 + 88) and 85 below it (98 - 13); whoever
 * shifts the picture must shift them by the same amount.
 */
export const carriedRabbit = symbol('drag_rabbit_l4', {
  layers: [
    rabbitEyesCalm.at({ x: 47.3, y: -13, mirrored: true }),
    picture('carried/rabbit-carried-in-garden').at({ x: -88, y: -98, scale: 0.638 }),
  ],
});

/** The bedroom's toys: on the floor, in the wardrobe, in their basket. */
import type { PictureName } from '../../art/catalogue.ts';
import { picture } from '../../art/words.ts';
import { stopAsOne, touchedAsOne } from '../../game/scripts.ts';
import { ballOnFloor, toyEngineOnFloor } from '../../props/clothes-and-toys.ts';
import { floorShadow, racingCar, toyBasketBack, toyBasketFront, toyCar, toyTortoise } from '../../props/cutouts.ts';
import { touchArea } from '../../props/unseen.ts';
import { symbol, type Place } from '../../stage/index.ts';
import { racingCarWheel, teddyShadow } from './cutouts.ts';

/** A toy and its shadow on the floor, which lies `ground` below its middle. */
const toyOnFloor = (name: string, look: PictureName, place: Place, ground: number, shadow: Place['scale']) =>
  symbol(name, {
    layers: [picture(look).at(place), floorShadow.at({ y: ground, scale: shadow!, reg: [0, 5.2] })],
    scripts: { 0: stopAsOne },
  });

// Soft ones

export const teddyOnFloor = symbol('bultedddycopydv', {
  layers: [
    picture('toys/teddy-bear').at({ x: -50, y: -48, scale: 0.214 }),
    teddyShadow.at({ x: -50.5, y: -47, scale: 0.428, alpha: 0.512 }),
  ],
  scripts: { 0: stopAsOne },
});
/**
 * Exported apart from the clip so that the same offset can be used elsewhere. Changing it moves
 * the fish but not its shadow, whose height is the separate 15 below.
 */
export const toyFishPlace = { x: -24.3, y: -13.7, scale: 0.152 } as const;
/**
 * The shadow's scale is a pair, across and then down. Its `y` of 15 counts from the clip's own
 * origin, not from the picture's corner at -13.7.
 */
export const toyFishOnFloor = toyOnFloor('ffis', 'toys/toy-fish-large', toyFishPlace, 15, [0.35, 0.41]);
export const toyRoosterPlace = { x: -24, y: -22.5, scale: 0.15 } as const;
/**
 * Picture and shadow are sized independently: a new scale in `toyRoosterPlace` also calls for a
 * new 21 and a new shadow pair, or the rooster seems to float or sink.
 */
export const toyRooster = toyOnFloor('cocktoy', 'toys/toy-rooster', toyRoosterPlace, 21, [0.322, 0.377]);
export const toyDogOnFloor = toyOnFloor('dog', 'toys/toy-dog', { x: -31.5, y: -36, scale: 0.302 }, 32, [0.434, 0.508]);
/**
 * A function, so that each of the two rabbit clips gets parts of its own instead of sharing them.
 * Earlier layers lie in front, which puts the feet before the body.
 */
const toyRabbit = () => [
  picture('toys/worn-toy-rabbit-feet').at({ x: -32, y: 34, scale: 0.2 }),
  picture('toys/worn-toy-rabbit').at({ x: -42.4, y: -71, scale: 0.295 }),
];
/**
 * Built by hand because `toyOnFloor` takes a single picture and always sets `stopAsOne`, whereas
 * the rabbit has two pictures and is `touchedAsOne`. The shadow keeps the same `reg` as the other
 * toys' shadows.
 */
export const toyRabbitOnFloor = symbol('rabbittoy', {
  layers: [toyRabbit(), floorShadow.at({ y: 56, scale: [0.559, 0.656], reg: [0, 5.2] })],
  scripts: { 0: touchedAsOne },
});
/**
 * The same two pictures at the same offsets, with neither the floor shadow nor a script on frame
 * 0.
 */
export const toyRabbitInWardrobe = symbol('rabbittoycopy', { layers: [toyRabbit()] });

// Hard ones

export const racingCarOnFloor = symbol('farari', {
  layers: [
    touchArea(-42, -22, 88, 44),
    picture('toys/racing-car-body').at({ x: -37, y: -18.8, scale: 0.2 }),
    racingCarWheel.at({ x: 23.6, y: 8.2 }),
    racingCarWheel.at({ x: -18.1, y: 8.2 }),
    picture('toys/racing-car-far-wheel-right').at({ x: 12.4, y: -1.4, scale: 0.2 }),
    picture('toys/racing-car-far-wheel-left').at({ x: -29.2, y: -1.4, scale: 0.2 }),
    picture('shadows/racing-car-shadow').at({ x: -42, y: 8, scale: [0.21, 0.2] }),
  ],
  scripts: { 0: touchedAsOne },
});
/**
 * Its shadow is deeper for its width than those of the other toys that use `floorShadow`: 0.433 /
 * 0.308 is about 1.41, against about 1.17 for the fish, rooster, dog and rabbit.
 */
export const toyTortoiseOnFloor = toyOnFloor(
  'khjmhg',
  'toys/toy-tortoise',
  { x: -25.7, y: -29.2, scale: 0.157 },
  24,
  [0.308, 0.433],
);
/**
 * It has a shadow picture of its own instead of `floorShadow`. Both pictures are at 0.24, so they
 * need to be rescaled together.
 */
export const toyCarOnFloor = symbol('cartoy', {
  layers: [
    picture('toys/toy-car').at({ x: -32.4, y: -17, scale: 0.24 }),
    picture('shadows/toy-car-shadow').at({ x: -36, y: 13, scale: 0.24 }),
  ],
});

/** Where the hard toys lie in their basket. */
export const toysInBasket = {
  hard11: { x: -40, y: -30, scale: 1.7, turn: -14 },
  hard21: { x: 56, y: -36, scale: 1.15, turn: 12 },
  hard31: { x: 0, y: -24, scale: 1.2 },
  hard41: { x: 42, y: -18, scale: 1.1, turn: 6 },
  hard51: { x: -18, y: -10, scale: 0.86, turn: 8 },
} as const;

/** With all that goes into it. The bedroom's rules hide its contents at first. */
export const toyBasket = symbol('Mc_toybasket', {
  layers: [
    toyBasketFront.at({ x: -0.3, y: -29, scale: [1.122, 1.282] }),
    toyEngineOnFloor.named('hard41').at(toysInBasket.hard41),
    toyCar.named('hard51').at(toysInBasket.hard51),
    toyTortoise.named('hard21').at(toysInBasket.hard21),
    ballOnFloor.named('hard31').at(toysInBasket.hard31),
    racingCar.named('hard11').at(toysInBasket.hard11),
    toyBasketBack.at({ x: -0.3, y: -17.9, scale: [1.122, 1.02] }),
    picture('shadows/toy-basket-shadow-bedroom').at({ x: -90, y: 20, scale: [0.34, 0.3] }),
  ],
});

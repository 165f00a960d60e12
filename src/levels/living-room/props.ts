/** What stands, hangs and lies about in the living room: cupboard, toys, flowers, books, shoes. */
import { picture } from '../../art/words.ts';
import { stop, stopAsOne, touchedAsOne } from '../../game/scripts.ts';
import { ballOnFloor, toyEngineOnFloor } from '../../props/clothes-and-toys.ts';
import { floorShadow, racingCar, toyBasketBack, toyBasketFront, toyCar, toyTortoise, wardrobeKnob } from '../../props/cutouts.ts';
import { ragDoll, toyFish, toyRabbit } from '../../props/soft-toys.ts';
import { touchArea } from '../../props/unseen.ts';
import { frames, symbol } from '../../stage/index.ts';
import { blackShoesShadow, bookShadow, grannyPhotoShadow, toyRabbitShadow, vacuumShadow } from './cutouts.ts';

// The cupboard on the left wall, with books above and the album below

export const bookCupboardDoor = symbol('cobdoor', {
  frames: 2,
  layers: [
    frames({
      0: [
        wardrobeKnob.at({ x: -9.9, y: 6.4, scale: [0.888, 0.782], skew: [0, 4.4] }),
        picture('living-room/book-cupboard-door-closed').at({ x: -17.2, y: -45.1, scale: [0.3, 0.295] }),
      ],
      1: [
        wardrobeKnob.at({ x: 44.5, y: -8, scale: [0.791, 0.782], skew: [0, 5] }),
        picture('living-room/book-cupboard-door-open').at({ x: 16.8, y: -45.6, scale: [0.439, 0.447] }),
      ],
    }),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * Frame 0 is closed and frame 1 is open. The script at frame 0 holds the door shut; without it the
 * clip would run on into the open picture. The x offset changes from -17 to 17.1, so the open door
 * swings over to the other side of the symbol's origin.
 */
export const albumCupboardDoor = symbol('MC_shelf_door2_l3333', {
  frames: 2,
  layers: [
    frames({
      0: picture('living-room/album-cupboard-door-closed').at({ x: -17, y: -55.6, scale: 0.5 }),
      1: picture('living-room/album-cupboard-door-open').at({ x: 17.1, y: -55.6, scale: 0.5 }),
    }),
  ],
  scripts: { 0: stop },
});

/** The two doors in front, which never open. */
export const fixedCupboardDoors = symbol('cbodf', {
  layers: [
    wardrobeKnob.at({ x: 15.5, y: -61, scale: [0.888, 0.782], skew: [0, 4.4] }),
    picture('living-room/book-cupboard-fixed-door').at({ x: -23.3, y: -105.2, scale: [0.305, 0.301] }),
    wardrobeKnob.at({ x: 15.5, y: 16.5, scale: 0.886 }),
    picture('living-room/book-cupboard-fixed-door').at({ x: -23.3, y: -26.8, scale: [0.3, 0.34], skew: [0, -7.2] }),
    picture('living-room/book-cupboard-thin-strip').at({ x: 21, y: -102.9, scale: [0.396, 0.445] }),
  ],
});

/**
 * Layers are listed from front to back, so the shadow comes last and lies under the vase. With a
 * single frame there is nothing to stop, and so no script.
 */
export const vase = symbol('vase', {
  layers: [
    picture('living-room/flower-vase').at({ x: -24, y: -29, scale: [0.296, 0.3] }),
    picture('shadows/floor-shadow-oval').at({ x: -22, y: 61.2, scale: [0.055, 0.062], skew: [0, -2] }),
  ],
});

/**
 * The shadow is listed second, so the album covers it. Both pictures start near the same corner
 * and have nearly the same scale, so a change to one needs the same change to the other, or the
 * shadow will drift away from the edge.
 */
export const photoAlbum = symbol('album1', {
  layers: [
    picture('living-room/photo-album').at({ x: -23.7, y: -24.3, scale: [0.202, 0.205] }),
    picture('shadows/photo-album-flat-shadow').at({ x: -26, y: -25.1, scale: 0.205 }),
  ],
});

/**
 * Used for both book11 in the cupboard and book12 on the low table, so a change here shows in both
 * spots. The two skew angles of the shadow are 179.6 degrees apart. A difference of about 180
 * mirrors a picture rather than slanting it; bringing the angles close together would flip the
 * shadow back.
 */
export const starBook = symbol('booka', {
  layers: [
    picture('living-room/star-book').at({ x: -38.5, y: -27, scale: [0.209, 0.218], skew: [-18.7, -0.6] }),
    bookShadow.at({ x: -2, y: 1, scale: [1.037, 1.058], skew: [-13, 166.6], alpha: 0.5 }),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * Built like the star book and also used twice, as book21 and book2. Its shadow angles, 4.7 and
 * 172.6, are 167.9 apart, so the shadow is mirrored and also slanted by the remaining 12 degrees
 * or so. Its scale is far larger than the star book's because both books share one shadow drawing.
 */
export const storyBook = symbol('PRISTORYBOOK1', {
  layers: [
    picture('living-room/story-book').at({ x: -53, y: -35, scale: [0.325, 0.36], skew: [9.1, -0.7] }),
    bookShadow.at({ y: 4, scale: [1.809, 1.805], skew: [4.7, 172.6], alpha: 0.5 }),
  ],
  scripts: { 0: stopAsOne },
});

/** Kept off stage with the others, but never carried. */
export const carriedStoryBook = symbol('PRISTORYBOOK1drag3', {
  layers: [picture('carried/story-book-carried').at({ x: -46, y: -33.5, scale: 0.198 })],
  scripts: { 0: stopAsOne },
});

// The air conditioner and its remote control

export const airConditioner = symbol('ac', {
  layers: [
    picture('living-room/air-conditioner-front').at({ x: -86.5, y: -22.1, scale: [0.296, 0.299] }),
    picture('living-room/air-conditioner-back').at({ x: -102.2, y: -24.4, scale: 0.297 }),
  ],
});

/** Frames: 0 off, 1 on. */
export const airConditionerLight = symbol('aclight', {
  frames: 2,
  layers: [
    frames({
      0: picture('living-room/air-conditioner-light-off').at({ x: -3.2, y: -3.2, scale: 0.129 }),
      1: picture('living-room/air-conditioner-light-on').at({ x: -3.3, y: -3.3, scale: 0.116 }),
    }),
  ],
  scripts: { 0: stop },
});

/**
 * The touch area is a square centred on the origin, from -26 to 26 both ways, so the remote can be
 * picked up without hitting the picture exactly. At the scene's scale of 0.941 it is about 49
 * units wide. The shadow has a name of its own so that it can be addressed apart from the remote.
 */
export const remoteControl = symbol('acremote', {
  layers: [
    touchArea(-26, -26, 52, 52),
    picture('living-room/remote-control').at({ x: -13.3, y: -13, scale: [0.131, 0.128] }),
    picture('shadows/remote-control-shadow').at({ x: -10.1, y: -8.8, scale: 0.135 }).named('shadow'),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * The picture is mirrored, so it is drawn leftwards from x 30. The scene mirrors the whole symbol
 * once more through vacuumCleanerPlace, which turns the picture the original way round again. The
 * touch area runs from -34 to 34 across, the same on both sides of the origin, so mirroring
 * doesn't move it. Keep it symmetrical if you resize it.
 */
export const vacuumCleaner = symbol('vacuumcleaner', {
  layers: [
    touchArea(-34, -74, 68, 150),
    picture('cleaning/vacuum-cleaner-whole').at({ x: 30, y: -72, scale: 0.3, mirrored: true }),
    vacuumShadow.at({ alpha: 0.5 }),
  ],
  scripts: { 0: stopAsOne },
});

// Shoes

export const shoeRack = symbol('shoserack', {
  layers: [
    picture('living-room/shoe-rack-front').at({ x: -49.7, y: -52.5, scale: 0.25 }),
    picture('living-room/shoe-rack-shelves').at({ x: -49.7, y: -52.1, scale: [0.295, 0.296] }),
  ],
});

/**
 * One shoe picture makes the pair. The angles 8.5 and -171.5 are exactly 180 apart, so the second
 * is a mirror image, turned slightly. The touch area spans x -30 to 26 and y -20 to 22 across both
 * shoes, so the pair answers as one thing wherever the finger lands on it.
 */
export const blackShoesOnFloor = symbol('blackshose1123', {
  layers: [
    touchArea(-30, -20, 56, 42),
    picture('clothes/black-shoe-single').at({ x: -22.5, y: -8, scale: 0.088 }),
    picture('clothes/black-shoe-single').at({ x: 19, y: -14, scale: [0.088, 0.089], skew: [8.5, -171.5] }),
    blackShoesShadow.at({ y: 7, scale: 0.236, skew: [0, -1.7], alpha: 0.5 }),
  ],
  scripts: { 0: touchedAsOne },
});

/**
 * Here one picture already shows the pair, so there is neither a second shoe to mirror nor a
 * separate touch area. The pair on the rack is another part, purpleShoes, named shoe21 in the
 * scene, while this one is shoe2.
 */
export const purpleShoesOnFloor = symbol('purpalshose1123', {
  layers: [picture('clothes/purple-shoes').at({ x: -19, y: -13.5, scale: [0.132, 0.133] })],
  scripts: { 0: touchedAsOne },
});

// Toys. Three of them lie on the floor and have a place in the basket, too

export const ragDollOnFloor = symbol('kcbzxbzxbxbxbcbcgnscczcopy2fsb', {
  layers: [
    picture('toys/rag-doll').at({ x: 85.7, y: -20.6, scale: 0.847, skew: [38.5, -141.5] }),
    floorShadow.at({ x: 6, y: 8, scale: [0.3, 3.545], turn: 62.4 }),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * The inner name soft21 is the same as that of the fish in the basket. The two skew angles are
 * almost equal, which amounts to a plain turn of about -18 degrees with hardly any slant.
 */
export const toyFishOnFloor = symbol('ffiscopy2', {
  layers: [toyFish.named('soft21').at({ scale: [1.039, 1.08], skew: [-18.2, -18] })],
  scripts: { 0: stopAsOne },
});

/**
 * The turns of the scene and of the symbol add up. With -8.7 from toyRabbitPlace, the rabbit ends
 * at -7.2 and its shadow at 0.7. The shadow thus has its own angle, and turning the rabbit inside
 * this symbol leaves the shadow where it is.
 */
export const toyRabbitOnFloor = symbol('rabbittoycopy4', {
  layers: [
    toyRabbit.named('soft31').at({ scale: 0.988, turn: 1.5 }),
    toyRabbitShadow.named('shadow').at({ y: 4, scale: 0.525, turn: 9.4, alpha: 0.5 }),
  ],
  scripts: { 0: touchedAsOne },
});

/**
 * This wrapper holds the uneven stretch, so that the place in softToysInBasket needs only one
 * scale and a turn. The two multiply: 0.935 and 1.052 times 0.612 give about 0.57 across and 0.64
 * along the doll. The name soft11 occurs at two levels, on the doll in here and on this wrapper in
 * the basket.
 */
export const ragDollInBasket = symbol('kcbzxbzxbxbxbcbcgnscczcopy4', {
  layers: [ragDoll.named('soft11').at({ scale: [0.935, 1.052], skew: [-2.7, -6.3] })],
});

/** Where these three lie in the basket. */
export const softToysInBasket = {
  soft11: { x: -8, y: -17, scale: 0.612, turn: 69 },
  soft21: { x: 24, y: -14, scale: 1.3, turn: -38.1 },
  soft31: { x: -28, y: -44, scale: 0.848, turn: -32.8 },
} as const;

/** It stands in front of Pemma, so the toys in it stay low. */
export const toyBasket = symbol('Mc_toybasketcopy2', {
  layers: [
    toyBasketFront.at({ x: 0.2, y: -20.4, scale: 0.919 }),
    toyEngineOnFloor.at({ x: -42, y: -9, scale: 1.2, turn: -52.5 }),
    toyFish.named('soft21').at(softToysInBasket.soft21),
    ragDollInBasket.named('soft11').at(softToysInBasket.soft11),
    toyCar.at({ x: 14, y: -16, scale: 0.95, skew: [-49.2, 130.8] }),
    toyTortoise.at({ x: 40, y: -16, scale: 1.155 }),
    toyRabbit.named('soft31').at(softToysInBasket.soft31),
    ballOnFloor.at({ x: -4, y: -30, scale: 1.026 }),
    racingCar.at({ x: -6, y: 0, scale: 1.588, turn: 71.3 }).shadow('rgba(0, 0, 0, 0.25)', 2),
    picture('shadows/music-box-shadow').at({ x: -26, y: -24, scale: [0.306, 0.612], skew: [-47.6, -20.1], alpha: 0.6 }),
    toyBasketBack.at({ x: 0.2, y: -15.6, scale: 0.919 }),
  ],
});

// Flowers

export const flower = symbol('ff', {
  layers: [touchArea(-20, -16, 40, 32), picture('living-room/pink-flower').at({ x: -19, y: -14.7, scale: 0.133 })],
  scripts: { 0: stopAsOne },
});

/** The places of the three flowers that have fallen out, in the order in which they are put back. */
export const flowersInPot = {
  Dflower1: { x: -23.2, y: 0.7, scale: 1 },
  Dflower2: { x: -9.8, y: -11.8, scale: 1.05 },
  Dflower4: { x: 17.6, y: -1.7, scale: 1.05 },
} as const;

/**
 * The names Dflower1, Dflower2 and Dflower4 are also the keys of flowersInPot, and their numbers
 * match flower1, flower2 and flower4 on the low table, so the numbering skips 3. The other two
 * flowers belong to the pot and have no partner on the table. The pot's picture is listed last, so
 * the flowers lie in front of it. Inside the scene's pot, scaled by 0.941, Dflower4 lands at about
 * (497.9, 341.4).
 */
export const flowerPot = symbol('flowerpot', {
  layers: [
    flower.named('flower5').at({ x: 8.3, y: -14.8 }),
    flower.named('Dflower1').at(flowersInPot.Dflower1),
    flower.named('Dflower2').at(flowersInPot.Dflower2),
    flower.named('Dflower4').at(flowersInPot.Dflower4),
    flower.named('flower3').at({ x: -1.6, y: 4.7, scale: 1.05 }),
    picture('living-room/flower-pot').at({ x: -35.5, y: -18, scale: 0.5 }),
  ],
});

// On the fish's table

/** Frame 1: without the jar. Only its lid lies there. */
export const fishFood = symbol('fishfood', {
  frames: 2,
  layers: [
    frames({
      0: [
        picture('animals/fish/fish-food-jar-lid').at({ x: -19.5, y: -20, scale: 0.132 }),
        picture('animals/fish/fish-food-jar').at({ x: -24.5, y: -20, scale: [0.196, 0.198] }),
        picture('shadows/floor-shadow-flat')
          .at({ x: -17.4, y: 10.8, scale: [0.078, 0.084] })
          .named('shadow'),
      ],
      1: [
        picture('animals/fish/fish-food-jar-lid').at({ x: -3.3, y: 11.6, scale: 0.132 }),
        picture('shadows/floor-shadow-flat').at({ x: -3.2, y: 14.8, scale: [0.069, 0.074] }),
      ],
    }),
  ],
  scripts: { 0: stopAsOne },
});

/** As Pemma holds it. Frames: 0 full, 1 after her spoon has dug in, 2 with the hollow that it left. */
export const fishFoodInPemmaHand = symbol('fishfoodcopy2', {
  frames: 3,
  layers: [
    picture('animals/fish/fish-food-jar-held').at({ x: -18, y: -14.5, scale: 0.198 }),
    picture('animals/fish/fish-food-hollow').at({ x: -9.4, y: -17.4, scale: 0.13 }).onFrames(2),
    picture('animals/fish/fish-food-heap').at({ x: -4.4, y: -16.9, scale: 0.039 }).onFrames(0, 0),
    picture('animals/fish/fish-food-surface').at({ x: -13.2, y: -16.4, scale: [0.088, 0.089] }),
    picture('animals/fish/fish-food-jar-rim').at({ x: -14.4, y: -17.2, scale: 0.088 }),
  ],
});

/** Pemma with her granny. Frame 1 is empty. */
export const grannyPhoto = symbol('photogranynpemma', {
  frames: 2,
  layers: [
    [
      picture('living-room/granny-photo').at({ x: -38.1, y: -17.5, scale: [0.183, 0.177], skew: [-1.2, -1] }),
      grannyPhotoShadow.at({ alpha: 0.5 }),
    ].map((part) => part.onFrames(0, 0)),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * The bedroom, from what the finger carries down to the wallpaper. Everything is there from the start; the rules hide what
 * appears later. Pemma has a separate clip for each of her seven places, and Mom for each of her five.
 */
import { picture } from '../../art/words.ts';
import { linkButtons } from '../../links/button-clips.ts';
import {
  ballOnFloor,
  greenDress,
  hangingDuster,
  laundryBasket,
  pemmaDress,
  socks,
  toyEngineOnFloor,
} from '../../props/clothes-and-toys.ts';
import { bed, carriedDuster, crumpledTowel, dustPatch } from '../../props/cutouts.ts';
import { bigHand } from '../../props/pointers.ts';
import { teddy } from '../../props/soft-toys.ts';
import { offStage, zoneOver } from '../../props/unseen.ts';
import { symbol, type ClipSymbol } from '../../stage/index.ts';
import {
  carriedDog,
  carriedFish,
  carriedMom,
  carriedPemma,
  carriedRabbit,
  carriedTeddy,
  carriedToyRabbit,
  carriedYellowDress,
} from './carried.ts';
import {
  colourBasket,
  colourPile,
  muddyDress,
  towel,
  whiteBasket,
  whiteCloth,
  whiteDressLying,
  whitePile,
  yellowDress,
} from './clothes.ts';
import {
  carriedBall,
  carriedCake,
  carriedCandy,
  carriedColouredClothes,
  carriedCurtain,
  carriedDirtyGreenDress,
  carriedDirtyPinkDress,
  carriedDirtyTowel,
  carriedNewDress,
  carriedPapers,
  carriedPemmaDress,
  carriedPencil,
  carriedPinkStripedCloth,
  carriedRacingCar,
  carriedRooster,
  carriedSocks,
  carriedSocks2,
  carriedTortoise,
  carriedTowel,
  carriedToyCar,
  carriedToyEngine,
  carriedWhiteCloth,
  carriedWhiteClothes,
  carriedWhiteDress,
  pinkStripedCloth,
  toyDog,
  wardrobeInside,
  wardrobeSide,
} from './cutouts.ts';
import { candyBox, fallenPapers, loosePencils, paperPile, pencilBox, tableLamp, windowTable } from './desk.ts';
import { hand, handPlace } from './hand.ts';
import { momAtWardrobe, momAtWindow, momByBed } from './mom/rigs.ts';
import { rockingHorse } from './pemma/horse.ts';
import { pemmaAtTable, pemmaAtWardrobe, pemmaByBasket, pemmaInRoom } from './pemma/rigs.ts';
import {
  bedCoverPlace,
  bedPlace,
  candyBoxPlace,
  colourBasketPlace,
  colourPileInWardrobePlace,
  dusterPlace,
  dustOnDoorsPlace,
  dustOnWardrobePlace,
  fallenPapersPlace,
  fallenPencilsPlace,
  hangingDressesPlace,
  laundryBasketPlace,
  leftCurtainPlace,
  momAtWardrobePlace,
  momAtWindowPlace,
  momByBedPlace,
  momComingBackPlace,
  momMakingBedPlace,
  paperPilePlace,
  pemmaDressPlace,
  pencilBoxPlace,
  pencilsPlace,
  pillowPlace,
  rightCurtainPlace,
  rockingHorsePlace,
  softToysInWardrobe,
  toyBasketPlace,
  wardrobePlace,
  whiteBasketPlace,
  whitePileInWardrobePlace,
  pemmaAtTablePlace,
  pemmaAtWardrobePlace,
  pemmaByClothBasketsPlace,
  pemmaByLaundryPlace,
  pemmaByPillowPlace,
  pemmaByToyBasketPlace,
  rabbitPlace,
} from './places.ts';
import { bedCover, curtain, pillow } from './props.ts';
import { bedroomRabbit } from './rabbit.ts';
import {
  racingCarOnFloor,
  teddyOnFloor,
  toyBasket,
  toyCarOnFloor,
  toyDogOnFloor,
  toyFishOnFloor,
  toyRabbitInWardrobe,
  toyRabbitOnFloor,
  toyRooster,
  toyTortoiseOnFloor,
} from './toys.ts';
import { colourPileInWardrobe, hangingDresses, leftDoor, rightDoor, shelf, wardrobe, whitePileInWardrobe } from './wardrobe.ts';
import { momBubble, pemmaBubble } from './wishes.ts';

/** The back of the room. The level card shows it too, with another tortoise and with other names for the doors. */
export const bedroomRoom = <L extends string, R extends string>(left: L, right: R, tortoise: ClipSymbol) => [
  // The wardrobe
  dustPatch.named('dust').at(dustOnDoorsPlace),
  dustPatch.named('dirt').at(dustOnWardrobePlace),
  leftDoor.named(left).at({ x: 127.7, y: 208.7 }),
  rightDoor.named(right).at({ x: 162.7, y: 190 }),
  wardrobeSide.at(wardrobePlace),
  toyRooster.named('soft31').at(softToysInWardrobe.soft31),
  hangingDresses.named('new_dress').at(hangingDressesPlace),
  colourPileInWardrobe.named('color1').at(colourPileInWardrobePlace),
  whitePileInWardrobe.named('white1').at(whitePileInWardrobePlace),
  ...shelf,
  toyRabbitInWardrobe.named('soft41').at(softToysInWardrobe.soft41),
  toyFishOnFloor.named('soft21').at(softToysInWardrobe.soft21),
  toyDog.named('soft51').at(softToysInWardrobe.soft51),
  teddy.named('soft11').at(softToysInWardrobe.soft11),
  wardrobeInside.at(wardrobePlace),

  // The table at the window, and the floor
  loosePencils.named('pencil').at(pencilsPlace),
  socks.named('dirty4').at({ x: 464.9, y: 168, scale: [0.5, 0.46], skew: [-56.2, 123.8] }),
  socks.named('dirty5').at({ x: 498.5, y: 165.8, scale: [0.5, 0.42], skew: [64.2, 55.3] }),
  bedroomRabbit.named('rabbit2').at(rabbitPlace),
  hangingDuster.named('duster').at(dusterPlace),
  tortoise.named('hard2').at({ x: 271.4, y: 284.7, scale: 0.95 }),
  candyBox.named('candy').at(candyBoxPlace),
  crumpledTowel.named('dirty1').at({ x: 224.3, y: 288.8, scale: [0.72, 0.6] }),
  wardrobe.at(wardrobePlace),
  pencilBox.named('pencil2').at(pencilBoxPlace),
  tableLamp.at({ x: 577.2, y: 127, scale: 0.958, mirrored: true }),
  paperPile.named('paper').at(paperPilePlace),
  windowTable.at({ x: 483.4, y: 227.6, reg: [-42.1, 0] }),
  curtain.named('curtain2').at(rightCurtainPlace),
  curtain.named('curtain1').at(leftCurtainPlace),
  picture('bedroom/bedroom-background'),
];

/**
 * The order is the depth: what stands earlier covers what stands later, so the toy basket hides
 * part of Pemma behind it, and the room with its wallpaper must stay last. The names are what
 * `setParts` in the clips goes by, for example `pencil2` and `paper1`, so renaming a part here
 * breaks those calls. The zones are plain stage coordinates and do not follow places.ts:
 * `hitBaby4` spans x 170.4 to 288.5 around Pemma at the wardrobe, who stands at 224.5. When a
 * place moves, its zone has to be moved too. `hitBaby7` lies around the rocking horse.
 */
export const bedroom = symbol('Level2', {
  layers: [
    offStage([
      carriedTeddy.named('Dsoft1'),
      carriedFish.named('Dsoft2'),
      carriedRooster.named('Dsoft3').at({ mirrored: true }),
      carriedToyRabbit.named('Dsoft4').at({ scale: 0.7 }),
      carriedDog.named('Dsoft5'),
      carriedRacingCar.named('Dhard1'),
      carriedTortoise.named('Dhard2'),
      carriedBall.named('Dhard3'),
      carriedToyEngine.named('Dhard4'),
      carriedToyCar.named('Dhard5'),
      carriedWhiteCloth.named('Dcloth1'),
      carriedPinkStripedCloth.named('Dcloth2'),
      carriedWhiteDress.named('Dcloth3'),
      carriedYellowDress.named('Dcloth4'),
      carriedPemmaDress.named('Dcloth5'),
      carriedTowel.named('Dcloth6'),
      carriedDirtyTowel.named('Ddirty1').at({ scale: 0.75 }),
      carriedDirtyGreenDress.named('Ddirty2').at({ scale: 0.65 }),
      carriedDirtyPinkDress.named('Ddirty3').at({ scale: 0.75 }),
      carriedSocks.named('Ddirty4').at({ scale: 0.772 }),
      carriedSocks2.named('Ddirty5').at({ scale: 0.679 }),
      carriedCurtain.named('Dcurtain'),
      carriedDuster.named('Dduster'),
      carriedPencil.named('Dpencil1'),
      carriedPapers.named('Dpaper1').at({ scale: 0.8 }),
      carriedCandy.named('Dcandy').at({ scale: 1.61 }),
      carriedCake.named('Dcake'),
      carriedNewDress.named('Dnew_dress').at({ scale: 0.85 }),
      carriedWhiteClothes.named('Dwhite').at({ scale: 0.8 }),
      carriedColouredClothes.named('Dcolor').at({ scale: 0.8 }),
      carriedPemma.named('Dbaby').at({ scale: 0.529, mirrored: true }),
      carriedMom.named('Dmom'),
      carriedRabbit.named('Drabbit').at({ scale: 0.417, mirrored: true }),
    ]),
    bigHand.named('bigHand').at({ x: 721.3, y: -70.6 }),
    linkButtons,
    hand.named('hand').at(handPlace),

    // Where people and things are put down or picked up
    zoneOver('hitBaby7', 657.7, 784.8, 115.7, 351.8),
    zoneOver('hitBaby1', 604.7, 749.8, 92.1, 351.8),
    zoneOver('hitBaby6', 104, 222.1, 155.4, 400.6),
    zoneOver('hitBaby5', 662.9, 790, 207.1, 443.2),
    zoneOver('hitBaby4', 170.4, 288.5, 151.2, 383.3),
    zoneOver('hitBaby3', 411, 543.1, 99.1, 329.3),
    zoneOver('hitBaby2', 377.8, 509.9, 159.4, 401.6),
    zoneOver('hitMom3', 220, 336.1, 41.2, 337.5),
    zoneOver('hitMom1', 209.5, 337.6, 73.7, 413.9),
    zoneOver('hitMom5', 322.4, 460.5, 75, 359.2),
    zoneOver('hitMom2', 320.2, 436.3, 44.7, 317),
    zoneOver('hitDoor2', 90.6, 208.5, 30, 305),
    zoneOver('hitDust', 88.9, 161.6, 229.4, 314.5),
    zoneOver('hitCake', 312.3, 371.4, 209.6, 238.6),
    zoneOver('hitRabbit2', 270.4, 386.5, 197.4, 283.5),

    momBubble.named('hintM').at({ x: 405, y: 76.5, scale: 0.868, reg: [0.3, 0.4] }),
    pemmaBubble.named('hintH').at({ x: 461.9, y: 69.3, scale: 0.868, mirrored: true, reg: [-0.4, 0.4] }),

    // In front
    ballOnFloor.named('hard3').at({ x: 597.7, y: 445.2, scale: 1.35 }),
    toyBasket.named('basketT').at(toyBasketPlace),
    pemmaByBasket.named('baby5').at(pemmaByToyBasketPlace),

    // On the bed
    toyRabbitOnFloor.named('soft4').at({ x: 160, y: 408.5, scale: 0.7 }),
    toyCarOnFloor.named('hard5').at({ x: 438.2, y: 443.1, scale: 1.02 }),
    colourPile.named('color').at({ x: 212.2, y: 355.4 }),
    teddyOnFloor.named('soft1').at({ x: 319.8, y: 440.8, scale: [0.86, 0.8], turn: -8 }),
    greenDress.named('dirty2').at({ x: 219.5, y: 386.6, scale: [0.92, 0.8] }),
    whitePile.named('white').at({ x: 164.2, y: 355.6 }),
    whiteDressLying.named('cloth3').at({ x: 292.3, y: 440.2, scale: [0.9, 0.66] }),
    pemmaDress.named('cloth5').at(pemmaDressPlace),
    pinkStripedCloth.named('cloth2').at({ x: 216.3, y: 407.7, scale: 0.54 }),
    yellowDress.named('cloth4').at({ x: 154, y: 429.3, scale: [0.9, 0.66] }),
    towel.named('cloth6').at({ x: 347.8, y: 439.6, scale: 0.8 }),
    whiteCloth.named('cloth1').at({ x: 92.7, y: 328.5 }),
    pillow.named('pillow').at(pillowPlace),
    whiteBasket.named('basketC').at(whiteBasketPlace),
    colourBasket.named('basketW').at(colourBasketPlace),
    bedCover.named('bed_sheet').at(bedCoverPlace),
    bed.named('bed').at(bedPlace),

    // Behind the bed and at the wardrobe
    momByBed.named('mom5').at(momMakingBedPlace),
    pemmaInRoom.named('baby6').at(pemmaByPillowPlace),
    pemmaInRoom.named('baby2').at(pemmaByClothBasketsPlace),
    momByBed.named('mom1').at(momByBedPlace),
    pemmaAtWardrobe.named('baby4').at(pemmaAtWardrobePlace),

    // On the rug
    toyRooster.named('soft3').at({ x: 153.2, y: 322.4, scale: 1.15, mirrored: true }),
    racingCarOnFloor.named('hard1').at({ x: 479.3, y: 303.3, scale: 0.86 }),
    toyDogOnFloor.named('soft5').at({ x: 776.1, y: 343.8, scale: 0.95 }),
    muddyDress.named('dirty3').at({ x: 615.4, y: 386.4, scale: [0.86, 0.56], skew: [-18, 4] }),
    toyFishOnFloor.named('soft2').at({ x: 500.1, y: 329.1, scale: 1.1 }),
    toyEngineOnFloor.named('hard4').at({ x: 552.3, y: 335.1, scale: 1.15 }),

    // Further back
    momAtWardrobe.named('mom4').at(momComingBackPlace),
    momAtWardrobe.named('mom3').at(momAtWardrobePlace),
    bedroomRabbit.named('rabbit3').at({ x: 615.3, y: 345.9, scale: 0.38, reg: [0.8, 1.2] }),
    rockingHorse.named('rocker').at(rockingHorsePlace),
    momAtWindow.named('mom2').at(momAtWindowPlace),
    bedroomRabbit.named('rabbit1').at({ x: 501.1, y: 258, scale: 0.362, mirrored: true, reg: [-1.1, 1] }),
    laundryBasket.named('basketD').at(laundryBasketPlace),
    pemmaInRoom.named('baby1').at(pemmaByLaundryPlace),
    loosePencils.named('pencil1').at(fallenPencilsPlace),
    fallenPapers.named('paper1').at(fallenPapersPlace),
    pemmaAtTable.named('baby3').at(pemmaAtTablePlace),
    bedroomRoom('door1', 'door2', toyTortoiseOnFloor),
  ],
});

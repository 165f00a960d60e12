/**
 * The living room, from what the finger carries down to the wallpaper. Everything is there from the start; the rules hide what
 * appears later. Pemma has a separate clip for each of her six places, and Mom for each of her three.
 */
import { picture } from '../../art/words.ts';
import { linkButtons } from '../../links/button-clips.ts';
import { hangingDuster, laundryBasket } from '../../props/clothes-and-toys.ts';
import { carriedDuster } from '../../props/cutouts.ts';
import { bigHand } from '../../props/pointers.ts';
import { softToyBasket } from '../../props/soft-toys.ts';
import { offStage, zoneOver } from '../../props/unseen.ts';
import { box, filled, show, symbol } from '../../stage/index.ts';
import { carriedMom, carriedPemma } from './carried.ts';
import {
  armchairBack,
  armchairFront,
  blackShoes,
  bookCupboardInside,
  carriedAlbum,
  carriedBlackShoes,
  carriedBooks,
  carriedFishFood,
  carriedFlower,
  carriedGrannyPhoto,
  carriedLaundryBasket,
  carriedPurpleShoes,
  carriedRagDoll,
  carriedRemote,
  carriedToyFish,
  carriedToyRabbit,
  carriedVacuumCleaner,
  coffeeTable,
  fishBowlTable,
  purpleShoes,
  redShoes,
  televisionAerial,
} from './cutouts.ts';
import { fishBowl } from './fish.ts';
import { hand, handPlace } from './hand.ts';
import { carriedGlass, glassInMomHand, glassInPemmaHand, juiceGlass, juiceJug } from './juice.ts';
import { momStanding } from './mom/rigs.ts';
import { momOnSofa } from './mom-on-sofa/rigs.ts';
import { pemmaAtCupboard, pemmaAtFishBowl, pemmaByBasket, pemmaOnChair, pemmaOnSofa } from './pemma/rigs.ts';
import {
  albumPlace,
  blackShoesOnRackPlace,
  dusterPlace,
  fishBowlPlace,
  fishFoodPlace,
  flowerPotPlace,
  jugPlace,
  laundryBasketPlace,
  momGlassPlace,
  pemmaGlassPlace,
  photoOnFloorPlace,
  photoOnTablePlace,
  purpleShoesOnRackPlace,
  remotePlace,
  starBookInCupboardPlace,
  storyBookInCupboardPlace,
  toyBasketPlace,
  toyRabbitPlace,
  vacuumCleanerPlace,
  momAtTelevisionPlace,
  momBySofaPlace,
  momOnSofaPlace,
  pemmaAtFishBowlPlace,
  pemmaByBasketPlace,
  pemmaOnSofaPlace,
  pemmaOnChairPlace,
  pemmaAtCupboardPlace,
  pemmaAtShoeRackPlace,
} from './places.ts';
import {
  airConditioner,
  airConditionerLight,
  albumCupboardDoor,
  blackShoesOnFloor,
  bookCupboardDoor,
  carriedStoryBook,
  fishFood,
  fishFoodInPemmaHand,
  fixedCupboardDoors,
  flower,
  flowerPot,
  grannyPhoto,
  photoAlbum,
  purpleShoesOnFloor,
  ragDollOnFloor,
  remoteControl,
  shoeRack,
  starBook,
  storyBook,
  toyBasket,
  toyFishOnFloor,
  toyRabbitOnFloor,
  vacuumCleaner,
  vase,
} from './props.ts';
import { momBubble, pemmaBubble } from './wishes.ts';

/**
 * The scene is one long list in which order is depth: what comes earlier lies in front, and names
 * such as baby3 or soft2 let the rules find a part. The rug and the shade by the chair are drawn
 * as shapes here, in stage coordinates, and slipped in near the end of the list. The rug's far
 * edge is 207.6 wide and its near edge 295.2, which makes it seem to lie flat on the floor. At an
 * opacity of 0.302 the background still shows through.
 */
const rug = show(filled('M353.4 286.8L561 286.8L650.8 409.9L355.6 409.9Z', 'rgba(153, 0, 0, 0.302)'));
/**
 * The gradient runs from y 355 to 401, exactly the height of the box, 355 plus 46. Both stops are
 * the same colour, since #E3994F is 227, 153, 79, and only the opacity falls, so the shade fades
 * out with no visible lower edge. The gradient has its own stage coordinates: if you move the box,
 * move them by the same amount.
 */
const shadeByChair = show(
  filled(box(240, 355, 88, 46), {
    linear: [0, 355, 0, 401],
    stops: [
      [0, '#E3994F'],
      [1, 'rgba(227, 153, 79, 0)'],
    ],
  }),
);

/** What stands and hangs along the wall. The level card shows it too. */
export const furniture = () => [
  vacuumCleaner.named('cleaner').at(vacuumCleanerPlace),
  purpleShoesOnFloor.named('shoe2').at({ x: 136.3, y: 323.4, scale: 0.941 }),
  redShoes.at({ x: 131.6, y: 265.4, scale: 0.941 }),
  purpleShoes.named('shoe21').at(purpleShoesOnRackPlace),
  blackShoes.named('shoe11').at(blackShoesOnRackPlace),
  airConditionerLight.named('ac_btn').at({ x: 333.5, y: 8.2, scale: 0.941 }),
  airConditioner.at({ x: 423.5, y: 24.4, scale: 0.96 }),
  shoeRack.at({ x: 148, y: 243.6, scale: 0.941 }),
];

/**
 * Moving an entry changes what covers what. Pemma on her chair must stay between armchairFront and
 * armchairBack to sit in it, and the books in the cupboard must stay behind its doors. A person's
 * number ties clip and zone together: baby7 is put down on hitBaby7, which spans x 388.5 to 496
 * and y 70.5 to 283.4 and so contains her place at (446.5, 212.8). There is no zone for baby1,
 * where she starts. The zones of baby4 and baby5 overlap from x 110.7 to 178.1, so a point there
 * lies in both.
 */
export const livingRoom = symbol('Level3', {
  layers: [
    offStage([
      carriedToyFish.named('Dsoft2'),
      carriedToyRabbit.named('Dsoft3').at({ scale: 0.845 }),
      carriedMom.named('Dmom').at({ scale: 0.8 }),
      carriedPemma.named('Dbaby').at({ scale: 0.529, mirrored: true }),
      carriedLaundryBasket.named('DbasketD').at({ scale: 0.5 }),
      carriedStoryBook.named('Dbook2').at({ scale: [0.641, 0.653], skew: [-27.1, 0] }),
      carriedPurpleShoes.named('Dshoe2'),
      carriedBlackShoes.named('Dshoe1').at({ scale: 0.6 }),
      carriedGlass.named('Dglass1'),
      carriedVacuumCleaner.named('Dcleaner'),
      carriedRagDoll.named('Dsoft1'),
      carriedFlower.named('Dflower'),
      carriedGrannyPhoto.named('Dphoto2'),
      carriedAlbum.named('Dalbum1'),
      carriedDuster.named('Dduster').at({ scale: 0.78 }),
      carriedBooks.named('Dbook12'),
      fishFoodInPemmaHand.atFrame(0).at({}),
      carriedFishFood.named('Dfood'),
      glassInMomHand.atFrame(0).at({}),
      glassInPemmaHand.atFrame(0).at({}),
      carriedRemote.named('Dremote'),
      carriedGlass.named('Dglass2'),
    ]),
    bigHand.named('bigHand').at({ x: 721.3, y: -70.6 }),
    linkButtons,
    hand.named('hand').at(handPlace),
    momBubble.named('hintM').at({ x: 594.4, y: 100.9, scale: 0.941 }),
    pemmaBubble.named('hintH').at({ x: 340.1, y: 119.8, scale: 0.941 }),

    // Where people are put down
    zoneOver('hitBaby7', 388.5, 496, 70.5, 283.4),
    zoneOver('hitBaby6', 115.1, 245.2, 225.6, 474.5),
    zoneOver('hitBaby5', 110.7, 221.8, 58.2, 299.3),
    zoneOver('hitBaby4', 67, 178.1, 114.6, 355.7),
    zoneOver('hitBaby3', 493.5, 615.8, 216.7, 482),
    zoneOver('hitMom3', 536.3, 640, 92.4, 398),
    zoneOver('hitMom2', 490.3, 588.3, 20.4, 261.5),

    // The fish's table
    grannyPhoto.named('photo2').at(photoOnFloorPlace),
    // On its way back from Pemma it passes in front of the bowl
    fishFood.named('food').at(fishFoodPlace),
    pemmaAtFishBowl.named('baby6').at(pemmaAtFishBowlPlace),
    grannyPhoto.named('photo1').at(photoOnTablePlace),
    fishBowl.named('fish').at(fishBowlPlace),
    fishBowlTable.at({ x: 82.9, y: 452.7, scale: 0.941 }),

    // On the floor in front
    toyBasket.named('basketS').at(toyBasketPlace),
    toyFishOnFloor.named('soft2').at({ x: 336.1, y: 440.5, scale: 1.12 }),
    softToyBasket.at({ x: 971.7, y: 466.8, scale: 0.922 }),
    toyRabbitOnFloor.named('soft3').at(toyRabbitPlace),
    laundryBasket.named('basketD').at(laundryBasketPlace),
    pemmaByBasket.named('baby3').at(pemmaByBasketPlace),

    // The low table, and what lies on it
    flower.named('flower4').at({ x: 516.7, y: 357.3, scale: 0.941 }),
    flower.named('flower1').at({ x: 433.9, y: 350, scale: 0.988 }),
    flower.named('flower2').at({ x: 449.1, y: 362.4, scale: 0.988 }),
    flowerPot.named('pot').at(flowerPotPlace),
    remoteControl.named('remote').at(remotePlace),
    juiceGlass.named('glass1').at(pemmaGlassPlace),
    juiceGlass.named('glass2').at(momGlassPlace),
    juiceJug.named('jug').at(jugPlace),
    starBook.named('book12').at({ x: 412.4, y: 294.8, scale: [0.894, 0.942], skew: [18.4, 0] }),
    storyBook.named('book2').at({ x: 418, y: 300.7, scale: [0.573, 0.528], skew: [-10.2, 0] }),
    coffeeTable.at({ x: 495.9, y: 337.1, scale: 0.941 }),

    // Before the television, and on the sofa
    momStanding.named('mom3').at(momAtTelevisionPlace),
    pemmaOnSofa.named('baby7').at(pemmaOnSofaPlace),
    momOnSofa.named('mom1').at(momOnSofaPlace),

    // Pemma's chair and the television
    ragDollOnFloor.named('soft1').at({ x: 714.8, y: 355.4, scale: 0.467, turn: -0.4 }),
    armchairFront.at({ x: 241.7, y: 382.1, scale: 1.039, reg: [0.3, 0.3] }),
    pemmaOnChair.named('baby1').at(pemmaOnChairPlace),
    armchairBack.at({ x: 263.5, y: 332, scale: 1.039, reg: [0.4, 0.1] }),
    televisionAerial.at({ x: 759.7, y: 149.3, scale: 0.941, reg: [0.1, 12.7] }),
    picture('living-room/television-on-cabinet').at({ x: 677.3, y: 141.5, scale: [0.709, 0.71] }),
    momStanding.named('mom2').at(momBySofaPlace),

    // The cupboard on the left, and what is in it
    pemmaAtCupboard.named('baby4').at(pemmaAtCupboardPlace),
    albumCupboardDoor.named('door2').at({ x: 50.5, y: 249.9, scale: [1.056, 0.941] }),
    bookCupboardDoor.named('door').at({ x: 50.9, y: 179.3, scale: [1.037, 0.941] }),
    blackShoesOnFloor.named('shoe1').at({ x: 63.5, y: 302.3, scale: [1.089, 0.988] }),
    vase.at({ x: 11, y: 92.4, scale: [1.037, 0.941] }),
    fixedCupboardDoors.at({ x: 9.7, y: 252.9, scale: [1.037, 0.941] }),
    photoAlbum.named('album1').at(albumPlace),
    picture('living-room/book-cupboard-top').at({ x: -29.4, y: 128.9, scale: [0.238, 0.215] }),
    starBook.named('book11').at(starBookInCupboardPlace).shadow('rgba(0, 0, 0, 0.25)', 2, 1),
    storyBook.named('book21').at(storyBookInCupboardPlace).shadow('rgba(0, 0, 0, 0.25)', 2, 1),
    bookCupboardInside.at({ x: 18.8, y: 255.7, scale: [1.037, 0.941], reg: [-0.5, 0.1] }),

    // Along the wall
    pemmaAtCupboard.named('baby5').at(pemmaAtShoeRackPlace),
    picture('living-room/blue-sofa').at({ x: 356.7, y: 166.1, scale: 0.5 }),
    hangingDuster.named('duster').at(dusterPlace),
    furniture(),
    rug,
    picture('living-room/vacuum-cleaner-hook-board').at({ x: 583.5, y: 173.7, scale: 0.296 }),
    shadeByChair,
    picture('living-room/living-room-background').at({ x: -38.3, y: -5.5, scale: 0.5 }),
  ],
});

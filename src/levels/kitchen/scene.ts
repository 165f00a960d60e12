/**
 * The kitchen, from what the finger carries down to the wallpaper. All is there from the start; the rules hide what has not
 * come yet. Whoever is carried to a place is another clip there: Pemma has six, Mom four.
 */
import { picture } from '../../art/words.ts';
import { linkButtons } from '../../links/button-clips.ts';
import { carriedCookie, cuttingBoard, dustPatch, fixedCupboardDoor, plateOnCounter, waterGlass } from '../../props/cutouts.ts';
import { bigHand } from '../../props/pointers.ts';
import { emptyMixer, zoneOver } from '../../props/utility.ts';
import { symbol, type ClipSymbol, type Part } from '../../stage/index.ts';
import {
  carriedDryingCloth,
  carriedGlobe,
  carriedMom,
  carriedPemma,
  carriedPot,
  carriedSoap,
  carriedSponge,
  carriedToys,
} from './carried.ts';
import { cat } from './cat/rigs.ts';
import { fridge } from './fridge.ts';
import { hand, handPlace } from './hand.ts';
import { momAtSink } from './mom-at-sink/rigs.ts';
import { momComingIn, momStanding } from './mom/rigs.ts';
import { pemmaAtStove, pemmaByChair, pemmaByDustbin, pemmaBySink } from './pemma/rigs.ts';
import {
  catBowlPlace,
  catPlace,
  chairPlace,
  dryRackPlace,
  dustbinPlace,
  momAtSinkPlace,
  momAtTablePlace,
  pemmaAtStovePlace,
  pemmaByChairPlace,
  pemmaByDustbinPlace,
  pemmaBySinkPlace,
  pemmaOnTablePlace,
  spiltMilkPlace,
  tableDustPlace,
  tablePlace,
  toyGasBottlePlace,
  toyPotPlace,
  toyStovePlace,
} from './places.ts';
import { pemmaOnTable } from './pemma-sitting/rigs.ts';
import {
  appleBasket,
  apron,
  bananaPeelOnFloor,
  broom,
  catBowl,
  chair,
  dustbin,
  globe,
  globeOnStand,
  iceCream,
  openCookieJar,
  saladBowl,
  smallTable,
  toyGasBottle,
  toyMixer,
  toyPot,
  toySpoonOnTable,
  toyStove,
  toysPutAway,
  wipingClothOnTable,
} from './props.ts';
import { dryRack, wetRack } from './racks.ts';
import {
  backDoor,
  basin,
  cookieJar,
  cornerDoor,
  cup,
  dryingCloth,
  endDoor,
  middleDoor,
  plateStack,
  shine,
  soapBottle,
  spongeOnSink,
  tap,
  utensilRail,
} from './sink-things.ts';
import {
  carriedAppleBasket,
  carriedApron,
  carriedBananaPeel,
  carriedBroom,
  carriedCatBowl,
  carriedCookieJar,
  carriedCup,
  carriedCupStack,
  carriedGlass,
  carriedGlassGroup,
  carriedIceCreamCup,
  carriedIceCreamSpoon,
  carriedPlate,
  carriedPlatePair,
  carriedPlateStack,
  carriedSalad,
  carriedSpoon,
  carriedToyMixer,
  carriedWipingCloth,
  kitchenTable,
  spiltMilk,
} from './cutouts.ts';
import { momBubble, pemmaBubble } from './wishes.ts';

/** Waiting to the right of the stage until a finger picks them up. */
const offStage = <N extends string>(parts: readonly Part<N>[]) =>
  parts.map((part, i) => part.at({ x: 900 + 110 * (i % 5), y: 100 + 110 * Math.floor(i / 5) }));

/** The room itself. The card before the level shows it too, with another sponge. */
export const kitchenRoom = (sponge: ClipSymbol) => [
  // The wall cupboards, and what is in them
  cornerDoor.named('door2').at({ x: 482.9, y: 58.4, scale: [1.207, 1.097] }),
  backDoor.named('door1').at({ x: 370.3, y: 53.9 }),
  fixedCupboardDoor.at({ x: 545.4, y: 68.9, scale: [1.207, 1.097] }),
  endDoor.named('door4').at({ x: 742.9, y: 96.9, scale: [1.325, 1.154] }),
  middleDoor.named('door3').at({ x: 633.5, y: 79.9, scale: [1.325, 1.154] }),
  broom.named('broom').at({ x: 20.5, y: 216.3, scale: 0.62, turn: -6 }),
  cup.named('cup2').at({ x: 372.9, y: 82.5, scale: [0.956, 0.566] }),
  cup.named('cup1').at({ x: 350.5, y: 82.5, scale: [0.956, 0.566] }),
  waterGlass.at({ x: 319.1, y: 76.3 }),
  waterGlass.at({ x: 328.9, y: 66.5 }),
  waterGlass.at({ x: 305.9, y: 66.5 }),
  plateOnCounter.at({ x: 351.5, y: 55.8, scale: [0.289, 0.338], skew: [-69, 111] }),
  picture('kitchen/orange-juice-bottle').at({ x: 357.3, y: 16.7, scale: 0.172 }),
  cuttingBoard.named('cuttingBoard').at({ x: 403.4, y: 58.8, scale: [0.229, 0.181], skew: [-76.7, 107.2] }),
  picture('kitchen/blue-teapot').at({ x: 384, y: 54, scale: 0.25 }),
  plateStack.named('dish').at({ x: 649.8, y: 135, scale: 1.058 }),
  cookieJar.named('cookie1').at({ x: 483, y: 95, scale: 0.484 }),

  // The worktops and what stands before them
  bananaPeelOnFloor.named('banana').at({ x: 425, y: 442 }),
  sponge.named('scrub').at({ x: 676, y: 318, scale: 0.882 }),
  smallTable.at({ x: 294.3, y: 302.1, scale: 0.638, reg: [50.4, 62.1] }),
  fridge.named('fridge').at({ x: 218.9, y: 227.6, scale: 0.899 }),
  toysPutAway.named('gas1').at({ x: 308.1, y: 202.1, scale: 0.97, reg: [-0.4, 0] }),
  dryRack.named('dry_rack').at(dryRackPlace),
  shine.at({ x: 456, y: 212.1, scale: [0.582, 0.151], skew: [4.8, 0], reg: [65, 90.3] }),
  dryingCloth.named('cloth').at({ x: 361.8, y: 260.7, scale: 0.838, reg: [0.1, 0.1] }),
  basin.named('basin').at({ x: 500.7, y: 238, scale: 0.922, turn: -3, reg: [-134.3, -84.7] }),
  soapBottle.named('soap').at({ x: 722, y: 256, scale: 0.95 }),
  picture('kitchen/oven-gloves').at({ x: 744, y: 197, scale: 0.333 }),
  picture('kitchen/utensil-crock').at({ x: 460, y: 158, scale: 0.25 }),
  cuttingBoard.named('cuttingBoard_1').at({ x: 403.4, y: 58.8, scale: [0.229, 0.181], skew: [-76.7, 107.2] }),
  wetRack.named('wet_rack').at({ x: 551.7, y: 245.1, scale: 0.922, turn: -3.3 }),
  utensilRail.named('rack').at({ x: 541, y: 172 }),
  picture('kitchen/kitchen-rug').at({ x: 386, y: 354, scale: 0.5 }),
  picture('kitchen/kitchen-background'),
];

/**
 * The order of this list is the depth, so moving an entry changes what it covers. Both catBowl
 * clips share catBowlPlace: 'milkC1' is listed before the table and drawn over it, 'milkC2' after
 * the table and so behind it. emptyMixer likewise has the same place as toyMixer, and the two
 * should move together. offStage sets the carried clips out five to a row by their index: Dsalad,
 * index 7, goes to x 900 + 2 * 110 = 1120 and y 100 + 110 = 210. Adding one in the middle shifts
 * the waiting places of those after it.
 */
export const kitchen = symbol('Level1', {
  layers: [
    offStage([
      carriedToys.named('Dpot').at({ scale: 1.69 }),
      carriedAppleBasket.named('Dapple1'),
      carriedWipingCloth.named('DclothM'),
      carriedSponge.named('Dscrub').shadow('rgba(0, 0, 0, 0.25)', 1, 1),
      carriedSoap.named('Dsoap').at({ scale: 0.95 }),
      carriedIceCreamSpoon.named('DiceC1'),
      carriedIceCreamCup.named('DiceC'),
      carriedSalad.named('Dsalad').at({ scale: 0.855 }),
      carriedBananaPeel.named('Dbanana'),
      carriedPot.at({}),
      carriedCookie.named('Dcookie').at({ scale: 0.708, turn: 0.3 }),
      carriedCookieJar.named('Dcookie1').at({ scale: 0.81 }),
      carriedSpoon.named('Dspoon'),
      carriedCup.named('Dcup').at({ turn: 179.6 }),
      carriedDryingCloth.named('Dcloth').at({ scale: 0.95 }),
      carriedApron.named('Dapron'),
      carriedBroom.named('Dbroom').at({ mirrored: true }),
      carriedMom.named('Dmom'),
      carriedToyMixer.named('Dmixer'),
      carriedSpoon.named('DspoonH'),
      carriedGlass.named('Dglass'),
      carriedPlate.named('Ddish'),
      carriedGlobe.named('Dglobe1'),
      carriedCatBowl.named('DmilkC1'),
      carriedPemma.named('Dbaby').at({ scale: 0.529, mirrored: true }),
      carriedCupStack.named('Dcup1'),
      carriedGlassGroup.named('Dglass1'),
      carriedPlateStack.named('Ddish1'),
      carriedPlatePair.named('Ddish2'),
    ]),
    bigHand.named('bigHand').at({ x: 1083.4, y: 66 }),
    linkButtons,
    momBubble.named('hintM').at({ x: 390.1, y: 90.1, scale: 0.882, mirrored: true, reg: [0, 0.1] }),
    pemmaBubble.named('hintH').at({ x: 259.1, y: 133.5, scale: 0.882 }),

    // What Pemma wants first, and where things and people are put down or picked up
    toySpoonOnTable.named('spoonH').at({ x: 199, y: 403, turn: 20 }),
    zoneOver('hitIceC', 151.6, 256.1, 284.9, 392.1),
    zoneOver('hitToy', 258.4, 343.6, 176.6, 225.7),
    zoneOver('hitApple', 202.3, 287.5, 178.2, 275.1),
    zoneOver('hitSalad', 153.9, 239.1, 178.2, 275.1),
    zoneOver('hitMom1', 407.8, 538.7, 86.8, 396.6),
    zoneOver('hitBaby1', 56, 173.1, 150.9, 412.8),
    zoneOver('hitMom3', 222.4, 353.3, 76.8, 347.3),
    zoneOver('hitMom2', 90.9, 208, 78.4, 340.3),
    zoneOver('hitMilkF', 339.3, 428, 329.2, 395),
    zoneOver('hitBaby6', 86.3, 208, 108.5, 374.4),
    zoneOver('hitBaby5', 144.2, 265.9, 123.9, 389.8),
    zoneOver('hitBaby4', 479.3, 601, 218.6, 484.5),
    zoneOver('hitBaby3', 329.8, 451.5, 107.1, 315.5),
    zoneOver('hitDryDish', 389.4, 463.6, 132.4, 197.7),
    zoneOver('hitWetSpoon', 325.2, 346.3, 141.7, 197.6),
    zoneOver('hitWetCup', 362.7, 398, 149.8, 198.4),
    zoneOver('hitWetRack', 514.6, 611.7, 193.9, 242.5),
    zoneOver('hitBaby2', 229.2, 350.9, 78.5, 269.2),
    zoneOver('hitDishB', 553.9, 656.3, 239.2, 315.1),

    hand.named('hand').at(handPlace),

    // On the table and the right worktop
    appleBasket.named('apple1').at({ x: 284, y: 410, scale: 0.62 }),
    wipingClothOnTable.named('clothM').at({ x: 262, y: 387, mirrored: true }),
    apron.named('apron').at({ x: 712, y: 438.6 }),
    openCookieJar.named('cookie2').at({ x: 250, y: 380 }),
    globe.named('globe1').at({ x: -56.9, y: 380 }),
    iceCream.named('iceC1').at({ x: 204, y: 366, scale: 0.95 }),
    saladBowl.named('salad').at({ x: 748.1, y: 350.8, scale: 0.66 }),
    catBowl.named('milkC1').at(catBowlPlace),
    globeOnStand.named('globe2').at({ x: 134.3, y: 344.5, scale: 0.967 }),
    toyMixer.named('mixer').at({ x: 146.7, y: 408.9, scale: 0.796, mirrored: true, reg: [-0.2, 0.1] }),
    toyGasBottle.named('cylinder').at(toyGasBottlePlace),
    toyPot.named('pot').at(toyPotPlace),
    toyStove.named('gas').at(toyStovePlace),
    emptyMixer.named('mixer_1').at({ x: 146.7, y: 408.9, scale: 0.796, mirrored: true, reg: [-0.2, 0.1] }),
    dustPatch.named('dirt').at(tableDustPlace),
    kitchenTable.named('table').at(tablePlace),
    momStanding.named('mom3').at(momAtTablePlace),
    pemmaAtStove.named('baby1').at(pemmaAtStovePlace),

    // On the floor
    chair.named('chair').at(chairPlace),
    pemmaByChair.named('baby5').at(pemmaByChairPlace),
    spiltMilk.named('milk_floor').at(spiltMilkPlace),
    catBowl.named('milkC2').at(catBowlPlace),
    cat.named('cat').at(catPlace),
    dustbin.named('dustbin').at(dustbinPlace),
    pemmaByDustbin.named('baby4').at(pemmaByDustbinPlace),
    tap.named('tap').at({ x: 660, y: 254, scale: 1.333 }),
    momComingIn.named('mom4').at({ x: 303.8, y: 184.9, scale: 0.999 }),
    momAtSink.named('mom1').at(momAtSinkPlace),
    pemmaBySink.named('baby3').at(pemmaBySinkPlace),
    pemmaOnTable.named('baby2').at(pemmaOnTablePlace),
    pemmaAtStove.named('baby6').at({ x: 156.7, y: 254.2, scale: 0.471, mirrored: true }),
    momStanding.named('mom2').at({ x: 140.1, y: 151.8, scale: 0.911 }),
    kitchenRoom(spongeOnSink),
  ],
});

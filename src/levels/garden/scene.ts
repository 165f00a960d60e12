/**
 * The back garden, from what the finger carries down to the lawn. Everything is there from the start; the rules hide what appears
 * later. Pemma has a separate clip for each of her eight places, and Mom for each of her four.
 */
import { picture } from '../../art/words.ts';
import { linkButtons } from '../../links/button-clips.ts';
import { carriedCookie, leavesOverhead } from '../../props/cutouts.ts';
import { bigHand } from '../../props/pointers.ts';
import { softToyBasket } from '../../props/soft-toys.ts';
import { offStage, zoneOver } from '../../props/unseen.ts';
import { symbol, type ClipSymbol } from '../../stage/index.ts';
import { bird } from './bird.ts';
import {
  carriedDoll,
  carriedFish,
  carriedHardToy,
  carriedLeaves,
  carriedMom,
  carriedMomGlass,
  carriedPemma,
  carriedPemmaGlass,
  carriedRabbit,
  carriedSprayBottle,
  carriedToyRabbit,
  carriedToys,
} from './carried.ts';
import {
  carriedBat,
  carriedClothespin,
  carriedLeavesBasket,
  carriedNapkin,
  carriedNapkinBox,
  carriedPinkBall,
  carriedRake,
  carriedSmoothie,
} from './cutouts.ts';
import { dryingRack } from './drying-rack.ts';
import { hand, handPlace } from './hand.ts';
import { carriedGarment, garmentInMomHand, laundryBasket } from './laundry.ts';
import { leavesBasket, leavesUnderTree, spiltLeaves } from './leaves.ts';
import { momAtTableAndRack, momBySwing, momSeated } from './mom/rigs.ts';
import { pemmaAtBallStand, pemmaAtTubs, pemmaByChair, pemmaByLeaves, pemmaOnChair, pemmaOnGrass } from './pemma/rigs.ts';
import { swing } from './pemma/swing.ts';
import {
  momAtRackPlace,
  momAtTablePlace,
  momBySwingPlace,
  momSeatedPlace,
  pemmaAtBallStandPlace,
  pemmaAtDustbinPlace,
  pemmaAtRackPlace,
  pemmaAtTubsPlace,
  pemmaByChairPlace,
  pemmaByLeavesPlace,
  pemmaOnChairPlace,
  ballStandPlace,
  batPlace,
  birdPlace,
  cleanTubPlace,
  clothPlace,
  cookiePlace,
  dryingRackPlace,
  dustbinPlace,
  hitBallPlace,
  laundryBasketPlace,
  leavesBasketPlace,
  leavesOverheadPlace,
  leavesPlace,
  momChairPlace,
  pemmaChairPlace,
  pemmaSmoothiePlace,
  rabbitLeavingPlace,
  rabbitPlace,
  rakePlace,
  smoothiePlace,
  soapyTubPlace,
  spiltLeavesPlace,
  spiltSmoothiePlace,
  sprayBottlePlace,
  swingPlace,
  tablePlace,
  toyBasketPlace,
} from './places.ts';
import {
  ballOnGrass,
  ballStand,
  batOnGrass,
  clothOnTable,
  cookie,
  dustbin,
  gardenChair,
  gardenTable,
  momGardenChair,
  napkinBoxOnTable,
  rake,
  sprayBottleOnTable,
} from './props.ts';
import { gardenRabbit } from './rabbit.ts';
import { momSmoothie, pemmaSmoothie, spiltSmoothie } from './smoothie.ts';
import { cleanTub, soapyTub } from './tubs.ts';
import { momBubble, pemmaBubble } from './wishes.ts';

/** What Pemma plays with. The level card shows it too, with another bat. */
export const ballGame = (bat: ClipSymbol) => [
  ballOnGrass.named('ball3').at(hitBallPlace),
  ballOnGrass.named('ball2').at({ x: 196.9, y: 290, scale: 0.904 }),
  ballOnGrass.named('ball1').at({ x: 220.9, y: 283.1, scale: 0.904 }),
  bat.named('bat').at(batPlace),
  ballStand.named('ball_stand').at(ballStandPlace),
];

/**
 * The order of the layers is the depth, with the first one on top, so moving a line changes what
 * covers what. Scripts reach the parts by name: rabbit.ts, for one, sets `leaves_basket` to
 * `fall`, so a renamed part needs its users changed too. Zones take left, right, top and bottom:
 * `hitPin` reaches from 490.8 to 537.2 across and from 276.8 to 319.4 down. The `hitBaby` zones
 * are all 114.5 by 200.4. Some clips stand here twice, such as `gardenRabbit` as `rabbit` and
 * `rabbit1`, and an edit to one of those shows in both places.
 */
export const garden = symbol('Level4', {
  layers: [
    offStage([
      garmentInMomHand.at({}),
      carriedGarment.named('Ddress').at({ scale: 0.922 }),
      carriedToyRabbit.named('Dsoft41').at({ scale: 0.85 }),
      carriedDoll.named('Dsoft11').at({ scale: 0.85 }),
      carriedFish.named('Dsoft21').at({ scale: 0.85 }),
      carriedHardToy.named('Dhard').at({ scale: 0.922 }),
      carriedClothespin.named('Dpin').at({ scale: 0.55 }),
      carriedLeavesBasket.named('Dleaves_basket').at({ scale: 0.922 }),
      carriedToys.named('Dtoy').at({ scale: 0.8, turn: 20 }),
      carriedCookie.named('Dc1').at({ scale: 0.2 }),
      carriedRabbit.named('Drabbit').at({ scale: 0.372 }),
      carriedSmoothie.named('DhitMilkShake'),
      carriedMom.named('Dmom'),
      carriedPemma.named('Dbaby').at({ scale: 0.529, mirrored: true }),
      carriedNapkin.named('Dcloth'),
      carriedSprayBottle.named('Dcleaner'),
      carriedNapkinBox.named('Dpaper').at({ scale: 1.155 }),
      carriedMomGlass.named('DjuiceM'),
      carriedPemmaGlass.named('DjuiceH'),
      carriedRake.named('Drake'),
      carriedPinkBall.named('Dball'),
      carriedBat.named('Dbat'),
      carriedLeaves.named('Dleaves').at({ scale: 0.908 }),
    ]),
    bigHand.named('bigHand').at({ x: 905.4, y: -46 }),
    linkButtons,
    hand.named('hand').at(handPlace),
    momBubble.named('hintM').at({ x: 234, y: 154, scale: 0.922, mirrored: true }),
    pemmaBubble.named('hintH').at({ x: 254, y: 154, scale: 0.922 }),

    // Where people and things are put down or picked up
    zoneOver('hitPin', 490.8, 537.2, 276.8, 319.4),
    zoneOver('hitDropMilk', 161.8, 287.9, 298.4, 406.7),
    zoneOver('hitMilkShake', 309.8, 421.1, 254.6, 344.3),
    zoneOver('hitBasketD', 161.9, 273.2, 141, 230.7),
    zoneOver('hitBaby8', 474.4, 588.9, 42.4, 242.8),
    zoneOver('hitBaby7', 69.2, 183.7, 187.9, 388.3),
    zoneOver('hitBaby5', 244.3, 358.8, 51.5, 251.9),
    zoneOver('hitBaby6', 550.8, 665.3, 224.7, 425.1),
    zoneOver('hitBaby4', 618, 732.5, 124.8, 325.2),
    zoneOver('hitBaby3', 513.9, 628.4, 184.3, 384.7),
    zoneOver('hitBaby2', 137.5, 252, 164.9, 365.3),
    zoneOver('hitBaby1', 135.8, 250.3, 59, 259.4),
    // The door of the house, and the lawn before it
    zoneOver('hitMomD', 78, 253, 12, 292.2),
    zoneOver('hitMom3', 664.2, 788.3, 127.9, 412.6),
    zoneOver('hitMom2', 337.3, 460.8, 93, 421.9),
    zoneOver('hitMom4', 291.6, 395.1, 135.8, 373.1),
    zoneOver('hitMom1', 403.8, 507.3, 33.5, 270.8),

    // In front
    bird.named('bird').at(birdPlace),
    dryingRack.named('rack').at(dryingRackPlace),
    momAtTableAndRack.named('mom3').at(momAtRackPlace),
    pemmaOnGrass.named('baby6').at(pemmaAtRackPlace),

    // On the table
    spiltSmoothie.named('milk').at(spiltSmoothiePlace),
    cookie.named('c1').at(cookiePlace),
    picture('food/cookie-plate-in-garden').at({ x: 193.9, y: 388.9, scale: 0.25 }),
    clothOnTable.named('cloth').at(clothPlace),
    sprayBottleOnTable.named('cleaner').at(sprayBottlePlace),
    momSmoothie.named('juiceM').at(smoothiePlace),
    napkinBoxOnTable.named('paper').at({ x: 321.3, y: 449.9, scale: 1.065 }),
    pemmaSmoothie.named('juiceH').at(pemmaSmoothiePlace),
    picture('garden/garden-table-mat').at({ x: 178.1, y: 384.2, scale: [0.183, 0.182] }),
    picture('shadows/floor-shadow-oval').at({ x: 182.3, y: 388, scale: [0.163, 0.376] }),
    pemmaAtBallStand.named('baby1').at(pemmaAtBallStandPlace),
    gardenTable.named('table').at(tablePlace),

    // Behind it
    momAtTableAndRack.named('mom2').at(momAtTablePlace),
    pemmaOnChair.named('baby7').at(pemmaOnChairPlace),
    pemmaByChair.named('baby2').at(pemmaByChairPlace),
    momSeated.named('mom4').at(momSeatedPlace),
    gardenChair.named('chairH').at(pemmaChairPlace),
    momGardenChair.at(momChairPlace),

    // Leaves and laundry
    gardenRabbit.named('rabbit1').at(rabbitLeavingPlace),
    gardenRabbit.named('rabbit').at(rabbitPlace),
    dustbin.named('dustbin').at(dustbinPlace),
    spiltLeaves.named('leaves2').at(spiltLeavesPlace),
    laundryBasket.named('basket').at(laundryBasketPlace),
    pemmaByLeaves.named('baby3').at(pemmaByLeavesPlace),
    leavesBasket.named('leaves_basket').at(leavesBasketPlace),
    pemmaOnGrass.named('baby4').at(pemmaAtDustbinPlace),
    rake.named('rake').at(rakePlace),
    leavesOverhead.at(leavesOverheadPlace),
    leavesUnderTree.named('leaves1').at(leavesPlace),

    // Further back
    momBySwing.named('mom1').at(momBySwingPlace),
    swing.named('swing').at(swingPlace),
    // Drawn over the tub, and over Pemma too, because her clips show the tub at times
    softToyBasket.named('basketD').at(toyBasketPlace),
    soapyTub.named('bucketD').at(soapyTubPlace),
    pemmaAtTubs.named('baby5').at(pemmaAtTubsPlace),
    cleanTub.named('bucketC').at(cleanTubPlace),
    ballGame(batOnGrass),
    picture('garden/watering-can').at({ x: 391.3, y: 116.2, scale: [0.252, 0.208] }),
    picture('garden/garden-background').at({ scale: [1.027, 1] }),
  ],
});

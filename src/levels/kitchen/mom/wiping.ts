/** Mom wipes the dust off the table. She faces the other way than usual, towards Pemma at the counter. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { momBodyInApron } from '../../../cast/mom/parts.ts';
import type { Point, Turns } from '../../../cast/spots.ts';
import { strokes, through } from '../../../cast/strokes.ts';
import { comeBack } from '../../../game/put-back.ts';
import { stop } from '../../../game/scripts.ts';
import { dustPatch } from '../../../props/cutouts.ts';
import { group, placeWithin, seenFrom, symbol, type Part, type Place } from '../../../stage/index.ts';
import { momAtTablePlace, tableDustPlace, tablePlace } from '../places.ts';
import { kitchenTable, wipingClothInHand } from '../cutouts.ts';
import { find } from '../words.ts';
import { bent, clothInHand, holdingCloth, turnedMomAt } from './waiting.ts';

/** A place in the scene, in the coordinates of her clip. */
const seen = (place: Place): Place => seenFrom(placeWithin(momAtTablePlace, turnedMomAt), place);

/** Where her hand is on the table, and how her body follows it. */
const wipe = (wrist: Point, by: Pose): Pose => ({ ...bent, ...by, near: { wrist, hand: 'flat' } });
/** Out over the dust with her weight on the cloth, and back more lightly. */
const wipes = [
  wipe([32, 122], { lean: -7, tall: 0.88 }),
  wipe([48, 129], { lean: -6.5, tall: 0.855, head: 12 }),
  wipe([63, 125], { lean: -5.5, tall: 0.845, head: 12 }),
  wipe([48, 118], { lean: -6, tall: 0.88, head: 10 }),
];
const rubbing = { times: 2, from: 13 };

/** The cloth lies flat under her hand. */
const onTable = wipes.map(({ near }): Place => {
  const [x, y] = near!.wrist;
  return { x: x + 11, y: y + 20, turn: (32 - x) / 3 };
});
const cloth = through(wipingClothInHand.at(clothInHand).to(9, onTable[0]!), 18, onTable, rubbing).to(54, { alpha: 0 }).on(0, 54);

const wiping = (poses: Turns<Pose>) =>
  standing({ body: momBodyInApron, eyes: eyesDown, poses }, ({ head, near, body, far, hair }) => [
    [...head, near.hand, near.forearm, near.upperArm, near.carries(cloth.copy())],
    // Dust and table stand in for the scene's own, which are hidden meanwhile
    dustPatch.named('dirt').at(seen(tableDustPlace)).on(0, 49),
    kitchenTable.named('table').at(seen(tablePlace)),
    [body, ...far.all, hair],
  ]);

const momWiping = symbol('Mom_tablecline1', {
  frames: 63,
  labels: { startRub: 9 },
  layers: wiping({ 0: holdingCloth, 9: wipes[0]!, ...strokes(18, wipes, rubbing), 54: wipes[0]!, 62: {} }),
  scripts: {
    // She goes on until Pemma stands at the counter
    31(clip) {
      if (!find('baby3').visible) clip.goToAndPlay('startRub');
    },
    55() {
      comeBack(find('clothM'));
      find('clothM').mouseEnabled = false;
    },
    62: stop,
  },
});

/** She is given the cloth with her arm hanging. After a look at Pemma she already holds it, and this beginning is skipped. */
export const momTakesClothAndWipes = group({
  frames: 11,
  layers: [
    group({ frames: 63, layers: wiping({ 0: {}, 9: wipes[0]! }) as readonly Part[] })
      .inStepOnce()
      .on(0, 8),
    momWiping.at({ alpha: 0 }).cut(9, { alpha: 1 }).on(0, 9),
    momWiping.at({}).on(10),
  ],
  scripts: {
    0(clip) {
      if (find('baby4').visible) clip.goToAndStop(10);
    },
    9: stop,
  },
});

/** Mom wipes the dust off the table. She faces the other way than usual, towards Pemma at the counter. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { momBodyInApron } from '../../../cast/mom/parts.ts';
import { momClipPlace, seenByMom } from '../../../cast/standpoint.ts';
import { comeBack } from '../../../game/put-back.ts';
import { stop } from '../../../game/scripts.ts';
import { dustPatch } from '../../../props/cutouts.ts';
import { symbol, type Part, type Place } from '../../../stage/index.ts';
import { field } from '../../../stage/pose.ts';
import { momAtTablePlace, tableDustPlace, tablePlace } from '../places.ts';
import { kitchenTable, wipingClothInHand } from '../cutouts.ts';
import { find } from '../words.ts';
import { bent, clothInHand, holdingCloth, turnedMomAt } from './waiting.ts';

/** The part turned round together with all of her. */
const turned = (part: Part): Part =>
  part.everywhere((pose) => {
    pose[field.x] = turnedMomAt.x - momClipPlace.x - pose[field.x]!;
    pose[field.skewX] = -pose[field.skewX]!;
    pose[field.skewY] = 180 - pose[field.skewY]!;
  });

const wiping: Pose = { ...bent, near: { wrist: [36, 122], hand: 'flat' } };
const stroking: Pose = { ...bent, head: 12, lean: -4, near: { wrist: [58, 118], hand: 'flat' } };

const onDust: Place = { x: 46, y: 142, turn: 0 };
const across: Place = { x: 70, y: 138, turn: -9 };
const cloth = wipingClothInHand
  .at({ ...clothInHand })
  .to(9, onDust)
  .rest(13)
  .to(22, across)
  .to(31, onDust)
  .to(40, across)
  .to(49, onDust)
  .to(54, { alpha: 0 })
  .on(0, 54);

export const momWiping = symbol('Mom_tablecline1', {
  frames: 63,
  labels: { startRub: 9 },
  layers: standing(
    {
      body: momBodyInApron,
      eyes: eyesDown,
      poses: { 0: holdingCloth, 9: wiping, 13: wiping, 22: stroking, 31: wiping, 40: stroking, 49: wiping, 54: wiping, 62: {} },
    },
    ({ head, near, body, far, hair }) => [
      [...head, near.hand, near.forearm, near.upperArm, near.carries(cloth)].map(turned),
      // Here as long as the scene hides its own
      dustPatch.named('dirt').at(seenByMom(momAtTablePlace, tableDustPlace)).on(0, 49),
      kitchenTable.named('table').at(seenByMom(momAtTablePlace, tablePlace)),
      [body, ...far.all, hair].map(turned),
    ],
  ),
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

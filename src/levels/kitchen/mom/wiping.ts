/** Mom wipes the dust off the table. She faces the other way than usual, towards Pemma at the counter. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { momBodyInApron } from '../../../cast/mom/parts.ts';
import type { ByFrame, Point } from '../../../cast/spots.ts';
import { movedInStrokes, strokes } from '../../../cast/strokes.ts';
import { fadeIn } from '../../../game/put-back.ts';
import { stop } from '../../../game/scripts.ts';
import { dustPatch } from '../../../props/cutouts.ts';
import { group, placeWithin, relativeTo, symbol, type Part, type Place } from '../../../stage/index.ts';
import { momAtTablePlace, tableDustPlace, tablePlace } from '../places.ts';
import { kitchenTable, wipingClothInHand } from '../cutouts.ts';
import { find } from '../words.ts';
import { bendingOverTable, clothInHand, holdingCloth, turnedMomAt } from './waiting.ts';

/** A place in the scene, in the coordinates of her clip. */
const inClip = (place: Place): Place => relativeTo(placeWithin(momAtTablePlace, turnedMomAt), place);

/** Where her hand is on the table, and how her body follows it. */
const wipingPose = (wrist: Point, rest: Pose): Pose => ({ ...bendingOverTable, ...rest, near: { wrist, hand: 'flat' } });
/** Out over the dust with her weight on the cloth, and back more lightly. */
const wipingPoses = [
  wipingPose([32, 122], { lean: -7, tall: 0.88 }),
  wipingPose([48, 129], { lean: -6.5, tall: 0.855, head: 12 }),
  wipingPose([63, 125], { lean: -5.5, tall: 0.845, head: 12 }),
  wipingPose([48, 118], { lean: -6, tall: 0.88, head: 10 }),
];
const wipingRepeats = { times: 2, from: 13 };

/** The cloth lies flat under her hand. */
const clothPlaces = wipingPoses.map(({ near }): Place => {
  const [x, y] = near!.wrist;
  return { x: x + 11, y: y + 20, turn: (32 - x) / 3 };
});
const cloth = movedInStrokes(wipingClothInHand.at(clothInHand).to(9, clothPlaces[0]!), 18, clothPlaces, wipingRepeats)
  .to(54, { alpha: 0 })
  .onFrames(0, 54);

const wipingLayers = (poses: ByFrame<Pose>) =>
  standing({ body: momBodyInApron, eyes: eyesDown, poses }, ({ head, near, body, far, hair }) => [
    [...head, near.hand, near.forearm, near.upperArm, near.carries(cloth.copy())],
    // Dust and table stand in for the scene's own, which are hidden meanwhile
    dustPatch.named('dirt').at(inClip(tableDustPlace)).onFrames(0, 49),
    kitchenTable.named('table').at(inClip(tablePlace)),
    [body, ...far.all, hair],
  ]);

const momWiping = symbol('Mom_tablecline1', {
  frames: 63,
  labels: { startRub: 9 },
  layers: wipingLayers({
    0: holdingCloth,
    9: wipingPoses[0]!,
    ...strokes(18, wipingPoses, wipingRepeats),
    54: wipingPoses[0]!,
    62: {},
  }),
  scripts: {
    // She goes on until Pemma stands at the counter
    31(clip) {
      if (!find('baby3').visible) clip.goToAndPlay('startRub');
    },
    55() {
      fadeIn(find('clothM'));
      find('clothM').mouseEnabled = false;
    },
    62: stop,
  },
});

/** She is given the cloth with her arm hanging. After a look at Pemma she already holds it, and this beginning is skipped. */
export const momTakesClothAndWipes = group({
  frames: 11,
  layers: [
    group({ frames: 63, layers: wipingLayers({ 0: {}, 9: wipingPoses[0]! }) as readonly Part[] })
      .inStepOnce()
      .onFrames(0, 8),
    momWiping.at({ alpha: 0 }).cut(9, { alpha: 1 }).onFrames(0, 9),
    momWiping.at({}).onFrames(10),
  ],
  scripts: {
    0(clip) {
      if (find('baby4').visible) clip.goToAndStop(10);
    },
    9: stop,
  },
});

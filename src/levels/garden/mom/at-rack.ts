/** Mom hangs the laundry on the drying rack, piece by piece. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { seenByMom } from '../../../cast/standpoint.ts';
import { placeWithin, symbol } from '../../../stage/index.ts';
import { garmentInMomHand } from '../laundry.ts';
import { dryingRackPlace, momAtRackPlace } from '../places.ts';
import { done, reporting } from '../reports.ts';

export const { x: lineX = 0, y: lineY = 0 } = seenByMom(momAtRackPlace, placeWithin(dryingRackPlace, { x: -20, y: -80 }));

const holding: Pose = { near: { wrist: [36, 40] } };
const overLine: Pose = { head: 14, lean: 7, tall: 0.97, near: { wrist: [lineX - 6, lineY - 12] } };

/** The rack shows the garment as it leaves her hand. */
export const momHangsLaundry = symbol('Mom_Hanging', {
  frames: 25,
  layers: standing(
    { eyes: eyesDown, poses: { 0: holding, 11: overLine, 16: overLine, 24: {} } },
    ({ head, near, far, body, hair }) => [
      [near.hand, near.forearm],
      near.carries(
        garmentInMomHand
          .named('dress')
          .at({ x: 44, y: 64, scale: 0.95 })
          .to(11, { x: lineX, y: lineY - 4, scale: 0.8 })
          .on(0, 11),
      ),
      [head, near.upperArm, body],
      far.all,
      hair,
    ],
  ),
  scripts: { 12: reporting('showCleanCloth'), 24: done('cleanClothDropped') },
});

/** Mom hangs the laundry on the drying rack, piece by piece. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { relativeToMom } from '../../../cast/standpoint.ts';
import { placeWithin, symbol } from '../../../stage/index.ts';
import { garmentInMomHand } from '../laundry.ts';
import { dryingRackPlace, momAtRackPlace } from '../places.ts';
import { done, reporting } from '../reports.ts';

export const { x: lineX = 0, y: lineY = 0 } = relativeToMom(momAtRackPlace, placeWithin(dryingRackPlace, { x: -20, y: -80 }));

/** Her hands at the shoulders of a garment that hangs from there. */
const byShoulders = (x: number, y: number): Pick<Pose, 'near' | 'far'> => ({
  near: { wrist: [x - 21, y - 6], hand: 'gripping' },
  far: { wrist: [x + 21, y - 9], hand: 'gripping', elbowUp: true },
});
/** She holds it up and looks at it before she stoops. */
const showing: Pose = { head: 5, lean: -2, tall: 1.01, ...byShoulders(48, 66) };
const overLine: Pose = { head: 15, lean: 8, tall: 0.89, ...byShoulders(lineX, lineY - 6) };
const lettingGo: Pose = { head: 8, lean: 3, tall: 0.96 };

/** The rack shows the garment as it leaves her hands. */
export const momHangsLaundry = symbol('Mom_Hanging', {
  frames: 25,
  layers: standing(
    { eyes: eyesDown, poses: { 0: {}, 5: showing, 11: overLine, 16: overLine, 20: lettingGo, 24: {} } },
    ({ head, near, far, body, hair }) => [
      [near.hand, near.forearm],
      far.hand.copy().onFrames(2, 19),
      garmentInMomHand
        .named('dress')
        .at({ x: 48, y: 66, scale: 0.95 })
        .stayUntil(5)
        .to(11, { x: lineX, y: lineY - 10, scale: 0.76 })
        .onFrames(0, 11)
        .brought(),
      [head, near.upperArm, body],
      far.all,
      hair,
    ],
  ),
  scripts: { 12: reporting('showCleanCloth'), 24: done('cleanClothDropped') },
});

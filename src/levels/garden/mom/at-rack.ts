/** Mom hangs the laundry on the drying rack, piece by piece. */
import { breathing, calm, tense } from '../../../cast/mom/breath.ts';
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { seenByMom } from '../../../cast/standpoint.ts';
import { placeWithin, symbol } from '../../../stage/index.ts';
import { clothespinInMomHand } from '../cutouts.ts';
import { garmentInMomHand } from '../laundry.ts';
import { dryingRackPlace, momAtRackPlace } from '../places.ts';
import { done, reporting } from '../reports.ts';
import { now, shown } from '../words.ts';

const { x: lineX = 0, y: lineY = 0 } = seenByMom(momAtRackPlace, placeWithin(dryingRackPlace, { x: -20, y: -80 }));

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

// No play comes to these

const toPemma: Pose = { head: 6, near: { wrist: [64, 44] } };
const reaching: Pose = { head: 7, near: { wrist: [74, 46] } };
const withPin: Pose = { near: { wrist: [32, 52] } };
const pinInHand = { x: 44, y: 58 } as const;

export const momTakesPin = symbol('Mom_pin', {
  frames: 21,
  layers: standing({
    eyes: eyesDown,
    poses: { 0: {}, 8: toPemma, 14: reaching, 20: withPin },
    held: clothespinInMomHand
      .at({ x: 86, y: 52, scale: 0.9 })
      .to(20, { ...pinInHand, scale: 1 })
      .on(14),
  }),
  scripts: {
    20(clip) {
      clip.stop();
      now({ mom3: 'hang_pin' });
    },
  },
});

const overRack: Pose = { head: 12, lean: 5, near: { wrist: [lineX - 8, lineY - 14] } };
export const momHangsPin = symbol('Mom_pinhanging', {
  frames: 20,
  layers: standing({
    eyes: eyesDown,
    poses: { 0: withPin, 7: overRack, 12: overRack, 19: {} },
    held: clothespinInMomHand.at(pinInHand).on(0, 8),
  }),
  scripts: { 9: () => now({ 'rack.pin12': shown }), 19: done('pinDropped') },
});

const showing = () => ({
  pose: { far: { wrist: [76, 24], hand: 'gripping' } } as const,
  behind: garmentInMomHand.held(0).at({ x: 88, y: 52 }),
});
export const momWithGarment = breathing('Mom_normadress', standing, { ...calm, ...showing() });
export const momWorriedWithGarment = breathing('Mom_tensedress', standing, { ...tense, ...showing() });

/** Pemma washes her soft toys: into the suds with them, scrubbing, rinsing. And then she is hungry. */
import { lookingAhead, lookingDown, lookingLeft, worryingCalmly } from '../../../cast/pemma/eyes.ts';
import { atTubs, type Pose } from '../../../cast/pemma/figure.ts';
import { kneelingClipPlace, relativeToPemma } from '../../../cast/standpoint.ts';
import { symbol } from '../../../stage/index.ts';
import { cleanTubPlace, pemmaAtTubsPlace, soapyTubPlace } from '../places.ts';
import { afterPasses, done, reporting } from '../reports.ts';
import { cleanTub, soapyTub, soapyTubBeforeHer } from '../tubs.ts';
import { softToys, toysBeforeHer, toysHeldOut } from './tubs.ts';

const suds = relativeToPemma(pemmaAtTubsPlace, soapyTubPlace, kneelingClipPlace);
const water = relativeToPemma(pemmaAtTubsPlace, cleanTubPlace, kneelingClipPlace);

/** How she scrubs: how far her hands are `outwards` from her middle and `down`, and the `rest` of her pose. */
const scrubbing = (outwards: number, down: number, rest: Pose): Pose => ({
  ...rest,
  near: { wrist: [outwards - 4, down], hand: 'pointing' },
  far: { wrist: [-4 - outwards, down + 4], hand: 'pointing' },
});
const apart = scrubbing(48, 134, { head: -9, lean: -8, tall: 0.91 });

const lowering: Pose = {
  head: -5,
  lean: -5,
  tall: 0.94,
  near: { wrist: [34, 122], hand: 'pointing' },
  far: { wrist: [-26, 122] },
};

export const pemmaDropsToys = symbol('babysitting_bsketdrop', {
  frames: 23,
  layers: atTubs(
    {
      eyes: { 0: lookingDown.atFrame(0), 15: lookingDown.inStepOnce(1), 22: lookingAhead },
      // She draws her hands back and puts them into the suds, where she goes on scrubbing
      poses: { 0: {}, 5: toysBeforeHer, 11: lowering, 14: lowering, 18: scrubbing(34, 104, { head: -2, lean: -2 }), 22: apart },
    },
    ({ head, near, body, far }) => [
      [near.hand, near.forearm],
      // Until then this arm is behind the tub
      [far.hand, far.forearm].map((part) => part.copy().onFrames(18)),
      // Side by side as they then lie in the suds
      near.carries(
        softToys
          .atFrame(1)
          .at({ x: 13, y: 78, scale: 0.86, mirrored: true })
          .stayUntil(5)
          .to(11, { x: 0, y: 128 })
          .onFrames(0, 11),
      ),
      head,
      near.upperArm,
      soapyTubBeforeHer.atFrame(0).at(suds).onFrames(0, 11),
      soapyTubBeforeHer.atFrame(1).at(suds).onFrames(12),
      body,
      [far.hand, far.forearm].map((part) => part.copy().onFrames(0, 17)),
      far.upperArm,
    ],
  ),
  scripts: { 13: reporting('showSoftToy'), 22: done('softToyDropped') },
});

/** Her hands are in the suds. */
export const pemmaScrubsToys = symbol('babysitting_toywashing', {
  frames: 21,
  layers: atTubs(
    {
      eyes: lookingDown,
      mouth: 'laughing',
      poses: {
        0: apart,
        // With her weight on the toys, and up again
        5: scrubbing(36, 144, { head: -7, lean: -6, tall: 0.86 }),
        10: scrubbing(21, 136, { head: -4, lean: -4, tall: 0.89 }),
        15: scrubbing(34, 124, { head: -5, lean: -5, tall: 0.95 }),
        20: apart,
      },
    },
    ({ head, near, body, far }) => [
      [near.hand, near.forearm, far.hand, far.forearm],
      [head, near.upperArm, far.upperArm],
      soapyTub.named('bucketD').at(suds),
      body,
    ],
  ),
});

/** Her hand in the clean water. */
const rinsing = (x: number, y: number, rest: Pose): Pose => ({ ...rest, far: { wrist: [x, y], hand: 'pointing' } });
const dipping = rinsing(-70, 80, { head: -7, lean: -6, tall: 0.98 });

export const pemmaRinsesToys = symbol('babysitting_toywashing_in_clean_water', {
  frames: 21,
  layers: [
    atTubs({
      eyes: lookingLeft,
      mouth: 'laughing',
      poses: {
        0: dipping,
        5: rinsing(-86, 85, { head: -9, lean: -9, tall: 0.95 }),
        10: rinsing(-106, 78, { head: -5, lean: -11, tall: 0.97 }),
        15: rinsing(-88, 70, { head: -4, lean: -8, tall: 1 }),
        20: dipping,
      },
    }),
    cleanTub.atFrame(1).at(water),
  ],
  scripts: { 20: afterPasses(3, 'cleanWaterDone') },
});

const overWater: Pose = { head: -6, lean: -9, tall: 0.97, far: { wrist: [-84, 74] } };

export const pemmaPutsToysIntoWater = symbol('babysitting_bsketdropdtoycopy', {
  frames: 23,
  layers: atTubs({
    poses: { 0: {}, 4: toysHeldOut, 8: overWater, 15: overWater, 22: dipping },
    behind: softToys
      .atFrame(1)
      .at({ x: -47, y: 46, scale: 0.8, turn: 12 })
      .stayUntil(4)
      .to(8, { x: -96, y: 62 })
      .to(11, { x: -98, y: 78 })
      .onFrames(0, 11),
  }),
  scripts: { 12: reporting('showCleanToy'), 22: done('cleanToyDropped') },
});

/** Her hand strokes her belly. */
const stroking = (x: number, y: number, rest: Pose): Pose => ({ ...rest, near: { wrist: [x, y], hand: 'pointing' } });

/** She takes her other hand out of the water for it. */
export const pemmaIsHungry = symbol('babysitting_bsket_hungry_anim', {
  frames: 24,
  layers: atTubs(
    {
      eyes: worryingCalmly,
      mouth: 'wideOpen',
      poses: {
        0: dipping,
        6: stroking(22, 86, { head: 4, lean: 1, tall: 0.98 }),
        11: stroking(6, 96, { head: 6, lean: 3, tall: 0.95 }),
        17: stroking(24, 90, { head: 3, lean: 1, tall: 0.98 }),
        23: {},
      },
    },
    ({ head, near, body, far }) => [head, near.all, far.hand, body, far.forearm, far.upperArm],
  ),
  scripts: { 23: done('hungryDone') },
});

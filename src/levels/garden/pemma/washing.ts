/** Pemma washes her soft toys: into the suds with them, scrubbing, rinsing. And then she is hungry. */
import { lookingAhead, lookingDown, lookingLeft, worryingCalmly } from '../../../cast/pemma/eyes.ts';
import { atTubs, type Pose } from '../../../cast/pemma/figure.ts';
import { kneelingClipPlace, seenByPemma } from '../../../cast/standpoint.ts';
import { symbol } from '../../../stage/index.ts';
import { cleanTubPlace, pemmaAtTubsPlace, soapyTubPlace } from '../places.ts';
import { afterPasses, done, reporting } from '../reports.ts';
import { cleanTub, soapyTub, soapyTubBeforeHer } from '../tubs.ts';
import { softToys, toysBeforeHer, toysHeldOut } from './tubs.ts';

const suds = seenByPemma(pemmaAtTubsPlace, soapyTubPlace, kneelingClipPlace);
const water = seenByPemma(pemmaAtTubsPlace, cleanTubPlace, kneelingClipPlace);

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
      eyes: { 0: lookingDown.held(0), 15: lookingDown.inStepOnce(1), 22: lookingAhead },
      poses: { 0: toysBeforeHer, 11: lowering, 14: lowering, 22: {} },
    },
    ({ head, near, body, far }) => [
      [near.hand, near.forearm],
      // Side by side as they then lie in the suds
      near.carries(softToys.held(1).at({ x: 13, y: 78, scale: 0.86, mirrored: true }).to(11, { x: 0, y: 128 }).on(0, 11)),
      head,
      near.upperArm,
      soapyTubBeforeHer.held(0).at(suds).on(0, 11),
      soapyTubBeforeHer.held(1).at(suds).on(12),
      body,
      far.all,
    ],
  ),
  scripts: { 13: reporting('showSoftToy'), 22: done('softToyDropped') },
});

const apart: Pose = {
  head: -7,
  lean: -6,
  near: { wrist: [40, 136], hand: 'pointing' },
  far: { wrist: [-34, 138], hand: 'pointing' },
};
const together: Pose = {
  head: -4,
  lean: -4,
  near: { wrist: [16, 134], hand: 'pointing' },
  far: { wrist: [-12, 140], hand: 'pointing' },
};

/** Her hands are in the suds. */
export const pemmaScrubsToys = symbol('babysitting_toywashing', {
  frames: 21,
  layers: atTubs(
    { eyes: lookingDown, mouth: 'laughing', poses: { 0: apart, 10: together, 20: apart } },
    ({ head, near, body, far }) => [
      [near.hand, near.forearm, far.hand, far.forearm],
      [head, near.upperArm],
      soapyTub.named('bucketD').at(suds),
      body,
      far.upperArm,
    ],
  ),
});

const dipping: Pose = { head: -8, lean: -6, far: { wrist: [-74, 84], hand: 'pointing' } };
const stirring: Pose = { head: -4, lean: -8, far: { wrist: [-98, 80], hand: 'pointing' } };

export const pemmaRinsesToys = symbol('babysitting_toywashing_in_clean_water', {
  frames: 21,
  layers: [
    atTubs({ eyes: lookingLeft, mouth: 'laughing', poses: { 0: dipping, 10: stirring, 20: dipping } }),
    cleanTub.held(1).at(water),
  ],
  scripts: { 20: afterPasses(3, 'cleanWaterDone') },
});

const overWater: Pose = { head: -4, lean: -6, far: { wrist: [-84, 74] } };

export const pemmaPutsToysIntoWater = symbol('babysitting_bsketdropdtoycopy', {
  frames: 23,
  layers: atTubs({
    poses: { 0: toysHeldOut, 7: overWater, 15: overWater, 22: {} },
    behind: softToys
      .held(1)
      .at({ x: -47, y: 46, scale: 0.8, turn: 12 })
      .to(7, { x: -96, y: 62 })
      .to(11, { x: -98, y: 78 })
      .on(0, 11),
  }),
  scripts: { 12: reporting('showCleanToy'), 22: done('cleanToyDropped') },
});

// Her hand strokes her belly

const hungry = { near: { wrist: [14, 92], hand: 'pointing' } } as const;
const stroking = (x: number, y: number): Pose => ({ near: { ...hungry.near, wrist: [x, y] } });

export const pemmaIsHungry = symbol('babysitting_bsket_hungry_anim', {
  frames: 24,
  layers: atTubs(
    {
      eyes: worryingCalmly,
      mouth: 'wideOpen',
      poses: { 0: hungry, 7: { ...stroking(22, 86), head: 3 }, 15: { ...stroking(8, 98), head: 3 }, 23: hungry },
    },
    ({ head, near, body, far }) => [head, near.all, far.hand, body, far.forearm, far.upperArm],
  ),
  scripts: { 23: done('hungryDone') },
});

/** Pemma puts her toys away: the soft ones into the wardrobe, the hard ones into their basket, which she then has before her. */
import { lookingDown } from '../../../cast/pemma/eyes.ts';
import { kneeling, standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { seenByPemma } from '../../../cast/standpoint.ts';
import { placeWithin, symbol } from '../../../stage/index.ts';
import { pemmaAtWardrobePlace, pemmaByToyBasketPlace, softToysInWardrobe, toyBasketPlace } from '../places.ts';
import { done, reporting } from '../reports.ts';
import { toyBasket } from '../toys.ts';
import { hardToy, softToy, softToyHeld } from './in-hand.ts';

const holding: Pose = { far: { wrist: [-80, 66], hand: 'softlyClosed' } };
const reaching: Pose = { head: -6, lean: -12, far: { wrist: [-138, 74], hand: 'softlyClosed' } };

export const pemmaPutsToyIntoWardrobe = symbol('Babystnd34droptoy', {
  frames: 24,
  layers: standingSlowly({
    poses: { 0: holding, 8: reaching, 15: reaching, 23: {} },
    behind: softToy
      .named('toy')
      .at({ x: -88, y: 62 })
      .to(8, { ...seenByPemma(pemmaAtWardrobePlace, { ...softToysInWardrobe.soft11, scale: 0.44 }) })
      .on(0, 8),
  }),
  scripts: { 9: reporting('showSoftToy'), 23: done('softToyDropped') },
});

const basket = seenByPemma(pemmaByToyBasketPlace, toyBasketPlace);
const withToy: Pose = { near: { wrist: [-4, 96] }, far: { wrist: [-44, 96], hand: 'softlyClosed' } };
const overBasket: Pose = { head: -6, lean: -3, near: { wrist: [6, 118] }, far: { wrist: [-34, 118], hand: 'softlyClosed' } };

export const pemmaPutsToyIntoBasket = symbol('baby34sitting_bsketdroptoy', {
  frames: 23,
  layers: kneeling(
    { eyes: lookingDown, poses: { 0: withToy, 7: overBasket, 14: overBasket, 22: {} } },
    ({ head, near, far, body }) => [
      head,
      near.hand,
      near.forearm,
      far.carries(
        hardToy
          .named('toy')
          .at({ x: -24, y: 92 })
          .to(10, placeWithin(basket, { x: -6, y: -34 }))
          .on(0, 10),
      ),
      toyBasket.named('basketT').at(basket),
      near.upperArm,
      far.hand,
      body,
      [far.forearm, far.upperArm],
    ],
  ),
  scripts: { 11: reporting('showHardToy'), 22: done('hardToyDropped') },
});

// No play comes to these

export const pemmaWithHardToy = waiting(
  kneeling,
  { normal: 'baby34sitting_bsketnormaltoy', tense: 'baby34sittingbskettensetoy', sob: 'baby34sittingbsketsobbingtoy' },
  { near: { wrist: [-4, 96] }, far: { wrist: [-44, 96], hand: 'softlyClosed' }, held: () => hardToy.at({ x: -24, y: 92 }) },
);
export const pemmaWithSoftToy = waiting(
  standingSlowly,
  { normal: 'Babystnd34normaltoy' },
  { far: { wrist: [-80, 66], hand: 'softlyClosed' }, behind: () => softToyHeld.at({ x: -88, y: 62 }) },
);

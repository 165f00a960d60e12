/** Pemma puts her toys away: the soft ones into the wardrobe, the hard ones into their basket, which she then has before her. */
import { lookingDown } from '../../../cast/pemma/eyes.ts';
import { kneeling, standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { placeWithin, symbol, within } from '../../../stage/index.ts';
import { pemmaAtWardrobePlace, pemmaByToyBasketPlace, toyBasketPlace } from '../places.ts';
import { done, reporting } from '../reports.ts';
import { toyBasket } from '../toys.ts';
import { hardToy, letGoPlaces, scaleInHand, softToy } from './in-hand.ts';

const holding: Pose = { far: { wrist: [-80, 66], hand: 'softlyClosed' } };
/** Its place is low down: she bends to it, and her other arm keeps her balance. */
const reaching: Pose = {
  head: -12,
  lean: -15,
  tall: 0.94,
  near: { wrist: [54, 102] },
  far: { wrist: [-146, 94], hand: 'softlyClosed' },
};
const lettingGo: Pose = { ...reaching, head: -8, far: { wrist: [-140, 84], hand: 'softlyClosed' } };

export const pemmaPutsToyIntoWardrobe = symbol('Babystnd34droptoy', {
  frames: 24,
  layers: standingSlowly({
    poses: { 0: {}, 4: holding, 8: reaching, 11: lettingGo, 15: lettingGo, 23: {} },
    behind: softToy
      .named('toy')
      .at({ x: -88, y: 62, scale: scaleInHand })
      .stayUntil(4)
      .to(8, relativeToPemma(pemmaAtWardrobePlace, letGoPlaces.softToy))
      .onFrames(0, 8),
  }),
  scripts: { 9: reporting('showSoftToy'), 23: done('softToyDropped') },
});

const basket = relativeToPemma(pemmaByToyBasketPlace, toyBasketPlace);
export const withToy = { near: { wrist: [36, 92] }, far: { wrist: [-14, 88], hand: 'softlyClosed' } } as const;
export const toyInHands = { x: 8, y: 84, scale: 1.2 } as const;
const overBasket: Pose = {
  head: -9,
  nod: 3,
  headBy: [-4, 9],
  lean: -5,
  tall: 0.945,
  near: { wrist: [38, 108] },
  far: { wrist: [-16, 104], hand: 'softlyClosed' },
};
/** The area above the basket's front rim. A toy is only visible there as it goes in behind the front. */
const aboveRim = 'M-99 -220V-26C-66 -2 66 -2 99 -26V-220Z';

export const pemmaPutsToyIntoBasket = symbol('baby34sitting_bsketdroptoy', {
  frames: 23,
  layers: kneeling(
    { eyes: lookingDown, poses: { 0: {}, 4: withToy, 7: overBasket, 14: overBasket, 22: {} } },
    ({ head, near, far, body }) => [
      [head, near.hand, far.hand].flat(),
      within(
        { 0: null, 7: aboveRim },
        [
          near.carries(
            hardToy
              .named('toy')
              .at(toyInHands)
              .stayUntil(4)
              .to(7, { x: 8, y: 102, scale: 1.06 })
              .to(10, placeWithin(basket, letGoPlaces.toy))
              .onFrames(0, 10),
          ),
        ],
        { x: basket.x!, y: basket.y! },
      ),
      toyBasket.named('basketT').at(basket),
      [near.forearm, near.upperArm, far.forearm, body, far.upperArm].flat(),
    ],
  ),
  scripts: { 11: reporting('showHardToy'), 22: done('hardToyDropped') },
});

/** Pemma and Mom share an ice cream. How Mom feeds her and how she feeds Mom, Mom's clips show, with Pemma's in them. */
import { twin } from '../../../art/words.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { role, symbol } from '../../../stage/index.ts';
import { emptyIceCreamSpoon, iceCreamOnSpoon } from '../cutouts.ts';
import { iceCreamSpoonInFront, spoonfulOfIceCream, spoonfulPlace, spoonInFront } from './holding.ts';
import { done } from '../reports.ts';

const scooping: Pose = { head: -7, lean: -5, near: { wrist: [-77, 105], hand: 'holdingSmallThing', bend: 8 } };

export const pemmaTakesIceCream = symbol('Babystnd34icepick', {
  frames: 18,
  layers: standing({
    dress: 'apron',
    mouth: { 0: 'smiling', 7: 'laughing' },
    poses: { 0: spoonInFront, 7: scooping, 11: scooping, 17: spoonInFront },
    held: [iceCreamOnSpoon.at({ x: -123, y: 139.6 }).on(7), iceCreamSpoonInFront()],
  }),
  scripts: { 17: done('pemmaTookIceC') },
});

const towardsSpoon: Pose = { head: 3, lean: -2 };
const withSpoonInMouth: Pose = { head: 5, lean: -4 };
const chewing: Pose = { head: 3, lean: -2 };

export const pemmaEatsIceCream = symbol('Babystnd34iceeat', {
  frames: 68,
  layers: standing({
    dress: 'apron',
    mouth: {
      0: 'smiling', 14: 'laughing', 24: 'smiling',
      29: 'wideOpen', 34: 'smiling', 38: 'wideOpen', 42: 'smiling', 46: 'wideOpen', 50: 'smiling', 54: 'wideOpen', 58: 'smiling',
    },
    poses: { 0: {}, 13: {}, 19: towardsSpoon, 24: withSpoonInMouth, 29: chewing, 61: chewing, 67: {} },
  }),
}); // prettier-ignore

const feeding: Pose = {
  head: 5,
  lean: -6,
  tall: 1.08,
  near: { wrist: [-108, 14], hand: 'holdingSmallThing', bend: 6 },
};

/** On the tips of her toes. Mom eats in frame 20. */
export const pemmaFeedsMom = symbol('Babystnd34icefeedmomcopy2', {
  frames: 56,
  layers: standing({
    dress: 'apron',
    mouth: { 0: 'smiling', 16: 'laughing', 34: 'smiling' },
    poses: { 0: spoonInFront, 7: spoonInFront, 16: feeding, 26: feeding, 34: spoonInFront },
    held: role({ 0: spoonfulOfIceCream.at({}), 20: emptyIceCreamSpoon.at({}) }).at(spoonfulPlace),
  }),
});
export const pemmaFeedsMom2 = twin('Babystnd34icefeedmomcopy', pemmaFeedsMom);
export const pemmaFeedsMom3 = twin('Babystnd34icefeedmom', pemmaFeedsMom);

/** Pemma and Mom share an ice cream. While one feeds the other, Mom's clips show both, with these clips in them. */
import { alias } from '../../../art/words.ts';
import { beginWith } from '../../../cast/beginning.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { strokes } from '../../../cast/strokes.ts';
import { sequence, symbol } from '../../../stage/index.ts';
import { emptyIceCreamSpoon, iceCreamOnSpoon } from '../cutouts.ts';
import { iceCreamSpoonInFront, spoonfulOfIceCream, spoonfulPlace, spoonInFront } from './holding.ts';
import { pemmaLaughingWithHearts } from './moods.ts';
import { done } from '../reports.ts';

/** She has just been given the spoon: her arm still hangs. */
const givenSpoon: Pose = { near: { wrist: [40, 112], hand: 'holdingSmallThing' } };
const scooping: Pose = { head: -7, lean: -5, near: { wrist: [-77, 105], hand: 'holdingSmallThing', bend: 8 } };

export const pemmaTakesIceCream = symbol('Babystnd34icepick', {
  frames: 18,
  layers: standing({
    dress: 'apron',
    mouth: { 0: 'smiling', 7: 'laughing' },
    poses: { 0: givenSpoon, 7: scooping, 11: scooping, 17: spoonInFront },
    held: [iceCreamOnSpoon.at({ x: -123, y: 139.6 }).onFrames(7), iceCreamSpoonInFront().at({ x: 28.6, y: 151, turn: -17 })],
  }),
  scripts: { 17: done('pemmaTookIceC') },
});

const towardsSpoon: Pose = { head: 3, lean: -2 };
const withSpoonInMouth: Pose = { head: 5, lean: -4 };
const chewing: Pose = { head: 3, lean: -2 };
const relishing: Pose = { head: 6, lean: -1, tall: 1.008 };

export const pemmaEatsIceCream = symbol('Babystnd34iceeat', {
  frames: 68,
  layers: standing({
    dress: 'apron',
    mouth: {
      0: 'smiling', 14: 'laughing', 24: 'smiling',
      29: 'wideOpen', 34: 'smiling', 38: 'wideOpen', 42: 'smiling', 46: 'wideOpen', 50: 'smiling', 54: 'wideOpen', 58: 'smiling',
    },
    poses: { 0: {}, 13: {}, 19: towardsSpoon, 24: withSpoonInMouth, ...strokes(16, [chewing, relishing], { times: 2, from: 29 }), 67: {} },
  }),
}); // prettier-ignore

/** Her other hand, on Mom's side, takes the spoon over and gives it back: the one that scoops would reach across her chest. */
const takingOver: Pose = { ...spoonInFront, far: { wrist: [-32, 94], hand: 'holdingSmallThing' } };
const feeding: Pose = {
  head: 5,
  lean: -6,
  tall: 1.08,
  near: { wrist: [16, 102] },
  far: { wrist: [-146, 20], hand: 'holdingSmallThing' },
};
const atMomsMouth = { x: -186, y: 26, turn: 10 } as const;
const spoonful = () => sequence({ 0: spoonfulOfIceCream.at({}), 20: emptyIceCreamSpoon.at({}) }).at(spoonfulPlace);

/** On the tips of her toes. Mom eats in frame 20. */
export const pemmaFeedsMom = symbol('Babystnd34icefeedmomcopy2', {
  frames: 56,
  layers: standing(
    {
      dress: 'apron',
      mouth: { 0: 'smiling', 16: 'laughing', 34: 'smiling' },
      poses: {
        0: spoonInFront,
        7: takingOver,
        9: takingOver,
        16: feeding,
        26: feeding,
        34: takingOver,
        36: takingOver,
        42: spoonInFront,
      },
    },
    ({ head, near, far, body }) => [
      [far.hand, near.hand],
      far.carries(spoonful().to(16, atMomsMouth).stayUntil(26).to(34, spoonfulPlace).onFrames(8, 35)),
      near.carries(spoonful().onFrames(0, 7).onFrames(36)),
      [far.forearm, near.forearm],
      head,
      [near.upperArm, body, far.upperArm],
    ],
  ),
});
export const pemmaFeedsMom2 = alias('Babystnd34icefeedmomcopy', pemmaFeedsMom);
export const pemmaFeedsMom3 = alias('Babystnd34icefeedmom', pemmaFeedsMom);

/** Her spoon is back in the cup, and the hand that held it sinks. */
export const pemmaLaughsAfterIceCream = beginWith(
  6,
  standing({ dress: 'apron', mouth: 'laughing', poses: { 0: { near: { wrist: spoonInFront.near.wrist } }, 6: {} } }),
  pemmaLaughingWithHearts,
);

/** Mom feeds Pemma ice cream, then Pemma feeds Mom. Mom's clips show Pemma too, and the scene hides its own Pemma. */
import { eyesAhead, eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { mouthing } from '../../../cast/mom/mouth.ts';
import { momBodyInApron, momBodyInApron2 } from '../../../cast/mom/parts.ts';
import { beginWith } from '../../../cast/beginning.ts';
import { pemmaClipPlace, relativeToMom } from '../../../cast/standpoint.ts';
import { strokes } from '../../../cast/strokes.ts';
import { placeWithin, sequence, symbol } from '../../../stage/index.ts';
import { pemmaEatsIceCream, pemmaFeedsMom, pemmaFeedsMom2 } from '../pemma/ice-cream.ts';
import { momAtTablePlace, pemmaAtStovePlace } from '../places.ts';
import { iceCreamOnMomSpoon } from '../cutouts.ts';
import { holdingSpoon, momLaughing } from './waiting.ts';
import { done } from '../reports.ts';

/** Exactly where the scene shows her before and after. */
const pemmaBesideMom = relativeToMom(momAtTablePlace, placeWithin(pemmaAtStovePlace, pemmaClipPlace));

/** She has just been given the spoon: her arm still hangs. */
const givenSpoon: Pose = { far: { wrist: [54, 80], hand: 'withSpoon' } };
const intoCup: Pose = { head: 8, lean: 6, tall: 0.96, far: { wrist: [76, 104], hand: 'withSpoon' } };
const carrying: Pose = { head: 4, lean: 1, far: { wrist: [88, 44], hand: 'withSpoon' } };
const toPemmasMouth: Pose = { head: 7, lean: 5, far: { wrist: [112, 42], hand: 'withSpoon', bend: 30 } };
/** Past her cheek, not her eye. */
const drawingBack: Pose = { head: 5, lean: 3, far: { wrist: [92, 50], hand: 'withSpoon', bend: 30 } };
const nodding: Pose = { head: 4, lean: 1, far: { ...holdingSpoon.far!, wrist: [73, 34] } };

export const momFeedsPemma = symbol('Mom_icefeed', {
  frames: 72,
  layers: [
    standing({
      body: momBodyInApron2,
      eyes: eyesDown,
      mouth: mouthing({ 0: 'smiling', 24: 'laughing' }),
      poses: {
        0: givenSpoon,
        6: intoCup,
        13: intoCup,
        19: carrying,
        24: toPemmasMouth,
        29: toPemmasMouth,
        32: drawingBack,
        ...strokes(12, [holdingSpoon, nodding], { times: 3, from: 35 }),
      },
      behind: iceCreamOnMomSpoon.at({ x: 89.5, y: 119 }).onFrames(10, 27),
    }),
    pemmaEatsIceCream.inStep().at(pemmaBesideMom),
  ],
  scripts: { 71: done('pemmaAteIceC') },
});

/** Pemma is on the tips of her toes, and Mom bends her knees. */
const higherUp = pemmaBesideMom.y! - 5;

const toPemmasSpoon: Pose = {
  head: 12,
  headBy: [14, 34],
  lean: 6,
  tall: 0.81,
  far: { wrist: [62, 74], hand: 'withSpoon' },
};

export const momIsFed = symbol('Mom_iceeat', {
  frames: 70,
  layers: standing(
    {
      body: momBodyInApron,
      eyes: eyesDown,
      mouth: mouthing({
        0: 'smiling',
        10: 'laughing',
        21: 'smiling',
        32: 'laughing',
        37: 'smiling',
        42: 'laughing',
        47: 'smiling',
        57: 'laughing',
        61: 'smiling',
      }),
      poses: {
        0: holdingSpoon,
        8: holdingSpoon,
        18: toPemmasSpoon,
        21: toPemmasSpoon,
        // She takes her time to come up again: it is a long way
        ...strokes(17, [holdingSpoon, nodding], { times: 2, from: 35 }),
      },
    },
    ({ head, near, body, far, hair }) => [
      // Over Mom's face, so that the spoon is seen all the way into her mouth
      sequence({ 0: pemmaFeedsMom2.inStep(), 56: pemmaFeedsMom.inStep(42) })
        .at(pemmaBesideMom)
        .to(8, { y: higherUp })
        .stayUntil(26)
        .to(34, { y: pemmaBesideMom.y }),
      [head, near.all, body, far.all].flat(),
      hair,
    ],
  ),
  scripts: { 69: done('momAteIceC') },
});

/** Her spoon is back in the cup, and the hand that held it sinks. */
export const momLaughsAfterIceCream = beginWith(
  6,
  standing({
    body: momBodyInApron,
    eyes: eyesAhead.inStep(15),
    mouth: 'laughing',
    poses: { 0: { far: { wrist: holdingSpoon.far!.wrist } }, 6: {} },
  }),
  momLaughing,
);

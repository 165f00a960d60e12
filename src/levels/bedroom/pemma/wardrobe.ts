/** Pemma at the wardrobe: she dusts it, puts the folded colours into it, and has a candy for it. */
import { lookingAhead, lookingLeft } from '../../../cast/pemma/eyes.ts';
import { standingSlowly, type Pemma, type Pose } from '../../../cast/pemma/figure.ts';
import type { Layers } from '../../../cast/layers.ts';
import { eating } from '../../../cast/pemma/eating.ts';
import type { Point } from '../../../cast/spots.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { strokes } from '../../../cast/strokes.ts';
import { loopingSound, stop, stoppingSounds } from '../../../game/scripts.ts';
import { dustPatch, featherDuster } from '../../../props/cutouts.ts';
import { group, symbol, type Part } from '../../../stage/index.ts';
import { candyInPemmaHand } from '../cutouts.ts';
import { colourPileInWardrobePlace, dusterPlace, dustOnDoorsPlace, pemmaAtWardrobePlace } from '../places.ts';
import { afterPasses, done } from '../reports.ts';
import { setParts, shown } from '../words.ts';
import { foldedColours } from './in-hand.ts';
import { shadowAside } from './walking.ts';

export const dust = () => dustPatch.at(relativeToPemma(pemmaAtWardrobePlace, dustOnDoorsPlace));

// Dusting: the duster is one with her hand, until it goes back to its peg

const withDuster: Pose = { far: { wrist: [-80, 74], hand: 'grippingDuster' } };
const dusting = (wrist: Point, turn: number, rest: Pose): Pose => ({ ...rest, far: { wrist, turn, hand: 'grippingDuster' } });
/** She goes down into her knees with the feathers, and up on her toes again. */
const strokesOverDust = [
  dusting([-130, 96], 22, { head: -13, lean: -14, tall: 0.92 }),
  dusting([-122, 58], 44, { head: -6, lean: -8, tall: 0.98 }),
  dusting([-132, 18], 58, { head: 0, lean: -8, tall: 1.03 }),
  dusting([-142, 58], 38, { head: -7, lean: -13, tall: 0.98 }),
];
/** The peg is too high for her: from there she throws the duster up to it, and stays on her toes until it hangs. */
const throwing: Pose = { head: 6, lean: -6, tall: 1.06, far: { wrist: [-150, -24], turn: 60, hand: 'gripping' } };
const dusterThrown = { x: -176, y: -67, scale: 2.15, turn: 159 } as const;

export const pemmaDustsWardrobe = symbol('Babystnd34clean', {
  frames: 59,
  layers: standingSlowly(
    {
      eyes: { 0: lookingAhead.inStepOnce(2), 8: lookingLeft, 58: lookingAhead.inStepOnce(2) },
      poses: { 0: withDuster, ...strokes(12, strokesOverDust, { times: 3, from: 8 }), 47: throwing, 52: throwing, 58: {} },
    },
    ({ head, near, body, far }) => [
      [head, near.all, body, far.all],
      featherDuster
        .at(dusterThrown)
        .stayUntil(47)
        .to(51, relativeToPemma(pemmaAtWardrobePlace, dusterPlace), 0.5)
        .onFrames(47, 51),
      dust().stayUntil(8).to(44, { alpha: 0 }).onFrames(0, 44),
    ],
  ),
  scripts: { 52: () => setParts({ duster: 0 }), 58: done('dusterDoneB') },
});

// The folded colours

export const holdingPile = { near: { wrist: [-18, 88] }, far: { wrist: [-76, 80], hand: 'softlyClosed' } } as const;
export const pileInHands = { x: -50, y: 70, scale: 1.35 } as const;
const step = -84;
const reachingIn: Pose = {
  head: -4,
  lean: -10,
  bodyBy: [step, 0],
  near: { wrist: [-92, 100] },
  far: { wrist: [-222, 22], hand: 'softlyClosed' },
};
/** On her way there and back she hops. */
const hoppingThere: Pose = {
  head: -1,
  lean: -5,
  bodyBy: [step / 2, -10],
  near: { wrist: [-56, 88] },
  far: { wrist: [-146, 52], hand: 'softlyClosed' },
};
const hoppingBack: Pose = { bodyBy: [step / 2, -8] };
export const behindNearHand =
  <N extends string>(thing: Part<N>) =>
  ({ head, near, body, far }: Pemma): Layers<N> => [
    head,
    near.hand,
    near.forearm,
    far.carries(thing),
    near.upperArm,
    body,
    far.all,
  ];

export const pemmaPutsPileIntoWardrobe = symbol('Babystnd34dressdrop', {
  frames: 21,
  layers: [
    standingSlowly(
      { poses: { 0: holdingPile, 4: hoppingThere, 8: reachingIn, 12: reachingIn, 16: hoppingBack, 20: {} } },
      behindNearHand(
        foldedColours.at(pileInHands).to(8, relativeToPemma(pemmaAtWardrobePlace, colourPileInWardrobePlace)).onFrames(0, 8),
      ),
    ),
    shadowAside(step, [0, 8, 12, 20]),
  ],
  scripts: { 9: () => setParts({ color1: shown }), 20: done('foldDroppedH') },
});

// The candy

export const holdingTreat: Pose = { near: { wrist: [-6, 76], hand: 'holdingSmallThing' } };
export const bitingTreat: Pose = { head: -6, tall: 1.01, near: { elbow: [56, 84], wrist: [-4, 30], hand: 'holdingSmallThing' } };
export const treatPlace = { x: -22, y: 52, scale: 1.7, turn: -20 } as const;

const [pass, passes] = [64, 3];
/** Her clip plays three times: she licks it twice, then it stays in her mouth. Its own clip plays on when hers restarts. */
const eatenFrame = pass * (passes - 1) + 7;
const candyEatenUp = group({
  frames: eatenFrame + 1,
  layers: [candyInPemmaHand.at({}).onFrames(0, eatenFrame - 1)],
  scripts: { [eatenFrame]: stop },
});

export const pemmaEatsCandy = eating('Babystnd34eatcndy', standingSlowly, {
  frames: pass,
  treat: candyEatenUp.at(treatPlace),
  holds: holdingTreat,
  bites: bitingTreat,
  scripts: {
    5: stoppingSounds('eatSND'),
    6: loopingSound('eat'),
    [pass - 1]: afterPasses(passes, 'candyDone'),
  },
});

/** Pemma puts clothes into baskets. Meanwhile her clips show the baskets, and the scene hides its own. */
import { lookingAhead, lookingDown, type Gaze } from '../../../cast/pemma/eyes.ts';
import { standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { all, stop, type Script } from '../../../game/scripts.ts';
import { laundryBasket } from '../../../props/clothes-and-toys.ts';
import { placeWithin, symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { laundryBasketPlace, pemmaByLaundryPlace } from '../places.ts';
import { report, reporting, type Report } from '../reports.ts';
import { dirtyCloth, letGoPlaces, scaleInHand } from './in-hand.ts';
import { pemma } from '../words.ts';

/**
 * Builds clips of 22 frames in which Pemma lowers a cloth into a basket, and from that the one for
 * dirty clothes. The timing is fixed, while cloth, baskets, arm and poses are handed in. She is
 * over the basket on 6 and down in it from 9 to 14. The cloth is in the clip up to 9, the scene is
 * told to show its own on 10, and on 21 the clip stops and `then` runs.
 */
interface DropOptions<N extends string> {
  /**
   * Brings its own path along, and has to reach the basket by frame 9, the last on which it is
   * shown.
   */
  readonly cloth: Part<N>;
  /**
   * Drawn over her body but under the arm with the cloth.
   */
  readonly baskets: readonly Part<N>[];
  readonly arm: 'near' | 'far';
  readonly gaze?: Gaze;
  /** Over the basket, and down into it. */
  readonly poses: readonly [over: Pose, into: Pose];
  /**
   * Sent on the first frame without the cloth, so its answer has to show it in the basket or there
   * is a gap.
   */
  readonly showReport: Report;
  readonly then: Script;
}

export const droppingClip = <N extends string>(
  name: string,
  { cloth, baskets, arm, gaze = lookingDown, poses: [over, into], showReport, then }: DropOptions<N>,
): ClipSymbol<N> => {
  // Only the chosen arm is posed; the other keeps its rest.
  const holding: Pose = {
    [arm]: { wrist: arm === 'far' ? [-78, 70] : [8, 84], hand: arm === 'far' ? 'softlyClosed' : 'holdingStick' },
  };
  return symbol<N>(name, {
    frames: 22,
    layers: standingSlowly(
      {
        eyes: { 0: gaze.atFrame(0), 14: gaze.inStepOnce(2), 21: lookingAhead },
        poses: { 0: {}, 3: holding, 6: over, 9: into, 14: into, 21: {} },
      },
      ({ head, near, far, body }) => [
        head,
        near.all,
        (arm === 'far' ? far : near).carries(cloth.onFrames(0, 9)),
        baskets,
        body,
        far.all,
      ],
    ),
    scripts: { 10: reporting(showReport), 21: all(stop, then) },
  });
};

export const bending: Pose = { head: -10, lean: -7, tall: 0.95, far: { wrist: [-104, 128], hand: 'softlyClosed' } };
/**
 * Keeps the lean of `bending`, while the wrist goes 12 further down, from 128 to 140.
 */
export const deeper: Pose = { ...bending, head: -12, tall: 0.93, far: { wrist: [-108, 140], hand: 'softlyClosed' } };
/**
 * Where the scene's basket lies as seen from her clip, so that the clip's own basket takes its
 * exact place.
 */
const laundry = relativeToPemma(pemmaByLaundryPlace, laundryBasketPlace);

export const pemmaDropsDirtyCloth = droppingClip('Babystnd34dropdurtyclouth', {
  cloth: dirtyCloth
    .named('cloth')
    .at({ x: -80, y: 92, scale: scaleInHand })
    .stayUntil(3)
    .to(9, placeWithin(laundry, letGoPlaces.cloth)),
  baskets: [laundryBasket.named('basketD').at(laundry)],
  arm: 'far',
  poses: [bending, deeper],
  showReport: 'showDirty',
  // The curtain comes last and has an answer of its own
  then: () => report(pemma.wish === 'h_curtain' ? 'curtainDropped' : 'dirtyDropped'),
});

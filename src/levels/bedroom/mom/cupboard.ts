/** Mom dusts the wardrobe. */
import { eyesRight } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { seenByMom } from '../../../cast/standpoint.ts';
import { dustPatch, featherDuster } from '../../../props/cutouts.ts';
import { symbol, type Part, type Place } from '../../../stage/index.ts';
import { dusterPlace, dustOnDoorsPlace, dustOnWardrobePlace, momAtWardrobePlace } from '../places.ts';
import { done } from '../reports.ts';

const up: Pose = { head: -4, far: { wrist: [92, 12], hand: 'gripping' } };
const down: Pose = { head: 8, lean: 4, far: { wrist: [90, 70], hand: 'gripping' } };

const dust = (place: Place): Part => dustPatch.at(seenByMom(momAtWardrobePlace, place)).rest(8).to(43, { alpha: 0 }).on(0, 43);

// Mom is mirrored, and the duster in her hand once more: so it turns into the one on the peg
const dusterInHand = { x: 111, y: -18, scale: 1.1, turn: 155, mirrored: true } as const;
const { x, y } = seenByMom(momAtWardrobePlace, dusterPlace);
const dusterOnPeg = { x, y, scale: dusterPlace.scale, turn: 0 };
/** Her hand goes up to the peg with it. */
const hangingUp: Pose = { head: -6, lean: 2, tall: 1.015, far: { wrist: [x! - 6, y! - 12], hand: 'gripping' } };

/** Six strokes from one patch to the other, and the dust is gone. The scene hides its own meanwhile. The duster goes back to its peg. */
export const momDustsWardrobe = symbol('Mom_clean_cupboard_L2', {
  frames: 58,
  layers: standing(
    {
      eyes: eyesRight,
      poses: {
        0: up,
        8: down,
        15: up,
        22: down,
        29: up,
        36: down,
        43: up,
        49: hangingUp,
        52: hangingUp,
        55: { far: { wrist: [84, 50], elbowUp: true } },
        57: {},
      },
    },
    ({ head, near, far, body, hair }) => [
      head,
      [far.hand, far.carries(featherDuster.at(dusterInHand).on(0, 43))],
      featherDuster.at(dusterInHand).rest(43).to(50, dusterOnPeg).on(44),
      near.all,
      body,
      [far.forearm, far.upperArm],
      hair,
      dust(dustOnWardrobePlace).named('dirt'),
      dust(dustOnDoorsPlace),
    ],
  ),
  scripts: { 57: done('cupboardCleanedM') },
});

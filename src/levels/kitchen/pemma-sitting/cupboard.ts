/** Pemma reaches up to the wall cupboard, and licks her lips at the thought of what is in there. */
import { lookingAhead, lookingUp } from '../../../cast/pemma/eyes.ts';
import type { Pose } from '../../../cast/pemma/figure.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { strokes } from '../../../cast/strokes.ts';
import { symbol } from '../../../stage/index.ts';
import { clothOnLap, onLap } from './holding.ts';
import { onTable } from './moods.ts';
import { dryingClothPlace, pemmaOnTablePlace } from '../places.ts';
import { done } from '../reports.ts';
import { setParts, shown } from '../words.ts';

/** Mirrored, as Pemma herself is in the scene, so that the cloth does not turn round on its way. */
const onRail = relativeToPemma(pemmaOnTablePlace, { ...dryingClothPlace, mirrored: true });
/** She hangs it up. */
const atHook: Pose = { head: 3, far: { wrist: [-118, 84], hand: 'softlyClosed' } };
/** Her hand beside her face, clear of the rack. */
export const longing: Pose = { head: 6.8, far: { wrist: [-80, 42], hand: 'softlyClosed' } };
const sighing: Pose = { ...longing, head: 9, lean: 0.8, tall: 1.015 };

export const pemmaLicksLips = symbol('Babystnd34sittingcupplace_licing_anim', {
  frames: 93,
  layers: onTable(
    {
      eyes: { 0: lookingUp.inStep(19), 85: lookingUp.inStepOnce(2), 92: lookingAhead },
      mouth: { 0: 'smiling', 4: 'licking', 85: 'smiling' },
      poses: { 0: { near: onLap }, 5: atHook, 9: atHook, ...strokes(36, [longing, sighing], { times: 2, from: 13 }), 92: {} },
    },
    // The cloth goes low across her lap, below her sleeve, and her other hand takes it up to the rail
    ({ head, near, body, far }) => [
      [...head, near.hand, near.forearm, far.hand, far.forearm],
      near.carries(clothOnLap().to(3, { x: -60 }).to(5, onRail).onFrames(0, 5)),
      [near.upperArm, body, far.upperArm],
    ],
  ),
  scripts: { 6: () => setParts({ cloth: shown }), 92: done('lickingDone') },
});

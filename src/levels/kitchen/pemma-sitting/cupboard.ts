/** Pemma reaches up to the wall cupboard, and licks her lips at the thought of what is in there. */
import { lookingAhead, lookingUp } from '../../../cast/pemma/eyes.ts';
import type { Pose } from '../../../cast/pemma/figure.ts';
import { strokes } from '../../../cast/strokes.ts';
import { symbol } from '../../../stage/index.ts';
import { onLap } from './holding.ts';
import { onTable } from './moods.ts';
import { done } from '../reports.ts';

/** She hangs up her cloth. */
const atHook: Pose = { head: 3, far: { wrist: [-118, 84], hand: 'softlyClosed' } };
/** Her hand beside her face, clear of the rack. */
export const longing: Pose = { head: 6.8, far: { wrist: [-80, 42], hand: 'softlyClosed' } };
const sighing: Pose = { ...longing, head: 9, lean: 0.8, tall: 1.015 };

export const pemmaLicksLips = symbol('Babystnd34sittingcupplace_licing_anim', {
  frames: 93,
  layers: onTable({
    eyes: { 0: lookingUp.inStep(19), 85: lookingUp.inStepOnce(2), 92: lookingAhead },
    mouth: { 0: 'smiling', 4: 'licking', 85: 'smiling' },
    poses: { 0: { near: onLap }, 5: atHook, 9: atHook, ...strokes(36, [longing, sighing], { times: 2, from: 13 }), 92: {} },
  }),
  scripts: { 92: done('lickingDone') },
});

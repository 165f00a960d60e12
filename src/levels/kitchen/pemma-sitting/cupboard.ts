/** Pemma reaches up to the wall cupboard, and licks her lips at the thought of what is in there. */
import { lookingAhead, lookingUp } from '../../../cast/pemma/eyes.ts';
import type { Pose } from '../../../cast/pemma/figure.ts';
import { stop } from '../../../game/scripts.ts';
import { symbol, type Part } from '../../../stage/index.ts';
import { cupStack, glassGroup } from '../cutouts.ts';
import { raising } from './holding.ts';
import { onTable } from './moods.ts';
import { done } from '../reports.ts';
import { now, shown } from '../words.ts';

/** She has just hung up her cloth. */
const atHook: Pose = { head: 3, far: { wrist: [-118, 84], hand: 'softlyClosed' } };
/** Her hand beside her face, clear of the rack. */
const longing: Pose = { head: 6.8, far: { wrist: [-80, 42], hand: 'softlyClosed' } };

export const pemmaLicksLips = symbol('Babystnd34sittingcupplace_licing_anim', {
  frames: 93,
  layers: onTable({
    eyes: { 0: lookingUp.inStep(19), 85: lookingUp.inStepOnce(2), 92: lookingAhead },
    mouth: { 0: 'smiling', 4: 'licking', 85: 'smiling' },
    poses: { 0: atHook, 4: atHook, 12: longing, 85: longing, 92: {} },
  }),
  scripts: { 92: done('lickingDone') },
});

const low: Pose = { far: { wrist: [-78, 80], hand: 'softlyClosed' } };
const high: Pose = { head: 18.4, tall: 1.05, far: { wrist: [-98, -98], hand: 'softlyClosed' } };
/** It stays upright, however her hand turns. */
const lifted = (thing: Part): Part => thing.at({ x: -94, y: 76 }).to(4, { x: -130, y: 10 }).to(8, { x: -112, y: -120 });

/** Cups and glasses are put away only in clips that no rule asks for. */
export const pemmaPutsCupsAway = symbol('Babystnd34sittingcupplace', {
  frames: 103,
  layers: onTable(
    {
      eyes: {
        0: lookingAhead.inStepOnce(1),
        8: lookingUp.held(0),
        17: lookingUp.inStep(19),
        95: lookingUp.inStepOnce(2),
        102: lookingAhead,
      },
      mouth: { 0: 'smiling', 21: 'licking', 95: 'smiling' },
      poses: { 0: low, 8: high, 12: high, 17: longing, 95: longing, 102: {} },
    },
    raising({ thing: () => lifted(cupStack.at({ scale: 1.814, mirrored: true })), until: 8 }),
  ),
  scripts: { 9: () => now({ cup1: shown, cup2: shown }), 102: done('cupPlaced') },
});
export const pemmaPutsGlassesAway = symbol('Babystnd34sittingglassplace', {
  frames: 21,
  layers: onTable(
    {
      eyes: { 0: lookingAhead.inStepOnce(1), 8: lookingUp.held(0), 20: lookingAhead },
      poses: { 0: low, 8: high, 12: high, 20: {} },
    },
    raising({ thing: () => lifted(glassGroup.at({ mirrored: true })), until: 8 }),
  ),
  scripts: { 20: stop },
});

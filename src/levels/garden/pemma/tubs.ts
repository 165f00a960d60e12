/** Pemma on the grass, by the leaves basket and at the tubs, where she washes her soft toys. */
import { atTubs } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { stop } from '../../../game/scripts.ts';
import { symbol } from '../../../stage/index.ts';
import { threeSoftToys } from '../cutouts.ts';

export const atTubsMoods = waiting(
  atTubs,
  {
    normal: 'babysitting_bsketnormal',
    laugh: 'babysittingbsketHappy',
    watch: 'babysittingbsketwacth',
    tense: 'babysittingbskettensewacth',
    sob: 'babysittingbsketsobbing',
    think: 'babysitting_thinks',
  },
  // With empty hands she breathes a little faster
  { overrides: { normal: { toRest: 11 }, watch: { toPeak: 12, toRest: 12 }, tense: { toPeak: 11, toRest: 12 } } },
);

/** Frames: 0 none, 1 all three. */
export const softToys = symbol('_3toy', {
  frames: 2,
  layers: [threeSoftToys.at({ scale: 1.35 }).onFrames(1)],
  scripts: { 0: stop },
});

/** Before her, to be washed. */
export const toysBeforeHer = {
  near: { elbow: [60, 62], wrist: [45, 84] },
  far: { elbow: [-13, 59], wrist: [-9, 81] },
} as const;

/** Held out towards the clean water. */
export const toysHeldOut = { far: { elbow: [-14, 58], wrist: [-37, 65] } } as const;

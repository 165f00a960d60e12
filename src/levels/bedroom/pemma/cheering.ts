/** Pemma pats her pillow, and laughs at the end. */
import { breathing } from '../../../cast/pemma/breath.ts';
import { standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { heartsAroundHead } from '../../../cast/pemma/hearts.ts';
import { symbol } from '../../../stage/index.ts';
import { done } from '../reports.ts';

/** She pats it from above, where her hand is seen. The pillow gives way with every pat: it starts when she does. */
const lifted: Pose = { head: -5, lean: -8, far: { elbow: [-84, 62], wrist: [-128, 62], hand: 'softlyClosed' } };
const patting: Pose = { head: -9, lean: -11, tall: 0.985, far: { elbow: [-92, 72], wrist: [-140, 98], hand: 'softlyClosed' } };

export const pemmaSetsPillow = symbol('Babystnd34pillowset', {
  frames: 52,
  layers: standingSlowly({
    mouth: { 0: 'smiling', 7: 'laughing', 51: 'smiling' },
    poses: {
      0: {},
      7: patting,
      12: lifted,
      17: patting,
      22: lifted,
      27: patting,
      32: lifted,
      37: patting,
      44: patting,
      51: {},
    },
  }),
  scripts: { 51: done('pillowDone') },
});

export const pemmaLaughingWithHearts = breathing('Babystnd34happyhartR', standingSlowly, {
  ...standingSlowly.breaths.laugh,
  over: heartsAroundHead(),
});

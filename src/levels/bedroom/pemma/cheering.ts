/** Pemma pats her pillow, and laughs at the end. */
import { breathing } from '../../../cast/pemma/breath.ts';
import { standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { heartsAroundHead } from '../../../cast/pemma/hearts.ts';
import { strokes } from '../../../cast/strokes.ts';
import { symbol } from '../../../stage/index.ts';
import { done } from '../reports.ts';

/** She pats from above, where her hand is seen, with her weight behind it. The pillow's clip starts with hers and keeps time. */
const patting: Pose = {
  head: -12,
  lean: -14,
  tall: 0.955,
  near: { wrist: [34, 104] },
  far: { elbow: [-100, 78], wrist: [-148, 102], hand: 'softlyClosed' },
};
const lifted: Pose = {
  head: -1,
  lean: -7,
  tall: 1.02,
  near: { wrist: [52, 98] },
  far: { elbow: [-88, 50], wrist: [-130, 34], hand: 'softlyClosed' },
};

export const pemmaSetsPillow = symbol('Babystnd34pillowset', {
  frames: 52,
  layers: standingSlowly({
    mouth: { 0: 'smiling', 7: 'laughing', 51: 'smiling' },
    poses: { 0: {}, ...strokes(10, [patting, lifted], { times: 3, from: 7 }), 44: patting, 51: {} },
  }),
  scripts: { 51: done('pillowDone') },
});

export const pemmaLaughingWithHearts = breathing('Babystnd34happyhartR', standingSlowly, {
  ...standingSlowly.breaths.laugh,
  over: heartsAroundHead(),
});

/** Pemma pats her pillow, cheers, and laughs at the end. */
import { breathing } from '../../../cast/pemma/breath.ts';
import { standing, standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { heartsAroundHead } from '../../../cast/pemma/hearts.ts';
import { symbol } from '../../../stage/index.ts';
import { afterPasses, done, type Report } from '../reports.ts';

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
export const pemmaLaughingWithHeartsAtTable = breathing('Babystnd34happyhart', standing, {
  ...standing.breaths.laugh,
  over: heartsAroundHead(),
});

// No play comes to these

const up: Pose = { near: { wrist: [58, 2], hand: 'softlyClosed' }, far: { wrist: [-104, 0], hand: 'softlyClosed' } };
const down: Pose = {
  head: -5,
  tall: 0.96,
  near: { wrist: [58, 10], hand: 'softlyClosed' },
  far: { wrist: [-108, 20], hand: 'softlyClosed' },
};
const cheering = (name: string, passes: number, then: Report) =>
  symbol(name, {
    frames: 15,
    layers: standingSlowly({ mouth: 'laughing', poses: { 0: up, 7: down, 14: up } }),
    scripts: { 14: afterPasses(passes, then) },
  });
export const pemmaCheers = cheering('Babystnd34hurry', 2, 'hurrayDone');
export const pemmaDances = cheering('Babystnd34dance', 6, 'danceDone');

/** Pemma walks from her bed to the wardrobe, and ends just where her figure there stands. */
import { standingSlowly } from '../../../cast/pemma/figure.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { symbol } from '../../../stage/index.ts';
import { done } from '../reports.ts';

const pemmaStill = symbol('Babystnd34normalR_go_near_cupboard', { layers: standingSlowly({}) });

/** Where her rig shows this. */
export const walkPlace = { x: -6.3, y: -32.8, reg: [-0.1, -0.4] } as const;

export const pemmaWalksToWardrobe = symbol('gonearcubod', {
  frames: 10,
  layers: [
    pemmaStill.at({ x: 3.8, y: -23, reg: [0, -0.3] }).to(9, { x: 104.1, y: -56.7, scale: 0.85 }),
    floorShadow.at({ x: -21.9, y: 206.9, scale: [1.016, 1.318] }).to(9, { x: 82.4, y: 138, scale: [0.86, 1.12] }),
  ],
  scripts: { 9: done('pemmaReachedCupboard') },
});

/** Pemma walks from her bed to the wardrobe, and stops exactly where her rig there is. Also her shadow when she steps aside. */
import { standingSlowly } from '../../../cast/pemma/figure.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { symbol, type Part } from '../../../stage/index.ts';
import { done } from '../reports.ts';

const pemmaStill = symbol('Babystnd34normalR_go_near_cupboard', { layers: standingSlowly({}) });

/** Where her rig shows this. */
export const walkPlace = { x: -6.3, y: -32.8, reg: [-0.1, -0.4] } as const;

/** Two steps, from one foot to the other: by frame, how high she is and how far she sways. */
const steps = [
  [2, 9, 4],
  [4, 0, 0],
  [7, 8, -4],
  [9, 0, 0],
] as const;
const stepping = pemmaStill.at({ x: 3.8, y: -23, reg: [0, -0.3] });
for (const [frame, up, turn] of steps) {
  const gone = frame / 9;
  stepping.to(frame, { x: 3.8 + 100.3 * gone, y: -23 - 33.7 * gone - up, scale: 1 - 0.15 * gone, turn });
}

export const pemmaWalksToWardrobe = symbol('gonearcubod', {
  frames: 10,
  layers: [
    stepping,
    floorShadow.at({ x: -21.9, y: 206.9, scale: [1.016, 1.318] }).to(9, { x: 82.4, y: 138, scale: [0.86, 1.12] }),
  ],
  scripts: { 9: done('pemmaReachedCupboard') },
});

/** The frames in which she sets off, arrives, turns back and is back again. */
type StepFrames = readonly [off: number, there: number, back: number, home: number];

/** Her shadow goes with her as she steps aside and returns. */
export const shadowAside = (by: number, [off, there, back, home]: StepFrames): Part =>
  floorShadow
    .at({ x: -21.9, y: 229.7, scale: [1.016, 1.318] })
    .stayUntil(off)
    .to(there, { x: by - 21.9 })
    .stayUntil(back)
    .to(home, { x: -21.9 });

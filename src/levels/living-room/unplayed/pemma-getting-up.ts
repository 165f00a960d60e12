/** Pemma gets down from her chair by herself. Never shown in play, where she is carried away. */
import { picture } from '../../../art/words.ts';
import { onChairBuild } from '../../../cast/pemma/anatomy.ts';
import { figure, onChair, standingSlowly } from '../../../cast/pemma/figure.ts';
import { pemmaHair } from '../../../cast/pemma/hair.ts';
import { pemmaDressSeated, pemmaShin, pemmaThigh, pemmaTorsoSeated } from '../../../cast/pemma/parts.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { frames, group, symbol, type Place } from '../../../stage/index.ts';
import { done } from '../reports.ts';
import { onChairPlace } from '../pemma/chair.ts';

/**
 * Only frames 3 and 4 are given a picture, the near foot and the far one. `leg` picks between them
 * with `which`, whose type therefore allows no other number.
 */
const feet = symbol('babylegLsdsd', {
  frames: 9,
  layers: [
    frames({
      3: picture('pemma/legs/pemma-near-foot').at({ x: -15.5, y: -15, scale: 0.089 }),
      4: picture('pemma/legs/pemma-far-foot').at({ x: -15, y: -16, scale: 0.097 }),
    }),
  ],
});

/** How far she slides, down and away from the seat. */
const onFloor = { x: -96, y: 28 } as const;

/** The far leg, or the near one: thigh, shin and foot. */
const leg = (thigh: Place, shin: Place, foot: Place, which: 3 | 4) => [
  pemmaThigh.atFrame(0).at(thigh),
  pemmaShin.atFrame(0).at(shin),
  feet.atFrame(which).at(foot),
];
/**
 * The far leg is listed first and the near one second, with 4 and 3 choosing the matching foot.
 * Both are in one group so that `pemmaGetsUp` can slide them with a single movement.
 */
const legs = group({
  layers: [
    leg(
      { x: -26, y: 140, scale: 1.15, turn: 34 },
      { x: -37, y: 187, scale: 0.93, turn: -28 },
      { x: -45.5, y: 223.5, scale: 1.12 },
      4,
    ),
    leg(
      { x: -62, y: 138, scale: 1.1, turn: 40 },
      { x: -74.5, y: 184, scale: 0.93, turn: -20 },
      { x: -88.3, y: 217.8, scale: 1.18, turn: 4 },
      3,
    ),
  ],
});
/**
 * The torso is narrowed to 0.74 of its width but keeps its height. Its `reg` has the same x as its
 * place, -11, so it narrows around that line and does not shift sideways.
 */
const dress = group({
  layers: [pemmaDressSeated.at({}), pemmaTorsoSeated.at({ x: -11, y: 12, scale: [0.74, 1], reg: [-11, 0] })],
});

/**
 * Place and `reg` of the dress are the same point, so it is not displaced, and that point stays
 * put when the body turns.
 */
const onEdge = figure({
  ...onChairBuild,
  bodies: { plain: [dress, { x: -20, y: 160, reg: [-20, 160] }] },
  breaths: onChair.breaths,
});

/**
 * The shadow belongs to this clip because the sliding shadow in `pemmaGetsUp` ends on frame 9,
 * just before this figure appears.
 */
const standingUpright = symbol('Babystnd34normalRcopy', {
  frames: 24,
  layers: [
    standingSlowly({ hair: pemmaHair, poses: { 0: {}, 11: { head: 2.2 }, 23: {} } }),
    floorShadow.at({ x: -2, y: 240, scale: 1.1 }),
  ],
});

/**
 * Up to frame 5 she only leans, while legs and shadow keep still. From 5 to 9 body and legs move
 * by the same `onFloor`, so they stay joined. The shadow ends at y 268, which is the standing
 * figure's 240 plus the 28 of `onFloor`, so the change on frame 10 does not make it jump in
 * height. The standing figure is turned back by the chair's own turn to be upright. Frame 10 also
 * reports `gotUp`, whose answer hides `baby1`.
 */
export const pemmaGetsUp = symbol('Babystnd34chairgetsup', {
  frames: 11,
  layers: [
    standingUpright.at({ ...onFloor, turn: -onChairPlace.turn }).onFrames(10),
    onEdge({ poses: { 0: {}, 5: { lean: -8, head: -4 }, 9: { lean: -4, bodyBy: [onFloor.x, onFloor.y] } } }).map((part) =>
      part.onFrames(0, 9),
    ),
    legs.at({}).stayUntil(5).to(9, onFloor).onFrames(0, 9),
    floorShadow
      .at({ x: -60, y: 240, alpha: 0.5 })
      .stayUntil(5)
      .to(9, { x: -96, y: 268, scale: 1.1, alpha: 0.809 })
      .onFrames(5, 9),
  ],
  scripts: { 10: done('gotUp') },
});

/** Mom's glass of smoothie, and her way into the house and out again. */
import { breathing, calm } from '../../../cast/mom/breath.ts';
import { eyesAhead, eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { taking } from '../../../cast/mom/taking.ts';
import { walking } from '../../../cast/mom/walking.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { picture } from '../../../art/words.ts';
import { symbol } from '../../../stage/index.ts';
import { smoothieInMomHand } from '../cutouts.ts';
import { done } from '../reports.ts';

/**
 * Only the near arm is set here, and the wrist belongs to the place of the glass in glassInHand.
 * If one of them moves, the other must move by as much, or the glass leaves her hand.
 */
export const holdingGlass: Pose = { near: { wrist: [21, 51], hand: 'holding', turn: 84 } };
const glassInHand = () => smoothieInMomHand.at({ x: 35.2, y: 39.5, scale: 0.599, mirrored: true });
/**
 * The standing clips hold the glass under this name. Taking it and walking with it use the glass
 * without the name.
 */
export const glass = () => glassInHand().named('juiceM');

/**
 * The poses on frames 0 and 21 are the same, so the clip can start again without a jump. In
 * between, her head turns to 3 and back.
 */
export const momWithSmoothie = symbol('Mom_normal_wid_smoothie', {
  frames: 22,
  layers: standing({
    eyes: eyesDown,
    poses: { 0: holdingGlass, 10: { ...holdingGlass, head: 3 }, 21: holdingGlass },
    held: glass(),
  }),
});

/**
 * Uses the pose and the glass of the standing clip, so that she ends up holding it just as she
 * does there.
 */
export const momTakesSmoothie = taking(momWithSmoothie, holdingGlass, { held: glassInHand() });

/** In the door, where she looks straight at us. */
export const momInDoor = breathing('Mom_normal', standing, { ...calm, frames: 23, eyes: eyesAhead });

// Into the house and out again

const momCarryingSmoothie = symbol('IN', { layers: standing({ eyes: eyesDown, poses: { 0: holdingGlass }, held: glass() }) });

/**
 * She and her shadow shrink by the same measure, from 0.541 to 0.19, and are gone after frame 14.
 * The last frame, 15, is empty and reports that she is inside. On that report the moves hide mom2
 * and send Pemma to the leaves.
 */
export const momGoesIn = symbol('Mom_norma_GO_INSIDE_D_HOUSE_wid_smoothie', {
  frames: 16,
  layers: [
    walking({ stance: momCarryingSmoothie, frames: 14, steps: 3, distance: 160 }, { pose: holdingGlass, held: glassInHand() })
      .at({ x: 167.6, y: -101.3, scale: 0.541 })
      .to(14, { x: 238.5, y: -124, scale: 0.19 })
      .onFrames(0, 14),
    floorShadow
      .at({ x: 170.3, y: 21, scale: [0.376, 0.541] })
      .to(14, { x: 239.5, y: -80.7, scale: [0.13, 0.19] })
      .onFrames(0, 14),
  ],
  scripts: { 15: done('inHouseWidSmoothie') },
});

/**
 * The arms are part of the body picture, so only her head and hair come from the figure. The list
 * runs from front to back: the head lies over the body and the hair behind it.
 */
const momComing = symbol('Mom_normal_come_out_L4', {
  layers: standing({ eyes: eyesDown, poses: { 0: {} } }, ({ head, hair }) => [
    head,
    picture('mom/bodies/mom-body-standing-with-arms').at({ x: -47, y: -19, scale: 0.5 }),
    hair,
  ]),
});

/**
 * The end must meet the door place in the rig, or she jumps when the moves answer cameOutside with
 * 'normal1'. The rig puts this clip at 6.4, 66.7, so her last place 162, -162 becomes 168.4,
 * -95.3, which is inDoor. The shadow ends at 159.2, -45.7, which becomes 165.6, 21, as in the
 * rig's cut at 13.
 */
export const momComesOut = symbol('OUT', {
  frames: 15,
  layers: [
    walking({ stance: momComing, endStance: momInDoor, frames: 14, steps: 3, distance: 160, pace: 0.5 })
      .at({ x: 232.7, y: -189.8, scale: 0.187, mirrored: true })
      .to(14, { x: 162, y: -162, scale: 0.514 }, 0.5),
    floorShadow
      .at({ x: 231.6, y: -147.5, scale: [0.13, 0.187], mirrored: true })
      .to(14, { x: 159.2, y: -45.7, scale: [0.36, 0.51] }, 0.5),
  ],
  scripts: { 14: done('cameOutside') },
});

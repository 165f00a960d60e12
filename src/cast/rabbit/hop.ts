/** The rabbit hops. It does so in place: clips that show a hop also have to move it along. */
import { floorShadow } from '../../props/cutouts.ts';
import { symbol, type ClipSymbol } from '../../stage/index.ts';
import { rabbitEyesCalm } from './eyes.ts';
import { rabbit, rabbitShadowPlace, type RabbitPose } from './figure.ts';

/**
 * Each pose is written out whole, as offsets from rest. Negative y is up: compare the body's 0
 * here with -100 at the top of the hop.
 */
const gathered: RabbitPose = {
  body: { by: [-3, 0], turn: -5, scale: [1, 0.95] },
  head: { by: [-2, 8] },
  tail: { by: [0, 4] },
  nearBack: 0.94,
  farBack: 0.94,
};
/**
 * The two leg words pick other pictures from poses.ts. The legs' own offsets come on top of that.
 */
const stretched: RabbitPose = {
  body: { by: [-4, -80], turn: 12, scale: [1.08, 0.95] },
  head: { by: [-6, 0], turn: 4 },
  nearEar: { turn: 30 },
  farEar: { turn: 20 },
  nearFront: { by: [-2, -4], turn: 30 },
  farFront: { by: [0, -4], turn: 40 },
  nearBack: { by: [10, -2], turn: -24 },
  farBack: { by: [14, -4], turn: -14 },
  nearArm: { by: [-14, -14], turn: 70 },
  farArm: { by: [-14, -14], turn: 60 },
  frontLegs: 'reaching',
  backLegs: 'stretched',
};
/**
 * The spread is shallow, so this `body` replaces the stretched one entirely and its scale of 1.08
 * by 0.95 is dropped. The ears, arms and reaching front legs carry over.
 */
const highest: RabbitPose = { ...stretched, body: { by: [2, -100], turn: 2 }, backLegs: 'standing' };
/**
 * Nothing is spread in here, so the leg pictures chosen for `stretched` do not carry over.
 */
const falling: RabbitPose = {
  body: { by: [4, -70], turn: -10 },
  head: { by: [-2, 4], turn: -4 },
  nearEar: { turn: 34 },
  farEar: { turn: 24 },
  nearFront: { by: [0, 6], scale: [1, 1.3] },
  farFront: { by: [0, 6], scale: [1, 1.3] },
  nearBack: { by: [6, -4], turn: -16 },
  farBack: { by: [8, -4], turn: -8 },
};
const landed: RabbitPose = {
  body: 0.88,
  head: { by: [-4, 8], scale: [1, 0.92] },
  tail: { scale: [1, 0.88] },
  nearBack: 0.88,
  farBack: 0.88,
  nearFront: 0.88,
  farFront: 0.88,
};

/** The frames at which it is gathered, stretched, at its highest, falling, landed and at rest again. */
type Phases = readonly [gathered: number, stretched: number, highest: number, falling: number, landed: number, atRest: number];

/**
 * The phases become keys of `poses`, so they have to be distinct, rising and below `frames`. If
 * two were equal, the later pose would replace the earlier, and a `gather` of 0 would overwrite
 * the pose at rest.
 */
const hop = (name: string, frames: number, [gather, stretch, top, fall, land, rest]: Phases): ClipSymbol =>
  symbol(name, {
    frames,
    layers: rabbit(
      {
        eyes: rabbitEyesCalm,
        mouth: 'happy',
        poses: { 0: {}, [gather]: gathered, [stretch]: stretched, [top]: highest, [fall]: falling, [land]: landed, [rest]: {} },
      },
      ({ nearLegs, nearArm, head, body, farFrontLeg, tail, farArm, farBackLeg }) => [
        nearLegs,
        nearArm.onFrames(stretch, fall - 1),
        [head, body, farFrontLeg, tail].flat(),
        farArm.onFrames(0, fall - 1).onFrames(land),
        farBackLeg,
        floorShadow
          .at(rabbitShadowPlace)
          .to(top, { scale: [0.7, 0.87], alpha: 0.39 })
          .to(land, { alpha: 1 })
          .to(rest, rabbitShadowPlace),
      ],
    ),
  });

/**
 * The near arm's range is 9 to 15. The far arm's are 0 to 15 and 22 onwards, which leaves out the
 * fall. The shadow is faintest at 13 and opaque again at 22.
 */
export const rabbitHop = hop('Mc_rabbit_cyclejumpset', 30, [5, 9, 13, 16, 22, 27]);
/** In the garden it is in more of a hurry. */
export const rabbitQuickHop = hop('Mc_rabbit_cyclejumpsetcopy', 20, [3, 7, 10, 13, 17, 19]);

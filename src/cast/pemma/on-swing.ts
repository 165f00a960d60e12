/**
 * Pemma on the swing, seen from the front: her hands hold the ropes, and it is mostly her head that moves.
 *
 *     layers: onSwing({ eyes: frontEyesCalm, poses: { 0: {}, 12: { head: 2.7, up: 2 }, 24: {} } })
 *
 * Another order of layers is a second argument, as in `figure.ts`.
 */
import { picture } from '../../art/words.ts';
import { floorShadow } from '../../props/cutouts.ts';
import { asPart, frames, show, symbol, type ClipSymbol, type Part, type Place } from '../../stage/index.ts';
import type { Layers, PartOrParts } from '../layers.ts';
import {
  mapKeyframes,
  moving,
  pointInFigure,
  spot,
  subtract,
  turnedSpot,
  withEasing,
  type ByFrame,
  type Point,
  type Spot,
} from '../spots.ts';
import { frontEyesCalm } from './front.ts';
import { pemmaArmOnSwing, pemmaArmOnSwingMirrored, pemmaBodyOnSwing } from './parts.ts';

// Her parts. These clips never play: each of their frames is a different look.

const faces = symbol('Babyface1', {
  frames: 8,
  layers: frames({ 6: picture('pemma/face/pemma-front-face').at({ x: -136.1, y: -108.1, scale: 0.464 }) }),
});
const forearms = symbol('hand', {
  frames: 8,
  layers: frames({ 1: picture('pemma/arms/pemma-front-forearm').at({ x: -10.5, y: -35.1, scale: [0.16, 0.26] }) }),
});
const fingers = symbol('c_finger', {
  frames: 17,
  layers: frames({ 9: picture('pemma/hands/pemma-hand-softly-closed').at({ x: -13.7, y: -15.5, scale: [0.149, 0.153] }) }),
});

const smile = () => picture('pemma/face/pemma-front-mouth-smiling-broadly').at({ x: -24, y: -9.3, scale: 0.124 });
const mouths = symbol('Babymouth01', {
  frames: 16,
  layers: frames({
    0: picture('pemma/face/pemma-front-mouth-worried').at({ x: -15.2, y: -3.8, scale: 0.135 }),
    1: smile(),
  }),
});
export const frontMouth = (pose: 'worried' | 'smiling'): Part => mouths.atFrame(pose === 'worried' ? 0 : 1);

const small = () => picture('pemma/face/pemma-front-mouth-talking-small');
/** Her mouth as she speaks; on frame 0 it rests. */
export const frontTalkingMouth = symbol('lipsing1', {
  frames: 24,
  layers: [
    smile().onFrames(0, 3).onFrames(12, 15).onFrames(20, 23),
    picture('pemma/face/pemma-front-mouth-talking-wide').at({ x: -25.1, y: -10.3, scale: 0.127 }).onFrames(4, 7),
    small().at({ x: -15.3, y: -6.3, scale: 0.111 }).onFrames(8, 11),
    small()
      .at({ x: -12.3, y: -7.2, scale: [0.089, 0.128] })
      .onFrames(16, 19),
  ],
});

interface Pose {
  /** The turn of her head about the neck, and how far it has moved besides. */
  readonly head?: number;
  readonly headBy?: Point;
  readonly grin?: Point;
  /** She stretches from the seat. */
  readonly tall?: number;
  /** How far her arms have risen. */
  readonly up?: number;
}

interface OnSwing<N extends string> {
  readonly eyes?: Part | ClipSymbol;
  readonly mouth?: Part;
  readonly poses?: ByFrame<Pose>;
  readonly over?: PartOrParts<N>;
}

interface Swinger {
  readonly head: readonly Part[];
  readonly body: Part;
  /** Fingers and forearms. */
  readonly hands: readonly Part[];
  readonly arms: readonly Part[];
  readonly shadow: Part;
}

const neck: Point = [0, 10];
const atRest = {
  face: spot({ y: -81.5, scale: 0.966 }),
  mouth: spot({ x: -1.9, y: -4.3, scale: 0.966 }),
  eyes: spot({ x: 4.3, y: -56.9, scale: 1.387 }),
};
/** The left one, and the right one, which is its mirror image. */
const pairs = {
  fingers: [{ x: -112, y: 27, scale: 1.3, turn: 172 }, { x: 112, y: 27, scale: 1.3, skew: [-172, 8] }],
  forearms: [{ x: -91.5, y: 47, scale: [1, 1.06], turn: -45 }, { x: 91.5, y: 47, scale: [1, 1.06], turn: 45 }],
  arms: [
    { x: -31, y: 38, scale: [1.08, 1.22], turn: 53, reg: [0, -20] },
    { x: 31, y: 38, scale: [1.08, 1.22], turn: -53, reg: [0, -20] },
  ],
} as const satisfies Record<string, readonly [Place, Place]>; // prettier-ignore

export function onSwing<N extends string = never>(
  { eyes = frontEyesCalm, mouth = frontMouth('smiling'), poses = { 0: {} }, over = [] }: OnSwing<N> = {},
  order: (pemma: Swinger) => Layers<N> = ({ head, body, hands, arms, shadow }) => [head, body, hands, arms, shadow],
): readonly Part<N>[] {
  const paced = withEasing(poses);
  const onHead = (part: Part, rest: Spot, grown?: 'grin'): Part =>
    moving(
      part,
      mapKeyframes(paced, ({ head = 0, headBy: [right, down] = [0, 0], grin = [1, 1] }) => {
        const [x, y] = pointInFigure(
          spot({ x: neck[0] + right, y: neck[1] + down, turn: head }),
          subtract([rest.x, rest.y], neck),
        );
        const scale: Point = grown ? [rest.scale[0] * grin[0], rest.scale[1] * grin[1]] : rest.scale;
        return turnedSpot({ ...rest, x, y, scale }, head);
      }),
    );
  const risen = (parts: readonly [Part, Part], places: readonly [Place, Place]): readonly Part[] =>
    parts.map((part, i) => {
      const rest = spot(places[i]!);
      return moving(part, mapKeyframes(paced, ({ up = 0 }) => ({ ...rest, y: rest.y - up }))); // prettier-ignore
    });
  const pemma: Swinger = {
    head: [onHead(asPart(eyes), atRest.eyes), onHead(mouth, atRest.mouth, 'grin'), onHead(faces.atFrame(6), atRest.face)],
    body: moving(pemmaBodyOnSwing.at({}), mapKeyframes(paced, ({ tall = 1 }) => spot({ y: 170, scale: [1, tall], reg: [0, 170] }))), // prettier-ignore
    hands: [
      ...risen([fingers.atFrame(9), fingers.atFrame(9)], pairs.fingers),
      ...risen([forearms.atFrame(1), forearms.atFrame(1)], pairs.forearms),
    ],
    arms: risen([show(pemmaArmOnSwingMirrored), show(pemmaArmOnSwing)], pairs.arms),
    shadow: floorShadow.at({ y: 285, scale: [1.2, 1], alpha: 0.5 }),
  };
  return [over, order(pemma)].flat(3) as readonly Part<N>[];
}

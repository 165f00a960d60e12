/**
 * Puts Pemma together: from poses that define only what is special about them, it works out where each of her parts is, frame by
 * frame. How to use it, and which figures there are, is described in `figure.ts`.
 */
import { Part, show, type ClipSymbol } from '../../stage/index.ts';
import { movingArm, wristAtRest, type Arm, type ArmParts } from '../arm.ts';
import { carried } from '../carried.ts';
import { withBodyMotion } from '../effort.ts';
import { headFirst, type Head } from '../head.ts';
import type { Layers, PartOrParts } from '../layers.ts';
import {
  inTurn,
  keyframesOf,
  mapKeyframes,
  moving,
  pointInFigure,
  splitByLook,
  spot,
  subtract,
  turnedSpot,
  withEasing,
  type ByFrame,
  type Glide,
  type Point,
  type Spot,
} from '../spots.ts';
import { armIn, pointInPart, shifted, type Anatomy, type ArmAnatomy, type Grip } from './anatomy.ts';
import { hand } from './arms.ts';
import type { Breaths } from './breath.ts';
import { lookingAhead, type Gaze } from './eyes.ts';
import { pemmaHair } from './hair.ts';
import { mouth, talkingMouth, type Mouth } from './mouths.ts';
import { pemmaFace } from './parts.ts';

/** Lengths in the clip's own pixels, angles in degrees, clockwise. */
export interface Pose {
  /** Her head turns about the neck. */
  readonly head?: number;
  /** She looks down: her eyes and mouth are this much lower in her face. */
  readonly nod?: number;
  /** How far neck and head have moved from their calm place, or how far the face has. By default they go along with her body. */
  readonly headBy?: Point;
  readonly faceBy?: Point;
  /** The scale of her mouth, in width and height. */
  readonly grin?: Point;
  /** She leans and stretches from her feet; with `bodyBy` she moves as a whole. */
  readonly lean?: number;
  readonly tall?: number;
  readonly bodyBy?: Point;
  readonly near?: Grip;
  readonly far?: Grip;
  /** For breathing: how far each part of an arm has risen from where the pose has it, whatever her body does. */
  readonly nearUp?: Rise;
  readonly farUp?: Rise;
}

/** For upper arm, forearm and hand: how far each has risen and, if given, how far it has turned and moved to the right. */
export type Rise = readonly [Risen, Risen, Risen];
type Risen = number | readonly [up: number, turned: number, right?: number];

export interface FigureOptions<Dress extends string, N extends string> {
  readonly dress?: Dress;
  readonly hair?: ClipSymbol;
  readonly eyes?: Gaze | ByFrame<Gaze>;
  readonly mouth?: Mouth | ByFrame<Mouth | Part>;
  readonly poses?: ByFrame<Pose>;
  readonly held?: PartOrParts<N>;
  readonly behind?: PartOrParts<N>;
  readonly over?: PartOrParts<N>;
}

/** Her parts, to put in another order than the usual one. */
export interface Pemma {
  readonly firstEye: Part;
  readonly secondEye: Part;
  readonly hair: Part;
  /** Her still mouth and her talking one, where a clip has both. */
  readonly mouth: readonly Part[];
  readonly face: Part;
  /** All that lies over the face. */
  readonly features: readonly Part[];
  readonly head: readonly Part[];
  /** Lets a thing go along with her head. */
  headCarries<N extends string>(thing: Part<N>): Part<N>;
  readonly near: ArmParts;
  readonly body: Part;
  readonly far: ArmParts;
}

const risen = (arm: Arm, rise: Rise): Arm =>
  arm.map((at, i) => {
    const [up, turned = 0, right = 0] = [rise[i]!].flat();
    return turnedSpot(shifted(at, [right, -up!]), turned);
  }) as unknown as Arm;

/** Makes a clip's layers. */
export interface Figure<Dress extends string> {
  <N extends string = never>(options?: FigureOptions<Dress, N>, order?: (pemma: Pemma) => Layers<N>): readonly Part<N>[];
  readonly breaths: Breaths;
  /** The pose in which she thinks. */
  readonly chinInHand: Pose;
  /**
   * The height at which she stands or sits, about which she leans. Undefined where parts of something lie between hers: she leans
   * with that.
   */
  readonly ground: number | undefined;
}

interface Build<Dress extends string> extends Anatomy<Dress> {
  readonly hair?: ClipSymbol;
  readonly breaths: Breaths;
  /** Her usual order of layers, where parts of something lie between hers. */
  readonly order?: (pemma: Pemma) => Layers<never>;
}

export function figure<Dress extends string>(anatomy: Build<Dress>): Figure<Dress> {
  const { neck, bodies, breaths, hair: usualHair = pemmaHair } = anatomy;
  const usualDress = Object.keys(bodies)[0] as Dress;
  const face: Point = [anatomy.head.face.x!, anatomy.head.face.y!];
  const calm = { near: wristAtRest(anatomy.near), far: wristAtRest(anatomy.far), neck };

  function stance(pose: Pose, upright: Spot) {
    const { head: turn = 0, nod = 0, headBy, faceBy, grin = [1, 1], lean = 0, tall = 1, bodyBy = [0, 0] } = pose;
    const { scale, skew } = upright;
    const body = { ...shifted(upright, bodyBy), scale: [scale[0], scale[1] * tall], skew: [skew[0] + lean, skew[1]] } as const;
    /** How far a point of her body has moved. */
    const moved = (point: Point) => subtract(pointInFigure(body, pointInPart(upright, point)), point);
    const arm = (build: ArmAnatomy, grip?: Grip, rise?: Rise) =>
      rise ? risen(armIn(build, grip, [0, 0]), rise) : armIn(build, grip, moved([build.atRest[0].x, build.atRest[0].y]));

    const by = faceBy ? subtract([face[0] + faceBy[0], face[1] + faceBy[1]], aboutNeck(face, turn)) : (headBy ?? moved(neck));
    const head: Head = { neck: by, turn, nod, grin };
    return { head, body, near: arm(anatomy.near, pose.near, pose.nearUp), far: arm(anatomy.far, pose.far, pose.farUp) };
  }

  const aboutNeck = (point: Point, turn: number): Point =>
    pointInFigure(spot({ x: neck[0], y: neck[1], turn }), subtract(point, neck));

  /** Where a part of her head is as she holds it. */
  function placeOnHead(part: keyof typeof anatomy.head, { neck: by, turn, nod, grin }: Head): Spot {
    const at = spot(anatomy.head[part]);
    const [x, y] = aboutNeck([at.x, at.y + (/mouth|eye/i.test(part) ? nod : 0)], turn);
    const [across, down] = /mouth/i.test(part) ? grin : [1, 1];
    return shifted(turnedSpot({ ...at, x, y, scale: [at.scale[0] * across, at.scale[1] * down] }, turn), by);
  }

  const makeLayers = <N extends string = never>(options: FigureOptions<Dress, N> = {}, order?: (pemma: Pemma) => Layers<N>) => {
    const { eyes = lookingAhead, mouth: lips = 'smiling', hair = usualHair, poses = { 0: {} } } = options;
    const { dress = usualDress, held = [], behind = [], over = [] } = options;
    const [body, upright] = bodies[dress];
    const paced = withEasing(withBodyMotion(poses, calm));
    const stances = mapKeyframes(paced, (pose) => stance(pose, spot(upright)));
    const heads = headFirst(mapKeyframes(stances, ({ head }) => head));
    const glide = (part: keyof typeof anatomy.head): Glide => mapKeyframes(heads, (head) => placeOnHead(part, head));

    const eye = (which: 'first' | 'second') => inTurn(keyframesOf(eyes), (gaze) => gaze.toPart(gaze[which]));
    const lipsOnFace = splitByLook(
      inTurn(keyframesOf<Mouth | Part>(lips), (look) => (look instanceof Part ? look : mouth(look))),
      (look) => look === talkingMouth,
      glide('talkingMouth'),
      glide('mouth'),
    );

    const arm = (side: 'near' | 'far') => {
      const build = anatomy[side];
      return movingArm(
        side,
        build,
        mapKeyframes(stances, (at) => at[side]),
        mapKeyframes(paced, (pose) => pose[side]?.hand ?? build.handAtRest),
        hand,
        build.forearmLook(),
        build.upperArmLook(),
      );
    };
    const firstEye = moving(eye('first'), glide('firstEye'));
    const secondEye = moving(eye('second'), glide('secondEye'));
    const hairOnHead = moving(show(hair), glide('hair'));
    const bareFace = moving(show(pemmaFace), glide('face')).ofLimb('head');
    const features = [firstEye, secondEye, hairOnHead, ...lipsOnFace].map((part) => part.ofLimb('head'));
    const pemma: Pemma = {
      firstEye,
      secondEye,
      hair: hairOnHead,
      mouth: lipsOnFace,
      face: bareFace,
      features,
      head: [...features, bareFace],
      headCarries: (thing) => carried(thing, glide('face'), paced).ofLimb('head'),
      near: arm('near'),
      body: moving(show(body), mapKeyframes(stances, (at) => at.body)).ofLimb('body'), // prettier-ignore
      far: arm('far'),
    };
    const usualOrder = (): Layers<N> => [
      pemma.head,
      [pemma.near.hand, pemma.near.forearm],
      [held].flat().map(pemma.near.carries),
      [pemma.near.upperArm, pemma.body],
      [behind].flat().map(pemma.far.carries),
      pemma.far.all,
    ];
    return [over, order?.(pemma) ?? anatomy.order?.(pemma) ?? usualOrder()].flat(3) as readonly Part<N>[];
  };
  return Object.assign(makeLayers, {
    breaths,
    chinInHand: anatomy.chinInHand,
    ground: anatomy.order ? undefined : bodies[usualDress][1].y,
  });
}

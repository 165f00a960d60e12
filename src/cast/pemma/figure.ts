/**
 * Pemma, put together. She is told just as Mom is: a clip tells only what is its own, and her joints look after themselves.
 *
 *     symbol('Babystnd34spoonplace', {
 *       frames: 20,
 *       layers: standing({
 *         dress: 'apron',
 *         poses: {
 *           0: { far: { elbow: [-41.4, 77.4], wrist: [-76, 65.8], hand: 'softlyClosed' } },
 *           7: { head: 4.2, faceBy: [-6.3, -4.2], lean: -2.7, far: { elbow: [-80.8, 40.9], wrist: [-124.8, 28.1], hand: 'softlyClosed' } },
 *           19: {},
 *         },
 *         behind: spoon.at({ x: -100.2, y: 56.9, scale: 1.906, mirrored: true }).on(0, 7),
 *       }),
 *     });
 *
 * Three of her know this: `standing`, `sitting` and `kneeling` (on the floor, by a basket). As she is drawn she faces left, her
 * near arm is on the right of the picture, over her body, and her far arm behind it. Most scenes show her mirrored.
 *
 * **Poses** are told by frame, and she glides from one to the next; told twice, a pose is held. `{}` is her calm stance, and what
 * a pose leaves out is as in `{}`. `Pose` below says what there is. An arm is told by where its hand is to be; where the elbow
 * is told too, it goes there. Untold, head and arms go along with her body when she leans or stretches.
 *
 * **Looks**: `eyes` (the gazes of `eyes.ts`), `mouth` (the words of `mouths.ts`), `hair` and `dress`. What changes is told by
 * frame: `eyes: { 0: lookingAhead, 7: lookingUpLeft.held(2), 18: lookingUpLeft.inStep(19) }`. Hands change with the poses.
 * As she speaks, her mouth is `{ 0: talkingMouth.held(14), 11: talkingMouth.inStep(), 40: talkingMouth.held(37) }`.
 *
 * **Things** she holds: `held` lies over her body, below near hand and forearm; `behind` lies behind it, over the far arm; `over`
 * lies on top of all, as hearts and speech boxes do. A thing that is told with `at` alone goes wherever its hand goes (`held`
 * with the near, `behind` with the far one), from its place in the first frame that shows it; one that moves by itself is left alone.
 *
 * **Another order** of layers is told as a second argument, from the top down:
 *
 *     standing({ ... }, (she) => [she.head, she.nearHand, she.nearForearm, she.inFarHand(dish.at({ ... })), she.nearUpperArm, she.body, she.farArm])
 *
 * **Breathing** clips need no poses of their own: see `breath.ts`.
 */
import { Part, show, type ClipSymbol, type Place } from '../../stage/index.ts';
import { swinging, type Arm } from '../arm.ts';
import { carried, less, moving, pointOf, spot, told, turnedSpot, type Point, type Spot, type Track } from '../spots.ts';
import {
  armIn,
  kneelingBuild,
  pointIn,
  shifted,
  sittingBuild,
  standingBuild,
  type Anatomy,
  type ArmAnatomy,
  type Grip,
} from './anatomy.ts';
import { hand } from './arms.ts';
import { lookingAhead, type Gaze } from './eyes.ts';
import { pemmaHair } from './hair.ts';
import { mouth, talkingMouth, type Mouth } from './mouths.ts';
import { pemmaFace } from './parts.ts';
import { inTurn, type Turns } from './turns.ts';

/** Lengths in the clip's own pixels, angles in degrees, clockwise. */
export interface Pose {
  /** Her head turns about the neck. */
  readonly head?: number;
  /** How far neck and head have moved from their calm place, or, if that is told instead, how far the face has. */
  readonly headBy?: Point;
  readonly faceBy?: Point;
  /** Her mouth is drawn so many times as wide and as high. */
  readonly grin?: Point;
  /** She leans and stretches from her feet; with `bodyBy` she moves as a whole. */
  readonly lean?: number;
  readonly tall?: number;
  readonly bodyBy?: Point;
  readonly near?: Grip;
  readonly far?: Grip;
  /** As she breathes: how far each part of an arm has risen from where the pose has it, whatever her body does. */
  readonly nearUp?: Rise;
  readonly farUp?: Rise;
}

/** Of upper arm, forearm and hand: how far up, and maybe how far it has turned and moved to the right. */
export type Rise = readonly [Risen, Risen, Risen];
type Risen = number | readonly [up: number, turned: number, right?: number];

export interface Telling<Dress extends string, N extends string> {
  readonly dress?: Dress;
  readonly hair?: ClipSymbol;
  readonly eyes?: Turns<Gaze>;
  readonly mouth?: Turns<Mouth> | Turns<Part>;
  readonly poses?: Readonly<Record<number, Pose>>;
  readonly held?: Some<N>;
  readonly behind?: Some<N>;
  readonly over?: Some<N>;
}
type Some<N extends string> = Part<N> | readonly Part<N>[];

/** Her parts, to put in another order than the usual one. */
export interface Parts {
  readonly firstEye: Part;
  readonly secondEye: Part;
  readonly hair: Part;
  readonly mouth: Part;
  readonly face: Part;
  /** All that lies over the face, and all of the head. */
  readonly features: readonly Part[];
  readonly head: readonly Part[];
  readonly nearHand: Part;
  readonly nearForearm: Part;
  readonly nearUpperArm: Part;
  readonly nearArm: readonly Part[];
  readonly body: Part;
  readonly farHand: Part;
  readonly farForearm: Part;
  readonly farUpperArm: Part;
  readonly farArm: readonly Part[];
  /** Lets a thing go wherever the hand goes, or the head. */
  inNearHand<N extends string>(thing: Part<N>): Part<N>;
  inFarHand<N extends string>(thing: Part<N>): Part<N>;
  onHead<N extends string>(thing: Part<N>): Part<N>;
}

export type Layers<N extends string> = readonly (Some<N> | readonly Some<N>[])[];

const risen = (arm: Arm, rise: Rise): Arm =>
  arm.map((at, i) => {
    const [up, turned = 0, right = 0] = [rise[i]!].flat();
    return turnedSpot(shifted(at, [right, -up!]), turned);
  }) as unknown as Arm;

/** Tells a clip's layers. */
export type Figure<Dress extends string> = <N extends string = never>(
  telling?: Telling<Dress, N>,
  order?: (she: Parts) => Layers<N>,
) => readonly Part<N>[];

export function figure<Dress extends string>(anatomy: Anatomy<Dress>): Figure<Dress> {
  const { neck, bodies } = anatomy;
  const face: Point = [anatomy.head.face.x!, anatomy.head.face.y!];

  function stance(pose: Pose, upright: Spot) {
    const { head = 0, headBy, faceBy, grin = [1, 1], lean = 0, tall = 1, bodyBy = [0, 0] } = pose;
    const { scale, skew } = upright;
    const body = { ...shifted(upright, bodyBy), scale: [scale[0], scale[1] * tall], skew: [skew[0] + lean, skew[1]] } as const;
    /** How far a point of her body has moved. */
    const moved = (point: Point) => less(pointOf(body, pointIn(upright, point)), point);
    const arm = (build: ArmAnatomy, grip?: Grip, rise?: Rise) =>
      rise ? risen(armIn(build, grip, [0, 0]), rise) : armIn(build, grip, moved([build.atRest[0].x, build.atRest[0].y]));

    const about = ([x, y]: Point): Point => pointOf(spot({ x: neck[0], y: neck[1], turn: head }), less([x, y], neck));
    const by = faceBy ? less([face[0] + faceBy[0], face[1] + faceBy[1]], about(face)) : (headBy ?? moved(neck));
    const ofHead = (place: Place): Spot => {
      const at = spot(place);
      const [x, y] = about([at.x, at.y]);
      return shifted(turnedSpot({ ...at, x, y }, head), by);
    };
    const grinning = (at: Spot): Spot => ({ ...at, scale: [at.scale[0] * grin[0], at.scale[1] * grin[1]] });
    return {
      firstEye: ofHead(anatomy.head.firstEye),
      secondEye: ofHead(anatomy.head.secondEye),
      hair: ofHead(anatomy.head.hair),
      mouth: grinning(ofHead(anatomy.head.mouth)),
      talkingMouth: grinning(ofHead(anatomy.head.talkingMouth)),
      face: ofHead(anatomy.head.face),
      body,
      near: arm(anatomy.near, pose.near, pose.nearUp),
      far: arm(anatomy.far, pose.far, pose.farUp),
    };
  }

  return <N extends string = never>(telling: Telling<Dress, N> = {}, order?: (she: Parts) => Layers<N>): readonly Part<N>[] => {
    const { eyes = lookingAhead, mouth: lips = 'smiling', hair = pemmaHair, poses = { 0: {} } } = telling;
    const { dress = Object.keys(bodies)[0] as Dress, held = [], behind = [], over = [] } = telling;
    const [body, upright] = bodies[dress];
    const stances = told(poses).map(([frame, pose]) => [frame, stance(pose, spot(upright)), pose] as const);
    const track = (part: Exclude<keyof ReturnType<typeof stance>, 'near' | 'far'>): Track =>
      stances.map(([frame, at]) => [frame, at[part]]);

    const eye = (which: 'first' | 'second') => inTurn(eyes, (gaze) => gaze.shown(gaze[which]));
    const speaking = inTurn<Mouth | Part>(lips, (look) => (look instanceof Part ? look : mouth(look)));
    const speaks = speaking.acts.some(({ look }) => look === talkingMouth);

    const arm = (side: 'near' | 'far') => {
      const build = anatomy[side];
      const steps = swinging(
        build,
        stances.map(([frame, at]) => [frame, at[side]]),
      );
      const way = (part: 0 | 1 | 2): Track => steps.map(([frame, at]) => [frame, at[part]]);
      const hands = stances.map(([frame, , pose]) => [frame, pose[side]?.hand ?? build.handAtRest] as const);
      const changes = hands.filter(([, look], i) => look !== hands[i - 1]?.[1]);
      return {
        hand: moving(hand(Object.fromEntries(changes)), way(2)),
        forearm: moving(build.forearmLook(), way(1)),
        upperArm: moving(build.upperArmLook(), way(0)),
        way: way(2),
      };
    };
    const [nearArm, farArm] = [arm('near'), arm('far')];

    const features = [
      moving(eye('first'), track('firstEye')),
      moving(eye('second'), track('secondEye')),
      moving(show(hair), track('hair')),
      moving(speaking, track(speaks ? 'talkingMouth' : 'mouth')),
    ] as const;
    const bareFace = moving(show(pemmaFace), track('face'));
    const she: Parts = {
      firstEye: features[0],
      secondEye: features[1],
      hair: features[2],
      mouth: features[3],
      face: bareFace,
      features,
      head: [...features, bareFace],
      nearHand: nearArm.hand,
      nearForearm: nearArm.forearm,
      nearUpperArm: nearArm.upperArm,
      nearArm: [nearArm.hand, nearArm.forearm, nearArm.upperArm],
      body: moving(show(body), track('body')),
      farHand: farArm.hand,
      farForearm: farArm.forearm,
      farUpperArm: farArm.upperArm,
      farArm: [farArm.hand, farArm.forearm, farArm.upperArm],
      inNearHand: (thing) => carried(thing, nearArm.way),
      inFarHand: (thing) => carried(thing, farArm.way),
      onHead: (thing) => carried(thing, track('face')),
    };
    const layers: Layers<N> = order?.(she) ?? [
      she.head,
      [she.nearHand, she.nearForearm],
      [held].flat().map(she.inNearHand),
      [she.nearUpperArm, she.body],
      [behind].flat().map(she.inFarHand),
      she.farArm,
    ];
    return [over, layers].flat(3) as readonly Part<N>[];
  };
}

export const standing = figure(standingBuild);
export const sitting = figure(sittingBuild);
export const kneeling = figure(kneelingBuild);

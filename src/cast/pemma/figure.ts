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
import { reaching, swinging, type Arm, type ArmBuild, type Reach } from '../arm.ts';
import { carried, moving, pointOf, spot, told, turnedSpot, type Point, type Spot, type Track } from '../spots.ts';
import { forearm, hand, pemmaForearm, pemmaUpperArm, upperArm, type Forearm, type Hand } from './arms.ts';
import { lookingAhead, type Gaze } from './eyes.ts';
import { pemmaHair } from './hair.ts';
import { mouth, talkingMouth, type Mouth } from './mouths.ts';
import {
  pemmaBody,
  pemmaBodyInApron,
  pemmaBodyKneeling,
  pemmaBodySeated,
  pemmaBodySeatedInApron,
  pemmaFace,
  pemmaFarUpperArm,
} from './parts.ts';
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

/** Where a hand is to be, and the elbow; or all parts of an arm in their places. */
export type Grip =
  (Reach<Hand> & { readonly elbow?: Point }) | { readonly parts: readonly [Place, Place, Place]; readonly hand: Hand };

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

// ---- Anatomies: where everything is in her calm stance

interface Limbs {
  /** Upper arm, forearm and hand. */
  readonly parts: readonly [Place, Place, Place];
  readonly hand: Hand;
  readonly forearm: Forearm;
  readonly upperArm: () => Part;
  /** How much further a hand turns that holds something. */
  readonly gripping?: number;
}

export interface Anatomy<Dress extends string> {
  readonly neck: Point;
  readonly head: Readonly<Record<'firstEye' | 'secondEye' | 'hair' | 'mouth' | 'talkingMouth' | 'face', Place>>;
  readonly near: Limbs;
  readonly far: Limbs;
  /** What she can wear, standing on the middle of its lower edge; the first is the usual one. */
  readonly bodies: Readonly<Record<Dress, readonly [ClipSymbol, Place]>>;
}

const shifted = (at: Spot, [x, y]: Point): Spot => ({ ...at, x: at.x + x, y: at.y + y });
const less = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1]];
const distance = (a: Point, b: Point): number => Math.hypot(a[0] - b[0], a[1] - b[1]);

/** Which point of a part lies at a point of the figure. */
function pointIn(part: Spot, [x, y]: Point): Point {
  const origin = pointOf(part, [0, 0]);
  const [a, b] = less(pointOf(part, [1, 0]), origin);
  const [c, d] = less(pointOf(part, [0, 1]), origin);
  const [u, v] = less([x, y], origin);
  return [(u * d - v * c) / (a * d - b * c), (v * a - u * b) / (a * d - b * c)];
}

/** An arm as it hangs tells all about its joints: each part ends where the next begins. */
function armBuild({ parts, hand: resting, gripping = 0 }: Limbs): ArmBuild<Hand> {
  const [upper, fore, last] = parts.map(spot) as [Spot, Spot, Spot];
  const bone = (look: ClipSymbol, { scale, reg, skew }: Spot, end: Spot, at: Spot) => ({
    look,
    scale,
    reg,
    skew: [0, skew[1] - skew[0]] as const,
    from: reg,
    to: pointIn(at, [end.x, end.y]),
  });
  const along = (Math.atan2(last.y - fore.y, last.x - fore.x) * 180) / Math.PI;
  return {
    upper: bone(pemmaUpperArm, upper, fore, upper),
    forearm: bone(pemmaForearm, fore, last, fore),
    wrist: (hand) => ({
      scale: last.scale,
      reg: last.reg,
      skew: [0, last.skew[1] - last.skew[0]],
      turn: last.skew[0] - along + (hand === resting ? 0 : gripping),
    }),
    atRest: [upper, fore, last],
    handAtRest: resting,
  };
}

/** An arm in its place, at a shoulder that has moved. */
function armOf(build: ArmBuild<Hand>, moved: Point, grip: Grip | undefined): Arm {
  const [upper, fore, last] = build.atRest;
  if (!grip) return [shifted(upper, moved), shifted(fore, moved), shifted(last, moved)];
  if ('parts' in grip) return grip.parts.map(spot) as [Spot, Spot, Spot];
  const shoulder: Point = [upper.x + moved[0], upper.y + moved[1]];
  const { elbow, wrist } = grip;
  // She faces left: there the elbow is below on the other side
  if (!elbow) return reaching(build, shoulder, { ...grip, elbowUp: !grip.elbowUp }, grip.hand ?? build.handAtRest);
  const length = distance(elbow, shoulder) / distance([fore.x, fore.y], [upper.x, upper.y]);
  const forearmLength = distance(wrist, elbow) / distance([last.x, last.y], [fore.x, fore.y]) / length;
  const [[u, v], [x, y]] = [less(wrist, shoulder), less(elbow, shoulder)];
  return reaching(build, shoulder, { ...grip, elbowUp: u * y < v * x, length, forearmLength }, grip.hand ?? build.handAtRest);
}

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
  const [near, far] = [armBuild(anatomy.near), armBuild(anatomy.far)];
  const face: Point = [anatomy.head.face.x!, anatomy.head.face.y!];

  function stance(pose: Pose, upright: Spot) {
    const { head = 0, headBy, faceBy, grin = [1, 1], lean = 0, tall = 1, bodyBy = [0, 0] } = pose;
    const { scale, skew } = upright;
    const body = { ...shifted(upright, bodyBy), scale: [scale[0], scale[1] * tall], skew: [skew[0] + lean, skew[1]] } as const;
    /** How far a point of her body has moved. */
    const moved = (point: Point) => less(pointOf(body, pointIn(upright, point)), point);
    const arm = (build: ArmBuild<Hand>, grip?: Grip, rise?: Rise) =>
      rise ? risen(armOf(build, [0, 0], grip), rise) : armOf(build, moved([build.atRest[0].x, build.atRest[0].y]), grip);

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
      near: arm(near, pose.near, pose.nearUp),
      far: arm(far, pose.far, pose.farUp),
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

    const arm = (side: 'near' | 'far', build: ArmBuild<Hand>) => {
      const steps = swinging(
        build,
        stances.map(([frame, at]) => [frame, at[side]]),
      );
      const way = (part: 0 | 1 | 2): Track => steps.map(([frame, at]) => [frame, at[part]]);
      const hands = stances.map(([frame, , pose]) => [frame, pose[side]?.hand ?? build.handAtRest] as const);
      const changes = hands.filter(([, look], i) => look !== hands[i - 1]?.[1]);
      return {
        hand: moving(hand(Object.fromEntries(changes)), way(2)),
        forearm: moving(forearm(anatomy[side].forearm), way(1)),
        upperArm: moving(anatomy[side].upperArm(), way(0)),
        way: way(2),
      };
    };
    const [nearArm, farArm] = [arm('near', near), arm('far', far)];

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

const head: Anatomy<never>['head'] = {
  firstEye: { x: -57.6, y: -49.7, scale: [0.907, 0.967], skew: [-9.1, -6.2] },
  secondEye: { x: 17.4, y: -51.7, scale: [1.043, 1.017], skew: [1.9, -178.1] },
  hair: { x: -5.2, y: -99.5, scale: [1.082, 0.938], skew: [-8.2, 172.2], reg: [0.2, 0.1] },
  mouth: { x: -19.2, y: -9.7, scale: [1.403, 1.232], skew: [16.9, -165] },
  talkingMouth: { x: -19.8, y: -6, scale: 1.051 },
  face: { x: -1.5, y: -73.6, scale: [1.56, 1.52], turn: 1.5 },
};

const nearArm: Limbs = {
  parts: [
    { x: 33.9, y: 28.8, scale: [1.082, 1.229], skew: [-17.9, 162.1], reg: [-0.1, -26.8] },
    { x: 56, y: 71.1, scale: [1.094, 1.211], skew: [9.1, -170.1], reg: [-0.2, -24.9] },
    { x: 43.5, y: 114.3, scale: [1.204, 1.173], skew: [18.9, -161.1], reg: [-0.5, -13.5] },
  ],
  hand: 'nearResting',
  forearm: 'near',
  upperArm,
};

export const standing = figure({
  neck: [-12, 12],
  head,
  near: nearArm,
  far: {
    parts: [
      { x: -33.6, y: 30, scale: [0.942, 1.063], skew: [16.8, 11.2], reg: [0.1, -25.4] },
      { x: -43.7, y: 74.9, scale: [0.994, 0.973], skew: [36.3, -142.9], reg: [-1.9, -25.4] },
      { x: -69, y: 103.1, scale: 1.144, skew: [8.5, -171.5], reg: [-10.2, -10.9] },
    ],
    hand: 'farResting',
    forearm: 'far',
    upperArm: () => show(pemmaFarUpperArm),
    gripping: -20,
  },
  bodies: {
    plain: [pemmaBody, { x: -6.1, y: 253.1, reg: [72, 259] }],
    apron: [pemmaBodyInApron, { x: -5.7, y: 253.1, reg: [71.8, 259] }],
  },
});

export const sitting = figure({
  neck: [-12, 12],
  head,
  near: nearArm,
  far: {
    parts: [
      { x: -30.8, y: 30.2, scale: [0.942, 1.117], skew: [15.3, 9.8], reg: [-0.1, -25.5] },
      { x: -40.4, y: 77.9, scale: [0.994, 0.973], skew: [41.4, -137.8], reg: [-1.9, -25.4] },
      { x: -68.2, y: 103.9, scale: 1.143, skew: [13.6, -166.4], reg: [-10.1, -10.8] },
    ],
    hand: 'farResting',
    forearm: 'far',
    upperArm,
    gripping: -20,
  },
  bodies: {
    plain: [pemmaBodySeated, { x: -7.4, y: 241.5, scale: [1, 1.004], skew: [-1.2, 0], reg: [76, 247] }],
    apron: [pemmaBodySeatedInApron, { x: -7.4, y: 241.5, scale: [1, 1.004], skew: [-1.2, 0], reg: [77.5, 247] }],
  },
});

export const kneeling = figure({
  neck: [11, 28],
  head: {
    firstEye: { x: -18.7, y: -14.2, scale: [0.582, 0.62], skew: [-13.1, -10.3] },
    secondEye: { x: 29.2, y: -18.9, scale: [0.669, 0.652], skew: [-2.1, 177.9] },
    hair: { x: 12.6, y: -48.4, scale: [0.694, 0.601], skew: [-12.2, 168.2] },
    mouth: { x: 7.7, y: 9.7, scale: [0.856, 0.752], skew: [12.9, -169] },
    talkingMouth: { x: 7.5, y: 12, scale: 0.642, turn: -4 },
    face: { x: 16.1, y: -32, scale: [1, 0.974], turn: -2.5 },
  },
  near: {
    parts: [
      { x: 42.7, y: 31.8, scale: [0.694, 0.666], skew: [-22, 158], reg: [-0.1, -26.8] },
      { x: 56.1, y: 57.4, scale: [0.654, 0.777], skew: [20.5, -159.5], reg: [-0.2, -23.8] },
      { x: 42, y: 84.4, scale: 0.772, skew: [18.9, -161.1], reg: [-0.5, -13.5] },
    ],
    hand: 'nearResting',
    forearm: 'kneeling',
    upperArm,
  },
  far: {
    parts: [
      { x: -0.8, y: 33.7, scale: [0.604, 0.796], skew: [14, 9], reg: [0.1, -25.4] },
      { x: -5.8, y: 60.7, scale: [0.637, 0.624], skew: [38, -142], reg: [0, -23.8] },
      { x: -22.1, y: 78.5, scale: 0.733, skew: [8.5, -171.5], reg: [-8, -12] },
    ],
    hand: 'softlyClosed',
    forearm: 'kneeling',
    upperArm: () => show(pemmaFarUpperArm),
  },
  bodies: { plain: [pemmaBodyKneeling, { x: 19.3, y: 146.9, reg: [52.3, 135.5] }] },
});

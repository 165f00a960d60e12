/**
 * Mom, put together: a clip tells only what is its own, and her joints look after themselves.
 *
 *     symbol('Mom_normalspoon', {
 *       frames: 27,
 *       layers: standing({ body: momBodyInApron, eyes: eyesAhead, poses: breath(27, { far: { wrist: [70, 30], hand: 'withSpoon' } }) }),
 *     });
 *
 * **Poses** are told by frame, and she glides from one to the next; told twice, a pose is held. `{}` is her calm stance. `head`
 * bows her head, `lean` leans her forward from the feet, both in degrees; `tall` stretches her (1.01: a breath). `near` and `far`
 * say where a hand is to be, in the clip's own pixels; the elbow follows, and the arm stays whole on its way. Her near arm is
 * on the left of the picture, in front of her; her far arm, on the right, is behind. Hands and mouths go by their words
 * (`hands.ts`, `mouth.ts`); a new pose of a hand shows when the glide towards it ends. What a pose leaves out is as in `{}`.
 *
 * **Things** she holds: `held` lies in front of her body, between near upper arm and forearm; `behind` lies behind it, before the
 * far hand; `over` lies on top of all, as a speech box does. A thing that is told with `at` alone goes wherever its hand goes (`held` with the near,
 * `behind` with the far one), from its place in the first frame that shows it; one that moves by itself is left alone.
 *
 * **Another order** of layers is told as a second argument, from the top down:
 *
 *     standing({ ... }, (mom) => [mom.nearHand, mom.nearForearm, mom.inNearHand(rake.at({ ... })), mom.head, mom.nearUpperArm, mom.body, mom.farArm, mom.hair])
 *
 * `eyes` and `mouth` take any part; as one that talks she has `role({ 0: lipSync.held(0), 13: lipSync.inStep(0) })`. Mom at the
 * sink is told the same way: see `at-sink.ts`; seated: `seated.ts`.
 */
import { Part, show, type ClipSymbol } from '../../stage/index.ts';
import { pointOf, reaching, spot, turnedSpot, type Arm, type ArmBuild, type Point, type Reach, type Spot } from './arm.ts';
import { farHand, nearHand, type FarHand, type NearHand } from './hands.ts';
import { lipSync, lipSyncScale, mouth, type Mouth } from './mouth.ts';
import { momBody, momFace, momFarUpperArm, momForearm, momHair, momUpperArm } from './parts.ts';
import { carried, inTurn, moving, swinging, told, type Track, type Turns } from './puppet.ts';

export interface Pose {
  readonly head?: number;
  /** Her head and neck are further on by this much. */
  readonly headBy?: Point;
  readonly lean?: number;
  readonly tall?: number;
  /** Her mouth stretches to this many times its height. */
  readonly grin?: number;
  readonly near?: Reach<NearHand>;
  readonly far?: Reach<FarHand>;
}

export interface Standing<N extends string> {
  /** Her dress; told where she wears another one. */
  readonly body?: ClipSymbol;
  readonly eyes: Part | ClipSymbol;
  readonly mouth?: Mouth | Part;
  readonly poses: Turns<Pose>;
  readonly held?: Some<N>;
  readonly behind?: Some<N>;
  readonly over?: Some<N>;
}
type Some<N extends string> = Part<N> | readonly Part<N>[];

/** Her parts, to put in another order than the usual one. */
export interface Parts {
  readonly mouth: Part;
  readonly eyes: Part;
  readonly face: Part;
  /** Mouth, eyes and face. */
  readonly head: readonly Part[];
  readonly nearHand: Part;
  readonly nearForearm: Part;
  readonly nearUpperArm: Part;
  readonly body: Part;
  readonly farHand: Part;
  readonly farForearm: Part;
  readonly farUpperArm: Part;
  /** Hand, forearm and upper arm. */
  readonly farArm: readonly Part[];
  readonly hair: Part;
  inNearHand<N extends string>(thing: Part<N>): Part<N>;
  inFarHand<N extends string>(thing: Part<N>): Part<N>;
}

// ---- Her anatomy: where everything is as she stands calmly

const neck: Point = [8.7, -16.9];
const head = {
  mouth: spot({ x: 16.9, y: -30, scale: 0.52, turn: 4.9 }),
  eyes: spot({ x: 16.6, y: -59, scale: 0.597, turn: 2.9 }),
  face: spot({ x: 8.7, y: -16.9, scale: 0.569, turn: 1.4, reg: [2.1, 63.9] }),
  hair: spot({ x: 8.1, y: -3.7, scale: 0.569, turn: 1.4, reg: [1.7, 87.2] }),
};

/** The joints in the pixels of her body, whose feet stay where they are. */
const inBody = { neck: [43.6, 2.1], nearShoulder: [17.8, 16.2], farShoulder: [63.1, 14.3] } as const satisfies Record<
  string,
  Point
>;
const feet = 241.5;
const height = 260.5;

const forearm = { look: momForearm, reg: [0.1, -0.1], from: [-1.1, 30.2], to: [5, -33.1] } as const;

const nearArm: ArmBuild<NearHand> = {
  upper: { look: momUpperArm, scale: [0.582, 0.578], reg: [31.7, -25.9], from: [31.7, -25.9], to: [-25.7, 25] },
  forearm: { ...forearm, scale: [0.656, 0.713] },
  hand: { scale: [0.649, 0.509], reg: [0.6, 24.4] },
  wristOf: () => ({ turn: 72.4 }),
};
const nearArmHanging: Arm = [
  spot({ x: -17.1, y: -2.8, scale: [0.582, 0.578], turn: -40.7, reg: [31.7, -25.9] }),
  spot({ x: -21.5, y: 64.8, scale: [0.656, 0.713], turn: 172, reg: [0.1, -0.1] }),
  spot({ x: -21.5, y: 87.9, scale: [0.649, 0.509], turn: 159.7, reg: [0.6, 24.4] }),
];

const farWrists: Record<FarHand, { turn: number; back?: number }> = {
  resting: { turn: -87.5 },
  spread: { turn: -84 },
  holding: { turn: -62 },
  gripping: { turn: -59, back: -8.7 },
  withSpoon: { turn: -84 },
  withCandy: { turn: -84 },
  pointing: { turn: -84 },
};
const farArm: ArmBuild<FarHand> = {
  upper: { look: momFarUpperArm, scale: [0.74, 0.591], reg: [-21.7, -29.2], from: [-21.7, -29.2], to: [19.1, 26.3] },
  forearm: { ...forearm, scale: [0.643, 0.6], skew: [2.9, -2.9] },
  hand: { scale: [0.623, 0.638], reg: [9.5, -20.7] },
  wristOf: (pose) => farWrists[pose],
};
const farArmHanging: Arm = [
  spot({ x: 28.2, y: -4.7, scale: [0.74, 0.591], turn: 33, reg: [-21.7, -29.2] }),
  spot({ x: 44.3, y: 58.7, scale: [0.643, 0.6], skew: [154.1, 148.3], reg: [0.1, -0.1] }),
  spot({ x: 52.2, y: 78, scale: [0.623, 0.638], skew: [-17.5, -17.8], reg: [9.5, -20.7] }),
];

const moved = (arm: Arm, [x, y]: Point): Arm => arm.map((at) => ({ ...at, x: at.x + x, y: at.y + y })) as unknown as Arm;

/** Her head about a neck. */
export function headAbout([x, y]: Point, { head: bow = 0, grin = 1 }: Pick<Pose, 'head' | 'grin'>): typeof head {
  const about = (at: Spot): Spot => {
    const [u, v] = pointOf(spot({ x, y, turn: bow }), [at.x - neck[0], at.y - neck[1]]);
    return turnedSpot({ ...at, x: u, y: v }, bow);
  };
  const { mouth: lips } = head;
  return {
    mouth: about({ ...lips, scale: [lips.scale[0], lips.scale[1] * grin] }),
    eyes: about(head.eyes),
    face: about(head.face),
    hair: about(head.hair),
  };
}

function stance({ lean = 0, tall = 1, headBy: [x, y] = [0, 0], near, far, ...face }: Pose) {
  const upright = spot({ scale: [1, tall], skew: [lean, 0] });
  const top = pointOf(upright, [0, -height]);
  const body: Spot = { ...upright, x: -34.9 + top[0], y: feet + top[1] };
  const at = pointOf(body, inBody.neck);
  const hung = (arm: Arm, shoulder: Point) => moved(arm, [shoulder[0] - arm[0].x, shoulder[1] - arm[0].y]);
  const nearShoulder = pointOf(body, inBody.nearShoulder);
  const farShoulder = pointOf(body, inBody.farShoulder);
  return {
    ...headAbout([at[0] + x, at[1] + y], face),
    body,
    near: near ? reaching(nearArm, nearShoulder, near, 'resting') : hung(nearArmHanging, nearShoulder),
    far: far ? reaching(farArm, farShoulder, far, 'resting') : hung(farArmHanging, farShoulder),
  };
}

type Layers<N extends string> = readonly (Some<N> | readonly Some<N>[])[];

export function standing<N extends string = never>(
  { body = momBody, eyes, mouth: lips = 'smiling', poses, held = [], behind = [], over = [] }: Standing<N>,
  order?: (mom: Parts) => Layers<N>,
): readonly Part<N>[] {
  const stances = told(poses).map(([frame, pose]) => [frame, stance(pose), pose] as const);
  const track = (part: 'mouth' | 'eyes' | 'face' | 'hair' | 'body'): Track => stances.map(([frame, at]) => [frame, at[part]]);
  const near = swinging(nearArm, stances.map(([frame, at]) => [frame, at.near])); // prettier-ignore
  const far = swinging(farArm, stances.map(([frame, at]) => [frame, at.far])); // prettier-ignore

  const mom = {
    mouth: moving(...speaking(lips, track('mouth'))),
    eyes: moving(eyes instanceof Part ? eyes : show(eyes), track('eyes')),
    face: moving(momFace.held(0), track('face')),
    nearHand: moving(inTurn(stances.map(([frame, , pose]) => [frame, pose.near?.hand ?? 'resting']), nearHand), near[2]), // prettier-ignore
    nearForearm: moving(momForearm.held(0), near[1]),
    nearUpperArm: moving(momUpperArm.held(0), near[0]),
    body: moving(body.held(0), track('body')),
    farHand: moving(inTurn(stances.map(([frame, , pose]) => [frame, pose.far?.hand ?? 'resting']), farHand), far[2]), // prettier-ignore
    farForearm: moving(momForearm.held(0), far[1]),
    farUpperArm: moving(momFarUpperArm.held(0), far[0]),
    hair: moving(momHair.held(10), track('hair')),
  };
  const parts: Parts = {
    ...mom,
    head: [mom.mouth, mom.eyes, mom.face],
    farArm: [mom.farHand, mom.farForearm, mom.farUpperArm],
    inNearHand: (thing) => carried(thing, near[2]),
    inFarHand: (thing) => carried(thing, far[2]),
  };
  const layers: Layers<N> = order?.(parts) ?? [
    parts.head,
    [mom.nearHand, mom.nearForearm],
    [held].flat().map(parts.inNearHand),
    [mom.nearUpperArm, mom.body],
    [behind].flat().map(parts.inFarHand),
    parts.farArm,
    mom.hair,
  ];
  return [over, layers].flat(3) as readonly Part<N>[];
}

/** The part that is her mouth, and its track: as she speaks, it is a larger drawing. */
function speaking(lips: Mouth | Part, track: Track): [Part, Track] {
  const part = typeof lips === 'string' ? mouth(lips) : lips;
  if (!part.acts.some(({ look }) => look === lipSync)) return [part, track];
  return [part, track.map(([frame, at]) => [frame, { ...at, scale: [at.scale[0] / lipSyncScale, at.scale[1] / lipSyncScale] }])];
}

/** As she waits: out into a pose and back again, over and over. What `by` tells of her head comes on top of the pose. */
export function breath(frames: number, pose: Pose = {}, by: Pose = { head: 3 }): Turns<Pose> {
  const out = { ...pose, ...by, head: (pose.head ?? 0) + (by.head ?? 0) };
  return { 0: pose, [(frames - 1) / 2]: out, [frames - 1]: pose };
}

/**
 * Puts the rabbit together, facing left. A clip defines only what moves:
 *
 *     layers: rabbit({ eyes: rabbitEyesCalm, poses: { 0: {}, 12: { head: { turn: -4 } }, 24: {} } })
 *
 * `{}` is how it stands at rest. What a pose can have is in `../animal.ts`. Another order of layers is a second argument.
 */
import { asPart, show, uneven, type ClipSymbol, type Part } from '../../stage/index.ts';
import { animalAt, type Animal, type AnimalPose } from '../animal.ts';
import { inTurn, keyframesOf, moving, spot, type ByFrame, type Keyframes } from '../spots.ts';
import { rabbitArm, rabbitBody, rabbitEar, rabbitHead, rabbitTail } from './parts.ts';
import { rabbitBackLeg, rabbitFrontLeg, rabbitMouth, type BackLeg, type FrontLeg, type RabbitMouth } from './poses.ts';

type HeadPart = 'nearEar' | 'mouth' | 'eyes' | 'face' | 'farEar';
/** What goes along with the body. */
type Limb = 'tail' | 'nearArm' | 'farArm';
type Leg = 'nearBack' | 'nearFront' | 'farBack' | 'farFront';

const anatomy: Animal<HeadPart, Limb, Leg> = {
  body: { at: spot({ x: 8, y: 42 }), ground: 42 },
  neck: [-28, 18],
  head: {
    nearEar: spot({ x: -29, y: -33, turn: 9 }),
    mouth: spot({ x: -59, y: 9.5 }),
    eyes: spot({ x: -50, y: -10.5 }),
    face: spot({ x: -45, y: -10 }),
    farEar: spot({ x: -45, y: -36, scale: 0.931, mirrored: true }),
  },
  tail: { tail: spot({ x: 68, y: 36 }), nearArm: spot({ x: -16, y: 50 }), farArm: spot({ x: -6, y: 48 }) },
  legs: {
    nearBack: { at: spot({ x: 44, y: 53 }), ground: 42 },
    nearFront: { at: spot({ x: -28, y: 56 }), ground: 39 },
    farBack: { at: spot({ x: 26, y: 50 }), ground: 42 },
    farFront: { at: spot({ x: -44, y: 53 }), ground: 39 },
  },
};

/** Where its shadow lies. */
export const rabbitShadowPlace = { x: 7, y: 87, scale: [1.072, 1.316] } as const;

/** Its ears lag behind it. In an ear's own pixels: where it grows, and its tip. */
const earHangs = () => ({ from: [14, 6], to: [28, -57] }) as const;
const [nearEarHangs, farEarHangs] = [earHangs(), earHangs()];

export interface RabbitPose extends AnimalPose<HeadPart, Limb, Leg> {
  /** Degrees by which the ears are further apart. */
  readonly ears?: number;
  readonly frontLegs?: FrontLeg;
  readonly backLegs?: BackLeg;
  /** The pace of the glide towards this pose, as in `Part.to`: -1 starts slowly, as what falls does. */
  readonly pace?: number;
}

interface Rabbit {
  readonly eyes: ClipSymbol | Part;
  readonly mouth?: RabbitMouth | ByFrame<RabbitMouth>;
  readonly poses: ByFrame<RabbitPose>;
}

interface RabbitParts {
  readonly nearLegs: readonly Part[];
  /** Ears, mouth, eyes and face. */
  readonly head: readonly Part[];
  readonly body: Part;
  readonly tail: Part;
  readonly farBackLeg: Part;
  readonly farFrontLeg: Part;
  /** Seen only if an order of layers includes them: `nearArm.onFrames(9, 15)`. */
  readonly nearArm: Part;
  readonly farArm: Part;
}

export function rabbit<N extends string = never>(
  { eyes, mouth = 'calm', poses }: Rabbit,
  order: (rabbit: RabbitParts) => readonly (Part<N> | readonly Part<N>[])[] = usualOrder,
): readonly Part<N>[] {
  const stances = keyframesOf(poses).map(([frame, { ears = 0, ...pose }]) => {
    const apart = { nearEar: { turn: ears }, farEar: { turn: -ears }, ...pose };
    return [frame, animalAt(anatomy, apart), pose] as const;
  });
  const part = (which: HeadPart | Limb | Leg | 'body', look: Part): Part =>
    moving(look, stances.map(([frame, at, { pace = 0 }]) => [frame, at[which], uneven(pace)])); // prettier-ignore
  const frontLegs: Keyframes<FrontLeg> = stances.map(([frame, , pose]) => [frame, pose.frontLegs ?? 'standing']);
  const backLegs: Keyframes<BackLeg> = stances.map(([frame, , pose]) => [frame, pose.backLegs ?? 'standing']);
  return order({
    nearLegs: [part('nearBack', inTurn(backLegs, rabbitBackLeg)), part('nearFront', inTurn(frontLegs, rabbitFrontLeg))],
    head: [
      part('nearEar', show(rabbitEar)).hanging(nearEarHangs),
      part('mouth', inTurn(keyframesOf(mouth), rabbitMouth)),
      part('eyes', asPart(eyes)),
      part('face', show(rabbitHead)),
      part('farEar', show(rabbitEar)).hanging(farEarHangs),
    ],
    body: part('body', rabbitBody.atFrame(0)),
    tail: part('tail', show(rabbitTail)),
    farBackLeg: part('farBack', inTurn(backLegs, rabbitBackLeg)),
    farFrontLeg: part('farFront', inTurn(frontLegs, rabbitFrontLeg)),
    nearArm: part('nearArm', show(rabbitArm)),
    farArm: part('farArm', show(rabbitArm)),
  }).flat() as readonly Part<N>[];
}

const usualOrder = ({ nearLegs, head, body, farBackLeg, tail, farFrontLeg }: RabbitParts) => [
  nearLegs,
  head,
  body,
  farBackLeg,
  tail,
  farFrontLeg,
];

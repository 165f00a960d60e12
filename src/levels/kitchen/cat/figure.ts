/**
 * Puts the kitchen's cat together: a clip specifies only what moves. The cat is drawn facing left; the scene mirrors it.
 *
 *     symbol('standnormal4', { frames: 30, layers: cat({ eyes: eyesAhead, poses: { 0: {}, 14: { head: { turn: 2 } }, 29: {} } }) });
 *
 * `{}` is the cat standing at rest. All its clips begin and end like this, so that one follows another smoothly.
 */
import { picture } from '../../../art/words.ts';
import { animalAt, type Animal, type AnimalPose } from '../../../cast/animal.ts';
import { inTurn, keyframesOf, mapKeyframes, moving, spot, withEasing, type ByFrame } from '../../../cast/spots.ts';
import { frames, sequence, show, symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { catBackLeg, catBody, catFrontLeg, catHead, catTail } from '../cutouts.ts';
import { mouth, type Mouth } from './mouth.ts';

type HeadPart = 'mouth' | 'eyes' | 'face';
type Leg = 'nearBack' | 'nearFront' | 'farBack' | 'farFront';
export type Pose = AnimalPose<HeadPart, 'collar' | 'tail', Leg>;

const anatomy: Animal<HeadPart, 'collar' | 'tail', Leg> = {
  body: { at: spot({ x: 4, y: 20 }), ground: 36 },
  neck: [-17, 4],
  head: {
    mouth: spot({ x: -26.6, y: -6.5, mirrored: true, turn: 5 }),
    eyes: spot({ x: -17.5, y: -34.2, scale: 0.86, turn: 4 }),
    face: spot({ x: -18, y: -27, turn: -5 }),
  },
  tail: { collar: spot({ x: -19, y: 6 }), tail: spot({ x: 37, y: 8 }) },
  legs: {
    nearBack: { at: spot({ x: 27, y: 27 }), ground: 39 },
    nearFront: { at: spot({ x: -20, y: 30 }), ground: 36 },
    farBack: { at: spot({ x: 17, y: 24, scale: 0.98 }), ground: 39 },
    farFront: { at: spot({ x: -24, y: 25, scale: 0.98, turn: 9 }), ground: 36 },
  },
};

const collar = symbol('necklacecopy', {
  layers: [
    picture('animals/cat/cat-collar-bell').at({ x: -10, y: -1.5, scale: 0.72 }),
    picture('animals/cat/cat-collar-band').at({ x: -24, y: -10, scale: 0.72 }),
  ],
});

const tail = symbol('cattealstancopy', {
  frames: 3,
  layers: frames({
    0: picture('animals/cat/cat-tail-standing').at({ x: -12, y: -60, scale: 0.182 }),
    1: picture('animals/cat/cat-tail-jumping').at({ x: -12, y: -75, scale: 0.207 }),
  }),
});

/** Its tip lags behind. */
const tailHangs = { from: [0, 0], to: [22, -52], bends: 0.15 } as const;

// ---- Putting it together

interface CatOptions {
  readonly eyes: ClipSymbol;
  readonly mouth?: Mouth | ByFrame<Mouth>;
  readonly poses: ByFrame<Pose>;
  /** The frames between which the tail streams out behind, as in a jump. */
  readonly tailFlyingFrames?: readonly [from: number, to: number];
}

/** Its parts, for clips that layer them in another order. */
interface CatParts {
  readonly head: readonly Part[];
  readonly collar: Part;
  readonly nearLegs: readonly Part[];
  /** Body, tail and the far legs. */
  readonly rest: readonly Part[];
}

/** In the shade of the body. */
const shaded = (leg: Part): Part => leg.tinted({ area: [-20, -23, 42, 66], transform: [0.94, 0.94, 0.94, 1, 0, 0, 0, 0] });

export function catParts({ eyes, mouth: lips = 'calm', poses, tailFlyingFrames }: CatOptions): CatParts {
  const stances = mapKeyframes(withEasing(poses), (pose) => animalAt(anatomy, pose));
  const part = (which: HeadPart | Leg | 'body' | 'collar' | 'tail', look: Part): Part =>
    moving(
      look,
      mapKeyframes(stances, (at) => at[which]),
    );
  const [from, to] = tailFlyingFrames ?? [];
  return {
    head: [part('mouth', inTurn(keyframesOf(lips), mouth)), part('eyes', show(eyes)), part('face', show(catHead))],
    collar: part('collar', show(collar)),
    nearLegs: [part('nearBack', show(catBackLeg)), part('nearFront', show(catFrontLeg))],
    rest: [
      part('body', show(catBody)),
      part(
        'tail',
        from ? sequence({ 0: tail.atFrame(0), [from]: tail.atFrame(1), [to! + 1]: tail.atFrame(0) }) : show(catTail),
      ).hanging(tailHangs),
      part('farBack', shaded(show(catBackLeg))),
      part('farFront', shaded(show(catFrontLeg))),
    ],
  };
}

export function cat(options: CatOptions): readonly Part[] {
  const { head, collar, nearLegs, rest } = catParts(options);
  return [...head, collar, ...nearLegs, ...rest];
}

/** What Mom's figures have in common, however she stands or sits: a body that leans, two arms at its shoulders, a neck on top. */
import type { ClipSymbol, Part } from '../../stage/index.ts';
import { armParts, wristAtRest, type ArmBuild, type ArmParts, type Reach } from '../arm.ts';
import { withBodyMotion } from '../effort.ts';
import { headFirst, type Head } from '../head.ts';
import {
  leaning,
  mapKeyframes,
  moving,
  pointInFigure,
  withEasing,
  type ByFrame,
  type Keyframes,
  type Point,
  type Spot,
} from '../spots.ts';

export interface Pose<N extends string, F extends string> {
  readonly head?: number;
  /** She looks down: her eyes and mouth are this much lower in her face. */
  readonly nod?: number;
  /** How far her head and neck have moved, besides going along with her body. */
  readonly headBy?: Point;
  readonly lean?: number;
  readonly tall?: number;
  /** Her mouth stretches to this many times its height. */
  readonly grin?: number;
  readonly near?: Reach<N>;
  readonly far?: Reach<F>;
}

export interface Trunk<N extends string, F extends string> {
  readonly body: { readonly at: Spot; readonly height: number };
  /** In the pixels of her body. */
  readonly joints: { readonly neck: Point; readonly near: Point; readonly far: Point };
  readonly near: ArmBuild<N>;
  readonly far: ArmBuild<F>;
  readonly nearHand: (pose: N) => Part;
  readonly farHand: (pose: F) => Part;
}

export interface TrunkParts {
  readonly near: ArmParts;
  readonly body: Part;
  readonly far: ArmParts;
}

export function trunkParts<N extends string, F extends string>(
  { body, joints, near, far, nearHand, farHand }: Trunk<N, F>,
  look: ClipSymbol,
  poses: ByFrame<Pose<N, F>>,
): readonly [parts: TrunkParts, heads: Keyframes<Head>] {
  const calm = { near: wristAtRest(near), far: wristAtRest(far), neck: pointInFigure(body.at, joints.neck) };
  const stances = mapKeyframes(withEasing(withBodyMotion(poses, calm)), (pose) => ({
    ...pose,
    at: leaning(body.at, body.height, pose),
  }));
  return [
    {
      near: armParts('near', near, nearHand, mapKeyframes(stances, ({ at, near }) => [pointInFigure(at, joints.near), near])), // prettier-ignore
      body: moving(look.inStepOnce(), mapKeyframes(stances, ({ at }) => at)).ofLimb('body'), // prettier-ignore
      far: armParts('far', far, farHand, mapKeyframes(stances, ({ at, far }) => [pointInFigure(at, joints.far), far])), // prettier-ignore
    },
    headFirst(
      mapKeyframes(stances, ({ headBy: [x, y] = [0, 0], head = 0, nod = 0, grin = 1, at }): Head => {
        const top = pointInFigure(at, joints.neck);
        return { neck: [top[0] + x, top[1] + y], turn: head, nod, grin: [1, grin] };
      }),
    ),
  ];
}

/** Mom's head, seen from the front: face, eyes, mouth and hair turn about her neck as one. */
import { asPart, type ClipSymbol, type Part } from '../../stage/index.ts';
import type { Head } from '../head.ts';
import {
  mapKeyframes,
  moving,
  pointInFigure,
  splitByLook,
  spot,
  subtract,
  turnedSpot,
  type Glide,
  type Keyframes,
  type Point,
  type Spot,
} from '../spots.ts';
import { lipSync, lipSyncScale, mouth, type Mouth } from './mouth.ts';
import { momFace, momFaceSeated, momHair, momHairSeated } from './parts.ts';

interface Build {
  readonly neck: Point;
  readonly face: Part;
  readonly hair: Part;
  /** Where everything is while she holds her head calmly. */
  readonly atRest: Readonly<Record<'mouth' | 'eyes' | 'face' | 'hair', Spot>>;
}

interface Looks {
  readonly eyes: Part | ClipSymbol;
  readonly mouth?: Mouth | Part;
  readonly heads: Keyframes<Head>;
}

export interface HeadParts {
  /** Her still mouth and her talking one, where a clip has both. */
  readonly mouth: readonly Part[];
  readonly eyes: Part;
  readonly face: Part;
  /** Mouth, eyes and face. */
  readonly head: readonly Part[];
  readonly hair: Part;
}

function headParts({ neck, atRest, ...build }: Build, { eyes, mouth: lips = 'smiling', heads }: Looks): HeadParts {
  const glide = (part: keyof typeof atRest, grown = 1): Glide =>
    mapKeyframes(heads, ({ neck: at, turn, nod, grin }) => {
      const rest = atRest[part];
      const lower = part === 'mouth' || part === 'eyes' ? nod : 0;
      const [x, y] = pointInFigure(spot({ x: at[0], y: at[1], turn }), subtract([rest.x, rest.y + lower], neck));
      const scale: Point = [rest.scale[0] * grown, rest.scale[1] * grown * (part === 'mouth' ? grin[1] : 1)];
      return turnedSpot({ ...rest, x, y, scale }, turn);
    });
  const mouthParts = splitByLook(
    typeof lips === 'string' ? mouth(lips) : lips,
    (look) => look === lipSync,
    glide('mouth', 1 / lipSyncScale),
    glide('mouth'),
  );
  const eyesPart = moving(asPart(eyes), glide('eyes')).ofLimb('head');
  const face = moving(build.face, glide('face')).ofLimb('head');
  for (const part of mouthParts) part.ofLimb('head');
  return {
    mouth: mouthParts,
    eyes: eyesPart,
    face,
    head: [...mouthParts, eyesPart, face],
    hair: moving(build.hair, glide('hair')).ofLimb('head'),
  };
}

/** As she stands. Her neck is at (8.7, -16.9) then. */
export const standingHead = (looks: Looks): HeadParts =>
  headParts(
    {
      neck: [8.7, -16.9],
      face: momFace.atFrame(0),
      hair: momHair.atFrame(10),
      atRest: {
        mouth: spot({ x: 16.9, y: -30, scale: 0.52, turn: 4.9 }),
        eyes: spot({ x: 16.6, y: -59, scale: 0.597, turn: 2.9 }),
        face: spot({ x: 8.7, y: -16.9, scale: 0.569, turn: 1.4, reg: [2.1, 63.9] }),
        hair: spot({ x: 8.1, y: -3.7, scale: 0.569, turn: 1.4, reg: [1.7, 87.2] }),
      },
    },
    looks,
  );

/** As she sits: turned to the left, and seen a little more from the front. */
export const seatedHead = (looks: Looks): HeadParts =>
  headParts(
    {
      neck: [17.8, -47.5],
      face: momFaceSeated.atFrame(0),
      hair: momHairSeated.atFrame(0),
      atRest: {
        mouth: spot({ x: 16.8, y: -77.3, scale: 0.589, turn: -2.2, mirrored: true }),
        eyes: spot({ x: -3.3, y: -107.5, scale: 0.55, turn: -2.2 }),
        face: spot({ x: 17.8, y: -47.5, scale: 0.6, turn: -2.2, mirrored: true, reg: [1.8, 86.7] }),
        hair: spot({ x: 17.7, y: -101.1, turn: -2.2 }),
      },
    },
    looks,
  );

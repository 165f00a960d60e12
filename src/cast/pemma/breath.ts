/**
 * How Pemma breathes. A breathing clip rests, reaches its peak, comes back and rests for one frame more, over and over:
 *
 *     export const pemmaHoldsBowl = breathing('Babystnd34normalfruit', { ...breaths.calm, out: 11, back: 12 }, [
 *       ...standing.head(),
 *       standing.nearPaw().at({ x: -16.1, y: 84.7, turned: 67.2 }),
 *       standing.along('farPaw', saladBowl.at({ x: -64.3, y: 68.6, scale: 0.855, mirrored: true })),
 *       ...
 *     ]);
 */
import { symbol, type ClipSymbol, type Part } from '../../stage/index.ts';
import { Limb, type Stance } from './puppet.ts';
import type { Script } from '../scripts.ts';
import type { Member } from './figure.ts';

/** What has changed at the peak: of an arm, how far its upper arm, forearm and paw have risen, or more than that. */
type Arm = readonly [upperArm: number | Stance, forearm: number | Stance, paw: number | Stance];

export interface Breath {
  /** Frames to the peak, and back to rest. */
  readonly out: number;
  readonly back: number;
  /** All of the head. */
  readonly head: Stance;
  /** What the mouth does besides. */
  readonly mouth?: Stance;
  readonly body?: Stance;
  readonly near?: Arm;
  readonly far?: Arm;
}

const still: Arm = [{}, {}, {}];
const risen = (way: number | Stance): Stance => (typeof way === 'number' ? { by: [0, -way] } : way);

function peaks({ head, mouth, body = {}, near = still, far = still }: Breath): Record<Member, Stance> {
  return {
    firstEye: head,
    secondEye: head,
    hair: head,
    mouth: { ...head, ...mouth },
    face: head,
    nearUpperArm: risen(near[0]),
    nearForearm: risen(near[1]),
    nearPaw: risen(near[2]),
    body,
    farUpperArm: risen(far[0]),
    farForearm: risen(far[1]),
    farPaw: risen(far[2]),
  };
}

type Layer<N extends string> = Part<N> | readonly Part<N>[];

/** A clip of her that breathes. Parts that are no part of her, and go along with none, stand still. */
export function breathing<N extends string = never>(
  name: string,
  breath: Breath,
  layers: readonly Layer<N>[],
  scripts: Readonly<Record<number, Script>> = {},
): ClipSymbol<N> {
  const { out, back } = breath;
  const peak = peaks(breath);
  for (const part of layers.flat() as Part<N>[]) {
    if (!(part instanceof Limb)) continue;
    const way = peak[part.member as Member];
    if (Object.keys(way).length) part.to(out, way).back(out + back);
  }
  return symbol<N>(name, { frames: out + back + 1, layers, scripts });
}

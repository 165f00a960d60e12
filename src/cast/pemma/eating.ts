/** Pemma eats a treat: a bite, and then she chews four times, however often the clip is played. */
import type { Script } from '../../game/scripts.ts';
import { symbol, type ClipSymbol, type Part } from '../../stage/index.ts';
import { lookingDown } from './eyes.ts';
import type { Figure, Pose } from './figure.ts';
import type { ByFrame } from '../spots.ts';
import type { Mouth } from './mouths.ts';

const chewing = {
  17: 'smiling',
  22: 'wideOpen',
  27: 'smiling',
  32: 'wideOpen',
  37: 'smiling',
  42: 'wideOpen',
  47: 'smiling',
  52: 'wideOpen',
  57: 'smiling',
} as const satisfies Record<number, Mouth>;

/** Her head goes along with her jaw. */
const nodding = (holds: Pose): ByFrame<Pose> =>
  Object.fromEntries(Object.entries(chewing).map(([at, mouth]) => [at, { ...holds, head: mouth === 'wideOpen' ? 2.5 : -1 }]));

interface Treat {
  readonly frames: number;
  readonly treat: Part;
  /** How she holds it, and how she bites. */
  readonly holds: Pose;
  readonly bites: Pose;
  /** Further poses, for clips that play only once. */
  readonly poses?: ByFrame<Pose>;
  readonly scripts?: Readonly<Record<number, Script>>;
}

export const eating = <Dress extends string>(
  name: string,
  figure: Figure<Dress>,
  { frames, treat, holds, bites, poses, scripts }: Treat,
): ClipSymbol<never> =>
  symbol(name, {
    frames,
    layers: figure<never>(
      {
        eyes: lookingDown,
        mouth: { 0: 'laughing', 6: 'smiling', 12: 'laughing', ...chewing },
        poses: { 0: holds, 6: bites, 12: holds, ...nodding(holds), [frames - 1]: holds, ...poses },
      },
      ({ head, near, body, far }) => [[near.hand, near.forearm], near.carries(treat), [head, near.upperArm, body], far.all],
    ),
    scripts,
  });

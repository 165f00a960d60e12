/**
 * Laughing and sobbing come from the belly, in bursts: after each "ha" she shakes a little less, her head goes back and falls
 * forward, she catches her breath and starts again. The clips of such moods are only as long as one "ha" and keep starting over;
 * what she does within them runs on, in step with her voice.
 */
import { group, type Part } from '../stage/index.ts';
import type { ByFrame } from './spots.ts';

/** How much of a breath's peak she shows, 1 being all of it, and by how many degrees her head is further back. */
type Shake = readonly [strength: number, back: number];

export interface Outburst {
  readonly frames: number;
  /** She is drawn facing right, so that back is to the left. */
  readonly facesRight?: boolean;
  readonly shakes: ByFrame<Shake>;
}

/** These are factors, and 1 at rest; all other numbers are pixels or degrees, and 0 at rest. */
const sizes = ['tall', 'grin'];

/** The difference at the peak, multiplied by `strength`. Where her hands go is not scaled: they go all the way. */
function partOfPeak<P extends object>(peak: P, strength: number): P {
  const scaled = (value: unknown, rest: number): unknown => {
    if (Array.isArray(value)) return value.map((one) => scaled(one, rest));
    return typeof value === 'number' ? rest + (value - rest) * strength : value;
  };
  if (strength === 0) return {} as P;
  return Object.fromEntries(Object.entries(peak).map(([key, value]) => [key, scaled(value, sizes.includes(key) ? 1 : 0)])) as P;
}

/** Her poses throughout. The further her head is back, or bowed, the wider her mouth opens with every "ha". */
export const outburstPoses = <P extends { readonly head?: number }>(
  { shakes, facesRight }: Outburst,
  peak: P,
  toPose: (different: P & { readonly nod: number }, mouthScale: number) => P,
): ByFrame<P> =>
  Object.fromEntries(
    Object.entries(shakes).map(([frame, [strength, back]]) => {
      const change = partOfPeak(peak, strength);
      return [
        frame,
        toPose(
          { ...change, head: (change.head ?? 0) + (facesRight ? -back : back), nod: -back / 2 },
          1 + (Math.max(0, strength) * Math.abs(back)) / 70,
        ),
      ];
    }),
  );

/**
 * Lets her go on while the clip around her starts over. If `ground` is given, she also leans back and forward from there, along
 * with her head. Rules can't reach any part of her.
 */
export function outburstPart({ frames, facesRight, shakes }: Outburst, parts: readonly Part<string>[], ground?: number): Part {
  const figure = group({ frames, layers: parts as readonly Part[] }).inStep();
  if (ground !== undefined) {
    figure.at({ y: ground, reg: [0, ground] });
    for (const [frame, [, back]] of Object.entries(shakes))
      figure.to(Number(frame), { skew: [facesRight ? -back / 3 : back / 3, 0] });
  }
  return group({ frames, layers: [figure] }).at({});
}

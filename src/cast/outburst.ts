/**
 * Laughing and sobbing come from the belly, in bursts: after each "ha" she shakes a little less, her head goes back and falls
 * forward, she catches her breath and starts again. The clips of such moods are only as long as one "ha" and keep starting over;
 * what she does within them runs on, in step with her voice.
 */
import { group, type Part } from '../stage/index.ts';
import type { Turns } from './spots.ts';

/** How much of a breath's peak she shows, 1 being all of it, and by how many degrees her head is further back. */
type Shake = readonly [much: number, back: number];

export interface Outburst {
  readonly frames: number;
  /** She is drawn facing right, so that back is to the left. */
  readonly facesRight?: boolean;
  readonly shakes: Turns<Shake>;
}

/** These are factors, and 1 at rest; all other numbers are pixels or degrees, and 0 at rest. */
const sizes = ['tall', 'grin'];

/** The difference at the peak, multiplied by `much`. Where her hands go is not scaled: they go all the way. */
function share<P extends object>(peak: P, much: number): P {
  const of = (told: unknown, rest: number): unknown => {
    if (Array.isArray(told)) return told.map((one) => of(one, rest));
    return typeof told === 'number' ? rest + (told - rest) * much : told;
  };
  if (much === 0) return {} as P;
  return Object.fromEntries(Object.entries(peak).map(([word, told]) => [word, of(told, sizes.includes(word) ? 1 : 0)])) as P;
}

/** Her poses throughout. The further her head is back, or bowed, the wider her mouth opens with every "ha". */
export const bursting = <P extends { readonly head?: number }>(
  { shakes, facesRight }: Outburst,
  peak: P,
  at: (different: P & { readonly nod: number }, opens: number) => P,
): Turns<P> =>
  Object.fromEntries(
    Object.entries(shakes).map(([frame, [much, back]]) => {
      const shaken = share(peak, much);
      return [
        frame,
        at(
          { ...shaken, head: (shaken.head ?? 0) + (facesRight ? -back : back), nod: -back / 2 },
          1 + (Math.max(0, much) * Math.abs(back)) / 70,
        ),
      ];
    }),
  );

/**
 * Lets her go on while the clip around her starts over. If `ground` is given, she also leans back and forward from there, along
 * with her head. Rules can't reach any part of her.
 */
export function goingOn({ frames, facesRight, shakes }: Outburst, she: readonly Part<string>[], ground?: number): Part {
  const whole = group({ frames, layers: she as readonly Part[] }).inStep();
  if (ground !== undefined) {
    whole.at({ y: ground, reg: [0, ground] });
    for (const [frame, [, back]] of Object.entries(shakes))
      whole.to(Number(frame), { skew: [facesRight ? -back / 3 : back / 3, 0] });
  }
  return group({ frames, layers: [whole] }).at({});
}

/**
 * Laughing and sobbing come from the belly, in bursts: after each "ha" she shakes a little less, her head goes back and falls
 * forward, she snatches a breath and starts anew. The clips of such moods are as short as one "ha" and start over all the time;
 * she goes on within them, together with her voice.
 */
import { group, type Part } from '../stage/index.ts';
import type { Turns } from './spots.ts';

/** How far she is into a breath's peak, 1 being all of it, and by how many degrees her head is further back. */
type Shake = readonly [much: number, back: number];

export interface Outburst {
  readonly frames: number;
  /** She is drawn facing right, so that back is to the left. */
  readonly facesRight?: boolean;
  readonly shakes: Turns<Shake>;
}

/** What is told in times a size, where other things are told in pixels and degrees. */
const sizes = ['tall', 'grin'];

/** A share of what is different at the peak, or several times that. Where her hands go there, they go all the way. */
function share<P extends object>(peak: P, much: number): P {
  const of = (told: unknown, rest: number): unknown => {
    if (Array.isArray(told)) return told.map((one) => of(one, rest));
    return typeof told === 'number' ? rest + (told - rest) * much : told;
  };
  if (much === 0) return {} as P;
  return Object.fromEntries(Object.entries(peak).map(([word, told]) => [word, of(told, sizes.includes(word) ? 1 : 0)])) as P;
}

/** Her poses all the while. The further her head is back, or bowed, the wider her mouth opens with every "ha". */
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
 * She goes on while the clip around her starts over, and leans back and forward with her head, if she is free to lean from the
 * ground. Rules reach nothing in her.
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

/** How a head is held, and how it arrives before the hands. */
import { even, progressAt } from '../stage/index.ts';
import { between, pointBetween, type Keyframes, type Point } from './spots.ts';

export interface Head {
  /** Where the neck is, or how far it has moved. */
  readonly neck: Point;
  readonly turn: number;
  /** How far she looks down: her eyes and mouth are this much lower in her face. Less than 0 is up. */
  readonly nod: number;
  /** The scale of the mouth, in width and height. */
  readonly grin: Point;
}

/** Frames by which the head arrives before the hands. */
const framesAhead = 3;

/**
 * Between two held poses she turns her head first: it arrives some frames before her hands, while her neck moves with her body.
 */
export const headFirst = (heads: Keyframes<Head>): Keyframes<Head> =>
  heads.flatMap(([frame, next, pace = even], i): Keyframes<Head> => {
    const [from, before] = heads[i - 1] ?? [frame, next];
    const length = frame - from;
    if (pace[0] + pace[1] > 0 || length < 2 * framesAhead || before.turn === next.turn) return [[frame, next, pace]];
    return [1 / 4, 1 / 2, 3 / 4, 1].map((share) => {
      const elapsed = Math.round(length * share);
      const bodyProgress = progressAt(pace, elapsed / length);
      const headProgress = progressAt(pace, Math.min(1, elapsed / (length - framesAhead)));
      const neck = pointBetween(before.neck, next.neck, bodyProgress);
      const grin = pointBetween(before.grin, next.grin, bodyProgress);
      return [
        from + elapsed,
        { neck, turn: between(before.turn, next.turn, headProgress), nod: between(before.nod, next.nod, headProgress), grin },
      ];
    });
  });

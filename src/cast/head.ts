/** How a head is held, and that it goes first. */
import { covered, even } from '../stage/index.ts';
import { between, pointBetween, type Point, type Told } from './spots.ts';

export interface Head {
  /** Where the neck is, or how far it has moved. */
  readonly neck: Point;
  readonly turn: number;
  /** By how much she looks down: eyes and mouth are so much lower in her face. Less than 0 is up. */
  readonly nod: number;
  /** How many times as wide and as high the mouth is drawn. */
  readonly grin: Point;
}

/** Frames by which it is there before the hands. */
const ahead = 3;

/**
 * Whoever leaves a held pose turns her head first: it is there some frames before her hands, and her neck goes with her body all
 * the while.
 */
export const headFirst = (heads: Told<Head>): Told<Head> =>
  heads.flatMap(([frame, next, pace = even], i): Told<Head> => {
    const [from, last] = heads[i - 1] ?? [frame, next];
    const length = frame - from;
    if (pace[0] + pace[1] > 0 || length < 2 * ahead || last.turn === next.turn) return [[frame, next, pace]];
    return [1 / 4, 1 / 2, 3 / 4, 1].map((share) => {
      const gone = Math.round(length * share);
      const withBody = covered(pace, gone / length);
      const first = covered(pace, Math.min(1, gone / (length - ahead)));
      const neck = pointBetween(last.neck, next.neck, withBody);
      const grin = pointBetween(last.grin, next.grin, withBody);
      return [from + gone, { neck, turn: between(last.turn, next.turn, first), nod: between(last.nod, next.nod, first), grin }];
    });
  });

/** Whoever speaks also nods: at each word that matters, as her lips open for it. */
import type { Turns } from './spots.ts';

/** By how many degrees her head turns, and how far she looks down. */
type Nod = readonly [turn: number, nod: number];

/** The nods of one round of her lips, and how many frames it takes before they start over. */
export interface Words {
  readonly frames: number;
  readonly nods: Turns<Nod>;
}

interface Holding {
  readonly head?: number;
  readonly nod?: number;
}

/** Frames for which a pose is held before the first word, and after the last. */
const still = 3;

/** Adds nods to poses that are held while her lips move. */
export function withWords<P extends Holding>(
  poses: Turns<P>,
  [from, to]: readonly [from: number, to: number],
  { frames, nods }: Words,
): Turns<P> {
  const told = Object.entries(poses).map(([frame, pose]) => [Number(frame), pose] as const);
  const spoken = told.flatMap(([since, pose], i) => {
    const [until, next] = told[i + 1] ?? [since, pose];
    if (JSON.stringify(next) !== JSON.stringify(pose)) return [];
    const words: [number, P][] = [];
    for (let round = from; round < to; round += frames)
      for (const [at, [turn, nod]] of Object.entries(nods)) {
        const frame = round + Number(at);
        if (frame <= since + still || frame >= Math.min(until - still, to)) continue;
        words.push([frame, { ...pose, head: (pose.head ?? 0) + turn, nod: (pose.nod ?? 0) + nod }]);
      }
    return words.length ? [[since + still, pose] as const, ...words, [until - still, pose] as const] : [];
  });
  return { ...poses, ...Object.fromEntries(spoken) };
}

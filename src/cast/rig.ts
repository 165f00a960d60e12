/**
 * A rig is a character as the rules see it: a table of states. Each state is one frame that shows one clip; the rules send
 * the rig to its label, and the clip tells them when it is done.
 */
import { frames, symbol, type Clip, type ClipSymbol, type Part } from '../stage/index.ts';

/** The label that the rules ask for (null: none), what the state shows (null: nothing), and what happens on entering it. */
export type State<N extends string = string> = readonly [
  label: string | null,
  shows: Part<N> | readonly Part<N>[] | null,
  enter?: (clip: Clip) => void,
];

export interface Rig<N extends string, M extends string> {
  /** From frame 0 on. */
  readonly states: readonly State<N>[];
  /** What lies over and under every state: a shadow, a table. */
  readonly over?: readonly Part<M>[];
  readonly under?: readonly Part<M>[];
  /** Second labels, by their frames. */
  readonly labels?: Readonly<Record<string, number>>;
}

export function rig<N extends string = never, M extends string = never>(
  name: string,
  { states, over = [], under = [], labels }: Rig<N, M>,
): ClipSymbol<N | M> {
  return symbol<N | M>(name, {
    frames: states.length,
    labels: { ...labels, ...Object.fromEntries(states.flatMap(([label], frame) => (label === null ? [] : [[label, frame]]))) },
    layers: [over, frames(Object.fromEntries(states.map(([, shows], frame) => [frame, shows]))), under],
    scripts: Object.fromEntries(states.flatMap(([, , enter], frame) => (enter ? [[frame, enter]] : []))),
  });
}

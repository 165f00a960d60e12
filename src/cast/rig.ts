/**
 * A rig is a character as the rules see it: a table of states. Each state is one frame that shows one clip. The rules send the
 * rig to its label, and the clip reports when it is done.
 */
import { all, stop } from '../game/scripts.ts';
import { frames, symbol, type Clip, type Part, type Place } from '../stage/index.ts';
import { ClipSymbol } from '../stage/symbol.ts';

/**
 * The label that the rules ask for (null: none), what the state shows (null: nothing), and what happens on entering it. A clip is
 * placed where all clips of the rig are, a part in its own place.
 */
export type State<N extends string = string, L extends string = string> = readonly [
  label: L | null,
  shows: ClipSymbol<string> | Part<N> | readonly Part<N>[] | null,
  enter?: (clip: Clip) => void,
];

export interface Rig<N extends string, M extends string, L extends string> {
  readonly at?: Place;
  /** From frame 0 on. */
  readonly states: readonly State<N, L>[];
  /** What lies over and under every state: a shadow, a table. */
  readonly over?: readonly Part<M>[];
  readonly under?: readonly Part<M>[];
  /** Second labels, each with its frame. On these frames `clip.label` is the second one. */
  readonly labels?: Readonly<Record<string, number>>;
}

const nothing = () => {};

export function rig<N extends string = never, M extends string = never, const L extends string = never>(
  name: string,
  { at = {}, states, over = [], under = [], labels }: Rig<N, M, L>,
): ClipSymbol<N | M, L> {
  const part = (shows: State<N>[1]) => (shows instanceof ClipSymbol ? shows.at(at) : shows);
  const labelled = states.flatMap(([label], frame) => (label === null ? [] : [[label, frame]]));
  return symbol<N | M, L>(name, {
    frames: states.length,
    labels: { ...(Object.fromEntries(labelled) as Record<L, number>), ...labels },
    layers: [over, frames(Object.fromEntries(states.map(([, shows], frame) => [frame, part(shows)]))), under],
    // Until it is sent elsewhere it stands still: otherwise, even hidden, it would run through all its states and report them
    scripts: Object.fromEntries(states.map(([, , enter = nothing], frame) => [frame, frame === 0 ? all(stop, enter) : enter])),
  });
}

/** A state that takes several frames. Only the first has a label. */
export const longState = <N extends string, const L extends string>(count: number, label: L, shows: Part<N>) =>
  Array.from({ length: count }, (_, i) => [i === 0 ? label : null, shows] as const);

/**
 * States that show the clip of their label: `...statesOf(rabbitMoods, ['normal', 'tense'])`. Labels without a clip show nothing.
 */
export const statesOf = <const L extends string>(clips: Readonly<Partial<Record<L, ClipSymbol<string>>>>, labels: readonly L[]) =>
  labels.map((label) => [label, clips[label] ?? null] as const);

/** Frames without a label, which nobody asks for. */
export const unlabelledStates = <S extends State[1]>(count: number, shows: S) =>
  Array.from({ length: count }, () => [null, shows] as const);
export const unusedStates = (count: number) => unlabelledStates(count, null);

/**
 * How a level is told.
 *
 * A level is a list of moves. Pemma or Mom wants something (`mom.wants('m_soap')`); a bubble shows it, or the hand alone points
 * at it; a child touches it, and touches the one who is to have it. Each move tells all of that in one paragraph, with what
 * everybody then does and which wish comes next:
 *
 *     {
 *       key: 'm_soap',
 *       take: 'soap',
 *       as: 'Dsoap',
 *       to: 'mom1',
 *       then: () => now({ mom1: 'drop_soap' }),
 *       answers: {
 *         soapDone() {
 *           now({ mom1: 'normal_utensil', soap: shown });
 *           mom.wants('m_scrub');
 *         },
 *       },
 *     }
 *
 * `bring` tells the moves in which Pemma or Mom herself is picked up.
 *
 * What fulfils a wish also ends it: the bubble closes, the hand goes, and whoever waited rests, before `then` runs.
 */
import type { Ladder } from './patience.ts';
import type { Rules } from './rules.ts';
import type { Directions, Path } from './scene.ts';
import type { PlayState, Side } from './state.ts';

interface Wish {
  /** The wish, by the name of its picture. */
  readonly key: string;
  /** The hand's label while it points at what is wanted. Without one the bubble is enough. */
  readonly hand?: string;
  then(): void;
  /** What follows when the clips that `then` has started tell that they are done. */
  readonly answers?: Partial<Rules>;
}

/** One touch is all. */
interface Touching<Name extends string = string> extends Wish {
  readonly touch: Path<Name>;
}

/** One touch takes something, another puts it down. In between it follows the finger. */
export interface Carrying<Name extends string = string> extends Wish {
  /** What is touched: any of these. */
  readonly take: Path<Name> | readonly Path<Name>[];
  /** What follows the finger in its place. */
  readonly as: Name;
  /** What changes where it was taken. If not told, it is gone. */
  readonly leaving?: Directions<Name>;
  /** The hand's label while it points at where to put it. */
  readonly handThen?: string;
  /** A figure or a hit area. */
  readonly to: Name;
}

/** `Name` is what the scene calls its parts. */
export type Move<Name extends string = string> = Touching<Name> | Carrying<Name>;

export type PlaceFlag = Extract<keyof PlayState, `pos${string}`>;

/** Where somebody can stand, the figure that then stands for them, and how it waits. */
export type Places = Readonly<Partial<Record<PlaceFlag, readonly [figure: string, ladder: Ladder]>>>;

export interface Level {
  /** Makes a new scene ready for the play. */
  setInitState(): void;
  /** The first wish. */
  decideFirstAction(): void;
  readonly moves: readonly Move[];
  /** Answers to clips that no move starts. */
  readonly answers?: Partial<Rules>;
  /** Ticks before a bubble shows a wish, where they are not 30. */
  readonly hintDelays?: Partial<Record<Side, number>>;
  /** Pemma's places, Mom's, and those of an animal that also waits. */
  readonly places: { readonly H: Places; readonly M: Places; readonly C?: Places };
}

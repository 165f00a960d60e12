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
 * The `soap`, and `Dsoap` that follows the finger in its place, stand in the room's `scene.ts`; what the bubble shows of it is in
 * `wishes.ts`, where the hand points in `hand.ts`. A child who plays every room in the tests knows the pictures: see `tools/play/child.ts`.
 *
 * The names on stage, in every room:
 *
 *     baby4, mom4         Pemma and Mom, each at one of her places; b1 and m1 in them are what she does there
 *     hintH, hintM        their bubbles: H is Pemma, M is Mom, C the kitchen's cat, R the rabbit
 *     h_cookie, m_soap    what Pemma wishes for, and what Mom does; in the garden cookie_h and rake_m
 *     Dsoap, Dbaby        what hangs on the finger
 *     hitSalad            an area that takes what is put down there
 *     soft5, soft51       a thing that lies about, and the same thing put away; in the garden soft12 to soft14 are washed and hung up
 *
 * What fulfils a wish also ends it: the bubble closes, the hand goes, and whoever waited rests, before `then` runs.
 *
 * `bring` tells the moves in which Pemma or Mom herself is picked up. Moves that differ only in the thing are a `family`; what the
 * clips report for all of them is answered beside it. Where two want the same thing, whoever is told first gets it.
 */
import type { Answers } from './reports.ts';
import type { Ladder } from './patience.ts';
import type { Directions, LabelOf, PartOf } from './scene.ts';
import type { Side } from './state.ts';

/** `Scene` is what the compiler knows of the scene, `Report` what its clips report, `Key` all that can be wished for. */
interface Wish<Scene extends string, Report extends string, Key extends string> {
  /** The wish, by the name of its picture. */
  readonly key: Key;
  /** The hand's label while it points at what is wanted, and where the hand stands then, if elsewhere. Without one the bubble is enough. */
  readonly hand?:
    LabelOf<Scene, 'hand'> | readonly [label: LabelOf<Scene, 'hand'>, at: { readonly x: number; readonly y: number }];
  then(): void;
  /**
   * What follows when the clips that `then` has started report that they are done. It holds all through the level: whoever sends
   * somebody to the same clip again gets the same answer.
   */
  readonly answers?: Answers<Report>;
}

/** One touch is all. */
interface Touching<Scene extends string, Report extends string, Key extends string> extends Wish<Scene, Report, Key> {
  readonly touch: PartOf<Scene>;
}

/** One touch takes something, another puts it down. In between it follows the finger. */
export interface Carrying<
  Scene extends string = string,
  Report extends string = string,
  Key extends string = string,
> extends Wish<Scene, Report, Key> {
  /** What is touched: any of these. */
  readonly take: PartOf<Scene> | readonly PartOf<Scene>[];
  /** What follows the finger in its place. */
  readonly as: PartOf<Scene>;
  /** Nobody need wait until the bubble has opened to pick it up. */
  readonly early?: true;
  /** What changes where it was taken. If not told, it is gone. */
  readonly leaving?: Directions<Scene>;
  /** The hand's label, or frame, while it points at where to put it. */
  readonly handThen?: LabelOf<Scene, 'hand'> | number;
  /** A figure or a hit area. */
  readonly to: PartOf<Scene>;
}

export type Move<Scene extends string = string, Report extends string = string, Key extends string = string> =
  Touching<Scene, Report, Key> | Carrying<Scene, Report, Key>;

/** Moves that differ only in the thing. */
export interface Family<Scene extends string = string, Report extends string = string, Key extends string = string> {
  readonly family: readonly Move<Scene, Report, Key>[];
  readonly answers?: Answers<Report>;
}

/** Somebody's figures, and how each waits. The one that can be seen is where she stands. */
export type Waiting<Scene extends string = string> = { readonly [Figure in PartOf<Scene>]?: Ladder<LabelOf<Scene, Figure>> };

export interface Level<Scene extends string = string> {
  /** Who and what is not there yet. */
  readonly absent: readonly (readonly PartOf<Scene>[])[];
  /** What else a new scene needs to be ready for the play. */
  setInitState(): void;
  /** The first wish. */
  decideFirstAction(): void;
  readonly moves: readonly (Move | Family)[];
  /** Answers to clips that no move starts. */
  readonly answers?: Answers;
  /** Ticks before a bubble shows a wish, where they are not 30. */
  readonly hintDelays?: Partial<Record<Side, number>>;
  readonly waiting: { readonly pemma: Waiting<Scene>; readonly mom: Waiting<Scene>; readonly cat?: Waiting<Scene> };
}

/** All moves, those of families among them. */
export const movesOf = ({ moves }: Level): readonly Move[] => moves.flatMap((told) => ('family' in told ? told.family : told));

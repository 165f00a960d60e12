/**
 * How a level is written.
 *
 * A level is a list of moves. Pemma or Mom wants something (`mom.wants('m_soap')`). A bubble shows it, or only the hand points at
 * it. The child touches the thing, and then touches whoever is to have it. Each move describes all of this in one place, together
 * with what everybody does next and which wish follows:
 *
 *     {
 *       key: 'm_soap',
 *       take: 'soap',
 *       as: 'Dsoap',
 *       to: 'mom1',
 *       then: () => setParts({ mom1: 'drop_soap' }),
 *       answers: {
 *         soapDone() {
 *           setParts({ mom1: 'normal_utensil', soap: shown });
 *           mom.wants('m_scrub');
 *         },
 *       },
 *     }
 *
 * `soap`, and `Dsoap`, which follows the finger in its place, are parts in the room's `scene.ts`. The picture in the bubble comes
 * from `wishes.ts`, the place where the hand points from `hand.ts`. The tests play every room: where the hand doesn't point,
 * `tools/play/child.ts` has to know what the picture means.
 *
 * These names on stage are the same in every room:
 *
 *     baby4, mom4         Pemma and Mom, each at one of her places; the clips of what she does there are named b1, m1 and so on
 *     hintH, hintM        their bubbles: H is Pemma, M is Mom (and in `state.ts` C is the kitchen's cat, R the rabbit)
 *     h_cookie, m_soap    a wish of Pemma's and one of Mom's; in the garden the letter comes last: cookie_h, rake_m
 *     Dsoap, Dbaby        what follows the finger while it is carried
 *     hitSalad            an area where things are put down or picked up
 *     soft5, soft51       a thing that lies about, and the same thing put away (in the garden soft12 to soft14: washed, hung up)
 *
 * A fulfilled wish ends before `then` runs: the bubble closes, the hand disappears, and she has no wish until the next `wants`.
 *
 * `bring` makes the moves in which Pemma or Mom herself is carried. Moves that differ only in the thing form a `family`, with
 * one set of `answers` for all of them. If two wishes need the same thing, the move that is listed first gets it.
 */
import type { Answers } from './reports.ts';
import type { MoodTransitions } from './patience.ts';
import type { LabelOf, PartChanges, PartOf } from './scene.ts';
import type { Side } from './state.ts';

/** For the compiler's checks: `Scene` has the scene's parts and labels, `Report` what its clips report, `Key` all wishes. */
interface Wish<Scene extends string, Report extends string, Key extends string> {
  /** The wish, by the name of its picture. */
  readonly key: Key;
  /**
   * The hand's label while it points at what is wanted, and the hand's place if it isn't the usual one. Left out where the bubble
   * is enough.
   */
  readonly hand?:
    LabelOf<Scene, 'hand'> | readonly [label: LabelOf<Scene, 'hand'>, at: { readonly x: number; readonly y: number }];
  then(): void;
  /**
   * What happens when the clips that `then` starts report back. Answers hold throughout the level: code that starts the same clip
   * again gets the same answer.
   */
  readonly answers?: Answers<Report>;
}

/** A single touch fulfils the wish. */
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
  /** It can be picked up, but not put down, before its wish is shown. */
  readonly early?: true;
  /** What changes where it was taken. By default the thing that was touched is hidden. */
  readonly leaving?: PartChanges<Scene>;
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

/** Somebody's figures, one for each of her places, and how each waits. Only the one where she stands is visible. */
export type Waiting<Scene extends string = string> = {
  readonly [Figure in PartOf<Scene>]?: MoodTransitions<LabelOf<Scene, Figure>>;
};

export interface Level<Scene extends string = string> {
  /** Everybody and everything that is hidden at first. */
  readonly hiddenAtStart: readonly (readonly PartOf<Scene>[])[];
  /** Whatever else has to be set up when the level starts. */
  setInitState(): void;
  /** The first wish. */
  decideFirstAction(): void;
  readonly moves: readonly (Move | Family)[];
  /** Answers to clips that no move starts. */
  readonly answers?: Answers;
  /** Ticks before a bubble shows a wish, if not 30. */
  readonly hintDelays?: Partial<Record<Side, number>>;
  readonly waiting: { readonly pemma: Waiting<Scene>; readonly mom: Waiting<Scene>; readonly cat?: Waiting<Scene> };
}

/** All moves, including those in families. */
export const movesOf = ({ moves }: Level): readonly Move[] =>
  moves.flatMap((entry) => ('family' in entry ? entry.family : entry));

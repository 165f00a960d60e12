/**
 * The functions with which a room writes its moves and its clips' scripts, typed for that room: the compiler rejects names that
 * are not in its scene, and labels that a part doesn't have.
 *
 *     export const { setParts, each, find, bring, mom, pemma } = roomFunctions<Scene, Report>();
 */
import { bring, type Journey } from './bring.ts';
import type { Carrying, Family, Move } from './level.ts';
import { mom, pemma, type Person } from './people.ts';
import { each, find, setParts, type LabelOf, type PartChanges, type PartOf } from './scene.ts';
import type { Clip } from '../stage/index.ts';

/** All wishes: those that have a picture in a bubble, and those that only the hand points at. */
type KeyOf<Scene extends string, WithoutBubble extends string = never> =
  LabelOf<Scene, 'hintH.hint'> | LabelOf<Scene, 'hintM.hint'> | WithoutBubble;

export type MoveOrFamily<Scene extends string, Report extends string, WithoutBubble extends string = never> =
  Move<Scene, Report, KeyOf<Scene, WithoutBubble>> | Family<Scene, Report, KeyOf<Scene, WithoutBubble>>;

interface RoomFunctions<Scene extends string, Report extends string, WithoutBubble extends string> {
  find(path: PartOf<Scene>): Clip;
  setParts(changes: PartChanges<Scene>): void;
  each(paths: readonly PartOf<Scene>[], isShown: boolean): PartChanges<Scene>;
  bring<Figure extends PartOf<Scene>>(
    who: Pick<Person, 'side' | 'names'>,
    figure: Figure,
    journey: Journey<Scene, Figure, Report, KeyOf<Scene, WithoutBubble>>,
  ): Carrying<Scene, Report, KeyOf<Scene, WithoutBubble>>;
  readonly mom: Person<LabelOf<Scene, 'hintM.hint'>, WithoutBubble>;
  readonly pemma: Person<LabelOf<Scene, 'hintH.hint'>, WithoutBubble>;
}

export const roomFunctions = <Scene extends string, Report extends string, WithoutBubble extends string = never>() =>
  ({ find, setParts, each, bring, mom, pemma }) as unknown as RoomFunctions<Scene, Report, WithoutBubble>;

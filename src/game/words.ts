/**
 * The functions with which a room writes its moves and its clips' scripts, typed for that room: the compiler rejects names that
 * are not in its scene, and labels that a part doesn't have.
 *
 *     export const { now, each, find, bring, mom, pemma } = words<Scene, Report>();
 */
import { bring, type Journey } from './bring.ts';
import type { Carrying, Family, Move } from './level.ts';
import { mom, pemma, type Person } from './people.ts';
import { each, find, now, type Directions, type LabelOf, type PartOf } from './scene.ts';
import type { Clip } from '../stage/index.ts';

/** All wishes: those that have a picture in a bubble, and those that only the hand points at. */
type KeyOf<Scene extends string, Sought extends string = never> =
  LabelOf<Scene, 'hintH.hint'> | LabelOf<Scene, 'hintM.hint'> | Sought;

export type Told<Scene extends string, Report extends string, Sought extends string = never> =
  Move<Scene, Report, KeyOf<Scene, Sought>> | Family<Scene, Report, KeyOf<Scene, Sought>>;

interface Words<Scene extends string, Report extends string, Sought extends string> {
  find(path: PartOf<Scene>): Clip;
  now(directions: Directions<Scene>): void;
  each(paths: readonly PartOf<Scene>[], isShown: boolean): Directions<Scene>;
  bring<Figure extends PartOf<Scene>>(
    who: Pick<Person, 'side' | 'names'>,
    figure: Figure,
    journey: Journey<Scene, Figure, Report, KeyOf<Scene, Sought>>,
  ): Carrying<Scene, Report, KeyOf<Scene, Sought>>;
  readonly mom: Person<LabelOf<Scene, 'hintM.hint'>, Sought>;
  readonly pemma: Person<LabelOf<Scene, 'hintH.hint'>, Sought>;
}

export const words = <Scene extends string, Report extends string, Sought extends string = never>() =>
  ({ find, now, each, bring, mom, pemma }) as unknown as Words<Scene, Report, Sought>;

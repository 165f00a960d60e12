/** Pemma and Mom can be picked up themselves and brought to another place. */
import type { Carrying } from './level.ts';
import type { Person } from './people.ts';
import { find, now, shown, type Directions, type LabelOf, type PartOf } from './scene.ts';
import { setDown } from './set-down.ts';

/** What the figure of a place leaves to be told. The area that takes her and the hand's label bear its name, if not told. */
export interface Journey<Scene extends string, Figure extends string, Report extends string, Key extends string> extends Omit<
  Carrying<Scene, Report, Key>,
  'as' | 'to' | 'then'
> {
  readonly over?: PartOf<Scene>;
  /** What she does there at first. */
  readonly pose: LabelOf<Scene, Figure>;
  /** Where her bubble will open. */
  readonly bubble: Directions[string];
  /** She stands there at once. For clips that also show something that hangs or stands there: coming down, she would take it along. */
  readonly atOnce?: true;
  then?(): void;
}

/** Each of her places has a figure of its own, which is hidden until she is there. */
export function bring(
  who: Pick<Person, 'side' | 'names'>,
  figure: string,
  { over, pose, bubble, atOnce, then, ...move }: Journey<string, string, string, string>,
): Carrying {
  return {
    as: who.names.carried,
    handThen: `drop_${figure}`,
    to: over ?? `hit${figure[0]!.toUpperCase()}${figure.slice(1)}`,
    ...move,
    then() {
      now({ [figure]: [shown, pose], [`hint${who.side}`]: bubble });
      // On the swing she is part of it, and that stays where it hangs
      if (figure.startsWith(who.names.figure) && !atOnce) setDown(find(figure));
      then?.();
    },
  };
}

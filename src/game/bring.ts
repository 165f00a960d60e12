/** Moves in which Pemma or Mom herself is picked up and brought to another place. */
import type { Carrying } from './level.ts';
import type { Person } from './people.ts';
import { find, setParts, shown, type LabelOf, type PartChanges, type PartOf } from './scene.ts';
import { setDown } from './set-down.ts';

/**
 * What a move needs besides the figure of the new place. The area that takes her and the hand's label are named after that
 * figure, unless given.
 */
export interface Journey<Scene extends string, Figure extends string, Report extends string, Key extends string> extends Omit<
  Carrying<Scene, Report, Key>,
  'as' | 'to' | 'then'
> {
  readonly over?: PartOf<Scene>;
  /** What she does there at first. */
  readonly pose: LabelOf<Scene, Figure>;
  /** Where her bubble will open. */
  readonly bubble: PartChanges[string];
  /**
   * She doesn't come down from the finger. For clips that also show something fixed to the place, which would come down with her.
   */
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
      setParts({ [figure]: [shown, pose], [`hint${who.side}`]: bubble });
      // On the swing, the figure is the swing itself, which has to stay where it hangs
      if (figure.startsWith(who.names.figure) && !atOnce) setDown(find(figure));
      then?.();
    },
  };
}

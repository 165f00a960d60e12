/** Pemma and Mom can be picked up themselves and brought to another place. */
import type { Carrying, PlaceFlag } from './level.ts';
import type { Person } from './people.ts';
import { now, shown, type Direction } from './scene.ts';
import { state } from './state.ts';

interface Journey<Name extends string> extends Omit<Carrying<Name>, 'as' | 'handThen' | 'to' | 'then'> {
  /** What she does there at first. */
  readonly pose: string;
  /** Where her bubble will open. */
  readonly bubble: Direction;
  then?(): void;
}

/** All that belongs to a place bears its number: her figure there, the area that takes her, and the label of the hand. */
export function bring<Name extends string>(
  who: Person,
  place: number,
  { pose, bubble, then, ...move }: Journey<Name>,
): Carrying<Name> {
  const figure = `${who.names.figure}${place}`;
  return {
    ...move,
    as: who.names.carried as Name,
    handThen: `drop_${figure}`,
    to: `${who.names.area}${place}` as Name,
    then() {
      now({ [figure]: [shown, pose], [`hint${who.side}`]: bubble });
      state[`pos${who.side}${place}` as PlaceFlag] = true;
      then?.();
    },
  };
}

/** Looks by frame: `'smiling'` for a whole clip, `{ 0: 'smiling', 7: 'laughing' }` for one after the other. */
import { role, type ClipSymbol, type Part } from '../../stage/index.ts';

/** From frame 0 on; null shows nothing. */
export type Turns<T> = T | Readonly<Record<number, T | null>>;

/** Shows looks in turn in one place; `show` makes each of them a part. */
export function inTurn<T>(turns: Turns<T>, show: (look: T) => Part): Part {
  const comeInTurn = (told: Turns<T>): told is Readonly<Record<number, T | null>> =>
    typeof told === 'object' && told !== null && 0 in told;
  if (!comeInTurn(turns)) return show(turns);
  return role(Object.fromEntries(Object.entries(turns).map(([from, look]) => [from, look === null ? null : show(look)])));
}

/** Lets the frames of a clip that never plays be chosen by what they show. */
export const poses =
  <P extends string>(clip: ClipSymbol, named: Readonly<Record<P, number>>) =>
  (turns: Turns<P>): Part =>
    inTurn(turns, (pose) => clip.held(named[pose]));

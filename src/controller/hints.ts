/** How a wish is shown: after some time its picture grows in a bubble, and then the hand may point at what is meant. */
import type { Level, Move } from '../game/level.ts';
import { people, type Person } from '../game/people.ts';
import { find, setParts } from '../game/scene.ts';
import { state } from '../game/state.ts';

export function showHints({ hintDelays }: Level): void {
  for (const who of people) {
    const { side, wish } = who;
    if (!state[`showhint${side}`] || !wish || who.bubble.frame !== 0) continue;
    if (++state[`hintCnt${side}`] < (hintDelays?.[side] ?? 30)) continue;
    state[`hintCnt${side}`] = 0;
    state[`showhint${side}`] = false;
    who.thinksOf(wish);
  }
}

/** The hand points at the thing or, if that is already being carried, at where to put it. */
export function pointHandFor(who: Person, moves: readonly Move[]): void {
  const move = moves.find(({ key }) => key === who.wish);
  if (!move) return;
  const hand = 'as' in move && find(move.as) === state.dragObject ? move.handThen : move.hand;
  if (hand !== undefined) setParts({ hand });
}

/** Whether a child can know what is wanted: an open bubble shows it, or the hand points at it. */
export const isWishShown = ({ key, hand }: Move): boolean =>
  people.some(({ bubble }) => bubble.label === 'canAct' && bubble.child('hint')!.label === key) ||
  (hand !== undefined && find('hand').label === [hand].flat()[0]);

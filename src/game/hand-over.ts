/** What the finger lets go of is at once in somebody's hand, or in its place, but is drawn as if it glided there. */
import { Arrival, Bearing, ease, marksOf, stanceOf, tween } from '../stage/index.ts';
import type { Carrying } from './level.ts';
import { find } from './scene.ts';
import { state } from './state.ts';

export function handOver({ as, to }: Carrying, give: () => void): void {
  const carried = find(as);
  const from = stanceOf(marksOf(carried), carried.ownMatrix!);
  // An area draws nothing itself: what is put down there appears elsewhere in the scene
  const taker = to.startsWith('hit') ? state.currentStep! : find(to);
  const things = () => marksOf(taker).filter(({ thing }) => thing);
  const heldBefore = new Set(things().map(({ look }) => look));
  give();

  // What she already held doesn't glide, and neither do parts of it that only show now
  const held = things();
  const old = new Set(held.filter(({ look }) => heldBefore.has(look)).map(({ thing }) => thing));
  for (const { look, thing } of held) if (old.has(thing)) heldBefore.add(look);

  const arrival = new Arrival(from, heldBefore);
  (taker.bearing ??= new Bearing()).arrival = arrival;
  tween(arrival).to({ remaining: 0 }, 200, ease.quadInOut);
}

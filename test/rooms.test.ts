/** What holds in every room. */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { levels } from '../src/controller/flow.ts';
import { movesOf } from '../src/game/level.ts';
import { people } from '../src/game/people.ts';
import { find } from '../src/game/scene.ts';
import type { Clip } from '../src/stage/index.ts';
import { Child, isAt } from '../tools/play/child.ts';
import { isWon, open, playUntil } from './room.ts';

/** How much of what is wished for there is to see, in spots six pixels apart, and how much of it a bubble hides. */
function look(wanted: readonly Clip[], bubble: Clip) {
  let [spots, hidden] = [0, 0];
  for (let x = 3; x < 800; x += 6)
    for (let y = 3; y < 480; y += 6) {
      if (!wanted.some((clip) => isAt(clip, x, y))) continue;
      spots++;
      if (isAt(bubble, x, y)) hidden++;
    }
  return { spots, hidden };
}

levels.forEach(([scene, rules], i) =>
  describe(`level ${i + 1}, ${scene.name}`, () => {
    it('can be played by following the bubbles and, near enough, the hand, whatever comes first and whoever is helped first', () => {
      // Her finger misses its tip by 12 pixels: each time in another direction, until it has been all round
      let direction = 0;
      for (const first of [0, 1 / 3, 2 / 3])
        for (const second of [0, 0.5])
          for (const favourite of ['hintM', 'hintH'] as const) {
            open(i + 1, first, second, favourite === 'hintM' ? 0 : 0.5);
            direction += Math.PI / 6;
            playUntil(isWon, undefined, new Child(favourite, [12 * Math.cos(direction), 12 * Math.sin(direction)]));
          }
    });

    it('shows in every bubble what is wished for, and hides it under none', () => {
      const seen = new Set<string>();
      open(i + 1);
      playUntil(isWon, () => {
        for (const { wish, bubble } of people) {
          const move = movesOf(rules).find(({ key }) => key === wish);
          if (!move || bubble.label !== 'canAct' || seen.has(wish)) continue;
          seen.add(wish);
          assert.equal(bubble.child('hint')!.label, wish);
          assert.equal(Math.abs(bubble.scaleX), Math.abs(bubble.scaleY), `all is squashed in the bubble for ${wish}`);
          const { spots, hidden } = look(['touch' in move ? move.touch : move.take].flat().map(find), bubble);
          assert(spots >= 8, `there is next to nothing to touch for ${wish}`);
          assert(hidden < spots / 3, `the bubble hides what it asks for: ${wish}`);
        }
      });
      assert(seen.size >= 24);
    });
  }),
);

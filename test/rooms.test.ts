/** Tests that every room has to pass. */
import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { levels } from '../src/controller/flow.ts';
import { movesOf } from '../src/game/level.ts';
import { people } from '../src/game/people.ts';
import { find } from '../src/game/scene.ts';
import type { Clip } from '../src/stage/index.ts';
import { Child, isAt } from '../tools/play/child.ts';
import { isWon, playUntil, startLevel } from './room.ts';

/** The size of what is wished for, in spots six pixels apart, and how many of them the bubble hides. */
function look(wanted: readonly Clip[], bubble: Clip) {
  let [spots, hidden] = [0, 0];
  // Starting at 3 puts each spot in the middle of a six-pixel square. A spot where several wanted
  // clips overlap counts once, and the bubble is tested just where something wanted is.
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
    it('can be won by following the bubbles and the hand, with touches a little off, in any order of wishes', () => {
      // Her touches miss the hand's fingertip by 12 pixels, in a different direction in each of the twelve rounds
      let direction = 0;
      // Three first draws, two second draws and two hints make twelve rounds. The direction grows
      // by 30 degrees in each, so the misses go once around the circle; the first is about 10
      // pixels along x and 6 along y.
      for (const first of [0, 1 / 3, 2 / 3])
        for (const second of [0, 0.5])
          for (const favourite of ['hintM', 'hintH'] as const) {
            startLevel(i + 1, first, second, favourite === 'hintM' ? 0 : 0.5);
            direction += Math.PI / 6;
            playUntil(isWon, undefined, new Child(favourite, [12 * Math.cos(direction), 12 * Math.sin(direction)]));
          }
    });

    it('every bubble shows what is wished for, and does not cover it', () => {
      const seen = new Set<string>();
      startLevel(i + 1);
      playUntil(isWon, () => {
        for (const { wish, bubble } of people) {
          const move = movesOf(rules).find(({ key }) => key === wish);
          // A wish is marked as seen only once its bubble has reached `canAct`, so one that is
          // still on its way is looked at again after the next tick.
          if (!move || bubble.label !== 'canAct' || seen.has(wish)) continue;
          seen.add(wish);
          assert.equal(bubble.child('hint')!.label, wish);
          // A mirrored bubble has a negative scale on one axis, so only the sizes are compared.
          assert.equal(Math.abs(bubble.scaleX), Math.abs(bubble.scaleY), `the bubble for ${wish} is distorted`);
          const { spots, hidden } = look(['touch' in move ? move.touch : move.take].flat().map(find), bubble);
          assert(spots >= 8, `hardly anything of what ${wish} asks for is visible`);
          assert(hidden < spots / 3, `the bubble hides what it asks for: ${wish}`);
        }
      });
      // Without this, a level whose bubbles never reached `canAct` would pass with nothing
      // checked.
      assert(seen.size >= 24);
    });
  }),
);

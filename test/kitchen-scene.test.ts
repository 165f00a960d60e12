/*
 * Plays the whole kitchen on a bare stage until it is won, and checks a wish the first time its
 * bubble is open. After every tick it reads the current wish, finds the move that answers it, and
 * samples the stage to see how much of the wanted things the bubble covers. Only then does the
 * child play, so the scene is judged before she changes it.
 */
import assert from 'node:assert/strict';
import { it } from 'node:test';
import { createStep, setUp } from '../src/controller/index.ts';
import { thing } from '../src/game/scene.ts';
import { state } from '../src/game/state.ts';
import { kitchen as rules } from '../src/levels/kitchen/level.ts';
import { kitchen as scene } from '../src/levels/kitchen/scene.ts';
import { Clip, covers, Stage } from '../src/stage/index.ts';
import { ClipSymbol } from '../src/stage/symbol.ts';
import { loadPictures } from '../tools/load-pictures.ts';
import { Child } from './child.ts';

const isAt = (clip: Clip, x: number, y: number): boolean => {
  const point = clip.toOwn(x, y);
  return covers(clip, point.x, point.y);
};

/** How much of what is wished for there is to see, in spots six pixels apart, and how much of it a bubble hides. */
function look(wanted: readonly Clip[], bubble: Clip) {
  let [spots, hidden] = [0, 0];
  for (let x = 3; x < 800; x += 6)
    for (let y = 3; y < 480; y += 6) {
      // A spot counts once, even where several wanted things overlap.
      if (!wanted.some((clip) => isAt(clip, x, y))) continue;
      spots++;
      if (isAt(bubble, x, y)) hidden++;
    }
  return { spots, hidden };
}

it('shows in every bubble what is wished for, and hides it under none', async () => {
  await loadPictures();
  const stage = new Stage(new Clip(new ClipSymbol('stage', {})));
  setUp(stage.root);
  const child = new Child(stage);
  const seen = new Set<string>();
  let isWon = false;
  createStep(scene, rules, () => (isWon = true));
  for (let ticks = 0; !isWon; ticks++) {
    assert(ticks < 10_000, `stuck at ${state.nextAction}`);
    stage.tick();
    const key = state.nextAction;
    const move = rules.moves.find((move) => move.key === key);
    const bubble = ['hintH', 'hintM'].map((name) => thing(name)).find(({ label }) => label === 'canAct');
    if (bubble && move && !seen.has(key)) {
      seen.add(key);
      assert.equal(bubble.child('hint')!.label, key);
      // A move names what to touch or what to take, as one name or a list; flat makes a list of
      // either.
      const { spots, hidden } = look(['touch' in move ? move.touch : move.take].flat().map(thing), bubble);
      assert(spots >= 8, `there is next to nothing to touch for ${key}`);
      // Of 9 spots at most 2 may be hidden.
      assert(hidden < spots / 3, `the bubble hides what it asks for: ${key}`);
    }
    child.play();
  }
  // Without this, a game in which no bubble was ever checked would pass.
  assert(seen.size >= 30);
});

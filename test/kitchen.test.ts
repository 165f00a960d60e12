import assert from 'node:assert/strict';
import { beforeEach, describe, it, mock } from 'node:test';
import { createStep, removeStep } from '../src/controller/level.ts';
import { mainStage } from '../src/controller/main-stage.ts';
import { movesOf } from '../src/game/level.ts';
import { find } from '../src/game/scene.ts';
import { handles } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { kitchenRules as rules } from '../src/levels/kitchen/level.ts';
import { kitchen } from '../src/levels/kitchen/scene.ts';
import { Clip, covers, Stage } from '../src/stage/index.ts';
import { loadPictures } from '../tools/load-pictures.ts';
import { Child, spotOn } from './child.ts';

await loadPictures();
const stage = new Stage(new Clip(mainStage));
stage.tick();

let isWon = false;
/** `draws` decides what is drawn from the kitchen's lists. */
function open(...draws: number[]): void {
  removeStep();
  mock.method(Math, 'random', () => draws.shift() ?? 0);
  isWon = false;
  createStep(kitchen, rules, () => (isWon = true));
}

function tick(times = 1): void {
  while (times--) stage.tick();
}

function touch(x: number, y: number): void {
  stage.press(x, y);
  stage.release(x, y);
}

/** A child does what she is asked to, until something holds. */
function playUntil(isDone: () => boolean, meanwhile = () => {}, child = new Child()): void {
  for (let ticks = 0; !isDone(); ticks++) {
    assert(ticks < 4000, `stuck at ${state.nextAction}`);
    tick();
    meanwhile();
    const spot = child.next();
    if (spot) touch(...spot);
  }
}

const isAt = (clip: Clip, x: number, y: number): boolean => {
  const point = clip.toOwn(x, y);
  return covers(clip, point.x, point.y);
};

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

describe('the kitchen', () => {
  beforeEach(() => open());

  it('can be played by following the bubbles and the hand, in every order of the dishes', () => {
    for (const firstWashed of [0, 1 / 3, 2 / 3])
      for (const secondWashed of [0, 0.5])
        for (const firstDried of [0, 0.5]) {
          open(firstWashed, secondWashed, firstDried);
          playUntil(() => isWon);
        }
  });

  it('shows in every bubble what is wished for, and hides it under none', () => {
    const seen = new Set<string>();
    playUntil(
      () => isWon,
      () => {
        const key = state.nextAction;
        const move = movesOf(rules).find((move) => move.key === key);
        const bubble = ['hintH', 'hintM'].map((name) => find(name)).find(({ label }) => label === 'canAct');
        if (!bubble || !move || seen.has(key)) return;
        seen.add(key);
        assert.equal(bubble.child('hint')!.label, key);
        const { spots, hidden } = look(['touch' in move ? move.touch : move.take].flat().map(find), bubble);
        assert(spots >= 8, `there is next to nothing to touch for ${key}`);
        assert(hidden < spots / 3, `the bubble hides what it asks for: ${key}`);
      },
    );
    assert(seen.size >= 30);
  });

  it('gives a thing into the hand once it is wished for, until it is where it belongs', () => {
    const [spoon, carried, pemma] = [find('spoonH'), find('DspoonH'), find('baby1')];
    const onSpoon = spotOn(spoon);
    tick(66);
    touch(...onSpoon);
    assert.equal(state.dragObject, null, 'the bubble has not yet opened');
    tick();
    touch(...onSpoon);
    assert(!spoon.visible);
    stage.move(300, 200);
    assert.deepEqual([carried.x, carried.y], [300, 200]);
    touch(400, 300);
    assert.equal(state.dragObject, carried);
    touch(...spotOn(pemma));
    assert.equal(state.dragObject, null);
    assert(carried.x < 0);
    assert.equal(pemma.label, 'cook');
  });

  it('the big hand follows a mouse, but no finger', () => {
    const hand = find('bigHand');
    stage.move(300, 200);
    stage.press(500, 100, true);
    assert.deepEqual([hand.x, hand.y], [300, 200]);
  });

  it('gives nothing into the hand that lies under a link button', () => {
    const [spoon, button] = [find('spoonH'), find('BtnRuvo')];
    tick(67);
    spoon.x = button.x;
    spoon.y = button.y;
    touch(...spotOn(spoon));
    assert.equal(state.dragObject, null);
    button.visible = false;
    touch(...spotOn(spoon));
    assert(state.dragObject);
  });

  it('takes back what is still in the hand at the end', () => {
    playUntil(() => state.dragObject !== null);
    state.isHappy = true;
    tick(80);
    assert(isWon);
    assert.equal(state.dragObject, null);
    assert(find('spoonH').visible);
  });

  for (const hold of ['Paused', 'lockGame'] as const)
    it(`stands still while ${hold}`, () => {
      tick(29);
      Object.assign(state, { [hold]: 1 });
      tick(500);
      touch(...spotOn(find('spoonH')));
      Object.assign(state, { [hold]: null });
      assert.equal(state.nextAction, '');
      tick();
      assert.equal(state.nextAction, 'h_spoonH');
    });

  it('sees Pemma grow restless when nothing happens, and Mom too', () => {
    const moods = [
      [151, 'watch', 'watchSND'],
      [150, 'tense', 'tensedSND'],
      [150, 'sob', 'sobbingSND'],
      [150, 'tense', 'tensedSND'],
    ] as const;
    tick(29);
    for (const [ticks, mood, sound] of moods) {
      tick(ticks - 1);
      assert.notEqual(find('baby1').label, mood);
      tick();
      assert.equal(find('baby1').label, mood);
      assert.deepEqual(
        (['watchSND', 'tensedSND', 'sobbingSND'] as const).filter((handle) => handles[handle]),
        [sound],
      );
    }
    playUntil(() => state.nextAction === 'm_mom11');
    tick(149);
    assert.equal(find('mom4').label, 'normal');
    tick();
    assert.equal(find('mom4').label, 'tense');
  });
});

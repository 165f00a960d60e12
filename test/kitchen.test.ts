import assert from 'node:assert/strict';
import { beforeEach, describe, it, mock } from 'node:test';
import { createStep, removeStep, setUp } from '../src/controller/index.ts';
import { handles } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { kitchen } from '../src/levels/kitchen/level.ts';
import { Clip, Stage } from '../src/stage/index.ts';
import { ClipSymbol } from '../src/stage/symbol.ts';
import { nodeCanvas } from '../tools/canvas.ts';
import { Child } from './child.ts';
import { kitchenPlan } from './kitchen-stand-in.ts';

nodeCanvas();
const stage = new Stage(new Clip(new ClipSymbol('stage', {})));
setUp(stage.root);
const child = new Child(stage);

/** A play in which whoever takes her time over nothing needs so many ticks. */
const quickest = 3359;

let isWon = false;
/** `draws` decides what is drawn from the kitchen's lists. */
function open(...draws: number[]): void {
  removeStep();
  mock.method(Math, 'random', () => draws.shift() ?? 0);
  isWon = false;
  createStep(kitchenPlan, kitchen, () => (isWon = true));
}

function tick(times = 1): void {
  while (times--) stage.tick();
}

/** Plays on to the last laugh, and tells how many ticks that took. */
function playOn(meanwhile = () => {}): number {
  for (let ticks = 1; ticks < 20_000; ticks++) {
    tick();
    meanwhile();
    child.play();
    if (isWon) return ticks;
  }
  throw new Error(`The level is stuck at ${state.nextAction}`);
}

const part = (name: string) => state.currentStep!.child(name)!;

/** Where everything and everybody is. */
const picture = () =>
  [...state.currentStep!.timeline.slots.keys()].map((name) => {
    const { visible, label, frame } = part(name);
    return visible && `${name} ${label ?? frame}`;
  });

/** Chance for fingers. It always falls alike. */
const dice = (seed: number) => () => (seed = (seed * 16807) % 2147483647) / 2147483647;

describe('the kitchen', () => {
  beforeEach(() => open());

  it('can be played by following the bubbles and the hand, in every order of the dishes', () => {
    for (const firstWashed of [0, 1 / 3, 2 / 3])
      for (const secondWashed of [0, 0.5])
        for (const firstDried of [0, 0.5]) {
          open(firstWashed, secondWashed, firstDried);
          assert.equal(playOn(), quickest);
        }
  });

  it('starts afresh, wherever the play before was left', () => {
    const next = dice(7);
    for (let i = 0; i < 50; i++) {
      open();
      for (let ticks = next() * quickest; ticks > 0; ticks--) {
        tick();
        if (next() < 0.5) child.play();
      }
      open();
      assert.equal(playOn(), quickest);
    }
  });

  it('forgives any touch at any time', () => {
    playOn();
    const afterCarefulPlay = picture();
    for (let i = 1; i <= 20; i++) {
      const next = dice(i);
      open();
      playOn(() => {
        if (next() < 0.3) child.touch(next() * 800, next() * 480);
        if (next() < 0.1) child.play();
      });
      assert.deepEqual(picture(), afterCarefulPlay);
    }
  });

  it('gives a thing into the hand once it is wished for, until it is where it belongs', () => {
    const [spoon, carried, pemma, mom] = ['spoonH', 'DspoonH', 'baby1', 'mom2'].map(part) as [Clip, Clip, Clip, Clip];
    tick(66);
    child.touch(spoon.x, spoon.y);
    assert.equal(state.dragObject, null, 'the bubble has not yet opened');
    tick();
    child.touch(spoon.x, spoon.y);
    assert(!spoon.visible);
    stage.move(300, 200);
    assert.deepEqual([carried.x, carried.y], [300, 200]);
    child.touch(mom.x, mom.y);
    assert.equal(state.dragObject, carried);
    child.touch(pemma.x, pemma.y);
    assert.equal(state.dragObject, null);
    assert(carried.x < 0);
    assert.equal(pemma.label, 'cook');
  });

  it('takes back what is still in the hand at the end', () => {
    tick(67);
    child.play();
    assert(state.dragObject);
    state.isHappy = true;
    tick(80);
    assert(isWon);
    assert.equal(state.dragObject, null);
    assert(part('spoonH').visible);
  });

  for (const hold of ['Paused', 'lockGame'] as const)
    it(`stands still while ${hold}`, () => {
      tick(29);
      Object.assign(state, { [hold]: 1 });
      tick(500);
      child.touch(part('spoonH').x, part('spoonH').y);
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
      assert.notEqual(part('baby1').label, mood);
      tick();
      assert.equal(part('baby1').label, mood);
      assert.deepEqual(
        (['watchSND', 'tensedSND', 'sobbingSND'] as const).filter((handle) => handles[handle]),
        [sound],
      );
    }
    while (state.nextAction !== 'm_mom11') {
      child.play();
      tick();
    }
    tick(149);
    assert.equal(part('mom4').label, 'normal');
    tick();
    assert.equal(part('mom4').label, 'tense');
  });
});

/*
 * Plays the first level by ticks and touches alone: a fresh level starts before each test, which
 * advances the clock, touches or moves on the stage, and then reads the shared game state and the
 * clips found by name. The tick counts are exact limits, so several tests stop one tick early,
 * check that nothing has happened yet, and then go one tick further.
 */
import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { find } from '../src/game/scene.ts';
import { handles } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { spotOn } from '../tools/play/child.ts';
import { isWon, playUntil, stage, startLevel, tick, touch } from './room.ts';

describe('the kitchen', () => {
  beforeEach(() => startLevel(1));

  // The bubble opens at tick 67: the same touch fails after 66 ticks and works after one more. A
  // touch at 400, 300 leaves the spoon in the hand, while one on Pemma ends the drag and sends the
  // carried clip off the stage to the left.
  it('a thing can be picked up once it is wished for, and stays in the hand until it is where it belongs', () => {
    const [spoon, carried, pemma] = [find('spoonH'), find('DspoonH'), find('baby1')];
    const { rotation } = carried;
    const onSpoon = spotOn(spoon);
    tick(66);
    touch(...onSpoon);
    assert.equal(state.dragObject, null, 'nothing should be picked up before the bubble has opened');
    tick();
    touch(...onSpoon);
    assert(!spoon.visible);
    stage.move(300, 200);
    assert.deepEqual([carried.x, carried.y], [300, 200]);
    touch(400, 300);
    assert.equal(state.dragObject, carried);
    tick(30);
    // The product is positive when both factors have the same sign: with the spoon 100 to her
    // right the lean has to be positive, and to her left negative.
    assert(pemma.bearing!.lean * (carried.x - pemma.x) > 0, 'Pemma should lean towards what is carried');
    stage.move(...spotOn(pemma));
    tick();
    assert.notEqual(carried.rotation, rotation, 'what is carried should swing behind the finger');
    touch(...spotOn(pemma));
    assert.equal(state.dragObject, null);
    assert(carried.x < 0);
    assert.equal(carried.rotation, rotation, 'it should hang straight again once it is put down');
    assert.equal(pemma.label, 'cook');
    assert(state.isWaitingH, 'Pemma should rest once she has what she wanted');
  });

  it('Pemma looks at what she wishes for, and in between at the child who plays', () => {
    const [spoon, { bearing }] = [find('spoonH'), find('baby1')];
    const { gaze } = bearing!;
    tick(100);
    assert(gaze.strength > 0.9);
    assert(Math.hypot(gaze.x - spoon.x, gaze.y - spoon.y) < 40);
    tick(60);
    assert.equal(gaze.strength, 0);
  });

  it('the toy kitchen can be picked up by its gas bottle, but not by the mixer, which comes along', () => {
    playUntil(() => state.nextAction === 'm_toy');
    tick(60);
    touch(...spotOn(find('mixer')));
    assert.equal(state.dragObject, null);
    touch(...spotOn(find('cylinder')));
    assert.equal(state.dragObject, find('Dpot'));
    assert(!find('mixer').visible);
  });

  it('the big hand follows a mouse, but not a finger', () => {
    const hand = find('bigHand');
    stage.move(300, 200);
    // The third argument marks this press as a finger's, so the hand has to stay where the last
    // mouse move put it.
    stage.press(500, 100, true);
    assert.deepEqual([hand.x, hand.y], [300, 200]);
  });

  it('a thing under a link button cannot be picked up', () => {
    const [spoon, button] = [find('spoonH'), find('BtnRuvo')];
    tick(67);
    spoon.x = button.x;
    spoon.y = button.y;
    touch(...spotOn(spoon));
    assert.equal(state.dragObject, null);
    // Hiding the button is the only change between the two touches, so the button alone must have
    // blocked the first one.
    button.visible = false;
    touch(...spotOn(spoon));
    assert(state.dragObject);
  });

  it('at the end, a thing that is still in the hand goes back to its place, and the big hand disappears', () => {
    playUntil(() => state.dragObject !== null);
    state.isHappy = true;
    tick(80);
    assert(isWon());
    assert.equal(state.dragObject, null);
    assert(find('spoonH').visible);
    stage.move(300, 200);
    assert(!find('bigHand').visible);
  });

  for (const hold of ['Paused', 'lockGame'] as const)
    it(`nothing happens while state.${hold} is set`, () => {
      // The wish comes at tick 30, so this stops one tick short of it. The 500 ticks under the
      // hold must not count: a single tick after its release brings the wish.
      tick(29);
      Object.assign(state, { [hold]: 1 });
      tick(500);
      touch(...spotOn(find('spoonH')));
      Object.assign(state, { [hold]: null });
      assert.equal(state.nextAction, '');
      tick();
      assert.equal(state.nextAction, 'h_spoonH');
    });

  it('Pemma and Mom grow restless when nothing happens', () => {
    // The first wait is one tick longer because the wish comes only at tick 30: 29 + 151 = 180,
    // which is 150 ticks after it.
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

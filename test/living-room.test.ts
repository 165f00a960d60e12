/*
 * Runs the third level by ticks and touches, from a fresh start before each test. Some tests wait
 * until a certain action comes up, while others set parts and timers directly to reach a situation
 * without playing up to it.
 */
import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { find, hidden, setParts, shown } from '../src/game/scene.ts';
import { handles } from '../src/game/sounds.ts';
import { state } from '../src/game/state.ts';
import { spotOn } from '../tools/play/child.ts';
import { playUntil, startLevel, tick, touch } from './room.ts';

describe('the living room', () => {
  beforeEach(() => startLevel(3));

  it('Mom gets her juice first, and only one glass is filled at a time', () => {
    const [jug, moms, pemmas] = [find('jug'), find('glass2'), find('glass1')];
    playUntil(() => state.nextAction === 'h_jug');
    tick(40);
    // The spot is worked out once, because the jug is hidden while it pours and the second touch
    // has to land on the same place.
    const onJug = spotOn(jug);
    touch(...onJug);
    tick(50);
    touch(...onJug);
    assert.deepEqual([moms.label, pemmas.label, jug.visible], ['drop', 'Mt', false]);
    tick(10);
    assert.deepEqual([moms.label, jug.visible], ['juice glass', true]);
    touch(...onJug);
    assert.equal(pemmas.label, 'drop');
  });

  it('a touch goes to what is visible on top, not to what lies below', () => {
    const [remote, flower] = [find('remote'), find('flower1')];
    tick(100);
    const onFlower = spotOn(flower);
    remote.place({ x: flower.x, y: flower.y, scale: 3 });
    // The covered case has to come first: once the flower is hidden, the touch picks something up,
    // and the hand would no longer be empty for the other case.
    for (const isOnTop of [true, false]) {
      flower.visible = isOnTop;
      touch(...onFlower);
      assert.equal(state.dragObject === null, isOnTop);
    }
  });

  it('Mom vacuums until Pemma plays with her rabbit', () => {
    setParts({ mom1: hidden, mom2: [shown, 'cleaner1'] });
    tick(1000);
    assert.equal(find('mom2').label, 'cleaner2');
    setParts({ baby1: 'play_toy' });
    tick(200);
    assert.equal(state.nextActionM, 'm_basket');
  });

  it('Pemma sobs on her chair only while she wants something', () => {
    // Each mood is read after another 151 ticks. Without a wish she stays tense all three times;
    // with one she changes between sobbing and tense. Setting the response time to 0 restarts the
    // count, so nothing carries over from the first row.
    for (const [isWishing, moods] of [
      [false, ['tense', 'tense', 'tense']],
      [true, ['sob', 'tense', 'sob']],
    ] as const) {
      setParts({ baby1: 'tense' });
      Object.assign(state, { isWaitingH: !isWishing, responseTimeH: 0 });
      for (const mood of moods) {
        tick(151);
        assert.equal(find('baby1').label, mood);
      }
    }
  });

  it('Pemma goes on sobbing while Mom is carried', () => {
    playUntil(() => state.nextActionM === 'm_mom1');
    setParts({ baby1: 'tense' });
    Object.assign(state, { isWaitingH: false, responseTimeH: 0 });
    tick(151);
    touch(...spotOn(find('mom1')));
    assert.deepEqual([find('mom1').visible, find('baby1').label, handles.sobbingSND?.id], [false, 'sob', 'sobbingSound']);
  });
});

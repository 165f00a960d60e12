import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { find } from '../src/game/scene.ts';
import { state } from '../src/game/state.ts';
import { open, playUntil, tick } from './room.ts';

describe('the bedroom', () => {
  beforeEach(() => open(2));

  it('lets the horse come to rest while Pemma thinks, so that it does not stir when she is lifted off', () => {
    const horse = find('rocker.h11');
    playUntil(() => find('rocker.h11.baby7').label === 'think');
    let before = horse.frame;
    while (horse.frame > 0) {
      tick();
      assert.equal(horse.frame, (before + 1) % 24);
      before = horse.frame;
    }
    playUntil(
      () => state.nextAction === 'h_baby3',
      () => assert.equal(horse.frame, 0),
    );
  });

  it('lets the rabbit hop now and then', () => {
    const rabbit = find('rabbit2');
    tick(301);
    assert.equal(rabbit.label, 'jump');
    tick(51);
    assert.equal(rabbit.label, 'normal');
  });
});

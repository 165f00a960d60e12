/*
 * Plays the garden, level 4, by touches and ticks, and checks what is wished for, what can be
 * picked up and how the scene looks at chosen moments. Where a test needs a later moment,
 * playUntil carries the game to a certain wish or to the win. After that the test ticks or touches
 * by itself and reads the shared state and the labels of the clips.
 */
import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { find } from '../src/game/scene.ts';
import { state } from '../src/game/state.ts';
import { spotOn } from '../tools/play/child.ts';
import { isWon, playUntil, startLevel, tick, touch } from './room.ts';

/** Takes a thing and gives it to somebody. */
function give(thing: string, to: string): void {
  touch(...spotOn(find(thing)));
  tick();
  touch(...spotOn(find(to)));
}

const isAsking = (bubble: 'hintH' | 'hintM') => () => find(bubble).label === 'canAct';

describe('the garden', () => {
  beforeEach(() => startLevel(4));

  it('Mom wants her second garment once she has the first one and Pemma has toys to wash, in either order', () => {
    const toys = () => give('basketD.soft21', 'baby5');
    const shirt = () => give('basket', 'mom3');
    // The keys name the order in the failure message. The 4, 16 and 400 ticks put the toys at
    // different moments after the shirt, and the last order also checks that Mom is not asking
    // before they come.
    for (const [what, play] of Object.entries({
      'toys first': [toys, shirt],
      'toys while Mom reaches for the line': [shirt, () => tick(4), toys],
      'toys while she lets go of it': [shirt, () => tick(16), toys],
      'toys long after': [shirt, () => tick(400), () => assert(!isAsking('hintM')()), toys],
    })) {
      // beforeEach covers only the first order; the others need a fresh level too.
      startLevel(4);
      tick(90);
      for (const act of play) act();
      tick(70);
      assert.deepEqual([state.nextActionM, isAsking('hintM')()], ['dirty21_m', true], what);
    }
  });

  it('Mom rakes until her smoothie is spilt, and then wipes the table until Pemma sits by the leaves', () => {
    playUntil(() => state.nextActionH === 'baby7_h');
    // The long wait shows that the raking goes on and does not run out.
    tick(1000);
    assert.equal(find('mom1').label, 'rake');
    playUntil(() => state.nextActionH === 'baby3_h');
    tick(1000);
    assert.equal(find('mom2').label, 'clean_table');
    playUntil(isWon);
  });

  it('bottle, cloth and glass are back in their places after Mom has cleaned the table', () => {
    const places = () => ['cleaner', 'cloth', 'juiceM'].map(find).map(({ visible, x, y, rotation }) => [visible, x, y, rotation]);
    const before = places();
    playUntil(() => state.nextActionM === 'smoothie_m');
    tick(5);
    assert.deepEqual(places(), before);
  });

  it('nothing can be picked up for Pemma while she only thinks of something', () => {
    playUntil(() => find('baby5').label === 'think');
    tick(10);
    // Her bubble is open, so the touch below is not refused for want of one.
    assert(isAsking('hintH')());
    touch(...spotOn(find('bucketD')));
    assert.equal(state.dragObject, null);
  });

  it('only the toy that Pemma wants can be picked up, although the toys lie close together in the tub', () => {
    playUntil(() => state.nextActionH === 'soft11_h');
    tick(40);
    // The wrong toy comes first, while nothing is in hand. The wanted one is soft13 in the tub,
    // but Dsoft11 once it is picked up.
    touch(...spotOn(find('bucketC.soft23')));
    assert.equal(state.dragObject, null);
    touch(...spotOn(find('bucketC.soft13')));
    assert.equal(state.dragObject, find('Dsoft11'));
  });

  it('only one Mom is left at the end', () => {
    playUntil(isWon);
    assert.deepEqual([find('mom2').label, find('mom3').label], ['blank', 'laugh']);
  });
});

/*
 * Runs Pemma's drying and eating in the kitchen scene and compares reports, rack and sound by
 * tick. The dishes memory carries the number of the piece and the permission to stop, which the
 * tests set in place of Mom.
 */
import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { find } from '../src/game/scene.ts';
import { handles } from '../src/game/sounds.ts';
import { dishes } from '../src/levels/kitchen/memory.ts';
import { kitchen } from '../src/levels/kitchen/scene.ts';
import { openScene, type Scene } from './scene.ts';

let reports: Scene['reports'];
let play: Scene['play'];
beforeEach(() => {
  ({ reports, play } = openScene(kitchen, 'momWashUDone', 'dryUtensilDrop', 'dishDryDone'));
  // The rack and the cloth start out hidden, so that finding them visible later proves that her
  // clip has shown them.
  for (const gone of ['dry_rack.spoon', 'dry_rack.c1', 'dry_rack.d1', 'dry_rack.d2', 'cloth']) find(gone).visible = false;
});

describe('Pemma dries the dishes', () => {
  // Her strokes end at ticks 20, 41 and 62, and she stops at the first end that the permission
  // reaches: given at 20 it still counts for 20, given at 25 she goes on to 41, and given at 42 to
  // 62. Without it she never reports.
  for (const [label, piece, mayStop, expected] of [
    ['clean_dish', 1, 25, ['momWashUDone 20', 'dryUtensilDrop 41']],
    ['clean_cup', 1, 1, ['dryUtensilDrop 20']],
    ['clean_cup', 2, 20, ['dryUtensilDrop 20']],
    ['clean_spoon', 2, 42, ['dryUtensilDrop 62']],
    ['clean_spoon', 3, Infinity, []],
  ] as const)
    it(`piece ${piece}, ${label}: she may stop from tick ${mayStop} on, and finishes her stroke first`, () => {
      dishes.baby2UCnt = piece;
      find('baby2').goToAndStop(label);
      play(100, (tick) => {
        if (tick === mayStop) dishes.baby2U1Cnt = true;
      });
      assert.deepEqual(reports, expected);
    });

  for (const [label, first, second] of [
    ['place_dish', 'd2', 'd1'],
    ['place_cup_cloth', 'c1', 'c1'],
    ['place_spoon_cloth', 'spoon', 'spoon'],
  ] as const)
    it(`${label}: the piece is in the rack as soon as it has left her hand; after the third one she licks her lips`, () => {
      for (const [piece, place] of [[1, first], [3, second]] as const) {
        dishes.baby2UCnt = piece;
        find('baby2').goToAndStop('normal_cloth');
        find('baby2').goToAndStop(label);
        play(18);
        // Cup and spoon use one place for both pieces, so at the third piece it is still filled
        // from the first; the dishes have two.
        assert.equal(find(`dry_rack.${place}`).visible, piece === 3 && first === second);
        play(1);
        assert.ok(find(`dry_rack.${place}`).visible);
        play(50);
      }
      assert.deepEqual(reports, ['dishDryDone 9']);
      assert.ok(find('cloth').visible);
      assert.equal(find('baby2').label, 'licking_anim');
    }); // prettier-ignore

  it('the sound of eating lasts from the first bite to the last, in every round', () => {
    find('baby2').goToAndStop('cookie');
    const heard: number[] = [];
    play(175, (tick) => handles.eatSND && heard.push(tick - 1));
    // Entry 0 is 16 and entry 62 is 78, so the first 63 ticks have no gap. The second round begins
    // 80 later, at 96, and a third would start at 176, after the end.
    assert.deepEqual([heard[0], heard[62], heard[63], heard.at(-1)], [16, 78, 96, 158]);
  });
});

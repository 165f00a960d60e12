/*
 * Puts Mom's clip on a label, lets the kitchen scene run without the level around it, and compares
 * what her timeline reports, shows or sets at certain ticks. The names given to openScene are the
 * calls whose ticks are collected. The number of the current piece lives in the shared dishes
 * memory and has to be set before she enters a label, as it decides which reports come.
 */
import assert from 'node:assert/strict';
import { beforeEach, describe, it } from 'node:test';
import { find } from '../src/game/scene.ts';
import { dishes } from '../src/levels/kitchen/memory.ts';
import { kitchen } from '../src/levels/kitchen/scene.ts';
import { openScene, type Scene } from './scene.ts';

let reports: Scene['reports'];
let play: Scene['play'];
beforeEach(() => {
  ({ reports, play } = openScene(kitchen, 'soapDone', 'momWashUDone', 'utensilCleaned', 'dropInWetRack', 'washUComplete'));
  find('baby1').goToAndStop('normal');
});

describe('Mom washes up', () => {
  for (const [label, piece, expected] of [
    ['start_wash', 1, ['momWashUDone 62']],
    ['start_wash', 2, []],
    ['start_wash', 3, ['momWashUDone 62']],
    ['start_wash_soap', 1, ['utensilCleaned 62']],
    ['start_wash_soap', 3, []],
    ['drop_soap', 1, ['soapDone 49']],
    ['drop_in_rack', 1, ['dropInWetRack 21', 'washUComplete 36']],
  ] as const)
    it(`piece ${piece}, ${label}: reports with their ticks: ${expected.join(', ') || 'none'}`, () => {
      dishes.momUCnt = piece;
      find('mom1').goToAndStop(label);
      // The latest expected report is at tick 62, so 200 ticks would also reveal one that is
      // wrongly repeated in a later round.
      play(200);
      assert.deepEqual(reports, expected);
    });

  for (const [wish, piece] of Object.entries({ m_dishB1: 'd1', m_dishB2: 'd2', m_cupB: 'c1', m_spoonB: 'spoon' }))
    it(`${piece} does not jump when it passes from her hand to the rack`, () => {
      dishes.currentUtensil = wish;
      find('mom1').goToAndStop('drop_in_rack');
      // The piece is reported in the rack at tick 21, so this is the last moment in her hand.
      // Three stage points that are not in line fix position, size and slant: if both clips map
      // them to the same own coordinates, to a tenth of a pixel, they coincide.
      play(20);
      const corners = [[550, 200], [650, 200], [550, 300]] as const; // prettier-ignore
      const seenBy = (path: string) =>
        corners.flatMap(([x, y]) => Object.values(find(path).fromStage(x, y)).map((at) => Math.round(at * 10)));
      assert.deepEqual(seenBy(`mom1.m6.${wish}`), seenBy(`wet_rack.${piece}`));
      assert(find(`mom1.m6.${wish}`).isSeen);
    });

  it('at the second piece, Pemma looks at her after the first stroke, and only then', () => {
    dishes.momUCnt = 2;
    find('mom1').goToAndStop('start_wash');
    play(19);
    assert.equal(find('baby1').label, 'normal');
    play(1);
    assert.equal(find('baby1').label, 'look_mom');
    find('baby1').goToAndStop('normal');
    play(50);
    assert.equal(find('baby1').label, 'normal');
  });

  it('after every stroke of rinsing, Pemma may stop drying', () => {
    dishes.momUCnt = 2;
    find('mom1').goToAndStop('start_wash_soap');
    // The strokes end at ticks 20, 41 and 62. The flag is cleared after each one, so every stroke
    // has to set it again by itself.
    for (const ticks of [20, 21, 21]) {
      play(ticks - 1);
      assert.equal(dishes.baby2U1Cnt, false);
      play(1);
      assert.equal(dishes.baby2U1Cnt, true);
      dishes.baby2U1Cnt = false;
    }
  });

  it('has the sponge in her hand only when it does not lie by the sink', () => {
    for (const isOnSink of [true, false]) {
      find('scrub').visible = isOnSink;
      find('mom1').goToAndStop('withspoonScrub');
      assert.deepEqual([find('mom1.withoutSponge').visible, find('mom1.withSponge').visible], [isOnSink, !isOnSink]);
      // She leaves the label here so that the second round enters it anew, with the sponge gone
      // from the sink.
      find('mom1').goToAndStop('start_wash');
    }
  });
});

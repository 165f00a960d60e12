/*
 * Follows one change of Pemma's clip in the kitchen scene: she keeps sweeping while the ice cream
 * is hidden, and once it is shown she stops only at the end of her stroke, 22 ticks later.
 */
import assert from 'node:assert/strict';
import { it } from 'node:test';
import { find, hidden, setParts, shown } from '../src/game/scene.ts';
import { state } from '../src/game/state.ts';
import { kitchen } from '../src/levels/kitchen/scene.ts';
import { openScene } from './scene.ts';

it('Pemma sweeps until there is ice cream, then finishes her stroke and puts the broom back', () => {
  const { play } = openScene(kitchen);
  setParts({ iceC1: hidden, broom: hidden, baby3: 'broom' });
  play(100);
  assert.equal(find('baby3').label, 'broom');

  // Any value but 0 will do here; it lets the last line prove the reset.
  state.responseTimeH = 100;
  setParts({ iceC1: shown });
  play(21);
  assert.equal(find('baby3').label, 'broom');
  assert.equal(find('broom').visible, false);
  play(1);
  assert.equal(find('baby3').label, 'normal');
  assert.equal(find('broom').visible, true);
  assert.equal(state.responseTimeH, 0);
});

import assert from 'node:assert/strict';
import { it } from 'node:test';
import { hidden, now, shown, thing } from '../src/game/scene.ts';
import { state } from '../src/game/state.ts';
import { kitchen } from '../src/levels/kitchen/scene.ts';
import { Clip, Stage } from '../src/stage/index.ts';
import { nodeCanvas } from '../tools/canvas.ts';

it('Pemma sweeps until there is ice cream, ends her stroke and puts the broom back', () => {
  nodeCanvas();
  const scene = new Clip(kitchen);
  const stage = new Stage(scene);
  const ticks = (count: number) => {
    while (count--) stage.tick();
  };
  state.currentStep = scene;
  ticks(1);
  now({ iceC1: hidden, broom: hidden, baby3: 'broom' });
  ticks(100);
  assert.equal(thing('baby3').label, 'broom');

  state.responseTimeH = 100;
  now({ iceC1: shown });
  ticks(21);
  assert.equal(thing('baby3').label, 'broom');
  assert.equal(thing('broom').visible, false);
  ticks(1);
  assert.equal(thing('baby3').label, 'normal');
  assert.equal(thing('broom').visible, true);
  assert.equal(state.responseTimeH, 0);
});

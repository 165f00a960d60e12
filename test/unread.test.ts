/** Simulates a browser in which pages can't read a canvas: they get noise instead of its pixels. */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { createCanvas } from '@napi-rs/canvas';
import { setShapes } from '../src/art/pictures.ts';
import { canRead, useCanvas, type Canvas, type Context } from '../src/stage/canvas.ts';
import { draw } from '../src/stage/draw.ts';
import { box, Clip, filled, group, show } from '../src/stage/index.ts';
import { nodeCanvas } from '../tools/canvas.ts';
import { www } from '../tools/folders.ts';
import { outcome, play } from '../tools/play/player.ts';
import { findRoom, openStage } from '../tools/play/rooms.ts';

/**
 * Reading gives these same four bytes whatever was painted, so the result says nothing about the
 * picture.
 */
const noise = { fillRect() {}, getImageData: () => ({ data: [25, 26, 132, 201] }) };
useCanvas({ newCanvas: () => ({ getContext: () => noise }) as unknown as Canvas, newPath: () => ({}) as Path2D });
// The question must be asked while the noise canvas is still installed, before nodeCanvas() runs.
// Both tests rely on the answer staying false from here on.
assert.equal(canRead(), false);
nodeCanvas();

test('where pages cannot read a canvas, tinted things keep their original colours', () => {
  const red = group({ layers: [show(filled(box(0, 0, 9, 9), '#f00'))] });
  const context = createCanvas(9, 9).getContext('2d');
  draw(
    new Clip(group({ layers: [red.at({}).tinted({ area: [0, 0, 9, 9], adjust: { hue: 90 } })] })),
    context as unknown as Context,
    1,
  );
  // The pixel lies well inside the 9 by 9 box, so no soft edge can blur it. A hue turned by 90
  // degrees would no longer give pure red.
  assert.deepEqual([...context.getImageData(4, 4, 1, 1).data], [255, 0, 0, 255]);
});

test('where pages cannot read a canvas, touches still miss transparent corners, and the bedroom can be won', async () => {
  setShapes(JSON.parse(readFileSync(join(www, 'shapes.json'), 'utf8')));
  const room = findRoom('bedroom')!;
  await openStage(room);
  // Spreading plays the room to its end, and only the last step is kept, because its tick decides
  // the outcome.
  const [end] = [...play(room.level)].slice(-1);
  assert.match(outcome(room.level, end!.tick), /^won/);
});

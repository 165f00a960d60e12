/*
 * Paints scenes off screen and checks that repainting only what has changed leaves no wrong
 * pixels. Random confetti pictures make shifts and leftovers visible. One test applies hundreds of
 * random changes, one keeps most things still while a single one flies past, and the last gives a
 * tinted picture its source only after a first painting.
 */
import assert from 'node:assert/strict';
import { it } from 'node:test';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { box, Clip, filled, group, show, Stage, symbol, within } from '../src/stage/index.ts';
import type { Picture } from '../src/stage/picture.ts';
import { nodeCanvas } from '../tools/canvas.ts';
import { Comparison, View } from './comparison.ts';
import { seededRandom } from '../tools/play/dice.ts';

nodeCanvas();

/**
 * The fixed seed makes each run draw the same numbers, so a failing step can be repeated. The
 * pictures draw from the same sequence: another call in between changes all later steps.
 */
const chance = seededRandom(0);
const dice = (sides: number) => Math.floor(chance() * sides);

async function confetti(width: number, height: number): Promise<Picture> {
  const canvas = createCanvas(width, height);
  const context = canvas.getContext('2d');
  for (let i = 0; i < 50; i++) {
    context.fillStyle = `hsl(${dice(360)} 80% 50% / 0.8)`;
    context.fillRect(dice(width), dice(height), 15, 15);
  }
  const source = await loadImage(canvas.toBuffer('image/png'));
  return { id: 'confetti', width, height, source: source as unknown as CanvasImageSource };
}

it('painting only what has changed gives the same picture as painting everything', async () => {
  const [ground, leaf, late] = [await confetti(800, 480), await confetti(120, 80), await confetti(90, 90)];
  const { source } = late;
  const leaves = symbol('leaves', {
    frames: 5,
    layers: [show(leaf).at({}).to(4, { x: 20, alpha: 0.4 }), show(filled(box(-8, -8, 60, 24), '#06c')).onFrames(2, 4)],
  });
  const scene = symbol('scene', {
    frames: 3,
    layers: [
      leaves.named('plain').at({ x: 100, y: 100 }),
      leaves.named('shaded').at({ x: 240, y: 180 }).shadow('#000', 6, -4, 8),
      within({ 0: box(400, 200, 140, 100), 1: box(360, 180, 100, 140), 2: null }, [
        leaves.named('masked').at({ x: 380, y: 190 }),
      ]),
      group({ layers: [show(leaf)] }).at({ x: 600, y: 40 }).tinted({ area: [0, 0, 120, 80], adjust: { hue: 90 } }), // prettier-ignore
      show(late).named('late').at({ x: 500, y: 300 }),
      show(ground).at({}),
      show(filled(box(0, 0, 800, 480), '#fff')).at({}),
    ],
  });
  const root = new Clip(scene);
  const stage = new Stage(root);
  const comparison = new Comparison(root, 400, 240);

  const parts = (['plain', 'shaded', 'masked', 'late'] as const).map((name) => root.child(name));
  const others = [leaves, leaves, leaves].map((leaves) => new Clip(leaves));
  // The choice covers the four named parts and whatever has been added so far: with two clips
  // added, dice(6) gives 0 to 5, and 4 means the first of them.
  const randomPart = () => [...parts, ...root.added][dice(parts.length + root.added.length)]!;
  const changes: (() => void)[] = [
    () => randomPart().place({ x: dice(700), y: dice(400) }),
    () => randomPart().place({ scale: [0.5 + dice(10) / 10, 1], turn: 90 * dice(4) }),
    () => (randomPart().alpha = dice(11) / 10),
    () => (randomPart().visible = dice(3) > 0),
    () => randomPart().goToAndStop(dice(5)),
    () => root.goToAndStop(dice(3)),
    () => root.add(others[dice(3)]!),
    () => root.remove(others[dice(3)]!),
    () => (late.source = dice(2) ? source : null),
    () => comparison.resize(300 + dice(200), 180 + dice(120)),
  ];
  for (let i = 0; i < 400; i++) {
    const change = changes[dice(changes.length)]!;
    change();
    // About half of the changes are painted without a tick in between, so a change has to be
    // noticed by itself and not only when the timeline moves.
    if (dice(2)) stage.tick();
    assert.equal(comparison.wrongPixels(16), 0, `pixels are wrong after step ${i}: ${change}`);
  }
});

it('things that stand still are copied from a canvas until they move, and the picture stays right', async () => {
  const leaf = await confetti(60, 60);
  const fallen = (x: number, y: number) => show(leaf).at({ x, y, alpha: 0.7 });
  // The leaves lie at x = 0, 30, 60 and so on, overlapping and translucent, so a wrong order would
  // show. Leaf 9 is left out below, and 'lying' takes its x of 270. 'flying' moves 3 pixels a
  // round, up to 597, and so passes over the whole row.
  const ground = Array.from({ length: 20 }, (_, i) => fallen(30 * i, 90 + 5 * i));
  const scene = symbol('heap', {
    layers: [ground.slice(10), fallen(0, 100).named('flying'), ground.slice(0, 9), fallen(270, 100).named('lying')],
  });
  const root = new Clip(scene);
  const comparison = new Comparison(root, 800, 480);
  for (let i = 0; i < 200; i++) {
    root.child('flying').x = 3 * i;
    // It moves in rounds 40, 90, 140 and 190, after standing still long enough to have been
    // treated as part of the resting ground.
    if (i % 50 === 40) root.child('lying').y += 20;
    if (i === 120) comparison.resize(400, 240);
    assert.equal(comparison.wrongPixels(16), 0, `pixels are wrong in round ${i}`);
  }
});

it('a tinted picture that loads late appears, too', async () => {
  const late = await confetti(60, 60);
  const { source } = late;
  late.source = null;
  const scene = symbol('late scene', {
    layers: [
      show(late)
        .at({})
        .tinted({ area: [0, 0, 60, 60], adjust: { hue: 90 } }),
    ],
  });
  const view = new View(new Clip(scene), 800, 480);
  const paintedPixels = () => view.paint(false).filter((pixel) => pixel !== 0).length;
  // This painting has to come before the source is set: it shows that an empty result of the tint
  // is not kept once the picture is there.
  assert.equal(paintedPixels(), 0);
  late.source = source;
  assert.ok(paintedPixels() > 1000);
});

/**
 * Renders symbols to a picture, without a browser:
 *
 *     npm run look -- Mc_mom                    frame 0 (of a clip with labels: a sheet of all labelled frames)
 *     npm run look -- Mc_mom tense enjoy 6      these labels and frames
 *     npm run look -- momkichenin 0-14          a strip of frames; 0-30/5 every fifth
 *     npm run look -- Mc_mom --after 20         each 20 ticks after it was entered (clips inside play on)
 *     npm run look -- Level1/mom2 tense         as its scene places it, the rest of the scene around it
 *     --scale 2   larger    --cross   marks the symbol's origin    --out FILE   elsewhere than looks/
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { createCanvas, type SKRSContext2D } from '@napi-rs/canvas';
import { state } from '../src/game/state.ts';
import { library } from '../src/library.ts';
import { Clip, Stage } from '../src/stage/index.ts';
import { ClipSymbol } from '../src/stage/symbol.ts';
import { draw } from '../src/stage/draw.ts';
import type { Context } from '../src/stage/canvas.ts';
import { largestScales } from '../src/stage/survey.ts';
import { loadPictures } from './load-pictures.ts';

const words: string[] = [];
const options: Record<string, string> = {};
for (let i = 2; i < process.argv.length; i++) {
  const word = process.argv[i]!;
  if (word === '--cross') options.cross = 'yes';
  else if (word.startsWith('--')) options[word.slice(2)] = process.argv[++i]!;
  else words.push(word);
}
const [path = '', ...wanted] = words;
const [name, ...within] = path.split('/');
const symbol = library.get(name!);
if (!symbol) {
  const near = [...library.keys()].filter((key) => key.toLowerCase().includes(name!.toLowerCase()));
  console.error(`No symbol is called ${name}.${near.length ? ` Near: ${near.slice(0, 12).join(', ')}` : ''}`);
  process.exit(1);
}
const scale = Number(options.scale ?? 1);
const after = Number(options.after ?? 1);

const scales = largestScales([symbol]);
await loadPictures(
  [...scales.keys()].map(({ id }) => id),
  (picture) => scales.get(picture)! * scale,
);

/** Whoever a clip sends somewhere, or shows, when it is looked at without its scene. */
const anybody = new Clip(new ClipSymbol('anybody', {}));
anybody.child = () => anybody;

/** One showing of the symbol, sent to a frame and left to play for a while. */
function showing(frame: number | string | null): { clip: Clip; shown: Clip } {
  const clip = new Clip(symbol!);
  state.currentStep = within.length ? clip : anybody;
  const stage = new Stage(clip);
  stage.tick();
  let shown: Clip = clip;
  for (const part of within) shown = shown.child(part) ?? fail(`${name} has no part called ${part}`);
  shown.visible = true;
  if (frame !== null) shown.goToAndStop(frame);
  for (let tick = 1; tick < after; tick++) stage.tick();
  return { clip, shown };
}

function fail(reason: string): never {
  console.error(reason);
  process.exit(1);
}

const labels = within.length ? showing(null).shown.timeline.labels : symbol.timeline.labels;
const frames = (wanted.length ? wanted : labels.size ? [...labels.keys()] : ['0']).flatMap((word): (number | string)[] => {
  const range = /^(\d+)-(\d+)(?:\/(\d+))?$/.exec(word);
  if (range) {
    const [from, to, step] = [Number(range[1]), Number(range[2]), Number(range[3] ?? 1)];
    return Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, i) => from + i * step);
  }
  if (/^\d+$/.test(word)) return [Number(word)];
  return labels.has(word) ? [word] : fail(`${path} has no label ${word}. It has: ${[...labels.keys()].join(', ')}`);
});

/** Draws on a wide sheet and cuts out what was drawn. */
const room = 1600;
function drawn(frame: number | string) {
  const { clip } = showing(frame);
  if (within.length) {
    const canvas = createCanvas(800 * scale, 480 * scale);
    draw(clip, canvas.getContext('2d') as unknown as Context, scale);
    return { frame, canvas, x: 0, y: 0, width: canvas.width, height: canvas.height, originX: 0, originY: 0 };
  }
  const canvas = createCanvas(room * scale, room * scale);
  const context = canvas.getContext('2d');
  const middle = (room * scale) / 2;
  draw(clip, context as unknown as Context, scale, scale, middle, middle);
  return { frame, canvas, ...boxOf(context, canvas.width), originX: middle, originY: middle };
}

function boxOf(context: SKRSContext2D, size: number) {
  const { data } = context.getImageData(0, 0, size, size);
  let [left, top, right, bottom] = [size, size, 0, 0];
  for (let y = 0; y < size; y++)
    for (let x = 0; x < size; x++) {
      if (data[(y * size + x) * 4 + 3]! < 3) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  return right < left
    ? { x: size / 2, y: size / 2, width: 1, height: 1 }
    : { x: left, y: top, width: right - left + 1, height: bottom - top + 1 };
}

const cells = frames.map(drawn);
const gap = 12;
const caption = 16;
// All cells share one window, so that what moves is seen to move
const left = Math.min(...cells.map((cell) => cell.x));
const top = Math.min(...cells.map((cell) => cell.y));
const width = Math.max(...cells.map((cell) => cell.x + cell.width)) - left;
const height = Math.max(...cells.map((cell) => cell.y + cell.height)) - top;
const columns = Math.max(1, Math.min(cells.length, Math.floor(1600 / (width + gap)) || 1));
const sheet = createCanvas(
  Math.max(160, columns * (width + gap) + gap),
  Math.ceil(cells.length / columns) * (height + gap + caption) + gap,
);
const context = sheet.getContext('2d');
context.fillStyle = '#fff6e8';
context.fillRect(0, 0, sheet.width, sheet.height);
cells.forEach((cell, i) => {
  const x = gap + (i % columns) * (width + gap);
  const y = gap + Math.floor(i / columns) * (height + gap + caption);
  context.drawImage(cell.canvas, left, top, width, height, x, y, width, height);
  if (options.cross) {
    context.strokeStyle = '#e0245e';
    context.strokeRect(x + cell.originX - left - 3, y + cell.originY - top, 6, 0.5);
    context.strokeRect(x + cell.originX - left, y + cell.originY - top - 3, 0.5, 6);
  }
  context.fillStyle = '#4a3b35';
  context.font = '11px sans-serif';
  context.fillText(String(cell.frame), x, y + height + 12);
});
const file = options.out ?? `looks/${path.replaceAll('/', '-')}.png`;
mkdirSync('looks', { recursive: true });
writeFileSync(file, sheet.toBuffer('image/png'));
console.log(`${file} (${sheet.width} by ${sheet.height}, ${cells.length} ${cells.length === 1 ? 'frame' : 'frames'})`);

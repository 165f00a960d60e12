/**
 * Renders symbols to a picture, without a browser:
 *
 *     npm run look -- Mc_mom                    all labelled frames or, if the clip has no labels, frame 0
 *     npm run look -- Mc_mom tense enjoy 6      these labels and frames
 *     npm run look -- momkichenin 0-14          a range of frames; 0-30/5 for every fifth
 *     npm run look -- Mc_mom --after 20         each frame 20 ticks later, while the clips inside it play on
 *     npm run look -- kitchen/mom2 tense        in its room, as in the game; to see it move: `npm run film`
 *     npm run look -- Welcome/BtnPlay           in its place on its screen
 *     npm run look -- momkichenin --does        what its scripts do, frame by frame: sounds, reports, changes to other clips
 *     --scale 2   larger    --cross   marks the symbol's origin    --out FILE   saves it there, not in looks/
 */
import { parseArgs } from 'node:util';
import { createCanvas } from '@napi-rs/canvas';
import { state } from '../src/game/state.ts';
import { library } from '../src/library.ts';
import { Clip, Stage } from '../src/stage/index.ts';
import { ClipSymbol } from '../src/stage/symbol.ts';
import { draw } from '../src/stage/draw.ts';
import type { Context } from '../src/stage/canvas.ts';
import { largestScales } from '../src/stage/survey.ts';
import { nodeCanvas } from './canvas.ts';
import { scriptEffects } from './does.ts';
import { fail } from './fail.ts';
import { loadPictures } from './load-pictures.ts';
import { inPlace } from './play/in-place.ts';
import { findRoom, openStage, sceneOf, type Room } from './play/rooms.ts';
import { areaAround, cropped, drawnArea, rangeOf, saveSheet, type Cell } from './sheet.ts';

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    after: { type: 'string', default: '1' },
    scale: { type: 'string', default: '1' },
    cross: { type: 'boolean' },
    does: { type: 'boolean' },
    out: { type: 'string' },
  },
});
const [path = '', ...wanted] = positionals;
const [name, ...within] = path.split('/') as [string, ...string[]];
const [scale, after] = [Number(options.scale), Number(options.after)];

const room = within.length ? findRoom(name) : undefined;
const symbol = room ? sceneOf(room) : library.get(name);
if (!symbol) {
  if (!name) fail('Which symbol? npm run look -- SYMBOL ...');
  const near = [...library.keys()].filter((key) => key.toLowerCase().includes(name.toLowerCase()));
  fail(`No symbol is called ${name}.${near.length ? ` Similar: ${near.slice(0, 12).join(', ')}` : ''}`);
}

if (options.does) {
  nodeCanvas();
  console.log(scriptEffects(symbol).join('\n') || `${name} has no scripts that do anything`);
  process.exit();
}

/** Stands in for all other clips of the scene when a symbol is shown without it. */
const fakeClip = new Clip(new ClipSymbol('fake clip', {}));
fakeClip.child = () => fakeClip;

/** A new clip of the symbol, in its `after`th tick on a frame. */
function clipAtFrame(frame: number | string | null): { clip: Clip; shown: Clip } {
  const clip = new Clip(symbol!);
  state.currentStep = within.length ? clip : fakeClip;
  const stage = new Stage(clip);
  stage.tick();
  let shown: Clip = clip;
  for (const part of within) shown = shown.child(part) ?? fail(`${name} has no part called ${part}`);
  if (frame !== null) shown.goToAndStop(frame);
  for (let tick = 1; tick < after; tick++) stage.tick();
  return { clip, shown };
}

const { labels } = within.length ? clipAtFrame(null).shown.timeline : symbol.timeline;
const frames = (wanted.length ? wanted : labels.size ? [...labels.keys()] : ['0']).flatMap((word): (number | string)[] => {
  const range = rangeOf(word);
  if (range) return range;
  if (/^\d+$/.test(word)) return [Number(word)];
  return labels.has(word) ? [word] : fail(`${path} has no label ${word}. It has: ${[...labels.keys()].join(', ')}`);
});

/** The stage, or a wide sheet with the clip in its middle. */
const [width, height, middle] = within.length ? [800, 480, 0] : [1600, 1600, 800];

function drawFrame(frame: number | string): Cell {
  const picture = createCanvas(width * scale, height * scale);
  const context = picture.getContext('2d');
  draw(clipAtFrame(frame).clip, context as unknown as Context, scale, scale, middle * scale, middle * scale);
  return { caption: String(frame), picture };
}

async function cellsInRoom(room: Room): Promise<Cell[]> {
  await openStage(room, scale);
  return inPlace(room, within.join('.'), frames, after, scale);
}

async function cellsAlone(): Promise<Cell[]> {
  const scales = largestScales([symbol!]);
  await loadPictures(
    [...scales.keys()].map(({ id }) => id),
    (picture) => scales.get(picture)! * scale,
  );
  return frames.map(drawFrame);
}

const cells = room ? await cellsInRoom(room) : await cellsAlone();
if (options.cross)
  for (const { picture } of cells) {
    const context = picture.getContext('2d');
    context.fillStyle = '#e0245e';
    context.fillRect(middle * scale - 3, middle * scale, 7, 1);
    context.fillRect(middle * scale, middle * scale - 3, 1, 7);
  }
// All frames are cropped alike, so that movement can be seen
const window = areaAround(cells.flatMap(({ picture }) => drawnArea(picture) ?? []));
saveSheet(
  options.out ?? `looks/${path.replaceAll('/', '-')}.png`,
  cells.map(({ caption, picture }) => ({ caption, picture: cropped(picture, window) })),
  within.length > 0,
);

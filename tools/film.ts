/**
 * Plays a room by itself, without a browser, saves frames of it on one sheet, and prints what is touched at which tick:
 *
 *     npm run film -- kitchen                    the whole level, one frame per move
 *     npm run film -- kitchen 366-420            these ticks; 366-420/5 for every fifth
 *     npm run film -- m_soap                     one wish, from its start until the next wish
 *     npm run film -- kitchen/baby2              one figure in its place, one frame per state
 *     npm run film -- kitchen/mom1 drop_soap     one state, with the frames before and after it
 *     --crop 200,50,300,250    only this part of the stage: x, y, width, height
 *     --scale 2                larger, if there are few enough frames
 *     --seed 7                 other random numbers
 *     --wait 200               200 ticks before each touch, so that Pemma and Mom grow restless
 *     --out FILE               saves the sheet there, not in looks/
 *
 * The same seed always gives the same ticks, so tick 366 looks the same in every film.
 */
import { parseArgs } from 'node:util';
import { createCanvas, type Canvas } from '@napi-rs/canvas';
import { find } from '../src/game/scene.ts';
import { state } from '../src/game/state.ts';
import type { Context } from '../src/stage/canvas.ts';
import { draw, list } from '../src/stage/draw.ts';
import type { Clip } from '../src/stage/index.ts';
import { Sheet } from '../src/stage/sheet.ts';
import { fail } from './fail.ts';
import { outcome, play, wishes, type Moment } from './play/player.ts';
import { openStage, readRoom } from './play/rooms.ts';
import { areaAround, cropped, drawnArea, rangeOf, saveSheet, type Area } from './sheet.ts';

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    crop: { type: 'string' },
    scale: { type: 'string' },
    seed: { type: 'string', default: '1' },
    wait: { type: 'string', default: '20' },
    out: { type: 'string' },
  },
});
const [place = '', ...words] = positionals;
const [where, figure] = place.split('/') as [string, string?];
const { room, rest } = readRoom([where, ...words]);
const [wanted] = rest;
const scale = Number(options.scale ?? 1);
const habits = { seed: Number(options.seed), wait: Number(options.wait) };

/** A wish or a figure's state, and the ticks during which it lasts. */
interface Span {
  readonly what: string;
  readonly from: number;
  to: number;
  readonly touches: Moment[];
}

/** Extends the spans of what is there now, or adds new ones. */
function extendSpans(spans: Span[], moment: Moment, now: readonly string[]): void {
  for (const what of new Set(now)) {
    let span = spans.findLast((span) => span.what === what);
    if (span?.to !== moment.tick - 1) spans.push((span = { what, from: moment.tick, to: 0, touches: [] }));
    span.to = moment.tick;
    if (moment.touch?.move.key === what) span.touches.push(moment);
  }
}

const stateOf = (clip: Clip): string[] => (clip.isSeen ? [clip.label ?? String(clip.frame)] : []);

await openStage(room, scale);
const wished: Span[] = [];
const states: Span[] = [];
let length = 0;
for (const moment of play(room.level, habits)) {
  extendSpans(wished, moment, wishes().filter(Boolean));
  if (figure) extendSpans(states, moment, stateOf(find(figure)));
  length = moment.tick;
}
const end = outcome(room.level, length);

/** More frames than this are hard to take in at a glance. */
const maxFrames = 24;

const between = (from: number, to: number): number[] => rangeOf(`${from}-${to}/${Math.ceil((to - from + 1) / maxFrames)}`)!;

function chooseTicks(): number[] {
  const range = rangeOf(wanted ?? '');
  if (range) return wanted!.includes('/') ? range : between(range[0]!, range.at(-1)!);
  const spans = figure ? states : wished;
  const named = spans.find(({ what }) => what === wanted);
  if (wanted && !named) {
    const others = new Set(spans.map(({ what }) => what));
    fail(`${figure ?? room.name} never reaches ${wanted} in this run, only: ${[...others].join(', ')}`);
  }
  if (named) return figure ? [named.from - 1, ...between(named.from, named.to), named.to + 1] : between(named.from, named.to);
  return figure
    ? states.map(({ from, to }) => Math.floor((from + to) / 2))
    : [...wished.flatMap(({ touches: [first] }) => first?.tick ?? []), length];
}

const ticks = chooseTicks();
const [first, last] = [Math.min(...ticks), Math.max(...ticks)];

const describeTouch = ({ tick, touch }: Moment) => `  ${tick} ${touch!.kind} ${touch!.paths.join(' or ')}`;
for (const { what, from, to, touches } of figure ? states : wished)
  if (from <= last && to >= first)
    console.log(`${`${from}-${to}`.padStart(11)}  ${what.padEnd(12)}${touches.map(describeTouch).join('')}`);
console.log(end);

/** The stage at one tick, and where the figure was. */
interface Shot {
  readonly caption: string;
  readonly picture: Canvas;
  readonly figureArea: Area | undefined;
}

function drawClip(clip: Clip): Canvas {
  const canvas = createCanvas(800 * scale, 480 * scale);
  draw(clip, canvas.getContext('2d') as unknown as Context, scale);
  return canvas;
}

const shots: Shot[] = [];
const scratchSheet = new Sheet();
for (const { tick } of play(room.level, habits)) {
  if (tick > last) break;
  // Needed at every tick: hair and skirts swing on from where they were in the last picture
  list(state.root!, scratchSheet, scale, scale);
  if (!ticks.includes(tick)) continue;
  const clip = figure ? find(figure.split('.')[0]!) : null;
  const doing = clip ? stateOf(clip) : new Set(wishes());
  shots.push({
    caption: `${tick} ${[...doing].join(' ')}`,
    picture: drawClip(state.root!),
    figureArea: clip?.isSeen ? drawnArea(drawClip(clip)) : undefined,
  });
}

if (!shots.length) fail('None of that appears in this run');

/** Pixels of the room to show around a figure. */
const margin = 40 * scale;

function areaToShow(): Area {
  const stage = { x: 0, y: 0, width: 800 * scale, height: 480 * scale };
  if (options.crop) {
    const [x, y, width, height] = options.crop.split(',').map((side) => Number(side) * scale) as [number, number, number, number];
    return { x, y, width, height };
  }
  if (!figure) return stage;
  const { x, y, width, height } = areaAround(shots.flatMap(({ figureArea }) => figureArea ?? []));
  const [left, top] = [Math.max(0, x - margin), Math.max(0, y - margin)];
  return {
    x: left,
    y: top,
    width: Math.min(stage.width, x + width + margin) - left,
    height: Math.min(stage.height, y + height + margin) - top,
  };
}

const crop = areaToShow();
const file = options.out ?? `looks/film-${[place, ...words].join('-').replace(/[^\w-]/g, '-')}.png`;
saveSheet(
  file,
  shots.map(({ caption, picture }) => ({ caption, picture: cropped(picture, crop) })),
  true,
);

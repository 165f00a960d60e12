/** Draws a figure in its place on stage, with the scene around it as in the game. */
import { createCanvas } from '@napi-rs/canvas';
import { find } from '../../src/game/scene.ts';
import { state } from '../../src/game/state.ts';
import type { Context } from '../../src/stage/canvas.ts';
import { Stage } from '../../src/stage/index.ts';
import { draw } from '../../src/stage/draw.ts';
import type { Cell } from '../sheet.ts';
import { play } from './player.ts';
import type { Room } from './rooms.ts';

/** Ticks before each touch: enough for Pemma and Mom to go through all their moods while they wait. */
const wait = 640;

/**
 * The stage some ticks after the figure first reaches each of these labels or frames. If it never gets to one by itself, it is
 * sent there as soon as it is on stage.
 */
export function inPlace(
  { level }: Room,
  path: string,
  wanted: readonly (string | number)[],
  after: number,
  scale: number,
): Cell[] {
  const drawn = (what: string | number, how: string): Cell => {
    const picture = createCanvas(800 * scale, 480 * scale);
    draw(state.root!, picture.getContext('2d') as unknown as Context, scale);
    return { caption: `${what} (${how})`, picture };
  };

  const reached = new Map<string | number, number>();
  const cells = new Map<string | number, Cell>();
  let isEverSeen = false;
  for (const { tick } of play(level, { wait })) {
    const figure = find(path);
    isEverSeen ||= figure.isSeen;
    for (const what of wanted) {
      if (figure.isSeen && (what === figure.label || what === figure.frame) && !reached.has(what)) reached.set(what, tick);
      if (reached.get(what) === tick - after + 1) cells.set(what, drawn(what, `tick ${tick}`));
    }
    if (cells.size === wanted.length) break;
  }
  return wanted.map((what) => {
    const cell = cells.get(what);
    if (cell) return cell;
    for (const { tick } of play(level, { wait: 0 })) if (tick > 0 && (!isEverSeen || find(path).isSeen)) break;
    find(path).visible = true;
    find(path).goToAndStop(what);
    const stage = new Stage(state.root!);
    for (let tick = 1; tick < after; tick++) stage.tick();
    return drawn(what, 'sent there');
  });
}

/** The rooms that can be played, and a stage for them without a page. */
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { levels } from '../../src/controller/flow.ts';
import { mainStage } from '../../src/controller/main-stage.ts';
import { movesOf } from '../../src/game/level.ts';
import { state } from '../../src/game/state.ts';
import { Clip, Stage } from '../../src/stage/index.ts';
import { largestScales } from '../../src/stage/survey.ts';
import { fail } from '../fail.ts';
import { root } from '../folders.ts';
import { loadPictures } from '../load-pictures.ts';

const folder = join(root, 'src/levels');
const scenes = await Promise.all(
  readdirSync(folder)
    .filter((name) => existsSync(join(folder, name, 'scene.ts')))
    .map(async (name) => ({ name, exported: Object.values(await import(join(folder, name, 'scene.ts'))) })),
);

export interface Room {
  /** The name of its folder. */
  readonly name: string;
  /** Which level it is, from 1. */
  readonly level: number;
  readonly wishes: ReadonlySet<string>;
}

export const rooms: readonly Room[] = levels.map(([scene, rules], i) => ({
  name: scenes.find(({ exported }) => exported.includes(scene))!.name,
  level: i + 1,
  wishes: new Set(movesOf(rules).map(({ key }) => key)),
}));

export const sceneOf = ({ level }: Room) => levels[level - 1]![0];

/** A room by its folder or by its scene's symbol. */
export const findRoom = (name: string): Room | undefined =>
  rooms.find((room) => room.name === name || sceneOf(room).name === name);

/** Reads a room, and what follows it, from the command line. A wish such as "m_soap" can stand alone, as it implies its room. */
export function readRoom([first = '', ...rest]: readonly string[]): { room: Room; rest: readonly string[] } {
  const room = findRoom(first);
  if (room) return { room, rest };
  const wished = rooms.find(({ wishes }) => wishes.has(first));
  if (wished) return { room: wished, rest: [first, ...rest] };
  const known = rooms.map(({ name }) => name).join(', ');
  return fail(`${first ? `No room or wish is called ${first}.` : 'Which room or wish?'} Rooms: ${known}`);
}

/** Prepares the game for `play`, with pictures that look good up to this scale. */
export async function openStage(room: Room, scale = 1): Promise<void> {
  const scales = largestScales([sceneOf(room)]);
  await loadPictures(
    [...scales.keys()].map(({ id }) => id),
    (picture) => scales.get(picture)! * scale,
  );
  // As on a phone, so that no big hand follows the mouse
  Object.assign(state, { isMobile: true, detectDevice: 'Android' });
  new Stage(new Clip(mainStage)).tick();
}

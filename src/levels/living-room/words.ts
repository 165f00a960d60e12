/** The functions for moves and scripts, typed to accept only what the living room has. */
import { roomFunctions, type MoveOrFamily } from '../../game/words.ts';
import type { Report } from './reports.ts';
import type { livingRoom } from './scene.ts';

export type Scene = NonNullable<(typeof livingRoom)['names']>;

export type LivingRoomMove = MoveOrFamily<Scene, Report>;
export const { bring, each, find, mom, setParts, pemma } = roomFunctions<Scene, Report>();
export { hidden, shown } from '../../game/scene.ts';

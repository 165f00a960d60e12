/** The functions for moves and scripts, typed to accept only what the garden has. */
import { roomFunctions, type MoveOrFamily } from '../../game/words.ts';
import type { Report } from './reports.ts';
import type { garden } from './scene.ts';

export type Scene = NonNullable<(typeof garden)['names']>;

export type GardenMove = MoveOrFamily<Scene, Report>;
export const { bring, each, find, mom, setParts, pemma } = roomFunctions<Scene, Report>();
export { hidden, shown } from '../../game/scene.ts';

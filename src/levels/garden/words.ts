/** The words for moves and scripts, typed to accept only what the garden has. */
import { words, type Told } from '../../game/words.ts';
import type { Report } from './reports.ts';
import type { garden } from './scene.ts';

export type Scene = NonNullable<(typeof garden)['names']>;

export type GardenMove = Told<Scene, Report>;
export const { bring, each, find, mom, now, pemma } = words<Scene, Report>();
export { hidden, shown } from '../../game/scene.ts';

/** The words for moves and scripts, typed to accept only what the living room has. */
import { words, type Told } from '../../game/words.ts';
import type { Report } from './reports.ts';
import type { livingRoom } from './scene.ts';

export type Scene = NonNullable<(typeof livingRoom)['names']>;

export type LivingRoomMove = Told<Scene, Report>;
export const { bring, each, find, mom, now, pemma } = words<Scene, Report>();
export { hidden, shown } from '../../game/scene.ts';

/** The words for moves and scripts, typed to accept only what the kitchen has. */
import { words, type Told } from '../../game/words.ts';
import type { Report } from './reports.ts';
import type { kitchen } from './scene.ts';

export type Scene = NonNullable<(typeof kitchen)['names']>;
/** No bubble shows the fridge: Mom looks at it, and the hand points. */
type Sought = 'm_fridge' | 'm_fridge1';

export type KitchenMove = Told<Scene, Report, Sought>;
export const { bring, each, find, mom, now, pemma } = words<Scene, Report, Sought>();
export { hidden, shown } from '../../game/scene.ts';

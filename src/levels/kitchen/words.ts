/** The functions for moves and scripts, typed to accept only what the kitchen has. */
import { roomFunctions, type MoveOrFamily } from '../../game/words.ts';
import type { Report } from './reports.ts';
import type { kitchen } from './scene.ts';

export type Scene = NonNullable<(typeof kitchen)['names']>;
/** Mom's bubble has no picture of the fridge: she looks at it, and the hand points. */
type WishWithoutBubble = 'm_fridge' | 'm_fridge1';

export type KitchenMove = MoveOrFamily<Scene, Report, WishWithoutBubble>;
export const { bring, each, find, mom, setParts, pemma } = roomFunctions<Scene, Report, WishWithoutBubble>();
export { hidden, shown } from '../../game/scene.ts';

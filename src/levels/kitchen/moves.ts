/** All moves of the kitchen, in the order in which they are played. */
import { catMoves } from './moves-cat.ts';
import { cookingMoves } from './moves-cooking.ts';
import { dishMoves } from './moves-dishes.ts';
import { iceCreamMoves } from './moves-ice-cream.ts';
import type { KitchenMove } from './words.ts';

export const moves: readonly KitchenMove[] = [...cookingMoves, ...dishMoves, ...catMoves, ...iceCreamMoves];

/** All moves of the bedroom, in the order in which they are played. */
import { laundryMoves } from './moves-laundry.ts';
import { newDressMoves } from './moves-new-dress.ts';
import { tableMoves } from './moves-table.ts';
import { toyMoves } from './moves-toys.ts';
import { wardrobeMoves } from './moves-wardrobe.ts';
import type { BedroomMove } from './words.ts';

export const moves: readonly BedroomMove[] = [...newDressMoves, ...toyMoves, ...laundryMoves, ...tableMoves, ...wardrobeMoves];

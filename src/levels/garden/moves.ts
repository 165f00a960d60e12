/**
 * All moves of the garden, in the order in which they are played. Mom and Pemma want things at the same time. At some points one
 * waits for the other:
 *
 * - After the first garment, Mom waits until Pemma has toys to wash.
 * - Mom rakes until Pemma's ball has knocked over the smoothie, and wipes the table until Pemma has come to the leaves.
 * - Pemma carries the leaves while Mom is in the house. Mom comes out when everything hangs on the rack.
 */
import { ballMoves } from './moves-ball.ts';
import { hangingMoves } from './moves-hanging.ts';
import { laundryMoves } from './moves-laundry.ts';
import { leavesMoves } from './moves-leaves.ts';
import { tableMoves } from './moves-table.ts';
import type { GardenMove } from './words.ts';

export const moves: readonly GardenMove[] = [...laundryMoves, ...ballMoves, ...tableMoves, ...leavesMoves, ...hangingMoves];

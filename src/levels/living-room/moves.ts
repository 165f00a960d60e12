/**
 * All that can be done in the living room, in the order in which a child does it. At first Mom and Pemma want things side by side,
 * and a child helps whom she likes: both have juice, then Mom vacuums until Pemma has her rabbit to play with. While Mom is out with
 * the laundry, Pemma tidies up.
 */
import { cleaningMoves } from './moves-cleaning.ts';
import { juiceMoves } from './moves-juice.ts';
import { photoMoves } from './moves-photo.ts';
import { tidyingMoves } from './moves-tidying.ts';
import type { LivingRoomMove } from './words.ts';

export const moves: readonly LivingRoomMove[] = [...juiceMoves, ...cleaningMoves, ...tidyingMoves, ...photoMoves];

/**
 * All moves of the living room, in the order in which they are played. At first Mom and Pemma want things at the same time, and
 * the player chooses whom to help: both have juice, then Mom vacuums until Pemma has her toy rabbit. While Mom is out with the
 * laundry, Pemma tidies up.
 */
import { cleaningMoves } from './moves-cleaning.ts';
import { juiceMoves } from './moves-juice.ts';
import { photoMoves } from './moves-photo.ts';
import { tidyingMoves } from './moves-tidying.ts';
import type { LivingRoomMove } from './words.ts';

export const moves: readonly LivingRoomMove[] = [...juiceMoves, ...cleaningMoves, ...tidyingMoves, ...photoMoves];

/** What the hand points at in the living room. */
import { pointingHand } from '../../props/pointers.ts';

export const handPlace = { x: 914.3, y: 83.1, scale: 1.5 } as const;

export const hand = pointingHand('handCursor_level3', handPlace, [
  [['empty'], 899, 64, -54, 'mirrored'],

  // Where to put somebody down
  [['drop_mom2'], 545, 180, -178],
  [['drop_baby3'], 555, 385, 148],
  [['drop_baby4'], 118, 243, 148],
  [['drop_baby5'], 180, 215, 148],
  [['drop_baby6'], 184, 350, 148],
  [['drop_baby7'], 450, 225, 148],

  [['door'], 51, 180, 148],
  [['door2'], 51, 252, 148],
  [['drop_mom3'], 600, 206, 148],
  [['baby5'], 185, 248, 148],
  [['drop_mom1'], 540, 195, 148],
  [['glassH'], 440, 292, 148],
  [['glassM'], 517, 288, 148],
]);

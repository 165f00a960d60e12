/** What the hand points at in the bedroom. */
import { pointingHand } from '../../props/pointers.ts';

/**
 * The same object goes into pointingHand below, so code that imports it stays in step with the
 * clip.
 */
export const handPlace = { x: 881.2, y: 147.2, scale: 1.5 } as const;

/**
 * The names tie in with the `hand` field of the moves: dirty clothes 4 and 5 ask for 'dirty4' and
 * 'dirty5', while 1 to 3 leave the field undefined and have no row. Rename a row only together
 * with its move. Rows with null have no name to ask for.
 */
export const hand = pointingHand('handCursor_level2', handPlace, [
  [['empty'], 898, 129, -54, 'mirrored'],
  [['drop_rabbit2'], 366, 226, -95, 'mirrored'],
  [['drop_mom2'], 400, 170, -60, 'mirrored'],
  [['r_curtain'], 611, 254, 2, 'mirrored'],
  [['curtain'], 413, 105, 151, 'mirrored'],
  [['baby1'], 690, 214, 2, 'mirrored'],
  [['drop_baby2'], 498, 336, -1],
  [['drop_mom1'], 280, 293, -128, 'mirrored'],
  [['drop_mom3'], 307, 240, 126],
  [['drop_baby3'], 493, 231, 139],
  [['paper1'], 522, 316, 162],
  [['h_pencil'], 532, 309, 149],
  [['door1'], 142, 104, 157],
  [['drop_baby4'], 218, 283, 148],
  [['door2'], 89, 182, -176, 'mirrored'],
  [['baby4'], 220, 270, -40],
  [['candy'], 610, 162, 167],
  [['drop_baby5'], 711, 347, -168, 'mirrored'],
  [['drop_baby6'], 173, 310, 138],
  [['drop_baby1'], 667, 225, 164, 'mirrored'],
  [['dust'], 150, 300, -39],
  [['drop_baby7'], 740, 179, -78, 'mirrored'],
  [['cake'], 342, 224, -36],
  [['pillow'], 80, 320, -90, 'mirrored'],
  [['drop_mom5'], 430, 285, -30, 'mirrored'],
  [['dirty4'], 464, 169, 163, 'mirrored'],
  [['dirty5'], 499, 167, -120],
  [[null], 578, 307, -98, 'mirrored'],
  // Pemma by the laundry, while the curtain is carried to her
  [[null], 686, 152, 150],
]);

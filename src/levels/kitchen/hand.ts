/** What the hand points at in the kitchen. Where several things lie close together, the hand stays where it is. */
import { pointingHand } from '../../props/pointers.ts';

export const handPlace = { x: 857.5, y: 76.1, scale: 1.5 } as const;

export const hand = pointingHand('handCursor_level1', handPlace, [
  [['empty'], 874, 58, -54, 'mirrored'],

  // The dishes, from the basin to the racks
  [['m_dish1', 'm_dishB1', 'm_dishB2', 'm_cupB', 'm_spoonB', 'h_milk'], 604, 240, -100, 'mirrored'],
  [['drop_baby2'], 294, 242, -91, 'mirrored'],
  [['h_dish1', 'h_dish2'], 601, 210, 115],
  [['h_cup'], 585, 221, 115],
  [['h_spoon'], 596, 204, 115],
  [['h_cup1'], 466, 166, -100, 'mirrored'],
  [['h_spoon1'], 420, 134, -100, 'mirrored'],
  [['m_dish2', 'h_dish3'], 522, 122, -100, 'mirrored'],

  // Cupboards, people and furniture
  [['cookie'], 475, 104, -169, 'mirrored'],
  [['door1'], 481, 105, 23, 'mirrored'],
  [['door2'], 476, 107, 178, 'mirrored'],
  [['door3'], 727, 113, 23, 'mirrored'],
  [['mom1'], 535, 262, -178],
  [['drop_baby3'], 402, 263, -66, 'mirrored'],
  [['h_chair'], 147, 261, 66],
  [['fridge'], 227, 184, 148],
  [['m_iceC'], 243, 192, -93, 'mirrored'],

  // Where to put somebody or something down
  [['drop_mom2'], 150, 190, 167],
  [['drop_mom3'], 237, 330, 148],
  [['drop_baby5'], 285, 143, -93, 'mirrored'],
  [['drop_baby6'], 210, 130, -93, 'mirrored'],
  [['drop_baby4'], 545, 397, 135],
  [['drop_baby1'], 113, 326, -153, 'mirrored'],
  [['drop_milk'], 511, 358, -54, 'mirrored'],
  [['fridge_close'], 490, 261, 28, 'mirrored'],
  [['toy_spoon'], 188, 399, -93, 'mirrored'],
  [['drop_mom1'], 498, 262, -123, 'mirrored'],
  [['give_baby2'], 329, 267, 178],
  [['salad'], 205, 241, 125],
  [['apple'], 254, 234, 131],
  [['drop_toy'], 314, 215, 96, 'mirrored'],
  [['drop_iceC'], 198, 338, -95, 'mirrored'],
  [['give_spoonB'], 148, 320, 155],
  [['give_spoonM'], 259, 268, -172, 'mirrored'],
  [['scrub_hand'], 677, 312, 119],
]);

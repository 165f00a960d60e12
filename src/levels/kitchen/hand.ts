/** What the hand points at in the kitchen. It comes from the side where it hides least. */
import { pointingHand } from '../../props/pointers.ts';

/**
 * Gives the pointing hand a resting place and a table of targets. Each row holds the names it
 * serves, then x, y and the turn in degrees, and `mirrored` where the hand comes from the other
 * side. `pointingHand` gets both, along with the name of the clip.
 */
export const handPlace = { x: 857.5, y: 76.1, scale: 1.5 } as const;

/**
 * Names that share a row share one spot, as the three dishes in the basin do. The names of the
 * pieces are also those in `dishes`, such as `m_cupB` and `h_spoon`, so a piece renamed there
 * needs the new name here too. No name stands in two rows, so each has one place.
 */
export const hand = pointingHand('handCursor_level1', handPlace, [
  [['empty'], 874, 58, -54, 'mirrored'],

  // The dishes, from the basin to the racks
  [['m_dish1', 'm_dishB1', 'm_dishB2'], 603, 293, -82],
  [['m_cupB'], 630, 290, -82],
  [['m_spoonB'], 613, 284, -82],
  [['h_milk'], 604, 240, -100, 'mirrored'],
  [['drop_baby2'], 297, 252, -91, 'mirrored'],
  [['h_dish1'], 597, 231, 172],
  [['h_dish2'], 589, 229, 172],
  [['h_cup'], 588, 237, 172],
  [['h_spoon'], 599, 214, 172],
  [['h_cup1'], 466, 166, -100, 'mirrored'],
  [['h_spoon1'], 420, 134, -100, 'mirrored'],
  [['m_dish2', 'h_dish3'], 522, 122, -100, 'mirrored'],

  // Cupboards, people and furniture
  [['cookie'], 484, 99, -169, 'mirrored'],
  [['door1'], 481, 105, 23, 'mirrored'],
  [['door2'], 480, 92, 178, 'mirrored'],
  [['door3'], 727, 113, 23, 'mirrored'],
  [['mom1'], 522, 290, -178],
  [['drop_baby3'], 402, 263, -66, 'mirrored'],
  [['h_chair'], 147, 261, 66],
  [['fridge'], 227, 184, 148],
  [['m_iceC'], 242, 203, -82],

  // Where to put somebody or something down
  [['drop_mom2'], 150, 190, 167],
  [['drop_mom3'], 237, 330, 148],
  [['drop_baby5'], 285, 143, -93, 'mirrored'],
  [['drop_baby6'], 210, 130, -93, 'mirrored'],
  [['drop_baby4'], 545, 397, 135],
  [['drop_baby1'], 113, 326, -153, 'mirrored'],
  [['drop_milk'], 511, 358, -54, 'mirrored'],
  [['fridge_close'], 490, 261, 28, 'mirrored'],
  [['toy_spoon'], 219, 418, -70],
  [['drop_mom1'], 514, 296, -123, 'mirrored'],
  [['give_baby2'], 306, 272, 178],
  [['salad'], 205, 241, 125],
  [['apple'], 254, 234, 131],
  [['drop_toy'], 303, 202, 96, 'mirrored'],
  [['drop_iceC'], 204, 367, -95, 'mirrored'],
  [['give_spoonB'], 119, 345, 155],
  [['give_spoonM'], 300, 300, -172, 'mirrored'],
  [['scrub_hand'], 672, 319, 119],
]);

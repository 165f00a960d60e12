/** The hand that shows what to touch next. The rules send it to a label, and read the label to know what it points at. */
import { untouchable, all, stop } from '../../game/scripts.ts';
import { tappingPointer } from '../../props/pointers.ts';
import { symbol, type Place } from '../../stage/index.ts';

/** One frame a label, in this order. Where several things lie close together, the hand stays where it is. */
const targets: readonly (readonly [labels: readonly string[], x: number, y: number, turn: number, mirrored?: 'mirrored'])[] = [
  [['empty'], 21.5, -17.1, -54, 'mirrored'],

  // The dishes, from the basin to the racks
  [['m_dish1', 'm_dishB1', 'm_dishB2', 'm_cupB', 'm_spoonB', 'h_milk'], -165.9, 98.3, -100, 'mirrored'],
  [['drop_baby2'], -370.6, 100.3, -91, 'mirrored'],
  [['h_dish1', 'h_dish2'], -171.4, 78.1, 115],
  [['h_cup'], -182, 85, 115],
  [['h_spoon'], -174.5, 74, 115],
  [['h_cup1'], -257.9, 48.9, -100, 'mirrored'],
  [['h_spoon1'], -288.5, 27.5, -100, 'mirrored'],
  [['m_dish2', 'h_dish3'], -220.5, 19.5, -100, 'mirrored'],

  // Cupboards, people and furniture
  [['cookie'], -264.2, 11.3, -169, 'mirrored'],
  [['door1'], -243.8, 28.2, 23, 'mirrored'],
  [['door2'], -264.4, 16, 178, 'mirrored'],
  [['door3'], -79.8, 33.5, 23, 'mirrored'],
  [['mom1'], -204.8, 118.8, -178],
  [['drop_baby3'], -294.6, 117.6, -66, 'mirrored'],
  [['h_chair'], -482.9, 116.3, 66],
  [['fridge'], -414.4, 61.9, 148],
  [['m_iceC'], -404.9, 67, -93, 'mirrored'],

  // Where to put somebody or something down
  [['drop_mom2'], -463, 68.2, 167],
  [['drop_mom3'], -407.7, 159.6, 148],
  [['drop_baby5'], -376.9, 34.2, -93, 'mirrored'],
  [['drop_baby6'], -426.9, 25.6, -93, 'mirrored'],
  [['drop_baby4'], -204.9, 202.9, 135],
  [['drop_baby1'], -503.1, 157.4, -153, 'mirrored'],
  [['drop_milk'], -220.9, 182.9, -54, 'mirrored'],
  [['fridge_close'], -238.2, 132.9, 28, 'mirrored'],
  [['toy_spoon'], -441.4, 204.9, -93, 'mirrored'],
  [['drop_mom1'], -241, 112.2, -123, 'mirrored'],
  [['give_baby2'], -342.4, 121.6, 178],
  [['salad'], -433.5, 98.5, 125],
  [['apple'], -399.3, 94.4, 131],
  [['drop_toy'], -368.5, 102.4, 96, 'mirrored'],
  [['drop_iceC'], -435.3, 164.2, -95, 'mirrored'],
  [['give_spoonB'], -465.9, 153.2, 155],
  [['give_spoonM'], -408.1, 121.1, -172, 'mirrored'],
  [['scrub_hand'], -119.7, 145.5, 119],
];

const labels = targets.flatMap(([names]) => names);

/** It taps on and on, wherever it is sent. */
const pointer = tappingPointer.at({ scale: [0.63, 0.634] });
for (const [[first], x, y, turn, mirrored] of targets) {
  const place: Place = { x, y, skew: [turn, mirrored ? turn + 180 : turn] };
  pointer.cut(labels.indexOf(first!), place);
}

export const hand = symbol('handCursor_level1', {
  frames: labels.length,
  labels: Object.fromEntries(labels.map((label, frame) => [label, frame])),
  layers: [pointer],
  scripts: { 0: all(stop, untouchable) },
});

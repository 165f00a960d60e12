/** The fridge: frame 0 closed, frame 1 open. What stands in it is there on both, behind the door. */
import { picture } from '../../art/words.ts';
import { stopAsOne } from '../../game/scripts.ts';
import { touchArea } from '../../props/unseen.ts';
import { frames, symbol } from '../../stage/index.ts';
import { appleBasket, iceCream, saladBowl } from './props.ts';
import { fridgeMilk } from './cutouts.ts';

// As they stand on its shelves: smaller than outside

const fridgeIceCream = symbol('Symbol85', {
  layers: [touchArea(-4, -8, 56, 60), iceCream.named('iceC1').at({ x: 24.3, y: 22, scale: 0.921, reg: [0.2, 0.1] })],
});
const fridgeSalad = symbol('Symbol86', { layers: [saladBowl.named('salad1').at({ x: 23.3, y: 16, scale: 0.426 }).brought()] });
const fridgeApples = symbol('Symbol87', { layers: [appleBasket.named('apple2').at({ x: 25, y: 21.4, scale: 0.648 })] });

export const fridge = symbol('friz', {
  frames: 2,
  layers: [
    frames({
      0: picture('kitchen/fridge-door-closed').at({ x: -58.5, y: -125.6, scale: [0.592, 0.597] }),
      1: picture('kitchen/fridge-door-open').at({ x: 66.1, y: -122.5, scale: [0.601, 0.613] }),
    }),
    fridgeApples.named('apple2').at({ x: 27.7, y: 12.2, reg: [23.9, 21.6] }),
    fridgeSalad.named('salad1').at({ x: -24.7, y: 15.4, reg: [24.7, 16.4] }),
    fridgeIceCream.named('iceC').at({ x: 27.6, y: -36.2, reg: [24.2, 21.9] }),
    fridgeMilk.named('milk').at({ x: -26.4, y: -38.4, reg: [16.7, 25.3] }),
    picture('kitchen/fridge-inside').at({ x: -66.5, y: -139.5, scale: 0.69 }),
  ],
  // Closing the door also makes what is in it untouchable again
  scripts: { 0: stopAsOne },
});

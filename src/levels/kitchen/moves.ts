/** All that can be done in the kitchen, in the order in which a child does it. */
import { later } from '../../game/later.ts';
import { start } from '../../game/sounds.ts';
import { catMoves } from './moves-cat.ts';
import { dishMoves, randomHintU } from './moves-dishes.ts';
import { iceCreamMoves } from './moves-ice-cream.ts';
import { bring, hidden, mom, now, shown, type KitchenMove } from './words.ts';

export const moves: readonly KitchenMove[] = [
  // Pemma plays at cooking, and Mom comes in
  {
    key: 'h_spoonH',
    hand: 'toy_spoon',
    take: 'spoonH',
    as: 'DspoonH',
    to: 'baby1',
    then() {
      now({ baby1: 'cook', gas: hidden, cylinder: hidden, pot: hidden, table: hidden });
      later(20, () => {
        now({ mom4: [shown, 'come_in'] });
        start('appear');
      });
    },
    answers: {
      momCameIn() {
        now({ mom4: 'normal', hintM: { x: 175, y: 100 } });
        mom.wants('m_mom11');
      },
    },
  },
  bring(mom, 'mom1', {
    key: 'm_mom11',
    take: 'mom4',
    pose: 'normal',
    bubble: { x: 414, y: 81, scaleX: 1 },
    then: randomHintU,
  }),
  ...dishMoves,
  ...catMoves,
  ...iceCreamMoves,
];

/** Pemma plays at cooking, and Mom comes in to wash up. */
import { later } from '../../game/later.ts';
import { startEffect } from '../../game/sounds.ts';
import { randomHintU } from './moves-dishes.ts';
import { bring, hidden, mom, setParts, shown, type KitchenMove } from './words.ts';

/**
 * Bringing the toy spoon to Pemma sets her cooking and clears away the stove things, and after a
 * delay of 20 Mom appears as `mom4`. Her `momCameIn` answer makes her wish for `m_mom11`, whose
 * move to `mom1` ends in `randomHintU`, which draws her first dish.
 */
export const cookingMoves: readonly KitchenMove[] = [
  {
    key: 'h_spoonH',
    hand: 'toy_spoon',
    take: 'spoonH',
    as: 'DspoonH',
    to: 'baby1',
    then() {
      setParts({ baby1: 'cook', gas: hidden, cylinder: hidden, pot: hidden, table: hidden });
      later(20, () => {
        setParts({ mom4: [shown, 'come_in'] });
        startEffect('appear');
      });
    },
    answers: {
      momCameIn() {
        setParts({ mom4: 'normal', hintM: { x: 175, y: 100 } });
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
];

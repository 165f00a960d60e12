/** Mom cleans the room. She vacuums until Pemma plays quietly, and takes the laundry out. */
import { later } from '../../game/later.ts';
import { startEffect } from '../../game/sounds.ts';
import { handPlace } from './hand.ts';
import { bring, hidden, mom, pemma, setParts, type LivingRoomMove } from './words.ts';

export const cleaningMoves: readonly LivingRoomMove[] = [
  bring(mom, 'mom2', {
    key: 'm_mom1',
    take: 'mom1',
    pose: 'normal',
    bubble: { x: 665, y: 95 },
    then: () => mom.wants('m_cleaner'),
  }),
  { key: 'h_toy', take: 'soft3', as: 'Dsoft3', to: 'baby1', then: () => setParts({ baby1: 'play_toy' }) },
  {
    key: 'm_cleaner',
    take: 'cleaner',
    as: 'Dcleaner',
    to: 'mom2',
    then() {
      setParts({ mom2: 'cleaner1', hintM: { x: 415, y: 40 } });
      startEffect('vcleaner', -1);
    },
    answers: {
      // From now on she stands behind Pemma's chair
      cleanerDone() {
        setParts({ mom2: 'normal1' });
        mom.wants('m_basket');
      },
    },
  },
  {
    key: 'm_basket',
    take: 'basketD',
    as: 'DbasketD',
    to: 'mom2',
    then() {
      setParts({ mom2: 'normal_basket' });
      later(20, () => setParts({ mom2: 'stop_playing' }));
    },
    answers: {
      stopPlaying() {
        setParts({ mom2: 'normal_basket' });
        mom.wants('m_door');
      },
    },
  },
  bring(mom, 'mom2', {
    key: 'm_door',
    // Mom stands behind Pemma's chair. The hand has no label for that, so the label of another place is moved over
    hand: ['drop_mom2', { x: handPlace.x - 231, y: handPlace.y - 23 }],
    take: 'mom2',
    leaving: { mom2: hidden, Dmom: 1, hand: { x: handPlace.x, y: handPlace.y } },
    pose: 'normal_basket1',
    bubble: {},
    then() {
      setParts({ baby1: 'normal' });
      later(20, () => setParts({ mom2: 'go_out' }));
      pemma.wants('h_baby3');
    },
    answers: { momGoneBasket: () => setParts({ mom2: hidden }) },
  }),
];

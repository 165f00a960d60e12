/** It is hot. Mom switches on the air conditioner, and both would like some juice. */
import { hidden, mom, pemma, setParts, shown, type LivingRoomMove } from './words.ts';

export const juiceMoves: readonly LivingRoomMove[] = [
  {
    key: 'm_remote',
    take: 'remote',
    as: 'Dremote',
    to: 'mom1',
    then: () => setParts({ mom1: 'ac_on' }),
    answers: {
      acDone() {
        // Pemma's bubble opens on this side of her, because Mom will soon walk up and down on the other
        setParts({ mom1: 'normal', baby1: 'normal', hintH: { x: 150, y: 115, scaleX: -1 } });
        mom.wants('m_jug');
        pemma.wants('h_jug');
      },
    },
  },

  // The jug serves one at a time. Mom gets it first, because her move comes first in this list
  {
    key: 'm_jug',
    touch: 'jug',
    then: () => setParts({ jug: hidden, glass2: 'drop', mom1: 'normal' }),
    answers: {
      glass2Filled() {
        setParts({ glass2: 'juice glass', Dglass2: 1, jug: [shown, 1], mom1: 'normal' });
        mom.wants('m_glass');
      },
    },
  },
  {
    key: 'h_jug',
    touch: 'jug',
    then: () => setParts({ jug: hidden, glass1: 'drop', baby1: 'normal' }),
    answers: {
      glass1Filled() {
        setParts({ glass1: 'juice glass', Dglass1: 1, jug: [shown, 1], baby1: 'normal' });
        pemma.wants('h_glass');
      },
    },
  },

  {
    key: 'm_glass',
    take: 'glass2',
    as: 'Dglass2',
    to: 'mom1',
    then: () => setParts({ mom1: 'drink_juice' }),
    answers: {
      juiceDoneM() {
        setParts({ mom1: 'normal' });
        mom.wants('m_mom1');
      },
    },
  },
  {
    key: 'h_glass',
    take: 'glass1',
    as: 'Dglass1',
    to: 'baby1',
    then: () => setParts({ baby1: 'drink_juice' }),
    answers: {
      juiceDoneH() {
        setParts({ baby1: 'normal' });
        pemma.wants('h_toy');
      },
    },
  },
];

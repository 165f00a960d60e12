/** It is hot. Mom switches on the air conditioner, and both would like some juice. */
import { hidden, mom, now, pemma, shown, type LivingRoomMove } from './words.ts';

/** The jug serves one at a time, and Mom first: her move is told first. */
const glasses = [
  { key: 'm_jug', glass: 'glass2', drinker: 'mom1', wantsIt: () => mom.wants('m_glass') },
  { key: 'h_jug', glass: 'glass1', drinker: 'baby1', wantsIt: () => pemma.wants('h_glass') },
] as const;

export const juiceMoves: readonly LivingRoomMove[] = [
  {
    key: 'm_remote',
    take: 'remote',
    as: 'Dremote',
    to: 'mom1',
    then: () => now({ mom1: 'ac_on' }),
    answers: {
      acDone() {
        // On the other side of Pemma, Mom will soon walk up and down
        now({ mom1: 'normal', baby1: 'normal', hintH: { x: 150, y: 115, scaleX: -1 } });
        mom.wants('m_jug');
        pemma.wants('h_jug');
      },
    },
  },
  {
    family: glasses.map(({ key, glass, drinker }) => ({
      key,
      touch: 'jug',
      then: () => now({ jug: hidden, [glass]: 'drop', [drinker]: 'normal' }),
    })),
    answers: Object.fromEntries(
      glasses.map(({ glass, drinker, wantsIt }) => [
        `${glass}Filled`,
        () => {
          now({ [glass]: 'juice glass', [`D${glass}`]: 1, jug: [shown, 1], [drinker]: 'normal' });
          wantsIt();
        },
      ]),
    ),
  },
  {
    key: 'm_glass',
    take: 'glass2',
    as: 'Dglass2',
    to: 'mom1',
    then: () => now({ mom1: 'drink_juice' }),
    answers: {
      juiceDoneM() {
        now({ mom1: 'normal' });
        mom.wants('m_mom1');
      },
    },
  },
  {
    key: 'h_glass',
    take: 'glass1',
    as: 'Dglass1',
    to: 'baby1',
    then: () => now({ baby1: 'drink_juice' }),
    answers: {
      juiceDoneH() {
        now({ baby1: 'normal' });
        pemma.wants('h_toy');
      },
    },
  },
];

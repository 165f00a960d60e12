/** Mom cleans the table, while Pemma thinks of how to make her happy again. Then Mom takes the rest of the smoothie inside. */
import { startEffect } from '../../game/sounds.ts';
import { bring, hidden, mom, pemma, setParts, shown, type GardenMove } from './words.ts';

/**
 * Mom's chain is cloth, cleaner, wiping, smoothie and door. From the wiping on, Pemma has a chain
 * of her own beside it, and the two join again when Mom is in the house.
 */
export const tableMoves: readonly GardenMove[] = [
  bring(mom, 'mom2', {
    key: 'mom2_m',
    hand: 'mom1',
    take: 'mom1',
    pose: 'normal',
    bubble: { x: 530, y: 137.75, scaleX: -1 },
    then: () => mom.wants('cloth_m'),
  }),
  {
    key: 'cloth_m',
    take: 'cloth',
    as: 'Dcloth',
    to: 'mom2',
    then() {
      setParts({ mom2: 'normal_cloth' });
      mom.wants('cleaner_m');
    },
  },
  {
    key: 'cleaner_m',
    take: 'cleaner',
    as: 'Dcleaner',
    to: 'mom2',
    then: () => setParts({ mom2: 'spray_cleaner' }),
    answers: {
      // Her clip shows the table
      cleanerDone() {
        // Starts both at once: Mom wipes, and Pemma thinks. Their reports, tableCleaned and
        // pemma1thinkDone, can come in either order, as each touches only its own person's clip
        // and wish.
        setParts({ mom2: 'clean_table', juiceM: 3, table: hidden, milk: hidden, baby1: 'think' });
        pemma.thinksOf('convince');
      },
      pemma1thinkDone() {
        setParts({ baby1: 'normal', hintH: 0 });
        pemma.wants('baby3_h');
      },
      tableCleaned() {
        // Mom's clip was showing the table, so the scene has to take it back as she stops wiping.
        setParts({ mom2: 'normal', table: shown, DjuiceM: 1 });
        mom.wants('smoothie_m');
      },
    },
  },
  bring(pemma, 'baby3', { key: 'baby3_h', take: 'baby1', pose: 'normal', bubble: { x: 690, y: 155.25, scaleX: 1 } }),
  {
    key: 'smoothie_m',
    take: 'juiceM',
    as: 'DjuiceM',
    to: 'mom2',
    then() {
      setParts({ mom2: 'normal_smoothie' });
      mom.wants('momD_m');
    },
  },
  bring(mom, 'mom2', {
    key: 'momD_m',
    take: 'mom2',
    leaving: { mom2: hidden, Dmom: 1 },
    over: 'hitMomD',
    handThen: 'drop_momD',
    pose: 'go_in_smoothie',
    bubble: { x: 503.35, y: 97.75, scaleX: 1 },
    then() {
      startEffect('appear');
    },
    answers: {
      // Pemma has had no wish since she came to baby3, whose move has no `then`. This report gives
      // her the next one, so the leaves cannot begin while Mom is still outside.
      inHouseWidSmoothie() {
        setParts({ mom2: hidden, baby3: 'normal' });
        pemma.wants('leaves1_h');
      },
    },
  }),
];

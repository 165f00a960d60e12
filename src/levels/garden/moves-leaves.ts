/** Pemma puts the leaves into the basket, twice, because the rabbit tips it over. Then she goes on the swing. */
import { later } from '../../game/later.ts';
import { startEffect, stopSounds } from '../../game/sounds.ts';
import { bring, hidden, pemma, setParts, shown, type GardenMove } from './words.ts';

/**
 * Reports are answered wherever a move lists them, not just in the move that is being played. So
 * the second load of leaves needs no answers of its own and uses those of the first.
 */
export const leavesMoves: readonly GardenMove[] = [
  {
    key: 'leaves1_h',
    hand: 'leaves1',
    take: 'leaves1',
    as: 'Dleaves',
    to: 'baby3',
    // The rabbit comes in while she is still dropping the leaves. Its arrival, and not the dropped
    // leaves, carries the story on.
    then: () => setParts({ baby3: 'drop_leaves', rabbit: [shown, 'cum_in'], Dleaves: 1 }),
    answers: {
      leavesDropped() {
        setParts({ baby3: 'normal' });
        // Both loads end in this report. With the wish 'leaves1_h' nothing more happens here,
        // because the rabbit takes over. With 'leaves2_h' the basket is full for good, and she
        // takes it to the dustbin.
        if (pemma.wish === 'leaves2_h') pemma.wants('baby4_h');
      },
      rabbitCame: () => setParts({ rabbit: 'dance', baby3: 'scold_rabbit' }),
      scoldRabbit() {
        setParts({ baby3: 'normal' });
        pemma.wants('rabbit_h');
      },
    },
  },
  {
    key: 'rabbit_h',
    take: 'rabbit',
    as: 'Drabbit',
    to: 'baby3',
    // Her clip shows the leaves and the basket
    then: () => setParts({ baby3: 'put_rabbit_down', leaves2: hidden, leaves_basket: hidden }),
    answers: {
      putRabbit() {
        // Gives back the leaves and the basket that her clip was showing, and a second rabbit part
        // runs off.
        setParts({ baby3: 'normal', leaves2: shown, leaves_basket: shown, rabbit1: [shown, 'get_out'] });
        pemma.wants('leaves2_h');
      },
    },
  },
  {
    key: 'leaves2_h',
    hand: 'leaves2',
    take: 'leaves2',
    as: 'Dleaves',
    to: 'baby3',
    // The same clip as for the first load, but without a rabbit.
    then: () => setParts({ baby3: 'drop_leaves' }),
  },

  // Into the dustbin
  bring(pemma, 'baby4', {
    key: 'baby4_h',
    take: 'baby3',
    pose: 'normal',
    bubble: { x: 550, y: 163, scaleX: -1 },
    then: () => pemma.wants('dustbin_h'),
  }),
  {
    key: 'dustbin_h',
    touch: 'dustbin',
    // The dustbin is touched and not carried, so nothing has to be dropped before the next wish.
    then() {
      setParts({ dustbin: 1, baby4: 'normal' });
      startEffect('dustbin');
      pemma.wants('basketL_h');
    },
  },
  {
    key: 'basketL_h',
    take: 'leaves_basket',
    as: 'Dleaves_basket',
    to: 'baby4',
    // The scene's dustbin is hidden while her clip plays, and dustbinDone brings it back at 0.
    then: () => setParts({ baby4: 'drop_leaves', dustbin: hidden }),
    answers: {
      dustbinDone() {
        setParts({ baby4: 'normal', dustbin: [shown, 0] });
        pemma.wants('baby8_h');
      },
    },
  },

  bring(pemma, 'swing', {
    key: 'baby8_h',
    take: 'baby4',
    over: 'hitBaby8',
    handThen: 'drop_baby8',
    pose: 'swing',
    bubble: { x: 408, y: 80, scaleX: -1 },
    // No report ends the swinging. After 60 she remembers her toys, the sound of the swing is
    // stopped, and the end of her talk leads to the rack.
    then() {
      later(60, () => {
        setParts({ swing: 'i_forgot' });
        stopSounds('swingSND');
      });
    },
    answers: {
      swingTalkDone() {
        setParts({ swing: 'normal' });
        pemma.wants('baby6_h');
      },
    },
  }),
];

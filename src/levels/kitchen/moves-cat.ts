/** Pemma has a cookie and the cat spills the milk. Pemma clears up. */
import { later } from '../../game/later.ts';
import { stopSounds } from '../../game/sounds.ts';
import { bring, hidden, mom, pemma, setParts, shown, type KitchenMove } from './words.ts';

/**
 * The moves form a chain by their keys: each one, in its then or in an answer, asks for the next,
 * from h_cookie to h_broom, and the last passes on to Mom with m_mom13. A renamed key must change
 * in both places.
 */
export const catMoves: readonly KitchenMove[] = [
  {
    key: 'h_door2',
    hand: 'door2',
    touch: 'door2',
    then() {
      setParts({ door2: 1, baby2: 'normal_apron' });
      pemma.wantsWithoutBubble('h_cookie', 30);
    },
  },
  {
    key: 'h_cookie',
    hand: 'cookie',
    take: 'cookie1',
    as: 'Dcookie1',
    leaving: { cookie1: 1 },
    handThen: 'give_baby2',
    to: 'baby2',
    // No new wish is made here. The cat's answers carry the story on, and the next wish comes only
    // in scoldKitty.
    then: () => setParts({ baby2: 'cookie', cat: [shown, 'jump_in'] }),
    answers: {
      catCame() {
        setParts({ cat: 'normal' });
        later(20, () => setParts({ cat: 'drink', milkC2: hidden }));
      },
      // The bowl, hidden while the cat drinks, must be back by now, because h_milk takes it next.
      catMilkDone() {
        setParts({ cat: 'look', milkC2: [shown, 1], milk_floor: shown, cookie1: 0, baby2: 'kitty' });
        stopSounds('eatSND');
      },
      scoldKitty() {
        setParts({ cat: 'jump_out', baby2: 'normal_apron' });
        pemma.wants('h_milk');
      },
    },
  },

  // The bowl
  {
    key: 'h_milk',
    take: 'milkC2',
    as: 'DmilkC1',
    handThen: 'give_baby2',
    to: 'baby2',
    then() {
      setParts({ baby2: 'normal_milk' });
      pemma.wants('h_baby4');
    },
  },
  bring(pemma, 'baby4', {
    key: 'h_baby4',
    take: 'baby2',
    // With the bowl in her hands
    leaving: { baby2: hidden, Dbaby: 2 },
    pose: 'drop_milk',
    bubble: { x: 380, y: 175, scaleX: -1 },
    answers: {
      // Mom's wiping clip draws its own table and dust, so the scene's are hidden in the same
      // step. Both delays count from here: Pemma looks at the banana from 20 to 70, then wishes
      // for it.
      milkBowlDropped() {
        setParts({ baby4: 'normal', mom3: 'clean_table', table: hidden, dirt: hidden, 'basin.milkC2': shown });
        later(20, () => setParts({ baby4: 'look_banana' }));
        later(70, () => {
          setParts({ baby4: 'normal' });
          pemma.wants('h_banana');
        });
      },
    },
  }),

  // The banana peel
  {
    key: 'h_banana',
    take: 'banana',
    as: 'Dbanana',
    to: 'baby4',
    then: () => setParts({ baby4: 'dustbin', dustbin: hidden }),
    answers: {
      bananaDropped() {
        setParts({ baby4: 'normal', dustbin: shown });
        pemma.wants('h_baby33');
      },
    },
  },

  // The milk on the floor. Mom wipes the table until Pemma is there; Pemma sweeps until there is ice cream
  bring(pemma, 'baby3', {
    key: 'h_baby33',
    take: 'baby4',
    leaving: { baby4: hidden, Dbaby: 1 },
    pose: 'normal',
    bubble: { x: 529.95, y: 126, scaleX: 1 },
    then: () => pemma.wants('h_broom'),
  }),
  {
    key: 'h_broom',
    take: 'broom',
    as: 'Dbroom',
    to: 'baby3',
    // The wiping clip goes, and its table with it, so the scene's table returns. The dust stays
    // hidden, being wiped away.
    then() {
      setParts({
        baby3: 'broom',
        milk_floor: hidden,
        mom3: 'normal1',
        table: shown,
        clothM: shown,
        hintM: { x: 345, y: 60, scaleX: -1 },
      });
      mom.wants('m_mom13');
    },
  },
];

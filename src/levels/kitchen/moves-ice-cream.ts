/** Mom fills the fridge and finds ice cream in it. There are two spoons. */
import { momClipPlace, pemmaClipPlace, spotInScene } from '../../cast/standpoint.ts';
import { later } from '../../game/later.ts';
import { laugh } from '../../game/people.ts';
import { putBack } from '../../game/put-back.ts';
import { stopSounds } from '../../game/sounds.ts';
import { ease, relativeTo, type Place } from '../../stage/index.ts';
import { iceCreamPlace, momAtTablePlace, pemmaAtStovePlace } from './places.ts';
import { bring, find, hidden, mom, pemma, setParts, shown, type KitchenMove } from './words.ts';

/**
 * Leads Mom from filling the fridge to sharing ice cream with Pemma, as a chain of moves whose
 * `then` steps and answers set the parts and name the next wish. Where Mom has to look for
 * something, the wish comes without a bubble and she grows restless after 20. Once both are at the
 * table, answers carry the play on: `letsEnjoy`, `pemmaAteIceC` and `momAteIceC` each open the
 * next step. The last of them names no wish; it sends both spoons back into the cup and ends in
 * laughter.
 */
function momLooksFor(key: Parameters<typeof mom.wantsWithoutBubble>[0]): void {
  mom.wantsWithoutBubble(key, 20);
  later(20, () => mom.growsRestless());
}

/** Each spoon goes back into the cup out of the hand that held it, and turns over on its way: its bowl comes first. */
function putSpoonsBack(): void {
  // The spoons lie inside `iceC1`, so a hand's place has to be turned into the cup's own
  // coordinates before a spoon can start from it. Only x and y are converted; scale and turn are
  // taken as given.
  const from = (hand: Place, scale: number, turn: number): Place => {
    const { x, y } = relativeTo(iceCreamPlace, hand);
    return { x, y, scale, turn };
  };
  const inPemmaHand = spotInScene(pemmaAtStovePlace, pemmaClipPlace, { x: -51, y: 88 });
  const inMomHand = spotInScene(momAtTablePlace, momClipPlace, { x: 87, y: 26 });
  putBack(find('iceC1.spoonH'), from(inPemmaHand, 0.56, 51), ease.quadInOut);
  putBack(find('iceC1.spoonM'), from(inMomHand, 0.62, 140), ease.quadInOut);
}

/**
 * Each key but `m_mom13` is wished for by an earlier move in this list, so renaming one means
 * changing the wish for it as well.
 */
export const iceCreamMoves: readonly KitchenMove[] = [
  bring(mom, 'mom2', {
    key: 'm_mom13',
    take: 'mom3',
    pose: 'normal',
    bubble: { x: 275, y: 160, scaleX: -1, scaleY: -1 },
    then: () => momLooksFor('m_fridge'),
  }),
  {
    key: 'm_fridge',
    hand: 'fridge',
    touch: 'fridge',
    then() {
      // Salad and apple are still outside, so their copies in the fridge are hidden as it opens.
      // `m_salad` and `m_apple` show them one at a time as each is put in.
      setParts({ fridge: 1, 'fridge.salad1': hidden, 'fridge.apple2': hidden, mom2: 'normal' });
      mom.wants('m_salad');
    },
  },
  {
    key: 'm_salad',
    take: 'salad',
    as: 'Dsalad',
    handThen: 'salad',
    to: 'hitSalad',
    then() {
      setParts({ 'fridge.salad1': shown, mom2: 'normal' });
      mom.wants('m_apple');
    },
  },
  {
    key: 'm_apple',
    take: 'apple1',
    as: 'Dapple1',
    handThen: 'apple',
    to: 'hitApple',
    then() {
      setParts({ 'fridge.apple2': shown, fridge: 0, mom2: 'normal' });
      mom.wants('m_toy');
    },
  },
  {
    key: 'm_toy',
    // The mixer goes along with them
    take: ['pot', 'gas', 'cylinder'],
    as: 'Dpot',
    leaving: { pot: hidden, gas: hidden, cylinder: hidden, mixer: hidden },
    handThen: 'drop_toy',
    to: 'hitToy',
    then() {
      setParts({ gas1: shown, mom2: 'normal' });
      momLooksFor('m_fridge1');
    },
  },
  {
    key: 'm_fridge1',
    hand: 'fridge',
    touch: 'fridge',
    then() {
      // The food is left showing this time, because it was put in before the fridge was closed at
      // the end of `m_apple`.
      setParts({ fridge: 1, mom2: 'normal' });
      momLooksFor('m_iceC');
    },
  },
  {
    key: 'm_iceC',
    hand: 'm_iceC',
    take: 'fridge.iceC',
    as: 'DiceC',
    handThen: 'drop_iceC',
    to: 'hitIceC',
    then() {
      setParts({ iceC1: shown, fridge: 0, mom2: 'normal' });
      mom.wants('m_mom14');
    },
  },

  // Everybody to the table
  bring(mom, 'mom3', {
    key: 'm_mom14',
    take: 'mom2',
    pose: 'normal',
    bubble: { x: 156, y: 98, scaleX: 1, scaleY: 1 },
    then() {
      // Pemma may still be sweeping: she puts the broom back
      setParts({ baby3: 'normal', broom: shown });
      pemma.wants('h_baby8');
    },
  }),
  bring(pemma, 'baby1', {
    key: 'h_baby8',
    take: 'baby3',
    pose: 'normal_apron',
    bubble: { x: 250, y: 280, scaleX: 1, scaleY: -1 },
    // No next wish is named here. Pemma asks for help after 20, and the player gets a new task
    // only when `letsEnjoy` makes Mom wish for `m_iceSpoon`.
    then: () => later(20, () => setParts({ baby1: 'need_help' })),
    answers: {
      needHelpMom() {
        setParts({ baby1: 'normal_apron', mom3: 'enjoy' });
        pemma.stopsWishing();
      },
      letsEnjoy() {
        setParts({ baby1: 'normal_apron', mom3: 'normal' });
        pemma.stopsWishing();
        mom.wants('m_iceSpoon');
      },
    },
  }),

  // A spoonful for Pemma, fed by Mom, and one for Mom, fed by Pemma. These clips show both of them
  {
    key: 'm_iceSpoon',
    take: 'iceC1',
    as: 'DiceC1',
    leaving: { iceC1: 1 },
    handThen: 'give_spoonM',
    to: 'mom3',
    then() {
      // Mom's clip draws Pemma too, so without hiding `baby1` she would be seen twice.
      // `pemmaAteIceC` shows her again and sets her pose in the same step.
      setParts({ baby1: hidden, mom3: 'feed_pemma' });
      stopSounds('watchSND');
      pemma.stopsWishing();
    },
    answers: {
      pemmaAteIceC() {
        setParts({ mom3: 'normal_spoon', baby1: [shown, 'normal_apron'] });
        pemma.wants('h_iceSpoon');
      },
    },
  },
  {
    key: 'h_iceSpoon',
    take: 'iceC1',
    as: 'DiceC1',
    leaving: { iceC1: 2 },
    handThen: 'give_spoonB',
    to: 'baby1',
    // She stays visible here, as she takes the spoonful in her own clip. She is hidden at
    // `pemmaTookIceC`, when Mom's clip takes over for both.
    then: () => setParts({ baby1: 'take_iceC' }),
    answers: {
      pemmaTookIceC: () => setParts({ baby1: hidden, mom3: 'eat_iceC' }),
      momAteIceC() {
        setParts({ mom3: 'normal_spoon', baby1: [shown, 'normal_spoon'] });
        later(20, () => {
          // The two spoonfuls left the cup at 1 and then 2. It goes back to 0 before the spoons
          // inside it are looked up and moved.
          setParts({ iceC1: 0, baby1: 'end_laugh', mom3: 'laugh' });
          putSpoonsBack();
          laugh();
        });
      },
    },
  },
];

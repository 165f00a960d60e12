/** Pemma tidies up: the toys, the flowers, the books, the shoes. Then the fish is hungry, and Mom comes back. */
import { takeRandom } from '../../game/chance.ts';
import { later } from '../../game/later.ts';
import { startEffect, stopSounds } from '../../game/sounds.ts';
import { tidying } from './memory.ts';
import { report } from './reports.ts';
import { bring, each, hidden, mom, pemma, setParts, shown, type LivingRoomMove } from './words.ts';

/**
 * The `place` name does several jobs: soft11 makes the key h_soft11, names the part basketS.soft11
 * and is the label that Pemma's clip goes to. `as const` keeps the names literal, so the keys
 * built from them have exact types.
 */
const toys = [
  { place: 'soft11', thing: 'soft1', carried: 'Dsoft1' },
  { place: 'soft21', thing: 'soft2', carried: 'Dsoft2' },
  { place: 'soft31', thing: 'soft3', carried: 'Dsoft3' },
] as const;
const flowers = ['h_flower1', 'h_flower2', 'h_flower3'] as const;

/** The next toy on the floor. When all are in the basket she looks at the table. */
function randomHintSoft(): void {
  // A falsy result means that no toy is left, and leads on to the table. A toy that is drawn goes
  // into wishedToy, because her clip and showSoftToy read it there later to know which one is
  // being dropped.
  const toy = takeRandom(tidying.randomArray1);
  if (toy) {
    tidying.wishedToy = toy;
    setParts({ baby3: 'normal' });
    return pemma.wants(`h_${toy}`);
  }
  setParts({ baby3: 'look_table' });
  // No wish is set on this path. The report is answered by dirtyTable in the toys' move below,
  // which then asks for the first flower.
  later(50, () => report('dirtyTable'));
}

export const tidyingMoves: readonly LivingRoomMove[] = [
  bring(pemma, 'baby3', {
    key: 'h_baby3',
    take: 'baby1',
    pose: 'normal',
    bubble: { x: 680, y: 190, scaleX: 1 },
    then: randomHintSoft,
  }),
  {
    family: toys.map(({ place, thing, carried }) => ({
      key: `h_${place}` as const,
      take: thing,
      as: carried,
      to: 'baby3',
      // Her clip shows the basket meanwhile
      then: () => setParts({ basketS: hidden, baby3: 'drop_toy' }),
    })),
    answers: {
      // Frame 12 of her clip sends this report and straight after it copies the room's toys into
      // the clip's own basket. The toy has to be shown in the room's hidden basket by then, or
      // hers would lack it.
      showSoftToy: () => setParts(each([`basketS.${tidying.wishedToy}`], shown)),
      softToyDropped() {
        setParts({ basketS: shown });
        randomHintSoft();
      },
      dirtyTable() {
        setParts({ baby3: 'normal' });
        stopSounds('talkSND');
        pemma.wants('h_flower1');
      },
    },
  },
  {
    // Any flower will do
    family: flowers.map((key) => ({
      key,
      take: ['flower1', 'flower2', 'flower4'],
      as: 'Dflower',
      to: 'baby3',
      then: () => setParts({ baby3: 'drop_flower' }),
    })),
    answers: {
      flowerDone() {
        setParts({ baby3: 'normal' });
        // The wish must still be the flower just put away: h_flower1 has index 0, so index 1 gives
        // h_flower2, while after h_flower3 index 3 is undefined and the books follow. A wish
        // outside the list would give -1 + 1 = 0 and start again with h_flower1.
        pemma.wants(flowers[flowers.findIndex((key) => key === pemma.wish) + 1] ?? 'h_book');
      },
    },
  },

  // The books
  {
    key: 'h_book',
    take: 'book12',
    as: 'Dbook12',
    early: true,
    leaving: { book12: hidden, book2: hidden },
    to: 'baby3',
    then() {
      setParts({ baby3: 'normal_book' });
      pemma.wants('h_baby4');
    },
  },
  bring(pemma, 'baby4', {
    key: 'h_baby4',
    take: 'baby3',
    leaving: { baby3: hidden, Dbaby: 1 },
    pose: 'normal_book',
    bubble: { x: 230, y: 100 },
    then: () => pemma.wants('h_door'),
  }),
  {
    key: 'h_door',
    hand: 'door',
    touch: 'door',
    then() {
      setParts({ door: 1, baby4: 'normal_book' });
      startEffect('doorOpen');
      pemma.wants('h_book1');
    },
  },
  {
    key: 'h_book1',
    hand: 'drop_baby4',
    touch: 'baby4',
    then: () => setParts({ baby4: 'place_magazine' }),
    answers: {
      bookDone() {
        // The report comes on frame 19 of the clip, and frame 9 has already shown both books in
        // the cupboard, so the door closes on books that are in place.
        setParts({ door: 0, baby4: 'mom_gonna_shout' });
        startEffect('doorClose');
      },
      momGonnaShout() {
        setParts({ baby4: 'normal' });
        pemma.wants('h_baby5');
      },
    },
  },

  // The shoes. The fish jumps, and Mom comes back
  bring(pemma, 'baby5', {
    key: 'h_baby5',
    take: 'baby4',
    leaving: { baby4: hidden, Dbaby: 0 },
    pose: 'normal',
    bubble: { x: 300, y: 80 },
    then: () => pemma.wants('h_shoe1'),
  }),
  {
    key: 'h_shoe1',
    take: 'shoe1',
    as: 'Dshoe1',
    to: 'baby5',
    then: () => setParts({ baby5: 'place_shoe1', fish: 'jump' }),
    answers: {
      shoeDone() {
        setParts({ baby5: 'normal' });
        later(50, () => {
          setParts({ baby5: 'think', mom2: [shown, 'come_in'] });
          startEffect('appear');
        });
      },
      momCameBack() {
        setParts({ mom2: hidden, mom3: [shown, 'normal'], hintM: { x: 540, y: 173.05, scaleX: -1 } });
        mom.wants('m_duster');
      },
      pemma5ThinkDone() {
        setParts({ baby5: 'normal' });
        stopSounds('talkSND');
      },
    },
  },
  {
    key: 'm_duster',
    take: 'duster',
    as: 'Dduster',
    leaving: { duster: 1 },
    to: 'mom3',
    then() {
      // momCameBack wishes for the duster without waiting for pemma5ThinkDone, so Pemma may still
      // be thinking when Mom gets it. That is why this move, too, ends her pose and stops talkSND.
      setParts({ mom3: 'clean_tv', baby5: 'normal' });
      stopSounds('talkSND');
      pemma.wants('h_baby6');
    },
  },

  // The fish
  bring(pemma, 'baby6', {
    key: 'h_baby6',
    hand: 'baby5',
    take: 'baby5',
    pose: 'normal',
    bubble: { x: 310, y: 170 },
    then: () => pemma.wants('h_food'),
  }),
  {
    key: 'h_food',
    take: 'food',
    as: 'Dfood',
    leaving: { food: 1 },
    to: 'baby6',
    // Her clip shows the bowl while she feeds the fish
    then() {
      // photo1 does not return after this: the photo falls within the clip, and foodDone shows
      // photo2 instead.
      setParts({ fish: ['normal', hidden], photo1: hidden, baby6: 'fish_food' });
      stopSounds('fishJumpSND');
    },
    answers: {
      foodDone: () => setParts({ fish: [shown, 'normal'], photo2: shown, baby6: 'disappear_food' }),
      foodGone() {
        setParts({ baby6: 'look_photo' });
        later(72, () => {
          setParts({ baby6: 'normal' });
          pemma.wants('h_photo');
        });
      },
    },
  },
];

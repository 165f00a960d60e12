/**
 * Answers to the kitchen's clips that no move starts: Pemma sets the chair and hangs up the spoon while Mom puts the dishes
 * away, the cat asks for milk, Mom comes with the ice cream as a surprise.
 */
import { takeRandom } from '../../../game/chance.ts';
import { memory } from '../../../game/memory.ts';
import type { Answers } from '../../../game/reports.ts';
import { state } from '../../../game/state.ts';
import type { Report } from '../reports.ts';
import { find, hidden, mom, pemma, setParts, shown } from '../words.ts';

/** What is still to be done: the wish that takes Pemma to it, and her wish if she already stands there. */
type Chore = readonly [wish: Wish, figure?: 'baby2' | 'baby3', wishThere?: Wish];
type Wish = Parameters<typeof pemma.wants>[0];

const remainingChores = memory(() => ({
  /** Mom's plates are among them. */
  dropArray: [
    'm_dish2',
    ['h_baby2', 'baby2', 'h_door1'],
    ['h_baby31', 'baby3', 'h_spoon1'],
    ['h_baby32', 'baby3', 'h_dish3'],
    ['h_baby4'],
    ['h_baby5'],
  ] as ('m_dish2' | Chore)[],
}));

function randomHintDrop(): void {
  const chore = takeRandom(remainingChores.dropArray) ?? ['h_baby6'];
  if (chore === 'm_dish2') return mom.wants(chore);
  const [wish, figure, wishThere] = chore;
  pemma.wants(figure && find(figure).visible ? wishThere! : wish);
}

export const unplayedAnswers: Answers<Report> = {
  chairSet() {
    setParts({ baby5: 'normal', chair: [shown, 1] });
    randomHintDrop();
  },
  pemmaHangedSpoon() {
    setParts({ baby3: 'normal', door3: 0 });
    randomHintDrop();
  },
  momPlacedDish() {
    setParts({ mom1: 'start_wash', tap: 2, scrub: hidden, door3: 0 });
    randomHintDrop();
  },
  momTookDish() {
    setParts({ mom1: 'normal_dish', 'mom1.m15.dish': 1, baby3: [shown, 'normal'] });
    mom.wants('m_door3');
  },
  cupPlaced() {
    setParts({ door1: 0, mom1: 'normal', tap: 1, baby2: 'normal_apron', hintM: { x: 409.7, y: 203.05, scaleY: -1 } });
    mom.wants('m_door2');
  },
  placedSalad() {
    setParts({ baby6: 'normal_apron' });
    pemma.wants('h_fridge1');
  },
  giveUtensils: () => setParts({ mom1: 'start_wash', milk_floor: hidden, baby3: 'ok' }),
  pemmaSaidOk() {
    if (find('baby1').visible) setParts({ baby1: 'normal', gas: shown, cylinder: shown, pot: shown, table: shown });
    else if (find('baby3').visible) setParts({ baby3: 'normal', broom: shown });
    pemma.wants(pemma.wish);
  },
  waitKitty() {
    setParts({ cat: 'normal', baby2: 'normal_apron', hintM: { x: 245.4, y: 302.25 } });
    mom.wants('c_milk');
    state.isWaitingC = false;
    state.responseTimeC = 0;
  },
  momSurprise: () => setParts({ mom3: 'normal_iceC', globe2: shown, table: shown }),
  watMom: () => setParts({ mom3: 'drop_iceC', baby1: 'normal_apron' }),
  iceCDropped() {
    setParts({ mom3: 'normal', baby1: 'normal_apron' });
    mom.wants('m_iceSpoon');
  },
};

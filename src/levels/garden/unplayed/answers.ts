/**
 * Answers to the garden's clips that no move starts: Pemma offers to help at the table, sets her chair right, asks Mom what to
 * wash, gives her the pin, and both have a milkshake.
 */
import { takeRandom } from '../../../game/chance.ts';
import { memory } from '../../../game/memory.ts';
import { stopSounds } from '../../../game/sounds.ts';
import type { Answers } from '../../../game/reports.ts';
import { state } from '../../../game/state.ts';
import type { Report } from '../reports.ts';
import { find, mom, pemma, setParts, shown } from '../words.ts';

const remainingWishes = memory(() => ({
  /** Pemma may still want to go to her ball, and Mom to the swing. After that Pemma wants her bat, once. */
  randomArray: ['baby1_h', 'mom5_m'] as ('baby1_h' | 'mom5_m')[],
  batArray: ['bat_h'] as 'bat_h'[],
}));

function randomHint(): void {
  const next = takeRandom(remainingWishes.randomArray) ?? remainingWishes.batArray.pop();
  if (next === 'mom5_m') {
    setParts({ mom4: 'normal' });
    return mom.wants(next);
  }
  if (next) setParts(next === 'baby1_h' ? { baby7: 'normal' } : { baby1: 'normal' });
  pemma.wants(next ?? (find('baby6').visible ? 'baby7_h' : 'baby7_h4'));
}

export const unplayedAnswers: Answers<Report> = {
  mayIHelp: () => setParts({ baby1: 'look_mom', mom2: 'sure_baby' }),
  sureBaby: () => setParts({ baby1: 'yes_mom', mom2: 'normal' }),
  yesMom1() {
    setParts({ baby1: 'normal', mom2: 'normal' });
    pemma.wants('baby2_h');
  },
  chairSet() {
    setParts({ baby2: 'normal', chairH: [shown, 1] });
    randomHint();
  },
  watMom: () => setParts({ mom1: 'wash_toy', baby4: 'normal' }),
  washToy: () => setParts({ mom1: 'normal', baby4: 'ok' }),
  okMom() {
    setParts({ mom1: 'normal', baby4: 'normal' });
    randomHint();
  },
  dontPlay: () => setParts({ mom3: 'take_pin', baby6: 'give_pin' }),
  pinGave: () => setParts({ baby6: 'normal' }),
  pinDropped() {
    setParts({ mom3: 'normal' });
    mom.wants(mom.wish);
  },
  greatWork() {
    setParts({ mom4: 'normal', baby6: 'normal' });
    mom.wants('mom6_m');
  },
  letsRest: () => setParts({ mom4: 'normal', baby7: 'yes_mom' }),
  pemma7SaidYes() {
    setParts({ mom4: 'laugh', baby7: 'end_laugh' });
    stopSounds('laughSND');
    state.isHappy = true;
  },
  milkShakeDone() {
    setParts({ mom4: 'normal', baby7: 'normal', juiceM: [shown, 1], juiceH: [shown, 1], DjuiceM: 1, DjuiceH: 1 });
    stopSounds('drinkSND');
  },
};

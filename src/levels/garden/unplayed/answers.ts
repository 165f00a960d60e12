/**
 * Answers to the garden's clips that no move starts: Pemma offers to help at the table, sets her chair right, asks Mom what to
 * wash, gives her the pin, and both have a milkshake.
 */
import { takeAny } from '../../../game/chance.ts';
import { memory } from '../../../game/memory.ts';
import { hush } from '../../../game/sounds.ts';
import type { Answers } from '../../../game/reports.ts';
import { state } from '../../../game/state.ts';
import type { Report } from '../reports.ts';
import { find, mom, now, pemma, shown } from '../words.ts';

const left = memory(() => ({
  /** Pemma may still want to go to her ball, and Mom to the swing. After that Pemma wants her bat, once. */
  randomArray: ['baby1_h', 'mom5_m'] as ('baby1_h' | 'mom5_m')[],
  batArray: ['bat_h'] as 'bat_h'[],
}));

function randomHint(): void {
  const next = takeAny(left.randomArray) ?? left.batArray.pop();
  if (next === 'mom5_m') {
    now({ mom4: 'normal' });
    return mom.wants(next);
  }
  if (next) now(next === 'baby1_h' ? { baby7: 'normal' } : { baby1: 'normal' });
  pemma.wants(next ?? (find('baby6').visible ? 'baby7_h' : 'baby7_h4'));
}

export const unplayed: Answers<Report> = {
  mayIHelp: () => now({ baby1: 'look_mom', mom2: 'sure_baby' }),
  sureBaby: () => now({ baby1: 'yes_mom', mom2: 'normal' }),
  yesMom1() {
    now({ baby1: 'normal', mom2: 'normal' });
    pemma.wants('baby2_h');
  },
  chairSet() {
    now({ baby2: 'normal', chairH: [shown, 1] });
    randomHint();
  },
  watMom: () => now({ mom1: 'wash_toy', baby4: 'normal' }),
  washToy: () => now({ mom1: 'normal', baby4: 'ok' }),
  okMom() {
    now({ mom1: 'normal', baby4: 'normal' });
    randomHint();
  },
  dontPlay: () => now({ mom3: 'take_pin', baby6: 'give_pin' }),
  pinGave: () => now({ baby6: 'normal' }),
  pinDropped() {
    now({ mom3: 'normal' });
    mom.wants(mom.wish);
  },
  greatWork() {
    now({ mom4: 'normal', baby6: 'normal' });
    mom.wants('mom6_m');
  },
  letsRest: () => now({ mom4: 'normal', baby7: 'yes_mom' }),
  pemma7SaidYes() {
    now({ mom4: 'laugh', baby7: 'end_laugh' });
    hush('laughSND');
    state.isHappy = true;
  },
  milkShakeDone() {
    now({ mom4: 'normal', baby7: 'normal', juiceM: [shown, 1], juiceH: [shown, 1], DjuiceM: 1, DjuiceH: 1 });
    hush('drinkSND');
  },
};

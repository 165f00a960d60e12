/**
 * Answers to the bedroom's clips that no move starts: Pemma sorts clean clothes that Mom folds, everybody dances to the music
 * box, Mom comes back with cake.
 */
import { takeAny } from '../../../game/chance.ts';
import { later } from '../../../game/later.ts';
import { memory } from '../../../game/memory.ts';
import { laugh } from '../../../game/people.ts';
import type { Answers } from '../../../game/reports.ts';
import { start } from '../../../game/sounds.ts';
import type { Clip } from '../../../stage/index.ts';
import { randomHintSoft } from '../moves-toys.ts';
import type { Report } from '../reports.ts';
import { find, mom, now, pemma, shown } from '../words.ts';

type Cloth = `cloth${1 | 2 | 3 | 4 | 5 | 6}1`;

const clean = memory(() => ({
  /** First to be sorted, then to be folded. */
  cleanArray: ['cloth11', 'cloth21', 'cloth31', 'cloth41', 'cloth51', 'cloth61'] as Cloth[],
  inHand: 'cloth11' as Cloth,
}));

function randomHintClean(): void {
  now({ baby2: 'normal' });
  const cloth = takeAny(clean.cleanArray);
  if (cloth) {
    clean.inHand = cloth;
    return pemma.wants(`h_${cloth}`);
  }
  clean.cleanArray = ['cloth31', 'cloth11', 'cloth21', 'cloth41', 'cloth61', 'cloth51'];
  now({ mom1: 'normal' });
  mom.wants(`m_${clean.cleanArray[0]!}`);
}

/** Each basket takes three of the six: what it has no place for, it does not show. */
function showIn(...baskets: Clip[]): void {
  for (const basket of baskets) {
    const cloth = basket.child(clean.inHand);
    if (cloth) cloth.visible = true;
  }
}

export const unplayed: Answers<Report> = {
  // Clean clothes
  separateCloths() {
    now({ mom1: 'normal' });
    randomHintClean();
  },
  showCleanClothW: () => showIn(find('baby2.b1_1.basketW'), find('basketW')),
  showCleanClothC: () => showIn(find('baby2.b1_2.basketC'), find('basketC')),
  clothDroppedH() {
    now({ bed: shown, bed_sheet: shown, basketW: shown, basketC: shown });
    randomHintClean();
  },

  // Music
  letsDance() {
    now({ baby1: 'normal', mom1: 'normal' });
    mom.wants(mom.wish);
  },
  danceDone() {
    now({ baby1: 'normal', mom2: 'normal', rabbit1: 'normal' });
    mom.wants(mom.wish);
  },

  // Pemma offers her help, and the rabbit leaves them to it
  wannaHelp() {
    now({ baby1: 'normal' });
    later(20, () => now({ rabbit1: 'jump' }));
    later(70, () => now({ rabbit1: 'smell' }));
    later(111, () => now({ rabbit1: 'go_out' }));
    pemma.wants(pemma.wish);
  },
  thinkDone() {
    now({ baby4: 'normal' });
    randomHintSoft();
  },
  momSaidThanku() {
    now({ baby4: 'normal', mom3: 'normal' });
    mom.wants('m_candy');
  },

  // Cake
  greatJob() {
    now({ baby4: 'normal', mom4: 'normal_cake', hintM: { x: 277.3, y: 92.5, scaleX: -1 } });
    mom.wants('m_cake');
  },
  plateGone() {
    now({ mom4: 'normal' });
    if (find('baby4').label === 'eat_cake') mom.wants('m_mom4');
  },
  cakeDone() {
    now({ baby4: 'normal' });
    if (!find('mom5').visible) return;
    now({ hintH: { x: 265, y: 128.8 } });
    pemma.wants('h_baby8');
  },

  // On to the living room
  goodJob() {
    now({ baby6: 'hurray', mom2: 'normal' });
    start('hurray');
  },
  hurrayDone: () => now({ baby6: 'normal', mom2: 'living_room' }),
  gotoLivingRoom() {
    now({ baby6: 'end_laugh', mom2: 'laugh' });
    laugh();
  },
};

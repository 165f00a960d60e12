/**
 * Answers to the bedroom's clips that no move starts: Pemma sorts clean clothes that Mom folds, everybody dances to the music
 * box, Mom comes back with cake.
 */
import { takeRandom } from '../../../game/chance.ts';
import { later } from '../../../game/later.ts';
import { memory } from '../../../game/memory.ts';
import { laugh } from '../../../game/people.ts';
import type { Answers } from '../../../game/reports.ts';
import { startEffect } from '../../../game/sounds.ts';
import type { Clip } from '../../../stage/index.ts';
import { randomHintSoft } from '../moves-toys.ts';
import type { Report } from '../reports.ts';
import { find, mom, pemma, setParts, shown } from '../words.ts';

type Cloth = `cloth${1 | 2 | 3 | 4 | 5 | 6}1`;

const cleanClothes = memory(() => ({
  /** First to be sorted, then to be folded. */
  cleanArray: ['cloth11', 'cloth21', 'cloth31', 'cloth41', 'cloth51', 'cloth61'] as Cloth[],
  inHand: 'cloth11' as Cloth,
}));

function randomHintClean(): void {
  setParts({ baby2: 'normal' });
  const cloth = takeRandom(cleanClothes.cleanArray);
  if (cloth) {
    cleanClothes.inHand = cloth;
    return pemma.wants(`h_${cloth}`);
  }
  cleanClothes.cleanArray = ['cloth31', 'cloth11', 'cloth21', 'cloth41', 'cloth61', 'cloth51'];
  setParts({ mom1: 'normal' });
  mom.wants(`m_${cleanClothes.cleanArray[0]!}`);
}

/** Each basket takes three of the six: what it has no place for, it does not show. */
function showIn(...baskets: Clip[]): void {
  for (const basket of baskets) {
    const cloth = basket.child(cleanClothes.inHand);
    if (cloth) cloth.visible = true;
  }
}

export const unplayedAnswers: Answers<Report> = {
  // Clean clothes
  separateCloths() {
    setParts({ mom1: 'normal' });
    randomHintClean();
  },
  showCleanClothW: () => showIn(find('baby2.b1_1.basketW'), find('basketW')),
  showCleanClothC: () => showIn(find('baby2.b1_2.basketC'), find('basketC')),
  clothDroppedH() {
    setParts({ bed: shown, bed_sheet: shown, basketW: shown, basketC: shown });
    randomHintClean();
  },

  // Music
  letsDance() {
    setParts({ baby1: 'normal', mom1: 'normal' });
    mom.wants(mom.wish);
  },
  danceDone() {
    setParts({ baby1: 'normal', mom2: 'normal', rabbit1: 'normal' });
    mom.wants(mom.wish);
  },

  // Pemma offers her help, and the rabbit leaves them to it
  wannaHelp() {
    setParts({ baby1: 'normal' });
    later(20, () => setParts({ rabbit1: 'jump' }));
    later(70, () => setParts({ rabbit1: 'smell' }));
    later(111, () => setParts({ rabbit1: 'go_out' }));
    pemma.wants(pemma.wish);
  },
  thinkDone() {
    setParts({ baby4: 'normal' });
    randomHintSoft();
  },
  momSaidThanku() {
    setParts({ baby4: 'normal', mom3: 'normal' });
    mom.wants('m_candy');
  },

  // Cake
  greatJob() {
    setParts({ baby4: 'normal', mom4: 'normal_cake', hintM: { x: 277.3, y: 92.5, scaleX: -1 } });
    mom.wants('m_cake');
  },
  plateGone() {
    setParts({ mom4: 'normal' });
    if (find('baby4').label === 'eat_cake') mom.wants('m_mom4');
  },
  cakeDone() {
    setParts({ baby4: 'normal' });
    if (!find('mom5').visible) return;
    setParts({ hintH: { x: 265, y: 128.8 } });
    pemma.wants('h_baby8');
  },

  // On to the living room
  goodJob() {
    setParts({ baby6: 'hurray', mom2: 'normal' });
    startEffect('hurray');
  },
  hurrayDone: () => setParts({ baby6: 'normal', mom2: 'living_room' }),
  gotoLivingRoom() {
    setParts({ baby6: 'end_laugh', mom2: 'laugh' });
    laugh();
  },
};

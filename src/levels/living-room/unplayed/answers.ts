/**
 * Answers to the living room's clips that no move starts: Pemma gets up from her chair by herself and talks with Mom about what
 * is still to be done; on the sofa she finds herself in the photo.
 */
import type { Answers } from '../../../game/reports.ts';
import type { Report } from '../reports.ts';
import { hidden, mom, pemma, setParts } from '../words.ts';

export const unplayedAnswers: Answers<Report> = {
  gotEnergy: () => setParts({ mom1: 'put_dirty_toys', baby1: 'normal' }),
  putDirtyM: () => setParts({ mom1: 'normal', baby1: 'yes_mom' }),
  yesMom: () => setParts({ mom1: 'normal', baby1: 'get_up' }),
  gotUp() {
    setParts({ baby1: hidden, mom1: 'normal', hintH: { x: 395.2, y: 189.3 } });
    pemma.wants('h_baby3');
  },
  watzRemaining: () => setParts({ mom2: 'nothing', baby5: 'look_mom2' }),
  gonnaCleanTV: () => setParts({ mom2: 'normal', baby5: 'ok' }),
  pemma5SaidOk() {
    setParts({ mom2: 'normal', baby5: 'normal', hintM: { x: 660, y: 95 } });
    mom.wants('m_tv');
  },
  comeHere() {
    setParts({ mom3: 'normal', baby7: 'normal_photo' });
    pemma.wants('m_sofa');
  },
  itsMe: () => setParts({ mom1: 'keep_in_album', baby7: 'look_mom1' }),
  pemma7SaidOk: () => setParts({ mom1: 'take_photo', baby7: 'give_photo' }),
  goBackyard: () => setParts({ mom1: 'normal', baby7: 'ok_mom' }),
};

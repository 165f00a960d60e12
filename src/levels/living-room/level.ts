/** How the living room starts, and how its people wait. */
import type { Level } from '../../game/level.ts';
import { fretful, restless } from '../../game/patience.ts';
import { moves } from './moves.ts';
import { unplayedAnswers } from './unplayed/answers.ts';
import { mom, setParts, type Scene } from './words.ts';

export const livingRoomRules: Level<Scene> = {
  hiddenAtStart: [
    // Pemma sits on her chair, Mom on the sofa. Everybody else comes later
    ['baby3', 'baby4', 'baby5', 'baby6', 'baby7', 'mom2', 'mom3'],
    // Things that appear later, or never
    ['shoe11', 'shoe2', 'photo2', 'book11', 'book21', 'pot.Dflower1', 'pot.Dflower2', 'pot.Dflower4'],
    ['basketS.soft11', 'basketS.soft21', 'basketS.soft31'],
  ],
  setInitState: () => setParts({ baby1: 'normal', mom1: 'normal' }),
  decideFirstAction() {
    setParts({ mom1: 'normal', hintM: { x: 655 } });
    mom.wants('m_remote');
  },
  moves,
  answers: unplayedAnswers,
  waiting: {
    pemma: {
      // On her chair, too, she frets only while she wants something
      baby1: { ...restless(), tense: ['sob'], sob: ['tense'] },
      baby3: { ...restless(), ...fretful('_book') },
      baby4: { ...restless(), ...fretful('_book') },
      baby5: restless(),
      baby6: { ...restless(), ...fretful('_photo') },
      baby7: { ...restless(), ...fretful('_photo') },
    },
    mom: {
      mom1: { normal: ['tense'], normal_photo: ['tense_photo'] },
      mom2: { normal: ['tense'], normal1: ['tense1'] },
      mom3: { normal: ['tense'] },
    },
  },
};

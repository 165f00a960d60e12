/** How the garden starts, and how its people wait. */
import { later } from '../../game/later.ts';
import type { Level } from '../../game/level.ts';
import { fretful, restless, restlessWith } from '../../game/patience.ts';
import { partPaths } from '../../game/scene.ts';
import { untouchable } from '../../game/scripts.ts';
import { startEffect } from '../../game/sounds.ts';
import { dryingRack } from './drying-rack.ts';
import { moves } from './moves.ts';
import { unplayedAnswers } from './unplayed/answers.ts';
import { find, mom, pemma, setParts, type Scene } from './words.ts';

export const gardenRules: Level<Scene> = {
  hiddenAtStart: [
    // Pemma sits at the tubs, Mom stands at the drying rack. Everybody else comes later, or never
    ['baby1', 'baby2', 'baby3', 'baby4', 'baby6', 'baby7', 'mom1', 'mom2', 'mom4', 'rabbit', 'rabbit1'],
    // Things that appear later, or never
    ['leaves2', 'milk', 'ball3', 'juiceH'],
    // Neither washed nor hung up yet
    ['bucketD.soft12', 'bucketD.soft22', 'bucketD.soft42'],
    partPaths(dryingRack, 'rack'),
  ],
  setInitState() {
    setParts({ baby5: 'normal', mom3: 'normal', mom2: 'blank' });
    // What hangs on the rack lets touches through, to Mom and the leaves behind it
    untouchable(find('rack'));
  },
  decideFirstAction() {
    setParts({ mom3: 'normal', hintM: { x: 600, y: 110, scaleX: 1 } });
    startEffect('bird');
    mom.wants('dirty11_m');
    later(19, () => {
      setParts({ baby5: 'normal', hintH: { x: 175, y: 95.8, scaleX: -1 } });
      pemma.wants('softToy_h');
    });
  },
  moves,
  answers: unplayedAnswers,
  hintDelays: { M: 20 },
  waiting: {
    pemma: {
      baby1: { ...restless(), tense: ['sob'], ...restlessWith('bat') },
      baby2: restless(),
      baby3: restless(),
      baby4: restless(),
      baby5: restless(),
      baby6: restless(),
      baby7: restless(),
      swing: fretful(),
    },
    mom: {
      mom1: { normal: ['tense'] },
      mom2: { normal: ['tense'], normal_cloth: ['tense_cloth'], normal1: ['tense1'] },
      mom3: { normal: ['tense'] },
      mom4: { normal: ['tense'] },
    },
  },
};

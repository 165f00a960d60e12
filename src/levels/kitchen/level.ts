/** How the kitchen starts, and how its people wait. */
import type { Level } from '../../game/level.ts';
import { restless, restlessWith } from '../../game/patience.ts';
import { moves } from './moves.ts';
import { unplayedAnswers } from './unplayed/answers.ts';
import { pemma, setParts, type Scene } from './words.ts';

export const kitchenRules: Level<Scene> = {
  hiddenAtStart: [
    // Pemma stands at the table, by her toy stove. Everybody else comes later
    ['baby2', 'baby3', 'baby4', 'baby5', 'baby6', 'mom1', 'mom2', 'mom3', 'mom4', 'cat'],
    // Things that appear later, or never
    ['milkC1', 'milk_floor', 'globe2', 'iceC1', 'cookie2', 'cup1', 'cup2', 'gas1'],
    // Not yet washed, not yet dried
    ['basin.milkC2', 'basin.d2', 'wet_rack.spoon', 'wet_rack.c1', 'wet_rack.c2', 'wet_rack.d1'],
    ['dry_rack.d1', 'dry_rack.d2', 'dry_rack.spoon', 'dry_rack.c1'],
  ],
  setInitState: () => setParts({ baby1: 'normal', Dbaby: 1 }),
  decideFirstAction: () => pemma.wants('h_spoonH'),
  moves,
  answers: unplayedAnswers,
  waiting: {
    pemma: {
      baby1: { ...restless(), ...restless('_apron') },
      baby2: { ...restless('_apron'), ...restlessWith('cloth'), ...restlessWith('utensil'), ...restlessWith('milk') },
      baby3: restless(),
      baby4: restless(),
    },
    // `mom1` is missing: while she washes up, Mom never grows restless
    mom: {
      mom2: { normal: ['tense'] },
      mom3: { normal: ['tense'], normal1: ['tense1'] },
      mom4: { normal: ['tense'] },
    },
    cat: { cat: { normal: ['watch'], watch: ['normal'] } },
  },
};

/** How the bedroom starts, and how its people wait. */
import type { Level } from '../../game/level.ts';
import { fretful, restless } from '../../game/patience.ts';
import { partPaths } from '../../game/scene.ts';
import { laundryBasket } from '../../props/clothes-and-toys.ts';
import { moves } from './moves.ts';
import { rabbitHops } from './moves-laundry.ts';
import { unplayedAnswers } from './unplayed/answers.ts';
import { toyBasket } from './toys.ts';
import { mom, setParts, type Scene } from './words.ts';

export const bedroomRules: Level<Scene> = {
  hiddenAtStart: [
    // Pemma sits on her horse, Mom stands at the wardrobe. They come to all other places later, or never
    ['baby1', 'baby2', 'baby3', 'baby4', 'baby5', 'baby6', 'mom1', 'mom2', 'mom4', 'mom5', 'rabbit1', 'rabbit3'],
    // What the rabbit will throw down
    ['paper1', 'pencil1'],
    // What is put into the wardrobe and the baskets later. Pemma's clips have baskets of their own
    ['color1', 'white1', 'soft11', 'soft21', 'soft31', 'soft41', 'soft51'],
    partPaths(toyBasket, 'basketT', 'baby5.b1.basketT'),
    partPaths(laundryBasket, 'basketD', 'baby1.b1.basketD'),
    // Clean clothes that nobody wishes for in play
    ['cloth1', 'cloth2', 'cloth3', 'cloth4', 'cloth6', 'white', 'color'],
  ],
  setInitState() {
    setParts({ rocker: 'with_baby', mom3: 'normal', basketW: 1, basketC: 1 });
    rabbitHops();
  },
  decideFirstAction() {
    setParts({ hintM: { x: 395, y: 40 } });
    mom.wants('m_duster');
  },
  moves,
  answers: unplayedAnswers,
  waiting: {
    pemma: {
      'rocker.h11.baby7': fretful(),
      baby1: restless(),
      baby2: restless(),
      // She looks up from the papers only if she wants them
      baby3: { ...restless(), normal_look_paper: ['watch'] },
      baby4: restless(),
      baby5: restless(),
      baby6: restless(),
    },
    mom: {
      mom1: { normal: ['tense'] },
      mom2: { normal: ['tense'] },
      mom3: { normal: ['tense'] },
      mom4: { normal: ['tense'] },
      mom5: { normal: ['tense'] },
    },
  },
};

/** The kitchen as the play finds it, and how its people wait. */
import type { Level } from '../../game/level.ts';
import { restless, restlessWith } from '../../game/patience.ts';
import { pemma } from '../../game/people.ts';
import { state } from '../../game/state.ts';
import { moves } from './moves.ts';
import { unplayed } from './moves-unplayed.ts';
import { now, thing } from './words.ts';

/** Pemma stands at the table, by her toy stove. Everybody else comes later. */
const offStage = ['baby2', 'baby3', 'baby4', 'baby5', 'baby6', 'mom1', 'mom2', 'mom3', 'mom4', 'cat'] as const;
const putAway = ['milkC1', 'milk_floor', 'globe2', 'iceC1', 'cookie2', 'cup1', 'cup2', 'gas1'] as const;
const notYetWashed = ['basin.milkC2', 'basin.d2', 'wet_rack.spoon', 'wet_rack.c1', 'wet_rack.c2', 'wet_rack.d1'] as const;
const notYetDried = ['dry_rack.d1', 'dry_rack.d2', 'dry_rack.spoon', 'dry_rack.c1'] as const;

export const kitchenRules: Level = {
  setInitState() {
    for (const name of [...offStage, ...putAway, ...notYetWashed, ...notYetDried]) thing(name).visible = false;
    // Hidden figures play on: they would run through all they can do, and tell of it
    for (const name of offStage) thing(name).stop();
    now({ baby1: 'normal', Dbaby: 1 });
    state.momUArray = ['m_dishB1', 'm_cupB', 'm_spoonB'];
    state.dryArray = ['h_dish2'];
    state.dropArray = ['m_dish2', 'h_baby2', 'h_baby31', 'h_baby32', 'h_baby4', 'h_baby5'];
    state.posH1 = state.posM1 = true;
  },
  decideFirstAction: () => pemma.wants('h_spoonH'),
  moves,
  answers: unplayed,
  places: {
    H: {
      posH1: ['baby1', { ...restless(), ...restless('_apron') }],
      posH2: ['baby2', { ...restless('_apron'), ...restlessWith('cloth'), ...restlessWith('utensil'), ...restlessWith('milk') }],
      posH3: ['baby3', restless()],
      posH4: ['baby4', restless()],
    },
    M: {
      posM2: ['mom2', { normal: ['tense'] }],
      posM3: ['mom3', { normal: ['tense'], normal1: ['tense1'] }],
      posM4: ['mom4', { normal: ['tense'] }],
      // Washing up, she has all the time in the world
      posM1: ['mom1', {}],
    },
    C: { posC1: ['cat', { normal: ['watch'], watch: ['normal'] }] },
  },
};

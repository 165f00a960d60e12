/** The rabbit in the garden: it hops in and knocks the leaves over, and later it hops away. */
import { rabbitQuickHop } from '../../cast/rabbit/hop.ts';
import { rabbitLaughing2 } from '../../cast/rabbit/moods.ts';
import { hopOnItsWay, rabbitMoods, rabbitOnItsWay, rabbitRig } from '../../cast/rabbit/rigs.ts';
import { lasting, statesOf } from '../../cast/rig.ts';
import { all, silences, sounds, stop } from '../../game/scripts.ts';
import { role, symbol } from '../../stage/index.ts';
import { done } from './reports.ts';
import { now } from './words.ts';

const lands = silences('jumpSND');
const leaps = all(lands, sounds('jump'));

const hoppingIn = symbol('Mc_Rabbitin', {
  frames: 60,
  layers: [
    role({ 0: rabbitQuickHop.inStep(), 59: rabbitQuickHop.held(19) })
      .at({ ...hopOnItsWay, x: -1510, y: -41.6 })
      .rest(3)
      .to(16, { x: -721.8, y: 50.9 })
      .rest(22)
      .to(28, { x: -538.4, y: 11 })
      .to(35, { x: -299.6, y: 106.3, scale: 0.84 })
      .rest(41)
      .to(55, hopOnItsWay),
  ],
  scripts: {
    3: leaps,
    21: lands,
    22: leaps,
    40: lands,
    41: leaps,
    // The leaves are spilt
    57: () => now({ leaves_basket: 'fall' }),
    58: lands,
    59: all(lands, done('rabbitCame')),
  },
});

const hoppingAway = symbol('Mc_Rabbitjumpfrontcopy', {
  frames: 19,
  layers: [
    rabbitQuickHop.inStepOnce().at(hopOnItsWay).rest(3).to(8, { x: 135, y: -16.5 }).to(17, { x: 565.8, y: -19 }).on(0, 17),
  ],
  scripts: { 3: leaps, 18: all(stop, lands) },
});

export const gardenRabbit = rabbitRig('Mc_Rabbit4', {
  states: [
    ...statesOf(rabbitMoods, ['normal', 'tense', 'watch', 'laugh']),
    ['cum_in', hoppingIn.at(rabbitOnItsWay)],
    ...statesOf(rabbitMoods, ['dance']),
    ...lasting(9, 'get_out', hoppingAway.at(rabbitOnItsWay)),
    ...statesOf(rabbitMoods, ['smell']),
    ...lasting(4, 'jump', rabbitMoods.jump.at({})),
    [null, rabbitLaughing2],
  ],
  shadow: (shadow) => shadow.on(0, 3).on(5, 5).on(20),
});

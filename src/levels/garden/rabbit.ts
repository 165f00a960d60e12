/** The rabbit in the garden: it hops in and knocks the leaves over, and later it hops away. */
import { rabbitQuickHop } from '../../cast/rabbit/hop.ts';
import { rabbitLaughing2 } from '../../cast/rabbit/moods.ts';
import { hopOnItsWay, rabbitMoods, rabbitOnItsWay, rabbitRig } from '../../cast/rabbit/rigs.ts';
import { longState, statesOf } from '../../cast/rig.ts';
import { all, playingSound, stop, stoppingSounds } from '../../game/scripts.ts';
import { sequence, symbol } from '../../stage/index.ts';
import { done } from './reports.ts';
import { setParts } from './words.ts';

/**
 * Used by itself when a hop ends, and as the first half of `startJumpSound`.
 */
const stopJumpSound = stoppingSounds('jumpSND');
/**
 * The stop comes first, so a jump sound still running from the hop before is cut off and two never
 * overlap.
 */
const startJumpSound = all(stopJumpSound, playingSound('jump'));

/**
 * Three hops, starting at frames 3, 22 and 41, which are 19 apart, with a rest before each. The
 * sounds must keep to the same frames as the moves. `hopOnItsWay` is spread first, so the starting
 * place replaces only its x and y; the last move ends on it exactly, at frame 55. The basket falls
 * at 57, just after that landing, and `rabbitCame` is reported at 59, when the hop is held on its
 * frame 19.
 */
const hoppingIn = symbol('Mc_Rabbitin', {
  frames: 60,
  layers: [
    sequence({ 0: rabbitQuickHop.inStep(), 59: rabbitQuickHop.atFrame(19) })
      .at({ ...hopOnItsWay, x: -1510, y: -41.6 })
      .stayUntil(3)
      .to(16, { x: -721.8, y: 50.9 })
      .stayUntil(22)
      .to(28, { x: -538.4, y: 11 })
      .to(35, { x: -299.6, y: 106.3, scale: 0.84 })
      .stayUntil(41)
      .to(55, hopOnItsWay),
  ],
  scripts: {
    3: startJumpSound,
    21: stopJumpSound,
    22: startJumpSound,
    40: stopJumpSound,
    41: startJumpSound,
    // The leaves are spilt
    57: () => setParts({ leaves_basket: 'fall' }),
    58: stopJumpSound,
    59: all(stopJumpSound, done('rabbitCame')),
  },
});

/**
 * The rabbit is drawn on frames 0 to 17 only. Frame 18 is left empty and the clip stops there, so
 * the rabbit stays gone instead of hopping off again.
 */
const hoppingAway = symbol('Mc_Rabbitjumpfrontcopy', {
  frames: 19,
  layers: [
    rabbitQuickHop
      .inStepOnce()
      .at(hopOnItsWay)
      .stayUntil(3)
      .to(8, { x: 135, y: -16.5 })
      .to(17, { x: 565.8, y: -19 })
      .onFrames(0, 17),
  ],
  scripts: { 3: startJumpSound, 18: all(stop, stopJumpSound) },
});

/**
 * The order of the states decides their frame numbers. The four moods take 0 to 3, `cum_in` 4,
 * `dance` 5, `get_out` nine frames from 6 to 14, `smell` 15, `jump` 16 to 19, and the nameless
 * last one 20. Inserting a state or changing a length moves all that follow.
 */
export const gardenRabbit = rabbitRig('Mc_Rabbit4', {
  states: [
    ...statesOf(rabbitMoods, ['normal', 'tense', 'watch', 'laugh']),
    ['cum_in', hoppingIn.at(rabbitOnItsWay)],
    ...statesOf(rabbitMoods, ['dance']),
    ...longState(9, 'get_out', hoppingAway.at(rabbitOnItsWay)),
    ...statesOf(rabbitMoods, ['smell']),
    ...longState(4, 'jump', rabbitMoods.jump.at({})),
    [null, rabbitLaughing2],
  ],
  // These are frame numbers from the list above: the first four moods, `dance`, and the laughing
  // at the end. The shadow is left out while the rabbit hops in or away, smells or jumps. Recount
  // them whenever the states change.
  shadow: (shadow) => shadow.onFrames(0, 3).onFrames(5, 5).onFrames(20),
});

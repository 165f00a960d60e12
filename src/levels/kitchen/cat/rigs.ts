/** The rig of the kitchen's cat. */
import { rig } from '../../../cast/rig.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { catDrinking } from './drinking.ts';
import { catLeapingIn, catLeapingOut } from './jumping.ts';
import { catAngry, catDreaming, catLaughing, catStanding, catWatching } from './moods.ts';

/**
 * Puts every clip of the cat under the name of a state, one state to a frame, with a standing
 * shadow beneath. The order counts: the shadow's frames are positions in this list, and leave out
 * 5 and 7, the two jumps. A state inserted or moved means new numbers there. The 0.4 on the jumps
 * makes the shadows meet: 63.2 - 0.3 + 0.4 = 63.3, the height of the standing one.
 */
export const cat = rig('Mc_catstand4', {
  states: [
    ['normal', catStanding.at({})],
    ['laugh', catLaughing.at({})],
    ['watch', catWatching.at({})],
    ['angry', catAngry.at({})],
    ['look', catDreaming.at({})],
    ['jump_in', catLeapingIn.at({ y: 0.4 })],
    ['drink', catDrinking.at({})],
    ['jump_out', catLeapingOut.at({ y: 0.4 })],
  ],
  // A jumping cat brings its own shadow
  under: [
    floorShadow
      .at({ x: -1.7, y: 63.3, scale: [0.62, 0.725] })
      .onFrames(0, 4)
      .onFrames(6, 6),
  ],
});

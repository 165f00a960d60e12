/** The drying rack with all that can hang on it. The garden's rules hide everything at first and show what has been hung. */
import { picture } from '../../art/words.ts';
import { greenDress, pemmaDress, socks } from '../../props/clothes-and-toys.ts';
import { toyFish, toyRabbit } from '../../props/soft-toys.ts';
import { touchArea } from '../../props/unseen.ts';
import { symbol } from '../../stage/index.ts';
import {
  clothespin,
  purpleDressOnRack,
  rackCrossBar,
  rackEndPost,
  rackLeg,
  rackLine,
  rackShadow,
  stripedShirtOnRack,
  whiteDressOnRack,
} from './cutouts.ts';

/**
 * Two copies of one leg, the right one mirrored, 35.4 to either side. The rack uses the pair
 * twice, as its first layer in front and, slightly lower in height (0.953), behind the lines.
 */
const rackEnd = symbol('dryingrackf', {
  layers: [rackLeg.at({ x: 35.4, scale: 1.14, mirrored: true }), rackLeg.at({ x: -35.4, scale: 1.14 })],
});

/**
 * The picture is turned by -40.3 and the rack turns the whole symbol by 40.3, so the doll itself
 * hangs straight while its touch area is tilted. Change one angle and the other must follow.
 */
const hangingDoll = symbol('kcbzxbzxbxbxbcbcgnscczcopy5', {
  layers: [touchArea(-75, -120, 175, 240), picture('toys/rag-doll').at({ x: -134.9, y: -90.4, scale: 0.823, turn: -40.3 })],
});

/**
 * The type parameter keeps each name as a literal, so that `hangUp` can accept just the names that
 * exist on the rack. With a plain `string`, a misspelled pin would no longer be caught by the
 * compiler.
 */
const pin = <N extends string>(name: N, x: number, y: number, turn = 0) => clothespin.named(name).at({ x, y, turn });

/**
 * Layers run from front to back, and all pins are in the first group, even those of the farther
 * lines, so no garment there covers them. `hangUp` finds parts by name and takes every name that
 * starts with `pin` for a pin. The `x` given here is where a part comes to rest: with pins at -128
 * and -97 the middle is -112.5, so a hand at 0 moves everything 112.5 to the right, and it slides
 * back from there.
 */
export const dryingRack = symbol('Mc_dryingrack', {
  layers: [
    rackEnd.at({ x: -28.1, y: 19 }),

    // On the nearest line
    picture('garden/laundry-rack-end-post').at({ x: -113, y: -69.8, scale: [0.196, 0.24], mirrored: true }),
    pin('pin13', 14.4, -68.8, 15.2),
    pin('pin14', -9.3, -70.5, -4.2),
    hangingDoll.named('soft14').at({ x: -0.9, y: -33.6, scale: 0.413, turn: 40.3, reg: [-0.1, -0.2] }),
    pin('pin3', 37.6, -70.2, -7),
    pin('pin4', 66.6, -73.1),
    pin('pin8', 78.1, -103.4, 2.5),
    pin('pin7', 59, -101.5, 10.2),
    pin('pin9', 32, -98.8, -7),
    pin('pin10', 0.2, -96.6, -8.4),
    greenDress.named('dirty22').at({ x: 52.1, y: -34.8, scale: [0.661, 1.052], turn: -90 }),
    pin('pin11', -15.4, -94.8),
    pin('pin12', -45.9, -95.7),
    pin('pin6', -78, -98.4, 7.7),
    pin('pin5', -109.3, -100.1, -3.1),
    pin('pin15', -52.3, -83.6, 9.2),
    toyFish.named('soft24').at({ x: -48.1, y: -52.5, scale: 0.86, turn: -93.5 }),
    pin('pin16', -92.8, -70.7, -17.8),
    pin('pin2', -97, -86, 4.2),
    pin('pin1', -128, -87, 4.2),
    toyRabbit.named('soft44').at({ x: -86.9, y: -35.6, scale: 0.759, turn: -17 }),
    rackLine.at({ x: -29.4, y: -67.6 }),

    // On the middle one
    stripedShirtOnRack.named('dirty12').at({ x: -117.5, y: -56.7, skew: [3.8, -176.2] }),
    rackLine.at({ x: -28.4, y: -81.4 }),
    rackEndPost.at({ x: 93.8, y: -78.5 }),

    // On the farthest
    whiteDressOnRack.named('dirty32').at({ x: -93.9, y: -45.8, scale: [1.048, 1.317], skew: [-48.4, 127.8] }),
    pemmaDress.named('dirty72').at({ x: -30.6, y: -65, scale: 0.78 }),
    purpleDressOnRack.named('dirty62').at({ x: 27.7, y: -60, scale: [0.748, 1.644], skew: [-45.8, 136.2] }),
    socks.named('dirty42').at({ x: 58, y: -75, scale: 0.62 }),
    socks.named('dirty52').at({ x: 83, y: -77, scale: 0.62 }),
    rackLine.at({ x: -28.4, y: -95.4 }),
    rackCrossBar.at({ x: -28.8, y: 4.3 }),
    rackEndPost.at({ x: -150.4, y: -81, mirrored: true }),
    rackEnd.at({ x: -28.1, y: -25.5, scale: [1, 0.953] }),
    rackShadow.at({ x: 39.8, y: 87.7 }),
  ],
});

/** The two dish racks: the wet one beside the sink takes what Mom has washed, the dry one what Pemma has dried. */
import { picture } from '../../art/words.ts';
import { stop } from '../../game/scripts.ts';
import { plate, spoon } from '../../props/cutouts.ts';
import { symbol, within } from '../../stage/index.ts';
import { cup } from './sink-things.ts';
import { wetCup, wetPlate, wetRackBase, wetSpoon } from './cutouts.ts';

/** Where Mom puts what she has washed. The plates stand on edge, clear of her chin. */
export const wetPlaces = {
  c1: { x: 33, y: -7, mirrored: true },
  spoon: { x: 54, y: -34, turn: 12 },
  d1: { x: 46, y: -15, scale: [0.55, 0.86], skew: [0, 9] },
  d2: { x: 37, y: -18, scale: [0.55, 0.86], skew: [0, 9] },
} as const;

/** The room turns the rack by -3.3 degrees. Its pictures are drawn with that turn, so here they are turned back. */
export const wetRack = symbol('dryrack', {
  layers: [
    picture('kitchen/wet-dish-rack-front').at({ x: -95, y: -69, scale: 0.542, turn: 3.3 }),
    wetCup.named('c1').at(wetPlaces.c1),
    wetCup.named('c2').at({ x: 11, y: -4 }),
    wetSpoon.named('spoon').at(wetPlaces.spoon),
    wetPlate.named('d1').at(wetPlaces.d1),
    wetPlate.named('d2').at(wetPlaces.d2),
    picture('kitchen/wet-dish-rack-back').at({ x: -95, y: -69, scale: 0.542, turn: 3.3 }),
    wetRackBase.at({ x: -6.6, y: -2.1, turn: 3.3 }),
  ],
  scripts: { 0: stop },
});

/** Six plates stand on edge in a row. */
const dryPlate = (x: number) => ({ x, y: -4.1, scale: [0.631, 1.015], skew: [44.4, -167] }) as const;

/** Where Pemma puts what she has dried. */
export const dryPlaces = {
  spoon: { x: -56, y: 9.1, turn: -166 },
  c1: { x: -15.2, y: 28.9, scale: [0.945, 0.559] },
  d1: dryPlate(18.5),
  d2: dryPlate(26.5),
} as const;

/** The spoon stands in the rack's cup, bowl down, and shows only above the near rim. */
const outOfCup = 'M-90 -60H-30V0.4H-46.1A14.7 4.5 0 0 1 -75.5 0.4H-90Z';

export const dryRack = symbol('dryrak', {
  layers: [
    picture('kitchen/dry-dish-rack-front-rail').at({ x: -76.6, y: -4.2, scale: 0.567 }),
    within(outOfCup, [spoon.named('spoon').at(dryPlaces.spoon)]),
    picture('kitchen/dry-dish-rack-cup').at({ x: -78.9, y: -8.7, scale: 0.567 }),
    picture('kitchen/dry-dish-rack-front-bar').at({ x: -72.1, y: 13.9, scale: 0.567 }),
    cup.named('c1').at(dryPlaces.c1),
    plate.named('d1').at(dryPlaces.d1),
    plate.named('d2').at(dryPlaces.d2),
    plate.named('d3').at(dryPlate(34.1)),
    plate.named('d4').at(dryPlate(41.7)),
    plate.named('d5').at(dryPlate(49.3)),
    plate.named('d6').at(dryPlate(56.9)),
    cup.named('c2').at({ x: -16.3, y: 20.4, scale: [0.85, 0.503] }),
    picture('kitchen/dry-dish-rack-tray').at({ x: -94.8, y: -20.1, scale: 0.567 }),
    picture('kitchen/dry-dish-rack-back-bar').at({ x: -90.2, y: 2.6, scale: 0.567 }),
    picture('kitchen/dry-dish-rack-plate-prongs').at({ x: 7.3, y: -4.2, scale: 0.567 }),
    picture('kitchen/dry-dish-rack-drip-tray').at({ x: -97.1, y: 18.5, scale: 0.567 }),
  ],
});

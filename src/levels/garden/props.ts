/** The garden's table, its chairs and what stands on it. */
import { picture } from '../../art/words.ts';
import { stopAsOne, touchedAsOne } from '../../game/scripts.ts';
import { flatShadow } from '../../props/cutouts.ts';
import { frames, symbol } from '../../stage/index.ts';
import { napkinBox, sprayBottle, sprayTrigger } from './cutouts.ts';

export const gardenTable = symbol('table4', {
  layers: [picture('garden/garden-table').at({ x: -132, y: -102, scale: 0.385 }), flatShadow.at({ y: 92, scale: [2, 1] })],
});

/** 0 pushed aside, 1 set right, with its cushion. */
const gardenChair = symbol('chairs2', {
  frames: 2,
  layers: [
    frames({
      0: picture('garden/garden-chair').at({ x: -70, y: -104, scale: 0.417 }),
      1: [
        picture('garden/garden-chair-cushion').at({ x: -52, y: -17, scale: 0.417, turn: 4.3 }),
        picture('garden/garden-chair').at({ x: -64, y: -108, scale: 0.417, turn: 4.3 }),
      ],
    }),
  ],
  scripts: { 0: stopAsOne },
});

export const momGardenChair = symbol('chairs', {
  layers: [
    gardenChair.named('chairH').at({ x: -0.6, y: -0.7, scale: [0.976, 1], skew: [4.4, 4.9], reg: [0.1, -0.4] }),
    picture('shadows/mixer-and-chair-shadow').at({ x: -10.6, y: 30.4, scale: [0.22, 0.488], skew: [70, 28.9] }),
  ],
});

export const sprayBottleOnTable = symbol('cleaner', {
  layers: [
    sprayTrigger.at({ x: -4.5, y: -30 }),
    sprayBottle.at({}),
    picture('shadows/remote-control-shadow').at({ x: -18.2, y: 46.4, scale: 0.173, skew: [-55.9, -35.9] }),
  ],
  scripts: { 0: touchedAsOne },
});

export const napkinBoxOnTable = symbol('paperr', {
  layers: [napkinBox.at({}), picture('shadows/napkin-box-shadow').at({ x: -30, y: -4 })],
  scripts: { 0: touchedAsOne },
});

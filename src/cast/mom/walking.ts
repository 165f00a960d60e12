/**
 * Mom on her way. A clip that moves her shows her as she is told, and below the hem of her dress she steps:
 *
 *     walking(momStill.at({}), 8, 110).at({ ... }).to(12, { ... })
 *
 * The foot that bears her stays where it is while she passes over it, if two steps take her as far as is told.
 */
import { picture } from '../../art/words.ts';
import { group, within, type Part } from '../../stage/index.ts';

/** All but her legs, in the pixels of her clips. */
const withoutLegs = 'M-600 -600H900V900H-600ZM-8 160.5V260H52V153Q24 164 -8 160.5Z';

/** From her hip to the floor. */
const leg = 104;
/** Frames of the longest way. */
const longest = 64;

/** Two steps in so many frames, which take her so many of her clip's pixels on. */
export function walking(mom: Part, frames: number, way: number): Part {
  const reach = (Math.asin(way / 4 / leg) * 180) / Math.PI;
  const half = frames / 2;
  const legs = [
    stepping(picture('mom/legs/mom-standing-leg-left'), { x: 10.1, reg: 70, size: 0.256 }, reach, half),
    stepping(picture('mom/legs/mom-standing-leg-right'), { x: 20.1, reg: 75, size: 0.2265 }, reach, half, half),
  ];
  const steps = group({ frames, layers: [group({ frames: 2 * frames, layers: legs }).inStep()] });
  return group({ frames: longest, layers: [within(withoutLegs, [mom]), steps.inStep()] }).inStep();
}

interface Hip {
  readonly x: number;
  readonly reg: number;
  readonly size: number;
}

/** It bears her, and swings forth again; `later` by some frames. */
function stepping(leg: Part, { x, reg, size }: Hip, reach: number, half: number, later = 0): Part {
  const at = (turn: number, tall = 1) => ({ x, y: 137.6, reg: [reg, 0], scale: [size, size * tall], turn }) as const;
  // Stretched, it reaches the floor also before and behind her
  const long = 1 / Math.cos((reach * Math.PI) / 180);
  const swing = (from: number) =>
    leg
      .to(from + half * 0.35, at(reach * 0.55, 0.86))
      .to(from + half * 0.75, at(-reach * 0.9, 0.92))
      .to(from + half, at(-reach, long));
  leg.at(at(later ? reach : -reach, long));
  if (later) swing(0);
  leg.to(later + half / 2, at(0)).to(later + half, at(reach, long));
  return later ? leg : swing(half);
}

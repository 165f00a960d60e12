/**
 * The two thought bubbles of the kitchen. A picture of what is wanted grows out of a speck within nine frames; only when it
 * has stopped, at "canAct", does the wish count. The rules choose the picture first.
 */
import { done, stop } from '../../game/scripts.ts';
import { symbol } from '../../stage/index.ts';
import { momWishes, pemmaWishes } from './wishes.ts';

export const pemmaBubble = symbol('hintbubble1', {
  frames: 10,
  labels: { canAct: 9 },
  layers: [
    pemmaWishes
      .named('hint')
      .at({ x: -157.1, y: 99.1, scale: 0.192, alpha: 0 })
      .to(9, { x: -549.1, y: 213.3, scale: 1.2, alpha: 1 }),
  ],
  scripts: { 0: stop, 9: done('actHintH') },
});

export const momBubble = symbol('hintbubble1mom', {
  frames: 10,
  labels: { canAct: 9 },
  layers: [
    momWishes
      .named('hint')
      .at({ x: -68.6, y: 67.5, scale: 0.192, alpha: 0, reg: [460.2, -164] })
      .to(9, { x: -4.9, y: 16.8, scale: 1.14, alpha: 1, reg: [460.2, -163.8] }),
  ],
  scripts: { 0: stop, 9: done('actHintM') },
});

/**
 * When Pemma or Mom is brought somewhere, she comes down there from the finger, at first as tall as she was while carried. Her
 * knees give way a little as she lands.
 */
import { ease, reachOf, tween, type Clip } from '../stage/index.ts';

/** Where the finger has let go of her, and how tall she was there. */
let held = { x: 0, foot: 0, height: 0 };

export function letGo(carried: Clip): void {
  const [left, top, right, bottom] = reachOf(carried);
  held = { x: (left + right) / 2, foot: bottom, height: bottom - top };
}

export function setDown(figure: Clip): void {
  const { x, y, scaleX, scaleY } = figure;
  const [left, top, right, floor] = reachOf(figure);
  const middle = (left + right) / 2;
  /** Her place when her feet are at that point and her width and height are multiplied by `wide` and `tall`. */
  const standing = (foot: number, ground: number, wide: number, tall = wide) => ({
    x: foot + (x - middle) * wide,
    y: ground + (y - floor) * tall,
    scaleX: scaleX * wide,
    scaleY: scaleY * tall,
  });
  const size = held.height / (floor - top);
  Object.assign(figure, standing(held.x, held.foot, size));
  const way = tween(figure);
  // She comes down from above: if the finger let go of her lower than that, she is lifted first
  const above = floor - 14;
  if (held.foot > above) way.to(standing((held.x + middle) / 2, above, 1), 125, ease.sineOut);
  way
    .to(standing(middle, floor, 0.98, 1.03), 150, ease.quadIn)
    .to(standing(middle, floor, 1.03, 0.94), 100, ease.sineOut)
    .to(standing(middle, floor, 0.99, 1.015), 125, ease.quadInOut)
    .to({ x, y, scaleX, scaleY }, 100, ease.quadInOut);
}

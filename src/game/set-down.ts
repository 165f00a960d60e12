/**
 * When Pemma or Mom is brought somewhere, she comes down there from the finger, at first as tall as she was while carried. Her
 * knees give way a little as she lands.
 */
import { boundsOf, ease, tween, type Clip } from '../stage/index.ts';

/** Where the finger has let go of her, and how tall she was there. */
let lastDrop = { x: 0, foot: 0, height: 0 };

export function recordDrop(carried: Clip): void {
  const [left, top, right, bottom] = boundsOf(carried);
  lastDrop = { x: (left + right) / 2, foot: bottom, height: bottom - top };
}

export function setDown(figure: Clip): void {
  const { x, y, scaleX, scaleY } = figure;
  const [left, top, right, floor] = boundsOf(figure);
  const middle = (left + right) / 2;
  /** Her place when her feet are at that point and her width and height are multiplied by `wide` and `tall`. */
  const standing = (foot: number, ground: number, wide: number, tall = wide) => ({
    x: foot + (x - middle) * wide,
    y: ground + (y - floor) * tall,
    scaleX: scaleX * wide,
    scaleY: scaleY * tall,
  });
  const size = lastDrop.height / (floor - top);
  Object.assign(figure, standing(lastDrop.x, lastDrop.foot, size));
  const way = tween(figure);
  // She comes down from above: if the finger let go of her lower than that, she is lifted first
  const above = floor - 14;
  if (lastDrop.foot > above) way.to(standing((lastDrop.x + middle) / 2, above, 1), 125, ease.sineOut);
  way
    .to(standing(middle, floor, 0.98, 1.03), 150, ease.quadIn)
    .to(standing(middle, floor, 1.03, 0.94), 100, ease.sineOut)
    .to(standing(middle, floor, 0.99, 1.015), 125, ease.quadInOut)
    .to({ x, y, scaleX, scaleY }, 100, ease.quadInOut);
}

import { ease, tween, type Clip, type Place } from '../stage/index.ts';

/**
 * Somebody lets go of a thing there, and it goes back to its own place in the scene: in a little hop, or as `fall` tells. What is
 * named `shadow` in it comes once it has landed.
 */
export function putBack(thing: Clip, from: Place, fall: (t: number) => number = ease.backIn): void {
  const { x, y, scaleX, scaleY, rotation } = thing;
  thing.visible = true;
  thing.place(from);
  tween(thing).to({ x, scaleX, scaleY, rotation }, 250);
  tween(thing).to({ y }, 250, fall);
  for (const part of [thing, ...thing.children]) {
    const shadow = part?.child('shadow');
    if (!shadow) continue;
    const { alpha } = shadow;
    shadow.alpha = 0;
    tween(shadow).wait(250).to({ alpha }, 100);
  }
}

/** It is back at its place, where nobody has carried it: softly, as it went. */
export function comeBack(thing: Clip): void {
  Object.assign(thing, { visible: true, alpha: 0 });
  tween(thing).to({ alpha: 1 }, 150);
}

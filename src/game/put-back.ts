import { ease, tween, type Clip, type Place } from '../stage/index.ts';

/**
 * Somebody lets go of a thing at `from`, and it goes back to its own place in the scene: with a little hop, or along the curve
 * `fall`. A part of it that is named `shadow` appears once it has landed.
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

/** Shows a thing at its own place again when nobody has carried it there: it fades in. */
export function fadeIn(thing: Clip): void {
  Object.assign(thing, { visible: true, alpha: 0 });
  tween(thing).to({ alpha: 1 }, 150);
}

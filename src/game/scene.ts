/** How the rules reach what is on stage, and give it directions. */
import type { Clip } from '../stage/index.ts';
import { state } from './state.ts';

export const shown = true;
export const hidden = false;

/** To a label or frame; shown or hidden; or to another place. */
export type Direction = string | number | boolean | Partial<Pick<Clip, 'x' | 'y' | 'scaleX' | 'scaleY'>>;
export type Directions = Readonly<Record<string, Direction | readonly Direction[]>>;

/** Something on stage. A dot leads into it: `fridge.iceC`. */
export function thing(path: string): Clip {
  return path.split('.').reduce((clip, name) => clip.child(name)!, state.currentStep!);
}

/** Gives everybody their directions: `now({ baby1: 'cook', pot: hidden, mom4: [shown, 'come_in'] })`. */
export function now(directions: Directions): void {
  for (const [path, told] of Object.entries(directions)) {
    const clip = thing(path);
    for (const direction of [told].flat()) {
      if (typeof direction === 'boolean') clip.visible = direction;
      else if (typeof direction === 'object') Object.assign(clip, direction);
      else clip.goToAndStop(direction);
    }
  }
}

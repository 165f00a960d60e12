/** How the rules reach what is on stage, and give it directions. */
import type { Clip } from '../stage/index.ts';
import { state } from './state.ts';

export const shown = true;
export const hidden = false;

/** A part of the scene by its name. A dot leads into it: `fridge.iceC`. */
export type Path<Name extends string = string> = Name | `${Name}.${string}`;

/** To a label or frame; shown or hidden; or to another place. */
export type Direction = string | number | boolean | Partial<Pick<Clip, 'x' | 'y' | 'scaleX' | 'scaleY'>>;
export type Directions<Name extends string = string> = {
  readonly [Part in Path<Name>]?: Direction | readonly Direction[];
};

export function thing<Name extends string>(path: Path<Name>): Clip {
  return path.split('.').reduce((clip, name) => clip.child(name)!, state.currentStep!);
}

/** Gives everybody their directions: `now({ baby1: 'cook', pot: hidden, mom4: [shown, 'come_in'] })`. */
export function now<Name extends string>(directions: Directions<Name>): void {
  for (const [path, told] of Object.entries(directions as Directions)) {
    const clip = thing(path);
    for (const direction of [told!].flat()) {
      if (typeof direction === 'boolean') clip.visible = direction;
      else if (typeof direction === 'object') Object.assign(clip, direction);
      else clip.goToAndStop(direction);
    }
  }
}

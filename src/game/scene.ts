/**
 * How rules and scripts reach what is on stage, and give it directions. A room's `words.ts` holds these words to what the room
 * has; here they take any name.
 */
import type { Clip, ClipSymbol } from '../stage/index.ts';
import { state } from './state.ts';

export const shown = true;
export const hidden = false;

/** The parts among all that the compiler knows of a scene (`stage/part.ts`). A dot leads into one: `fridge.iceC`. */
export type PartOf<Scene extends string> = Scene extends `${string}=${string}` ? never : Scene;
/** The labels of a part. */
export type LabelOf<Scene extends string, Part extends string> = string extends Scene
  ? string
  : Scene extends `${Part}=${infer Label}`
    ? Label
    : never;

/** To a label or frame; shown or hidden; or to another place. */
type Direction<Label extends string> = Label | number | boolean | Partial<Pick<Clip, 'x' | 'y' | 'scaleX' | 'scaleY'>>;
export type Directions<Scene extends string = string> = {
  readonly [Part in PartOf<Scene>]?: Direction<LabelOf<Scene, Part>> | readonly Direction<LabelOf<Scene, Part>>[];
};

/** All that lies in a thing, by its names in these places: `contents(toyBasket, 'basketT')`. */
export const contents = <Name extends string, Path extends string>(thing: ClipSymbol<Name>, ...paths: readonly Path[]) =>
  thing.parts.flatMap(({ name }) => (name ? paths.map((path) => `${path}.${name as PartOf<Name>}` as const) : []));

export function find(path: string): Clip {
  let clip = state.currentStep!;
  for (const name of path.split('.')) clip = clip.child(name) ?? missing(path);
  return clip;
}

function missing(path: string): never {
  throw new Error(`Nothing here is called ${path}`);
}

/** Gives everybody their directions: `now({ baby1: 'cook', pot: hidden, mom4: [shown, 'come_in'] })`. */
export function now(directions: Directions): void {
  for (const [path, told] of Object.entries(directions)) {
    const clip = find(path);
    for (const direction of [told!].flat()) {
      if (typeof direction === 'boolean') clip.visible = direction;
      else if (typeof direction === 'object') Object.assign(clip, direction);
      else clip.goToAndStop(direction);
    }
  }
}

/**
 * What is shown or hidden by names that are worked out: `now(each(toys, shown))`. As a key in brackets, `[toy]: shown`, the compiler
 * would let any name pass.
 */
export const each = (paths: readonly string[], isShown: boolean): Directions =>
  Object.fromEntries(paths.map((path) => [path, isShown]));

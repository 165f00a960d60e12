/**
 * How rules and scripts find what is on stage and direct it. These functions take any name; a room's `words.ts` has the same
 * ones, typed so that they take only names that the room has.
 */
import type { Clip, ClipSymbol } from '../stage/index.ts';
import { state } from './state.ts';

export const shown = true;
export const hidden = false;

/**
 * The names of parts, among all that the compiler knows of a scene (`QualifiedNames` in `stage/part.ts`). A dot leads into one:
 * `fridge.iceC`.
 */
export type PartOf<Scene extends string> = Scene extends `${string}=${string}` ? never : Scene;
/** The labels of a part. */
export type LabelOf<Scene extends string, Part extends string> = string extends Scene
  ? string
  : Scene extends `${Part}=${infer Label}`
    ? Label
    : never;

/** A label or frame to go to, whether to be shown, or another place. */
type PartChange<Label extends string> = Label | number | boolean | Partial<Pick<Clip, 'x' | 'y' | 'scaleX' | 'scaleY'>>;
export type PartChanges<Scene extends string = string> = {
  readonly [Part in PartOf<Scene>]?: PartChange<LabelOf<Scene, Part>> | readonly PartChange<LabelOf<Scene, Part>>[];
};

/** The paths to all named parts of a thing, wherever it stands: `partPaths(toyBasket, 'basketT')`. */
export const partPaths = <Name extends string, Path extends string>(thing: ClipSymbol<Name>, ...paths: readonly Path[]) =>
  thing.parts.flatMap(({ name }) => (name ? paths.map((path) => `${path}.${name as PartOf<Name>}` as const) : []));

export function find(path: string): Clip {
  let clip = state.currentStep!;
  for (const name of path.split('.')) clip = clip.child(name) ?? missing(path);
  return clip;
}

function missing(path: string): never {
  throw new Error(`There is no part ${path} on stage`);
}

/** Changes parts of the scene: `setParts({ baby1: 'cook', pot: hidden, mom4: [shown, 'come_in'] })`. */
export function setParts(changes: PartChanges): void {
  for (const [path, partChanges] of Object.entries(changes)) {
    const clip = find(path);
    for (const change of [partChanges!].flat()) {
      if (typeof change === 'boolean') clip.visible = change;
      else if (typeof change === 'object') Object.assign(clip, change);
      else clip.goToAndStop(change);
    }
  }
}

/**
 * Shows or hides parts whose names are computed: `setParts(each(toys, shown))`. With a computed key, as in `[toy]: shown`, the
 * compiler would accept any name.
 */
export const each = (paths: readonly string[], isShown: boolean): PartChanges =>
  Object.fromEntries(paths.map((path) => [path, isShown]));

/**
 * A symbol defines a clip: its frames, labels, layers and scripts. It never changes; all clips that play it share it. Creating
 * one costs next to nothing: its timeline is computed on first use.
 */
import type { Clip } from './clip.ts';
import { atFrame, inStep, needsOwnClip, show, type Part, type QualifiedNames } from './part.ts';
import type { Drawing } from './drawing.ts';
import type { Picture } from './picture.ts';
import type { Place } from './pose.ts';
import { Timeline } from './timeline.ts';

interface Definition<N extends string, L extends string = string> {
  /** The number of frames, 1 by default. */
  readonly frames?: number;
  readonly labels?: Readonly<Record<L, number>>;
  /** From the top layer down. */
  readonly layers?: readonly (Part<N> | readonly Part<N>[])[];
  /** What happens when the clip enters a frame. */
  readonly scripts?: Readonly<Record<number, (clip: Clip<NoInfer<N>>) => void>>;
}

/** What can follow a part's name: the labels and the parts of the clip that it shows. See `QualifiedNames`. */
type NameSuffixes<N extends string, L extends string> = `=${L}` | `.${N}`;

interface Bounds {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

export class ClipSymbol<N extends string = string, L extends string = string> {
  /** Only the compiler reads these. */
  declare readonly names?: N;
  declare readonly labelled?: L;
  private made: Timeline | undefined;
  private still: boolean | undefined;

  constructor(
    readonly name: string,
    readonly definition: Definition<string>,
  ) {
    // Clips may share parts, and a change would affect all of them: to change a part, copy it first
    for (const part of this.parts) Object.freeze(part);
  }

  get frames(): number {
    return this.definition.frames ?? 1;
  }

  get timeline(): Timeline {
    return (this.made ??= new Timeline(this));
  }

  /** The box of what the first frame shows, to a tenth of a pixel. */
  get nominalBounds(): Bounds | null {
    const box = this.timeline.boxAt(0);
    if (!box) return null;
    const [x, y, width, height] = [box[0], box[1], box[2] - box[0], box[3] - box[1]].map((side) => Math.round(side * 10) / 10);
    return { x: x!, y: y!, width: width!, height: height! };
  }

  get parts(): readonly Part<string>[] {
    return (this.definition.layers ?? []).flat() as readonly Part<string>[];
  }

  /** Nothing in it plays by itself, runs scripts or can be reached by name: such a clip has no state but its frame. */
  get isStill(): boolean {
    return (this.still ??=
      !this.definition.scripts && this.parts.every((part) => part.name === undefined && !part.phases.some(needsOwnClip)));
  }

  /** The clip as a part of another one, playing by itself. */
  at(place: Place): Part<never, NameSuffixes<N, L>> {
    return this.typed(show(this).at(place));
  }

  named<M extends string>(name: M): Part<QualifiedNames<M, NameSuffixes<N, L>>> {
    return this.at({}).named(name);
  }

  /** The clip as a part that holds one frame. */
  atFrame(frame: number): Part<never, NameSuffixes<N, L>> {
    return this.typed(atFrame(this, frame));
  }

  /** The clip as a part whose frames go with its parent's, over and over. */
  inStep(start = 0): Part<never, NameSuffixes<N, L>> {
    return this.typed(inStep(this, start, true));
  }

  /** The clip as a part whose frames go with its parent's until the last, where it stays. */
  inStepOnce(start = 0): Part<never, NameSuffixes<N, L>> {
    return this.typed(inStep(this, start, false));
  }

  private typed(part: Part): Part<never, NameSuffixes<N, L>> {
    return part as Part<never, NameSuffixes<N, L>>;
  }
}

/** Several parts as one, for use in a single clip: it is not in the library. */
export const group = (definition: Definition<never>): ClipSymbol =>
  new ClipSymbol('group', definition as unknown as Definition<string>);

/** A picture or drawing as a clip, for code that reaches it by name. */
export const asSymbol = (look: Picture | Drawing): ClipSymbol<string> =>
  new ClipSymbol('id' in look ? look.id : 'drawing', { layers: [show(look)] });

/** Every symbol by its name. */
export const library = new Map<string, ClipSymbol<string>>();

/** Defines a clip and adds it to the library. */
export function symbol<N extends string = never, const L extends string = never>(
  name: string,
  definition: Definition<N, L>,
): ClipSymbol<N, L> {
  if (library.has(name)) throw new Error(`Two symbols are called ${name}`);
  const created = new ClipSymbol<N, L>(name, definition as unknown as Definition<string>);
  library.set(name, created as unknown as ClipSymbol);
  return created;
}

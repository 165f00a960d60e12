/**
 * The vocabulary for defining a clip: what it shows, where, and how that changes.
 *
 *     hintPicture.named('hint').at({ x: -157.1, y: 99.1, scale: 0.192, alpha: 0 }).to(9, { x: -549.1, y: 213.3, scale: 1.2, alpha: 1 })
 *
 * Frames count from 0. A part is where `at` puts it, moves evenly with `to`, waits with `rest` and jumps with `cut`.
 */
import type { Leeway } from './bearing.ts';
import type { Drawing } from './drawing.ts';
import type { Hanging } from './hanging.ts';
import { last } from './lists.ts';
import { Outline } from './outline.ts';
import { bent, even, type Pace } from './pace.ts';
import type { Picture } from './picture.ts';
import { placed, restPose, type Place, type Pose } from './pose.ts';
import type { ClipSymbol } from './symbol.ts';

/** What a part shows: a picture, a drawing, or another clip. */
export type Look = Picture | Drawing | ClipSymbol<string>;

/** What a part shows from one frame on. */
export interface Act {
  readonly from: number;
  readonly look: Look | null;
  /** The frame of the look that its parent dictates; null: the look plays by itself. */
  readonly start: number | null;
  /** Whether that frame moves on with the parent's, and whether it then starts over at the end. */
  readonly steps: boolean;
  readonly loops: boolean;
}

/** Whether a look needs its own `Clip`, rather than just the frame that its parent dictates. */
export const playsByItself = ({ look, start }: Act): boolean =>
  look !== null && 'telling' in look && !(look.isStill && (start !== null || look.frames <= 1));

export interface Key {
  readonly frame: number;
  readonly pose: Pose;
  readonly moves: boolean;
  readonly pace: Pace;
}

export interface Shadow {
  readonly color: string;
  readonly x: number;
  readonly y: number;
  readonly blur: number;
}

/** Where a part is attached to another one, in its own pixels. */
export type Joint = readonly [x: number, y: number];

/** Changes a part's colours. It is drawn only within `area` (in its own pixels), and kept while it looks the same. */
export interface Tint {
  readonly area: readonly [x: number, y: number, width: number, height: number];
  /** Factors for red, green, blue and alpha, then what is added to them. */
  readonly transform?: readonly [number, number, number, number, number, number, number, number];
  readonly adjust?: { brightness?: number; contrast?: number; saturation?: number; hue?: number };
}

/** The outline within which parts are drawn, from each frame on; null: they are drawn whole. */
type Mask = readonly { readonly from: number; readonly outline: Outline | null }[];

/**
 * The names in a clip that the compiler knows, so that a misspelled one is a type error: those of its parts (`mom`), of their
 * labels (`mom=tense`) and of the parts in them (`mom.cloth`). A part without a name yet has only their endings, as `Inner`.
 */
export type Known<Name extends string, Inner extends string> = Name | (string extends Inner ? never : `${Name}${Inner}`);

export class Part<N extends string = never, Inner extends string = string> {
  /** Only the compiler reads these. */
  declare readonly names?: N;
  declare readonly inner?: Inner;

  name: string | undefined;
  keys: readonly Key[] = [{ frame: 0, pose: restPose(), moves: false, pace: even }];
  spans: readonly (readonly [from: number, to: number])[] | undefined;
  mask: Mask | undefined;
  shade: Shadow | undefined;
  tint: Tint | undefined;
  leeway: Leeway | undefined;
  hangs: Hanging | undefined;
  isButton = false;
  isBrought: boolean | undefined;
  limb: string | undefined;
  joint: Joint | undefined;

  constructor(readonly acts: readonly Act[]) {}

  /** Rules and scripts reach the part by this name. */
  named<M extends string>(name: M): Part<Known<M, Inner>> {
    this.name = name;
    return this as unknown as Part<Known<M, Inner>>;
  }

  /** Where the part stands at first. */
  at(place: Place): this {
    const [first, ...later] = this.keys as [Key, ...Key[]];
    this.keys = [{ ...first, pose: placed(first.pose, place) }, ...later];
    return this;
  }

  /**
   * Moves evenly from its last place to `place` and arrives at `frame`. What `place` leaves out stays as it is. A number makes
   * the pace uneven: -1 is slow at first, 1 is slow at the end.
   */
  to(frame: number, place: Place, pace: Pace | number = even): this {
    return this.key(frame, place, true, typeof pace === 'number' ? bent(pace) : pace);
  }

  /** Stays where it is until `frame`. */
  rest(frame: number): this {
    return this.key(frame, {}, true);
  }

  /** Stays where it is, then jumps to `place` at `frame`. */
  cut(frame: number, place: Place): this {
    return this.key(frame, place, false);
  }

  /** Shown only from one frame to another, both included. Each further call adds such a stretch. */
  on(from: number, to = Infinity): this {
    this.spans = [...(this.spans ?? []), [from, to]];
    return this;
  }

  isOn(frame: number): boolean {
    return !this.spans || this.spans.some(([from, to]) => frame >= from && frame <= to);
  }

  /** Moves back to where it stood at first and arrives at `frame`. */
  back(frame: number): this {
    this.keys = [...this.keys, { frame, pose: this.keys[0]!.pose, moves: true, pace: even }];
    return this;
  }

  /** Moves just as another part does. */
  like(other: Part<string>): this {
    this.keys = other.keys;
    return this;
  }

  shadow(color: string, x = 0, y = 0, blur = 0): this {
    this.shade = { color, x, y, blur };
    return this;
  }

  tinted(tint: Tint): this {
    this.tint = tint;
    return this;
  }

  /** Marks an iris: it moves by up to this much towards what its owner looks at. */
  turning(...leeway: Leeway): this {
    this.leeway = leeway;
    return this;
  }

  /** Lets the part swing on the character who wears it: see `hanging.ts`. */
  hanging(hangs: Hanging): this {
    this.hangs = hangs;
    return this;
  }

  /** Marks a thing that the player may have brought: it glides in (`arrival.ts`). Pass false for fingers drawn over it. */
  brought(isBrought = true): this {
    this.isBrought = isBrought;
    return this;
  }

  /**
   * Makes the part belong to a limb, which moves on smoothly when one clip of a character is cut to another: see `limbs.ts`. If
   * it may turn far, its lowest part needs the joint about which it turns.
   */
  of(limb: string, joint?: Joint): this {
    this.limb = limb;
    this.joint = joint;
    return this;
  }

  /** Shows frame 1 under the pointer and frame 2 while pressed; frame 3 is the shape that takes presses. */
  button(): this {
    this.isButton = true;
    return this;
  }

  copy(): this {
    return Object.assign(new Part(this.acts), this) as this;
  }

  private key(frame: number, place: Place, moves: boolean, pace = even): this {
    const { pose } = last(this.keys)!;
    this.keys = [...this.keys, { frame, pose: placed(pose, place), moves, pace }];
    return this;
  }
}

/** A part that plays by itself from the first frame to the last. */
export const show = (look: Look): Part => new Part([{ from: 0, look, start: null, steps: false, loops: true }]);

/** A look as such a part; a part is returned as it is. */
export const asPart = (look: Look | Part): Part => (look instanceof Part ? look : show(look));

/** A part that holds one frame of a clip. */
export const held = (look: Look, frame: number): Part => new Part([{ from: 0, look, start: frame, steps: false, loops: true }]);

/** A part whose frames go with its parent's, from `start` on. With `loops` false it stays on its last frame. */
export const inStep = (look: Look, start: number, loops: boolean): Part =>
  new Part([{ from: 0, look, start, steps: true, loops }]);

/**
 * One place in a clip that several looks fill in turn, each from its frame on; null leaves it empty.
 *
 *     role({ 0: paw.held(14), 7: paw.held(7), 53: paw.held(14) }).at({ x: -69, y: 103.1 })
 */
export function role<N extends string>(turns: Record<number, Part<N> | null>): Part<N> {
  const acts = Object.entries(turns).map(([from, part]): Act => {
    const act = part?.acts[0] ?? { look: null, start: null, steps: false, loops: true };
    return { ...act, from: Number(from) };
  });
  return new Part<N>(acts);
}

/** Parts that are drawn only within an outline (an SVG path in the clip's pixels), or within several, each from its frame on. */
export function within<N extends string>(
  outline: string | Record<number, string | null>,
  parts: readonly Part<N>[],
  { x = 0, y = 0 } = {},
): readonly Part<N>[] {
  const turns = typeof outline === 'string' ? { 0: outline } : outline;
  const mask = Object.entries(turns).map(([from, told]) => ({
    from: Number(from),
    outline: told === null ? null : new Outline(told, x, y),
  }));
  for (const part of parts) part.mask = mask;
  return parts;
}

/**
 * Frames that each show something different, such as pictures or poses that other code selects by number. A part given for
 * several frames is one and the same on all of them. Parts are copied, so several clips may use the same ones.
 */
export function frames<N extends string>(
  shows: Readonly<Record<number, Part<N> | readonly Part<N>[] | null>>,
): readonly Part<N>[] {
  const parts = new Map<Part<N>, Part<N>>();
  for (const [frame, shown] of Object.entries(shows))
    for (const part of [shown ?? []].flat() as Part<N>[]) {
      const own = parts.get(part) ?? part.copy();
      parts.set(part, own.on(Number(frame), Number(frame)));
    }
  return [...parts.values()];
}

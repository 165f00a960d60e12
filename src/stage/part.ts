/**
 * The vocabulary for defining a clip: what it shows, where, and how that changes.
 *
 *     hintPicture.named('hint').at({ x: -157.1, y: 99.1, scale: 0.192, alpha: 0 }).to(9, { x: -549.1, y: 213.3, scale: 1.2, alpha: 1 })
 *
 * Frames count from 0. A part is where `at` puts it, moves evenly with `to`, waits with `stayUntil` and jumps with `cut`.
 */
import type { GazeRange } from './bearing.ts';
import type { Drawing } from './drawing.ts';
import type { Hanging } from './hanging.ts';
import { last } from './lists.ts';
import { Outline } from './outline.ts';
import { even, uneven, type Pace } from './pace.ts';
import type { Picture } from './picture.ts';
import { placed, restPose, type Place, type Pose } from './pose.ts';
import type { ClipSymbol } from './symbol.ts';

/** What a part shows: a picture, a drawing, or another clip. */
export type Look = Picture | Drawing | ClipSymbol<string>;

/** What a part shows from one frame on. */
export interface Phase {
  readonly from: number;
  readonly look: Look | null;
  /** The frame of the look that its parent dictates; null: the look plays by itself. */
  readonly startFrame: number | null;
  /** Whether that frame moves on with the parent's, and whether it then starts over at the end. */
  readonly advances: boolean;
  readonly loops: boolean;
}

/** Whether a look needs its own `Clip`, rather than just the frame that its parent dictates. */
export const needsOwnClip = ({ look, startFrame }: Phase): boolean =>
  look !== null && 'definition' in look && !(look.isStill && (startFrame !== null || look.frames <= 1));

export interface Keyframe {
  readonly frame: number;
  readonly pose: Pose;
  readonly isTweened: boolean;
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
 * labels (`mom=tense`) and of the parts in them (`mom.cloth`). A part without a name yet has only their endings, as `Suffixes`.
 */
export type QualifiedNames<Name extends string, Suffixes extends string> =
  Name | (string extends Suffixes ? never : `${Name}${Suffixes}`);

export class Part<N extends string = never, Suffixes extends string = string> {
  /** Only the compiler reads these. */
  declare readonly names?: N;
  declare readonly suffixes?: Suffixes;

  name: string | undefined;
  keyframes: readonly Keyframe[] = [{ frame: 0, pose: restPose(), isTweened: false, pace: even }];
  spans: readonly (readonly [from: number, to: number])[] | undefined;
  mask: Mask | undefined;
  shade: Shadow | undefined;
  tint: Tint | undefined;
  gazeRange: GazeRange | undefined;
  hangs: Hanging | undefined;
  isButton = false;
  isBrought: boolean | undefined;
  limb: string | undefined;
  joint: Joint | undefined;

  constructor(readonly phases: readonly Phase[]) {}

  /** Rules and scripts reach the part by this name. */
  named<M extends string>(name: M): Part<QualifiedNames<M, Suffixes>> {
    this.name = name;
    return this as unknown as Part<QualifiedNames<M, Suffixes>>;
  }

  /** Where the part stands at first. */
  at(place: Place): this {
    const [first, ...later] = this.keyframes as [Keyframe, ...Keyframe[]];
    this.keyframes = [{ ...first, pose: placed(first.pose, place) }, ...later];
    return this;
  }

  /**
   * Moves evenly from its last place to `place` and arrives at `frame`. What `place` leaves out stays as it is. A number makes
   * the pace uneven: -1 is slow at first, 1 is slow at the end.
   */
  to(frame: number, place: Place, pace: Pace | number = even): this {
    return this.addKeyframe(frame, place, true, typeof pace === 'number' ? uneven(pace) : pace);
  }

  /** Stays where it is until `frame`. */
  stayUntil(frame: number): this {
    return this.addKeyframe(frame, {}, true);
  }

  /** Stays where it is, then jumps to `place` at `frame`. */
  cut(frame: number, place: Place): this {
    return this.addKeyframe(frame, place, false);
  }

  /** Shown only from one frame to another, both included. Each further call adds such a stretch. */
  onFrames(from: number, to = Infinity): this {
    this.spans = [...(this.spans ?? []), [from, to]];
    return this;
  }

  isOn(frame: number): boolean {
    return !this.spans || this.spans.some(([from, to]) => frame >= from && frame <= to);
  }

  /** Moves back to where it stood at first and arrives at `frame`. */
  back(frame: number): this {
    this.keyframes = [...this.keyframes, { frame, pose: this.keyframes[0]!.pose, isTweened: true, pace: even }];
    return this;
  }

  /** Moves just as another part does. */
  like(other: Part<string>): this {
    this.keyframes = other.keyframes;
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
  followingGaze(...gazeRange: GazeRange): this {
    this.gazeRange = gazeRange;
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
   * the limb may turn far, the part in its lowest layer needs the joint about which it turns.
   */
  ofLimb(limb: string, joint?: Joint): this {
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
    return Object.assign(new Part(this.phases), this) as this;
  }

  private addKeyframe(frame: number, place: Place, isTweened: boolean, pace = even): this {
    const { pose } = last(this.keyframes)!;
    this.keyframes = [...this.keyframes, { frame, pose: placed(pose, place), isTweened, pace }];
    return this;
  }
}

/** A part that plays by itself from the first frame to the last. */
export const show = (look: Look): Part => new Part([{ from: 0, look, startFrame: null, advances: false, loops: true }]);

/** A look as such a part; a part is returned as it is. */
export const asPart = (look: Look | Part): Part => (look instanceof Part ? look : show(look));

/** A part that holds one frame of a clip. */
export const atFrame = (look: Look, frame: number): Part =>
  new Part([{ from: 0, look, startFrame: frame, advances: false, loops: true }]);

/** A part whose frames go with its parent's, from `startFrame` on. With `loops` false it stays on its last frame. */
export const inStep = (look: Look, startFrame: number, loops: boolean): Part =>
  new Part([{ from: 0, look, startFrame, advances: true, loops }]);

/**
 * One place in a clip that several looks fill in turn, each from its frame on; null leaves it empty.
 *
 *     sequence({ 0: paw.atFrame(14), 7: paw.atFrame(7), 53: paw.atFrame(14) }).at({ x: -69, y: 103.1 })
 */
export function sequence<N extends string>(partsByFrame: Record<number, Part<N> | null>): Part<N> {
  const phases = Object.entries(partsByFrame).map(([from, part]): Phase => {
    const phase = part?.phases[0] ?? { look: null, startFrame: null, advances: false, loops: true };
    return { ...phase, from: Number(from) };
  });
  return new Part<N>(phases);
}

/** Parts that are drawn only within an outline (an SVG path in the clip's pixels), or within several, each from its frame on. */
export function within<N extends string>(
  outline: string | Record<number, string | null>,
  parts: readonly Part<N>[],
  { x = 0, y = 0 } = {},
): readonly Part<N>[] {
  const outlines = typeof outline === 'string' ? { 0: outline } : outline;
  const mask = Object.entries(outlines).map(([from, path]) => ({
    from: Number(from),
    outline: path === null ? null : new Outline(path, x, y),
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
      parts.set(part, own.onFrames(Number(frame), Number(frame)));
    }
  return [...parts.values()];
}

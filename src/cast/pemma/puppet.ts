/**
 * What puppets are put together from: poses that are chosen by name, and limbs that know where they rest.
 *
 * A limb moves with the words of every part (`to`, `rest`, `cut`, `back`) and understands a few more, which tell a stance as one
 * would say it: `{ turned: 20, by: [0, -3] }`. They are measured from where the limb stands at first in its clip; only `at`
 * measures them from where it rests in the figure.
 */
import { held, Part, role, type ClipSymbol, type Place } from '../../stage/index.ts';
import { field, type Pose } from '../../stage/pose.ts';

/** One look for the whole clip, or several in turn, each from its frame on; null shows none. */
export type Turns<T> = T | Readonly<Record<number, T | null>>;

const comeInTurn = <T>(turns: Turns<T>): turns is Readonly<Record<number, T | null>> =>
  typeof turns === 'object' && turns !== null && 0 in turns;

/** Shows looks in turn in one place; `show` makes each of them a part. */
export function inTurn<T>(turns: Turns<T>, show: (look: T) => Part): Part {
  if (!comeInTurn(turns)) return show(turns);
  return role(Object.fromEntries(Object.entries(turns).map(([from, look]) => [from, look === null ? null : show(look)])));
}

/** Lets the frames of a clip that never plays be chosen by what they show. */
export const poses =
  <P extends string>(clip: ClipSymbol, named: Readonly<Record<P, number>>) =>
  (turns: Turns<P>): Part =>
    inTurn(turns, (pose) => held(clip, named[pose]));

export interface Stance extends Place {
  /** Degrees, clockwise. An arm turns about its joint, whatever belongs to a head about the neck. */
  turned?: number;
  /** To the right and down. */
  by?: readonly [x: number, y: number];
  /** For a head that is told by its face: how far the face moves, neck and all. */
  faceBy?: readonly [x: number, y: number];
  /** The angle itself, as the first of its two skews tells it; the second goes along. */
  slant?: number;
  /** How many times as long, from the joint on; and how many times as large. */
  longer?: number;
  larger?: number;
}

/** Where a head turns, and where its face lies. */
export interface Head {
  readonly neck: readonly [x: number, y: number];
  readonly face: readonly [x: number, y: number];
}

export class Limb<N extends string = never> extends Part<N> {
  private readonly resting: Pose;

  constructor(
    /** What it is in the figure, or what it goes along with. */
    readonly member: string,
    /** What it shows, with all that has been told of it so far. */
    look: Part<N>,
    private readonly head?: Head,
  ) {
    super(look.acts);
    Object.assign(this, look);
    this.resting = this.keys[0]!.pose;
  }

  override at(stance: Stance): this {
    return super.at(this.told(stance, this.resting));
  }

  override to(frame: number, stance: Stance, ease = 0): this {
    return super.to(frame, this.told(stance), ease);
  }

  override cut(frame: number, stance: Stance): this {
    return super.cut(frame, this.told(stance));
  }

  /** Moves to where it rests in the figure and arrives at `frame`. */
  home(frame: number): this {
    this.keys = [...this.keys, { frame, pose: this.resting, moves: true, ease: 0 }];
    return this;
  }

  /** A stance in the words of every part. */
  private told({ turned, by, faceBy, slant, longer = 1, larger = 1, ...place }: Stance, from = this.keys[0]!.pose): Place {
    const at = (which: keyof typeof field) => from[field[which]]!;
    const angle = slant === undefined ? turned : slant - at('skewX');
    if (angle !== undefined) place.skew ??= [at('skewX') + angle, at('skewY') + angle];
    if (longer !== 1 || larger !== 1) place.scale ??= [at('scaleX') * larger, at('scaleY') * larger * longer];
    if (this.head && (turned ?? by ?? faceBy) !== undefined) {
      const { neck, face } = this.head;
      const [x, y] = turnedAbout(neck, [at('x'), at('y')], turned ?? 0);
      const [faceX, faceY] = turnedAbout(neck, face, turned ?? 0);
      const [dx, dy] = faceBy ? [faceBy[0] + face[0] - faceX, faceBy[1] + face[1] - faceY] : (by ?? [0, 0]);
      return { x: x + dx, y: y + dy, ...place };
    }
    return by ? { x: at('x') + by[0], y: at('y') + by[1], ...place } : place;
  }
}

type Point = readonly [x: number, y: number];

function turnedAbout([x, y]: Point, point: Point, degrees: number): Point {
  const [dx, dy] = [point[0] - x, point[1] - y];
  const cos = Math.cos((degrees * Math.PI) / 180);
  const sin = Math.sin((degrees * Math.PI) / 180);
  return [x + dx * cos - dy * sin, y + dx * sin + dy * cos];
}

/** Limbs that move as one: `[...head.to(7, { turned: 5 }).back(20), body]`. */
export class Limbs implements Iterable<Limb> {
  private readonly limbs: readonly Limb[];

  constructor(...limbs: readonly Limb[]) {
    this.limbs = limbs;
  }

  [Symbol.iterator](): Iterator<Limb> {
    return this.limbs[Symbol.iterator]();
  }

  at(stance: Stance): this {
    return this.each((limb) => limb.at(stance));
  }

  to(frame: number, stance: Stance, ease?: number): this {
    return this.each((limb) => limb.to(frame, stance, ease));
  }

  rest(frame: number): this {
    return this.each((limb) => limb.rest(frame));
  }

  cut(frame: number, stance: Stance): this {
    return this.each((limb) => limb.cut(frame, stance));
  }

  back(frame: number): this {
    return this.each((limb) => limb.back(frame));
  }

  home(frame: number): this {
    return this.each((limb) => limb.home(frame));
  }

  private each(move: (limb: Limb) => void): this {
    this.limbs.forEach(move);
    return this;
  }
}

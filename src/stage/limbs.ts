/**
 * The rules may cut from one of somebody's clips to another midway. Her limbs then go on from where they were seen last, and are
 * where the new clip has them some ticks later.
 *
 * All goes there in a straight line, as matrices are mixed number by number: what is joined in both clips stays joined in between.
 * But what swings far shrinks on that way. So a forearm turns about its elbow, and only that goes straight.
 */
import { now } from './clip.ts';
import { inverse, matrixOf, times, type Matrix } from './matrix.ts';
import type { Joint } from './part.ts';
import type { Timeline, Track } from './timeline.ts';

/** So many ticks later. Whoever has not been seen for longer than the second number is there at once. */
const [lasts, longest] = [6, 8];

interface Limb {
  /** How far off it was at the cut, by how many degrees it was turned, and how many times as long it was. */
  readonly off: Matrix;
  readonly turn: number;
  readonly stretch: number;
  /** What takes all that belongs to it from where the clip has it to where it is seen. */
  readonly way: Float64Array;
}

export class Limbs {
  /** Those on their way. Most of the time there are none. */
  private limbs = new Map<string, Limb>();
  private since = -Infinity;
  /** What was seen last. */
  private timeline: Timeline | null = null;
  private frame = 0;
  private tick = -Infinity;

  /**
   * Asked for each clip that is drawn of her. The answer has those of its limbs that are on their way. On the screens two people share
   * a bearing, and only the first of them is followed: there nobody changes clips.
   */
  follow(timeline: Timeline, frame: number): ReadonlyMap<string, Limb> | null {
    if (!timeline.bones.size) return null;
    if (this.tick !== now) {
      if (timeline !== this.timeline) this.cutTo(timeline, frame);
      this.timeline = timeline;
      this.frame = frame;
      this.tick = now;
      if (this.limbs.size) this.goOn();
    }
    return timeline === this.timeline ? this.limbs : null;
  }

  private cutTo({ bones }: Timeline, frame: number): void {
    const [before, limbs] = [this.timeline?.bones, this.limbs];
    this.limbs = new Map();
    this.since = now;
    // Seated, or in another dress, she is put together in another way
    if (now - this.tick > longest || bones.get('body')?.clip !== before?.get('body')?.clip) return;
    for (const [name, bone] of bones) {
      const last = before!.get(name);
      if (last?.clip !== bone.clip) continue;
      const [from, to, limb] = [told(last, this.frame), told(bone, frame), limbs.get(name)];
      const seen = limb ? times(limb.way as unknown as Matrix, from) : from;
      this.limbs.set(name, {
        off: seen.map((number, i) => number - to[i]!) as unknown as Matrix,
        // The short way round
        turn: ((direction(seen) - direction(to) + 540) % 360) - 180,
        stretch: length(seen) / length(to),
        way: Float64Array.of(1, 0, 0, 1, 0, 0, 1),
      });
    }
  }

  private goOn(): void {
    const gone = (now - this.since + 1) / lasts;
    if (gone >= 1) return this.limbs.clear();
    const left = 1 - gone * gone * (3 - 2 * gone);
    this.limbs.forEach(({ off, turn, stretch, way }, name) => {
      const bone = this.timeline!.bones.get(name)!;
      const to = told(bone, this.frame);
      const mixed = to.map((number, i) => number + left * off[i]!) as unknown as Matrix;
      if (bone.joint) {
        const [x, y] = pointOf(mixed, bone.joint);
        way.set(matrixOf({ x, y, turn: left * turn, scale: 1 + left * (stretch - 1), reg: pointOf(to, bone.joint) }));
      } else way.set(times(mixed, inverse(to)));
    });
  }
}

/** Where its clip has it. */
const told = ({ matrices, stride }: Track, frame: number): Matrix =>
  matrices.slice(stride * frame, stride * frame + 6) as unknown as Matrix;

/** Bones are drawn upright. */
const direction = ([, , c, d]: Matrix): number => (Math.atan2(-c, d) * 180) / Math.PI;
const length = ([, , c, d]: Matrix): number => Math.hypot(c, d);

const pointOf = ([a, b, c, d, x, y]: Matrix, [u, v]: Joint): Joint => [a * u + c * v + x, b * u + d * v + y];

/**
 * The rules may cut from one of somebody's clips to another midway. Her limbs then go on from where they were seen last, and are
 * where the new clip has them some ticks later.
 *
 * Matrices are mixed number by number: what is joined in both clips stays joined in between, however far an arm swings.
 */
import { now } from './clip.ts';
import { times, type Matrix } from './matrix.ts';
import type { Timeline, Track } from './timeline.ts';

/** So many ticks later. Whoever has not been seen for longer than the second number is there at once. */
const [lasts, longest] = [6, 8];

interface Limb {
  /** How far off it was at the cut. */
  readonly off: Matrix;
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

  /** This is seen now. The answer has its limbs. */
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
      const [from, to, limb] = [matrixOf(last, this.frame), matrixOf(bone, frame), limbs.get(name)];
      const seen = limb ? times(limb.way as unknown as Matrix, from) : from;
      const off = seen.map((number, i) => number - to[i]!) as unknown as Matrix;
      this.limbs.set(name, { off, way: Float64Array.of(1, 0, 0, 1, 0, 0, 1) });
    }
  }

  private goOn(): void {
    const gone = (now - this.since + 1) / lasts;
    if (gone >= 1) return this.limbs.clear();
    const left = 1 - gone * gone * (3 - 2 * gone);
    this.limbs.forEach(({ off, way }, name) => {
      const { matrices: m, stride } = this.timeline!.bones.get(name)!;
      const at = stride * this.frame;
      const area = m[at]! * m[at + 3]! - m[at + 1]! * m[at + 2]!;
      // What is left of `off`, times the inverse of where the bone is told to be: first to the right, then down
      for (let i = 0; i < 2; i++) {
        const u = (left * (off[i]! * m[at + 3]! - off[i + 2]! * m[at + 1]!)) / area;
        const v = (left * (off[i + 2]! * m[at]! - off[i]! * m[at + 2]!)) / area;
        way[i] = 1 - i + u;
        way[i + 2] = i + v;
        way[i + 4] = left * off[i + 4]! - u * m[at + 4]! - v * m[at + 5]!;
      }
    });
  }
}

const matrixOf = ({ matrices, stride }: Track, frame: number): Matrix =>
  matrices.slice(stride * frame, stride * frame + 6) as unknown as Matrix;

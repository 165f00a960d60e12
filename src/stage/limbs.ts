/**
 * The rules may cut from one clip of a character to another midway. Her limbs then move on from where they were last drawn, and
 * reach their places in the new clip some ticks later.
 *
 * Matrices are interpolated linearly, so parts that are joined in both clips stay joined in between. But a part that turns far
 * would shrink on the way. So a forearm turns about its elbow, and only the elbow moves in a straight line.
 */
import { currentTick } from './clip.ts';
import { inverse, matrixOf, times, type Matrix } from './matrix.ts';
import type { Joint } from './part.ts';
import type { Timeline, Track } from './timeline.ts';

/** The number of ticks that this takes, and the number without being drawn after which she is in her new place at once. */
const [transitionTicks, maxUndrawnTicks] = [6, 8];

interface Limb {
  /** At the cut, compared with the new clip: how far off it was, by how many degrees turned, and how many times as long. */
  readonly off: Matrix;
  readonly turn: number;
  readonly stretch: number;
  /** The matrix that moves all its parts from their places in the clip to where they are drawn. */
  readonly shift: Float64Array;
}

export class Limbs {
  /** Those on their way. Most of the time there are none. */
  private limbs = new Map<string, Limb>();
  private since = -Infinity;
  /** What was drawn last. */
  private timeline: Timeline | null = null;
  private frame = 0;
  private tick = -Infinity;

  /**
   * Called for each part of a limb that is drawn. Returns the limbs that are on their way. On the screens two people share a
   * bearing, and only the first of them is followed: nobody changes clips there.
   */
  follow(timeline: Timeline, frame: number): ReadonlyMap<string, Limb> | null {
    if (!timeline.bones.size) return null;
    if (this.tick !== currentTick) {
      if (timeline !== this.timeline) this.cutTo(timeline, frame);
      this.timeline = timeline;
      this.frame = frame;
      this.tick = currentTick;
      if (this.limbs.size) this.advance();
    }
    return timeline === this.timeline ? this.limbs : null;
  }

  private cutTo({ bones }: Timeline, frame: number): void {
    const [before, limbs] = [this.timeline?.bones, this.limbs];
    this.limbs = new Map();
    this.since = currentTick;
    // Seated, or in another dress, she is built from other parts
    if (currentTick - this.tick > maxUndrawnTicks || bones.get('body')?.clip !== before?.get('body')?.clip) return;
    for (const [name, bone] of bones) {
      const last = before!.get(name);
      if (last?.clip !== bone.clip) continue;
      const [from, to, limb] = [matrixAt(last, this.frame), matrixAt(bone, frame), limbs.get(name)];
      const seen = limb ? times(limb.shift as unknown as Matrix, from) : from;
      this.limbs.set(name, {
        off: seen.map((number, i) => number - to[i]!) as unknown as Matrix,
        // The short way round
        turn: ((direction(seen) - direction(to) + 540) % 360) - 180,
        stretch: length(seen) / length(to),
        shift: Float64Array.of(1, 0, 0, 1, 0, 0, 1),
      });
    }
  }

  private advance(): void {
    const progress = (currentTick - this.since + 1) / transitionTicks;
    if (progress >= 1) return this.limbs.clear();
    const remaining = 1 - progress * progress * (3 - 2 * progress);
    this.limbs.forEach(({ off, turn, stretch, shift }, name) => {
      const bone = this.timeline!.bones.get(name)!;
      const to = matrixAt(bone, this.frame);
      const mixed = to.map((number, i) => number + remaining * off[i]!) as unknown as Matrix;
      if (bone.joint) {
        const [x, y] = pointOf(mixed, bone.joint);
        shift.set(matrixOf({ x, y, turn: remaining * turn, scale: 1 + remaining * (stretch - 1), reg: pointOf(to, bone.joint) }));
      } else shift.set(times(mixed, inverse(to)));
    });
  }
}

/** Where its clip has it. */
const matrixAt = ({ matrices, stride }: Track, frame: number): Matrix =>
  matrices.slice(stride * frame, stride * frame + 6) as unknown as Matrix;

/** Bones are drawn upright. */
const direction = ([, , c, d]: Matrix): number => (Math.atan2(-c, d) * 180) / Math.PI;
const length = ([, , c, d]: Matrix): number => Math.hypot(c, d);

const pointOf = ([a, b, c, d, x, y]: Matrix, [u, v]: Joint): Joint => [a * u + c * v + x, b * u + d * v + y];

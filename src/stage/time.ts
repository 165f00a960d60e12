/**
 * The game's time: each tick advances it by 25 milliseconds, in the browser as in a test that ticks by hand. Moves that are given
 * in milliseconds and delayed calls run on it.
 */

export const ticksPerSecond = 40;
export const tickLength = 1000 / ticksPerSecond;

type Ease = (t: number) => number;

export const ease = {
  even: (t: number) => t,
  quadIn: (t: number) => t * t,
  quadInOut: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  sineOut: (t: number) => Math.sin((t * Math.PI) / 2),
  /** Draws back before it starts. */
  backIn: (t: number) => t * t * (2.7 * t - 1.7),
  /** Shoots a little past its end and comes back. */
  backOut: (t: number) => 1 + (t - 1) * (t - 1) * (2.7 * (t - 1) + 1.7),
} satisfies Record<string, Ease>;

interface Step {
  readonly length: number;
  readonly to?: Record<string, number>;
  readonly ease: Ease;
  readonly then?: () => void;
}

/** Animates an object's numeric properties, step by step. */
class Tween {
  private readonly steps: Step[] = [];
  private at = 0;
  private spent = 0;
  private from: Record<string, number> | null = null;
  private endless = false;

  constructor(private readonly target: object) {}

  to(values: Record<string, number>, length: number, curve: Ease = ease.even): this {
    this.steps.push({ length, to: values, ease: curve });
    return this;
  }

  wait(length: number): this {
    this.steps.push({ length, ease: ease.even });
    return this;
  }

  call(then: () => void): this {
    this.steps.push({ length: 0, ease: ease.even, then });
    return this;
  }

  /** Starts over after the last step, until it is stopped. */
  forever(): this {
    this.endless = true;
    return this;
  }

  stop(): void {
    running.delete(this);
  }

  /** Advances by this many milliseconds. */
  advance(length: number): void {
    this.spent += length;
    const target = this.target as Record<string, number>;
    while (running.has(this)) {
      const step = this.steps[this.at];
      if (!step) {
        if (!this.endless) return this.stop();
        this.at = 0;
        continue;
      }
      if (step.to && !this.from) this.from = Object.fromEntries(Object.keys(step.to).map((key) => [key, target[key]!]));
      const done = step.length === 0 ? 1 : Math.min(1, this.spent / step.length);
      for (const key in step.to) {
        const from = this.from![key]!;
        target[key] = done === 1 ? step.to[key]! : from + (step.to[key]! - from) * step.ease(done);
      }
      if (done < 1) return;
      this.spent -= step.length;
      this.from = null;
      this.at++;
      step.then?.();
    }
  }
}

const running = new Set<Tween>();

/** Starts a move; its steps are chained to it: `tween(panel).to({ y: 20 }, 1000, ease.backOut)`. */
export function tween(target: object): Tween {
  const move = new Tween(target);
  running.add(move);
  return move;
}

/** Calls `then` this many milliseconds from now. */
export const after = (length: number, then: () => void): Tween => tween({}).wait(length).call(then);

export function passTime(): void {
  // Loops over a copy: a move that a step starts must not advance before the next tick
  for (const move of [...running]) move.advance(tickLength);
}

/** Cancels all moves and delayed calls. */
export const stopTime = (): void => running.clear();

import type { Arrival } from './arrival.ts';
import { Swing, type Hanging } from './hanging.ts';
import { Limbs } from './limbs.ts';
import type { Scope } from './scope.ts';

/** What carries over from one clip of a character to the next. `place` in `draw.ts` applies it to her parts. */
export class Bearing {
  readonly gaze = new Gaze();
  /** How many pixels she leans to the right for each one above the ground. */
  lean = 0;
  /** Where the ground is, in her own pixels. */
  ground = 0;
  /** Her hair, her skirt and the like, as they swing. */
  private readonly swings = new Map<Hanging, Swing>();
  readonly limbs = new Limbs();
  /** What she has been brought last. */
  arrival: Arrival | null = null;

  /** Applies her lean; her feet stay where they are. */
  tilt({ matrix: m }: Scope): void {
    const { lean, ground } = this;
    m[0]! -= lean * m[1]!;
    m[2]! -= lean * m[3]!;
    m[4]! += lean * ground * m[3]!;
  }

  /** Swings a part that hangs on her. */
  swing({ matrix, sheet }: Scope, hangs: Hanging): void {
    let swing = this.swings.get(hangs);
    if (!swing) this.swings.set(hangs, (swing = new Swing()));
    swing.bend(matrix, hangs, sheet.scaleX);
  }
}

/** Turns her eyes towards something, unless her clip sets where they look: see `Part.followingGaze`. */
export class Gaze {
  /** Where she looks, on the stage. */
  x = 0;
  y = 0;
  /** From 0, straight ahead as she is drawn, to 1. */
  strength = 0;

  /** Turns an iris in its eye. */
  turn({ matrix: iris, sheet }: Scope, { matrix: eye }: Scope, [aside, up, down]: GazeRange): void {
    if (!this.strength) return;
    const stage = sheet.canvas.matrix;
    const right = stage[0]! * this.x + stage[4]! - iris[4]!;
    const below = stage[3]! * this.y + stage[5]! - iris[5]!;
    const far = Math.hypot(right, below);
    const size = Math.sqrt(Math.abs(eye[0]! * eye[3]! - eye[1]! * eye[2]!));
    // Keeps her from squinting at things close to her face
    const much = (this.strength * size) / Math.max(far, 90 * stage[0]!);
    iris[4]! += right * much * aside;
    iris[5]! += below * much * (below < 0 ? up : down);
  }
}

/** How far an iris can go aside, up and down, in the pixels of its eye. */
export type GazeRange = readonly [aside: number, up: number, down: number];

/** The state in which something is drawn: its matrix on the canvas, mask, shadow and so on. What lies within it inherits this. */
import type { Bearing } from './bearing.ts';
import type { Shadow } from './part.ts';
import { matrixSize } from './pose.ts';
import type { Mask, Sheet } from './sheet.ts';

export class Scope {
  /** Its last number is the alpha. */
  readonly matrix = new Float64Array(matrixSize);
  mask: Mask | null = null;
  shadow: Shadow | null = null;
  /** That of the character it belongs to. */
  bearing: Bearing | null = null;
  /** The matrix of the thing that it belongs to, if the player may have brought that: see `Part.brought`. */
  thing: Float64Array | null = null;
  private inner: Scope | undefined;

  constructor(readonly sheet: Sheet) {}

  /** The scope of something within this one, whose matrix starts at `at` in `matrices`. The next call overwrites the result. */
  within(matrices: Float32Array | Float64Array, at = 0): Scope {
    const inner = (this.inner ??= new Scope(this.sheet));
    const [outer, own] = [this.matrix, inner.matrix];
    for (let column = 0; column < 6; column += 2) {
      const u = matrices[at + column]!;
      const v = matrices[at + column + 1]!;
      own[column] = outer[0]! * u + outer[2]! * v;
      own[column + 1] = outer[1]! * u + outer[3]! * v;
    }
    own[4]! += outer[4]!;
    own[5]! += outer[5]!;
    own[6] = outer[6]! * matrices[at + 6]!;
    inner.mask = this.mask;
    inner.shadow = this.shadow;
    inner.bearing = this.bearing;
    inner.thing = this.thing;
    return inner;
  }
}

/** Where something stands on the canvas, and what is in force there. All that stands within it begins with the same. */
import type { Bearing } from './bearing.ts';
import type { Shadow } from './part.ts';
import { matrixSize } from './pose.ts';
import type { Mask, Sheet } from './sheet.ts';

export class Scope {
  /** With its alpha. */
  readonly matrix = new Float64Array(matrixSize);
  mask: Mask | null = null;
  shadow: Shadow | null = null;
  /** Of whoever it belongs to. */
  bearing: Bearing | null = null;
  /** Where the thing is that it belongs to, if a finger may have brought that. */
  thing: Float64Array | null = null;
  private inner: Scope | undefined;

  constructor(readonly sheet: Sheet) {}

  /** What stands within it, by the matrix that `matrices` holds from `at` on. The next one that is asked for is written over it. */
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

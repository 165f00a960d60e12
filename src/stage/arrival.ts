/**
 * What the player brings a character is in her hand at once, as far as her clip is concerned. It is drawn above everything else,
 * gliding there from where it was let go.
 */
import { transformed, union, type Box } from './box.ts';
import type { Drawing } from './drawing.ts';
import { inverse, times, type Matrix } from './matrix.ts';
import type { Picture } from './picture.ts';
import { Scope } from './scope.ts';
import type { Mark, Mask, Sheet } from './sheet.ts';

export class Arrival {
  /** The share of the way that is left, from 1 to 0. */
  remaining = 1;

  constructor(
    private readonly from: Stance,
    /** What she held before: it does not glide. */
    private readonly heldBefore: ReadonlySet<Picture | Drawing>,
  ) {}

  brings(look: Picture | Drawing): boolean {
    return this.remaining > 0 && !this.heldBefore.has(look);
  }

  /** Lists what she is brought, where it is on its way now. Its masks move along. */
  list(marks: readonly Mark[], sheet: Sheet): void {
    const way = new Scope(sheet);
    way.matrix.set([...this.shift(marks, sheet.canvas.matrix), 1]);
    const onItsWay = (matrix: Float64Array) => way.within(matrix).matrix.slice();
    const along = (mask: Mask | null): Mask | null =>
      mask && { ...mask, matrix: onItsWay(mask.matrix), outer: along(mask.outer) };
    for (const mark of marks) sheet.add(mark.look, { ...mark, matrix: onItsWay(mark.matrix), mask: along(mark.mask) });
  }

  /** The matrix that moves it from its place in the clip to where it is drawn now. `canvas` is the matrix of the whole canvas. */
  private shift(marks: readonly Mark[], canvas: Float64Array): Matrix {
    const [scaleX, , , scaleY, left, top] = canvas as unknown as Matrix;
    const { from } = this;
    const to = stanceOf(marks, marks[0]!.thing!);
    const turned = from.turn - to.turn;
    const turn = this.remaining * Math.atan2(Math.sin(turned), Math.cos(turned));
    const larger = (from.size * scaleX) / to.size;
    // A thing held in several parts, such as a vacuum cleaner, is spread out: it takes up more room without being larger
    const isSpread = marks.some(({ thing }) => thing !== marks[0]!.thing);
    const size = 1 + this.remaining * ((isSpread ? Math.max(1, larger) : larger) - 1);
    const [cos, sin] = [size * Math.cos(turn), size * Math.sin(turn)];
    const x = to.x + this.remaining * (from.x * scaleX + left - to.x);
    const y = to.y + this.remaining * (from.y * scaleY + top - to.y);
    return times([cos, sin, -sin, cos, x, y], [1, 0, 0, 1, -to.x, -to.y]);
  }
}

/** Where the middle of a thing is, how large it is and how it is turned. */
interface Stance {
  readonly x: number;
  readonly y: number;
  readonly size: number;
  readonly turn: number;
}

const sizeOf = ([a, b, c, d]: Matrix, [left, top, right, bottom]: Box): number =>
  Math.sqrt(Math.abs(a * d - b * c) * (right - left) * (bottom - top));

/** The stance of a thing whose matrix is `thing`. It is measured along its largest picture: tilting does not make it larger. */
export function stanceOf(marks: readonly Mark[], thing: Float64Array): Stance {
  // Masked parts lie within the others
  const outer = marks.filter(({ mask }) => !mask);
  const parts = (outer.length ? outer : marks).map(({ look, matrix }) => ({
    box: 'drawing' in look ? look.box : ([0, 0, look.width, look.height] as const),
    matrix: matrix as unknown as Matrix,
  }));
  const { matrix } = parts.reduce((one, other) => (sizeOf(other.matrix, other.box) > sizeOf(one.matrix, one.box) ? other : one));
  const box = union(parts.map((part) => transformed(part.box, Float64Array.from(times(inverse(matrix), part.matrix)))));
  const [, , , , x, y] = times(matrix, [1, 0, 0, 1, (box[0] + box[2]) / 2, (box[1] + box[3]) / 2]);
  return { x, y, size: sizeOf(matrix, box), turn: Math.atan2(-thing[2]!, thing[3]!) };
}

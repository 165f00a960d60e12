import { boxOf, type Box } from './box.ts';
import { newPath } from './canvas.ts';

/** Parts may be drawn only within one. It is told as in an SVG path, from `x` and `y`; the browser's own path is made once it is needed. */
export class Outline {
  private made: Path2D | undefined;

  constructor(
    private readonly told: string,
    readonly x: number,
    readonly y: number,
  ) {}

  get path(): Path2D {
    return (this.made ??= newPath(this.told));
  }

  get box(): Box {
    const [left, top, right, bottom] = boxOf(this.told);
    return [left + this.x, top + this.y, right + this.x, bottom + this.y];
  }
}

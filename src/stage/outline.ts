import { boxOf, type Box } from './box.ts';
import { newPath } from './canvas.ts';

/** The shape of a mask: an SVG path, relative to `x` and `y`. The browser's path object is created on first use. */
export class Outline {
  private made: Path2D | undefined;

  constructor(
    private readonly svgPath: string,
    readonly x: number,
    readonly y: number,
  ) {}

  get path(): Path2D {
    return (this.made ??= newPath(this.svgPath));
  }

  get box(): Box {
    const [left, top, right, bottom] = boxOf(this.svgPath);
    return [left + this.x, top + this.y, right + this.x, bottom + this.y];
  }
}

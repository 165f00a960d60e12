/**
 * What is drawn by code rather than loaded as a picture: shapes with a fill or a line, and anything else that can draw itself.
 */
import { newPath, type Context } from './canvas.ts';
import { boxOf, expanded, type Box } from './box.ts';

export interface Drawing {
  readonly drawing: true;
  /** Too faint to be seen, but it can be touched. */
  readonly unseen?: boolean;
  /** How far it reaches, in its own pixels. */
  readonly box: Box;
  draw(context: Context): void;
  /** Whether a point in the drawing's own pixels lies on something drawn. */
  covers(x: number, y: number, context: Context): boolean;
}

type Stops = readonly (readonly [ratio: number, color: string])[];

type Paint =
  | string
  | { readonly linear: readonly [x0: number, y0: number, x1: number, y1: number]; readonly stops: Stops }
  | { readonly radial: readonly [x0: number, y0: number, r0: number, x1: number, y1: number, r1: number]; readonly stops: Stops };

function mixed(context: Context, paint: Paint): string | CanvasGradient {
  if (typeof paint === 'string') return paint;
  const gradient =
    'linear' in paint ? context.createLinearGradient(...paint.linear) : context.createRadialGradient(...paint.radial);
  for (const [ratio, color] of paint.stops) gradient.addColorStop(ratio, color);
  return gradient;
}

/** Things fainter than this cannot be touched: more than one level of 255 has to show. To be seen, they need more. */
export const faintest = 1.5 / 255;
const faintestSeen = 4 / 255;

const alphaOf = (paint: Paint): number => {
  const alpha = typeof paint === 'string' && /^rgba\(.*,\s*([\d.]+)\s*\)$/.exec(paint)?.[1];
  return alpha ? Number(alpha) : 1;
};

/** An outline, written as in an SVG path, filled with a colour or a gradient. */
export function filled(outline: string, paint: Paint): Drawing {
  let path: Path2D | undefined;
  let reach: Box | undefined;
  let fill: string | CanvasGradient | undefined;
  const alpha = alphaOf(paint);
  return {
    drawing: true,
    unseen: alpha < faintestSeen,
    get box() {
      return (reach ??= boxOf(outline));
    },
    draw(context) {
      context.fillStyle = fill ??= mixed(context, paint);
      context.fill((path ??= newPath(outline)));
    },
    covers: (x, y, context) => alpha > faintest && context.isPointInPath((path ??= newPath(outline)), x, y),
  };
}

/** An outline drawn as a line with round ends. */
export function lined(outline: string, paint: Paint, width: number): Drawing {
  let path: Path2D | undefined;
  let reach: Box | undefined;
  let stroke: string | CanvasGradient | undefined;
  const prepare = (context: Context) => {
    context.strokeStyle = stroke ??= mixed(context, paint);
    context.lineWidth = width;
    context.lineCap = context.lineJoin = 'round';
    return (path ??= newPath(outline));
  };
  return {
    drawing: true,
    get box() {
      return (reach ??= expanded(boxOf(outline), width / 2));
    },
    draw: (context) => context.stroke(prepare(context)),
    covers: (x, y, context) => context.isPointInStroke(prepare(context), x, y),
  };
}

/** A rectangle as an outline. */
export const box = (x: number, y: number, width: number, height: number): string => `M${x} ${y}h${width}v${height}h${-width}Z`;

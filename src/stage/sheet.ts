/**
 * What a clip shows, as a list of marks: one for each picture or drawing, from the bottom up, with its matrix on the canvas, its
 * mask and its shadow. `draw.ts` writes the list, here it is painted.
 */
import { transformed } from './box.ts';
import type { Context } from './canvas.ts';
import type { Drawing } from './drawing.ts';
import { fingerprintOf, mixIn, mixInAll } from './fingerprint.ts';
import type { Outline } from './outline.ts';
import type { Shadow } from './part.ts';
import type { Picture } from './picture.ts';
import { matrixSize } from './pose.ts';
import { Reused } from './reused.ts';
import { Scope } from './scope.ts';
import { noStills, type Still } from './still.ts';

/** Only what lies within the outline is drawn. */
export interface Mask {
  readonly outline: Outline;
  readonly matrix: Float64Array;
  /** An outer mask that applies as well. */
  readonly outer: Mask | null;
}

export class Mark {
  look!: Picture | Drawing;
  /** Its last number is the alpha. */
  readonly matrix = new Float64Array(matrixSize);
  mask: Mask | null = null;
  shadow: Shadow | null = null;
  /** The matrix of the thing that it belongs to, if the player may have brought that: see `Part.brought`. */
  thing: Float64Array | null = null;
  /** Its fingerprint, and the revision of the sheet in which that last changed. */
  fingerprint = 0;
  changedAt = 0;
  /** It paints nothing outside this box of the canvas. */
  left = 0;
  top = 0;
  right = 0;
  bottom = 0;
}

export class Sheet {
  readonly marks = new Reused(() => new Mark());
  /** The outermost scope: everything on the list lies within it. */
  readonly canvas = new Scope(this);
  /** Pixels of the canvas per pixel of the game. */
  scaleX = 1;
  scaleY = 1;
  /** How often it has been written. */
  revision = 0;

  /** The game's origin lies at `x` and `y` of the canvas. */
  begin(scaleX: number, scaleY: number, x = 0, y = 0): void {
    this.revision++;
    this.marks.length = 0;
    this.canvas.matrix.set([scaleX, 0, 0, scaleY, x, y, 1]);
    this.scaleX = scaleX;
    this.scaleY = scaleY;
  }

  /** The fingerprint of all that is on it. */
  get fingerprint(): number {
    let fingerprint = 0;
    for (let i = 0; i < this.marks.length; i++) fingerprint = mixIn(fingerprint, this.marks.at(i).fingerprint);
    return fingerprint;
  }

  get sharpness(): number {
    return Math.max(this.scaleX, this.scaleY);
  }

  add(look: Picture | Drawing, { matrix, mask, shadow, thing }: Pick<Mark, 'matrix' | 'mask' | 'shadow' | 'thing'>): void {
    const mark = this.marks.next();
    const { matrix: m } = mark;
    for (let i = 0; i < matrixSize; i++) m[i] = matrix[i]!;
    mark.mask = mask;
    mark.shadow = shadow;
    mark.thing = thing;

    let fingerprint = mixInAll(mixIn(fingerprintOf('drawing' in look ? look : look.source), fingerprintOf(shadow)), m);
    for (let next = mask; next; next = next.outer)
      fingerprint = mixInAll(mixIn(fingerprint, fingerprintOf(next.outline)), next.matrix);
    // Most marks have not changed since the last revision, and neither have their boxes
    if (mark.look === look && mark.fingerprint === fingerprint) return;
    mark.look = look;
    mark.fingerprint = fingerprint;
    mark.changedAt = this.revision;

    if (!('drawing' in look)) {
      whole[2] = look.width;
      whole[3] = look.height;
    }
    transformed('drawing' in look ? look.box : whole, m, reach);
    // Antialiasing reaches into the next pixel; a shadow is offset, and its blur makes it larger
    const margin = 1 + (shadow ? this.sharpness * (Math.max(Math.abs(shadow.x), Math.abs(shadow.y)) + 2 * shadow.blur) : 0);
    mark.left = Math.floor(reach[0] - margin);
    mark.top = Math.floor(reach[1] - margin);
    mark.right = Math.ceil(reach[2] + margin);
    mark.bottom = Math.ceil(reach[3] + margin);
  }

  /** Whether any of these marks has changed since an earlier revision. */
  hasChanged(from: number, to: number, revision: number): boolean {
    if (to > this.marks.length) return true;
    for (let i = from; i < to; i++) if (this.marks.at(i).changedAt > revision) return true;
    return false;
  }

  /** Paints all marks, or some, but only within a box of the canvas. */
  paint(
    context: Context,
    left: number,
    top: number,
    right: number,
    bottom: number,
    stills: readonly Still[] = noStills,
    from = 0,
    to = this.marks.length,
  ): void {
    context.save();
    clipToBox(context, left, top, right, bottom);
    context.save();
    let mask: Mask | null = null;
    for (let i = from; i < to; i++) {
      for (const still of stills)
        if (still.isValid && still.from === i) {
          context.restore();
          context.save();
          mask = null;
          context.drawImage(still.canvas, left, top, right - left, bottom - top, left, top, right - left, bottom - top);
          i = still.to;
        }
      if (i >= to) break;
      const mark = this.marks.at(i);
      if (mark.left >= right || mark.top >= bottom || mark.right <= left || mark.bottom <= top) continue;
      if (mark.mask !== mask) {
        // Back to a canvas without masks
        context.restore();
        context.save();
        mask = mark.mask;
        if (mask) clipTo(context, mask);
      }
      if (mark.shadow) this.cast(context, mark, mark.shadow);
      const { look, matrix } = mark;
      transform(context, matrix);
      context.globalAlpha = matrix[6]!;
      if ('drawing' in look) look.draw(context);
      else if (look.source) context.drawImage(look.source, 0, 0, look.width, look.height);
      if (mark.shadow) context.restore();
    }
    context.restore();
    context.restore();
  }

  /** Shadows are in canvas pixels, whatever the matrix. Browsers compute them for the whole clipping region: keep it small. */
  private cast(context: Context, mark: Mark, { color, x, y, blur }: Shadow): void {
    context.save();
    clipToBox(context, mark.left, mark.top, mark.right, mark.bottom);
    context.shadowColor = color;
    context.shadowOffsetX = x * this.scaleX;
    context.shadowOffsetY = y * this.scaleY;
    context.shadowBlur = blur * this.sharpness;
  }
}

/** Reused by `add`: the box of a picture in its own pixels, and that of a mark on the canvas. */
const whole: [number, number, number, number] = [0, 0, 0, 0];
const reach: [number, number, number, number] = [0, 0, 0, 0];

function clipToBox(context: Context, left: number, top: number, right: number, bottom: number): void {
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.beginPath();
  context.rect(left, top, right - left, bottom - top);
  context.clip();
}

function clipTo(context: Context, { outline, matrix, outer }: Mask): void {
  if (outer) clipTo(context, outer);
  transform(context, matrix);
  context.translate(outline.x, outline.y);
  context.clip(outline.path);
}

function transform(context: Context, m: Float64Array): void {
  context.setTransform(m[0]!, m[1]!, m[2]!, m[3]!, m[4]!, m[5]!);
}

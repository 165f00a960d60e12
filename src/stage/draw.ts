/**
 * Lists what a clip shows, as its timeline and its own state have it, from the bottom layer up. Clips in which nothing plays by
 * itself are listed straight from their symbol.
 */
import type { Arrival } from './arrival.ts';
import type { Bearing, Gaze, Leeway } from './bearing.ts';
import { contextOf, newCanvas, type Context } from './canvas.ts';
import type { Clip } from './clip.ts';
import type { Drawing } from './drawing.ts';
import { Swing, type Hanging } from './hanging.ts';
import type { Outline } from './outline.ts';
import type { Shadow } from './part.ts';
import type { Picture } from './picture.ts';
import { matrixSize } from './pose.ts';
import { Sheet, type Mark, type Mask } from './sheet.ts';
import { tintPixels } from './tint.ts';
import type { Timeline, Track } from './timeline.ts';

/** The matrices and alphas of the clips that are being listed, one inside another. */
const depthLimit = 64;
const stack = new Float64Array(depthLimit * matrixSize);

/** Fainter than this nothing shows. */
const unseen = 1 / 512;

/** Where they are listed. */
let sheet: Sheet;
/** Of whoever is being listed. */
let bearing: Bearing | null = null;
/** Where the thing is that is being listed, if a finger may have brought it. */
let thing: Float64Array | null = null;
/** What somebody has just been brought comes last, above all else. */
const coming = new Sheet();
let arrival: Arrival | null = null;

/** Draws all that a clip shows now, over what is there. */
export function draw(clip: Clip, context: Context, scaleX: number, scaleY = scaleX, x = 0, y = 0): void {
  const { width, height } = context.canvas;
  const marks = new Sheet();
  list(clip, marks, scaleX, scaleY, x, y);
  marks.paint(context, 0, 0, width, height);
}

/** Lists it for a canvas on which the clip's origin lies at `x` and `y`. */
export function list(clip: Clip, on: Sheet, scaleX: number, scaleY: number, x = 0, y = 0): void {
  sheet = on;
  sheet.begin(scaleX, scaleY);
  coming.begin(scaleX, scaleY);
  clip.readMatrix(own);
  stack.set([scaleX, 0, 0, scaleY, x, y, 1]);
  if (clip.visible) {
    place(own, 0, 0);
    listFrame(clip.timeline, clip.frame, clip, 1, null, null);
    if (coming.marks.length) listComing(coming.marks.all, arrival!);
  }
}
const own = new Float64Array(matrixSize);

/** Sets the matrix one level deeper to that of `depth` with `pose` within it. */
function place(pose: Float32Array | Float64Array, at: number, depth: number): void {
  const from = depth * matrixSize;
  const to = from + matrixSize;
  for (let column = 0; column < 6; column += 2) {
    const u = pose[at + column]!;
    const v = pose[at + column + 1]!;
    stack[to + column] = stack[from]! * u + stack[from + 2]! * v;
    stack[to + column + 1] = stack[from + 1]! * u + stack[from + 3]! * v;
  }
  stack[to + 4]! += stack[from + 4]!;
  stack[to + 5]! += stack[from + 5]!;
  stack[to + 6] = stack[from + 6]! * pose[at + 6]!;
}

/** Turns an iris that has just been placed in an eye at `depth`. */
function turn([aside, up, down]: Leeway, { x, y, strength }: Gaze, depth: number): void {
  const [eye, iris] = [depth * matrixSize, (depth + 1) * matrixSize];
  // The first matrix is that of the canvas
  const right = stack[0]! * x + stack[4]! - stack[iris + 4]!;
  const below = stack[3]! * y + stack[5]! - stack[iris + 5]!;
  const far = Math.hypot(right, below);
  const size = Math.sqrt(Math.abs(stack[eye]! * stack[eye + 3]! - stack[eye + 1]! * stack[eye + 2]!));
  // What is close to her face makes nobody squint
  const much = (strength * size) / Math.max(far, 90 * stack[0]!);
  stack[iris + 4]! += right * much * aside;
  stack[iris + 5]! += below * much * (below < 0 ? up : down);
}

/** Lets somebody who has just been placed at `depth` lean from where she stands. */
function tilt({ lean, ground }: Bearing, depth: number): void {
  const at = depth * matrixSize;
  stack[at]! -= lean * stack[at + 1]!;
  stack[at + 2]! -= lean * stack[at + 3]!;
  stack[at + 4]! += lean * ground * stack[at + 3]!;
}

/** Lets what has just been placed at `depth` follow whoever wears it. */
function swing(hangs: Hanging, { swings }: Bearing, depth: number): void {
  let known = swings.get(hangs);
  if (!known) swings.set(hangs, (known = new Swing()));
  known.bend(stack, depth * matrixSize, hangs, stack[0]!);
}

const alphaAt = (depth: number): number => stack[depth * matrixSize + 6]!;

/** `mask` and `shadow` are in force around the clip. */
function listFrame(
  timeline: Timeline,
  frame: number,
  clip: Clip | undefined,
  depth: number,
  mask: Mask | null,
  shadow: Shadow | null,
): void {
  const { tracks } = timeline;
  const limbs = bearing?.limbs.follow(timeline, frame);
  let outline: Outline | null = null;
  let inner = mask;
  for (let i = tracks.length - 1; i >= 0; i--) {
    const track = tracks[i]!;
    if (!track.isOn(frame)) continue;
    const child = clip?.children[i];
    if (child && !child.visible) continue;
    // What belongs to a limb is placed within the way that this goes
    const way = track.limb && limbs?.get(track.limb)?.way;
    if (way) place(way, 0, depth);
    const at = way ? depth + 1 : depth;
    if (child?.ownMatrix) place(child.ownMatrix, 0, at);
    else place(track.matrices, track.stride * frame, at);
    if (way) stack.copyWithin((depth + 1) * matrixSize, (depth + 2) * matrixSize, (depth + 3) * matrixSize);
    if (alphaAt(depth + 1) < unseen) continue;
    if (child?.bearing?.lean) tilt(child.bearing, depth + 1);
    if (track.leeway && bearing?.gaze.strength) turn(track.leeway, bearing.gaze, depth);
    if (track.hangs && bearing) swing(track.hangs, bearing, depth + 1);

    const next = track.outlines?.[frame] ?? null;
    if (next !== outline) {
      outline = next;
      // Outlines are told in the pixels of the clip that holds the masked parts
      inner = outline ? { outline, matrix: stack.slice(depth * matrixSize, (depth + 1) * matrixSize), around: mask } : mask;
    }
    const around = thing;
    if (track.isBrought) thing ??= stack.slice((depth + 1) * matrixSize, (depth + 2) * matrixSize);
    else if (track.isBrought === false) thing = null;
    if (track.tint) listTinted(track, frame, depth + 1, inner, track.shadow ?? shadow);
    else listTrack(track, frame, child, depth + 1, inner, track.shadow ?? shadow);
    thing = around;
  }
  if (clip) {
    for (let i = 0; i < clip.added.length; i++) {
      const over = clip.added[i]!;
      if (!over.visible) continue;
      over.readMatrix(own);
      place(own, 0, depth);
      const around = bearing;
      bearing = over.bearing ?? bearing;
      listFrame(over.timeline, over.frame, over, depth + 1, mask, shadow);
      bearing = around;
    }
  }
}

function listTrack(
  track: Track,
  frame: number,
  child: Clip | undefined,
  depth: number,
  mask: Mask | null,
  shadow: Shadow | null,
): void {
  if (track.clip) {
    const led = track.leadAt(frame);
    const around = bearing;
    bearing = child?.bearing ?? bearing;
    listFrame(track.clip.timeline, led >= 0 ? led : (child?.frame ?? 0), child, depth, mask, shadow);
    bearing = around;
  } else if (!track.drawing?.unseen) add(track.picture ?? track.drawing!, depth, mask, shadow);
}

function add(look: Picture | Drawing, depth: number, mask: Mask | null, shadow: Shadow | null): void {
  let on = sheet;
  if (thing && bearing?.arrival?.brings(look)) [on, arrival] = [coming, bearing.arrival];
  on.add(look, stack, depth * matrixSize, mask, shadow, thing);
}

/** Lists what is still on its way, as far as it has come. Its masks go along. */
function listComing(marks: readonly Mark[], arrival: Arrival): void {
  stack.set([...arrival.way(marks, stack), 1], matrixSize);
  const onItsWay = (matrix: Float64Array) => {
    place(matrix, 0, 1);
    return stack.slice(2 * matrixSize, 3 * matrixSize);
  };
  const along = (mask: Mask | null): Mask | null =>
    mask && { ...mask, matrix: onItsWay(mask.matrix), around: along(mask.around) };
  for (const { look, matrix, mask, shadow, thing } of marks) sheet.add(look, onItsWay(matrix), 0, along(mask), shadow, thing);
}

/** A tinted part, as it is without its tint and as a picture with it. */
interface Tinted {
  /** Where the picture lies in the part. */
  readonly place: Float64Array;
  readonly plain: Sheet;
  readonly picture: Picture;
  /** What the picture was made of. */
  print: number;
}

/** One for all clips of a symbol. */
const tinted = new WeakMap<Track, Tinted>();

function listTinted(track: Track, frame: number, depth: number, mask: Mask | null, shadow: Shadow | null): void {
  const [x, y, width, height] = track.tint!.area;
  let known = tinted.get(track);
  if (!known) {
    const picture = { id: 'tinted', width, height, source: null };
    tinted.set(track, (known = { place: Float64Array.of(1, 0, 0, 1, x, y, 1), plain: new Sheet(), picture, print: 0 }));
  }
  const { plain, picture } = known;

  const [outer, around] = [sheet, bearing];
  const scale = Math.min(3, outer.sharpness);
  [sheet, bearing] = [plain, null];
  sheet.begin(scale, scale);
  stack.set([scale, 0, 0, scale, -x * scale, -y * scale, 1], (depth + 1) * matrixSize);
  listTrack(track, frame, undefined, depth + 1, null, null);
  [sheet, bearing] = [outer, around];

  // It is tinted once, for as long as it looks the same
  if (known.print !== plain.print) {
    known.print = plain.print;
    const canvas = newCanvas(Math.ceil(width * scale), Math.ceil(height * scale));
    const context = contextOf(canvas, true);
    plain.paint(context, 0, 0, canvas.width, canvas.height);
    tintPixels(context, canvas.width, canvas.height, track.tint!);
    picture.source = canvas;
  }
  place(known.place, 0, depth);
  add(picture, depth + 1, mask, shadow);
}

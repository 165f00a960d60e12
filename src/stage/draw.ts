/**
 * Lists what a clip shows now, according to its timeline and its own state, from the bottom layer up. Parts in which nothing
 * plays by itself need no clip of their own: they are listed straight from their symbol.
 */
import type { Arrival } from './arrival.ts';
import { contextOf, newCanvas, type Context } from './canvas.ts';
import type { Clip } from './clip.ts';
import type { Drawing } from './drawing.ts';
import type { Outline } from './outline.ts';
import type { Picture } from './picture.ts';
import { matrixSize } from './pose.ts';
import type { Scope } from './scope.ts';
import { Sheet } from './sheet.ts';
import { tintPixels } from './tint.ts';
import type { Timeline, Track } from './timeline.ts';

/** Lists all that a clip shows now. The origin of its parent is at `x` and `y` of the canvas. */
export function list(clip: Clip, sheet: Sheet, scaleX: number, scaleY: number, x = 0, y = 0): void {
  sheet.begin(scaleX, scaleY, x, y);
  arriving.begin(scaleX, scaleY);
  if (!clip.visible) return;
  clip.readMatrix(own);
  listFrame(clip.timeline, clip.frame, clip, sheet.canvas.within(own));
  if (arriving.marks.length) arrival!.list(arriving.marks.all, sheet);
}
const own = new Float64Array(matrixSize);

/** Lists the parts of a clip, whose scope is `around`, from the bottom up, and then the clips that code has added on top. */
function listFrame(timeline: Timeline, frame: number, clip: Clip | undefined, around: Scope): void {
  const { tracks } = timeline;
  let outline: Outline | null = null;
  let { mask } = around;
  for (let i = tracks.length - 1; i >= 0; i--) {
    const track = tracks[i]!;
    const child = clip?.children[i];
    if (!track.isOn(frame) || (child && !child.visible)) continue;
    const part = place(timeline, frame, track, child, around);
    if (!part) continue;

    const next = track.outlines?.[frame] ?? null;
    if (next !== outline) {
      outline = next;
      // Outlines are in the pixels of the clip that holds the masked parts
      mask = outline ? { outline, matrix: around.matrix.slice(), outer: around.mask } : around.mask;
    }
    part.mask = mask;
    if (track.shadow) part.shadow = track.shadow;
    if (track.isBrought) part.thing ??= part.matrix.slice();
    else if (track.isBrought === false) part.thing = null;
    if (track.tint) listTinted(track, frame, part);
    else listTrack(track, frame, child, part);
  }
  if (clip)
    for (let i = 0; i < clip.added.length; i++) {
      const over = clip.added[i]!;
      if (!over.visible) continue;
      over.readMatrix(own);
      const part = around.within(own);
      part.bearing = over.bearing ?? around.bearing;
      listFrame(over.timeline, over.frame, over, part);
    }
}

/**
 * Where a part is drawn: where its clip or code has placed it, then adjusted by its owner's bearing. All of a bearing's effects
 * on places are applied here, except for its arrival: see `add`. Null if the part is too faint to be seen.
 */
function place(timeline: Timeline, frame: number, track: Track, child: Clip | undefined, around: Scope): Scope | null {
  const { bearing } = around;
  // A limb that is still moving over from the last clip takes all its parts along
  const shift = track.limb && bearing?.limbs.follow(timeline, frame)?.get(track.limb)?.shift;
  const holder = shift ? around.within(shift) : around;
  const part = child?.ownMatrix ? holder.within(child.ownMatrix) : holder.within(track.matrices, track.stride * frame);
  if (part.matrix[6]! < unseen) return null;
  if (track.gazeRange) bearing?.gaze.turn(part, around, track.gazeRange);
  if (track.hangs) bearing?.swing(part, track.hangs);
  if (child?.bearing) {
    child.bearing.tilt(part);
    part.bearing = child.bearing;
  }
  return part;
}
/** Below this alpha nothing is visible. */
const unseen = 1 / 512;

function listTrack(track: Track, frame: number, child: Clip | undefined, part: Scope): void {
  if (track.clip) {
    const drivenFrame = track.drivenFrameAt(frame);
    listFrame(track.clip.timeline, drivenFrame >= 0 ? drivenFrame : (child?.frame ?? 0), child, part);
  } else if (!track.drawing?.unseen) add(track.picture ?? track.drawing!, part);
}

/** What a character is being brought is collected here, to be drawn last, above everything else. */
const arriving = new Sheet();
let arrival: Arrival | null = null;

function add(look: Picture | Drawing, part: Scope): void {
  const brought = part.thing && part.bearing?.arrival;
  if (brought?.brings(look)) {
    arrival = brought;
    arriving.add(look, part);
  } else part.sheet.add(look, part);
}

/** A tinted part: what it shows without the tint, and a picture of that with the tint. */
interface Tinted {
  /** Where the picture lies in the part. */
  readonly place: Float64Array;
  readonly plain: Sheet;
  readonly picture: Picture;
  /** The fingerprint of `plain` when the picture was made. */
  fingerprint: number;
}

/** Shared by all clips of a symbol. */
const tinted = new WeakMap<Track, Tinted>();

function listTinted(track: Track, frame: number, part: Scope): void {
  const [x, y, width, height] = track.tint!.area;
  let cached = tinted.get(track);
  if (!cached) {
    const picture = { id: 'tinted', width, height, source: null };
    tinted.set(track, (cached = { place: Float64Array.of(1, 0, 0, 1, x, y, 1), plain: new Sheet(), picture, fingerprint: 0 }));
  }
  const { plain, picture } = cached;
  const scale = Math.min(3, part.sheet.sharpness);
  plain.begin(scale, scale, -x * scale, -y * scale);
  listTrack(track, frame, undefined, plain.canvas);

  // Tinted again only when it looks different
  if (cached.fingerprint !== plain.fingerprint) {
    cached.fingerprint = plain.fingerprint;
    const canvas = newCanvas(Math.ceil(width * scale), Math.ceil(height * scale));
    const context = contextOf(canvas, true);
    plain.paint(context, 0, 0, canvas.width, canvas.height);
    tintPixels(context, canvas.width, canvas.height, track.tint!);
    picture.source = canvas;
  }
  add(picture, part.within(cached.place));
}

/** Draws all that a clip shows now, over what is there. */
export function draw(clip: Clip, context: Context, scaleX: number, scaleY = scaleX, x = 0, y = 0): void {
  const { width, height } = context.canvas;
  const marks = new Sheet();
  list(clip, marks, scaleX, scaleY, x, y);
  marks.paint(context, 0, 0, width, height);
}

/**
 * Draws a clip as its timeline and its own state have it, from the bottom layer up. Clips in which nothing plays by itself
 * are drawn straight from their symbol.
 */
import { contextOf, newCanvas, type Canvas, type Context } from './canvas.ts';
import type { Clip } from './clip.ts';
import type { Shadow } from './part.ts';
import { matrixSize } from './pose.ts';
import { tintPixels } from './tint.ts';
import type { Outline, Timeline, Track } from './timeline.ts';

/** The matrices of the clips that are being drawn, one inside another: no number is wrapped, nothing is allocated. */
const depthLimit = 64;
const stack = new Float64Array(depthLimit * 6);
const alphas = new Float64Array(depthLimit);

/** Fainter than this nothing shows. */
const unseen = 1 / 512;

/** What the canvas holds now, so that only changes are sent to it. */
let shownAlpha = 1;
/** Device pixels per pixel of the game. */
let sharpness = 1;

export function draw(clip: Clip, context: Context, scaleX: number, scaleY = scaleX, x = 0, y = 0): void {
  sharpness = Math.max(scaleX, scaleY);
  clip.readMatrix(own);
  stack.set([scaleX, 0, 0, scaleY, x, y]);
  alphas[0] = 1;
  context.globalAlpha = shownAlpha = 1;
  castShadow(context, noShadow);
  if (clip.visible) {
    place(own, 0, 0);
    drawFrame(context, clip.timeline, clip.frame, clip, 1);
  }
}
const own = new Float64Array(matrixSize);

/** Sets the matrix one level deeper to that of `depth` with `pose` within it. */
function place(pose: Float32Array | Float64Array, at: number, depth: number): void {
  const from = depth * 6;
  const to = from + 6;
  const [A, B, C, D] = [stack[from]!, stack[from + 1]!, stack[from + 2]!, stack[from + 3]!];
  const [a, b, c, d, e, f] = [pose[at]!, pose[at + 1]!, pose[at + 2]!, pose[at + 3]!, pose[at + 4]!, pose[at + 5]!];
  stack[to] = A * a + C * b;
  stack[to + 1] = B * a + D * b;
  stack[to + 2] = A * c + C * d;
  stack[to + 3] = B * c + D * d;
  stack[to + 4] = A * e + C * f + stack[from + 4]!;
  stack[to + 5] = B * e + D * f + stack[from + 5]!;
  alphas[depth + 1] = alphas[depth]! * pose[at + 6]!;
}

function setMatrix(context: Context, depth: number): void {
  const at = depth * 6;
  context.setTransform(stack[at]!, stack[at + 1]!, stack[at + 2]!, stack[at + 3]!, stack[at + 4]!, stack[at + 5]!);
}

function drawFrame(context: Context, timeline: Timeline, frame: number, clip: Clip | undefined, depth: number): void {
  const { tracks } = timeline;
  let clipped: Outline | null = null;
  for (let i = tracks.length - 1; i >= 0; i--) {
    const track = tracks[i]!;
    if (track.shown !== null && track.shown[frame] === 0) continue;
    const child = clip?.children[i];
    if (child && !child.visible) continue;
    if (child?.ownMatrix) place(child.ownMatrix, 0, depth);
    else place(track.matrices, track.stride * frame, depth);
    if (alphas[depth + 1]! < unseen) continue;

    const outline = track.outlines ? track.outlines[frame]! : null;
    if (outline !== clipped) {
      if (clipped) context.restore();
      if (outline) clipTo(context, outline, depth);
      clipped = outline;
      shownAlpha = -1;
    }
    const around = cast;
    if (track.shadow) castShadow(context, track.shadow);
    if (track.tint) drawTinted(context, track, frame, depth + 1);
    else drawTrack(context, track, frame, child, depth + 1);
    if (track.shadow) castShadow(context, around);
  }
  if (clipped) {
    context.restore();
    shownAlpha = -1;
  }
  if (clip) {
    for (let i = 0; i < clip.added.length; i++) {
      const over = clip.added[i]!;
      if (!over.visible) continue;
      over.readMatrix(own);
      place(own, 0, depth);
      drawFrame(context, over.timeline, over.frame, over, depth + 1);
    }
  }
}

function drawTrack(context: Context, track: Track, frame: number, child: Clip | undefined, depth: number): void {
  if (track.clip) {
    const led = track.leadAt(frame);
    drawFrame(context, track.clip.timeline, led >= 0 ? led : (child?.frame ?? 0), child, depth);
    return;
  }
  const alpha = alphas[depth]!;
  if (alpha !== shownAlpha) context.globalAlpha = shownAlpha = alpha;
  setMatrix(context, depth);
  const { picture } = track;
  if (!picture) track.drawing!.draw(context);
  else if (picture.source) context.drawImage(picture.source, 0, 0, picture.width, picture.height);
}

/** Outlines are told in the pixels of the clip that holds the masked parts. */
function clipTo(context: Context, outline: Outline, depth: number): void {
  context.save();
  setMatrix(context, depth);
  context.translate(outline.x, outline.y);
  context.clip(outline.path);
}

/** The shadow that whatever is drawn now casts. A canvas counts it in pixels of the device. */
let cast: Shadow;
const noShadow: Shadow = { color: 'transparent', x: 0, y: 0, blur: 0 };

function castShadow(context: Context, shadow: Shadow): void {
  const { color, x, y, blur } = (cast = shadow);
  context.shadowColor = color;
  context.shadowOffsetX = x * stack[0]!;
  context.shadowOffsetY = y * stack[3]!;
  context.shadowBlur = blur * sharpness;
}

/** A tinted part never changes: it is drawn once, and the same picture serves every clip of the symbol. */
const tinted = new WeakMap<Track, { canvas: Canvas; sharpness: number }>();

function drawTinted(context: Context, track: Track, frame: number, depth: number): void {
  const [x, y, width, height] = track.tint!.area;
  let kept = tinted.get(track);
  if (!kept || kept.sharpness < Math.min(3, sharpness)) {
    kept = { canvas: drawOnce(track, frame, Math.min(3, sharpness)), sharpness: Math.min(3, sharpness) };
    tinted.set(track, kept);
  }
  context.globalAlpha = shownAlpha = alphas[depth]!;
  setMatrix(context, depth);
  context.drawImage(kept.canvas, x, y, width, height);
}

function drawOnce(track: Track, frame: number, scale: number): Canvas {
  const [x, y, width, height] = track.tint!.area;
  const canvas = newCanvas(Math.ceil(width * scale), Math.ceil(height * scale));
  const context = contextOf(canvas, true);
  const saved = stack.slice();
  const savedAlphas = alphas.slice();
  stack.set([scale, 0, 0, scale, -x * scale, -y * scale]);
  alphas[0] = 1;
  shownAlpha = -1;
  drawTrack(context, track, frame, undefined, 0);
  stack.set(saved);
  alphas.set(savedAlphas);
  shownAlpha = -1;
  tintPixels(context, canvas.width, canvas.height, track.tint!);
  return canvas;
}

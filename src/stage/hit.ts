/**
 * Finds what lies under a finger. What counts is what is drawn, to the pixel, even if it is too faint to be seen. The result is
 * the same with and without a page.
 */
import { measuringContext } from './canvas.ts';
import type { Clip } from './clip.ts';
import { faintest } from './drawing.ts';
import type { Outline } from './outline.ts';
import { alphaAt } from './picture.ts';
import { matrixSize } from './pose.ts';
import type { Timeline, Track } from './timeline.ts';

export interface Hit {
  /** The clip that takes the touch. */
  clip: Clip;
  /** Whether the clip itself is touched, rather than something unnamed inside it. */
  isDirect: boolean;
}

/** What counts: all that is drawn, only what takes input, or of that only what can be seen. */
type Counts = 'drawn' | 'takes input' | 'is seen';

/** The topmost thing that counts at a point, which is given in the clip's own pixels. */
export function topmost(clip: Clip, x: number, y: number, counts: Counts = 'takes input'): Hit | null {
  const hit = search(clip.timeline, clip.frame, clip, x, y, 1, counts);
  return hit && claim(hit, clip);
}

/** Whether a clip draws anything at a point in its own pixels, whether or not that takes input. */
export function covers(clip: Clip, x: number, y: number): boolean {
  return search(clip.timeline, clip.frame, clip, x, y, 1, 'drawn') !== null;
}

const inside: Hit = { clip: null as unknown as Clip, isDirect: false };

/**
 * Searches a frame from the top down. Parts without a clip of their own cannot be the target of a touch: a hit there belongs to
 * the nearest clip around them.
 */
function search(
  timeline: Timeline,
  frame: number,
  clip: Clip | undefined,
  x: number,
  y: number,
  alpha: number,
  counts: Counts,
): Hit | null {
  if (clip) {
    for (let i = clip.added.length - 1; i >= 0; i--) {
      const over = clip.added[i]!;
      if (!over.visible || (counts !== 'drawn' && !over.mouseEnabled)) continue;
      const matrix = new Float64Array(matrixSize);
      over.readMatrix(matrix);
      const hit = step(matrix, 0, x, y, alpha, (u, v, a) => search(over.timeline, over.frame, over, u, v, a, counts));
      if (hit) return claim(hit, over);
    }
  }
  for (let i = 0; i < timeline.tracks.length; i++) {
    const track = timeline.tracks[i]!;
    const child = clip?.children[i];
    if (!track.isOn(frame) || (child && (!child.visible || (counts !== 'drawn' && !child.mouseEnabled)))) continue;
    if (track.outlines?.[frame] && !isWithin(track.outlines[frame]!, x, y)) continue;
    const placed = child?.ownMatrix;
    const hit = step(placed ?? track.matrices, placed ? 0 : track.stride * frame, x, y, alpha, (u, v, a) =>
      searchTrack(track, frame, child, u, v, a, counts),
    );
    if (hit) return child ? claim(hit, child) : hit;
  }
  return null;
}

/** A clip whose children take no input is touched as a whole. */
function claim(hit: Hit, clip: Clip): Hit {
  if (!clip.mouseChildren) return { clip, isDirect: true };
  return hit === inside ? { clip, isDirect: false } : hit;
}

function searchTrack(track: Track, frame: number, child: Clip | undefined, x: number, y: number, alpha: number, counts: Counts) {
  if (track.clip) {
    const { timeline } = track.clip;
    const drivenFrame = track.drivenFrameAt(frame);
    // The fourth frame of a button is its touch area, whatever frame it shows
    const shows = track.isButton ? Math.min(3, timeline.frames - 1) : drivenFrame >= 0 ? drivenFrame : (child?.frame ?? 0);
    return search(timeline, shows, child, x, y, alpha, counts);
  }
  const { picture, drawing } = track;
  if (drawing?.unseen && counts === 'is seen') return null;
  const hit = drawing ? drawing.covers(x, y, measuringContext()) : (alphaAt(picture!, x, y) / 255) * alpha > faintest;
  if (!hit) return null;
  return child ? { clip: child, isDirect: true } : inside;
}

/** Converts the point to the part's own pixels and continues the search there. */
function step(
  m: Float32Array | Float64Array,
  at: number,
  x: number,
  y: number,
  alpha: number,
  next: (x: number, y: number, alpha: number) => Hit | null,
): Hit | null {
  const [a, b, c, d] = [m[at]!, m[at + 1]!, m[at + 2]!, m[at + 3]!];
  const size = a * d - b * c;
  const seen = alpha * m[at + 6]!;
  if (Math.abs(size) < 1e-9 || seen <= faintest) return null;
  const dx = x - m[at + 4]!;
  const dy = y - m[at + 5]!;
  return next((d * dx - c * dy) / size, (a * dy - b * dx) / size, seen);
}

const isWithin = (outline: Outline, x: number, y: number): boolean =>
  measuringContext().isPointInPath(outline.path, x - outline.x, y - outline.y);

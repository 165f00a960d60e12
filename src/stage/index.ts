/**
 * The stage plays animated clips on a canvas and finds out which of them is touched. It knows nothing of this game.
 *
 * - A **symbol** defines a clip: its parts from the top layer down, its labels and its scripts (`symbol.ts`, `part.ts`).
 * - A **timeline** is computed from each symbol on first use: where every part is in every frame (`timeline.ts`).
 * - A **clip** is one instance of a symbol: its current frame, some flags, and its place if code has moved it (`clip.ts`).
 * - The **stage** plays one clip, which contains all others (`stage.ts`). 40 times a second, all that play move on by a frame.
 *   Everything they show is then listed on a **sheet** (`draw.ts`, `sheet.ts`), and what has changed is repainted (`painter.ts`).
 * - A touch goes to the topmost clip under the finger (`hit.ts`).
 * - Code can also move things over a number of milliseconds, or call something later. Both run on the same ticks (`time.ts`).
 *
 * On a page, `ticker.ts` keeps the stage running and `pointer.ts` passes on mouse and touch events. Tests and tools need no page:
 * they tick and touch the stage by hand, and supply their own canvases (`canvas.ts`).
 *
 * A character is shown by many clips in turn. What carries over from one to the next is her **bearing** (`bearing.ts`): where she
 * looks, how she leans, and how her hair and skirt swing (`hanging.ts`). It also smooths what would jump: when a clip is cut
 * short, her limbs move on from where they were (`limbs.ts`), and what the player brings her glides into her hand (`arrival.ts`).
 * All this affects only what is drawn: touches find things where the clips place them.
 */

// To define clips
export { group, library, symbol, type ClipSymbol } from './symbol.ts';
export { asPart, frames, sequence, show, within, Part } from './part.ts';
export { box, filled, lined, type Drawing } from './drawing.ts';
export type { Place } from './pose.ts';
export { marksOf, placeWithin, boundsOf, relativeTo } from './seen.ts';
export { uneven, progressAt, even, paceWithin, type Pace } from './pace.ts';
export { last, lastWhere } from './lists.ts';

// To play them
export { Stage } from './stage.ts';
export { Clip, type Touch } from './clip.ts';
export { Arrival, stanceOf } from './arrival.ts';
export { Bearing } from './bearing.ts';
export { covers } from './hit.ts';
export { after, ease, tween } from './time.ts';

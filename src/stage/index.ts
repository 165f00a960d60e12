/**
 * The stage in a page of text.
 *
 * A **symbol** tells a clip once and for all: layers from the top down, labels, scripts (`symbol.ts`, `part.ts`). Its
 * **timeline** is worked out from that when it is first needed (`timeline.ts`). A **clip** is one showing of a symbol: a frame,
 * some flags, whatever code has moved by hand (`clip.ts`). The **stage** ticks one clip with all that plays in it, lists what
 * that shows on a **sheet** (`draw.ts`, `sheet.ts`), paints what has changed (`painter.ts`) and finds what lies under a finger
 * (`hit.ts`). Moves told in milliseconds run in the game's own `time.ts`. On a page `ticker.ts` keeps it going and `pointer.ts`
 * brings it mouse and fingers.
 *
 * Some things no clip tells, as they go on from one to the next. They are somebody's **bearing** (`bearing.ts`): where she looks, how
 * she leans, how her hair and her skirt swing after her (`hanging.ts`), that her limbs go on from where a clip was broken off
 * (`limbs.ts`), and that what a finger brings her glides into her hand (`arrival.ts`). All that is only seen; a finger feels things
 * where the clips have them.
 *
 * Nothing here knows the game, and nothing needs a page: `canvas.ts` says where canvases come from.
 */

// To tell clips
export { group, library, symbol, type ClipSymbol } from './symbol.ts';
export { asPart, frames, role, show, within, Part } from './part.ts';
export { box, filled, lined, type Drawing } from './drawing.ts';
export type { Place } from './pose.ts';
export { marksOf, placeWithin, reachOf, seenFrom } from './seen.ts';
export { bent, covered, even, paceWithin, type Pace } from './pace.ts';
export { last, lastWhere } from './lists.ts';

// To play them
export { Stage } from './stage.ts';
export { Clip, type Touch } from './clip.ts';
export { Arrival, stanceOf } from './arrival.ts';
export { Bearing } from './bearing.ts';
export { covers } from './hit.ts';
export { after, ease, tween } from './time.ts';

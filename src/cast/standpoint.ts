/** Where people's clips and shadows are in their rigs, and so how places in the scene translate to places in those clips. */
import { placeWithin, relativeTo, type Place } from '../stage/index.ts';

/** Where Pemma's clips stand in her rigs. */
export const pemmaClipPlace = { x: -2.4, y: -55.2 } as const;
/** The same where she kneels. */
export const kneelingClipPlace = { x: -10.9, y: -57.6 } as const;

/** A place in the scene, relative to Pemma's clip when she is at `herPlace`. Where she kneels, `clip` is `kneelingClipPlace`. */
export const relativeToPemma = (herPlace: Place, place: Place, clip: Place = pemmaClipPlace): Place =>
  relativeTo(placeWithin(herPlace, clip), place);

/** Where Mom's clips stand in her rigs. */
export const momClipPlace = { x: -2.4 } as const;

/** A place in the scene, relative to Mom's clip when she is at `herPlace`. */
export const relativeToMom = (herPlace: Place, place: Place): Place => relativeTo(placeWithin(herPlace, momClipPlace), place);

/** The other way round: where in the scene something is that a clip has at `place`. */
export function spotInScene(herPlace: Place, clip: Place, place: Place): Place {
  const { x, y } = placeWithin(placeWithin(herPlace, clip), place);
  return { x, y };
}

/** Where their shadows are in their rigs. Some rigs have an x of their own. */
export const momShadowPlace = { x: 3.1, y: 226.1, scale: [0.694, 1] } as const;
export const pemmaShadowPlace = { x: -28.2, y: 174.5, scale: [1.016, 1.318] } as const;
export const kneelingShadowPlace = { x: 11.9, y: 73, scale: [0.819, 0.959] } as const;
export const sittingShadowPlace = { x: -4.6, y: 88.1, scale: [0.889, 1.491], skew: [-7.4, 0] } as const;

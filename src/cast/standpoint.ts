/** Where people's clips stand in their rigs, and so how they see the scene. */
import { placeWithin, seenFrom, type Place } from '../stage/index.ts';

/** Where Pemma's clips stand in her rigs. */
export const pemmaClipPlace = { x: -2.4, y: -55.2 } as const;
/** And where she kneels. */
export const kneelingClipPlace = { x: -10.9, y: -57.6 } as const;

/** A place of the scene as Pemma's clips see it while she stands there, or kneels. */
export const seenByPemma = (she: Place, place: Place, clip: Place = pemmaClipPlace): Place =>
  seenFrom(placeWithin(she, clip), place);

/** Where Mom's clips stand in hers. */
export const momClipPlace = { x: -2.4 } as const;

/** A place of the scene as Mom's clips see it while she stands there. */
export const seenByMom = (she: Place, place: Place): Place => seenFrom(placeWithin(she, momClipPlace), place);

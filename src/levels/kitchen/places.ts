/** Where some of the kitchen's people and things stand. Used by the scene, and by clips that show them for a time. */
import { placeWithin, relativeTo, type Place } from '../../stage/index.ts';

export const catPlace = { x: 356.3, y: 332.6, scale: 0.538, mirrored: true } as const;
export const catBowlPlace: Place = { x: 385, y: 363, scale: 0.538 };
export const spiltMilkPlace: Place = { x: 397, y: 389, scale: [0.118, 0.109] };

export const momAtSinkPlace = { x: 563.1, y: 249.3, scale: 0.882 } as const;
/** Where all of Mom's clips stand in her rig at the sink. */
export const momClipAtSinkPlace = { x: -44.9, y: 2.5 } as const;
/** A place in the scene, in the coordinates of these clips. */
export const inSinkClip = (place: Place): Place => relativeTo(placeWithin(momAtSinkPlace, momClipAtSinkPlace), place);
/** Beside the sink. */
export const spongePlace: Place = { x: 676, y: 318, scale: 0.882 };
export const momAtTablePlace = { x: 303.3, y: 204.2, scale: 1.204, mirrored: true } as const;
export const tablePlace: Place = { x: 207.4, y: 441.1, scale: [0.648, 0.658] };
export const iceCreamPlace = { x: 204, y: 366, scale: 0.95 } as const;
export const tableDustPlace: Place = { x: 252, y: 389, scale: [0.4, 0.24] };

export const pemmaAtStovePlace = { x: 114.4, y: 304.1, scale: 0.627, mirrored: true } as const;
export const toyStovePlace: Place = { x: 143, y: 369, scale: 0.627 };
export const toyPotPlace = { x: 143, y: 342, scale: 0.627 } as const;
export const toyGasBottlePlace: Place = { x: 204, y: 364.5, scale: 0.627 };

export const pemmaBySinkPlace = { x: 399.9, y: 261.5, scale: 0.484, mirrored: true } as const;
export const pemmaByDustbinPlace = { x: 538.7, y: 353.8, scale: 0.61, mirrored: true } as const;
export const dustbinPlace: Place = { x: 611.2, y: 465.1, scale: 0.878 };
export const pemmaByChairPlace = { x: 223.5, y: 302.9, scale: 0.596 } as const;
export const chairPlace: Place = { x: 124.5, y: 323.6, scale: 0.881 };

/** On the little table. She puts into the dry rack what she has dried. */
export const pemmaOnTablePlace = { x: 300.6, y: 237.8, scale: 0.495, mirrored: true } as const;
export const wetRackPlace = { x: 551.7, y: 245.1, scale: 0.922, turn: -3.3 } as const;
export const dryRackPlace = { x: 397.6, y: 183.7, scale: 0.882 } as const;
/** On its rail, below the dry rack. */
export const dryingClothPlace: Place = { x: 361.8, y: 260.7, scale: 0.838, reg: [0.1, 0.1] };

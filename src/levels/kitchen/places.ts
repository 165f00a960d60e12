/**
 * Where some of the kitchen's people and things stand. Somebody who uses a thing draws it for the time being, while the scene
 * hides its own: told once, the place is the same to the pixel and nothing jumps.
 */
import { pemmaClipPlace } from '../../cast/pemma/states.ts';
import type { Place } from '../../stage/index.ts';

export { pemmaClipPlace };

export const catPlace = { x: 356.3, y: 332.6, scale: 0.538, mirrored: true } as const;
export const catBowlPlace: Place = { x: 385, y: 363, scale: 0.538 };
export const spiltMilkPlace: Place = { x: 397, y: 389, scale: [0.118, 0.109] };

export const momAtSinkPlace = { x: 563.1, y: 249.3, scale: 0.882 } as const;
/** Where all of Mom's clips stand in her rig at the sink. */
export const momClipAtSinkPlace = { x: -44.9, y: 2.5 } as const;
export const momAtTablePlace = { x: 303.3, y: 204.2, scale: 1.204, mirrored: true } as const;
export const tablePlace: Place = { x: 207.4, y: 441.1, scale: [0.648, 0.658] };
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
export const dryRackPlace = { x: 397.6, y: 183.7, scale: 0.882 } as const;

interface Standpoint {
  readonly x: number;
  readonly y: number;
  readonly scale: number;
  readonly mirrored?: true;
}

/** A place of the scene as somebody sees it who stands in the scene. */
export function seenFrom({ x, y, scale: size, mirrored }: Standpoint, place: Place): Place {
  const { scale = 1, turn = 0, skew: [skewX, skewY] = place.mirrored ? [-turn, 180 - turn] : [turn, turn] } = place;
  const [across, down] = typeof scale === 'number' ? [scale, scale] : scale;
  return {
    x: ((place.x! - x) / size) * (mirrored ? -1 : 1),
    y: (place.y! - y) / size,
    scale: [across / size, down / size],
    skew: mirrored ? [-skewX, 180 - skewY] : [skewX, skewY],
    reg: place.reg,
  };
}

/** A place within a thing as the scene sees it, in which the thing stands. */
export const placeWithin = ({ x, y, scale, mirrored }: Standpoint, place: Place): Place =>
  seenFrom({ x: (mirrored ? x : -x) / scale, y: -y / scale, scale: 1 / scale, mirrored }, place);

/** A place of the scene as Pemma's clips see it while she stands there. */
export const seenByPemma = (she: Standpoint, place: Place): Place =>
  seenFrom({ ...pemmaClipPlace, scale: 1 }, seenFrom(she, place));

/** Where the garden's people and things stand. Used by the scene, and by clips that show them for a time. */
import type { Place } from '../../stage/index.ts';

// Pemma, in the order in which she comes there
export const pemmaAtTubsPlace = { x: 301.6, y: 172.6, scale: 0.669, mirrored: true } as const;
export const pemmaOnChairPlace = { x: 126.3, y: 342.2, scale: 0.572, mirrored: true } as const;
export const pemmaAtBallStandPlace = { x: 194.6, y: 181.3, scale: 0.445 } as const;
/**
 * What `leaves.ts` converts from, so moving her here also moves the basket, leaves and rabbit
 * inside her clips the other way, and they stay put in the scene. Her scolding has the scale 0.74
 * written out separately.
 */
export const pemmaByLeavesPlace = { x: 572.4, y: 314.4, scale: 0.74, mirrored: true } as const;
/**
 * The rig for the grass is used here and at the rack, with different scales: 0.456 and 0.509.
 */
export const pemmaAtDustbinPlace = { x: 676.4, y: 244.6, scale: 0.456, mirrored: true } as const;
export const swingPlace = { x: 533.3, y: 143.3, scale: 0.848 } as const;
export const pemmaAtRackPlace = { x: 603.1, y: 335.3, scale: 0.509, mirrored: true } as const;
/** Never used in play. */
export const pemmaByChairPlace = { x: 193.7, y: 313.8, scale: 0.545 } as const;

// Mom
export const momAtRackPlace = { x: 734.9, y: 241.1, scale: 1.048, mirrored: true } as const;
export const momBySwingPlace = { x: 445.3, y: 114.6, scale: 0.762 } as const;
export const momAtTablePlace = { x: 405.7, y: 227.6, scale: 1.26, mirrored: true } as const;
/** Never used in play. */
export const momSeatedPlace = { x: 347.1, y: 320.1, scale: 1.2 } as const;

// The animals
export const rabbitPlace = { x: 657.4, y: 310.9, scale: 0.372, mirrored: true } as const;
/**
 * Where Pemma's clip puts the rabbit down. The scene has to show its own rabbit at this very place
 * when the clip ends, or it would jump.
 */
export const rabbitLeavingPlace = { x: 593, y: 357.5, scale: 0.362, mirrored: true } as const;
/**
 * The two skews are exactly 180 apart, which flips the bird as well as tilting it by 7.8. Change
 * both by the same amount to tilt it further.
 */
export const birdPlace = { x: 686, y: 84, scale: 0.749, skew: [7.8, -172.2] } as const;

// Laundry and tubs
export const laundryBasketPlace: Place = { x: 488.1, y: 327.5, scale: 0.922 };
export const dryingRackPlace: Place = { x: 701, y: 467.5, scale: 0.922 };
export const toyBasketPlace: Place = { x: 235.5, y: 225.5, scale: 0.904 };
export const soapyTubPlace: Place = { x: 320.9, y: 243.8, scale: 0.925 };
/**
 * Both tubs are also drawn inside the washing clips, converted from these places. Her hands there
 * have fixed numbers, so they won't follow if a tub is moved.
 */
export const cleanTubPlace: Place = { x: 374.7, y: 199.1, scale: 0.831 };

// Leaves
export const rakePlace: Place = { x: 698.6, y: 223.1, scale: 0.832 };
export const leavesOverheadPlace: Place = { x: 576.5, y: 27.3, scale: 0.922 };
export const leavesPlace: Place = { x: 582, y: 283.8, scale: 0.838 };
export const spiltLeavesPlace: Place = { x: 645.7, y: 380.3, scale: 0.989 };
/**
 * Used from two of Pemma's places, by the leaves and at the dustbin. The clips' basket follows a
 * change, but the path on which she carries it back from the dustbin is written in numbers up to
 * the last step.
 */
export const leavesBasketPlace: Place = { x: 663.7, y: 349.5, scale: 0.989 };
export const dustbinPlace: Place = { x: 752.5, y: 288.6, scale: 0.998 };

// Ball and bat
export const ballStandPlace: Place = { x: 121.7, y: 225.2, scale: 0.922 };
/** Where the ball that Pemma hits comes to rest. */
export const hitBallPlace: Place = { x: 217.2, y: 318, scale: 0.903 };
export const batPlace: Place = { x: 173.4, y: 282.2, scale: 0.922 };

// The table, and what stands on it
export const tablePlace: Place = { x: 225.1, y: 483.4, scale: 1.26, mirrored: true };
export const pemmaChairPlace: Place = { x: 111.4, y: 383.1, scale: 1.015, mirrored: true };
export const momChairPlace: Place = { x: 378.8, y: 394.3, scale: 1.015, turn: -3.2 };
export const cookiePlace: Place = { x: 235.4, y: 407.4, scale: 0.204 };
export const smoothiePlace: Place = { x: 234.2, y: 331.9, scale: 0.913 };
export const pemmaSmoothiePlace: Place = { x: 196.2, y: 332.7, scale: 0.913 };
export const spiltSmoothiePlace: Place = { x: 339, y: 395.3, scale: 0.957 };
export const clothPlace: Place = { x: 219.9, y: 462.1, scale: 0.922 };
export const sprayBottlePlace: Place = { x: 169.8, y: 432.2, scale: 0.922 };

/** Where the bedroom's people and things stand. Used by the scene, and by clips that show them for a time. */

// Pemma, in the order in which she comes there
export const rockingHorsePlace = { x: 719.8, y: 294, scale: 0.886, reg: [0.4, 0] } as const;
export const pemmaAtWardrobePlace = { x: 224.5, y: 262.5, scale: [0.419, 0.418], reg: [1.2, 1.3] } as const;
export const pemmaByToyBasketPlace = { x: 718, y: 338.5, scale: 0.79, reg: [1.2, 0.1] } as const;
export const pemmaByLaundryPlace = { x: 673.7, y: 215.5, scale: 0.381, reg: [0.9, 0.8] } as const;
export const pemmaAtTablePlace = { x: 480.7, y: 227.2, scale: 0.381, mirrored: true, reg: [-0.9, 1.1] } as const;
export const pemmaByPillowPlace = { x: 174.8, y: 283, scale: 0.494, reg: [0.6, 0.5] } as const;
/** Never used in play. */
export const pemmaByClothBasketsPlace = { x: 443.7, y: 276.7, scale: 0.484, reg: [0.6, 0] } as const;

// Mom
export const momAtWardrobePlace = { x: 283.9, y: 222.5, mirrored: true, reg: [6.4, 66.1] } as const;
export const momByBedPlace = { x: 271.4, y: 183.1, scale: 1.014, reg: [0.4, 0.4] } as const;
export const momComingBackPlace = { x: 391.8, y: 241.1, mirrored: true, reg: [6.4, 66.1] } as const;
/** Never used in play. */
export const momAtWindowPlace = { x: 345.6, y: 132.8, scale: 0.73, reg: [0, 0.4] } as const;
export const momMakingBedPlace = { x: 387.8, y: 183.9, scale: 1.014, mirrored: true, reg: [-0.4, 0.4] } as const;

/** By the left curtain. */
export const rabbitPlace = { x: 375.6, y: 241.3, scale: [0.417, 0.419], mirrored: true, reg: [0, 0.1] } as const;

// The wardrobe, and what is in it at the end
export const wardrobePlace = { x: 100.6, y: 203 } as const;
export const dusterPlace = { x: 200.9, y: 114.6, scale: 0.9 } as const;
export const dustOnWardrobePlace = { x: 168.3, y: 129.9, scale: [0.2, 0.36], skew: [0, -14], alpha: 0.898 } as const;
export const dustOnDoorsPlace = { x: 153.5, y: 229.7, scale: [0.3, 0.46], skew: [0, -30] } as const;
export const hangingDressesPlace = { x: 129.9, y: 135.5 } as const;
export const whitePileInWardrobePlace = { x: 143, y: 216.9, scale: 0.62 } as const;
export const colourPileInWardrobePlace = { x: 129, y: 240, scale: 0.62 } as const;
export const softToysInWardrobe = {
  soft11: { x: 138.3, y: 288.1, scale: 0.25 },
  soft21: { x: 147, y: 308.6, scale: 0.66, turn: -26 },
  soft31: { x: 120.6, y: 311.1, scale: 0.8, mirrored: true },
  soft41: { x: 126.3, y: 291.9, scale: 0.5 },
  soft51: { x: 156.3, y: 295.3, scale: 0.62 },
} as const;

// The window and the table under it
export const leftCurtainPlace = { x: 425.6, y: 125, scale: [0.985, 1.031], skew: [0.6, 180] } as const;
export const rightCurtainPlace = { x: 634.1, y: 123.2, scale: [0.975, 1], skew: [-1.6, 0] } as const;
export const paperPilePlace = { x: 537.6, y: 170.2, scale: 0.884 } as const;
export const fallenPapersPlace = { x: 519.9, y: 313.2, scale: 0.62 } as const;
export const pencilsPlace = { x: 541.4, y: 172.9, scale: 0.388, mirrored: true } as const;
export const fallenPencilsPlace = { x: 520.4, y: 306.9, scale: 0.549, mirrored: true } as const;
export const pencilBoxPlace = { x: 579.3, y: 155.3, scale: 1.2 } as const;
export const candyBoxPlace = { x: 612.5, y: 151.3, scale: 1.2 } as const;

// Baskets
export const laundryBasketPlace = { x: 629.6, y: 301.2, scale: 0.381, reg: [0.9, 1.6] } as const;
export const toyBasketPlace = { x: 722.5, y: 429, scale: 0.867, reg: [0.4, 0.5] } as const;
/** In front of the bed. The first is `basketW` on stage, although the coloured clothes go into it. */
export const colourBasketPlace = { x: 336.5, y: 378.7, scale: 0.628, reg: [0.1, 0.6] } as const;
export const whiteBasketPlace = { x: 411.8, y: 397.5, scale: 0.628, reg: [0.5, 0.6] } as const;

// The bed
export const bedPlace = { x: 218, y: 389.6, scale: 0.5 } as const;
export const bedCoverPlace = { x: 338.4, y: 422.8 } as const;
export const pillowPlace = { x: 74.1, y: 345.3 } as const;
export const pemmaDressPlace = { x: 240.8, y: 437.5, scale: [1, 0.72], skew: [-10, 0] } as const;

/** Where the living room's people and things stand. Used by the scene, and by clips that show them for a time. */
import type { Place } from '../../stage/index.ts';

/**
 * Plain data in stage coordinates, shared so that a clip which shows a thing for a time puts it
 * exactly where the scene does. Moving a place here moves both. The places of people are fixed
 * with "as const", which keeps x and y as definite numbers; those of things are typed as Place.
 */
export const pemmaOnChairPlace = { x: 276.9, y: 292.2, scale: 0.492, mirrored: true, reg: [-0.8, 0.1] } as const;
export const pemmaByBasketPlace = { x: 552.5, y: 374.9, scale: 0.857, reg: [1.1, -0.2] } as const;
/**
 * The cupboard and the shoe rack share one rig, pemmaAtCupboard, which the scene puts on stage
 * twice. Only place and scale tell the two apart.
 */
export const pemmaAtCupboardPlace = { x: 120.8, y: 218.3, scale: 0.435, reg: [0.4, 0.1] } as const;
export const pemmaAtShoeRackPlace = { x: 189.6, y: 224.4, scale: 0.41 } as const;
export const pemmaAtFishBowlPlace = { x: 188.2, y: 343.6, scale: 0.565, reg: [0, 0.2] } as const;
/**
 * The clip in which she gives the photo away works out Mom's hands relative to this place and
 * momOnSofaPlace. Moving either one also moves the end of her reach, and because she is mirrored,
 * x runs the other way inside her clip.
 */
export const pemmaOnSofaPlace = { x: 446.5, y: 212.8, scale: 0.383, mirrored: true, reg: [-0.3, 0.7] } as const;

export const momOnSofaPlace = { x: 538.6, y: 195.2, scale: 0.774, reg: [0.1, 0.2] } as const;
export const momBySofaPlace = { x: 568.4, y: 153, scale: 0.764, mirrored: true } as const;
export const momAtTelevisionPlace = { x: 647.2, y: 162.4, scale: 0.797, reg: [0.1, 0.8] } as const;

export const vacuumCleanerPlace: Place = { x: 616.8, y: 233.1, scale: 0.864, mirrored: true };
export const laundryBasketPlace: Place = { x: 661.7, y: 449.9, scale: 0.515 };
export const dusterPlace: Place = { x: 571.2, y: 120, scale: 0.847 };
export const remotePlace: Place = { x: 546, y: 321, scale: 0.941 };
export const jugPlace: Place = { x: 530.1, y: 272.5, scale: 0.832 };
export const pemmaGlassPlace: Place = { x: 464, y: 291, scale: 0.849 };
/**
 * Level with Pemma's glass and 27.3 to its right, at the same scale, so move the two together.
 */
export const momGlassPlace: Place = { x: 491.3, y: 291, scale: 0.849 };

/**
 * Places inside the basket are scaled by 0.872 before they are added to this one. The rabbit at
 * (-28, -44) lands at about (470.6, 412.3) on the stage.
 */
export const toyBasketPlace: Place = { x: 495, y: 450.7, scale: 0.872 };
export const toyRabbitPlace: Place = { x: 250.6, y: 407, scale: 0.845, turn: -8.7 };
export const flowerPotPlace: Place = { x: 481.3, y: 343, scale: 0.941 };

export const albumPlace: Place = { x: 45, y: 250, scale: [0.8, 0.842], skew: [0, -16] };
/**
 * One starBook symbol serves both the cupboard and the low table. Here it is narrower, 0.62 across
 * against 0.894 on the table, and slanted differently to fit the shelf.
 */
export const starBookInCupboardPlace: Place = { x: 38, y: 182, scale: [0.62, 1], skew: [18, -10] };
export const storyBookInCupboardPlace: Place = { x: 41, y: 187, scale: [0.4, 0.56], skew: [-10, -22] };
export const blackShoesOnRackPlace: Place = { x: 127, y: 214.1, scale: 0.941 };
export const purpleShoesOnRackPlace: Place = { x: 131.6, y: 242.3, scale: 0.941 };

export const fishBowlPlace: Place = { x: 94.8, y: 334.5, scale: 0.881, mirrored: true };
export const fishFoodPlace: Place = { x: 46.3, y: 364.6, scale: 0.941 };
export const photoOnTablePlace: Place = { x: 102.7, y: 377.6, scale: 0.927 };
/**
 * The scene holds two copies of the photo, photo1 on the table and photo2 here, so each can be
 * shown or hidden by itself.
 */
export const photoOnFloorPlace: Place = { x: 205, y: 457, scale: 1.022, turn: 3.7 };

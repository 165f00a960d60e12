/** The small things of the living room, one picture each: its middle, its size, its turn. */
import { cutout } from '../../art/words.ts';

// Furniture
export const coffeeTable = cutout('tpoy', 'living-room/coffee-table', { x: -129.5, y: -78.6, scale: 0.531 });
/**
 * In these entries the first text is the symbol's name, the second the picture's path. The place
 * shifts the picture so that its middle, not its corner, falls near the symbol's origin, which is
 * why x and y are mostly negative.
 */
export const fishBowlTable = cutout('fishtable', 'living-room/fish-bowl-table', { x: -91.3, y: -134.6, scale: 0.531 });
export const televisionAerial = cutout('bookbox', 'living-room/television-aerial', { x: -40, y: -41.8, scale: 0.531 });
/**
 * Two scales give width and height separately: this one is squeezed to 0.482 across and keeps the
 * 0.531 of the furniture above in height.
 */
export const bookCupboardInside = cutout('cbodb', 'living-room/book-cupboard-inside', { x: -39.8, y: -137.7, scale: [0.482, 0.531] });
export const armchairBack = cutout('chairb', 'living-room/white-armchair-back', { x: -58, y: -80, scale: 0.5 });
export const armchairFront = cutout('chairf', 'living-room/white-armchair-front', { x: -30, y: -62, scale: 0.5 });

// The photo album
export const albumPage = cutout('cover', 'living-room/photo-album-frame', { x: 2.5, y: -17, scale: [0.128, 0.18] });
/**
 * The album scales this again by 0.284 when it lays the photo behind its page, so a change of size
 * here also changes the photo in the album.
 */
export const grannyPhotoInAlbum = cutout('photogranynpemmacopy2', 'living-room/granny-photo-small', { x: -35, y: -25, scale: 0.25 });
export const grannyPhotoShadow = cutout('Symbol144', 'shadows/granny-photo-shadow', { x: -37.1, y: -15.8, scale: 0.5 });

// Juice
export const jugFront = cutout('mugfrnt', 'drinks/juice-jug-front', { x: -27, y: -31, scale: 0.333 });
/**
 * Same offset and scale as the front, so the two halves meet exactly. The juice is drawn between
 * them; move or resize both together.
 */
export const jugBack = cutout('mugbck', 'drinks/juice-jug-back', { x: -27, y: -31, scale: 0.333 });
export const glassFront = cutout('glassfrnt', 'drinks/juice-glass-front', { x: -13, y: -18, scale: 0.25 });
/**
 * Must keep the numbers of the glass front, for the juice is layered between the two and clipped
 * to one outline that fits both.
 */
export const glassBack = cutout('glassbck', 'drinks/juice-glass-back', { x: -13, y: -18, scale: 0.25 });
/**
 * The middle of the surface is the origin, with about 20 units to either side. The widths in
 * juice.ts multiply this: 0.93 gives about 37 units across.
 */
export const juiceSurface = cutout('j_t', 'drinks/juice-surface', { x: -20, y: -5.8, scale: 0.25 });
/**
 * The origin is about 21 units below the upper edge. The filling in juice.ts counts on that
 * distance to hang it from the surface, so a new y or scale here needs a new number there.
 */
export const juiceFilling = cutout('j_b', 'drinks/juice-filling', { x: -20, y: -21.2, scale: 0.25 });
/**
 * It has no y, so its upper end stays at the origin. When juice.ts stretches its height from 0.05
 * to 1.65, the stream grows downwards and does not spread both ways.
 */
export const juiceStream = cutout('Symbol52', 'drinks/juice-stream', { x: -3, scale: 0.15 });

// The vacuum cleaner
export const vacuumBody = cutout('vacumcopy', 'cleaning/vacuum-cleaner-body', { x: -42, y: -39, scale: 0.235 });
export const vacuumTube = cutout('vacuumhandel', 'cleaning/vacuum-cleaner-tube', { x: -12, y: -7, scale: 0.457 });
export const vacuumHose = cutout('Symbol53', 'cleaning/vacuum-cleaner-hose', { x: -60, y: -8, scale: 0.556 });
/**
 * Same picture and place as the hose above under a second symbol name. Change both if they are to
 * stay alike.
 */
export const vacuumHose2 = cutout('fgdfg', 'cleaning/vacuum-cleaner-hose', { x: -60, y: -8, scale: 0.556 });
export const vacuumShadow = cutout('Symbol142', 'shadows/vacuum-cleaner-shadow', { x: -61, y: 52, scale: [0.3, 0.2] });
/**
 * A mirrored picture extends to the left of its x, so x is positive here where the others have a
 * negative one.
 */
export const vacuumFloorShadow = cutout('Symbol157', 'shadows/floor-shadow-oval', { x: 44, y: -5, scale: [0.125, 0.11], mirrored: true });

// Toys, books and shoes
export const laundryBasketInMomHands = cutout('laundrybasketcopy3', 'clothes/laundry-basket-full', { x: -74.5, y: -57, scale: 0.301 });
export const toyRabbitInBasket = cutout('rabbittoycopy3', 'toys/toy-rabbit', { x: -35.6, y: -39.5, scale: 0.523 });
export const toyFishInPemmaHands = cutout('Symbol113', 'toys/toy-fish-upright', { x: -29.8, y: -37.8, scale: 0.42 });
/**
 * The two skew angles are 180 degrees apart, which mirrors the picture and turns it by 12 degrees.
 * Hence the positive x. Changing just one of the angles would distort the doll.
 */
export const ragDollInPemmaHands = cutout('Symbol114', 'toys/rag-doll', { x: 31.9, y: -26.8, scale: 0.4, skew: [12, -168] });
export const toyRabbitShadow = cutout('Symbol139', 'shadows/toy-rabbit-shadow', { x: -68, y: -75.5 });
export const bookShadow = cutout('Symbol141', 'shadows/book-shadow', { x: -34, y: -21, scale: 0.386 });
export const blackShoesShadow = cutout('Symbol143', 'shadows/black-shoes-shadow', { x: -106, y: -48 });
export const blackShoes = cutout('blackshose', 'clothes/black-shoes-on-rack', { x: -12.6, y: -8.1, scale: [0.109, 0.11], turn: -11.9 });
export const purpleShoes = cutout('purplshose', 'clothes/purple-shoes-on-rack', { x: -15.3, y: -8.4, scale: [0.199, 0.205] });
export const redShoes = cutout('redshose', 'clothes/red-shoes-on-rack', { x: -15.9, y: -8.5, scale: [0.154, 0.152] });

// The fish
export const wholeFish = cutout('fishnormal', 'animals/fish/fish-whole', { x: 33.6, y: -25.2, scale: 0.6, mirrored: true });
/**
 * The parts of the fish from here to the fins share the scale 0.45, so they fit together in
 * fish.ts without being resized. Change it for all of them or for none.
 */
export const fishBody = cutout('fishface', 'animals/fish/fish-body', { x: -25, y: -17, scale: 0.45 });
export const fishTail = cutout('fishteal', 'animals/fish/fish-tail', { x: -5, y: -18, scale: 0.45 });
export const fishBackFin = cutout('fishwing1', 'animals/fish/fish-back-fin', { x: -10, y: -12, scale: 0.45 });
/**
 * The same picture as the back fin. The fish turns it over with a skew of 174 and -6 degrees, so
 * it needs no picture of its own.
 */
export const fishBellyFin = cutout('fishwing2', 'animals/fish/fish-back-fin', { x: -10, y: -12, scale: 0.45 });
export const fishSideFin = cutout('fishwing3', 'animals/fish/fish-side-fin', { x: -4, y: -6, scale: 0.45 });
/**
 * The white, the iris, the pupil and the glints share the scale 0.28, and each is centred on its
 * origin. The eye in fish.ts can therefore stack them with shifts of less than one unit.
 */
export const fishEyeWhite = cutout('Symbol36', 'animals/fish/fish-eye-white', { x: -7, y: -7, scale: 0.28 });
export const fishIris = cutout('Symbol46', 'animals/fish/fish-iris', { x: -5, y: -5, scale: 0.28 });
export const fishPupil = cutout('Symbol47', 'animals/fish/fish-pupil', { x: -3.5, y: -3.5, scale: 0.28 });
export const fishEyeGlints = cutout('Symbol48', 'animals/fish/fish-eye-glints', { x: -4, y: -4, scale: 0.28 });
export const fishEyelidOpen = cutout('Symbol51', 'animals/fish/fish-eyelid-open', { x: -7.4, y: -7.6, scale: 0.28 });
/**
 * Half closed and closed have the same offset, so the lid does not slip sideways in a blink.
 */
export const fishEyelidHalfClosed = cutout('Symbol50', 'animals/fish/fish-eyelid-half-closed', { x: -8, y: -8, scale: 0.28 });
export const fishEyelidClosed = cutout('Symbol49', 'animals/fish/fish-eyelid-closed', { x: -8, y: -8, scale: 0.28 });
export const fishBowlGlass = cutout('fbowlf', 'animals/fish/fish-bowl-front', { x: -39.4, y: -32.4, scale: 0.297 });
/**
 * A symbol around another symbol: the glass brings its own offset and scale, and no place is added
 * here. Changing the glass therefore moves this one as well.
 */
export const fishBowlFront = cutout('topbot', fishBowlGlass);
export const bowlWaterSurface = cutout('Symbol74', 'animals/fish/fish-bowl-water-surface', { x: -39.5, y: -18, scale: 0.45 });
export const bowlWater = cutout('Symbol75', 'animals/fish/fish-bowl-water', { x: -41, y: -12, scale: 0.45 });
/**
 * Placed about its middle like the rest, but the splash sets another registration point for it, so
 * that the column stretches from near its foot.
 */
export const splashColumn = cutout('Symbol76', 'animals/fish/fish-splash-column', { x: -16, y: -30, scale: 0.45 });
export const splashDrops = cutout('Symbol77', 'animals/fish/fish-splash-drops', { x: -22, y: -20, scale: 0.45 });
export const splashRing = cutout('Symbol79', 'animals/fish/fish-splash-ring', { x: -20, y: -6, scale: 0.45 });
/**
 * It has the offset of the other flakes but a scale of 0.038 instead of 0.06. Its picture is
 * larger, so giving it their scale would make it the biggest flake.
 */
export const blueFlake = cutout('foodb', 'animals/fish/fish-food-flake-blue', { x: -1.9, y: -1.7, scale: 0.038 });
export const greenFlake = cutout('foodg', 'animals/fish/fish-food-flake-green', { x: -1.9, y: -1.7, scale: 0.06 });
export const redFlake = cutout('foodr', 'animals/fish/fish-food-flake-red', { x: -1.9, y: -1.7, scale: 0.06 });
export const purpleFlake = cutout('foodv', 'animals/fish/fish-food-flake-purple', { x: -1.9, y: -1.7, scale: 0.06 });

// What the finger carries, held by its middle
export const carriedRemote = cutout('acremote_p', 'living-room/remote-control', { x: -16.4, y: -16.3, scale: 0.16 });
export const carriedAlbum = cutout('album1_p', 'living-room/photo-album', { x: -25.8, y: -26.1, scale: 0.22 });
export const carriedBlackShoes = cutout('blackshose1drag', 'carried/black-shoes-carried', { x: -29.8, y: -17.8, scale: 0.42 });
export const carriedPurpleShoes = cutout('purpalshose1drag', 'clothes/purple-shoes', { x: -28.8, y: -20.3, scale: 0.2 });
export const carriedBooks = cutout('book2_P', 'carried/books-carried', { x: -39.3, y: -21.8, scale: 0.22 });
/**
 * The doll from Pemma's hands, enlarged from 0.4 to 0.45. The offset has to grow with the scale to
 * keep the middle at the origin: 31.9 × 0.45 / 0.4 is about 35.9, and x is 35.8.
 */
export const carriedRagDoll = cutout('coubodtoy_p', 'toys/rag-doll', { x: 35.8, y: -30.1, scale: 0.45, skew: [12, -168] });
/**
 * Angles 180 degrees apart again: mirrored and turned by 55 degrees, so the fish lies aslant under
 * the finger while it is upright in Pemma's hands.
 */
export const carriedToyFish = cutout('coubodtoy_p2', 'toys/toy-fish-upright', { x: 52.7, y: 3, scale: 0.46, skew: [55, -125] });
/**
 * The numbers match those of the rabbit in the basket. Keep them equal, or the two will differ in
 * size.
 */
export const carriedToyRabbit = cutout('rabbittoy_p3', 'toys/toy-rabbit', { x: -35.6, y: -39.5, scale: 0.523 });
export const carriedFlower = cutout('ff_p', 'living-room/pink-flower', { x: -21.5, y: -16.6, scale: 0.15 });
export const carriedFishFood = cutout('fishfood_p', 'carried/fish-food-jar-carried', { x: -22, y: -20, scale: 0.198 });
/**
 * The basket from Mom's hands at 0.37 instead of 0.301, with its offset enlarged in the same
 * proportion: 74.5 becomes about 91.6.
 */
export const carriedLaundryBasket = cutout('laundrybasket_drag3', 'clothes/laundry-basket-full', { x: -91.6, y: -69.9, scale: 0.37 });
export const carriedGrannyPhoto = cutout('photograny_P', 'living-room/granny-photo', { x: -35.8, y: -16.5, scale: [0.172, 0.166] });
export const carriedVacuumCleaner = cutout('vacuumcleanercopy2dvbdsa', 'carried/vacuum-cleaner-carried', { x: -43.2, y: -68.3, scale: 0.285 });

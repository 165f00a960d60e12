/** The small things of the back garden, one picture each: its middle, its size, its turn. */
import { thing, twin } from '../../art/words.ts';
import { flatShadow } from '../../props/things.ts';

// The laundry rack and its pegs
export const rackLeg = thing('cxcc', 'garden/laundry-rack-leg', { x: -62, y: -82, scale: 0.455 });
export const rackCrossBar = thing('xcfgbxdfgfdg', 'garden/laundry-rack-cross-bar', { x: -130, y: -6, scale: 0.417 });
export const rackLine = thing('line', 'garden/laundry-rack-line', { x: -128, y: -6, scale: 0.385 });
export const rackEndPost = thing('roud', 'garden/laundry-rack-end-post', { x: -2, y: -19, scale: [0.2, 0.19], turn: -9 });
export const rackShadow = thing('dryrakshadow', 'shadows/laundry-rack-shadow', { x: -150, y: -24, scale: 0.667 });
export const clothespin = thing('pin', 'garden/clothespin-on-rack', { x: -5.5, y: -9.5, scale: [0.258, 0.259] });
/**
 * No picture or place is given, as both come from `clothespin`; resizing that one resizes this
 * one. It has to stand below `clothespin`, whose value is read as soon as the module loads.
 */
export const clothespin2 = twin('pincopy', clothespin);
/**
 * `carriedClothespin` shows the same picture at nearly twice this scale, with the offset enlarged
 * to match: 11.1 × 0.237 / 0.12 is about 21.9.
 */
export const clothespinInMomHand = thing('pin1', 'garden/clothespin-in-mom-hand', { x: -4.6, y: -11.1, scale: 0.12 });
/**
 * Two equal skews are a plain turn; two that lie 180 apart also flip the picture. Here 3.8 and
 * -176.2 are exactly 180 apart, so this is the shirt mirrored and turned by a few degrees, without
 * any slant.
 */
export const stripedShirtOnRack = thing('blue', 'clothes/striped-shirt', { x: 27.7, y: -28.5, scale: [0.41, 0.43], skew: [3.8, -176.2] });
/**
 * The skews are 193.5 apart: 180 for the mirroring, and the other 13.5 slant the dress.
 */
export const whiteDressOnRack = thing('frockcopy2', 'clothes/white-dress-on-rack', { x: -21.1, y: -45.4, scale: [0.356, 0.348], skew: [-56.9, 136.6] });
/**
 * Not mirrored, but with 40.8 between its skews the dress is strongly slanted.
 */
export const purpleDressOnRack = thing('vxvxvx', 'clothes/purple-dress-on-rack', { x: -71.3, y: -2.9, scale: [0.329, 0.297], skew: [-60.7, -19.9] });
/**
 * The same picture as `stripedShirtOnRack`, here unmirrored and only turned, so replacing the
 * picture changes the shirt in both places.
 */
export const stripedShirtInBasket = thing('Symbol89', 'clothes/striped-shirt', { x: -30, y: -14, scale: 0.4, turn: -14 });
export const greenDressFolded = thing('pp', 'clothes/green-dress-folded', { x: -33, y: -23, scale: [0.402, 0.375], turn: -8 });
export const purpleDressFolded = thing('folddress', 'clothes/purple-dress-folded', { x: -34, y: -20, scale: [0.402, 0.375] });
export const pinkDressFoldedInBasket = thing('folddresscopy2', 'clothes/pink-dress-folded', { x: -34, y: -20, scale: [0.22, 0.2] });

// The tubs
export const soapyTubBack = thing('BB', 'garden/soapy-tub-back', { x: -78, y: -24, scale: 0.444 });
/**
 * tubs.ts draws the soapy water twice, in front of the toys and behind them, so a change to its
 * look or size shows on both sides of the toys.
 */
export const soapyTubWater = thing('wtreecopy', 'garden/soapy-tub-water', { x: -68, y: -19.5, scale: [0.444, 0.443] });
export const soapyTubFoam = thing('appear', 'garden/soapy-tub-foam', { x: -80, y: -14, scale: [0.444, 0.442] });
export const cleanTubBack = thing('BBcopy', 'garden/clean-tub-back', { x: -59, y: -19, scale: [0.416, 0.414] });
export const cleanTubWater = thing('wtree', 'garden/clean-tub-water', { x: -51, y: -15, scale: [0.443, 0.441] });
/**
 * The flat shadow under a second name. In spite of that name it is not kept to the tubs:
 * smoothie.ts puts a `tubShadow` under Mom's glass as well.
 */
export const tubShadow = twin('bbxcbxccopy3', flatShadow);
/**
 * Skews of 12 and -168 are 180 apart, so the doll is mirrored and turned, but not slanted.
 */
export const ragDollAtTub = thing('dtoy', 'toys/rag-doll', { x: 71.6, y: -60.2, scale: 0.9, skew: [12, -168] });
export const toyFishAtTub = thing('gtoy', 'toys/toy-fish-beside-doll', { x: -37, y: -24, scale: 0.414 });
export const toyRabbitAtTub = thing('ytoy', 'toys/toy-rabbit', { x: -35.6, y: -39.5, scale: 0.523 });
export const threeSoftToys = thing('Symbol153', 'toys/three-soft-toys', { x: -49, y: -37, scale: 0.333 });

// The table
export const sprayBottle = thing('sss', 'cleaning/spray-bottle-body', { x: -18, y: -46, scale: 0.421 });
/**
 * Apart from the bottle's body, so the two are placed separately; on the table in props.ts the
 * trigger sits 30 above the bottle's origin and in front of it.
 */
export const sprayTrigger = thing('ha', 'cleaning/spray-bottle-trigger', { x: -12, y: -4, scale: [0.418, 0.423] });
export const smallSprayMist = thing('waterff', 'cleaning/spray-bottle-mist', { x: -40.9, y: -39.7, scale: [0.184, 0.185] });
/**
 * Built on another thing, not on a picture, so the scales multiply: 0.184 × 1.086 is about 0.2.
 * The point (17.2, 1) of the small mist is what lands on (15, 0.5). Changing `smallSprayMist`
 * changes this one as well.
 */
export const sprayMist = thing('water_spraygg', smallSprayMist, { x: 15, y: 0.5, scale: 1.086, reg: [17.2, 1] });
export const napkinBox = thing('napkinbox', 'cleaning/napkin-box', { x: -28, y: -28, scale: 0.403 });
export const tallGlassInMomHand = thing('juiceecopy4', 'drinks/tall-juice-glass-full', { x: -18.4, y: -56.8, scale: 0.322 });
export const smoothieFilling = thing('aczczcz', 'drinks/smoothie-filling', { x: -12.9, y: -11.5, scale: [0.415, 0.364] });
/**
 * Takes its look from `smoothieFilling`, so one edit there recolours or resizes the smoothie in
 * both.
 */
export const smoothieFilling2 = twin('aczczczcopy', smoothieFilling);
export const smoothiePuddle = thing('Symbol148', 'drinks/smoothie-puddle-soft-edge', { x: -19.9, y: -14.8, scale: 0.3 });

// Leaves, dustbin and swing
export const yellowLeaf = thing('Leavescopy', 'garden/leaf-yellow', { x: -83.7, y: -52.6, scale: 0.5 });
export const orangeLeaf = thing('Leavescopy2', 'garden/leaf-orange', { x: -93.5, y: -50, scale: 0.5 });
export const greenLeaf = thing('Leavescopy3', 'garden/leaf-green', { x: -71, y: -69.3, scale: 0.5 });
export const leavesArmful = thing('leavescopy6', 'garden/leaves-armful', { x: -45, y: -35, scale: 0.447 });
export const leavesBasketBack = thing('ddb', 'garden/leaves-basket-back', { x: -48.6, y: -11.2, scale: 0.199 });
/**
 * Front and back of the basket are separate so that leaves can be layered between them. Their
 * scales and left edges nearly agree; move one without the other and the basket comes apart.
 */
export const leavesBasketFront = thing('ddf', 'garden/leaves-basket-front', { x: -48.1, y: -24.6, scale: [0.197, 0.2] });
export const gardenRake = thing('rake', 'garden/garden-rake', { x: -36, y: -84, scale: 0.333 });
export const gardenDustbin = thing('duse', 'cleaning/garden-dustbin-body', { x: -40, y: -40, scale: 0.444 });
/**
 * Separate from the body because the lid moves alone: in props.ts it shifts and turns by 64 when
 * the dustbin is open.
 */
export const gardenDustbinLid = thing('cap', 'cleaning/garden-dustbin-lid', { x: -42, y: -22, scale: 0.444 });
export const swingSeat = thing('paa', 'garden/swing-seat', { x: -62, y: -11.5, scale: [0.248, 0.246] });
/**
 * The same picture and size as `swingSeat`. The turn goes round the picture's corner and not its
 * middle, so the offset had to change with it, from -11.5 to 11.9 down.
 */
export const swingSeatOnGround = thing('swp', 'garden/swing-seat', { x: -62.4, y: 11.9, scale: [0.248, 0.246], turn: -13 });
export const swingRopeLeft = thing('do2', 'garden/swing-rope-left', { x: -6.2, y: -2, scale: 0.4 });
export const swingRopeRight = thing('_do', 'garden/swing-rope-right', { x: -5.9, y: -2, scale: [0.396, 0.4] });

// Ball and bat
export const flyingBall = thing('pinkball2', 'toys/pink-baseball', { x: -18.9, y: -18.8, scale: 0.221 });
/**
 * Offsets do not scale by themselves, so a new size needs a new offset to keep the middle at the
 * origin. `flyingBall` shows the sum: 11.2 × 0.221 / 0.131 is about 18.9.
 */
export const pinkBall = thing('pinkballcopy', 'toys/pink-baseball', { x: -11.2, y: -11.1, scale: 0.131 });
export const batInPemmaHand = thing('batcopy', 'toys/baseball-bat', { x: -70.5, y: -45.8, scale: [0.295, 0.299], skew: [7.9, 6.6] });
/**
 * Opaque here; whoever places it sets the alpha, as `batOnGrass` does with 0.5.
 */
export const batShadow = thing('Symbol145', 'shadows/baseball-bat-shadow', { x: -48, y: -20, scale: 0.4 });

// The bird
export const birdBody = thing('bridbody', 'animals/bird/bird-body', { x: -22, y: -31, scale: 0.4 });
export const birdTail = thing('bridteal', 'animals/bird/bird-tail', { x: -18, y: -9, scale: 0.4 });
export const birdThigh = thing('bridleg', 'animals/bird/bird-thigh-feathers', { x: -6, y: -6, scale: 0.4 });
export const birdFootTucked = thing('bridleg1', 'animals/bird/bird-foot-tucked', { x: -9, y: -3, scale: 0.4 });
export const birdNearFoot = thing('bridleg1copy', 'animals/bird/bird-near-foot', { x: -5.5, y: -6.5, scale: 0.4 });
/**
 * Scale and offset equal those of the near foot, so either can take the other's place in a pose
 * without shifting.
 */
export const birdFarFoot = thing('bridleg1copy2', 'animals/bird/bird-far-foot', { x: -5.5, y: -6.5, scale: 0.4 });
export const smallBirdEyeball = thing('Symbol47ghgf', 'animals/bird/bird-eyeball', { x: -3, y: -2.9, scale: 0.026 });
/**
 * A thing within a thing: 0.026 × 1.559 makes the eyeball's real scale about 0.04. To resize only
 * this one, change the outer scale, since the inner one belongs to `smallBirdEyeball` too.
 */
export const birdEyeball = thing('Symbol65', smallBirdEyeball, { x: 0.2, scale: [1.559, 1.543], reg: [0.1, 0] });
export const smallBirdPupil = thing('Symbol46gff', 'animals/bird/bird-pupil', { x: -1, y: -1, scale: 0.026 });
/**
 * Enlarged in the same way as the eyeball, to 0.026 × 1.659, about 0.043. The two factors are
 * separate, so resizing the eye means changing both.
 */
export const birdPupil = thing('Symbol64', smallBirdPupil, { x: 0.1, y: -0.1, scale: 1.659, reg: [0.1, -0.1] });
export const birdEyeGlints = thing('Symbol45ghdfhg', 'animals/bird/bird-eye-glints', { x: -2.8, y: -1.5, scale: [0.02, 0.022], turn: 1.4 });
export const birdEyelidClosed = thing('Symbol63', 'animals/bird/bird-eyelid-closed', { x: -5.5, y: -5.5, scale: 0.1 });
/**
 * The skews are 16.9 apart, so the note leans as well as turns.
 */
export const songNote = thing('Mc_musicS', 'animals/bird/bird-song-note', { x: -52.1, y: -183, scale: [1.106, 1.115], skew: [19.3, 36.2] });

// What the finger carries, held by its middle
export const carriedLeavesBasket = thing('basketleaves_p', 'carried/leaves-basket-carried', { x: -59, y: -51, scale: 0.447 });
/**
 * Scale and turn are those of `batOnGrass`, so the bat keeps its size and tilt on being picked up.
 */
export const carriedBat = thing('bat_p', 'toys/baseball-bat', { x: -43, y: -22, scale: [0.171, 0.17], turn: 6.2 });
export const carriedPinkBall = thing('pinkball_P', 'toys/pink-baseball', { x: -11.2, y: -11.2, scale: 0.131 });
export const carriedClothespin = thing('pin1_p', 'garden/clothespin-in-mom-hand', { x: -9, y: -21.9, scale: 0.237 });
export const carriedRake = thing('rake_p', 'garden/garden-rake', { x: -30, y: -71.6, scale: 0.37 });
/**
 * The same numbers as `napkinBox`; the carried box is enlarged only where scene.ts places it, by
 * 1.155.
 */
export const carriedNapkinBox = thing('paperr_p', 'cleaning/napkin-box', { x: -28, y: -28, scale: 0.403 });
export const carriedNapkin = thing('napkin_pcopydsacv', 'cleaning/wiping-cloth-crumpled', { x: -38.3, y: -23.2, scale: 0.2 });
export const carriedSmoothie = thing('juicee2_pcopy', 'carried/mom-smoothie-on-tray-carried', { x: -46, y: -65, scale: 0.447 });

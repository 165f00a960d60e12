/** The small things of the back garden, one picture each: its middle, its size, its turn. */
import { alias, cutout } from '../../art/words.ts';
import { flatShadow } from '../../props/cutouts.ts';

// The laundry rack and its pegs
export const rackLeg = cutout('cxcc', 'garden/laundry-rack-leg', { x: -62, y: -82, scale: 0.455 });
/**
 * `x` and `y` say where the picture's corner goes, about half the drawn size back from the origin.
 * That makes this bar about 260 wide and 12 high, and it turns and scales around its middle
 * wherever it is placed.
 */
export const rackCrossBar = cutout('xcfgbxdfgfdg', 'garden/laundry-rack-cross-bar', { x: -130, y: -6, scale: 0.417 });
/**
 * The rack draws this line three times, for its near, middle and far line, so a change here moves
 * or resizes all three.
 */
export const rackLine = cutout('line', 'garden/laundry-rack-line', { x: -128, y: -6, scale: 0.385 });
/**
 * The turn of -9 is part of the cutout. Where the rack mirrors the post, it therefore leans the
 * other way.
 */
export const rackEndPost = cutout('roud', 'garden/laundry-rack-end-post', { x: -2, y: -19, scale: [0.2, 0.19], turn: -9 });
export const rackShadow = cutout('dryrakshadow', 'shadows/laundry-rack-shadow', { x: -150, y: -24, scale: 0.667 });
/**
 * Used on the rack, on the rim of the laundry basket and on the pinned toys. The rack tilts its
 * pins by up to 17.8 degrees, which works because the origin is at the pin's middle.
 */
export const clothespin = cutout('pin', 'garden/clothespin-on-rack', { x: -5.5, y: -9.5, scale: [0.258, 0.259] });
/**
 * The same look under a second symbol name. The laundry basket uses both, and a change to
 * `clothespin` reaches this one too.
 */
export const clothespin2 = alias('pincopy', clothespin);
/**
 * The same picture as `carriedClothespin` at about half the scale. The offsets shrink with it:
 * 11.1 / 0.12 and 21.9 / 0.237 both give about 92 pixels of the picture, so both are held at the
 * same point.
 */
export const clothespinInMomHand = cutout('pin1', 'garden/clothespin-in-mom-hand', { x: -4.6, y: -11.1, scale: 0.12 });
/**
 * Two skews that lie 180 degrees apart mirror the picture, which is why `x` is positive: it now
 * reaches left from its corner. The rack places the shirt with the same skews once more, and the
 * two mirrorings cancel out. Change them in one place only and the shirt hangs crooked.
 */
export const stripedShirtOnRack = cutout('blue', 'clothes/striped-shirt', { x: 27.7, y: -28.5, scale: [0.41, 0.43], skew: [3.8, -176.2] });
/**
 * These skews are 193.5 degrees apart, so the dress is mirrored and a little slanted. The rack
 * mirrors it a second time, which turns it back.
 */
export const whiteDressOnRack = cutout('frockcopy2', 'clothes/white-dress-on-rack', { x: -21.1, y: -45.4, scale: [0.356, 0.348], skew: [-56.9, 136.6] });
/**
 * Skews only 40.8 degrees apart slant the dress without mirroring it. The mirroring comes from the
 * rack, whose own skews are 182 degrees apart.
 */
export const purpleDressOnRack = cutout('vxvxvx', 'clothes/purple-dress-on-rack', { x: -71.3, y: -2.9, scale: [0.329, 0.297], skew: [-60.7, -19.9] });
export const stripedShirtInBasket = cutout('Symbol89', 'clothes/striped-shirt', { x: -30, y: -14, scale: 0.4, turn: -14 });
export const greenDressFolded = cutout('pp', 'clothes/green-dress-folded', { x: -33, y: -23, scale: [0.402, 0.375], turn: -8 });
export const purpleDressFolded = cutout('folddress', 'clothes/purple-dress-folded', { x: -34, y: -20, scale: [0.402, 0.375] });
export const pinkDressFoldedInBasket = cutout('folddresscopy2', 'clothes/pink-dress-folded', { x: -34, y: -20, scale: [0.22, 0.2] });

// The tubs
export const soapyTubBack = cutout('BB', 'garden/soapy-tub-back', { x: -78, y: -24, scale: 0.444 });
export const soapyTubWater = cutout('wtreecopy', 'garden/soapy-tub-water', { x: -68, y: -19.5, scale: [0.444, 0.443] });
export const soapyTubFoam = cutout('appear', 'garden/soapy-tub-foam', { x: -80, y: -14, scale: [0.444, 0.442] });
export const cleanTubBack = cutout('BBcopy', 'garden/clean-tub-back', { x: -59, y: -19, scale: [0.416, 0.414] });
export const cleanTubWater = cutout('wtree', 'garden/clean-tub-water', { x: -51, y: -15, scale: [0.443, 0.441] });
/**
 * The shape belongs to the shared props, so a change to `flatShadow` there changes the shadow of
 * the tubs as well.
 */
export const tubShadow = alias('bbxcbxccopy3', flatShadow);
/**
 * Mirrored by its skews, 12 and -168, so its corner lies to the right, at 71.6. `carriedToys`
 * places this same cutout, and a shift made for the tub also moves the doll on the finger.
 */
export const ragDollAtTub = cutout('dtoy', 'toys/rag-doll', { x: 71.6, y: -60.2, scale: 0.9, skew: [12, -168] });
export const toyFishAtTub = cutout('gtoy', 'toys/toy-fish-beside-doll', { x: -37, y: -24, scale: 0.414 });
export const toyRabbitAtTub = cutout('ytoy', 'toys/toy-rabbit', { x: -35.6, y: -39.5, scale: 0.523 });
export const threeSoftToys = cutout('Symbol153', 'toys/three-soft-toys', { x: -49, y: -37, scale: 0.333 });

// The table
export const sprayBottle = cutout('sss', 'cleaning/spray-bottle-body', { x: -18, y: -46, scale: 0.421 });
export const sprayTrigger = cutout('ha', 'cleaning/spray-bottle-trigger', { x: -12, y: -4, scale: [0.418, 0.423] });
export const smallSprayMist = cutout('waterff', 'cleaning/spray-bottle-mist', { x: -40.9, y: -39.7, scale: [0.184, 0.185] });
/**
 * A cutout made from another one. `reg` names the point of the small mist, 17.2 and 1, that lands
 * on `x` 15 and `y` 0.5, and the enlarging happens around it. In the end the picture is drawn at
 * about 0.2 (0.184 × 1.086).
 */
export const sprayMist = cutout('water_spraygg', smallSprayMist, { x: 15, y: 0.5, scale: 1.086, reg: [17.2, 1] });
export const napkinBox = cutout('napkinbox', 'cleaning/napkin-box', { x: -28, y: -28, scale: 0.403 });
export const smoothieInMomHand = cutout('juiceecopy4', 'carried/mom-smoothie-carried', { x: -30.1, y: -53, scale: 0.422 });
export const smoothieFilling = cutout('aczczcz', 'drinks/smoothie-filling', { x: -12.9, y: -11.5, scale: [0.415, 0.364] });
export const smoothieFilling2 = alias('aczczczcopy', smoothieFilling);
export const smoothiePuddle = cutout('Symbol148', 'drinks/smoothie-puddle-soft-edge', { x: -19.9, y: -14.8, scale: 0.3 });

// Leaves, dustbin and swing
export const yellowLeaf = cutout('Leavescopy', 'garden/leaf-yellow', { x: -83.7, y: -52.6, scale: 0.5 });
export const orangeLeaf = cutout('Leavescopy2', 'garden/leaf-orange', { x: -93.5, y: -50, scale: 0.5 });
export const greenLeaf = cutout('Leavescopy3', 'garden/leaf-green', { x: -71, y: -69.3, scale: 0.5 });
export const leavesArmful = cutout('leavescopy6', 'garden/leaves-armful', { x: -45, y: -35, scale: 0.447 });
export const leavesBasketBack = cutout('ddb', 'garden/leaves-basket-back', { x: -48.6, y: -11.2, scale: 0.199 });
export const leavesBasketFront = cutout('ddf', 'garden/leaves-basket-front', { x: -48.1, y: -24.6, scale: [0.197, 0.2] });
export const gardenRake = cutout('rake', 'garden/garden-rake', { x: -36, y: -84, scale: 0.333 });
export const gardenDustbin = cutout('duse', 'cleaning/garden-dustbin-body', { x: -40, y: -40, scale: 0.444 });
export const gardenDustbinLid = cutout('cap', 'cleaning/garden-dustbin-lid', { x: -42, y: -22, scale: 0.444 });
export const swingSeat = cutout('paa', 'garden/swing-seat', { x: -62, y: -11.5, scale: [0.248, 0.246] });
/**
 * The turn swings the seat around its corner and lifts the right end, so the corner has to start
 * lower than in `swingSeat`, at 11.9 instead of -11.5.
 */
export const swingSeatOnGround = cutout('swp', 'garden/swing-seat', { x: -62.4, y: 11.9, scale: [0.248, 0.246], turn: -13 });
export const swingRopeLeft = cutout('do2', 'garden/swing-rope-left', { x: -6.2, y: -2, scale: 0.4 });
export const swingRopeRight = cutout('_do', 'garden/swing-rope-right', { x: -5.9, y: -2, scale: [0.396, 0.4] });

// Ball and bat
export const flyingBall = cutout('pinkball2', 'toys/pink-baseball', { x: -18.9, y: -18.8, scale: 0.221 });
/**
 * The same picture as `flyingBall`, smaller. Scale and offsets must change together: 18.9 / 0.221
 * and 11.2 / 0.131 both come to about 85.5, the middle of the ball.
 */
export const pinkBall = cutout('pinkballcopy', 'toys/pink-baseball', { x: -11.2, y: -11.1, scale: 0.131 });
/**
 * The two skews are nearly equal, so this is in effect a turn of about 7 degrees.
 */
export const batInPemmaHand = cutout('batcopy', 'toys/baseball-bat', { x: -95.4, y: -51, scale: [0.354, 0.359], skew: [7.9, 6.6] });
export const batShadow = cutout('Symbol145', 'shadows/baseball-bat-shadow', { x: -48, y: -20, scale: 0.4 });

// The bird
export const birdBody = cutout('bridbody', 'animals/bird/bird-body', { x: -22, y: -31, scale: 0.4 });
export const birdTail = cutout('bridteal', 'animals/bird/bird-tail', { x: -18, y: -9, scale: 0.4 });
export const birdThigh = cutout('bridleg', 'animals/bird/bird-thigh-feathers', { x: -6, y: -6, scale: 0.4 });
export const birdFootTucked = cutout('bridleg1', 'animals/bird/bird-foot-tucked', { x: -9, y: -3, scale: 0.4 });
/**
 * The singing bird taps by turning this foot around its origin, so the offsets decide which point
 * stays still. The far foot has the same ones.
 */
export const birdNearFoot = cutout('bridleg1copy', 'animals/bird/bird-near-foot', { x: -5.5, y: -6.5, scale: 0.4 });
export const birdFarFoot = cutout('bridleg1copy2', 'animals/bird/bird-far-foot', { x: -5.5, y: -6.5, scale: 0.4 });
export const smallBirdEyeball = cutout('Symbol47ghgf', 'animals/bird/bird-eyeball', { x: -3, y: -2.9, scale: 0.026 });
/**
 * Enlarges the small eyeball, so the two scales multiply: 0.026 × 1.559 is about 0.04. Changing
 * the small one changes this one too.
 */
export const birdEyeball = cutout('Symbol65', smallBirdEyeball, { x: 0.2, scale: [1.559, 1.543], reg: [0.1, 0] });
export const smallBirdPupil = cutout('Symbol46gff', 'animals/bird/bird-pupil', { x: -1, y: -1, scale: 0.026 });
export const birdPupil = cutout('Symbol64', smallBirdPupil, { x: 0.1, y: -0.1, scale: 1.659, reg: [0.1, -0.1] });
export const birdEyeGlints = cutout('Symbol45ghdfhg', 'animals/bird/bird-eye-glints', { x: -2.8, y: -1.5, scale: [0.02, 0.022], turn: 1.4 });
/**
 * In a blink this takes the place of the glints for two frames, in front of pupil and eyeball, and
 * must hide both. It does, because it reaches about 5.5 from the middle and the eyeball less than
 * 5.
 */
export const birdEyelidClosed = cutout('Symbol63', 'animals/bird/bird-eyelid-closed', { x: -5.5, y: -5.5, scale: 0.1 });
/**
 * Drawn large and shrunk by the song: a note starts at 0.12 of this size and is at most 0.23 of it
 * on its way up.
 */
export const songNote = cutout('Mc_musicS', 'animals/bird/bird-song-note', { x: -52.1, y: -183, scale: [1.106, 1.115], skew: [19.3, 36.2] });

// What the finger carries, held by its middle
export const carriedLeavesBasket = cutout('basketleaves_p', 'carried/leaves-basket-carried', { x: -59, y: -51, scale: 0.447 });
export const carriedBat = cutout('bat_p', 'toys/baseball-bat', { x: -43, y: -22, scale: [0.171, 0.17], turn: 6.2 });
export const carriedPinkBall = cutout('pinkball_P', 'toys/pink-baseball', { x: -11.2, y: -11.2, scale: 0.131 });
export const carriedClothespin = cutout('pin1_p', 'garden/clothespin-in-mom-hand', { x: -9, y: -21.9, scale: 0.237 });
/**
 * Held at another point than `gardenRake`. Offset divided by scale gives about 81 and 194 in the
 * picture's pixels here, against 108 and 252 there, so the finger is nearer the upper left corner.
 */
export const carriedRake = cutout('rake_p', 'garden/garden-rake', { x: -30, y: -71.6, scale: 0.37 });
/**
 * Corner and scale are those of `napkinBox`, so the box keeps its size when it is picked up.
 */
export const carriedNapkinBox = cutout('paperr_p', 'cleaning/napkin-box', { x: -28, y: -28, scale: 0.403 });
export const carriedNapkin = cutout('napkin_pcopydsacv', 'cleaning/wiping-cloth-crumpled', { x: -38.3, y: -23.2, scale: 0.2 });
export const carriedSmoothie = cutout('juicee2_pcopy', 'carried/mom-smoothie-on-tray-carried', { x: -46, y: -65, scale: 0.447 });

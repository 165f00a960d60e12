/** The single pictures that Pemma is put together from, each with the point about which it turns. */
import { alias, cutout, cutoutOnFirst } from '../../art/words.ts';
import { bodyWithSkirt } from '../skirt.ts';

// Bodies
const skirt = { belt: 230, hem: [357, 384], legs: [84, 222] } as const;
/**
 * This body and the one in the apron share one skirt object, so a changed measure affects both.
 */
export const pemmaBody = bodyWithSkirt('Symbol94', 'pemma/bodies/pemma-body-standing', skirt);
export const pemmaBodyInApron = bodyWithSkirt('Symbol90', 'pemma/bodies/pemma-body-standing-in-apron', skirt);
export const pemmaBodySeated = cutout('Symbol92', 'pemma/bodies/pemma-body-seated', { scale: 0.5 });
export const pemmaBodySeatedInApron = cutout('Symbol93', 'pemma/bodies/pemma-body-seated-in-apron', { scale: 0.5 });
export const pemmaBodyKneeling = cutout('Symbol110', 'pemma/bodies/pemma-body-kneeling', { scale: 0.5 });
export const pemmaBodyOnRockingHorse = cutout('Symbol112', 'pemma/bodies/pemma-body-on-rocking-horse', { scale: 0.5 });
export const pemmaBodyOnChair = cutout('Symbol115', 'pemma/bodies/pemma-body-on-chair', { scale: 0.5 });
/**
 * onSwing stretches this body about a point 170 below the clip's origin. With tall at 1.01 that
 * point stays put, while what lies at height 0 rises by 1.7. Another y here changes which part of
 * the picture rests on that point.
 */
export const pemmaBodyOnSwing = cutout('Symbol121', 'pemma/bodies/pemma-body-on-swing', { x: -76, y: -2, scale: 0.5 });
export const pemmaTorsoSeated = cutout('bclbodycopy', 'pemma/bodies/pemma-torso-seated', { x: -47, y: -1, scale: 0.33 });
export const pemmaDressSeated = cutout('Baby34Dresstopcopy3', 'pemma/bodies/pemma-dress-seated', { x: -106, y: 13, scale: 0.296 });
export const pemmaThigh = cutoutOnFirst(3, 'B_leg1copy', 'pemma/legs/pemma-thigh', { x: -30.1, y: -29.4, scale: [0.295, 0.299] });
/**
 * The two skews nearly agree, so together they amount to a turn of about 7 degrees with hardly any
 * slant.
 */
export const pemmaShin = cutoutOnFirst(2, 'B_leg2copysdsd', 'pemma/legs/pemma-shin', { x: -18.5, y: -35.8, scale: [0.199, 0.205], skew: [7.7, 7] });

// Seen from the front
export const pemmaFrontTorso = cutout('c_bodycc', 'pemma/bodies/pemma-front-torso', { x: -38.8, y: -39.7, scale: [0.376, 0.359] });
export const pemmaFrontDress = cutout('swimdress01cc', 'pemma/bodies/pemma-front-dress', { x: -71.5, y: -40, scale: [0.447, 0.441] });
export const pemmaFrontUpperArm = cutout('Babyhand01copycc', 'pemma/arms/pemma-front-upper-arm', { x: -13.3, y: -29.1, scale: 0.196 });
/**
 * Skews of 4 and -176 are 180 degrees apart, which mirrors the picture. It then extends to the
 * left of its x, hence a positive x where pemmaFrontUpperArm has a negative one. The height is
 * scaled a little less too, so the two are no exact mirror images.
 */
export const pemmaFrontUpperArmMirrored = cutout('babyhand02copycc', 'pemma/arms/pemma-front-upper-arm', { x: 14.9, y: -22.2, scale: [0.196, 0.184], skew: [4, -176] });
/**
 * The exact mirror image of pemmaArmOnSwing: x changes its sign, y and scale are equal. onSwing
 * puts this one on the left, at x -31, and the plain one on the right, so a change to one needs
 * its counterpart in the other.
 */
export const pemmaArmOnSwingMirrored = cutout('Babyhand01copy', 'pemma/arms/pemma-front-upper-arm', { x: 13.3, y: -29.1, scale: 0.196, mirrored: true });
export const pemmaArmOnSwing = cutout('babyhand02copy', 'pemma/arms/pemma-front-upper-arm', { x: -13.3, y: -29.1, scale: 0.196 });

// Face, arm and hair
export const pemmaFace = cutout('baby_face', 'pemma/face/pemma-face', { x: -59.7, y: -63.6, scale: 0.285 });
export const pemmaFarUpperArm = cutout('barmcopy2', 'pemma/arms/pemma-far-upper-arm', { x: -11.9, y: -26.9, scale: [0.146, 0.143] });
/**
 * pemmaBow scales this again by 0.773, so within the bow the pin comes to about 0.063 of the
 * picture's size.
 */
export const pemmaHairPin = cutout('hairpin001', 'pemma/hair/pemma-hair-pin', { x: -17.5, y: -15.7, scale: 0.081 });
/**
 * The tilt belongs to the clip, and risingHearts starts with skews of -21 and -30.4, which largely
 * offset it. Another tilt here would slant the hearts at every step of their rise.
 */
export const floatingHeart = cutout('Mc_Baloon11', 'effects/floating-heart', { x: -50.2, y: -128.4, scale: [0.454, 0.461], skew: [19.5, 35.7] });

// Her licking mouth
export const lickingUpperLip = cutout('jhkjhkjhk', 'pemma/face/pemma-licking-upper-lip', { x: -14, y: -6.5, scale: 0.5 });
export const lickingLowerLip = cutout('ghnghncghn', 'pemma/face/pemma-licking-lower-lip', { x: -15, y: -12, scale: 0.5 });
/**
 * The other three parts of the licking mouth are scaled by 0.5, this one isn't. Making them
 * uniform would change how the opening fits the lips.
 */
export const lickingMouthOpening = cutout('dfghghghghg', 'pemma/face/pemma-licking-mouth-opening', { x: -15, y: -11 });
/**
 * lickingMouth enlarges this again: its height factor of 1.214 gives about 0.61 of the picture's
 * size at the start, and 2.14 gives 1.07 at the longest.
 */
export const lickingTongue = cutout('Symbol3', 'pemma/face/pemma-licking-tongue', { x: -2.6, y: -4, scale: 0.5 });

// Her eyes
export const pemmaEyeOpen = cutout('Symbol68', 'pemma/face/pemma-eye-open', { x: 26.9, y: -26.9, scale: [0.528, 0.494], skew: [0.5, 179.6] });
/**
 * The three lids are mirrored by skews about 180 degrees apart, so x marks the right side and the
 * picture extends leftwards from it. Each has an x of its own, which keeps its middle near the
 * origin.
 */
export const pemmaEyeHalfClosed = cutout('Symbol69', 'pemma/face/pemma-eye-half-closed', { x: 26, y: -27.5, scale: [0.532, 0.495], skew: [-0.2, 178.7] });
export const pemmaEyeClosed = cutout('Symbol70', 'pemma/face/pemma-eye-closed', { x: 24.2, y: -28, scale: [0.537, 0.498], skew: [-1.1, 178.5] });
export const pemmaIris = cutout('Symbol10', 'pemma/face/pemma-iris', { x: 4, y: -19, scale: [0.329, 0.288], skew: [-36.9, 145.8] });
/**
 * Built on the clip pemmaIris instead of a picture, with no place of its own: moving or scaling
 * pemmaIris changes this one too, and likewise pemmaIrisAhead.
 */
export const pemmaIrisAside = cutout('iball3_4', pemmaIris);
export const pemmaEyebrow = cutout('Symbol4', 'pemma/face/pemma-eyebrow', { x: 0.4, scale: [0.165, 0.169], skew: [2.4, 0.3] });
export const pemmaTear = cutout('Symbol9', 'pemma/face/pemma-tear', { scale: [0.06, 0.063] });

// No clip shows these. Those named "by corner" have their upper left corner on the origin, the others their middle
export const pemmaEyeOpen2 = alias('Symbol68copy', pemmaEyeOpen);
export const pemmaEyeHalfClosed2 = alias('Symbol69copy', pemmaEyeHalfClosed);
export const pemmaEyeClosed2 = alias('Symbol70copy', pemmaEyeClosed);
/**
 * The x is twice the 26.9 of pemmaEyeOpen, which is the full width instead of half, because the
 * mirrored picture extends leftwards and has to end at the origin.
 */
export const pemmaEyeOpenByCorner = cutout('Symbol5', 'pemma/face/pemma-eye-open', { x: 53.8, scale: [0.528, 0.494], skew: [0.5, 179.6] });
export const pemmaEyeOpenByCorner2 = alias('Symbol8', pemmaEyeOpenByCorner);
export const pemmaEyeHalfClosedByCorner = cutout('Symbol6', 'pemma/face/pemma-eye-half-closed', { x: 52.1, scale: [0.532, 0.495], skew: [-0.2, 178.7] });
export const pemmaEyeClosedByCorner = cutout('Symbol7', 'pemma/face/pemma-eye-closed', { x: 49.4, scale: [0.537, 0.498], skew: [-1.1, 178.5] });
export const pemmaIrisAhead = cutout('Symbol71', pemmaIris);
/**
 * This repeats the picture with its own numbers, a little narrower than pemmaIris (0.309 against
 * 0.329), so it doesn't follow changes made there.
 */
export const pemmaIrisThinking = cutout('Symbol26', 'pemma/face/pemma-iris', { x: 3.3, y: -18.6, scale: [0.309, 0.288], skew: [-36.9, 145.8] });
export const pemmaIrisByCorner = cutout('Symbol1', 'pemma/face/pemma-iris', { x: 23.1, scale: [0.313, 0.277], skew: [-36.9, 145.8] });
export const pemmaIrisByCorner2 = alias('Symbol1copy3', pemmaIrisByCorner);

/** The single pictures that Mom is put together from, each with the point about which it turns. */
import { alias, cutout, cutoutOnFirst, picture } from '../../art/words.ts';
import { symbol } from '../../stage/index.ts';
import { bodyWithSkirt } from '../skirt.ts';

// Standing
const skirt = { belt: 147, hem: [353, 364], legs: [55, 140] } as const;
/**
 * `standing` puts whichever body it is given at the same spot, with the same neck and shoulder
 * joints. This body and the one in the apron therefore have to agree in size and origin, and they
 * share `skirt` for the same reason.
 */
export const momBody = bodyWithSkirt('Symbol100', 'mom/bodies/mom-body-standing', skirt);
export const momBodyInApron = bodyWithSkirt('Symbol95', 'mom/bodies/mom-body-standing-in-apron', skirt);
export const momBodyInApron2 = alias('Symbol95_1', momBodyInApron);
/**
 * `standingHead` pins the point [2.1, 63.9] of this cutout to her neck and scales it again by
 * 0.569, so the picture ends up at about 0.542 × 0.569 = 0.308. Another offset here shifts her
 * face against her eyes and mouth, which have places of their own.
 */
export const momFace = cutout('motherfacecopy', 'mom/face/mom-face', { x: -77.2, y: -100, scale: 0.542 });
/**
 * `standingHead` shows frame 10 of it, so there must be more than ten frames.
 */
export const momHair = symbol('mom_hair_01', {
  frames: 16,
  layers: [
    picture('mom/hair/mom-hair')
      .at({ x: -84.7, y: -96.2, scale: [0.441, 0.445] })
      .hanging({ from: [180, 60], to: [180, 420], bends: 0.1 }),
  ],
});
export const momHairFromBehind = cutout('mom_hair_01copy', 'mom/hair/mom-hair-from-behind', { x: -47, y: -53, scale: 0.5 });
/**
 * The joints in `nearArm` are points in this cutout's own pixels: shoulder [31.7, -25.9], elbow
 * [-25.7, 25]. Scaled by 0.582 and 0.578 they lie about 44.5 pixels apart. If the offset or scale
 * changes here, the joints there must be measured again, or the arm comes apart at the elbow.
 */
export const momUpperArm = cutout('mh5', 'mom/arms/mom-near-upper-arm', { x: -32.8, y: -26.8, scale: 0.161 });
/**
 * A picture of its own, since this arm runs down to the right where the near one runs down to the
 * left. With the scale in `farArm` it is nearly as long as the near one, about 44.6 pixels.
 */
export const momFarUpperArm = cutout('mh6', 'mom/arms/mom-far-upper-arm', { x: -26.8, y: -29, scale: 0.174 });
/**
 * Both arms of the standing figure use it, so a change here reaches both. It points upwards, with
 * the elbow at the bottom (y 30.2) and the wrist at the top (y -33.1), which is why the near
 * forearm is turned by 172 degrees when the arm hangs down.
 */
export const momForearm = cutout('mh1copy', 'mom/arms/mom-forearm', { x: -10.1, y: -38.3, scale: [0.176, 0.185] });
/** Her dress with its neck, for clips that show her legs as well. */
export const momDressStanding = symbol('mh7', {
  layers: [picture('mom/bodies/mom-neck').at({ x: 36.1, scale: [0.0897, 0.092] }), picture('mom/bodies/mom-dress-standing').at({ y: 6.6, scale: [0.2714, 0.262] })],
});
export const momRightLeg = cutout('mom_leg_01', 'mom/legs/mom-standing-leg-right', { x: -42.9, y: -92.8, scale: 0.477 });
export const momLeftLeg = cutout('mom_leg_02', 'mom/legs/mom-standing-leg-left', { x: -42.7, y: -99.4, scale: [0.54, 0.541], skew: [0, -0.5] });

// Seen from the side, at the sink
export const momSideBody = bodyWithSkirt('Symbol91', 'mom/bodies/mom-side-body-in-apron', { belt: 216, hem: [502, 525], legs: [95, 205] });
export const momSideHead = cutout('momh', 'mom/face/mom-side-head', { scale: 0.5 });
export const momSideUpperArm = cutout('momh1', 'mom/arms/mom-side-upper-arm', { x: -12, y: -8, scale: 0.25 });
export const momSideForearm = cutout('momh2', 'mom/arms/mom-side-forearm', { x: -7, y: -6, scale: 0.25 });
export const momPalmBehindSpoon = cutoutOnFirst(8, 'mh2copy', 'mom/hands/mom-side-palm-behind-spoon', { x: -7.7, y: -2.4, scale: 0.25 });

// Bending over the garden table
export const momBendingUpperBody = cutout('mh7copy', 'mom/bodies/mom-bending-upper-body', { x: -44, y: -70, scale: 0.4 });
/**
 * Shares its x and its horizontal scale with the upper body, so that the two line up sideways, but
 * is stretched in height by an eighth (0.45 against 0.4).
 */
export const momBendingSkirt = cutout('mh7copy2', 'mom/bodies/mom-bending-skirt', { x: -44, y: -9, scale: [0.4, 0.45] });
export const momBendingLegs = cutout('Symbol150', 'mom/bodies/mom-bending-hem-and-legs', { scale: 0.4 });
/** No clip shows it. */
export const momHandResting = symbol('handcopydvzas', {
  frames: 10,
  layers: [picture('mom/hands/mom-far-hand-resting').at({ x: -11.5, y: -21.4, scale: 0.119 })],
});

// Seated
export const momBodyOnSofa = cutout('Symbol116', 'mom/bodies/mom-body-seated-on-sofa', { scale: 0.4 });
export const momBodyInGarden = cutout('Symbol117', 'mom/bodies/mom-body-seated-in-garden', { scale: 0.4 });
export const momDressSeated = cutout('mh7copy3', 'mom/bodies/mom-dress-seated', { x: -66.7, y: -81.1, scale: 0.662 });
export const momDressSeatedBack = cutout('frokback', 'mom/bodies/mom-dress-seated-back', { x: -44.6, y: -31.9, scale: 0.298 });
/**
 * `seatedHead` mirrors it, so she looks the other way in the clips than in the picture. Its neck
 * is at [1.8, 86.7] here, not where `momFace` has it.
 */
export const momFaceSeated = cutout('motherfacecopy2', 'mom/face/mom-seated-face', { x: -73.5, y: -99.3, scale: [0.446, 0.436] });
/**
 * `seatedHead` gives her hair no scale, unlike her face, so the size set here is the one it has on
 * her head.
 */
export const momHairSeated = cutout('hairback', 'mom/hair/mom-seated-hair', { x: -49.6, y: -57.9, scale: 0.296 });
export const momFarForearmSeated = cutout('mh3copy', 'mom/arms/mom-seated-far-forearm', { x: -16.8, y: -32.7, scale: [0.294, 0.297] });

// Below her face in the hint pictures
export const momBodiceInHint = cutout('mh7copy5', 'hints/mom-bodice-hint', { scale: 0.417 });

// Her eyes
export const momEyebrow = cutout('Symbol11vcxcx', 'mom/face/mom-eyebrow', { x: -16.1, y: -6.3, scale: [0.161, 0.172] });
/**
 * Made from the other eyebrow, so changes to that one show here too. The scales multiply: 0.161 ×
 * 1.258 is about 0.203 across, 0.172 × 1.055 about 0.181 in height.
 */
export const momEyebrowSeated = cutout('Symbol54', momEyebrow, { x: 2.4, y: -0.4, scale: [1.258, 1.055] });
export const momIris = cutout('Symbol27sdfdf', 'mom/face/mom-iris', { x: -9.6, y: -6.4, scale: 0.167 });
export const momLeftIris = cutout('Symbol28dsfsd', momIris, { x: 2.7, y: -1.4, scale: 1.03, reg: [0, 0.1] });
/**
 * Built on `momIris` as the left one is, but mirrored, so a sideways shift of the picture in
 * `momIris` goes the opposite way here.
 */
export const momIrisSeated = cutout('Symbol59', momIris, { x: -1.9, y: -1.3, scale: [1.052, 1.045], mirrored: true });
/**
 * The lids, the single eye white and the rim all have the same offset and scale, so one lid can
 * take another's place without a jump. Change these numbers for all of them or for none.
 */
export const momEyelidOpen = cutout('cvvcx', 'mom/face/mom-eyelid-open', { x: -20, y: -22, scale: 0.125 });
export const momEyelidHalfClosedRight = cutout('Symbol25fds', 'mom/face/mom-eyelid-half-closed-right', { x: -20, y: -22, scale: 0.125 });
export const momEyelidHalfClosedLeft = cutout('Symbol26dffds', 'mom/face/mom-eyelid-half-closed-left', { x: -20, y: -22, scale: 0.125 });
export const momEyelidLoweredRight = cutout('Symbol14fddssd', 'mom/face/mom-eyelid-lowered-right', { x: -20, y: -22, scale: 0.125 });
export const momEyelidNearlyClosedRight = cutout('Symbol15fdds', 'mom/face/mom-eyelid-nearly-closed-right', { x: -20, y: -22, scale: 0.125 });
export const momEyelidNearlyClosedLeft = cutout('Symbol16dsdsf', 'mom/face/mom-eyelid-nearly-closed-left', { x: -20, y: -22, scale: 0.125 });
export const momEyelidClosedRight = cutout('Symbol19dff', 'mom/face/mom-eyelid-closed-right', { x: -20, y: -22, scale: 0.125 });
export const momEyelidClosedLeft = cutout('Symbol24fdds', 'mom/face/mom-eyelid-closed-left', { x: -20, y: -22, scale: 0.125 });
export const momEyeWhite = cutout('Symbol29sdf', 'mom/face/mom-eye-white-left', { x: -20, y: -22, scale: 0.125 });
export const momEyeRim = cutout('Symbol30dff', 'mom/face/mom-eye-rosy-rim', { x: -20, y: -22, scale: 0.125 });
/**
 * Holds both whites in one picture, with an offset and scale of its own, so it can't simply be
 * swapped for `momEyeWhite`.
 */
export const momEyeWhites = cutout('Symbol154', 'mom/face/mom-eye-whites-pair', { x: -49.7, y: -21.1, scale: 0.25 });

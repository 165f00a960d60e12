/** Mom's other clips at the sink, which are never shown in play. */
import { picture } from '../../../art/words.ts';
import { atSink, type SinkPose } from '../../../cast/mom/at-sink.ts';
import { momHairFromBehind } from '../../../cast/mom/parts.ts';
import type { Point } from '../../../cast/spots.ts';
import { stop } from '../../../game/scripts.ts';
import { plate } from '../../../props/cutouts.ts';
import { momSpeech } from '../../../speech/mom.ts';
import { sentenceBubbles } from '../../../speech/spoken.ts';
import { frames, sequence, symbol } from '../../../stage/index.ts';
import { cookieJarInMomHands, toyPotBack, toyPotFront } from '../cutouts.ts';
import { answeringClip, besideHerHead } from '../mom-at-sink/talking.ts';
import { calm, spongeAtPiece, waiting } from '../mom-at-sink/waiting.ts';
import { scrubbing, scrubbingStrokes } from '../mom-at-sink/washing.ts';
import { done } from '../reports.ts';
import { spongeInHand } from '../sink-things.ts';

// What she holds

/** Frames: 0 for the drying rack's plates, 1 as Pemma hands them over. */
export const platesInHand = symbol('dishescopy3', {
  frames: 2,
  layers: frames({
    0: picture('kitchen/plate-stack-in-mom-hand').at({ scale: 0.3, reg: [66, 104] }),
    1: picture('kitchen/plate-stack-handed-to-mom').at({ scale: 0.28, reg: [71, 160] }),
  }),
  scripts: { 0: stop },
});

/**
 * Layers are listed from the top down, so the front half covers the back half. Both halves have
 * the same scale and mirroring, and the back one sits 6.7 higher so that its inside shows above
 * the front rim. Change the scale of one and the pot comes apart. momScrubbingPot places the whole
 * at 1.44, which draws the pictures at 0.417 times 1.44, about 0.6 of their size.
 */
const potInHand = symbol('xdfgfdgdascopy', {
  layers: [toyPotFront.at({ scale: 0.417, mirrored: true }), toyPotBack.at({ y: -6.7, scale: 0.417, mirrored: true })],
});

// Waiting

export const momWithCookieJar = waiting(
  'Momsidecookies',
  { near: { wrist: [52, 14], bend: -20 }, far: { wrist: [74, -2], bend: -40 } },
  { held: cookieJarInMomHands.named('cookie').at({ x: 72, mirrored: true }) },
);

/**
 * With a single pose, keyed at frame 0, there is nothing to move towards, so she keeps the calm
 * pose for the whole length. The 37 frames set just how long the clip lasts. It has no scripts, so
 * it neither stops itself nor reports anything at its end.
 */
export const momStandingStill = symbol('Momsidespoondrop', { frames: 37, layers: atSink({ poses: { 0: calm } }) });

/**
 * Starts from the calm pose and replaces the far arm as a whole, so nothing calm says about that
 * arm is kept and the rest of her stays as it was. momRefusing uses it for both ends of the shake:
 * the wrist goes from [76, -46] to [80, -42] by frame 10 while the bend goes from -24 to 4, and
 * frame 20 repeats frame 0, so the clip can run round without a jump. The hair is keyed on the
 * same frames 0, 10 and 20. Move one set of keys without the other and head and finger fall out of
 * step.
 */
const pointingUp = (wrist: Point, bend: number): SinkPose => ({ ...calm, far: { wrist, hand: 'pointing', bend } });

/** She turns away and shakes her head, and a finger with it. */
export const momRefusing = symbol('Momsideno', {
  frames: 21,
  layers: atSink(
    { poses: { 0: pointingUp([76, -46], -24), 10: pointingUp([80, -42], 4), 20: pointingUp([76, -46], -24) } },
    (mom) => [
      momHairFromBehind.at({ x: 14, y: -84, scale: 0.9, turn: 3 }).to(10, { x: 17, turn: 8 }).back(20),
      mom.near.all,
      mom.body,
      [mom.far.forearm, mom.far.hand, mom.far.upperArm],
    ],
  ),
});

// Scrubbing the pot

export const momScrubbingPot = symbol('Momsidecukerwash', {
  frames: 21,
  layers: atSink({
    poses: scrubbingStrokes,
    held: potInHand.at({ x: 116, y: 28, scale: 1.44 }),
    tool: spongeInHand.at(spongeAtPiece),
  }),
});

// What she says

const plateInHand = () => plate.at({ x: 114, y: 23, scale: 0.6, reg: [-8.6, 8.3] });

/** "Oh! My sweet child ..." */
export const momCallsPemma = answeringClip('MomsideMysweet', {
  lines: [
    { sentence: 0, grows: [6, 11], shrinks: [60, 66], scale: 0.55, speck: [0.162, 0.16] },
    { sentence: 1, grows: [74, 80], shrinks: [166, 172], scale: 0.55, speck: [0.16, 0.16] },
  ],
  lips: [[15, 0], [80, 18]], // prettier-ignore
  held: plateInHand(),
});

/** Her head as she talks, with four mouths in turn. */
const talkingSideHead = symbol('momhcopy', {
  frames: 16,
  layers: [
    picture('mom/face/mom-side-head-talking-smile').at({ scale: 0.5 }).onFrames(0, 3),
    picture('mom/face/mom-side-head-talking-wide').at({ scale: 0.5 }).onFrames(4, 7),
    picture('mom/face/mom-side-head-talking-narrow').at({ scale: 0.5 }).onFrames(8, 11),
    picture('mom/face/mom-side-head-talking-round').at({ scale: 0.5 }).onFrames(12, 15),
  ],
});

/** "Pemma give me the utensils ..." */
export const momAsksForDishes = symbol('Momsidenormallipsing1', {
  frames: 89,
  layers: atSink({
    head: sequence({
      0: talkingSideHead.atFrame(0),
      12: talkingSideHead.inStep(0),
      75: talkingSideHead.atFrame(10),
      88: talkingSideHead.atFrame(0),
    }),
    poses: { 0: scrubbing, 8: { ...scrubbing, head: 7 }, 80: { ...scrubbing, head: 7 }, 88: scrubbing },
    tool: spongeInHand.at(spongeAtPiece),
    held: plateInHand(),
    over: sentenceBubbles(momSpeech, besideHerHead, [
      { sentence: 3, grows: [0, 8], shrinks: [80, 88], scale: 0.55, speck: [0.162, 0.16] },
    ]),
  }),
  scripts: { 88: done('giveUtensils') },
});

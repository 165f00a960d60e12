/** Mom puts plates away: she takes them from Pemma, holds them, and lifts them into the cupboard. Never shown in play. */
import { atSink, type SinkPose } from '../../../cast/mom/at-sink.ts';
import { sideEyes } from '../../../cast/mom/eyes.ts';
import { breath } from '../../../cast/mom/breath.ts';
import { nearHand } from '../../../cast/mom/hands.ts';
import { momHairFromBehind, momSideForearm, momSideHead } from '../../../cast/mom/parts.ts';
import { pemmaClipPlace, pemmaShadowPlace } from '../../../cast/standpoint.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { placeWithin, symbol, type Place } from '../../../stage/index.ts';
import { inSinkClip, pemmaBySinkPlace } from '../places.ts';
import { calm } from '../mom-at-sink/waiting.ts';
import { done } from '../reports.ts';
import { find, setParts } from '../words.ts';
import { pemmaHandsPlatesOver } from './pemma.ts';
import { platesInHand } from './mom-at-sink.ts';

/**
 * The pose that joins these clips: she breathes in it, lifts from it and comes back to it, and
 * taking the plates ends in it. If the wrists move here, inHands has to move with them.
 */
const raised: SinkPose = { near: { wrist: [58, 6], turn: 84 }, far: { wrist: [62, 26], bend: -25 } };
/**
 * Where the stack sits in the raised pose. It is also the end of the stack's path in
 * momTakingPlates, at frame 22, so the plates do not jump when a clip that uses plates() comes
 * next.
 */
const inHands = { x: 79, y: 5, scale: 1.152 };
const plates = () => platesInHand.named('dish').at(inHands);

/**
 * The 21 given to breath is the clip's own length, so change both together.
 */
export const momWithPlates = symbol('Momsidenormal3dish', {
  frames: 21,
  layers: atSink({ poses: breath(21, raised), held: plates() }),
});

/**
 * The near wrist rises from 6 to -76, which is more than the arm reaches at its usual length,
 * hence the 1.1.
 */
const lifted: SinkPose = { head: -8, lean: 3, near: { wrist: [74, -76], turn: 70, length: 1.1 }, far: { wrist: [50, 34] } };

/**
 * The plates travel with the hands up to frame 7 and are gone from frame 8. The arms stay up until
 * 11 and come down empty by 17.
 */
export const momPuttingPlatesAway = symbol('Momside3dishdrop', {
  frames: 18,
  layers: atSink({
    poses: { 0: raised, 7: lifted, 11: lifted, 17: raised },
    held: plates()
      .to(7, { x: 95, y: -80, scale: [1.07, 1.152] })
      .onFrames(0, 7),
  }),
  scripts: {
    // The first frame without plates in her hands, so the pile in the cupboard grows just as they
    // vanish. The pile's frame is read when the script runs, not when the clip is built: a pile on
    // frame 2 goes to 3.
    8: () => setParts({ dish: find('dish').frame + 1 }),
    17: done('momPlacedDish'),
  },
});

/** Pemma is in this clip just where she stands in the scene. */
const pemmaPlaceInClip = (place: Place): Place => inSinkClip(placeWithin(pemmaBySinkPlace, place));

/**
 * Reached at frame 6 and again at 15, just outside frames 7 to 14, in which face and eyes are
 * hidden and her hair is seen from behind.
 */
const turned: SinkPose = { head: 6, lean: -2, near: { wrist: [-56, 26], elbowUp: true }, far: { wrist: [50, 34] } };
/**
 * The arm hangs low on its way across, at frame 3 going and 18 coming back. The new near arm
 * replaces the whole old one, so elbowUp is gone here.
 */
const swinging: SinkPose = { ...turned, near: { wrist: [0, 66] } };
/**
 * Reaches 6 farther than turned. elbowUp must be repeated, since near is replaced and not merged.
 */
const taking: SinkPose = { ...turned, near: { wrist: [-62, 25], elbowUp: true } };

/** She turns her back to us as she reaches for them, and they pass behind her. */
export const momTakingPlates = symbol('Momside3dishtake', {
  frames: 23,
  layers: atSink(
    {
      head: momSideHead.atFrame(0).onFrames(0, 6).onFrames(15),
      eyes: sideEyes.at({}).onFrames(0, 6).onFrames(15),
      poses: { 0: calm, 3: swinging, 6: turned, 11: taking, 15: turned, 18: swinging, 22: raised },
    },
    (mom) => [
      momHairFromBehind.at({ x: 12, y: -84, scale: 0.9, turn: -4 }).onFrames(7, 14),
      mom.near.hand.onFrames(0, 6).onFrames(15),
      mom.near.forearm.onFrames(0, 6).onFrames(15),
      [mom.near.upperArm, mom.eyes, mom.head, mom.body],
      nearHand('resting').like(mom.near.hand).onFrames(7, 14),
      momSideForearm.atFrame(0).like(mom.near.forearm).onFrames(7, 14),
      platesInHand.atFrame(1).at({ x: -79, y: 30, scale: 1.03 }).stayUntil(14).to(22, inHands).onFrames(9),
      mom.far.all,
      pemmaHandsPlatesOver.inStepOnce().at(pemmaPlaceInClip(pemmaClipPlace)),
      floorShadow.at(pemmaPlaceInClip(pemmaShadowPlace)),
    ],
  ),
  scripts: { 22: done('momTookDish') },
});

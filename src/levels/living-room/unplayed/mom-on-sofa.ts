/** Mom's other clips on the sofa, which are never shown in play. */
import { breathing, calmSeated } from '../../../cast/mom/breath.ts';
import { seatedEyesWorried } from '../../../cast/mom/eyes.ts';
import { momBodyOnSofa as body } from '../../../cast/mom/parts.ts';
import { seated, type SeatedPose } from '../../../cast/mom/seated.ts';
import { symbol } from '../../../stage/index.ts';
import { album } from '../album.ts';
import { saying } from '../mom-on-sofa/talking.ts';
import { albumOnLap, withAlbum, withPhoto } from '../mom-on-sofa/waiting.ts';
import { done } from '../reports.ts';

// Waiting

export const momWithAlbum = breathing('Mom_sitingnormalphotoalbum', seated, {
  ...calmSeated,
  ...withPhoto(),
  pose: withAlbum,
  onLap: album.atFrame(0).at(albumOnLap),
});

/**
 * `far.wrist` is the hand's place, with y growing downward, so `handUp` at -50 holds it 10 higher
 * than `handDown` at -40.
 */
const handUp: SeatedPose = { far: { wrist: [-52, -50], hand: 'spread' } };
const handDown: SeatedPose = { head: -5, far: { wrist: [-62, -40], hand: 'spread' } };
/**
 * The hand drops to its low point on frame 9. Frame 18, the last of the 19, repeats the pose of
 * frame 0, so the gesture ends exactly where it began.
 */
export const momRefusing = symbol('Mom_sitingNocopy', {
  frames: 19,
  layers: seated({ body, eyes: seatedEyesWorried, mouth: 'worried', poses: { 0: handUp, 9: handDown, 18: handUp } }),
});

// What she says

const pointing: SeatedPose = { head: 3, near: { wrist: [62, 18], hand: 'offering' } };
/**
 * Her arm goes out between frames 59 and 67 and stays out until 108, a little after the lips stop
 * at 101. The closing report reaches `putDirtyM` in `unplayedAnswers`, which gives Pemma her turn
 * with `yes_mom`.
 */
export const momSendsToysAway = saying('Mom_sitinglip1', {
  frames: 116,
  sentence: 0,
  lips: [12, 101],
  poses: { 0: {}, 7: { head: 3 }, 59: { head: 3 }, 67: pointing, 108: pointing, 115: {} },
  then: done('putDirtyM'),
});
const waving: SeatedPose = { head: 3, far: { wrist: [-58, -40], hand: 'offering' } };
export const momLeadsToGarden = saying('Mom_sitingbackyard', {
  frames: 91,
  sentence: 3,
  lips: [12, 77],
  poses: { 0: {}, 7: waving, 83: waving, 90: {} },
  then: done('goBackyard'),
});

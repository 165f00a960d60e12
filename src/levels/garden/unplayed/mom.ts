/** Mom's other clips in the garden, which are never shown in play. */
import { breathing, calm, tense } from '../../../cast/mom/breath.ts';
import { eyesDown, eyesRight } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { glancing, onHerRight, saying } from '../../../cast/mom/saying.ts';
import { momSpeechLater as speech } from '../../../speech/mom.ts';
import { symbol } from '../../../stage/index.ts';
import { clothespinInMomHand } from '../cutouts.ts';
import { garmentInMomHand } from '../laundry.ts';
import { lineX, lineY } from '../mom/at-rack.ts';
import { withFinger } from '../mom/at-table.ts';
import { lifted } from '../mom/by-swing.ts';
import { glass, holdingGlass } from '../mom/smoothie.ts';
import { done } from '../reports.ts';
import { setParts, shown } from '../words.ts';

// At the drying rack

const toPemma: Pose = { head: 6, near: { wrist: [64, 44] } };
const reaching: Pose = { head: 7, near: { wrist: [74, 46] } };
/**
 * Ends the taking clip and begins the hanging clip, as `pinInHand` does for the pin itself, so the
 * change from one clip to the other is not seen.
 */
const withPin: Pose = { near: { wrist: [32, 52] } };
const pinInHand = { x: 44, y: 58 } as const;

/**
 * The pin is shown only from frame 14, when her reach is complete. `pemmaGivesPin` shows its own
 * pin up to 13, and `dontPlay` starts both moves in one call, so the pin seems to change hands.
 */
export const momTakesPin = symbol('Mom_pin', {
  frames: 21,
  layers: standing({
    eyes: eyesDown,
    poses: { 0: {}, 8: toPemma, 14: reaching, 20: withPin },
    held: clothespinInMomHand
      .at({ x: 86, y: 52, scale: 0.9 })
      .to(20, { ...pinInHand, scale: 1 })
      .onFrames(14),
  }),
  scripts: {
    // Stopping first holds her on the last pose. The next clip is then started directly through
    // `setParts`, without a report to the answers.
    20(clip) {
      clip.stop();
      setParts({ mom3: 'hang_pin' });
    },
  },
});

/**
 * The wrist is reckoned from the rack's line, 8 units less in x and 14 less in y, so it follows if
 * the line is moved.
 */
const overRack: Pose = { head: 12, lean: 8, tall: 0.89, near: { wrist: [lineX - 8, lineY - 14] } };
/**
 * The pin leaves her hand after frame 8 and the rack's own pin appears at 9, while the pose is
 * held from 7 to 12. Shifting one of these frames alone would show two pins or none.
 */
export const momHangsPin = symbol('Mom_pinhanging', {
  frames: 20,
  layers: standing({
    eyes: eyesDown,
    poses: { 0: withPin, 7: overRack, 12: overRack, 19: {} },
    held: clothespinInMomHand.at(pinInHand).onFrames(0, 8),
  }),
  scripts: { 9: () => setParts({ 'rack.pin12': shown }), 19: done('pinDropped') },
});

/**
 * A function rather than a constant, so that each of the two clips gets a garment part of its own.
 * The garment lies behind her, near the gripping far hand.
 */
const showing = () => ({
  pose: { far: { wrist: [76, 24], hand: 'gripping' } } as const,
  behind: garmentInMomHand.atFrame(0).at({ x: 86, y: 28 }),
});
export const momWithGarment = breathing('Mom_normadress', standing, { ...calm, ...showing() });
export const momWorriedWithGarment = breathing('Mom_tensedress', standing, { ...tense, ...showing() });

// What she says

export const momForbidsPin = saying('Mom_dont', {
  frames: 87,
  sentence: 8,
  speech,
  scale: 0.49,
  from: onHerRight,
  lips: [12, 78],
  rest: [32, 86],
  poses: withFinger(6, 86),
  then: done('dontPlay'),
});
/**
 * Her answer to `mayIHelp`. The `sureBaby` report at the end returns her to normal and starts
 * Pemma's `yes_mom`.
 */
export const momLetsPemmaHelp = saying('Mom_surebaby', {
  frames: 90,
  sentence: 4,
  speech,
  scale: 0.49,
  eyes: glancing(eyesRight, 89),
  lips: [12, 82],
  rest: [8, 89],
  gesture: { head: -7.7, far: { wrist: [80, 34], hand: 'holding' } },
  then: done('sureBaby'),
});

// By the swing

export const momWantsToysWashed = saying('Mom_washtoy', {
  frames: 55,
  sentence: 5,
  speech,
  scale: 0.49,
  lips: [12, 41],
  rest: [11, 54],
  gesture: lifted,
  then: done('washToy'),
});

// With her smoothie

export const momWorriedWithSmoothie = symbol('Mom_tense_with_milkShake', {
  frames: 25,
  layers: standing({
    eyes: tense.eyes,
    mouth: tense.mouth,
    poses: { 0: holdingGlass, 12: { ...holdingGlass, ...tense.peak }, 24: holdingGlass },
    held: glass(),
  }),
});

/** Pemma's other clips in the garden, which are never shown in play. */
import { lookingAhead, lookingDown, lookingRight, lookingUpLeft, lookingUpRight } from '../../../cast/pemma/eyes.ts';
import { atTubs, onSofa, sitting, standing, standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { onHerLeft, onHerRight, saying } from '../../../cast/pemma/saying.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { playingSound } from '../../../game/scripts.ts';
import { pemmaSpeechLater as speech } from '../../../speech/pemma.ts';
import { sequence, symbol } from '../../../stage/index.ts';
import { clothespin } from '../cutouts.ts';
import { pin, playing } from '../pemma/hanging.ts';
import { handOut } from '../pemma/talking.ts';
import { softToys, toysBeforeHer, toysHeldOut } from '../pemma/tubs.ts';
import { pemmaByChairPlace, pemmaChairPlace as scenePlace } from '../places.ts';
import { gardenChair } from '../props.ts';
import { done } from '../reports.ts';

// At her chair

export const { normal: pemmaLooksAtMom } = waiting(
  onSofa,
  { normal: 'Babystnd34sittingnormalcopy' },
  { overrides: { normal: { eyes: lookingUpLeft } } },
);

/**
 * The chair is drawn inside Pemma's clip, so its place in the scene is converted to one relative
 * to her. The tweens below reckon from its `x`, which must therefore be set.
 */
const chairPlace = relativeToPemma(pemmaByChairPlace, scenePlace);
/**
 * `by` shifts only the far wrist: `pushing(-8)` puts it at x -112 instead of -104.
 */
const pushing = (by: number): Pose => ({ head: -4, lean: -3, far: { wrist: [-104 + by, 104], hand: 'softlyClosed' } });

/**
 * The hand and the chair are shaken by the same amounts at the same frames: -8 at 12, 6 at 17, -6
 * at 22 and 4 at 27. Change both lists together, or the hand slides off the chair. At 31 the
 * picture switches to the chair's second frame, and `cut` puts it back on its place at once,
 * without a tween from the tilt at 30. The report at 45 then lets `chairSet` show the scene's own
 * chair.
 */
export const pemmaOpensChair = symbol('Babystep4Chairset', {
  frames: 46,
  layers: [
    sequence({ 0: gardenChair.atFrame(0), 31: gardenChair.atFrame(1) })
      .at(chairPlace)
      .stayUntil(7)
      .to(12, { ...chairPlace, x: chairPlace.x! - 8, turn: -3 })
      .to(17, { x: chairPlace.x! + 6, turn: 1.8 })
      .to(22, { x: chairPlace.x! - 6, turn: -1 })
      .to(27, { x: chairPlace.x! + 4, turn: 1.4 })
      .to(30, { x: chairPlace.x! - 4, turn: -3.9 })
      .cut(31, chairPlace),
    standingSlowly({
      mouth: { 0: 'smiling', 7: 'laughing', 38: 'smiling' },
      poses: {
        0: {},
        7: pushing(0),
        12: pushing(-8),
        17: pushing(6),
        22: pushing(-6),
        27: pushing(4),
        31: pushing(0),
        38: pushing(0),
        45: {},
      },
    }),
  ],
  scripts: { 45: done('chairSet') },
});

// The pin

const toMom: Pose = { head: -5, lean: -3, near: { wrist: [-74, 58], hand: 'pointing' } };
/**
 * Hand and pin both wait until 5 and arrive at 11, so the pin seems to be held. It vanishes after
 * 13, and Mom's clip shows hers from 14. The arm stays out until 17 before it returns to rest.
 */
export const pemmaGivesPin = symbol('Babystnd34pinmom', {
  frames: 24,
  layers: standing({
    eyes: { 0: lookingDown.inStepOnce(2), 6: lookingUpLeft, 17: lookingUpLeft.inStepOnce(2), 23: lookingAhead.atFrame(1) },
    mouth: 'laughingSmall',
    poses: { 0: playing, 5: playing, 11: toMom, 17: toMom, 23: {} },
    over: clothespin.at(pin).stayUntil(5).to(11, { x: -91, y: 52, turn: -25.6 }).onFrames(0, 13),
  }),
  scripts: { 23: done('pinGave') },
});

// What she says

export const pemmaOffersHelp = saying('Babystnd34helpu', standingSlowly, {
  frames: 80,
  sentence: 9,
  from: onHerRight,
  glance: lookingRight,
  lips: [11, 66],
  voice: [15, 67],
  gesture: handOut,
  then: done('mayIHelp'),
});
/**
 * The reply to `sureBaby`; its report puts both of them back to normal and gives Pemma the wish
 * `baby2_h`.
 */
export const pemmaSaysYes = saying('Babystnd34yesmom', standingSlowly, {
  frames: 47,
  sentence: 10,
  from: onHerRight,
  glance: lookingRight,
  lips: [11, 33],
  gesture: { head: -4 },
  then: done('yesMom1'),
});
/**
 * Sentence 9 is looked up in the `speech` passed here. `pemmaOffersHelp` also says 9 but passes no
 * `speech`, so the number alone does not tell which sentence is meant. The sound is started by a
 * script at frame 19 instead of a `voice` range.
 */
export const pemmaSaysOk = saying('Babystnd34_ok_mom_l4', standing, {
  frames: 48,
  sentence: 9,
  speech,
  from: onHerLeft,
  glance: lookingUpRight,
  lips: [12, 33],
  gesture: handOut,
  scripts: { 19: playingSound('okH') },
  then: done('okMom'),
});
/**
 * Answers Mom's wish to rest. The report makes both laugh and sets `state.isHappy`.
 */
export const pemmaSaysYesOnChair = saying('Babysittingyesmom', sitting, {
  frames: 45,
  sentence: 8,
  speech,
  glance: lookingUpLeft,
  lips: [12, 31],
  gesture: { head: 6, near: { wrist: [5, 78], hand: 'holdingStick' } },
  then: done('pemma7SaidYes'),
});
/**
 * Starts a chain of three clips: `watMom` makes Mom speak of the toys, `washToy` makes Pemma say
 * OK, and `okMom` ends with a random hint. The lips move from 12, seven frames before the voice
 * range begins.
 */
export const pemmaAsksWhatNow = saying('Babystnd34nowwhat', standing, {
  frames: 65,
  sentence: 7,
  speech,
  glance: lookingUpRight,
  lips: [12, 50],
  voice: [19, 51],
  gesture: handOut,
  then: done('watMom'),
});

export const { normal: pemmaLooksAtMomStanding } = waiting(
  standing,
  { normal: 'Babystnd34normalcopy' },
  { overrides: { normal: { eyes: lookingRight, toPeak: 10, toRest: 11 } } },
);

// At the tubs

export const pemmaWithToys = waiting(
  atTubs,
  { normal: 'babysitting_bsketnormalwtr', tense: 'babysittingbskettensewacthwrt', sob: 'babysittingbsketsobwtr' },
  { ...toysBeforeHer, held: () => softToys.atFrame(1).at({ x: 13, y: 78, scale: 0.86, turn: 12 }) },
);
/**
 * Here the toys are passed as `behind`, so she is drawn over them, while `pemmaWithToys` passes
 * them as `held`. Both use frame 1 of the same toys. The entry follows the spread and so replaces
 * a `behind` from `toysHeldOut`.
 */
export const pemmaWithWashedToys = waiting(
  atTubs,
  {
    normal: 'babysitting_bsketnormaldtoycopy',
    tense: 'babysittingbskettensedtoycopy',
    sob: 'babysittingbsketsobbingdtoycopy',
  },
  { ...toysHeldOut, behind: () => softToys.atFrame(1).at({ x: -47, y: 46, scale: 0.8, turn: 12 }) },
);

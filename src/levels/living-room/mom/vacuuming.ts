/** Mom vacuums the floor: on the spot, then across the room and back until Pemma has her toy. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Mom, type Pose } from '../../../cast/mom/figure.ts';
import { momBody } from '../../../cast/mom/parts.ts';
import { walking, withoutLegs } from '../../../cast/mom/walking.ts';
import type { Layers } from '../../../cast/layers.ts';
import { fadeIn } from '../../../game/put-back.ts';
import { stopSounds } from '../../../game/sounds.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { group, sequence, symbol, type Part } from '../../../stage/index.ts';
import { vacuumBody, vacuumFloorShadow, vacuumHose, vacuumHose2, vacuumTube } from '../cutouts.ts';
import { done } from '../reports.ts';
import { find, setParts, shown } from '../words.ts';

/** She draws it to her upright, and puts her weight on it as she pushes. */
export const pulling: Pose = {
  head: 4,
  lean: -0.5,
  near: { wrist: [29, 52], hand: 'gripping' },
  far: { wrist: [51, 65], hand: 'gripping' },
};
const pushing: Pose = {
  head: 10,
  lean: 6.5,
  tall: 0.98,
  near: { wrist: [56, 57], hand: 'gripping' },
  far: { wrist: [80, 69], hand: 'gripping' },
};

/**
 * These three places serve both the moving vacuum cleaner and the still one, so nothing shifts
 * when she stops.
 */
const onFloor = { x: -72, y: 231 } as const;
const tube = { x: 38, y: 50, turn: -20 } as const;
const hose = { x: 25.2, y: 39.8, scale: [1.21, 0.995] } as const;

/**
 * Tube and hose go out by 10 and return by 19, in time with pulling and pushing, while the hose
 * stretches from 1.21 to 1.6. The body of the cleaner stays put. First and last frames match, so
 * the strokes can repeat without a jerk.
 */
const withMovingVacuum = ({ head, near, far, body, hair }: Mom): Layers<never> => [
  [near.hand, near.forearm],
  vacuumTube.at(tube).to(10, { x: 65, y: 55, turn: -27 }).to(19, tube).brought(),
  vacuumBody.at({ ...onFloor, mirrored: true }).brought(),
  vacuumHose
    .at(hose)
    .to(10, { x: 45.7, y: 42, scale: [1.6, 0.985] })
    .to(19, hose)
    .brought(),
  [head, near.upperArm, body],
  vacuumFloorShadow.at(onFloor),
  far.all,
  hair,
];

export const momVacuums = symbol('Mom_vacuumcleaner', {
  frames: 20,
  layers: standing({ eyes: eyesDown, poses: { 0: pulling, 10: pushing, 19: pulling } }, withMovingVacuum),
  scripts: {
    // The same symbol plays under several names, so it checks which one it is. As m11, it lets the
    // first pass go by and sets off across the room after the second. As m12, it repeats until
    // exactly one toy is in the basket.
    19(clip) {
      if (clip === find('mom2.m11') && clip.loopCount > 0) setParts({ mom2: 'cleaner2' });
      if (clip === find('mom2.m12') && toysInBasket() === 1) setParts({ basketS: shown, baby3: 'look_mom', mom2: 'gonna_wash' });
    },
  },
});

/**
 * Counts the toys visible in the basket, from 0 to 3. All three are hidden when the level starts.
 */
const toysInBasket = () => (['soft11', 'soft21', 'soft31'] as const).filter((toy) => find(`basketS.${toy}`).visible).length;

/** Her strokes go with her steps: she sinks a little in the middle of each, as both feet are on the floor. */
const stepping: Pose = {
  head: 7,
  lean: 3,
  tall: 0.975,
  near: { wrist: [42.5, 54.5], hand: 'gripping' },
  far: { wrist: [65.5, 67], hand: 'gripping' },
};
/**
 * Like momVacuums but without legs, since walking() brings its own, and with a sinking pose
 * halfway through each push and pull.
 */
const strokes = group({
  frames: 20,
  layers: standing(
    {
      body: withoutLegs(momBody),
      eyes: eyesDown,
      poses: { 0: pulling, 5: stepping, 10: pushing, 15: stepping, 19: pulling },
    },
    withMovingVacuum,
  ),
});
/**
 * The distance matches the path below, from -30.1 to 283, so that steps and movement agree. The
 * way back begins on 61, one frame past three strokes of 20, and therefore gets stroke 1.
 */
const crossing = (stroke: number): Part =>
  walking({ stance: momVacuums, frames: 59, steps: 6, distance: 313 }, strokes.inStep(stroke));

/** She turns about at either end. */
export const momVacuumsRoom = symbol('vacuumaround', {
  frames: 122,
  layers: [
    sequence({ 0: crossing(0), 60: momVacuums.at({}), 61: crossing(1) })
      .at({ x: -30.1, y: -64.7 })
      .to(59, { x: 283 })
      .cut(60, { x: 316.5, mirrored: true })
      .to(120, { x: 2.5 })
      .cut(121, { x: -30.7, skew: [0, 0] }),
    floorShadow
      .at({ x: -26, y: 161.4, scale: [0.694, 1] })
      .to(59, { x: 287 })
      .cut(60, { x: 312 })
      .to(120, { x: -2 })
      .cut(121, { x: -26 }),
  ],
  scripts: {
    // Checked at the far end, and not on the first round, so she crosses the room at least once
    // each way. If Pemma isn't playing yet, another round of 122 frames follows. Stopping here
    // fits the next state: the rig puts this clip at 27.7, and 27.7 + 316.5 gives the 344.2 where
    // she then stands.
    60(clip) {
      if (clip.loopCount === 0 || find('baby1').label !== 'play_toy') return;
      clip.stop();
      stopSounds('vcleanerSND');
      setParts({ mom2: 'vaccum_disappear' });
    },
  },
});

/** The vacuum cleaner as it stands before her. */
const vacuum = symbol('vacum', { layers: [vacuumBody.at({ mirrored: true }), vacuumFloorShadow.at({})] });
/**
 * Without an argument the cleaner stays; with a frame number it has faded out by that frame.
 */
export const withVacuum =
  (until = Infinity) =>
  ({ head, near, far, body, hair }: Mom): Layers<never> => {
    const things = [vacuumTube.at(tube), vacuum.at(onFloor), vacuumHose2.at(hose)];
    // This changes the parts in place, which is fine because they are made anew on each call.
    if (until < Infinity) for (const thing of things) thing.to(until, { alpha: 0 }).onFrames(0, until);
    return [[near.hand, near.forearm], things, [head, near.upperArm, body], far.all, hair];
  };

/** She breathes in as she straightens up. */
const halfUp: Pose = { head: -1, tall: 1.015, near: { wrist: [0, 76] }, far: { wrist: [54, 74] } };

/**
 * The cleaner before her is gone after 6, and the one in the room fades in on 7, when she begins
 * to straighten up. The report on 14 lets the move go on to the basket.
 */
export const momLetsVacuumGo = symbol('Mom_vacuumdisapper', {
  frames: 15,
  layers: standing({ eyes: eyesDown, poses: { 0: pulling, 7: pulling, 11: halfUp, 14: {} } }, withVacuum(6)),
  scripts: { 7: () => fadeIn(find('cleaner')), 14: done('cleanerDone') },
});

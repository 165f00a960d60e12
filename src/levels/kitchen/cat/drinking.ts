/** The cat drinks the milk, spills some of it, and looks as if nothing had happened. */
import { picture } from '../../../art/words.ts';
import { loopingSound, stoppingSounds } from '../../../game/scripts.ts';
import { filled, group, relativeTo, sequence, show, symbol, type Part } from '../../../stage/index.ts';
import { catBowlPlace, catPlace, spiltMilkPlace } from '../places.ts';
import { catBowl, milkLeftovers } from '../props.ts';
import { spiltMilk } from '../cutouts.ts';
import { eyesDreaming } from './eyes.ts';
import { catParts, type Pose } from './figure.ts';
import { done } from '../reports.ts';

/** Every fourth frame from 8 to 40 the tongue goes in or out. */
const laps = Array.from({ length: 9 }, (_, i) => [8 + 4 * i, i % 2 ? 'drinking' : 'lapping'] as const);

const bent: Pose = {
  body: { by: [-5, 6], turn: -11 },
  head: { by: [-17, 18], turn: -15 },
  collar: { by: [-13, 14], turn: -20 },
  tail: { turn: 8 },
  nearFront: { by: [-1, 1], turn: 8, scale: [1, 0.96] },
  farFront: { turn: -3, scale: [1, 0.98] },
};
/**
 * Replaces body, head, tail and near front leg; collar and far front leg stay as in `bent`. The
 * near front leg swings from a turn of 8 to 20, and the tail from 8 to 22.
 */
const pawOut: Pose = {
  ...bent,
  body: { by: [-6, 7], turn: -12 },
  head: { by: [-18, 21], turn: -19 },
  tail: { turn: 22 },
  nearFront: { by: [-2, 1], turn: 20, scale: [1, 0.96] },
};

/**
 * The tongue changes every 4 frames and the paw every 5, both from frame 8, so they coincide only
 * at 8 and 28 and the movement looks less mechanical.
 */
const { head, collar, nearLegs, rest } = catParts({
  eyes: eyesDreaming,
  mouth: { 0: 'calm', ...Object.fromEntries(laps), 44: 'drinking', 57: 'calm' },
  poses: {
    0: {},
    8: bent,
    13: pawOut,
    18: bent,
    23: pawOut,
    28: bent,
    33: pawOut,
    38: bent,
    43: pawOut,
    49: { ...bent, nearFront: 1 },
    57: {},
  },
});

/**
 * An ellipse 78 wide and 20.4 high. As the last layer it lies behind the milk and shows as the
 * milk shrinks.
 */
const inside = filled('M-39 -13.4A39 10.2 0 1 0 39 -13.4A39 10.2 0 1 0 -39 -13.4Z', '#3d8fc6');

/** The milk sinks from full to what is left in the scene's empty bowl. */
const sinkingMilk = group({
  frames: 29,
  layers: [
    picture('animals/cat/cat-bowl-milk-full')
      .at({ y: -13, scale: 0.465, reg: [100, 40] })
      .to(28, { x: 5.5, y: -9.5, scale: [0.12, 0.1] }),
    milkLeftovers(),
    show(inside),
  ],
});

/**
 * Bowl and puddle are drawn in the cat's clip, so their scene places are converted to its
 * coordinates.
 */
const bowl = relativeTo(catPlace, catBowlPlace);
const puddle = relativeTo(catPlace, spiltMilkPlace);

/** The paw makes the bowl rock. */
const rocking = (part: Part): Part => {
  const [skewX, skewY] = bowl.skew!;
  part.at(bowl).stayUntil(8);
  // These are the `pawOut` frames. The bowl tilts by 2 and is level again 5 frames later, the last
  // time at 48.
  for (const frame of [13, 23, 33, 43]) part.to(frame, { skew: [skewX + 2, skewY + 2] }).to(frame + 5, { skew: [skewX, skewY] });
  return part;
};

/**
 * Milk and bowl get the same rocking, or the milk would slide about in the bowl. The 29 frames of
 * sinking start at 8 and end at 36.
 */
export const catDrinking = symbol('standmilkdrink', {
  frames: 58,
  layers: [
    head,
    rocking(sequence({ 8: sinkingMilk.inStepOnce() })),
    rocking(catBowl.at({})),
    spiltMilk
      .at({ ...relativeTo(catPlace, { x: 389, y: 379 }), scale: [0.034, 0.029] })
      .stayUntil(29)
      .to(44, puddle)
      .onFrames(29),
    collar,
    nearLegs,
    rest,
  ],
  scripts: { 8: loopingSound('drink'), 49: stoppingSounds('drinkSND'), 57: done('catMilkDone') },
});

/** Mom comes into the room, and leaves it. Her clips end on an empty frame: by then the rules show her standing, or not at all. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { breath } from '../../../cast/mom/breath.ts';
import { standing } from '../../../cast/mom/figure.ts';
import { momStill } from '../../../cast/mom/moods.ts';
import { momDressStanding, momLeftLeg, momRightLeg } from '../../../cast/mom/parts.ts';
import { walking, type Walk, type Walker } from '../../../cast/mom/walking.ts';
import { all, stoppingSounds } from '../../../game/scripts.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { group, symbol, type Part } from '../../../stage/index.ts';
import { done } from '../reports.ts';
import { dressInHand, holdingDress, momCarryingNewDress } from './holding.ts';

/** Her walk with her shadow. At `x` 0 she is where her rigs show her standing. */
const walkWithShadow = (walk: Walk, walker?: Walker): Part => {
  const steps = walking(walk, walker).at({ x: -8.8, y: -64 });
  const shadow = floorShadow.at({ x: -3.4, y: 162.1, scale: [0.694, 1] });
  return group({ frames: 19, layers: [steps, shadow] }).inStepOnce();
};

const endScripts = (what: 'momCameIn' | 'goOutWidDress') => ({ 19: all(stoppingSounds('appearSND'), done(what)) });

type Stances = Pick<Walk, 'stance' | 'endStance'>;

export const comingInClip = (name: string, stances: Stances, walker?: Walker) =>
  symbol(name, {
    frames: 20,
    layers: [
      walkWithShadow({ ...stances, frames: 18, steps: 4, distance: 490, pace: 0.7 }, walker)
        .at({ x: -490 })
        .to(18, { x: 0 }, 0.7)
        .onFrames(0, 18),
    ],
    scripts: endScripts('momCameIn'),
  });

/** She turns round and comes a little nearer, to pass below the maker's logo. She is out of sight before the walk would end. */
export const goingOutClip = (name: string, stances: Stances, walker?: Walker) =>
  symbol(name, {
    frames: 20,
    layers: [
      walkWithShadow({ ...stances, frames: 26, steps: 6, distance: 900, pace: -0.7 }, walker)
        .cut(1, { mirrored: true })
        .to(18, { x: -590, y: 8 }, -0.7)
        .onFrames(0, 18),
    ],
    scripts: endScripts('goOutWidDress'),
  });

export const momLeavesWithDress = goingOutClip(
  'momgodress',
  { stance: momCarryingNewDress },
  { pose: holdingDress, held: dressInHand() },
);

/** As she sets off, still outside the picture: with legs, as on her way. */
const momSettingOff = symbol('Mom_normalcopy3', {
  frames: 27,
  layers: standing({ eyes: eyesDown, poses: breath(27) }, ({ head, near, far, hair }) => [
    head,
    near.all,
    momDressStanding.at({ x: -34.9, y: -19 }),
    [momRightLeg.at({ x: 28.9, y: 182.2, scale: 0.471 }), momLeftLeg.at({ x: 7.2, y: 185.3, scale: 0.471 })],
    far.all,
    hair,
  ]),
});
export const momComesBack = comingInClip('momin_without_cake_L2', { stance: momSettingOff, endStance: momStill });

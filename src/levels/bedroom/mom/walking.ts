/** Mom comes into the room, and leaves it. Her clips end on an empty frame: by then the rules show her standing, or not at all. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { breath } from '../../../cast/mom/breath.ts';
import { standing } from '../../../cast/mom/figure.ts';
import { momStill } from '../../../cast/mom/moods.ts';
import { momDressStanding, momLeftLeg, momRightLeg } from '../../../cast/mom/parts.ts';
import { walking } from '../../../cast/mom/walking.ts';
import { all, silences } from '../../../game/scripts.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { group, role, symbol, type Part } from '../../../stage/index.ts';
import { done } from '../reports.ts';
import { momCarryingNewDress } from './holding.ts';

/** Where she stands in her rigs, as these clips have it. */
const stand = { x: -8.8, y: -64, turn: 0 } as const;
/** She sways from side to side as she steps. */
const stepping = (mom: Part): Part => {
  const steps = walking(mom, 9, 150).at(stand).to(5, { y: -70, turn: 2 }).to(9, stand).to(14, { y: -70, turn: -2 }).to(18, stand);
  const shadow = floorShadow.at({ x: -3.4, y: 162.1, scale: [0.694, 1] });
  return group({ frames: 19, layers: [steps, shadow] }).inStepOnce();
};

/** Her way leads past the rocking horse, behind it: nobody on it is ever hidden. */
const offStage = { y: 12, scale: 0.88 } as const;
const arrived = (what: 'momCameIn' | 'goOutWidDress') => ({ 19: all(silences('appearSND'), done(what)) });

export const comingIn = (name: string, mom: Part) =>
  symbol(name, {
    frames: 20,
    layers: [
      stepping(mom)
        .at({ ...offStage, x: -490 })
        .to(18, { x: 0, y: 0, scale: 1 }, 0.7)
        .on(0, 18),
    ],
    scripts: arrived('momCameIn'),
  });

/** She turns about first. */
export const goingOut = (name: string, mom: Part) =>
  symbol(name, {
    frames: 20,
    layers: [
      stepping(mom)
        .cut(1, { mirrored: true })
        .to(18, { ...offStage, x: -590 }, -0.7)
        .on(0, 18),
    ],
    scripts: arrived('goOutWidDress'),
  });

export const momLeavesWithDress = goingOut('momgodress', momCarryingNewDress.at({}));

/** On her way her legs are to be seen. */
const momWalking = symbol('Mom_normalcopy3', {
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
export const momComesBack = comingIn('momin_without_cake_L2', role({ 0: momWalking.at({}), 18: momStill.at({}) }));

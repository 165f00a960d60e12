/** Mom comes into the room, and leaves it. Her clips end on an empty frame: by then the rules show her standing, or not at all. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { breath } from '../../../cast/mom/breath.ts';
import { standing } from '../../../cast/mom/figure.ts';
import { momStill } from '../../../cast/mom/moods.ts';
import { momDressStanding, momLeftLeg, momRightLeg } from '../../../cast/mom/parts.ts';
import { all, silences } from '../../../game/scripts.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { role, symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { done } from '../reports.ts';
import { momCarryingCake, momCarryingNewDress } from './holding.ts';

/** Where she stands in her rigs, as these clips have it. */
const stand = { x: -8.8, y: -64 } as const;
const feet = { x: -3.4, y: 162.1, scale: [0.694, 1] } as const;
const arrived = (what: 'momCameIn' | 'goOutWidDress') => ({ 19: all(silences('appearSND'), done(what)) });

const comingIn = (name: string, mom: Part, from: number) =>
  symbol(name, {
    frames: 20,
    layers: [
      mom
        .at({ ...stand, x: from })
        .to(18, stand)
        .on(0, 18),
      floorShadow
        .at({ ...feet, x: from + 5.4 })
        .to(18, feet)
        .on(0, 18),
    ],
    scripts: arrived('momCameIn'),
  });

/** She turns about first. */
const goingOut = (name: string, mom: ClipSymbol, [x, y]: readonly [number, number]) =>
  symbol(name, {
    frames: 20,
    layers: [
      mom.at(stand).cut(1, { x: 8.8, mirrored: true }).to(18, { x, y }).on(0, 18),
      floorShadow
        .at(feet)
        .rest(1)
        .to(18, { x: x - 20.2, y: y + 226.2 })
        .on(0, 18),
    ],
    scripts: arrived('goOutWidDress'),
  });

export const momLeavesWithDress = goingOut('momgodress', momCarryingNewDress, [-476.3, -59.6]);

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
export const momComesBack = comingIn('momin_without_cake_L2', role({ 0: momWalking.at({}), 18: momStill.at({}) }), -498);

// No play comes to these
export const momComesWithCake = comingIn('momin', momCarryingCake.at({}), -610.1);
export const momLeaves = goingOut('momgo', momStill, [-492.3, -74]);

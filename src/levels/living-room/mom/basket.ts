/** Mom takes the laundry out, and comes back. */
import type { Layers } from '../../../cast/layers.ts';
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { breath } from '../../../cast/mom/breath.ts';
import { standing, type Mom, type Pose } from '../../../cast/mom/figure.ts';
import { momStill } from '../../../cast/mom/moods.ts';
import { line, onHerRight } from '../../../cast/mom/saying.ts';
import { walking } from '../../../cast/mom/walking.ts';
import { momClipPlace, momShadowPlace } from '../../../cast/standpoint.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { box, placeWithin, relativeTo, symbol, within, type Pace, type Part, type Place } from '../../../stage/index.ts';
import { laundryBasketInMomHands } from '../cutouts.ts';
import { momAtTelevisionPlace, momBySofaPlace } from '../places.ts';
import { pemmaLetsRabbitGo } from '../pemma/chair.ts';
import { done } from '../reports.ts';

const holding: Pose = { head: 3, near: { wrist: [30, 72] }, far: { wrist: [81, 54], hand: 'gripping' } };
const withBasket = ({ head, near, far, body, hair }: Mom): Layers<never> => [
  head,
  near.all,
  laundryBasketInMomHands.at({ x: 60, y: 68, scale: 0.61, mirrored: true }).brought(),
  body,
  far.all,
  hair,
];

export const momWithBasket = symbol('Mom_normalbasket', {
  frames: 27,
  layers: standing({ eyes: eyesDown, poses: breath(27, holding) }, withBasket),
});

/** As she begins, Pemma has to let go of her toy. */
export const momEndsPlaying = symbol('Mom_normalbasket_talk_stop_playing', {
  frames: 178,
  layers: standing(
    {
      eyes: eyesDown,
      ...line({ frames: 178, sentence: 18, scale: 0.61, from: { ...onHerRight, y: 4 }, lips: [12, 168], pose: holding }),
    },
    withBasket,
  ),
  scripts: { 12: pemmaLetsRabbitGo, 177: done('stopPlaying') },
});

const momCarryingBasket = symbol('Mom_vacuumcleanercopy', {
  layers: standing({ eyes: eyesDown, poses: { 0: holding } }, withBasket),
});

/** Where her rig shows these clips. */
export const goingOutPlace = { x: 309.9, y: 65.7 } as const;
export const comingInPlace = { x: 6.4, y: 65.7 } as const;

/** Hides her beyond the door's right jamb. */
const throughDoor = (clipPlace: typeof comingInPlace | typeof goingOutPlace, parts: readonly Part[]) => {
  const jamb = (momBySofaPlace.x - 710) / momBySofaPlace.scale - clipPlace.x;
  return within(box(jamb, -400, 1200, 800), parts);
};

const settingOff: Pace = [0.3, 1.1];

export const momTakesLaundryOut = symbol('gotoroomcopy', {
  frames: 23,
  layers: [
    throughDoor(goingOutPlace, [
      walking({ stance: momCarryingBasket, frames: 22, steps: 4, distance: 280 }, { pose: holding }, withBasket)
        .at({ x: -276.6, y: -65.7, mirrored: true })
        .to(11, { x: -388.6, y: -55, scale: 0.82 }, settingOff)
        .to(22, { x: -513.6, y: -57, scale: 0.73 }),
      floorShadow
        .at({ x: -282, y: 160.4, scale: [0.694, 1] })
        .to(11, { x: -393, y: 131, scale: [0.57, 0.82] }, settingOff)
        .to(22, { x: -518, y: 108, scale: [0.51, 0.73] }),
    ]),
  ],
  scripts: { 22: done('momGoneBasket') },
});

/** A place in the room, in the coordinates of the clip in which she comes in. */
const inClip = (place: Place): Place => relativeTo(placeWithin(momBySofaPlace, comingInPlace), place);

/** Her way leads round the end of the cabinet, not through it. */
const inPassage = { x: 768, y: 136, scale: 0.64 } as const;
const pastCabinet = { x: 640, y: 132, scale: 0.66 } as const;

/** Facing the other way, with her feet on the same spot. */
const turned = { x: 27.6, mirrored: true } as const;

/** She comes to where she stands at the television, and turns to it. */
export const momComesBack = symbol('come', {
  frames: 13,
  layers: [
    throughDoor(comingInPlace, [
      walking({ stance: momStill, frames: 12, steps: 3, distance: 250, pace: 0.4 })
        .at(inClip(placeWithin(inPassage, turned)))
        .to(6, inClip(placeWithin(pastCabinet, turned)))
        .to(12, inClip(placeWithin(momAtTelevisionPlace, turned)), 0.8)
        .cut(12, inClip(placeWithin(momAtTelevisionPlace, momClipPlace))),
      floorShadow
        .at(inClip(placeWithin(inPassage, momShadowPlace)))
        .to(6, inClip(placeWithin(pastCabinet, momShadowPlace)))
        .to(12, inClip(placeWithin(momAtTelevisionPlace, momShadowPlace)), 0.8),
    ]),
  ],
  scripts: { 12: done('momCameBack') },
});

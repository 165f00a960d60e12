/** Pemma on her chair at the garden table. */
import { bittenCookie } from '../../../cast/pemma/cookie.ts';
import { eating } from '../../../cast/pemma/eating.ts';
import { lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { onSofa, sitting, standingSlowly, type Pose } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { seenByPemma } from '../../../cast/standpoint.ts';
import { role, symbol } from '../../../stage/index.ts';
import { pemmaByChairPlace, pemmaChairPlace as scenePlace } from '../places.ts';
import { gardenChair } from '../props.ts';
import { afterPasses, done } from '../reports.ts';

export const { normal: pemmaLooksAtMom } = waiting(
  onSofa,
  { normal: 'Babystnd34sittingnormalcopy' },
  { but: { normal: { eyes: lookingUpLeft } } },
);

export const { think: pemmaThinksOnChair } = waiting(
  sitting,
  { think: 'Babystnd34sitting_thinking_anim' },
  { but: { think: { scripts: { 14: afterPasses(3, 'pemma7thinkDone') } } } },
);

export const pemmaEatsCookie = eating('Babystnd34_eat_cookie_L4', sitting, {
  frames: 60,
  treat: bittenCookie.held(1).at({ x: -24, y: 66, scale: 0.6 }),
  holds: { near: { wrist: [-4, 74], hand: 'holdingSmallThing' } },
  bites: { head: -5, near: { wrist: [-2, 30], hand: 'holdingSmallThing' } },
  scripts: { 59: done('cookieDone') },
});

const chairPlace = seenByPemma(pemmaByChairPlace, scenePlace);
const pushing = (by: number): Pose => ({ head: -4, lean: -3, far: { wrist: [-104 + by, 104], hand: 'softlyClosed' } });

/** No play comes to this: her chair stands ready. */
export const pemmaOpensChair = symbol('Babystep4Chairset', {
  frames: 46,
  layers: [
    role({ 0: gardenChair.held(0), 31: gardenChair.held(1) })
      .at(chairPlace)
      .rest(7)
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

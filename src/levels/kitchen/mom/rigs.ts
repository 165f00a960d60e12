/** Mom's rigs in the kitchen, except at the sink: at the fridge, at the table, coming in. */
import { picture } from '../../../art/words.ts';
import { rig } from '../../../cast/rig.ts';
import { eyesAhead } from '../../../cast/mom/eyes.ts';
import { momBodyInApron } from '../../../cast/mom/parts.ts';
import { walking } from '../../../cast/mom/walking.ts';
import { momClipPlace, momShadowPlace } from '../../../cast/standpoint.ts';
import { floorShadow } from '../../../props/cutouts.ts';
import { symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { momHidingCup, momLookingLeft, momPutsIceCreamDown, momSurprisesPemma, momWithCup } from '../unplayed/mom.ts';
import { momFeedsPemma, momIsFed, momLaughsAfterIceCream } from './feeding.ts';
import { momInvitesPemma } from './ice-cream.ts';
import { momLaughing, momWaiting, momWithCloth, momWithSpoon, momWorried, turnedMomAt } from './waiting.ts';
import { momTakesClothAndWipes } from './wiping.ts';
import { done } from '../reports.ts';

const turned = (clip: ClipSymbol): Part => clip.at(turnedMomAt);

const shadow = (x: number): Part => picture('shadows/floor-shadow-flat').at({ x, y: 219.1, scale: [0.192, 0.22] });

/** At the fridge and at the table. When she faces the other way her feet are elsewhere, and so is her shadow. */
export const momStanding = rig('Mc_mom', {
  at: momClipPlace,
  states: [
    ['normal', momWaiting],
    ['laugh', momLaughsAfterIceCream],
    ['tense', momWorried],
    ['clean_table', turned(momTakesClothAndWipes)],
    ['enjoy', momInvitesPemma],
    ['look_baby41', momLookingLeft],
    ['normal1', turned(momWaiting)],
    ['tense1', turned(momWorried)],
    ['look_baby4', turned(momWithCloth)],
    ['normal_iceC', momWithCup],
    ['hide_iceC', momHidingCup],
    ['surprise', momSurprisesPemma],
    ['drop_iceC', momPutsIceCreamDown],
    ['normal_spoon', momWithSpoon],
    ['feed_pemma', momFeedsPemma],
    ['eat_iceC', momIsFed],
    ['look pemma', null],
  ],
  under: [shadow(-46.4).onFrames(0, 2).onFrames(4, 5).onFrames(9), shadow(24).onFrames(3, 3).onFrames(6, 8)],
});

/** She walks in from beyond the left edge with her shadow, and stops exactly where the next clip shows her. */
const walkingIn = symbol('momkichenin', {
  frames: 15,
  layers: [
    walking({ stance: momWaiting, frames: 14, steps: 3, distance: 365, pace: 0.8 }, { body: momBodyInApron, eyes: eyesAhead })
      .at({ x: -373.5, y: -65.7 })
      .to(14, { x: -8.8 }, 0.8),
    floorShadow.at({ x: -352.1, y: 159.4, scale: [0.694, 1] }).to(14, { x: -3.3, y: 160.4 }, 0.8),
  ],
  scripts: { 14: done('momCameIn') },
});

export const momComingIn = rig('Mc_momin', {
  at: momClipPlace,
  states: [
    ['normal', momWaiting],
    ['laugh', momLaughing],
    ['tense', momWorried],
    ['come_in', walkingIn.at({ x: 6.4, y: 65.7 })],
  ],
  under: [floorShadow.at({ ...momShadowPlace, x: 18 }).onFrames(0, 2)],
});

/** Mom at the sink, seen from the side, as the rules see her. */
import { rig, type State } from '../../../cast/rig.ts';
import { thing } from '../../../game/scene.ts';
import { flatShadow } from '../../../props/things.ts';
import type { ClipSymbol, Place } from '../../../stage/index.ts';
import { momClipAtSinkPlace } from '../places.ts';
import { momAsksForDishes, momCallsPemma, momLetsPemmaHelp } from './at-sink-talking.ts';
import {
  momRefusing,
  momStandingStill,
  momWaitingAtSink,
  momWithCookieJar,
  momWithPiece,
  momWithPieceAndSponge,
  momWithSpoon,
  momWithSpoonAndSponge,
} from './at-sink-waiting.ts';
import { momPuttingPlatesAway, momTakingPlates, momWithPlates } from './plates.ts';
import { momPouringSoap } from './soaping.ts';
import { momFillingRack, momRinsing, momScrubbing, momScrubbingPot } from './washing.ts';

/** By their frames: the rules reach the clip on show as `m` and its number, and give it the piece that Mom has in hand. */
const clips: Readonly<Record<number, readonly [label: string, clip: ClipSymbol, place?: Place]>> = {
  0: ['normal', momWaitingAtSink],
  1: ['normal_utensil', momWithPiece],
  2: ['drop_soap', momPouringSoap],
  3: ['start_wash', momScrubbing],
  4: ['normal_utensil_scrub', momWithPieceAndSponge],
  5: ['start_wash_soap', momRinsing],
  6: ['drop_in_rack', momFillingRack],
  7: ['ok_kid', momLetsPemmaHelp],
  14: ['sweetie', momCallsPemma],
  15: ['normal_dish', momWithPlates],
  16: ['place_dish', momPuttingPlatesAway],
  17: ['take_dish', momTakingPlates],
  18: ['cookies', momWithCookieJar, { x: -67.7, y: -3.9, mirrored: true }],
  19: ['give_utensil', momAsksForDishes],
  20: ['wash_pot', momScrubbingPot],
  24: ['spoon drop', momStandingStill],
  29: ['no_pemma', momRefusing],
};
const numbered = Array.from({ length: 30 }, (_, frame): State => {
  if (!clips[frame]) return [null, null];
  const [label, clip, place = momClipAtSinkPlace] = clips[frame];
  return [label, clip.named(`m${frame}`).at(place)];
});

export const momAtSink = rig('Mc_momside', {
  states: [
    ...numbered,
    ['wash', numbered[20]![1]],
    ['withspoon', momWithSpoon.at(momClipAtSinkPlace)],
    [
      'withspoonScrub',
      [
        momWithSpoon.named('withoutSponge').at(momClipAtSinkPlace),
        momWithSpoonAndSponge.named('withSponge').at(momClipAtSinkPlace),
      ],
      // After the soap the sponge still lies by the sink, and Mom asks for it
      (mom) => {
        const isOnSink = thing('scrub').visible;
        mom.child('withoutSponge')!.visible = isOnSink;
        mom.child('withSponge')!.visible = !isOnSink;
      },
    ],
  ],
  labels: { 'New ani': 7 },
  under: [flatShadow.at({ x: -58.9, y: 209, scale: [1.08, 0.999], skew: [5.5, 0], alpha: 0.59 })],
});

/** Mom's rig at the sink, where she is seen from the side. */
import { rig, unusedStates } from '../../../cast/rig.ts';
import { flatShadow } from '../../../props/cutouts.ts';
import type { ClipSymbol, Place } from '../../../stage/index.ts';
import { momClipAtSinkPlace } from '../places.ts';
import {
  momAsksForDishes,
  momCallsPemma,
  momRefusing,
  momScrubbingPot,
  momStandingStill,
  momWithCookieJar,
} from '../unplayed/mom-at-sink.ts';
import { momLetsPemmaHelp } from './talking.ts';
import { momWaitingAtSink, momWithPiece, momWithPieceAndSponge, momWithSpoon, momWithSpoonAndSponge } from './waiting.ts';
import { momPuttingPlatesAway, momTakingPlates, momWithPlates } from '../unplayed/mom-with-plates.ts';
import { momPouringSoap } from './soaping.ts';
import { momFillingRack, momRinsing, momScrubbing } from './washing.ts';
import { find } from '../words.ts';

/** Names a clip `m` plus its frame, so that the rules can find it and set the piece in Mom's hand. */
const on = <const Frame extends number, N extends string>(frame: Frame, clip: ClipSymbol<N>, place: Place = momClipAtSinkPlace) =>
  clip.named(`m${frame}`).at(place);

/**
 * Kept apart because two states show it: `wash_pot` on frame 20 and `wash` on frame 30. In both it
 * is called `m20`.
 */
const scrubbingPot = on(20, momScrubbingPot);

/**
 * A state's frame is its position in this list, and the number given to `on` has to match it.
 * `unusedStates` fills the gaps: eight states take frames 0 to 7, six unused ones take 8 to 13,
 * and so `sweetie` is `m14`. Remove a filler and all later clips are named after the wrong frame.
 * The last two states have names of their own instead of a number.
 */
export const momAtSink = rig('Mc_momside', {
  states: [
    ['normal', on(0, momWaitingAtSink)],
    ['normal_utensil', on(1, momWithPiece)],
    ['drop_soap', on(2, momPouringSoap)],
    ['start_wash', on(3, momScrubbing)],
    ['normal_utensil_scrub', on(4, momWithPieceAndSponge)],
    ['start_wash_soap', on(5, momRinsing)],
    ['drop_in_rack', on(6, momFillingRack)],
    ['ok_kid', on(7, momLetsPemmaHelp)],
    ...unusedStates(6),
    ['sweetie', on(14, momCallsPemma)],
    ['normal_dish', on(15, momWithPlates)],
    ['place_dish', on(16, momPuttingPlatesAway)],
    ['take_dish', on(17, momTakingPlates)],
    ['cookies', on(18, momWithCookieJar, { x: -67.7, y: -3.9, mirrored: true })],
    ['give_utensil', on(19, momAsksForDishes)],
    ['wash_pot', scrubbingPot],
    ...unusedStates(3),
    ['spoon drop', on(24, momStandingStill)],
    ...unusedStates(4),
    ['no_pemma', on(29, momRefusing)],
    ['wash', scrubbingPot],
    ['withspoon', momWithSpoon.at(momClipAtSinkPlace)],
    [
      'withspoonScrub',
      [
        momWithSpoon.named('withoutSponge').at(momClipAtSinkPlace),
        momWithSpoonAndSponge.named('withSponge').at(momClipAtSinkPlace),
      ],
      // After the soap the sponge still lies by the sink, and Mom asks for it
      (mom) => {
        // The sponge is either by the sink or in her hand, so its visibility there decides which
        // of the two clips shows.
        const isOnSink = find('scrub').visible;
        // Both clips lie in this state at the same place, and exactly one may be visible, or Mom
        // would be drawn twice. The `!` relies on the names given just above: after a rename
        // there, `child` would find nothing and the assignment would fail.
        mom.child('withoutSponge')!.visible = isOnSink;
        mom.child('withSponge')!.visible = !isOnSink;
      },
    ],
  ],
  labels: { 'New ani': 7 },
  under: [flatShadow.at({ x: -58.9, y: 209, scale: [1.08, 0.999], skew: [5.5, 0], alpha: 0.59 })],
});

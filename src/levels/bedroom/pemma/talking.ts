/** What Pemma says in the bedroom. */
import { lookingRight } from '../../../cast/pemma/eyes.ts';
import { standingSlowly } from '../../../cast/pemma/figure.ts';
import { onHerRight, saying } from '../../../cast/pemma/saying.ts';
import { playingSound } from '../../../game/scripts.ts';
import { pemmaThanks } from '../../../speech/pemma.ts';
import { done } from '../reports.ts';

/**
 * Gives `saying` all it needs for one clip of 45 frames in which Pemma thanks Mom: the lips have
 * frames 10 to 36, the sound starts in 14, shortly after them, and `then` carries the report that
 * tells the bedroom's moves she has finished.
 */
export const pemmaThanksMom = saying('Babystnd34normalR_look_mom2_thanx', standingSlowly, {
  frames: 45,
  sentence: 2,
  speech: pemmaThanks,
  scale: 1.1,
  from: onHerRight,
  lips: [10, 36],
  glance: lookingRight,
  gesture: { head: -4, far: { wrist: [-78, 66], hand: 'softlyClosed' } },
  scripts: { 14: playingSound('thankUH') },
  then: done('pemma6SaidThanx'),
});

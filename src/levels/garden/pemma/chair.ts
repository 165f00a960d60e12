/** Pemma on her chair at the garden table. */
import { bittenCookie } from '../../../cast/pemma/cookie.ts';
import { eating } from '../../../cast/pemma/eating.ts';
import { sitting, type Pose } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { afterPasses, done } from '../reports.ts';

/**
 * The report sits on frame 14 but is sent only after three passes, so the thought stays long
 * enough to be seen. The ball moves answer it with the wish to go to the bat.
 */
export const { think: pemmaThinksOnChair } = waiting(
  sitting,
  { think: 'Babystnd34sitting_thinking_anim' },
  { overrides: { think: { scripts: { 14: afterPasses(3, 'pemma7thinkDone') } } } },
);

/**
 * The cookie waits for this hand: its place is fixed until frame 3, when the arm has arrived.
 */
const withCookie: Pose = { near: { wrist: [-4, 74], hand: 'holdingSmallThing' } };
/**
 * The wrist rises from 74 to 30 while her head bends. She holds the last bite from 52 to 54, and
 * the cookie is shown up to 53, so it goes while her hand is at her mouth.
 */
const biting: Pose = { head: -5, near: { wrist: [-2, 30], hand: 'holdingSmallThing' } };

/** With the last bite nothing is left of it. */
export const pemmaEatsCookie = eating('Babystnd34_eat_cookie_L4', sitting, {
  frames: 60,
  treat: bittenCookie.atFrame(1).at({ x: -24, y: 66, scale: 0.6 }).stayUntil(3).onFrames(0, 53),
  holds: withCookie,
  bites: biting,
  poses: { 0: {}, 3: withCookie, 47: withCookie, 52: biting, 54: biting, 59: {} },
  scripts: { 59: done('cookieDone') },
});

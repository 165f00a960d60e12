/** Mom invites Pemma to have ice cream. */
import { momBodyInApron } from '../../../cast/mom/parts.ts';
import { saying } from '../../../cast/mom/saying.ts';
import { done } from '../reports.ts';

/** "Yes princess ..." */
export const momInvitesPemma = saying('Mom_lipssingNokid', {
  frames: 90,
  sentence: 17,
  scale: 0.51,
  lips: [11, 75],
  body: momBodyInApron,
  gesture: { head: 3, far: { wrist: [72, 12], hand: 'holding' } },
  then: done('letsEnjoy'),
});

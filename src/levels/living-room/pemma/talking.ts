/** What Pemma says in the living room. */
import { lookingAside } from '../../../cast/pemma/eyes.ts';
import { onChair } from '../../../cast/pemma/figure.ts';
import { saying } from '../../../cast/pemma/saying.ts';
import { pemmaSpeechLater } from '../../../speech/pemma.ts';
import { done } from '../reports.ts';

// On her chair, to Mom on the sofa. No play comes to these

export const pemmaHasEnergyAgain = saying('Babystnd34chairIgot', onChair, {
  frames: 120,
  sentence: 0,
  speech: pemmaSpeechLater,
  grows: [0, 8],
  shrinks: [110, 119],
  lips: [12, 100],
  voice: [16, 101],
  glance: lookingAside,
  gesture: { head: 4.5, far: { wrist: [-88, 68], hand: 'softlyClosed' } },
  then: done('gotEnergy'),
});
export const pemmaSaysYesOnChair = saying('Babystnd34chairyes', onChair, {
  frames: 50,
  sentence: 1,
  speech: pemmaSpeechLater,
  grows: [0, 8],
  lips: [12, 35],
  voice: [16, 36],
  glance: lookingAside,
  gesture: { head: 4.5 },
  then: done('yesMom'),
});

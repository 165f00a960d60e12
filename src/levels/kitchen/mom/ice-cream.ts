/** Mom has ice cream for Pemma: she tells her so, and puts it on the table. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { withHandOver } from '../../../cast/mom/breath.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { lipSync } from '../../../cast/mom/mouth.ts';
import { momBodyInApron } from '../../../cast/mom/parts.ts';
import { onHerLeft } from '../../../cast/mom/saying.ts';
import { momSpeech } from '../../../speech/mom.ts';
import { spoken } from '../../../speech/spoken.ts';
import { role, symbol } from '../../../stage/index.ts';
import { cupInHand, hiddenCup, hidingCup, holdingCup } from './waiting.ts';
import { done } from '../reports.ts';
import { now, shown } from '../words.ts';

const surprising: Pose = { ...hidingCup, far: { ...hidingCup.far!, hand: 'spread' } };

/** No play comes to this. */
export const momSurprisesPemma = symbol('Mom_surprise', {
  frames: 58,
  layers: standing(
    {
      body: momBodyInApron,
      eyes: eyesDown,
      mouth: role({ 0: lipSync.held(0), 7: lipSync.inStep(0), 45: lipSync.held(30), 50: lipSync.held(29), 57: lipSync.held(0) }),
      poses: { 0: surprising, 7: { ...surprising, head: 3 }, 50: { ...surprising, head: 3 }, 57: surprising },
      over: spoken(momSpeech, onHerLeft, [{ sentence: 4, grows: [0, 7], shrinks: [50, 57], scale: 0.42, speck: [0.135, 0.14] }]),
    },
    withHandOver(hiddenCup()),
  ),
  scripts: { 57: done('momSurprise') },
});

const inviting: Pose = { head: 6, far: { wrist: [72, 12], hand: 'holding' } };

/** "Yes princess ..." */
export const momInvitesPemma = symbol('Mom_lipssingNokid', {
  frames: 90,
  layers: standing({
    body: momBodyInApron,
    eyes: eyesDown,
    mouth: role({ 0: lipSync.held(0), 11: lipSync.inStep(0), 76: lipSync.held(0) }),
    poses: { 0: {}, 7: inviting, 82: inviting, 89: {} },
    over: spoken(momSpeech, onHerLeft, [{ sentence: 17, grows: [0, 7], shrinks: [82, 89], scale: 0.51, speck: [0.125, 0.13] }]),
  }),
  scripts: { 89: done('letsEnjoy') },
});

const bent: Pose = {
  head: 8,
  lean: 9,
  tall: 0.94,
  near: { wrist: [62, 132] },
  far: { wrist: [86, 124], hand: 'gripping' },
};

/** The scene's own cup takes over on the table. No play comes to this. */
export const momPutsIceCreamDown = symbol('Mom_dropice', {
  frames: 20,
  layers: standing({
    body: momBodyInApron,
    eyes: eyesDown,
    poses: { 0: holdingCup, 7: bent, 12: bent, 19: {} },
    held: cupInHand().to(7, { x: 85, y: 126, turn: 3, scale: 0.72 }).on(0, 7),
  }),
  scripts: {
    8: () => now({ iceC1: shown }),
    19: done('iceCDropped'),
  },
});

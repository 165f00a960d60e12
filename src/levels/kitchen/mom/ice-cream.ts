/** Mom invites Pemma to have ice cream. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { lipSync } from '../../../cast/mom/mouth.ts';
import { momBodyInApron } from '../../../cast/mom/parts.ts';
import { onHerLeft } from '../../../cast/mom/saying.ts';
import { momSpeech } from '../../../speech/mom.ts';
import { spoken } from '../../../speech/spoken.ts';
import { role, symbol } from '../../../stage/index.ts';
import { done } from '../reports.ts';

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

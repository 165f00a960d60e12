/** Mom's moods: how she waits, laughs and worries. The kitchen, where she wears her apron, has its own versions. */
import { done } from '../../game/scripts.ts';
import { momSpeech } from '../../speech/mom.ts';
import { sentenceBubbles } from '../../speech/spoken.ts';
import { sequence, symbol } from '../../stage/index.ts';
import { breathing, calm, merry, tense } from './breath.ts';
import { withNods } from '../speaking.ts';
import { eyesAhead, eyesDown } from './eyes.ts';
import { standing, type Pose } from './figure.ts';
import { lipSync, speechNods } from './mouth.ts';
import { onHerLeft } from './saying.ts';

export const momWaiting = breathing('Mom_normalcopy', standing, { ...calm, frames: 23 });
export const momLaughing = breathing('Mom_happy', standing, merry);
export const momWorried = breathing('Mom_tense', standing, { ...tense, frames: 21 });

/** How she stands before she walks through a room, and after. */
export const momStill = symbol('Mom_normalcopy2', { layers: standing({ eyes: eyesDown, poses: { 0: {} } }) });

const gesturing: Pose = { head: 3, far: { wrist: [70, 22], hand: 'holding' } };
const pointingToHerself: Pose = { head: 3, near: { wrist: [-60, 22], hand: 'offering', elbowUp: true } };

/** "Nothing baby ...": two sentences, a hand for each. Between them her mouth goes on. */
export const momTellsWhatIsLeft = symbol('Mom_Nothing', {
  frames: 150,
  layers: standing({
    eyes: sequence({ 0: eyesDown.inStepOnce(1), 8: eyesAhead.inStep(10), 142: eyesAhead.inStep(19), 149: eyesDown.atFrame(1) }),
    mouth: sequence({ 0: lipSync.atFrame(0), 13: lipSync.inStep(0), 142: lipSync.inStep(41), 149: lipSync.atFrame(0) }),
    poses: withNods(
      {
        0: {},
        8: gesturing,
        55: gesturing,
        63: { head: 3 },
        75: { head: 3 },
        83: pointingToHerself,
        142: pointingToHerself,
        149: {},
      },
      [13, 142],
      speechNods,
    ),
    over: sentenceBubbles(momSpeech, onHerLeft, [
      { sentence: 12, grows: [0, 8], shrinks: [55, 63], scale: 0.49, speck: [0.181, 0.18] },
      { sentence: 13, grows: [75, 83], shrinks: [142, 149], scale: 0.49, speck: [0.18, 0.18] },
    ]),
  }),
  scripts: { 149: done('gonnaCleanTV') },
});

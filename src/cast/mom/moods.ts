/** Mom's moods: how she waits, laughs and worries. The kitchen, where she wears her apron, has its own of the same. */
import { done } from '../../game/scripts.ts';
import { momSpeech } from '../../speech/mom.ts';
import { spoken } from '../../speech/spoken.ts';
import { role, symbol, type ClipSymbol } from '../../stage/index.ts';
import { eyesAhead, eyesDown, eyesWorried } from './eyes.ts';
import { breath, standing, type Pose } from './figure.ts';
import { lipSync } from './mouth.ts';
import { momBody } from './parts.ts';

export const waiting = symbol('Mom_normalcopy', { frames: 23, layers: standing({ eyes: eyesDown, poses: breath(23) }) });

export const laughing = (name: string, body: ClipSymbol): ClipSymbol =>
  symbol(name, {
    frames: 15,
    layers: standing({
      body,
      eyes: eyesAhead,
      mouth: 'laughing',
      poses: breath(15, {}, { head: -4.5, tall: 1.01, grin: 1.15 }),
    }),
  });

export const worried = (name: string, frames: number, body: ClipSymbol): ClipSymbol =>
  symbol(name, {
    frames,
    layers: standing({ body, eyes: eyesWorried, mouth: 'worried', poses: breath(frames, {}, { head: 1, tall: 1.01 }) }),
  });

export const momLaughing = laughing('Mom_happy', momBody);
export const momWorried = worried('Mom_tense', 21, momBody);

/** She slides through the room in this pose. */
export const momStill = symbol('Mom_normalcopy2', { layers: standing({ eyes: eyesDown, poses: { 0: {} } }) });

const telling: Pose = { head: 3, far: { wrist: [70, 22], hand: 'holding' } };
const pointingToHerself: Pose = { head: 3, near: { wrist: [-60, 22], hand: 'offering', elbowUp: true } };

/** "Nothing baby ...": two sentences, a hand for each. Between them her mouth goes on. */
export const momTellsWhatIsLeft = symbol('Mom_Nothing', {
  frames: 150,
  layers: standing({
    eyes: role({ 0: eyesDown.inStepOnce(1), 8: eyesAhead.inStep(10), 142: eyesAhead.inStep(19), 149: eyesDown.held(1) }),
    mouth: role({ 0: lipSync.held(0), 13: lipSync.inStep(0), 142: lipSync.inStep(41), 149: lipSync.held(0) }),
    poses: {
      0: {},
      8: telling,
      55: telling,
      63: { head: 3 },
      75: { head: 3 },
      83: pointingToHerself,
      142: pointingToHerself,
      149: {},
    },
    over: spoken(momSpeech, { x: -48, y: -44 }, [
      { sentence: 12, grows: [0, 8], shrinks: [55, 63], scale: 0.49, speck: [0.181, 0.18] },
      { sentence: 13, grows: [75, 83], shrinks: [142, 149], scale: 0.49, speck: [0.18, 0.18] },
    ]),
  }),
  scripts: { 149: done('gonnaCleanTV') },
});

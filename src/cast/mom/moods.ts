/** Mom's moods: how she waits, laughs and worries. The kitchen, where she wears her apron, has its own of the same. */
import { symbol, type ClipSymbol } from '../../stage/index.ts';
import { eyesAhead, eyesDown, eyesWorried } from './eyes.ts';
import { breath, standing } from './figure.ts';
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

/*
 * Checks each sentence of both speakers by measuring its words alone and then probing the finished
 * bubble around them. Every frame of a speech clip is taken as one case. The order matters: the
 * words have to be measured before the picture of the bubble is loaded, and the bubble is probed
 * afterwards.
 */
import assert from 'node:assert/strict';
import { it } from 'node:test';
import { createCanvas } from '@napi-rs/canvas';
import { pictureNamed } from '../src/art/pictures.ts';
import { momSpeech, momSpeechLater } from '../src/speech/mom.ts';
import { pemmaSpeech, pemmaSpeechLater, pemmaThanks } from '../src/speech/pemma.ts';
import type { Context } from '../src/stage/canvas.ts';
import { draw } from '../src/stage/draw.ts';
import { Clip, covers } from '../src/stage/index.ts';
import { loadPictures } from '../tools/load-pictures.ts';

/** The box around what a clip draws, in its own pixels; null where it draws nothing. */
function drawnBox(clip: Clip) {
  // The clip's origin is put at 320, 160 on the canvas, so that words to the left of it and above
  // it are caught too; `x` and `y` are taken off again below.
  const [width, height, x, y] = [640, 400, 320, 160];
  const context = createCanvas(width, height).getContext('2d');
  draw(clip, context as unknown as Context, 1, 1, x, y);
  const { data } = context.getImageData(0, 0, width, height);
  // Each pixel has four bytes, the last being its opacity; faint edges up to 100 are ignored. The
  // indices run row by row, so the first one found gives the top and the last one the foot.
  const at = Array.from({ length: width * height }, (_, i) => i).filter((i) => data[i * 4 + 3]! > 100);
  if (!at.length) return null;
  const across = at.map((i) => (i % width) - x).sort((a, b) => a - b);
  return {
    left: across[0]!,
    right: across.at(-1)!,
    top: Math.floor(at[0]! / width) - y,
    foot: Math.floor(at.at(-1)! / width) - y,
  };
}

it('every sentence keeps clear of the edge of its bubble, and no bubble is empty', async () => {
  const bubble = pictureNamed('hints/speech-bubble');
  const clips = [momSpeech, momSpeechLater, pemmaSpeech, pemmaSpeechLater, pemmaThanks].flatMap((box) =>
    Array.from({ length: box.frames }, (_, frame) => {
      const clip = new Clip(box);
      clip.goToAndStop(frame);
      return { clip, what: `${box.name} ${frame}` };
    }),
  );
  // The words are measured while the bubble's picture is missing, so that only they are drawn
  bubble.source = null;
  await loadPictures([]);
  const words = clips.map(({ clip }) => drawnBox(clip));
  await loadPictures([bubble.id]);
  const margin = 8;
  clips.forEach(({ clip, what }, i) => {
    const wordsBox = words[i];
    // A frame without words must still draw nothing now that the bubble's picture is there.
    if (!wordsBox) return assert.equal(drawnBox(clip), null, `${what} has a bubble, but no words`);
    // Tests the four corners of the words' box, widened by the margin: with words from -50 to 50
    // it probes at -58 and 58. In a rounded bubble the corners come nearest to the edge.
    for (const x of [wordsBox.left - margin, wordsBox.right + margin])
      for (const y of [wordsBox.top - margin, wordsBox.foot + margin])
        assert(covers(clip, x, y), `${what}: the words are too near the edge of the bubble at ${x}, ${y}`);
  });
});

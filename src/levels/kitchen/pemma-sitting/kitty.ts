/** Pemma talks to the cat: she bends down to it from the little table, and a bubble opens beside her. */
import type { Pose } from '../../../cast/pemma/figure.ts';
import { talkingMouth } from '../../../cast/pemma/mouths.ts';
import { strokes } from '../../../cast/strokes.ts';
import { speaks, stoppingSounds } from '../../../game/scripts.ts';
import { pemmaSpeech } from '../../../speech/pemma.ts';
import { symbol } from '../../../stage/index.ts';
import { onTable } from './moods.ts';
import { done } from '../reports.ts';
import { setParts } from '../words.ts';

export const toCat: Pose = { head: -7.6, faceBy: [-11.6, 3] };

const pointing = { elbow: [49, 82], hand: 'pointing' } as const;
/** Her finger wags with her words. */
const scolding: Pose = { ...toCat, lean: -2.5, near: { ...pointing, wrist: [0, 70], bend: -10 } };
const wagging: Pose = { ...toCat, head: -11, lean: -4, tall: 0.985, near: { ...pointing, wrist: [-6, 76], bend: -34 } };

/** It has spilt its milk, and looks up at her. */
export const pemmaScoldsCat = symbol('Babystnd34sittingkitty', {
  frames: 119,
  layers: onTable({
    mouth: { 0: talkingMouth.atFrame(0), 12: talkingMouth.inStep(), 102: talkingMouth.atFrame(16), 118: talkingMouth.atFrame(0) },
    poses: {
      0: {},
      7: scolding,
      14: scolding,
      ...strokes(20, [scolding, wagging], { times: 4, from: 18 }),
      110: scolding,
      118: {},
    },
    over: pemmaSpeech
      .atFrame(3)
      .at({ x: -142.4, y: -156.1, scale: 0.307, alpha: 0 })
      .to(7, { x: -254, y: -208, scale: 1.1, alpha: 1 })
      .stayUntil(110)
      .back(118),
  }),
  scripts: { ...speaks(16, 98), 44: () => setParts({ cat: 'watch' }), 110: stoppingSounds('talkSND'), 118: done('scoldKitty') },
});

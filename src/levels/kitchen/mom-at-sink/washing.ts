/** Mom washes up: she scrubs, rinses, and puts the piece into the wet rack. */
import { atSink, type SinkPose } from '../../../cast/mom/at-sink.ts';
import type { Point } from '../../../cast/spots.ts';
import type { Script } from '../../../game/scripts.ts';
import { symbol } from '../../../stage/index.ts';
import { spongeInHand } from '../sink-things.ts';
import { calm, piece, sponge, spongeAtPiece } from './waiting.ts';
import { potInHand } from './in-hand.ts';
import { dishes } from '../memory.ts';
import { afterPasses, done, reporting } from '../reports.ts';
import { now } from '../words.ts';

export const scrubbing: SinkPose = { ...calm, head: 4, near: { wrist: [75, 22], hand: 'flat', bend: 20 } };
const pushing = (wrist: Point): SinkPose => ({ ...scrubbing, head: 6, near: { ...scrubbing.near!, wrist } });

/** Scrubbing and rinsing take the same strokes. What a stroke leads to depends on how many pieces she has had. */
const stroking = (name: string, afterStroke: Readonly<Record<number, Script>>) =>
  symbol(name, {
    frames: 21,
    layers: atSink({ poses: { 0: scrubbing, 10: pushing([85, 16]), 20: scrubbing }, held: piece(), tool: sponge() }),
    scripts: { 20: (clip) => afterStroke[dishes.momUCnt]?.(clip) },
  });

const scrubbed = afterPasses(3, 'momWashUDone');
export const momScrubbing = stroking('Momsidenormalcopy', {
  1: scrubbed,
  // Pemma asks whether she may help. Mom goes on until she does
  2() {
    if (dishes.talkB1) return;
    dishes.talkB1 = true;
    now({ baby1: 'look_mom' });
  },
  3: scrubbed,
});

/** Pemma, who is drying, waits for this. */
const rinsed: Script = () => {
  dishes.baby2U1Cnt = true;
};
export const momRinsing = stroking('Momsidenormal', {
  1: afterPasses(3, 'utensilCleaned'),
  2: rinsed,
  3: rinsed,
});

export const momScrubbingPot = symbol('Momsidecukerwash', {
  frames: 21,
  layers: atSink({
    poses: { 0: scrubbing, 10: pushing([90, 14]), 20: scrubbing },
    held: potInHand.at({ x: 116, y: 28, scale: 1.44 }),
    tool: spongeInHand.at(spongeAtPiece),
  }),
});

const spongeLifted: SinkPose['near'] = { wrist: [76, 4], hand: 'flat', bend: 20 };
const above: SinkPose = { head: 8, near: spongeLifted, far: { wrist: [60, -36], bend: 20 } };

/** The piece leaves her hand in the frame in which the scene shows it in the rack. */
export const momFillingRack = symbol('Momsidedroprack', {
  frames: 37,
  layers: atSink({
    poses: {
      0: scrubbing,
      6: { ...calm, head: 6, near: { ...spongeLifted, wrist: [76, 8] } },
      8: { ...calm, head: 6, near: spongeLifted },
      14: above,
      20: { ...above, far: { wrist: [58, -26], bend: 20 } },
      24: { ...above, far: { wrist: [54, 0] } },
      30: { ...above, far: calm.far },
      36: scrubbing,
    },
    held: piece().rest(8).to(14, { x: 86, y: -44 }).to(20, { x: 79, y: -36, scale: 0.77 }).on(0, 20),
    tool: sponge(),
  }),
  scripts: { 21: reporting('dropInWetRack'), 36: done('washUComplete') },
});

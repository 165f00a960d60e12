/** What Mom says at the sink. To answer Pemma she turns her face to her; otherwise she talks as she washes. */
import { atSink, type SinkPose } from '../../../cast/mom/at-sink.ts';
import { eyesLeft, sideEyes } from '../../../cast/mom/eyes.ts';
import { standingHead } from '../../../cast/mom/head.ts';
import { lipSync, speechNods } from '../../../cast/mom/mouth.ts';
import { momSideHead } from '../../../cast/mom/parts.ts';
import { withNods, type HeadPose } from '../../../cast/speaking.ts';
import { keyframesOf, mapKeyframes } from '../../../cast/spots.ts';
import { momSpeech } from '../../../speech/mom.ts';
import { sentenceBubbles, type Line } from '../../../speech/spoken.ts';
import { last, sequence, symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { calm, piece, sponge } from './waiting.ts';
import { scrubbing } from './washing.ts';
import { done } from '../reports.ts';

export const besideHerHead = { x: -34, y: -58 };
const neck = [10, -42] as const;

/**
 * Lines and lips are paired by index: each entry in lips needs a line at the same index, because
 * that line's shrinks tells when the lips come to rest. Neither list may be empty, since the last
 * line sets the length of the clip and the first lips entry the start of the nods.
 */
interface Answer<N extends string> {
  readonly lines: readonly Line[];
  /** For each line: when her lips begin to move, and on which of their frames they rest after it. */
  readonly lips: readonly (readonly [from: number, restAt: number])[];
  readonly held: Part<N>;
}

/**
 * This is the scrubbing pose with the near wrist drawn back from [75, 22] to [70, 26]. The head
 * keeps its 6, so it does not jump when she stops to answer.
 */
const answeringPose: SinkPose = { ...calm, head: 6, near: { wrist: [70, 26], hand: 'flat', bend: 20 } };

/** She turns to Pemma as her bubble grows, and back again after the last. */
export function answeringClip<N extends string>(name: string, { lines, lips, held }: Answer<N>): ClipSymbol<N> {
  const bubbleGoneFrame = last(lines)!.shrinks[1];
  // All that follows the answer is timed from the end of the last bubble. With shrinks [79, 85]
  // she begins to turn back at 87, is in profile at 93 and ends at 99, which makes 100 frames.
  const [turnBackFrame, turnedBackFrame, lastFrame] = [bubbleGoneFrame + 2, bubbleGoneFrame + 8, bubbleGoneFrame + 14];
  const mouth: Record<number, Part> = { 0: lipSync.atFrame(0), [turnBackFrame]: lipSync.atFrame(0) };
  // Keys may be added in any order, as integer keys are listed in ascending order. For lips [15,
  // 13] the mouth moves from 15, rests on its frame 13 from 79, and is back on frame 0 at 87.
  lips.forEach(([from, restAt], i) => {
    mouth[from] = lipSync.inStep(0);
    mouth[lines[i]!.shrinks[0]] = lipSync.atFrame(restAt);
  });
  const [toPemma, turning] = [{ head: 0 }, { head: 6 }];
  const nods = withNods<HeadPose>(
    { 0: turning, 6: turning, 11: toPemma, [turnBackFrame]: toPemma, [turnedBackFrame - 1]: turning },
    [lips[0]![0], bubbleGoneFrame],
    speechNods,
  );
  const { head, hair } = standingHead({
    eyes: sequence({ 0: eyesLeft.at({}), [turnBackFrame]: eyesLeft.inStep(1) }),
    mouth: sequence(mouth),
    heads: mapKeyframes(keyframesOf<HeadPose>(nods), ({ head = 0, nod = 0 }) => ({ neck, turn: head, nod, grin: [1, 1] })),
  });
  // The two spans meet without gap or overlap, so one face is on show at a time: here the front
  // head and hair on 6 to 92, the side head and eyes on 0 to 5 and from 93.
  const whileFacingPemma = (part: Part) => part.onFrames(6, turnedBackFrame - 1);
  const whileTurnedAway = (part: Part) => part.onFrames(0, 5).onFrames(turnedBackFrame);

  return symbol(name, {
    frames: lastFrame + 1,
    layers: atSink<N>(
      {
        head: whileTurnedAway(momSideHead.atFrame(0)),
        eyes: whileTurnedAway(
          sequence({ 0: sideEyes.inStep(0), [turnedBackFrame]: sideEyes.inStep(5), [lastFrame]: sideEyes.atFrame(0) }),
        ),
        poses: { 0: scrubbing, 6: answeringPose, [turnedBackFrame]: answeringPose, [lastFrame]: scrubbing },
        over: sentenceBubbles(momSpeech, besideHerHead, lines).onFrames(6, bubbleGoneFrame),
      },
      (mom) => [
        head.map(whileFacingPemma),
        [mom.near.hand, mom.near.forearm],
        mom.near.carries(sponge()),
        [mom.near.upperArm, mom.eyes, mom.head, mom.body],
        whileFacingPemma(hair),
        mom.far.carries(held),
        mom.far.all,
      ],
    ),
    scripts: { [lastFrame]: done('momSaidHelp1') },
  });
}

/** "Of course Pemma ..." */
export const momLetsPemmaHelp = answeringClip('Momsideokkid', {
  lines: [{ sentence: 16, grows: [6, 11], shrinks: [79, 85], scale: 0.61, speck: [0.178, 0.18] }],
  lips: [[15, 13]],
  held: piece(),
});

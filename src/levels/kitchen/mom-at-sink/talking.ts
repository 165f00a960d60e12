/** What Mom says at the sink. To answer Pemma she turns her face to her; otherwise she talks as she washes. */
import { atSink, type SinkPose } from '../../../cast/mom/at-sink.ts';
import { eyesLeft, sideEyes } from '../../../cast/mom/eyes.ts';
import { standingHead } from '../../../cast/mom/head.ts';
import { lipSync, words } from '../../../cast/mom/mouth.ts';
import { momSideHead } from '../../../cast/mom/parts.ts';
import { withWords } from '../../../cast/speaking.ts';
import { each, told } from '../../../cast/spots.ts';
import { momSpeech } from '../../../speech/mom.ts';
import { spoken, type Line } from '../../../speech/spoken.ts';
import { last, role, symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { calm, piece, sponge } from './waiting.ts';
import { scrubbing } from './washing.ts';
import { done } from '../reports.ts';

export const besideHerHead = { x: -34, y: -58 };
const neck = [10, -42] as const;

interface Held {
  readonly head: number;
  readonly nod?: number;
}

interface Answer<N extends string> {
  readonly lines: readonly Line[];
  /** For each line: when her lips begin to move, and on which of their frames they rest after it. */
  readonly lips: readonly (readonly [from: number, restAt: number])[];
  readonly held: Part<N>;
}

const telling: SinkPose = { ...calm, head: 6, near: { wrist: [70, 26], hand: 'flat', bend: 20 } };

/** She turns to Pemma as her bubble grows, and back again after the last. */
export function answering<N extends string>(name: string, { lines, lips, held }: Answer<N>): ClipSymbol<N> {
  const silence = last(lines)!.shrinks[1];
  const [turnsBack, isBack, end] = [silence + 2, silence + 8, silence + 14];
  const mouth: Record<number, Part> = { 0: lipSync.held(0), [turnsBack]: lipSync.held(0) };
  lips.forEach(([from, restAt], i) => {
    mouth[from] = lipSync.inStep(0);
    mouth[lines[i]!.shrinks[0]] = lipSync.held(restAt);
  });
  const [toPemma, turning] = [{ head: 0 }, { head: 6 }];
  const nods = withWords<Held>(
    { 0: turning, 6: turning, 11: toPemma, [turnsBack]: toPemma, [isBack - 1]: turning },
    [lips[0]![0], silence],
    words,
  );
  const { head, hair } = standingHead({
    eyes: role({ 0: eyesLeft.at({}), [turnsBack]: eyesLeft.inStep(1) }),
    mouth: role(mouth),
    heads: each(told<Held>(nods), ({ head, nod = 0 }) => ({ neck, turn: head, nod, grin: [1, 1] })),
  });
  const facing = (part: Part) => part.on(6, isBack - 1);
  const aside = (part: Part) => part.on(0, 5).on(isBack);

  return symbol(name, {
    frames: end + 1,
    layers: atSink<N>(
      {
        head: aside(momSideHead.held(0)),
        eyes: aside(role({ 0: sideEyes.inStep(0), [isBack]: sideEyes.inStep(5), [end]: sideEyes.held(0) })),
        poses: { 0: scrubbing, 6: telling, [isBack]: telling, [end]: scrubbing },
        over: spoken(momSpeech, besideHerHead, lines).on(6, silence),
      },
      (mom) => [
        head.map(facing),
        [mom.near.hand, mom.near.forearm],
        mom.near.carries(sponge()),
        [mom.near.upperArm, mom.eyes, mom.head, mom.body],
        facing(hair),
        mom.far.carries(held),
        mom.far.all,
      ],
    ),
    scripts: { [end]: done('momSaidHelp1') },
  });
}

/** "Of course Pemma ..." */
export const momLetsPemmaHelp = answering('Momsideokkid', {
  lines: [{ sentence: 16, grows: [6, 11], shrinks: [79, 85], scale: 0.61, speck: [0.178, 0.18] }],
  lips: [[15, 13]],
  held: piece(),
});

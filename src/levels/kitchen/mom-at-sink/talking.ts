/** What Mom says at the sink. To answer Pemma she turns her face to her; otherwise she talks as she washes. */
import { picture } from '../../../art/words.ts';
import { atSink, type SinkPose } from '../../../cast/mom/at-sink.ts';
import { eyesLeft, sideEyes } from '../../../cast/mom/eyes.ts';
import { standingHead } from '../../../cast/mom/head.ts';
import { lipSync } from '../../../cast/mom/mouth.ts';
import { momSideHead } from '../../../cast/mom/parts.ts';
import { plate } from '../../../props/cutouts.ts';
import { momSpeech } from '../../../speech/mom.ts';
import { spoken, type Line } from '../../../speech/spoken.ts';
import { last, role, symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { spongeInHand } from '../sink-things.ts';
import { calm, piece, sponge, spongeAtPiece } from './waiting.ts';
import { scrubbing } from './washing.ts';
import { done } from '../reports.ts';

const besideHerHead = { x: -34, y: -58 };
const neck = [10, -42] as const;

interface Answer<N extends string> {
  readonly lines: readonly Line[];
  /** For each line: when her lips begin to move, and on which of their frames they rest after it. */
  readonly lips: readonly (readonly [from: number, restAt: number])[];
  readonly held: Part<N>;
}

const telling: SinkPose = { ...calm, head: 6, near: { wrist: [70, 26], hand: 'flat', bend: 20 } };

/** She turns to Pemma as her bubble grows, and back again after the last. */
function answering<N extends string>(name: string, { lines, lips, held }: Answer<N>): ClipSymbol<N> {
  const silence = last(lines)!.shrinks[1];
  const [turnsBack, isBack, end] = [silence + 2, silence + 8, silence + 14];
  const mouth: Record<number, Part> = { 0: lipSync.held(0), [turnsBack]: lipSync.held(0) };
  lips.forEach(([from, restAt], i) => {
    mouth[from] = lipSync.inStep(0);
    mouth[lines[i]!.shrinks[0]] = lipSync.held(restAt);
  });
  const toPemma = { neck, turn: 0, grin: [1, 1] } as const;
  const turning = { ...toPemma, turn: 6 };
  const { head, hair } = standingHead({
    eyes: role({ 0: eyesLeft.at({}), [turnsBack]: eyesLeft.inStep(1) }),
    mouth: role(mouth),
    heads: [[0, turning], [6, turning], [11, toPemma], [turnsBack, toPemma], [isBack - 1, turning]], // prettier-ignore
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

const plateInHand = () => plate.at({ x: 114, y: 23, scale: 0.6, reg: [-8.6, 8.3] });

/** "Oh! My sweet child ..." No play comes to this. */
export const momCallsPemma = answering('MomsideMysweet', {
  lines: [
    { sentence: 0, grows: [6, 11], shrinks: [60, 66], scale: 0.55, speck: [0.162, 0.16] },
    { sentence: 1, grows: [74, 80], shrinks: [166, 172], scale: 0.55, speck: [0.16, 0.16] },
  ],
  lips: [[15, 0], [80, 18]], // prettier-ignore
  held: plateInHand(),
});

/** Her head as she talks, with four mouths in turn. */
const talkingSideHead = symbol('momhcopy', {
  frames: 16,
  layers: [
    picture('mom/face/mom-side-head-talking-smile').at({ scale: 0.5 }).on(0, 3),
    picture('mom/face/mom-side-head-talking-wide').at({ scale: 0.5 }).on(4, 7),
    picture('mom/face/mom-side-head-talking-narrow').at({ scale: 0.5 }).on(8, 11),
    picture('mom/face/mom-side-head-talking-round').at({ scale: 0.5 }).on(12, 15),
  ],
});

/** "Pemma give me the utensils ..." No play comes to this. */
export const momAsksForDishes = symbol('Momsidenormallipsing1', {
  frames: 89,
  layers: atSink({
    head: role({
      0: talkingSideHead.held(0),
      12: talkingSideHead.inStep(0),
      75: talkingSideHead.held(10),
      88: talkingSideHead.held(0),
    }),
    poses: { 0: scrubbing, 8: { ...scrubbing, head: 7 }, 80: { ...scrubbing, head: 7 }, 88: scrubbing },
    tool: spongeInHand.at(spongeAtPiece),
    held: plateInHand(),
    over: spoken(momSpeech, besideHerHead, [
      { sentence: 3, grows: [0, 8], shrinks: [80, 88], scale: 0.55, speck: [0.162, 0.16] },
    ]),
  }),
  scripts: { 88: done('giveUtensils') },
});

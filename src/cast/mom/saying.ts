/**
 * Mom says one sentence. A bubble grows out beside her head; after a moment her lips move, until shortly before it shrinks again.
 *
 *     export const momPraisesPemma = saying('Mom_lipsing3_uRGoodMyKid', {
 *       frames: 105, sentence: 15, scale: 0.49, lips: [12, 88], then: done('momSaidURGud'),
 *     });
 *
 * `line` is the same for Mom seated: `seated({ body, eyes, ...line({ ... }) })`.
 */
import type { Script } from '../../game/scripts.ts';
import { momSpeech } from '../../speech/mom.ts';
import { sentenceBubbles } from '../../speech/spoken.ts';
import { sequence, symbol, type ClipSymbol, type Part } from '../../stage/index.ts';
import { withNods } from '../speaking.ts';
import { eyesDown } from './eyes.ts';
import { standing, type Pose, type Standing } from './figure.ts';
import { lipSync, speechNods } from './mouth.ts';

interface Line<P> {
  readonly frames: number;
  readonly sentence: number;
  /** The speech box, if it isn't her usual one. */
  readonly speech?: ClipSymbol;
  readonly scale?: number;
  /** Where the bubble opens. */
  readonly from?: { readonly x: number; readonly y: number; readonly mirrored?: true };
  /** The frames in which her lips move. */
  readonly lips: readonly [from: number, to: number];
  /** The frame of `lipSync` on which they rest after that, and when she goes back to her first smile. */
  readonly rest?: readonly [lips: number, until: number];
  /** Her pose throughout, and what changes in it while the bubble is up; or all of her poses. */
  readonly pose?: P;
  readonly gesture?: P;
  readonly poses?: Readonly<Record<number, P>>;
}

/** Beside her head as she stands. */
export const onHerLeft = { x: -48, y: -44 } as const;
export const onHerRight = { x: 66, y: -44, mirrored: true } as const;

export function line<P extends { readonly head?: number; readonly nod?: number }>({
  frames,
  sentence,
  speech = momSpeech,
  scale = 0.44,
  from = onHerLeft,
  lips: [opens, closes],
  rest: [resting, until] = [0, closes + 1],
  pose = {} as P,
  gesture = {} as P,
  poses,
}: Line<P>) {
  const last = frames - 1;
  const speaking: P = { ...pose, ...gesture, head: (gesture.head ?? pose.head ?? 0) + 3 };
  const speck = scale / 4;
  return {
    mouth: sequence({
      0: lipSync.atFrame(0),
      [opens]: lipSync.inStep(0),
      [closes + 1]: lipSync.atFrame(resting),
      ...(until > closes + 1 && { [until]: lipSync.atFrame(0) }),
    }),
    poses: withNods(poses ?? { 0: pose, 7: speaking, [last - 7]: speaking, [last]: pose }, [opens, closes], speechNods),
    over: sentenceBubbles(speech, from, [{ sentence, grows: [0, 7], shrinks: [last - 7, last], scale, speck: [speck, speck] }]),
  };
}

/** She looks aside while she speaks, and blinks on the way there and back. */
export const glancing = (aside: ClipSymbol, last: number, back = 1): Part =>
  sequence({
    0: eyesDown.inStepOnce(1),
    7: aside.inStep(19),
    [last - 7]: aside.inStepOnce(back),
    [last]: eyesDown.inStepOnce(1),
  });

interface Saying extends Line<Pose>, Partial<Pick<Standing<never>, 'body' | 'eyes' | 'held' | 'behind'>> {
  readonly scripts?: Readonly<Record<number, Script>>;
  /** On the last frame. */
  readonly then?: Script;
}

export const saying = (
  name: string,
  { scripts, then, body, eyes = eyesDown, held, behind, ...lineOptions }: Saying,
): ClipSymbol<never, never> =>
  symbol(name, {
    frames: lineOptions.frames,
    layers: standing({ body, eyes, held, behind, ...line(lineOptions) }),
    scripts: { ...scripts, ...(then && { [lineOptions.frames - 1]: then }) },
  });

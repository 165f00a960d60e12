/**
 * Mom says one sentence. A bubble grows out beside her head; after a moment her lips move, until shortly before it shrinks again.
 *
 *     export const momPraisesPemma = saying('Mom_lipsing3_uRGoodMyKid', {
 *       frames: 105, sentence: 15, scale: 0.49, lips: [12, 88], then: done('momSaidURGud'),
 *     });
 */
import type { Script } from '../../game/scripts.ts';
import { momSpeech } from '../../speech/mom.ts';
import { spoken } from '../../speech/spoken.ts';
import { role, symbol, type ClipSymbol } from '../../stage/index.ts';
import { eyesDown } from './eyes.ts';
import { standing, type Pose, type Standing } from './figure.ts';
import { lipSync } from './mouth.ts';

interface Saying extends Partial<Pick<Standing<never>, 'body' | 'eyes' | 'held' | 'behind'>> {
  readonly frames: number;
  readonly sentence: number;
  /** What her voice is written on, where it is not her usual one. */
  readonly speech?: ClipSymbol;
  readonly scale?: number;
  /** On which side of her the bubble opens. */
  readonly side?: 'left' | 'right';
  /** From when to when her lips move. */
  readonly lips: readonly [from: number, to: number];
  /** How they rest then, and from when on she smiles as before. */
  readonly rest?: readonly [lips: number, until: number];
  /** How she stands, and what she does while the bubble is up. */
  readonly pose?: Pose;
  readonly gesture?: Pose;
  readonly scripts?: Readonly<Record<number, Script>>;
  /** On the last frame. */
  readonly then?: Script;
}

const sides = { left: { x: -48, y: -44 }, right: { x: 66, y: -44, mirrored: true } } as const;

export function saying(
  name: string,
  {
    frames,
    sentence,
    speech = momSpeech,
    scale = 0.44,
    side = 'left',
    lips: [from, to],
    rest: [resting, until] = [0, to + 1],
    pose = {},
    gesture = {},
    scripts,
    then,
    ...more
  }: Saying,
): ClipSymbol<never, never> {
  const last = frames - 1;
  const speaking: Pose = { ...pose, ...gesture, head: (gesture.head ?? pose.head ?? 0) + 3 };
  const speck = scale / 4;
  return symbol(name, {
    frames,
    layers: standing({
      eyes: eyesDown,
      mouth: role({
        0: lipSync.held(0),
        [from]: lipSync.inStep(0),
        [to + 1]: lipSync.held(resting),
        ...(until > to + 1 && { [until]: lipSync.held(0) }),
      }),
      poses: { 0: pose, 7: speaking, [last - 7]: speaking, [last]: pose },
      over: spoken(speech, sides[side], [{ sentence, grows: [0, 7], shrinks: [last - 7, last], scale, speck: [speck, speck] }]),
      ...more,
    }),
    scripts: { ...scripts, ...(then && { [last]: then }) },
  });
}

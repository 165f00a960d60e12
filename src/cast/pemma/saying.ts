/**
 * Pemma says one sentence: she turns her head, a bubble grows out beside her, and while her voice is heard her lips move.
 *
 *     export const pemmaThanksMom = saying('Babystnd34normalR_look_mom2_thanx', standingSlowly, {
 *       frames: 45, sentence: 5, lips: [11, 36], voice: [16, 37], glance: lookingRight, then: done('pemma6SaidThanx'),
 *     });
 */
import { speaks, type Script } from '../../game/scripts.ts';
import { pemmaSpeech } from '../../speech/pemma.ts';
import { sentenceBubbles } from '../../speech/spoken.ts';
import { symbol, type ClipSymbol } from '../../stage/index.ts';
import type { Layers } from '../layers.ts';
import { lookingAhead, type Gaze } from './eyes.ts';
import { speechNods, talkingMouth } from './mouths.ts';
import { withNods } from '../speaking.ts';
import type { ByFrame } from '../spots.ts';
import type { Figure, Pemma, Pose } from './puppet.ts';

interface Saying {
  readonly frames: number;
  readonly sentence: number;
  /** The speech box, if it isn't her usual one. */
  readonly speech?: ClipSymbol;
  readonly scale?: number;
  /** Where the bubble's tail ends, beside her mouth. */
  readonly from?: { readonly x: number; readonly y: number; readonly mirrored?: true };
  /** When the bubble grows, and when it shrinks. */
  readonly grows?: readonly [from: number, to: number];
  readonly shrinks?: readonly [from: number, to: number];
  /**
   * The frames in which her lips move, and in which her voice is heard. Some sentences have a sound of their own: see `scripts`.
   */
  readonly lips: readonly [from: number, to: number];
  readonly voice?: readonly [from: number, to: number];
  /** Where she looks before and after, and where while she speaks; or everything that her eyes do. */
  readonly ahead?: Gaze;
  readonly glance?: Gaze;
  readonly eyes?: ByFrame<Gaze>;
  /** Her pose throughout, and what changes in it while the bubble is up; or all of her poses. */
  readonly pose?: Pose;
  readonly gesture?: Pose;
  readonly poses?: Readonly<Record<number, Pose>>;
  readonly order?: (pemma: Pemma) => Layers<never>;
  readonly scripts?: Readonly<Record<number, Script>>;
  /** On the last frame. */
  readonly then?: Script;
}

export const onHerLeft = { x: -98, y: -44 } as const;
export const onHerRight = { x: 106, y: -54, mirrored: true } as const;

export function saying<Dress extends string>(
  name: string,
  figure: Figure<Dress>,
  {
    frames,
    sentence,
    speech = pemmaSpeech,
    scale = 1,
    from = onHerLeft,
    grows = [0, 7],
    shrinks = [frames - 8, frames - 1],
    lips: [opens, closes],
    voice,
    ahead = lookingAhead,
    glance = ahead,
    pose = {},
    gesture = { head: 4 },
    poses = { 0: pose, [grows[1]]: { ...pose, ...gesture }, [shrinks[0]]: { ...pose, ...gesture }, [frames - 1]: pose },
    eyes = {
      0: ahead.inStepOnce(1),
      [grows[1]]: glance.inStep(19),
      [shrinks[0]]: glance.inStep(1),
      [frames - 1]: ahead,
    },
    scripts,
    then,
    order,
  }: Saying,
): ClipSymbol<never> {
  return symbol(name, {
    frames,
    layers: figure(
      {
        eyes,
        mouth: { 0: talkingMouth.atFrame(0), [opens]: talkingMouth.inStep(), [closes + 1]: talkingMouth.atFrame(19) },
        poses: withNods(poses, [opens, closes], speechNods),
        over: sentenceBubbles(speech, from, [{ sentence, grows, shrinks, scale, speck: [scale / 4, scale / 4] }]),
      },
      order,
    ),
    scripts: { ...(voice && speaks(...voice)), ...scripts, ...(then && { [frames - 1]: then }) },
  });
}

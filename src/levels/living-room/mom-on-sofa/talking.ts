/** What Mom says on the sofa. */
import { seatedEyesAhead, seatedEyesAside } from '../../../cast/mom/eyes.ts';
import { momBodyOnSofa } from '../../../cast/mom/parts.ts';
import { line } from '../../../cast/mom/saying.ts';
import { seated, type SeatedPose } from '../../../cast/mom/seated.ts';
import type { Script } from '../../../game/scripts.ts';
import { momSpeechLater } from '../../../speech/mom.ts';
import { sequence, symbol, type Part } from '../../../stage/index.ts';
import { done } from '../reports.ts';
import { holdingPhoto, photo } from './waiting.ts';

/**
 * Apart from held and then, these fields go on to line() as they are; saying() adds the eyes, the
 * voice and the script.
 */
interface Saying {
  readonly frames: number;
  readonly sentence: number;
  readonly lips: readonly [from: number, to: number];
  /**
   * Keyed by frame. The last key in both clips below is frames - 1, such as 57 of 58, which is
   * also the frame on which then runs.
   */
  readonly poses: Readonly<Record<number, SeatedPose>>;
  /**
   * With something in her hand, line() gets a scale of 0.58 instead of 0.53.
   */
  readonly held?: Part;
  readonly then: Script;
}

/** She glances at Pemma, who sits beside her. */
export const saying = (name: string, { held, then, ...spokenLine }: Saying) =>
  symbol(name, {
    frames: spokenLine.frames,
    layers: seated({
      body: momBodyOnSofa,
      eyes: sequence({
        0: seatedEyesAhead.inStepOnce(2),
        7: seatedEyesAside.inStep(19),
        [spokenLine.frames - 1]: seatedEyesAhead.inStepOnce(2),
      }),
      held,
      ...line({ ...spokenLine, speech: momSpeechLater, scale: held ? 0.58 : 0.53, from: { x: 62, y: -68, mirrored: true } }),
    }),
    scripts: { [spokenLine.frames - 1]: then },
  });

const speaking: SeatedPose = { ...holdingPhoto, head: 3 };
/**
 * Built on speaking, so the far hand keeps its hold on the photo while the near one moves.
 */
const toHerHeart: SeatedPose = { ...speaking, near: { wrist: [6, -14], hand: 'resting' } };
const offering: SeatedPose = { ...speaking, near: { wrist: [78, 14], hand: 'offering', elbowUp: true } };

/**
 * The same pose at 7 and 50 holds the gesture while the lips move, from 12 to 44. Both ends are
 * holdingPhoto, which joins the clip to the waiting ones.
 */
export const momSaysItIsPemma = saying('Mom_sitinglip2', {
  frames: 58,
  sentence: 1,
  lips: [12, 44],
  poses: { 0: holdingPhoto, 7: toHerHeart, 50: toHerHeart, 57: holdingPhoto },
  held: photo(),
  then: done('itsYou'),
});
/**
 * Her hand sets out at 46, in mid-sentence, and stays held out from 54 to 94, a little longer than
 * the lips move.
 */
export const momWantsAlbum = saying('Mom_sitingalbum', {
  frames: 102,
  sentence: 2,
  lips: [12, 87],
  poses: { 0: holdingPhoto, 7: speaking, 46: speaking, 54: offering, 94: offering, 101: holdingPhoto },
  held: photo(),
  then: done('giveItToMe'),
});

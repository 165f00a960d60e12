/**
 * Pemma's eyes. Each is a clip of its own that blinks while it plays; a pair of them is a gaze. All have the same shape and blink
 * at the same time: half shut from frame 4, shut from 7, open again from 10. They differ in where the iris is, whether it
 * wanders, and in the brow.
 *
 * The second eye is shown mirrored, and so is the place of its iris. The iris itself is mirrored back, so that the light in it is
 * on the same side in both eyes.
 */
import { alias } from '../../art/words.ts';
import { group, sequence, show, symbol, within, type ClipSymbol, type Part, type Place } from '../../stage/index.ts';
import type { ByFrame } from '../spots.ts';
import { pemmaEyebrow, pemmaEyeClosed, pemmaEyeHalfClosed, pemmaEyeOpen, pemmaIris, pemmaIrisAside, pemmaTear } from './parts.ts';

/**
 * A pair of eyes. By default they blink by themselves; like any clip, they can also be held on a frame or follow the frames of
 * the clip around them.
 */
export class Gaze {
  constructor(
    readonly first: ClipSymbol,
    readonly second: ClipSymbol,
    readonly toPart: (eye: ClipSymbol) => Part = show,
  ) {}

  atFrame(frame: number): Gaze {
    return new Gaze(this.first, this.second, (eye) => eye.atFrame(frame));
  }

  inStep(start = 0): Gaze {
    return new Gaze(this.first, this.second, (eye) => eye.inStep(start));
  }

  inStepOnce(start = 0): Gaze {
    return new Gaze(this.first, this.second, (eye) => eye.inStepOnce(start));
  }
}

type Shift = readonly [frame: number, x: number, y: number];

interface Eye {
  readonly iris: readonly [x: number, y: number];
  /** The iris as the picture has it, or mirrored. */
  readonly mirrored?: true;
  /** How far the iris is from its place, from each frame on. */
  readonly wanders?: readonly Shift[];
  readonly tear?: Place;
}

interface Look {
  readonly frames?: number;
  readonly brow?: keyof typeof brows;
  readonly iris?: ClipSymbol;
  /** They look ahead, but turn to what calls her: see `Part.followingGaze`. */
  readonly free?: true;
}

const open = 'M-16.5 5C-16 -8 -7 -16 5 -16C17 -16 25.5 -7 25.5 4.5C25.5 15.5 17 22.5 5 22.5C-7 22.5 -16.5 16 -16.5 5Z';
const halfShut = 'M-16 8C-9 1.5 -3 -1 5 -1C13 -1 20 1.5 25.3 7C25 16.5 16.5 22.5 5 22.5C-6.5 22.5 -15.5 17.5 -16 8Z';

const brows = {
  /** Sinks with the lid. */
  calm: () =>
    pemmaEyebrow
      .at({ x: 3.1, y: -38.6, reg: [12.6, 4] })
      .cut(4, { x: 2.9, y: -37.4 })
      .cut(7, { x: 2.5, y: -35 })
      .cut(10, { x: 3.1, y: -38.6 }),
  lively: () =>
    pemmaEyebrow
      .at({ x: 3.1, y: -38.6, reg: [12.6, 4] })
      .cut(4, { x: 2.9, y: -37.4 })
      .cut(7, { x: 3.1, y: -38.6 }),
  /** Upside down. */
  worried: () =>
    pemmaEyebrow
      .at({ x: 3.4, y: -37.7, scale: [1.032, 1.026], skew: [-178.3, -4.6], reg: [12.5, 4.3] })
      .cut(4, { x: 3, y: -36.6 })
      .cut(7, { x: 3.4, y: -37.7 }),
};

function eye(
  symbolName: string,
  { frames = 40, brow = 'calm', iris: irisLook = pemmaIris, free }: Look,
  { iris: [x, y], mirrored, wanders = [], tear }: Eye,
): ClipSymbol {
  const iris = irisLook.at({ x, y, mirrored }).onFrames(0, 6).onFrames(10);
  if (free) iris.followingGaze(9, 10, 4);
  for (const [frame, right, down] of wanders) iris.cut(frame, { x: x + right, y: y + down });
  const ball = sequence({ 0: show(pemmaEyeOpen), 4: show(pemmaEyeHalfClosed), 7: show(pemmaEyeClosed), 10: show(pemmaEyeOpen) });
  return symbol(symbolName, {
    frames,
    layers: [
      tear ? pemmaTear.at({ reg: [14.5, 7.5], ...tear }) : [],
      brows[brow](),
      within({ 0: open, 4: halfShut, 7: null, 10: open }, [iris]),
      ball.at({ x: 0.5, y: -1.4 }).cut(4, { x: 1.1, y: -1.5 }).cut(7, { x: 2.7, y: -1.3 }).cut(10, { x: 0.5, y: -1.4 }),
    ],
  });
}

/** Makes a gaze: the names of the two eyes, what is special about each, and what they have in common. */
export const gaze = (names: readonly [first: string, second: string], first: Eye, second: Eye, look: Look = {}): Gaze =>
  new Gaze(eye(names[0], look, first), eye(names[1], look, { ...second, mirrored: true }));

// Right and left as her face is drawn; many scenes show her mirrored
export const lookingAhead = gaze(['Eyebkink001', 'Eyeblink002'], { iris: [3.5, 6.9] }, { iris: [6.5, 8.1] }, { free: true });
export const lookingRight = gaze(['Eyebkink001mom', 'Eyeblink002mom'], { iris: [13.1, 4.1] }, { iris: [-4.8, 5.2] });
export const lookingUpRight = gaze(['Eyebkink001think', 'Eyeblink002think'], { iris: [11.6, -3.2] }, { iris: [-4.6, -2.1] });
export const lookingUp = gaze(['Eyebkink001top', 'Eyeblink002top'], { iris: [-0.6, -4.6] }, { iris: [8.7, -3.1] });
export const lookingUpLeft = gaze(['Eyebkink001momL', 'Eyeblink002momL'], { iris: [-3.8, 0.8] }, { iris: [12.7, 2.1] });
export const lookingHighLeft = gaze(
  ['Eyebkink001thinkcopy', 'Eyeblink002thinkcopy'],
  { iris: [-4.4, -4.5] },
  { iris: [15.4, -1] },
);
export const lookingAside = gaze(
  ['Eyebkink001side1', 'Eyeblink002side1'],
  { iris: [-4.6, 5.4] },
  { iris: [13.4, 6.6] },
  { iris: pemmaIrisAside },
);
export const lookingLeft = gaze(['Eyebkink001bottumcopy', 'Eyeblink002bottumcopy'], { iris: [-1.4, 7.1] }, { iris: [9.2, 9.4] });
export const lookingDown = gaze(['Eyebkink001bottum', 'Eyeblink002bottum'], { iris: [4.3, 10.7] }, { iris: [4.7, 9.1] });

// Restless and sad: the iris sinks with the lid
const sinks: readonly Shift[] = [
  [4, 0, 1.3],
  [7, 0, 0],
];
type Step = readonly [x: number, y: number];
/** Between two blinks it glances to the left and to the right, three steps each: there, as far as it goes, back. */
const glances = (left: readonly [Step, Step, Step], right: readonly [Step, Step, Step]): readonly Shift[] => [
  ...sinks,
  ...[16, 19, 29].map((frame, i): Shift => [frame, ...left[i]!]),
  [32, 0, 0],
  ...[42, 46, 57].map((frame, i): Shift => [frame, ...right[i]!]),
  [60, 0, 0],
];

export const watching = gaze(
  ['Eyebkinkwatch', 'Eyeblinkwacth1'],
  { iris: [3.7, 7], wanders: glances([[-3.9, -0.3], [-6.8, -0.8], [-4.1, -0.5]], [[4.5, 0.1], [8.4, 0.6], [4.1, 0.4]]) },
  { iris: [6.6, 8], wanders: glances([[3, -0.1], [7.3, -0.4], [2.7, -0.3]], [[-3.6, -0.1], [-9.5, -0.1], [-3.6, 0]]) },
  { frames: 75, brow: 'lively' },
); // prettier-ignore
export const worrying = gaze(
  ['Eyebkinkwatchtense', 'Eyeblinkwacthtense1'],
  { iris: [3.7, 7], wanders: glances([[-3.3, -0.3], [-5.6, -0.7], [-4.1, -0.5]], [[2.7, 0], [6.6, 0.4], [2.9, 0.3]]) },
  { iris: [6.5, 8.1], wanders: glances([[1.7, -0.4], [4.9, -0.4], [1.7, 0]], [[-2.8, -0.4], [-8.1, -0.4], [-2.8, -0.4]]) },
  { frames: 75, brow: 'worried' },
); // prettier-ignore
export const sobbing = gaze(
  ['Eyebkinksobbing', 'Eyeblinksobbing1'],
  { iris: [3.7, 7], wanders: sinks, tear: { x: 2.5, y: 22.3 } },
  { iris: [6.5, 8.1], wanders: sinks, tear: { x: 6, y: 23.4, scale: [1, 1.025], skew: [-12.7, 0] } },
  { brow: 'worried' },
);
/** The same without a tear. */
export const worryingCalmly = gaze(
  ['Eyebkinktense1', 'Eyeblinktense1'],
  { iris: [3.7, 7], wanders: sinks },
  { iris: [6.5, 8.1], wanders: sinks },
  { brow: 'worried' },
);

// The same eyes under other names
export const lookingRight2 = new Gaze(lookingRight.first, alias('Eyeblink002mom_1', lookingRight.second));
export const lookingAhead2 = new Gaze(lookingAhead.first, alias('Eyeblink002copy3', lookingAhead.second));

/** Shut with joy: the lids are drawn up from below. */
const joyful = group({
  layers: [pemmaEyebrow.at({ x: 3.1, y: -41, reg: [12.6, 4] }), pemmaEyeClosed.at({ x: 2.7, y: 1, skew: [180, 0] })],
});
export const laughingEyes = new Gaze(joyful, joyful);

/** Her eyes go there, with a blink on the way, and come back. */
export const glancing = (there: Gaze, from: number, to: number): ByFrame<Gaze> => ({
  0: lookingAhead,
  [from]: there.inStepOnce(5),
  [to]: lookingAhead.atFrame(0),
});

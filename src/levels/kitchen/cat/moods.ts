/** The cat waiting, in five moods. Each swings out into one pose and back, over and over. */
import { symbol, type ClipSymbol } from '../../../stage/index.ts';
import { eyesAhead, eyesAngry, eyesDreaming, eyesWatching } from './eyes.ts';
import { cat, type Pose } from './figure.ts';
import type { Mouth } from './mouth.ts';

/**
 * Turns a short description of a mood into a looping clip. `mood` hands the eyes, the mouth and
 * three key poses to `cat`: rest on the first frame, the given pose halfway, rest again on the
 * last. Because both ends are at rest, the clip can start over without a jerk. `frames` therefore
 * sets the tempo as well as the length, and needs to be at least 3 for the three keys to be
 * different frames.
 */
interface Mood {
  readonly frames: number;
  readonly eyes: ClipSymbol;
  readonly mouth?: Mouth;
  readonly pose: Pose;
}

/**
 * With 30 frames the pose falls on frame floor(29 / 2) = 14 and rest on 29; with 13 frames they
 * fall on 6 and 12, so the swing is more than twice as fast.
 */
const mood = (name: string, { frames, eyes, mouth, pose }: Mood): ClipSymbol =>
  symbol(name, {
    frames,
    layers: cat({ eyes, mouth, poses: { 0: {}, [Math.floor((frames - 1) / 2)]: pose, [frames - 1]: {} } }),
  });

const swaying: Pose = { head: { turn: 2.5 }, tail: { turn: 9 } };

export const catStanding = mood('standnormal4', { frames: 30, eyes: eyesAhead, pose: swaying });
export const catDreaming = mood('standlookribbin', { frames: 25, eyes: eyesDreaming, pose: swaying });

/**
 * Body and legs stretch by the same 1.04, so the cat grows taller as a whole.
 */
export const catWatching = mood('standwatch4', {
  frames: 30,
  eyes: eyesWatching,
  mouth: 'watching',
  pose: {
    body: { by: [0, -1.5], scale: [1, 1.04] },
    head: { turn: 1.5 },
    tail: { turn: 9 },
    nearFront: 1.04,
    nearBack: 1.04,
    farFront: 1.04,
    farBack: 1.04,
  },
});

// These two are never shown in play

const bounce: Pose = {
  body: { by: [0, -1.8] },
  tail: { turn: 12 },
  nearBack: 1.05,
  nearFront: 1.04,
  farBack: 1.02,
  farFront: 1.04,
};

/**
 * `bounce` has no head, mouth or collar, so what follows the spread adds to it and replaces
 * nothing.
 */
export const catLaughing = mood('standlaugh4', {
  frames: 13,
  eyes: eyesAhead,
  mouth: 'laughing',
  pose: { ...bounce, head: { by: [0, -1], turn: 4 }, mouth: [1.03, 0.91], collar: { by: [0.8, -0.8], turn: 4 } },
});

export const catAngry = mood('standangry4', {
  frames: 13,
  eyes: eyesAngry,
  mouth: 'angry',
  pose: {
    ...bounce,
    head: { by: [-2, 0], turn: -2, scale: [1.03, 1.03] },
    eyes: [1.01, 1.01],
    mouth: [1.08, 1.25],
    collar: { by: [-1, 0], turn: -5 },
  },
});

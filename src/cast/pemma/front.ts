/** Pemma's face seen from the front: on the welcome screen and on the swing. */
import type { PictureName } from '../../art/catalogue.ts';
import { pair, picture } from '../../art/words.ts';
import { frames, group, sequence, symbol, within, type ClipSymbol, type Place } from '../../stage/index.ts';

/** 0 open, 1 half closed, 2 closed, 3 none. */
const eyelids = (name: string, look: 'front' | 'worried', open: Place, halfClosed: Place): ClipSymbol =>
  symbol(name, {
    frames: 4,
    layers: frames({
      0: picture(`pemma/face/pemma-${look}-eyelid-open`).at({ x: -26.1, scale: [0.341, 0.335], skew: [0, -0.5], ...open }),
      1: picture(`pemma/face/pemma-${look}-eyelid-half-closed`).at({ x: -25.1, ...halfClosed }),
      2: picture(`pemma/face/pemma-${look}-eyelid-closed`).at({ x: -21.6, y: -14.5, scale: [0.342, 0.344] }),
    }),
  });

/** The same on both sides of her nose. */
const both = (look: PictureName, left: Place, right: number): ClipSymbol =>
  group({ layers: [picture(look).at(left), picture(look).at({ ...left, x: right, mirrored: true })] });

/** What her eyes are made of: lids, brows, irises, whites, and the openings in which the irises show. */
const calm = {
  lids: eyelids('Eyelidfggfg', 'front', { y: -21.2 }, { y: -14.3, scale: [0.345, 0.341] }),
  brows: both('pemma/face/pemma-front-eyebrow', { x: -38.1, y: -24.6, scale: 0.344 }, 31.6),
  irises: both('pemma/face/pemma-front-iris', { x: -37.4, y: -0.2, scale: 0.339 }, 30.9),
  whites: both('pemma/face/pemma-front-eye-white', { x: -47.6, y: -13.6, scale: 0.342 }, 41.1),
  openings:
    'M-44.2 10C-43.8 1.4 -37.7 -3.7 -29.8 -3.7C-21.9 -3.7 -15.7 1.4 -15.4 9.7C-15.4 17.2 -21.5 21.9 -29.8 21.9C-38.1 21.9 -44.2 17.2 -44.2 10Z' +
    'M37.7 10C37.3 1.4 31.2 -3.7 23.3 -3.7C15.4 -3.7 9.2 1.4 8.9 9.7C8.9 17.2 15 21.9 23.3 21.9C31.6 21.9 37.7 17.2 37.7 10Z',
};
const worried: typeof calm = {
  lids: eyelids('Eyelidss', 'worried', { y: -18.2 }, { y: -12.5, scale: [0.345, 0.39] }),
  brows: pair(
    'Symbol2dsd',
    'pemma/face/pemma-worried-eyebrow',
    { x: -41.5, y: -25.4, scale: 0.086 },
    { x: 35, y: -25.4, scale: 0.09, mirrored: true },
  ),
  irises: both('pemma/face/pemma-worried-iris', { x: -37.4, y: -0.2, scale: 0.339 }, 30.9),
  whites: both('pemma/face/pemma-worried-eye-white', { x: -47.6, y: -13.6, scale: 0.342 }, 41.1),
  openings:
    'M-44.2 10.4C-43.5 5.7 -39.1 -0.1 -31.9 -2.6C-23.3 -4.4 -16.1 1 -15.4 9.7C-15.4 17.2 -21.5 21.9 -29.8 21.9C-38.1 21.9 -44.2 17.2 -44.2 10.4Z' +
    'M37.7 10.4C37 5.7 32.6 -0.1 25.4 -2.6C16.8 -4.4 9.6 1 8.9 9.7C8.9 17.2 15 21.9 23.3 21.9C31.6 21.9 37.7 17.2 37.7 10.4Z',
};
const tears = pair(
  'Symbol10554',
  'pemma/face/pemma-front-tear',
  { x: -42.3, y: 15.7, scale: 0.057 },
  { x: 35.8, y: 15.7, scale: 0.06, mirrored: true },
);

interface Gaze {
  readonly frames?: number;
  /** The last frame that shows something, for eyes that never play alone. */
  readonly until?: number;
  readonly parts?: typeof calm;
  /** How far the brows sink as the lids are half closed, and closed. */
  readonly frowns?: readonly [half: number, whole: number];
  /** How far the irises stand from their place, from each frame on. */
  readonly looks?: Readonly<Record<number, readonly [x: number, y: number]>>;
  readonly inTears?: true;
}

/** Both eyes, in one blink: half closed from frame 4, closed from 7, open again at 10. */
function frontEyes(
  name: string,
  { frames = 40, until = frames, parts = calm, frowns: [half, whole] = [0, 0], looks = {}, inTears }: Gaze,
): ClipSymbol {
  const { lids, brows, irises, whites, openings } = parts;
  const blinking = () => sequence({ 0: lids.atFrame(0), 4: lids.atFrame(1), 7: lids.atFrame(2), 10: lids.atFrame(0) });
  const looking = irises.at({});
  for (const [frame, [x, y]] of Object.entries(looks)) looking.cut(Number(frame), { x, y });
  return symbol(name, {
    frames,
    layers: [
      inTears ? tears.at({}) : [],
      brows.at({}).cut(4, { y: half }).cut(7, { y: whole }).cut(10, { y: 0 }),
      blinking().at({ x: -30.6, y: 4.5, scale: 0.678, skew: [0.8, 0.2] }),
      blinking().at({ x: 24, y: 4.5, scale: 0.678, skew: [-0.8, 179.8] }),
      within(openings, [looking]),
      whites.at({}),
    ]
      .flat()
      .map((part) => part.onFrames(0, until)),
  });
}

// On the welcome screen, where they never play by themselves
export const frontEyesAhead = frontEyes('Eyefrontblinkf', { until: 10 });
export const frontEyesDown = frontEyes('Eyefrontblinkfd', { until: 10, looks: { 0: [-2.1, 1.5] } });

// On the swing
export const frontEyesCalm = frontEyes('Eyefrontblinknormal01', { frowns: [1.7, 4.1] });
export const frontEyesWorried = frontEyes('Eyefrontblinktwatch04', {
  frames: 73,
  parts: worried,
  frowns: [0.7, 1.2],
  looks: {
    16: [-1.7, 0],
    19: [-3.6, 0],
    29: [-1.7, 0],
    32: [0, 0],
    42: [1.7, 0],
    46: [3.8, 0],
    57: [1.7, 0],
    60: [0, 0],
  },
});
export const frontEyesSobbing = frontEyes('Eyefrontblinksob01', {
  frames: 25,
  until: 8,
  parts: worried,
  frowns: [0.7, 1.2],
  inTears: true,
});

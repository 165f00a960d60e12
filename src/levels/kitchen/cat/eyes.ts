/**
 * The cat's eyes: one looping clip for each gaze. It blinks on its own, whatever the clip around it does. The cat is seen from
 * three quarters: its near eye is on the right of the picture, its far eye a little smaller on the left.
 */
import type { PictureName } from '../../../art/catalogue.ts';
import { pair } from '../../../art/words.ts';
import { sequence, symbol, type ClipSymbol, type Part, type Place } from '../../../stage/index.ts';
import { catAngryEyebrow, catPupil } from '../cutouts.ts';

const near: Place = { x: 14.3, y: 4.2, scale: 0.6, reg: [30, 35] };
const far: Place = { x: -21.3, y: 10.6, scale: [0.516, 0.57], reg: [30, 35] };

const mirroredPair = (name: string, look: PictureName): ClipSymbol => pair(name, look, near, { ...far, mirrored: true });

const brows = pair(
  'Symbol11',
  'animals/cat/cat-eyebrow',
  { x: 16, y: -17, scale: 0.72, turn: 4, reg: [13.9, 6.9] },
  { x: -23, y: -10, scale: [0.61, 0.72], turn: -16, reg: [13.9, 6.9] },
);
const lashesOpen = mirroredPair('Symbol12', 'animals/cat/cat-eyelashes-open');
const lashesHalfClosed = mirroredPair('Symbol14', 'animals/cat/cat-eyelashes-half-closed');
const lashesClosed = mirroredPair('Symbol15', 'animals/cat/cat-eyelashes-closed');
const lidsOpen = mirroredPair('Symbol16', 'animals/cat/cat-eyelid-open');
const lidsHalfClosed = pair('Symbol17', 'animals/cat/cat-eyelid-half-closed', near, far);
const lidsClosed = mirroredPair('Symbol18', 'animals/cat/cat-eyelid-closed');
const greenEyes = mirroredPair('Symbol20', 'animals/cat/cat-green-eye');
const lowerLines = mirroredPair('Symbol21', 'animals/cat/cat-eye-lower-line');

/** When the lids are half closed, closed, half closed again and open, and how far the brows are then pulled to the right and down. */
interface Blink {
  readonly at: readonly [half: number, closed: number, half: number, open: number];
  readonly brows: readonly [Pull, Pull, Pull];
}
type Pull = readonly [x: number, y: number];

interface Gaze {
  readonly frames: number;
  readonly blinks: readonly Blink[];
  readonly lowered?: boolean;
  readonly angry?: boolean;
}

function catEyes(name: string, { frames, blinks, lowered, angry }: Gaze): ClipSymbol {
  const pulled = (brow: Part, { x = 0, y = 0, ...place }: Place): Part => {
    brow.at({ x, y, ...place });
    for (const { at, brows } of blinks)
      at.forEach((frame, i) => brow.cut(frame, { x: x + (brows[i]?.[0] ?? 0), y: y + (brows[i]?.[1] ?? 0) }));
    return brow;
  };
  /** A closing lid takes the pupil down with it. */
  const pupil = (place: Place & { y: number }): Part => {
    const part = catPupil.at(place);
    for (const { at } of blinks) part.cut(at[0], { y: place.y + (lowered ? 1 : 1.6) }).cut(at[3], { y: place.y });
    return part;
  };
  const lids = (open: ClipSymbol, half: ClipSymbol, closed: ClipSymbol): Part =>
    sequence(
      Object.fromEntries([
        [0, open.at({})],
        ...blinks.flatMap(({ at }) => [half, closed, half, open].map((look, i) => [at[i], look.at({})])),
      ]),
    );
  return symbol(name, {
    frames,
    layers: [
      angry
        ? [
            pulled(catAngryEyebrow.at({}), { x: 13, y: -11.5, mirrored: true, turn: 2 }),
            pulled(catAngryEyebrow.at({}), { x: -21, y: -4.5, scale: [0.85, 1], turn: 4 }),
          ]
        : pulled(brows.at({}), {}),
      lids(lashesOpen, lashesHalfClosed, lashesClosed),
      lids(lidsOpen, lidsHalfClosed, lidsClosed),
      pupil(lowered ? { x: 16.3, y: 11.4, scale: 1.091 } : { x: 14.8, y: 1.4, scale: 1.091 }),
      pupil(lowered ? { x: -18.4, y: 16.1, turn: -1.5 } : { x: -21.9, y: 8.3, turn: -1.5 }),
      lowerLines.at({}),
      greenEyes.at({}),
    ],
  });
}

const pulls: Blink['brows'] = [[0.5, 1.2], [0.9, 3.2], [0.4, 1]]; // prettier-ignore

export const eyesAhead = catEyes('cateye', { frames: 43, blinks: [{ at: [4, 7, 11, 13], brows: pulls }] });
export const eyesWatching = catEyes('cateyewatch', {
  frames: 85,
  blinks: [
    { at: [4, 7, 11, 14], brows: [[0.7, 0.9], [1, 2.9], [0.4, 1]] }, // prettier-ignore
    { at: [47, 50, 53, 57], brows: pulls },
  ],
});
export const eyesDreaming = catEyes('cateyedream', {
  frames: 49,
  lowered: true,
  blinks: [{ at: [10, 13, 17, 19], brows: pulls }],
});
export const eyesAngry = catEyes('cateyeangry', {
  frames: 45,
  angry: true,
  blinks: [{ at: [4, 7, 11, 13], brows: [[0.1, 0.7], [0.2, 1.8], [0, 0.3]] }], // prettier-ignore
});

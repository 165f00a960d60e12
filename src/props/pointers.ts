/** The hands that point: the player's own, and the one that shows where to tap. No press ever lands on them. */
import { picture } from '../art/words.ts';
import { all, stop, untouchable } from '../game/scripts.ts';
import { placeWithin, relativeTo, symbol, type ClipSymbol, type Place } from '../stage/index.ts';
import { tappingFinger, tappingHand, tapRingGold, tapRingPink } from './cutouts.ts';

/** Follows the mouse in place of the page's cursor. */
export const bigHand = symbol('Symbol17_1', {
  layers: [picture('effects/pointing-hand').at({ scale: 0.386, reg: [200, 200] })],
  scripts: { 0: untouchable },
});

/** Where the fingertip comes down and the rings spread. */
const tap = { x: 16.2, y: -8.3 };
/** Where hand and finger are at the moment of the tap. */
const atTap = { x: 5.1, y: -1.4, scale: 0.72 };

/** Taps twice a second, each time with two rings, one after the other. */
const tappingPointer = symbol('handCursor123', {
  frames: 20,
  layers: [
    turning(tappingHand, [-30, 2], 4.5),
    turning(tappingFinger, [-6, -6.5], 20.3),
    tapRingGold
      .at({ ...tap, scale: 0.369 })
      .stayUntil(9)
      .to(16, { scale: 0.66, alpha: 0 })
      .onFrames(9, 15),
    tapRingPink
      .at({ ...tap, scale: 0.576 })
      .stayUntil(7)
      .to(14, { scale: 1.04, alpha: 0 })
      .onFrames(7),
  ],
  scripts: { 0: untouchable },
});

/** Raised by some degrees about a joint, and lowered for the tap. */
function turning(part: typeof tappingHand, [x, y]: readonly [number, number], raised: number) {
  const { scale } = atTap;
  const at = { x: atTap.x + x * scale, y: atTap.y + y * scale, scale, reg: [x, y] } as const;
  return part
    .at({ ...at, turn: -raised })
    .stayUntil(1)
    .to(7, { turn: 0 })
    .to(13, { turn: -raised });
}

/** What the hand points at (null: a frame without a label), where on the stage its fingertip comes down, and the hand's turn. */
type Target<Label extends string> = readonly [
  labels: readonly (Label | null)[],
  x: number,
  y: number,
  turn: number,
  mirrored?: 'mirrored',
];

/**
 * The hand that shows what to touch next, with one frame per label, in the given order. The rules send it to a label, and read
 * the label to know what it points at. `stand` is its place in the scene.
 */
export function pointingHand<const Label extends string>(
  name: string,
  stand: Place,
  targets: readonly Target<Label>[],
): ClipSymbol<never, Label> {
  const labels = targets.flatMap(([names]) => names);
  // One part for all frames, so that it keeps tapping when it is sent elsewhere
  const pointer = tappingPointer.at({});
  let frame = 0;
  for (const [names, x, y, turn, mirrored] of targets) {
    const turned: Place = { scale: 0.945, skew: [turn, mirrored ? turn + 180 : turn] };
    const finger = placeWithin(turned, tap);
    pointer.cut(frame, relativeTo(stand, { ...turned, x: x - finger.x!, y: y - finger.y! }));
    frame += names.length;
  }
  return symbol<never, Label>(name, {
    frames: labels.length,
    labels: Object.fromEntries(labels.flatMap((label, at) => (label === null ? [] : [[label, at]]))) as Record<Label, number>,
    layers: [pointer],
    scripts: { 0: all(stop, untouchable) },
  });
}

/** Shapes that nobody is meant to see, and symbols that hold a place and show nothing. */
import { box, filled, show, symbol, type Part } from '../stage/index.ts';

/** Too faint for the eye, but there for the finger: it makes a small thing easier to touch. */
export const touchArea = (x: number, y: number, width: number, height: number): Part =>
  show(filled(box(x, y, width, height), 'rgba(255, 255, 255, 0.008)'));

/** Where something can be put down or picked up. Each level lays its own over its places. */
const zone = symbol('hitArea', { layers: [touchArea(-58, -43, 116.1, 86.1)] });

/** A zone by its edges on the stage. */
export const zoneOver = <N extends string>(name: N, left: number, right: number, top: number, bottom: number): Part<N> => {
  const scale = [(right - left) / 116.1, (bottom - top) / 86.1] as const;
  return zone.named(name).at({ x: left + 58 * scale[0], y: top + 43 * scale[1], scale });
};

/** What a finger may carry waits to the right of the stage until it is picked up. */
export const offStage = <N extends string>(parts: readonly Part<N>[]) =>
  parts.map((part, i) => part.at({ x: 900 + 110 * (i % 5), y: 100 + 110 * Math.floor(i / 5) }));

export const emptyMixer = symbol('mixer', {});
export const emptyHand = symbol('bighandcursorcopy', { frames: 0 });

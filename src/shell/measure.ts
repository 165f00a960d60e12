import { properties } from '../properties.ts';

/** `fit` keeps the stage's proportions, `stretch` fills the whole window. */
export type Mode = 'fit' | 'stretch';
type Size = [across: number, down: number];

const stage: Size = [properties.width, properties.height];

/** The canvas for a window: its size on the page, its size in device pixels, and the game's scale on it. */
export function measure(
  mode: Mode,
  width: number,
  height: number,
  pixelRatio: number,
): Record<'display' | 'surface' | 'scale', Size> {
  const display: Size =
    mode === 'stretch'
      ? [width, height]
      : [Math.min(width, (height * stage[0]) / stage[1]), Math.min(height, (width * stage[1]) / stage[0])];
  return {
    display,
    surface: [Math.floor(display[0] * pixelRatio), Math.floor(display[1] * pixelRatio)],
    scale: [(display[0] * pixelRatio) / stage[0], (display[1] * pixelRatio) / stage[1]],
  };
}

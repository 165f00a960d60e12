/** The library's properties, above all the stage size and the frame rate for which all clips are made. */
import { ticksPerSecond } from './stage/time.ts';

export const properties = {
  width: 800,
  height: 480,
  fps: ticksPerSecond,
  // Not used by the game: the page's own background shows through, and the asset manifest lists all files
  color: '#FFFFFF',
  opacity: 1,
  manifest: [],
  preloads: [],
} as const;

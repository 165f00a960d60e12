/** The library's properties: the size and pace for which every clip is drawn, and what else the library tells of itself. */
import { ticksPerSecond } from './stage/time.ts';

export const properties = {
  width: 800,
  height: 480,
  fps: ticksPerSecond,
  // Only told, not used: the page's own background shows through, and the asset manifest lists all files
  color: '#FFFFFF',
  opacity: 1,
  manifest: [],
  preloads: [],
} as const;

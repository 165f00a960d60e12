/** What the garden remembers of one play. */
import { memory } from '../../game/memory.ts';

export const gardenMemory = memory(() => ({
  /** Pemma's ball has knocked over the smoothie: Mom need not rake any longer. */
  juiceSpread: false,
  /** The washed toys that Pemma still has to hang up. */
  softArray: ['soft11_h', 'soft21_h', 'soft41_h'] as ('soft11_h' | 'soft21_h' | 'soft41_h')[],
}));

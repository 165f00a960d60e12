/** What the garden remembers of one play. */
import { memory } from '../../game/memory.ts';

export const yard = memory(() => ({
  /** Pemma's ball has knocked over the smoothie: Mom need not rake any longer. */
  juiceSpread: false,
}));

/** What the living room remembers while Pemma tidies her toys away. */
import { memory } from '../../game/memory.ts';

export type Toy = 'soft11' | 'soft21' | 'soft31';

export const tidying = memory(() => ({
  /** The toys that still lie on the floor, by their places in the basket, and the one that Pemma wishes for. */
  randomArray1: ['soft11', 'soft21', 'soft31'] as Toy[],
  wishedToy: 'soft11' as Toy,
}));

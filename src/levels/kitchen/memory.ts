/** The state of the dishes while they are washed and dried (see `moves-dishes.ts`). */
import { memory } from '../../game/memory.ts';

type Washed = 'm_dishB1' | 'm_dishB2' | 'm_cupB' | 'm_spoonB';
type Dried = 'h_dish1' | 'h_dish2' | 'h_cup' | 'h_spoon';

export const dishes = memory(() => ({
  /** What Mom still has to wash, and what stands in the wet rack for Pemma. */
  momUArray: ['m_dishB1', 'm_cupB', 'm_spoonB'] as Washed[],
  dryArray: ['h_dish2'] as Dried[],
  /** The piece in Mom's hand, and how many she has had. */
  currentUtensil: '',
  momUCnt: 0,
  /** Pemma has asked whether she may help. */
  talkB1: false,
  /** The piece in Pemma's hand, and how many she has had. */
  crntUtensilH: '',
  baby2UCnt: 0,
  /** Pemma may stop drying. */
  baby2U1Cnt: false,
  /** Pemma has dried long enough for Mom to go on. */
  giveOrd: false,
}));

/** What Mom holds at the sink: the piece that she washes, and what else goes through her hands there. */
import { picture } from '../../../art/words.ts';
import { stop } from '../../../game/scripts.ts';
import { frames, symbol } from '../../../stage/index.ts';
import { dishes } from '../memory.ts';

const plate = () => picture('kitchen/plate-on-edge').at({ x: -5, y: -1, scale: 0.28, reg: [110, 98] });

/** The piece that she has been given, labelled by the wish for it. In play it is never the pot or the cat's bowl. */
export const pieceInHand = symbol('utensils', {
  frames: 6,
  labels: { m_dishB1: 0, m_dishB2: 1, m_pot: 2, m_cupB: 3, m_spoonB: 4 },
  layers: frames({
    0: plate(),
    1: plate(),
    2: picture('toys/toy-pot-in-mom-hand').at({ scale: 0.3, reg: [75, 46] }),
    3: picture('kitchen/blue-cup-soapy').at({ x: -3, y: 2, scale: 0.32, reg: [65, 70] }),
    4: picture('kitchen/spoon-slanted').at({ x: -4, y: 0, scale: 0.185, turn: 86, reg: [108, 168] }),
    5: [
      picture('animals/cat/cat-bowl-milk-leftovers').at({ x: -20, y: -14.4, scale: [0.133, 0.056] }),
      picture('animals/cat/cat-bowl-in-hand').at({ scale: 0.1, reg: [327, 182] }),
    ],
  }),
  scripts: { 0: (clip) => clip.goToAndStop(dishes.currentUtensil) },
});

/** The spoon in her fist: her fingers close over it. */
export const spoonInFist = symbol('utensilscopy', {
  labels: { m_spoonB: 0 },
  layers: [
    picture('mom/hands/mom-side-fingers-over-spoon')
      .at({ x: -10, y: 5.4, scale: 0.16, turn: 82, reg: [38, 34] })
      .brought(false),
    picture('kitchen/spoon-slanted').at({ scale: 0.15, turn: 86, reg: [108, 168] }),
  ],
  scripts: { 0: stop },
});

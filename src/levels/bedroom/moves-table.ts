/** Pemma tidies the table and sets the pillow, and Mom comes back and is glad. */
import { later } from '../../game/later.ts';
import { startEffect } from '../../game/sounds.ts';
import { bring, mom, pemma, setParts, shown, type BedroomMove } from './words.ts';

/**
 * Leads Pemma through her tidying, one wish after another: h_baby2, h_pencil, h_paper, h_baby8 and
 * h_pillow. Each thing she is given starts a clip, and the report of that clip sets the next wish.
 * After the pillow it is the reports that carry the scene on: Mom comes in, praises her and is
 * thanked. Then the wish passes to Mom with m_mom3, for her second visit to the wardrobe.
 */
export const tableMoves: readonly BedroomMove[] = [
  bring(pemma, 'baby3', {
    key: 'h_baby2',
    take: 'baby1',
    pose: 'normal',
    bubble: { x: 370, y: 110, scaleX: 1 },
    then: () => pemma.wants('h_pencil'),
  }),
  {
    key: 'h_pencil',
    hand: 'h_pencil',
    take: 'pencil1',
    as: 'Dpencil1',
    to: 'baby3',
    then: () => setParts({ baby3: 'place_pencil1' }),
    answers: {
      pencilDone() {
        setParts({ baby3: 'normal_look_paper' });
        pemma.wants('h_paper');
      },
    },
  },
  {
    key: 'h_paper',
    hand: 'paper1',
    take: 'paper1',
    as: 'Dpaper1',
    to: 'baby3',
    then: () => setParts({ baby3: 'pile_paper' }),
    answers: {
      pilePaper() {
        setParts({ baby3: 'normal' });
        pemma.wants('h_baby8');
      },
    },
  },

  bring(pemma, 'baby6', {
    key: 'h_baby8',
    take: 'baby3',
    pose: 'normal',
    bubble: { x: 300, y: 143.5, scaleX: -1 },
    then: () => pemma.wants('h_pillow'),
  }),
  {
    key: 'h_pillow',
    hand: 'pillow',
    touch: 'pillow',
    // Both are set in one call because the pillow's clip has to keep time with hers, which reports
    // pillowDone on its frame 51.
    then: () => setParts({ baby6: 'set_pillow', pillow: 1 }),
    answers: {
      pillowDone() {
        setParts({ baby6: 'normal', mom4: [shown, 'come_in1'] });
        startEffect('appear');
      },
      momCameIn() {
        setParts({ baby6: 'normal', mom4: 'normal', hintM: { x: 277.3, y: 92.5, scaleX: -1 } });
        later(20, () => setParts({ mom4: 'u_r_gud', baby6: 'look_mom' }));
      },
      momSaidURGud: () => setParts({ baby6: 'thanku', mom4: 'normal' }),
      pemma6SaidThanx() {
        // baby6 has to stay visible here, as m_door1 looks at just that to send Pemma to the
        // wardrobe instead of asking for the new dress.
        setParts({ baby6: 'normal', mom4: 'normal' });
        pemma.stopsWishing();
        mom.wants('m_mom3');
      },
    },
  },
];

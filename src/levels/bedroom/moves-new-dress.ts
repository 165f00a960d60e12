/** Mom dusts the wardrobe, folds Pemma's dress and finds a new one for her. */
import { later } from '../../game/later.ts';
import { startEffect } from '../../game/sounds.ts';
import { openWardrobe } from './moves-wardrobe.ts';
import { swing } from './pemma/horse.ts';
import { bring, find, hidden, mom, pemma, setParts, shown, type BedroomMove } from './words.ts';

/**
 * Plays Mom's part as a chain of wishes. A move's `then` starts a clip or passes the wish straight
 * on, and reports caught under `answers` name the next key with `wants`. The keys run m_duster,
 * m_mom1, m_clrCloth, m_mom3, m_door1 and m_newDress, and then h_baby3 hands over to Pemma on her
 * horse. m_mom3 and m_door1 are used a second time after the pillow, and m_door1 then takes its
 * other branch.
 */
export const newDressMoves: readonly BedroomMove[] = [
  {
    key: 'm_duster',
    take: 'duster',
    as: 'Dduster',
    leaving: { duster: 1 },
    to: 'mom3',
    then: () => setParts({ mom3: 'clean_cupboard', dirt: hidden }),
    answers: {
      cupboardCleanedM() {
        // `leaving` set the duster to 1 when Mom took it. Back on 0 it is there again for
        // h_duster, which takes the same part.
        setParts({ mom3: 'normal', duster: 0 });
        mom.wants('m_mom1');
      },
    },
  },
  bring(mom, 'mom1', {
    key: 'm_mom1',
    take: 'mom3',
    pose: 'normal',
    bubble: { x: 385, y: 60 },
    then: () => mom.wants('m_clrCloth'),
  }),
  {
    key: 'm_clrCloth',
    take: 'cloth5',
    as: 'Dcloth5',
    to: 'mom1',
    then: () => setParts({ mom1: 'fold_cloth5' }),
    answers: {
      clothFold: () => setParts({ mom1: 'drop_folded_cloth', 'mom1.m1.cloth': 'cloth51' }),
      showFoldCloth: () => setParts({ basketW: 2 }),
      clothDroppedM() {
        setParts({ mom1: 'normal' });
        later(20, () => setParts({ mom1: 'think' }));
      },
      newDress() {
        setParts({ mom1: 'normal' });
        mom.wants('m_mom3');
      },
    },
  },

  // Twice she goes to the wardrobe: for the new dress, and when she has come back to put away the folded clothes
  bring(mom, 'mom3', {
    key: 'm_mom3',
    take: ['mom1', 'mom4'],
    pose: 'normal',
    bubble: { x: 400, y: 40, scaleX: 1 },
    then: () => mom.wants('m_door1'),
  }),
  {
    key: 'm_door1',
    hand: 'door1',
    touch: 'hitDoor2',
    then() {
      openWardrobe();
      setParts({ mom3: 'normal' });
      // Pemma's rig baby6 tells the two visits apart. It is visible only on the second, after
      // h_baby8 has brought her to the pillow; then she walks over, and pemmaReachedCupboard goes
      // on with m_foldW.
      if (find('baby6').visible) setParts({ baby6: 'go_near_cupboard' });
      else mom.wants('m_newDress');
    },
    answers: {
      pemmaReachedCupboard() {
        // baby6 and baby4 are two rigs of the same girl, so one is hidden in the call that shows
        // the other.
        setParts({ baby6: hidden, baby4: [shown, 'normal'], hintH: { x: 320, y: 223.3, scaleX: -1 } });
        pemma.stopsWishing();
        mom.wants('m_foldW');
      },
    },
  },
  {
    key: 'm_newDress',
    take: 'new_dress',
    as: 'Dnew_dress',
    leaving: { new_dress: 1 },
    to: 'mom3',
    then() {
      setParts({ mom3: 'with_new_dress' });
      later(15, () => {
        setParts({ mom3: 'go_out_dress' });
        startEffect('appear');
      });
    },
    answers: {
      goOutWidDress() {
        setParts({ mom3: hidden });
        later(50, () => {
          // Her thinking clip starts at once, while the horse still finishes its swing: on frame
          // 10 of 24 it has 14 frames to go. That wait is at most 24 frames, and the clip has 115,
          // so the horse stands still well before rockerThinkDone.
          setParts({ 'rocker.h11.baby7': 'think' });
          // The horse stops at the end of its swing
          later(swing - find('rocker.h11').frame, () => setParts({ 'rocker.h11': 0 }));
        });
      },
      rockerThinkDone() {
        setParts({ 'rocker.h11.baby7': 'normal', hintH: { x: 610, y: 117.75, scaleX: 1 } });
        pemma.wants('h_baby3');
      },
    },
  },
];

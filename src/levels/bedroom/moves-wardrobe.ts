/** Both put folded clothes into the wardrobe, and there is a candy for Pemma. */
import { laugh } from '../../game/people.ts';
import { startEffect, stopSounds } from '../../game/sounds.ts';
import { report } from './reports.ts';
import { hidden, mom, pemma, setParts, type BedroomMove } from './words.ts';

/**
 * Opens and closes both doors together, each time with its sound, and plays the last scene at the
 * wardrobe. Mom puts in the white clothes, Pemma the coloured ones, and only when hers have
 * dropped do the doors close and the wish for the candy follow. Opening also hides the dust, which
 * lies on the closed doors.
 */
export function openWardrobe(): void {
  setParts({ door1: 1, door2: 1, dust: hidden });
  startEffect('doorOpen');
}

/**
 * Leaves the dust as it is: h_door2 shows it again itself, and after the folded clothes it stays
 * hidden.
 */
export function closeWardrobe(): void {
  setParts({ door1: 0, door2: 0 });
  startEffect('doorClose');
}

export const wardrobeMoves: readonly BedroomMove[] = [
  {
    key: 'm_foldW',
    // A small finger that comes down on the basket means what is in it
    take: ['basketC.white', 'basketC'],
    as: 'Dwhite',
    leaving: { 'basketC.white': hidden },
    to: 'mom3',
    then: () => setParts({ mom3: 'drop_white_fold' }),
    answers: {
      foldDropped() {
        setParts({ baby4: 'normal', mom3: 'normal' });
        pemma.wants('h_foldC');
      },
    },
  },
  {
    key: 'h_foldC',
    take: ['basketW.color', 'basketW'],
    as: 'Dcolor',
    leaving: { 'basketW.color': hidden },
    to: 'baby4',
    then: () => setParts({ baby4: 'drop_color_fold', mom3: 'normal' }),
    answers: {
      foldDroppedH() {
        closeWardrobe();
        setParts({ baby4: 'normal', mom3: 'normal' });
        mom.wants('m_candy');
      },
    },
  },
  {
    key: 'm_candy',
    hand: 'candy',
    take: 'candy',
    as: 'Dcandy',
    leaving: { candy: 1 },
    handThen: 'baby4',
    to: 'baby4',
    // The report is made here directly, with no clip of thanks before it; its answer starts
    // eat_candy.
    then: () => report('pemma4SaidThanx'),
    answers: {
      pemma4SaidThanx: () => setParts({ baby4: 'eat_candy', mom3: 'normal' }),
      candyDone() {
        // The eating sound is stopped by name before the laughter starts.
        stopSounds('eatSND');
        setParts({ baby4: 'end_laugh', mom3: 'laugh' });
        laugh();
      },
    },
  },
];

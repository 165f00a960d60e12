/** Pemma has found a photo. On the sofa Mom tells her who it is, and puts it into the album. */
import { later } from '../../game/later.ts';
import { laugh } from '../../game/people.ts';
import { startEffect, stopSounds } from '../../game/sounds.ts';
import { bring, hidden, mom, pemma, setParts, type LivingRoomMove } from './words.ts';

/**
 * These moves form one chain of keys: h_photo leads to h_baby7, then to m_sofa, m_door2 and
 * m_album, each wished for by name in the move before it. Renaming a key therefore means changing
 * that earlier `wants` call too.
 */
export const photoMoves: readonly LivingRoomMove[] = [
  {
    key: 'h_photo',
    take: 'photo2',
    as: 'Dphoto2',
    to: 'baby6',
    then() {
      setParts({ baby6: 'normal_photo' });
      pemma.wants('h_baby7');
    },
  },
  bring(pemma, 'baby7', {
    key: 'h_baby7',
    take: 'baby6',
    leaving: { baby6: hidden, Dbaby: 2 },
    pose: 'normal_photo',
    bubble: { x: 330, y: 75, scaleX: -1 },
    then: () => pemma.wants('m_sofa'),
  }),
  // This is a wish of Pemma, not of Mom
  bring(mom, 'mom1', {
    key: 'm_sofa',
    take: 'mom3',
    leaving: { mom3: hidden, Dmom: 0, duster: 0 },
    over: 'hitMom2',
    pose: 'normal',
    bubble: { x: 660, y: 95, scaleX: 1 },
    then() {
      setParts({ baby7: 'normal_photo' });
      later(20, () => setParts({ baby7: 'granny' }));
    },
    answers: {
      whoZWithGranny: () => setParts({ mom1: 'take_photo', baby7: 'give_photo' }),
      momTookPhoto() {
        setParts({ mom1: 'its_you', baby7: 'normal' });
        pemma.stopsWishing();
      },
      itsYou() {
        setParts({ mom1: 'normal_photo', baby7: 'laugh' });
        startEffect('laugh', -1);
        later(80, () => {
          stopSounds('laughSND');
          setParts({ baby7: 'normal' });
          pemma.stopsWishing();
        });
        // Both delays start together in itsYou. The first sets baby7 to normal at 80, this one to
        // look_mom11 at 100, so this must stay the longer one: at 70, say, the new pose would be
        // overwritten by normal ten later.
        later(100, () => setParts({ baby7: 'look_mom11', mom1: 'keep_in_album' }));
      },
      giveItToMe: () => setParts({ mom1: 'normal_photo', baby7: 'ok_mom' }),
      pemma7SaidOk1() {
        setParts({ mom1: 'normal_photo', baby7: 'normal' });
        pemma.stopsWishing();
        // Mom gets a wish of her own here. The talk up to now ran on m_sofa, which Pemma wished
        // for, so it is `pemma` who stops wishing first.
        mom.wants('m_door2');
      },
    },
  }),
  {
    key: 'm_door2',
    hand: 'door2',
    touch: 'door2',
    then() {
      setParts({ door2: 1, mom1: 'normal_photo' });
      startEffect('doorOpen');
      mom.wants('m_album');
    },
  },
  {
    key: 'm_album',
    take: 'album1',
    as: 'Dalbum1',
    to: 'mom1',
    then() {
      setParts({ mom1: 'place_photo', baby7: 'clap' });
      startEffect('clap', -1);
      later(80, () => {
        stopSounds('clapSND');
        setParts({ baby7: 'end_laugh', mom1: 'laugh' });
        laugh();
      });
    },
    answers: {
      albumDone() {
        // door2 has stood at 1 since m_door2 and goes back to 0 here. No new wish follows, so the
        // chain ends with this report.
        setParts({ mom1: 'normal', door2: 0 });
        startEffect('doorClose');
      },
    },
  },
];

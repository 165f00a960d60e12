/** Pemma has found a photo. On the sofa Mom tells her who it is, and puts it into the album. */
import { later } from '../../game/later.ts';
import { laugh } from '../../game/people.ts';
import { hush, start } from '../../game/sounds.ts';
import { bring, hidden, mom, now, pemma, type LivingRoomMove } from './words.ts';

export const photoMoves: readonly LivingRoomMove[] = [
  {
    key: 'h_photo',
    take: 'photo2',
    as: 'Dphoto2',
    to: 'baby6',
    then() {
      now({ baby6: 'normal_photo' });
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
      now({ baby7: 'normal_photo' });
      later(20, () => now({ baby7: 'granny' }));
    },
    answers: {
      whoZWithGranny: () => now({ mom1: 'take_photo', baby7: 'give_photo' }),
      momTookPhoto() {
        now({ mom1: 'its_you', baby7: 'normal' });
        pemma.rests();
      },
      itsYou() {
        now({ mom1: 'normal_photo', baby7: 'laugh' });
        start('laugh', -1);
        later(80, () => {
          hush('laughSND');
          now({ baby7: 'normal' });
          pemma.rests();
        });
        later(100, () => now({ baby7: 'look_mom11', mom1: 'keep_in_album' }));
      },
      giveItToMe: () => now({ mom1: 'normal_photo', baby7: 'ok_mom' }),
      pemma7SaidOk1() {
        now({ mom1: 'normal_photo', baby7: 'normal' });
        pemma.rests();
        mom.wants('m_door2');
      },
    },
  }),
  {
    key: 'm_door2',
    hand: 'door2',
    touch: 'door2',
    then() {
      now({ door2: 1, mom1: 'normal_photo' });
      start('doorOpen');
      mom.wants('m_album');
    },
  },
  {
    key: 'm_album',
    take: 'album1',
    as: 'Dalbum1',
    to: 'mom1',
    then() {
      now({ mom1: 'place_photo', baby7: 'clap' });
      start('clap', -1);
      later(80, () => {
        hush('clapSND');
        now({ baby7: 'end_laugh', mom1: 'laugh' });
        laugh();
      });
    },
    answers: {
      albumDone() {
        now({ mom1: 'normal', door2: 0 });
        start('doorClose');
      },
    },
  },
];

/** Pemma has a cookie and is bored. So she plays with her ball, and hits the smoothie. */
import { later } from '../../game/later.ts';
import { startEffect } from '../../game/sounds.ts';
import { bring, hidden, mom, pemma, setParts, shown, type GardenMove } from './words.ts';

/**
 * Each wish names the key of the move that fulfils it. Its `then` starts a clip, and the clip's
 * report, caught under `answers`, leads to the next wish. The chain runs from the chair to the bat
 * and the two hits, and ends with Mom's wish for the table.
 */
export const ballMoves: readonly GardenMove[] = [
  bring(pemma, 'baby7', {
    key: 'baby7_h',
    take: 'baby5',
    pose: 'normal',
    bubble: { x: 260, y: 165.05, scaleX: 1 },
    then: () => pemma.wants('cookie_h'),
  }),
  {
    key: 'cookie_h',
    take: 'c1',
    as: 'Dc1',
    to: 'baby7',
    then: () => setParts({ baby7: 'eat' }),
    answers: {
      cookieDone() {
        setParts({ baby7: 'normal' });
        later(20, () => setParts({ baby7: 'getting_bore' }));
      },
      // The thinking clip reports pemma7thinkDone after three passes, so the thought needs no
      // timer here.
      pemma7GettingBore() {
        setParts({ baby7: 'think' });
        pemma.thinksOf('bat_ball');
      },
      pemma7thinkDone() {
        setParts({ baby7: 'normal', hintH: 0 });
        pemma.wants('baby1_h');
      },
    },
  },
  bring(pemma, 'baby1', {
    key: 'baby1_h',
    take: 'baby7',
    pose: 'normal',
    bubble: { x: 310, y: 60 },
    then: () => pemma.wants('bat_h'),
  }),
  {
    key: 'bat_h',
    take: 'bat',
    as: 'Dbat',
    early: true,
    to: 'baby1',
    then() {
      setParts({ baby1: 'normal_bat' });
      pemma.wants('ball1_h');
    },
  },
  {
    // Any ball will do. Her clips show the stand
    family: (['ball1_h', 'ball2_h'] as const).map((key) => ({
      key,
      take: key === 'ball1_h' ? ['ball1', 'ball2'] : ['ball1', 'ball2', 'ball3'],
      as: 'Dball',
      to: 'baby1',
      // The first hit leaves ball3 in the scene, which is why the second wish accepts that ball as
      // well.
      then: () => setParts({ baby1: 'place_ball', ball_stand: hidden }),
    })),
    answers: {
      // The wish has not changed since the ball was taken, so it still tells the hits apart:
      // 'ball1_h' gives the near one, 'ball2_h' the far one. A new wish before this report would
      // pick the wrong clip.
      ballPlaced: () => setParts({ baby1: pemma.wish === 'ball1_h' ? 'hit_ball_near' : 'hit_ball_far' }),
      hitBallNear() {
        // The clip's own stand and ball go with the clip, so the scene has to show its own again
        // at the same moment.
        setParts({ baby1: 'tense_bat', ball_stand: shown, ball3: shown });
        startEffect('tensed');
        later(50, () => {
          setParts({ baby1: 'normal_bat' });
          pemma.wants('ball2_h');
        });
      },
      // Pemma gets no new wish here. The story goes on with Mom, once her raking reports rakeDone.
      hitBallFar() {
        setParts({ baby1: 'normal', bat: shown, ball_stand: shown });
        pemma.stopsWishing();
      },

      // Mom sees it
      rakeDone: () => setParts({ mom1: 'scold_pemma1', leaves1: [shown, 1] }),
      scoldPemma1: () => setParts({ mom1: 'look_pemma1', baby1: 'sorry' }),
      // Mom's turn: 'mom2_m' is the move that brings her to the table.
      sorry1() {
        setParts({ mom1: 'normal', baby1: 'tense' });
        mom.wants('mom2_m');
      },
    },
  },
];

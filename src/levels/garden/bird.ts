/** The blue bird of the back garden, singing on its perch. */
import { picture } from '../../art/words.ts';
import { role, symbol, type Part, type Place } from '../../stage/index.ts';
import {
  birdBody,
  birdEyeball,
  birdEyeGlints,
  birdEyelidClosed,
  birdFarFoot,
  birdNearFoot,
  birdPupil,
  birdTail,
  birdThigh,
  songNote,
} from './cutouts.ts';

const eye = symbol('brideyecopy', {
  frames: 36,
  layers: [
    role({ 0: birdEyeGlints.at({}), 9: birdEyelidClosed.at({}), 11: birdEyeGlints.at({}) }),
    birdPupil.at({ x: 0.4, y: 0.3 }),
    birdEyeball.at({}),
  ],
});

/** It opens and shuts seven times a second. */
const beak = symbol('bridlip', {
  frames: 12,
  layers: [
    picture('animals/bird/bird-beak-singing').at({ x: -3.4, y: -7, scale: 0.118 }).on(6, 11),
    picture('animals/bird/bird-upper-beak').at({ x: -3, y: -5.2, scale: 0.095, turn: 4.2 }).cut(6, { turn: 1.5 }),
    picture('animals/bird/bird-lower-beak').at({ x: -3.4, y: -5.6, scale: 0.095 }),
  ],
});

const foldedWing = () => picture('animals/bird/bird-wing-folded').at({ x: -14.4, y: -8.6, scale: 0.13 });
const wing = symbol('bridwingscopy2', { frames: 7, layers: [foldedWing().on(0, 0), foldedWing().on(6, 6)] });

/** Notes rise one after another, sway and fade. */
const song = symbol('musiccopyDF', {
  frames: 153,
  layers: [0, 6, 30, 69, 96, 116].map((start) => {
    const note = songNote.at({ x: -1, y: 0.7, scale: 0.12 }).rest(start);
    const way: readonly [after: number, place: Place][] = [
      [36, { x: 100, y: -80, scale: 0.18, turn: 12 }],
      [57, { x: 130, y: -155, scale: 0.23, turn: -8 }],
      [83, { x: 190, y: -250, scale: 0.2, turn: 10 }],
      [118, { x: 240, y: -370, scale: 0.18, turn: -8 }],
    ];
    for (const [after, place] of way) if (start + after < 152) note.to(start + after, place);
    return note.to(152, { alpha: 0 }).on(start);
  }),
});

/** It leans into its song and taps with one foot. */
const leaning = (part: Part, place: Place, far: Place): Part => part.at(place).to(9, far).back(18);

export const singingBird = symbol('brideating2', {
  frames: 19,
  layers: [
    song.at({ x: 28, y: -7, scale: 0.2, turn: 52 }),
    birdThigh.at({ x: 4.5, y: 17.5 }),
    leaning(wing.held(6), { x: -3, y: 3, turn: 8 }, { y: 1.7, turn: 6 }),
    leaning(eye.at({}), { x: 12, y: -8.5 }, { y: -9.8 }),
    leaning(beak.at({}), { x: 21, y: -5 }, { y: -6.6, turn: -8 }),
    leaning(birdBody.at({}), { x: 3 }, { y: -1.3, skew: [-1.3, -2.3] }),
    leaning(wing.held(6), { x: -5, y: 1, turn: -10 }, { y: -0.3, turn: -12 }),
    leaning(birdTail.at({}), { x: -13, y: 9 }, { turn: 13.1 }),
    leaning(eye.at({}), { x: 18.6, y: -10.5, scale: 0.902 }, { y: -11.8 }),
    birdNearFoot.at({ x: 4.5, y: 21.5 }).to(5, { turn: -13.7 }).to(9, { turn: 0 }).to(14, { turn: -17.4 }).to(18, { turn: 0 }),
    birdFarFoot.at({ x: 11, y: 20.5 }),
  ],
});

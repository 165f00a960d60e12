/** The blue bird of the back garden: it sings on its perch, and could fly in and out. */
import { picture } from '../../art/words.ts';
import { rig } from '../../cast/rig.ts';
import { stop, stopAsOne } from '../../game/scripts.ts';
import { asPart, frames, group, sequence, symbol, type Part, type Place } from '../../stage/index.ts';
import {
  birdBody,
  birdEyeball,
  birdEyeGlints,
  birdEyelidClosed,
  birdFarFoot,
  birdFootTucked,
  birdNearFoot,
  birdPupil,
  birdTail,
  birdThigh,
  songNote,
} from './cutouts.ts';

/** It blinks once in this many frames. */
const blinkingEye = (name: string, frames: number) =>
  symbol(name, {
    frames,
    layers: [
      sequence({ 0: birdEyeGlints.at({}), 9: birdEyelidClosed.at({}), 11: birdEyeGlints.at({}) }),
      birdPupil.at({ x: 0.4, y: 0.3 }),
      birdEyeball.at({}),
    ],
  });
const eye = blinkingEye('brideyecopy', 36);

/** It opens and shuts about three times a second. */
const beak = symbol('bridlip', {
  frames: 12,
  layers: [
    picture('animals/bird/bird-beak-singing').at({ x: -3.4, y: -7, scale: 0.118 }).onFrames(6, 11),
    picture('animals/bird/bird-upper-beak').at({ x: -3, y: -5.2, scale: 0.095, turn: 4.2 }).cut(6, { turn: 1.5 }),
    picture('animals/bird/bird-lower-beak').at({ x: -3.4, y: -5.6, scale: 0.095 }),
  ],
});

const foldedWing = () => picture('animals/bird/bird-wing-folded').at({ x: -14.4, y: -8.6, scale: 0.13 });
/** The far wing is only visible while it is folded. */
const farWing = symbol('bridwingscopy2', { frames: 7, layers: [foldedWing().onFrames(0, 0), foldedWing().onFrames(6, 6)] });

const raisedWing = (height: number, top: number) =>
  picture('animals/bird/bird-wing-raised').at({ x: -16, y: top, scale: [0.14, 0.14 * height] });
/** One beat: lifted, up, higher, down again, folded. */
const wing = symbol('bridwings', {
  frames: 7,
  layers: frames({
    0: foldedWing(),
    1: foldedWing().at({ x: -15.4, y: -10, scale: [0.138, 0.09], skew: [-12, 0] }),
    2: raisedWing(0.9, -17),
    3: raisedWing(1.1, -20),
    4: raisedWing(0.7, -13),
    5: foldedWing().at({ x: -15, y: -9.4, scale: [0.135, 0.1], skew: [-8, 0] }),
    6: foldedWing(),
  }),
});

/** A note on its way up from the beak. It swells and sways. */
const rising = (upright: number, pace = 1): Part => {
  const note = songNote.at({ x: -1, y: 0.7, scale: 0.12, turn: upright });
  const to = (after: number, place: Place, sway: number) => note.to(Math.round(after / pace), { ...place, turn: upright + sway });
  to(36, { x: 100, y: -80, scale: 0.18 }, 12);
  to(57, { x: 130, y: -155, scale: 0.23 }, -8);
  to(83, { x: 180, y: -250, scale: 0.2 }, 10);
  to(118, { x: 240, y: -370, scale: 0.18 }, -8);
  to(153, { x: 120, y: -590, scale: 0.14 }, 0);
  return group({ frames: 154, layers: [note] }).inStep();
};

/** One note follows the other, until all fade. The song is tilted to where there is room, and `upright` turns its notes back. */
const singing = (upright: number) => ({
  frames: 153,
  layers: [
    ...[[116, 135], [96, 132], [69, 126], [30, 113], [6, 127]].map(([start, fades]) =>
      rising(upright).stayUntil(fades!).to(152, { alpha: 0 }).onFrames(start!),
    ),
    // The first note fades in, because the song restarts with it, and it hurries ahead of the others
    rising(upright, 1.35).at({ alpha: 0.27 }).to(15, { alpha: 1 }).stayUntil(127).to(152, { alpha: 0 }),
  ],
}); // prettier-ignore

const song = symbol('musiccopyDF', singing(-80));
/** At the feast Mom's chair is in the way, so the song rises in front of it, straight up. */
export const songAtFeast = group(singing(7));

const upperBody = group({
  layers: [
    wing.atFrame(6).at({ x: -3, y: 3, turn: 8 }),
    eye.at({ x: 12, y: -8.5 }),
    beak.at({ x: 21, y: -5 }),
    birdBody.at({ x: 3 }),
    farWing.atFrame(6).at({ x: -5, y: 1, turn: -10 }),
    birdTail.at({ x: -13, y: 9 }).to(9, { turn: 14 }).back(18),
    eye.at({ x: 18.6, y: -10.5, scale: 0.902 }),
  ],
  frames: 19,
});

/** It rears up into its song and taps with one foot. */
export const singingBird = symbol('brideating2', {
  frames: 19,
  layers: [
    song.at({ x: 28, y: -7, scale: 0.3, turn: 52 }),
    birdThigh.at({ x: 4.5, y: 17.5 }),
    upperBody
      .inStep()
      .at({ x: 6, y: 18, reg: [6, 18] })
      .to(9, { scale: [0.99, 1.03], turn: -6 }, [0, 0])
      .to(18, { scale: 1, turn: 0 }, [0, 0]),
    birdNearFoot.at({ x: 4.5, y: 21.5 }).to(5, { turn: -13.7 }).to(9, { turn: 0 }).to(14, { turn: -17.4 }).to(18, { turn: 0 }),
    birdFarFoot.at({ x: 11, y: 20.5 }),
  ],
});

// In the air. Never shown in play

const eyeInFlight = blinkingEye('brideye', 32);

/** One wing beat. The bird sinks a little as its wings go up. */
const flyingBird = symbol('birdfly', {
  frames: 7,
  layers: (
    [
      [birdThigh, { x: 4.5, y: 17.5 }],
      [wing.inStep(), { x: -3, y: 3, turn: 8 }],
      [eyeInFlight, { x: 12, y: -8.5 }],
      [beak.atFrame(0), { x: 21, y: -5 }],
      [birdBody, { x: 3 }],
      [farWing.inStep(), { x: -5, y: 1, turn: -10 }],
      [birdTail, { x: -13, y: 9 }],
      [eyeInFlight, { x: 18.6, y: -10.5, scale: 0.902 }],
      [birdFootTucked, { x: 4, y: 20 }],
    ] as const
  ).map(([look, place]) => {
    const { y = 0 } = place as Place;
    return asPart(look)
      .at(place)
      .to(3, { y: y * 0.95 + 1.5 })
      .back(6);
  }),
});

type Leg = readonly [frame: number, x: number, y: number, beat: number, scale?: number];

/** From place to place, each with the wings somewhere in their beat. */
const flight = (legs: readonly Leg[]): Part => {
  const bird = sequence(Object.fromEntries(legs.map(([frame, , , beat]) => [frame, flyingBird.inStep(beat)])));
  const [, x, y] = legs[0]!;
  return legs.slice(1).reduce((part, [frame, x, y, , scale = 1]) => part.to(frame, { x, y, scale }), bird.at({ x, y }));
};

const landing = symbol('bridin2', {
  frames: 30,
  layers: [
    flight([
      [0, -304.9, -324.7, 0],
      [4, -249.9, -321.7, 3],
      [8, -177.5, -309.5, 0],
      [11, -125.9, -288.8, 3],
      [15, -71.6, -237.4, 0],
      [19, -51.9, -164.1, 4],
      [22, -59.2, -108.4, 0],
      [25, -52.4, -52.9, 3],
      [29, 0.3, 0.7, 6],
    ]),
  ],
  scripts: { 29: stop },
});

const takingOff = symbol('bridout2', {
  frames: 35,
  layers: [
    flight([
      [0, 0.3, 0.7, 6],
      [1, 0.1, 0.4, 0],
      [4, 26.2, -16.5, 3, 1.01],
      [7, 69.5, -69.6, 6, 1.04],
      [10, 113.7, -120.5, 2, 1.07],
      [14, 192.7, -163.7, 6, 1.11],
      [18, 282.1, -169.2, 3, 1.15],
      [22, 372.7, -161.4, 0, 1.18],
      [25, 440.8, -160.6, 3, 1.21],
      [28, 508.7, -165.9, 6, 1.24],
      [31, 575.5, -178.9, 2, 1.27],
      [34, 639.7, -200.8, 6, 1.3],
    ]),
  ],
  scripts: { 34: stop },
});

export const bird = rig('Mc_brid_2', {
  at: { x: -8.8, y: 1.6, scale: 1.1 },
  states: [
    ['eat', singingBird, stopAsOne],
    ['cum_in', landing],
    ['go_out', takingOff],
  ],
  under: [picture('animals/bird/bird-perch-twig').at({ x: -10, y: 26, scale: 0.133 }).onFrames(0, 0)],
});

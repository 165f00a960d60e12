/** The bed and the curtains: what hangs or lies there until somebody sees to it. */
import { picture } from '../../art/words.ts';
import { stop, stopAsOne } from '../../game/scripts.ts';
import { dustPatch } from '../../props/cutouts.ts';
import { frames, symbol } from '../../stage/index.ts';
import { heartPillow } from './cutouts.ts';

/** Frames: 0 clean, 1 with dust on it. */
export const curtain = symbol('WindoesCurtens', {
  frames: 2,
  layers: [
    dustPatch
      .named('dirt')
      .at({ x: 31, y: 74, scale: [0.15, 0.36], turn: 180, alpha: 0.871 })
      .onFrames(1),
    picture('bedroom/curtain-tied-back').at({ x: -36.7, y: -102.1, scale: 0.345 }),
  ],
  scripts: { 0: stop },
});

/** Frames: 0 rumpled, 1 smooth. */
export const bedCover = symbol('bedcloth', {
  frames: 2,
  layers: [
    frames({
      0: picture('bedroom/bed-cover-rumpled').at({ x: -112, y: -91.4, scale: [0.5505, 0.503] }),
      1: picture('bedroom/bed-cover-smooth').at({ x: -112, y: -91.4, scale: [0.5505, 0.503] }),
    }),
  ],
  scripts: { 0: stopAsOne },
});

const puffedUp = { y: -2.5, scale: [0.98, 1.06] } as const;
const patted = { y: 5, scale: [1.04, 0.89] } as const;

/** Each pat turns it less, until it lies straight. In between it puffs up. */
const pillowBeingSet = symbol('pillowset', {
  frames: 52,
  layers: [
    heartPillow
      .at({ turn: 7 })
      .stayUntil(7)
      .to(12, { turn: -2, ...puffedUp })
      .to(17, { turn: 10, ...patted })
      .to(22, { turn: -2, ...puffedUp })
      .to(27, { turn: 7, ...patted })
      .to(32, { turn: -1, ...puffedUp })
      .to(37, { turn: 0, ...patted })
      .stayUntil(44)
      .to(50, { y: 0, scale: 1 }),
  ],
  scripts: { 51: stop },
});

/** Frame 1 starts when Pemma does, and keeps time with her. */
export const pillow = symbol('pilow', {
  frames: 2,
  layers: [frames({ 0: heartPillow.at({ turn: 7 }), 1: pillowBeingSet.at({}) })],
  scripts: { 0: stopAsOne },
});

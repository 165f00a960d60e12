/** Pemma's face seen from the front: on the welcome screen and on the swing. */
import { picture } from '../../art/words.ts';
import { frames, role, symbol, within, type ClipSymbol } from '../../stage/index.ts';

/** 0 open, 1 half closed, 2 closed, 3 none. */
export const frontEyelids = symbol('Eyelidfggfg', {
  frames: 4,
  layers: frames({
    0: picture('pemma/face/pemma-front-eyelid-open').at({ x: -26.1, y: -21.2, scale: [0.341, 0.335], skew: [0, -0.5] }),
    1: picture('pemma/face/pemma-front-eyelid-half-closed').at({ x: -25.1, y: -14.3, scale: [0.345, 0.341] }),
    2: picture('pemma/face/pemma-front-eyelid-closed').at({ x: -21.6, y: -14.5, scale: [0.342, 0.344] }),
  }),
});

const openings =
  'M-44.2 10C-43.8 1.4 -37.7 -3.7 -29.8 -3.7C-21.9 -3.7 -15.7 1.4 -15.4 9.7C-15.4 17.2 -21.5 21.9 -29.8 21.9C-38.1 21.9 -44.2 17.2 -44.2 10Z' +
  'M37.7 10C37.3 1.4 31.2 -3.7 23.3 -3.7C15.4 -3.7 9.2 1.4 8.9 9.7C8.9 17.2 15 21.9 23.3 21.9C31.6 21.9 37.7 17.2 37.7 10Z';

/** Both eyes, in one blink: open, half closed from frame 4, closed from 7, open again at 10. */
function frontEyes(name: string, [x, y]: readonly [x: number, y: number]): ClipSymbol {
  const lids = () =>
    role({ 0: frontEyelids.held(0), 4: frontEyelids.held(1), 7: frontEyelids.held(2), 10: frontEyelids.held(0) });
  const brow = () => picture('pemma/face/pemma-front-eyebrow');
  const iris = () => picture('pemma/face/pemma-front-iris');
  const white = () => picture('pemma/face/pemma-front-eye-white');
  return symbol(name, {
    frames: 40,
    layers: [
      brow().at({ x: -38.1, y: -24.6, scale: 0.344 }),
      brow().at({ x: 31.6, y: -24.6, scale: 0.344, mirrored: true }),
      lids().at({ x: -30.6, y: 4.5, scale: 0.678, skew: [0.8, 0.2] }),
      lids().at({ x: 24, y: 4.5, scale: 0.678, skew: [-0.8, 179.8] }),
      within(openings, [
        iris().at({ x: -37.4 + x, y: -0.2 + y, scale: 0.339 }),
        iris().at({ x: 30.9 + x, y: -0.2 + y, scale: 0.339, mirrored: true }),
      ]),
      white().at({ x: -47.6, y: -13.6, scale: 0.342 }),
      white().at({ x: 41.1, y: -13.6, scale: 0.342, mirrored: true }),
    ]
      .flat()
      .map((part) => part.on(0, 10)),
  });
}

export const frontEyesAhead = frontEyes('Eyefrontblinkf', [0, 0]);
export const frontEyesDown = frontEyes('Eyefrontblinkfd', [-2.1, 1.5]);

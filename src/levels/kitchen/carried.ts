/** What hangs on the finger while it is carried, where that is more than one picture. */
import { picture } from '../../art/words.ts';
import { liftedMom, liftedPemma } from '../../cast/lifted.ts';
import { eyesDown } from '../../cast/mom/eyes.ts';
import { lookingAhead, lookingUpLeft } from '../../cast/pemma/eyes.ts';
import { stop, stopAsOne } from '../../game/scripts.ts';
import { emptyHand, emptyMixer } from '../../props/unseen.ts';
import { frames, symbol } from '../../stage/index.ts';
import { globePin } from './props.ts';
import { soapBottleParts } from './sink-things.ts';

/** Frames: 0 in her dress, 1 in her apron, 2 with the cat's bowl. */
export const carriedPemma = symbol('Babystnd34_p', {
  frames: 3,
  layers: [
    frames({
      0: liftedPemma('carried/pemma-carried-in-kitchen', { x: -142.6, scale: 0.913 }),
      1: liftedPemma('carried/pemma-carried-in-apron', { x: -142.6, scale: 0.832 }, lookingAhead, 2.85),
      2: liftedPemma('carried/pemma-carried-with-bowl', { x: -165, scale: 0.836 }, lookingUpLeft, 2.85),
    }),
  ],
  scripts: { 0: stop },
});

/**
 * Frame 0 is Mom in her apron, 1 Mom looking down. The script stops the clip on its first frame;
 * otherwise it would run on and alternate between the two pictures.
 */
export const carriedMom = symbol('Mom_pcopy2', {
  frames: 2,
  layers: [
    frames({
      0: liftedMom('carried/mom-carried-in-apron', -52, { x: 16.6, turn: 2.9 }),
      1: liftedMom('carried/mom-carried-looking-down', -66, { x: -14.5, y: -59.9, mirrored: true }, eyesDown),
    }),
  ],
  scripts: { 0: stop },
});

/**
 * Both pictures are limited to frame 0, so frame 1 is empty. A part added to the inner list gets
 * the same limit from the `map`. The mixer's two skews lie 180 degrees apart, which mirrors it,
 * and its name lets other code reach it within the clip.
 */
export const carriedToys = symbol('toys', {
  frames: 2,
  layers: [
    [
      emptyMixer.named('mixer').at({ x: -12.8, y: 6.5, scale: [0.364, 0.36], skew: [1, -179], reg: [0.3, 1] }),
      picture('carried/toy-kitchen-carried').at({ x: -33.4, y: -27.8, scale: 0.257 }),
    ].map((part) => part.onFrames(0, 0)),
  ],
  scripts: { 0: stop },
});

/** Frame 1: with foam. */
export const carriedSponge = symbol('cline_dragobj', {
  frames: 2,
  layers: [
    picture('cleaning/sponge-foam')
      .at({ x: -16, y: -19, scale: [0.044, 0.045] })
      .onFrames(1, 1),
    picture('cleaning/sponge-dry').at({ x: -19.2, y: -15.2, scale: [0.113, 0.115] }),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * Built by the function from the sink's module, so a change to the bottle's parts there also
 * changes the carried one. With a single frame it needs no stop.
 */
export const carriedSoap = symbol('Gril_dragobj', { layers: [soapBottleParts()] });

export const carriedDryingCloth = symbol('dryclouthdrag1', {
  layers: [picture('carried/drying-cloth-carried').at({ x: -20.9, y: -24.5, scale: [0.209, 0.208] })],
  scripts: { 0: stopAsOne },
});

/**
 * The pin is listed first and so lies in front of the globe. The two are placed separately, and
 * only the globe is mirrored: when moving one, move the other by the same amount.
 */
export const carriedGlobe = symbol('earth_p', {
  layers: [
    globePin({ x: 4, y: -12 }),
    picture('toys/globe-whole').at({ x: 30.1, y: -38.5, scale: [0.223, 0.22], mirrored: true }),
  ],
});

/** Kept off stage with the others, but never carried. */
export const carriedPot = symbol('xdfgfdgdasdrag', {
  layers: [
    emptyHand.atFrame(0).at({ x: 38.1, y: 10.4, scale: 1.078, turn: 7.7 }),
    picture('carried/toy-pot-carried').at({ x: -35.9, y: -22, scale: 0.479 }),
  ],
});

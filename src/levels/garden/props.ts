/** The garden's table with its chairs and what stands on it, and what lies about on the grass. */
import { picture } from '../../art/words.ts';
import { stopAsOne, touchedAsOne } from '../../game/scripts.ts';
import { flatShadow, floorShadow, wipingCloth, wipingClothShadow } from '../../props/cutouts.ts';
import { touchArea } from '../../props/unseen.ts';
import { frames, symbol } from '../../stage/index.ts';
import { batShadow, gardenDustbin, gardenDustbinLid, napkinBox, pinkBall, sprayBottle, sprayTrigger } from './cutouts.ts';

/**
 * Layers run from the topmost down, so the shadow, listed last, lies under the table. What stands
 * on the table is not part of this clip: scene.ts lists those things as separate layers ahead of
 * it, and they do not follow if the table is moved.
 */
export const gardenTable = symbol('table4', {
  layers: [picture('garden/garden-table').at({ x: -132, y: -102, scale: 0.385 }), flatShadow.at({ y: 92, scale: [2, 1] })],
});

/** Frames: 0 pushed aside, 1 set right, with its cushion. */
export const gardenChair = symbol('chairs2', {
  frames: 2,
  layers: [
    frames({
      0: picture('garden/garden-chair').at({ x: -70, y: -104, scale: 0.417 }),
      1: [
        picture('garden/garden-chair-cushion').at({ x: -52, y: -17, scale: 0.417, turn: 4.3 }),
        picture('garden/garden-chair').at({ x: -64, y: -108, scale: 0.417, turn: 4.3 }),
      ],
    }),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * The chair keeps its own two frames in here, so it is set right through the inner name `chairH`,
 * not through a frame of this clip. scene.ts gives the same name to Pemma's chair, but that one
 * lies directly in the garden, one level higher, so the two do not clash.
 */
export const momGardenChair = symbol('chairs', {
  layers: [
    gardenChair.named('chairH').at({ x: -0.6, y: -0.7, scale: [0.976, 1], skew: [4.4, 4.9], reg: [0.1, -0.4] }),
    picture('shadows/mixer-and-chair-shadow').at({ x: -10.6, y: 30.4, scale: [0.22, 0.488], skew: [70, 28.9] }),
  ],
});

/**
 * The trigger comes before the bottle so that it covers the bottle's neck. The clip has a single
 * frame, hence `touchedAsOne` at frame 0, where the props here with two frames have `stopAsOne`.
 */
export const sprayBottleOnTable = symbol('cleaner', {
  layers: [
    sprayTrigger.at({ x: -4.5, y: -30 }),
    sprayBottle.at({}),
    picture('shadows/remote-control-shadow').at({ x: -18.2, y: 46.4, scale: 0.173, skew: [-55.9, -35.9] }),
  ],
  scripts: { 0: touchedAsOne },
});

/**
 * Built like the spray bottle: the thing first, its shadow behind it, one script for the whole.
 * The size on the table comes from scene.ts, which enlarges box and shadow together by 1.065.
 */
export const napkinBoxOnTable = symbol('paperr', {
  layers: [napkinBox.at({}), picture('shadows/napkin-box-shadow').at({ x: -30, y: -4 })],
  scripts: { 0: touchedAsOne },
});

/**
 * The shadow is narrower and flatter than the cloth and sits 4 lower, so that it shows along the
 * lower edge. Half alpha lets the table show through it.
 */
export const clothOnTable = symbol('napkincopy2fvbng', {
  layers: [wipingCloth.at({}), wipingClothShadow.at({ x: 1, y: 4, scale: [0.84, 0.74], alpha: 0.5 })],
});

/** The topmost on the plate. The others stay. */
export const cookie = symbol('Cookiescopy2', {
  layers: [touchArea(-206, -110, 412, 220), picture('food/cookie-on-heap').at({ x: -165, y: -100, scale: 2 })],
});

// For playing with a ball

export const ballOnGrass = symbol('pinkball', {
  layers: [
    touchArea(-17, -17, 34, 34),
    picture('toys/pink-baseball').at({ x: -11.2, y: -11.1, scale: 0.131 }),
    picture('shadows/floor-shadow-oval').at({ x: -13, y: 4, scale: [0.037, 0.08] }),
  ],
});

/** Frame 1: with a ball on it. */
export const ballStand = symbol('tball', {
  frames: 2,
  layers: [
    pinkBall.at({ x: 2.6, y: -67.9, scale: 0.806 }).onFrames(1),
    picture('toys/batting-tee-post').at({ x: -14, y: -64, scale: [0.479, 0.437] }),
    picture('toys/batting-tee-base').at({ x: -48, y: 23, scale: [0.477, 0.37] }),
  ],
  scripts: { 0: stopAsOne },
});

/**
 * The touch area runs from -52 to 52 across and from -36 to 28 down, which gives the finger more
 * to hit than the thin bat does. `carriedBat` in things.ts has the same scale and turn as the
 * picture here; change them together, or the bat will look different once it is picked up.
 */
export const batOnGrass = symbol('batcopy2hvgng', {
  layers: [
    touchArea(-52, -36, 104, 64),
    picture('toys/baseball-bat').at({ x: -41.7, y: -27.3, scale: [0.171, 0.17], turn: 6.2 }),
    batShadow.at({ x: 0.3, y: -1.8, scale: [0.912, 0.937], alpha: 0.5 }),
  ],
});

// For the leaves

/** Frame 1 is empty: the rake is in somebody's hands. */
export const rake = symbol('rakecopy', {
  frames: 2,
  layers: [
    frames({
      0: [
        touchArea(-44, -88, 88, 180),
        picture('garden/garden-rake').at({ scale: 0.444, turn: 11, reg: [81, 189] }),
        floorShadow.at({ x: -14, y: 78, scale: [0.34, 0.6] }),
      ],
    }),
  ],
  scripts: { 0: stopAsOne },
});

/** Frame 1: open. */
export const dustbin = symbol('largedusbin', {
  frames: 2,
  layers: [
    gardenDustbinLid.at({ y: -33 }).cut(1, { x: 34, y: -40, turn: 64 }),
    gardenDustbin.at({}),
    floorShadow.at({ x: 4, y: 44, scale: [0.62, 1.1] }),
  ],
  scripts: { 0: stopAsOne },
});

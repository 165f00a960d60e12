/** Hearts that rise around Pemma while she laughs. */
import { symbol, type Part } from '../../stage/index.ts';
import { floatingHeart } from './parts.ts';

const small = { x: -1, y: 0.7, scale: [0.145, 0.111], skew: [-21, -30.4] } as const;
const gone = { x: -161, y: -243.3, scale: [0.14, 0.11], skew: [-51, -49.1], alpha: 0 } as const;

/** Two hearts, one after the other: up a little, off to the left, straight up, and away. The first grows most. */
const risingHearts = symbol('Heart01', {
  frames: 83,
  layers: [
    floatingHeart
      .at(small)
      .stayUntil(10)
      .to(14, { x: -4, y: -13, scale: [0.17, 0.132], skew: [-30, -37] })
      .to(31, { x: -30.9, y: -42.1, scale: [0.26, 0.2], skew: [-64, -61.3] })
      .to(44, { x: -78, y: -62, scale: [0.28, 0.22], skew: [-57, -53] })
      .to(51, { x: -100.3, y: -81, skew: [-46.7, -43.1] })
      .to(56, { x: -107, y: -103, skew: [-30, -29], alpha: 0.859 })
      .to(61, { x: -106, y: -127, skew: [-13, -15], alpha: 0.73 })
      .to(65, { x: -102, y: -147, skew: [0, -4], alpha: 0.621 })
      .to(69, { x: -96.8, y: -167.8, skew: [9.5, 2.6], alpha: 0.512 })
      .to(74, { x: -108, y: -196, scale: [0.23, 0.18], skew: [-12, -15], alpha: 0.32 })
      .to(78, { x: -131, y: -221, scale: [0.18, 0.14], skew: [-33, -33], alpha: 0.16 })
      .to(82, gone)
      .onFrames(10),
    floatingHeart
      .at(small)
      .to(5, { x: -5, y: -16, scale: [0.175, 0.135], skew: [-32, -39] })
      .to(20, { x: -50.3, y: -50.6, scale: [0.26, 0.2], skew: [-64, -61.3] })
      .to(28, { x: -80, y: -66, scale: [0.32, 0.25], skew: [-46, -44] })
      .to(38, { x: -106, y: -98, scale: [0.39, 0.31], skew: [-13, -15] })
      .to(43, { x: -106.6, y: -116.7, scale: [0.42, 0.33], skew: [-1.7, -4.1] })
      .to(47, { x: -104, y: -134, scale: [0.39, 0.305], skew: [0, -3], alpha: 0.898 })
      .to(52, { x: -99, y: -155, scale: [0.35, 0.27], skew: [-2, -6], alpha: 0.77 })
      .to(58, { x: -97.4, y: -177.5, scale: [0.31, 0.24], skew: [-9.3, -14.3], alpha: 0.609 })
      .to(62, { x: -102, y: -190, scale: [0.28, 0.22], skew: [-16, -20], alpha: 0.512 })
      .to(65, { x: -108, y: -199, scale: [0.26, 0.2], skew: [-21, -25], alpha: 0.43 })
      .to(69, { x: -118, y: -210, scale: [0.23, 0.18], skew: [-28, -31], alpha: 0.328 })
      .to(73, { x: -130, y: -220, scale: [0.2, 0.155], skew: [-35, -37], alpha: 0.23 })
      .to(78, { x: -147, y: -233, scale: [0.165, 0.13], skew: [-44, -44], alpha: 0.102 })
      .to(82, gone),
  ],
});

const glowing = (part: Part, color?: string) => (color ? part.shadow(color, 0, 0, 10) : part);

/**
 * Four pairs of hearts, which start beside her cheeks and rise around her head: eyes and mouth stay free. They lie over
 * everything and don't move with her.
 */
export const heartsAroundHead = (glow?: string): Part[] => [
  risingHearts.at({ x: 74, y: 4, scale: 0.6, turn: 26, mirrored: true }),
  risingHearts.at({ x: -100, y: 4, scale: 0.56, turn: 30 }),
  risingHearts.at({ x: -94, y: 24, scale: 0.5, turn: 4 }),
  glowing(risingHearts.at({ x: 80, y: 22, scale: 0.4, mirrored: true }), glow),
];

/** Pemma with a glass of smoothie, on the garden's chair and at the feast. */
import { picture } from '../../art/words.ts';
import { sitting, type Pose } from '../../cast/pemma/figure.ts';
import { symbol } from '../../stage/index.ts';
import { smoothieFilling } from './cutouts.ts';

const glassInHand = symbol('juiceecopy3', {
  layers: [
    picture('drinks/smoothie-cream-and-orange').at({ x: -23, y: -45, scale: 0.206 }),
    picture('drinks/pemma-smoothie-glass-body').at({ x: -14.1, y: -22.4, scale: [0.202, 0.233] }),
    smoothieFilling.at({ x: -0.5, y: -6.3, scale: [0.9, 1.031] }),
    picture('drinks/pemma-smoothie-glass-rim').at({ x: -14.1, y: -25, scale: 0.09 }),
    picture('drinks/smoothie-straw').at({ x: -9.6, y: -36.6, scale: 0.202 }),
    picture('drinks/smoothie-glass-bottom').at({ x: -7.6, y: 40.3, scale: 0.202 }),
  ],
});

const sipping: Pose = {
  near: { wrist: [-13, 56], hand: 'holdingStick' },
  far: { wrist: [-45, 62], hand: 'holdingJar' },
};
const swallowing: Pose = {
  head: 3,
  tall: 1.006,
  grin: [0.89, 1],
  near: { wrist: [-12, 49], hand: 'holdingStick' },
  far: { wrist: [-44, 55], hand: 'holdingJar' },
};

export const pemmaDrinking = symbol('Babystnd34drink', {
  frames: 24,
  layers: sitting({ mouth: 'drinking', poses: { 0: sipping, 11: swallowing, 23: sipping } }, (pemma) => [
    [pemma.firstEye, pemma.secondEye],
    [pemma.far.hand, pemma.near.hand, pemma.near.forearm],
    glassInHand.at({ x: -31, y: 29, turn: 5.5, mirrored: true }).to(11, { x: -30, y: 22, turn: 8.7 }).back(23),
    [pemma.hair, pemma.mouth, pemma.face],
    [pemma.near.upperArm, pemma.body, pemma.far.forearm, pemma.far.upperArm],
  ]),
});

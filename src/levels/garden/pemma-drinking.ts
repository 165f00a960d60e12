/** Pemma with a glass of smoothie, on the garden's chair and at the feast. */
import { picture } from '../../art/words.ts';
import { sitting, type Pose } from '../../cast/pemma/figure.ts';
import { symbol } from '../../stage/index.ts';
import { smoothieFilling } from './cutouts.ts';

/**
 * From front to back: the cream lies over the glass, and the filling between the body of the glass
 * and its rim. The straw comes behind these, so it seems to stand in the smoothie.
 */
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

/** She bends to the straw, and leans back as she swallows. */
const sipping: Pose = {
  head: -1,
  lean: -1,
  near: { wrist: [-16, 56], hand: 'holdingStick' },
  far: { wrist: [-48, 63], hand: 'holdingJar' },
};
/**
 * Compared with sipping, her head goes from -1 to 4 and both hands rise a little, the near wrist
 * from 56 to 53.
 */
const swallowing: Pose = {
  head: 4,
  lean: 1,
  tall: 1.012,
  grin: [0.89, 1],
  near: { wrist: [-12, 53], hand: 'holdingStick' },
  far: { wrist: [-44, 57], hand: 'holdingJar' },
};

/**
 * The glass is carried by the head, so the straw stays at her mouth as she leans back. The hands
 * come first in the list and lie over the glass. Frames 0 and 23 share a pose, which lets the clip
 * repeat without a jump.
 */
export const pemmaDrinking = symbol('Babystnd34drink', {
  frames: 24,
  layers: sitting({ mouth: 'drinking', poses: { 0: sipping, 11: swallowing, 23: sipping } }, (pemma) => [
    [pemma.firstEye, pemma.secondEye],
    [pemma.far.hand, pemma.near.hand, pemma.near.forearm],
    pemma.headCarries(glassInHand.at({ x: -35, y: 29, turn: 4.5, mirrored: true })),
    [pemma.hair, pemma.mouth, pemma.face],
    [pemma.near.upperArm, pemma.body, pemma.far.forearm, pemma.far.upperArm],
  ]),
});

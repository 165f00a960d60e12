/** The parts of the rabbit that change with its pose: mouth and legs, one pose per frame. */
import { picture } from '../../art/words.ts';
import { frames, symbol } from '../../stage/index.ts';

/**
 * Shared by the calm, happy, worried and sniffing mouths; `watching` has a place of its own, so it
 * does not follow a change here.
 */
const mouthAt = { x: -17, y: -11, scale: 0.8 };
/**
 * Frames 1 and 2 use the same happy picture: smaller for `watching`, turned by 2.2 degrees for
 * `happy`.
 */
const mouths = symbol('Mc_Rabbit_lip', {
  frames: 9,
  layers: frames({
    0: picture('animals/rabbit/rabbit-mouth-calm').at(mouthAt),
    1: picture('animals/rabbit/rabbit-mouth-happy').at({ x: -15.7, y: -9.7, scale: [0.739, 0.708] }),
    2: picture('animals/rabbit/rabbit-mouth-happy').at({ ...mouthAt, skew: [2.2, 2.2] }),
    4: picture('animals/rabbit/rabbit-mouth-worried').at(mouthAt),
    5: picture('animals/rabbit/rabbit-mouth-sniffing').at(mouthAt),
  }),
});
/**
 * These numbers have to match the keys in `mouths`. The type below is taken from the names, so a
 * new mouth needs an entry in both tables.
 */
const mouthPoses = { calm: 0, watching: 1, happy: 2, worried: 4, sniffing: 5 } as const;
export type RabbitMouth = keyof typeof mouthPoses;
export const rabbitMouth = (pose: RabbitMouth) => mouths.atFrame(mouthPoses[pose]);

const frontLegs = symbol('Mc_Rabbit_frontleg', {
  frames: 4,
  layers: frames({
    0: picture('animals/rabbit/rabbit-front-leg-standing').at({ x: -16, y: -20, scale: 0.8 }),
    1: picture('animals/rabbit/rabbit-front-leg-reaching').at({ x: -28, y: -18, scale: 0.8 }),
  }),
});
/**
 * The stretched leg is on frame 2, not 1, and `rabbitBackLeg` relies on that.
 */
const backLegs = symbol('Mc_Rabbit_back_leg', {
  frames: 3,
  layers: frames({
    0: picture('animals/rabbit/rabbit-back-leg-standing').at({ x: -37, y: -31, scale: 0.8 }),
    2: picture('animals/rabbit/rabbit-back-leg-stretched').at({ x: -24, y: -26, scale: 0.8 }),
  }),
});
export type FrontLeg = 'standing' | 'reaching';
export type BackLeg = 'standing' | 'stretched';
/**
 * Whatever is not `standing` gets frame 1, so a third pose would need a case of its own here.
 */
export const rabbitFrontLeg = (pose: FrontLeg) => frontLegs.atFrame(pose === 'standing' ? 0 : 1);
export const rabbitBackLeg = (pose: BackLeg) => backLegs.atFrame(pose === 'standing' ? 0 : 2);

/**
 * Puts Pemma together. A clip defines only what is special about it; her joints follow by themselves.
 *
 *     symbol('Babystnd34place', {
 *       frames: 20,
 *       layers: standing({
 *         dress: 'apron',
 *         poses: {
 *           0: { far: { wrist: [-76, 66], hand: 'softlyClosed' } },
 *           7: { head: 4, lean: -3, far: { wrist: [-125, 28], hand: 'softlyClosed' } },
 *           19: {},
 *         },
 *         behind: spoon.at({ x: -100, y: 57, scale: 1.9, mirrored: true }).onFrames(0, 7),
 *       }),
 *     });
 *
 * **Which figure**: all clips of a rig use the same one. All figures work in the same way.
 * - `standing`, or `standingSlowly` where she has the other hair; `inApron` in the kitchen
 * - `sitting`, `onChair`, `onSofa`; `kneeling` by a basket, `atTubs`; `onHorse`. On the swing she is seen from the front:
 *   `on-swing.ts`
 *
 * She is drawn facing left; many scenes mirror her. Another dress or seat needs another build:
 * `figure({ ...sittingBuild, bodies: { ... }, breaths: sitting.breaths })`.
 *
 * **Poses** are listed by frame. She glides from one to the next; a pose that is given twice in a row is held, and she leaves and
 * reaches it slowly. `{}` is her calm stance, and whatever a pose leaves out is as in that one. `Pose` in `puppet.ts` lists what
 * there is. When she leans or stretches, head and arms go along.
 * - `near` is the arm on the right of the picture, over her body; `far` is the one behind it. `wrist` is where the hand should
 *   be, in the clip's own pixels, and `elbow` where the forearm begins, if that matters. The arm stays in one piece on its way.
 * - Hands have names: see `arms.ts`. A hand changes when the glide towards its pose ends.
 *
 * **Things**: `held` lies between the near forearm and upper arm, in front of her body; `behind` lies behind her body, over the
 * far hand; `over` lies on top of everything, as hearts and speech do. What is `held` or `behind` goes wherever its hand goes,
 * starting from its place in the first frame that shows it. Where it leaves the hand, give its last place with `to`: it slides
 * there within the hand. To put it down, hide it here after a frame, `onFrames(0, 7)`, and show the room's own in the next:
 * `scripts: { 8: () => setParts({ spoon: shown }) }`.
 *
 * **Another order** of the layers is a second argument, from the top down:
 *
 *     standing({ ... }, (pemma) => [pemma.head, pemma.near.all, pemma.far.carries(dish.at({ ... })), pemma.body, pemma.far.all])
 *
 * **Eyes and mouth** may change from frame to frame. Eyes are any gaze of `eyes.ts`, mouths any name in `mouths.ts`:
 * `eyes: { 0: lookingAhead, 7: lookingUpLeft.atFrame(2), 18: lookingUpLeft.inStep(19) }`. She speaks with
 * `mouth: { 0: talkingMouth.atFrame(0), 11: talkingMouth.inStep(), 40: talkingMouth.atFrame(0) }`.
 *
 * **Thinking** she has her chin in her hand:
 * `standing({ poses: { 0: standing.chinInHand, 28: {} } }, standing.breaths.think.order)`.
 *
 * **Waiting** clips, with or without something in her hands, need little more than their names: see `waiting.ts`. Those with
 * empty hands are in `moods.ts`. Her rigs are made with `states.ts`.
 */
import { horseBody, horseHandle, horseHead } from '../../props/cutouts.ts';
import type { Layers } from '../layers.ts';
import { kneelingBuild, onChairBuild, onHorseBuild, sittingBuild, standingBuild } from './anatomy.ts';
import { calm, merry, sad, tense, thoughtful, watchful, type Breath, type Breaths } from './breath.ts';
import { clap } from './clap.ts';
import { lookingHighLeft } from './eyes.ts';
import { pemmaHair2 } from './hair.ts';
import { figure, type Pemma, type Rise } from './puppet.ts';

export { figure, type Figure, type Pemma, type Pose, type Rise } from './puppet.ts';

/** Her hand holds the chin, below the mouth. */
const handAtChin = ({ features, far, face, near, body }: Pemma): Layers<never> => [
  [features, far.hand, face, near.all, body].flat(),
  [far.forearm, far.upperArm],
];

const breaths: Breaths = {
  normal: calm,
  watch: watchful,
  tense,
  sob: sad,
  laugh: merry,
  clap: clap(),
  think: { ...thoughtful, pose: standingBuild.chinInHand, order: handAtChin },
  hands: { normal: 0, tense: 1.5, sob: 2.4 },
};

export const standing = figure({ ...standingBuild, breaths });

const slowly = {
  normal: { ...calm, toPeak: 11, toRest: 12 },
  watch: { ...watchful, toPeak: 12, toRest: 12 },
  tense: { ...tense, toPeak: 12, toRest: 12 },
} as const;

/** In some places she breathes more slowly, and has the other hair. */
export const standingSlowly = figure({
  ...standingBuild,
  hair: pemmaHair2,
  breaths: {
    ...breaths,
    ...slowly,
    laugh: { ...merry, peak: { ...merry.peak, tall: 1.011, nearUp: [1.5, [1.2, 2], [1.2, 2, -1]] } },
    clap: clap({
      tall: 1.0097,
      apart: { near: [[35.2, 29], [49.7, 87], [8.5, 46.3]], far: [[-32, 33.5], [-66, 85.3], [-31.3, 56.5]] },
    }),
  },
}); // prettier-ignore

const rising = <M extends Breath>(mood: M, nearUp: Rise) => ({
  ...mood,
  peak: { ...mood.peak, tall: 1, bodyBy: [0, -0.7] as const, nearUp },
});

/** In the kitchen she breathes a little more slowly, and does not stretch: the apron rises with her. */
export const inApron = figure({
  ...standingBuild,
  bodies: { apron: standingBuild.bodies.apron },
  breaths: {
    ...breaths,
    normal: rising({ ...calm, toPeak: 11, toRest: 12 }, [0.8, 0.8, 0.8]),
    watch: rising({ ...watchful, toPeak: 12, toRest: 12 }, [1.5, 0.9, 1]),
    tense: rising({ ...tense, toPeak: 12, toRest: 12, grin: sad.grin }, [1.5, 0.9, 1]),
    sob: rising(sad, [0.9, 0.8, 0.7]),
    laugh: rising(merry, [[1.3, 0.7], [1, 2], [1, 2, -2.1]]),
    clap: clap({ tall: 1.0112 }),
  },
}); // prettier-ignore

/** On a little table, on a garden chair. */
export const sitting = figure({
  ...sittingBuild,
  breaths: {
    ...breaths,
    normal: { ...calm, toPeak: 10, toRest: 11, peak: { ...calm.peak, tall: 1.006, farUp: [0, 0, 0] } },
    watch: { ...watchful, peak: { ...watchful.peak, tall: 1.015 } },
    tense: { ...tense, peak: { ...tense.peak, tall: 1.013 } },
    sob: { ...sad, peak: { ...sad.peak, tall: 1.017, farUp: [[3.9, 0, 1.3], [3.9, 0, 1.3], [3.9, 0, 1.3]] } },
    laugh: {
      ...merry,
      peak: {
        head: 4.9,
        headBy: [1.1, -3.3],
        tall: 1.016,
        lean: 0.7,
        nearUp: [[2.5, 0.5], [2.3, 2], [2.2, 2]],
        farUp: [[3.9, 1.7], [4.1, 1.7], [5, 1.7]],
      },
    },
    clap: clap({
      tall: 1.013,
      apart: { near: [[34.2, 29.2], [50.1, 86.7], [9.7, 46.7]], far: [[-32, 33.5], [-65.8, 85.3], [-30, 54.7]] },
      together: { near: [[34.4, 26.5], [48.5, 80.7], [0.8, 49.3]], far: [[-32.6, 31.2], [-62.7, 82.2], [-19.1, 65]] },
    }),
    think: {
      ...thoughtful,
      eyes: lookingHighLeft,
      pose: sittingBuild.chinInHand,
      peak: { head: 2.9, nearUp: [0, [0, -1.9], [0, -21.7]] },
      order: ({ near, head, far, body }) => [near.hand, head, near.forearm, near.upperArm, far.hand, body, far.forearm, far.upperArm],
    },
  },
}); // prettier-ignore

/** On the floor, by a basket. */
export const kneeling = figure({
  ...kneelingBuild,
  hair: pemmaHair2,
  breaths: {
    ...breaths,
    normal: {
      ...calm,
      toPeak: 11,
      toRest: 12,
      peak: { head: 2 },
      // Her hand lies on her lap
      order: (pemma) => [pemma.head, pemma.near.all, pemma.far.hand, pemma.body, pemma.far.forearm, pemma.far.upperArm],
    },
    watch: {
      ...watchful,
      toPeak: 13,
      toRest: 14,
      peak: { head: 1, headBy: [-0.1, -1.3], bodyBy: [0, -0.1], nearUp: [0.5, 0, 0], farUp: [0, 0, 0] },
    },
    tense: {
      ...tense,
      toPeak: 13,
      toRest: 14,
      peak: { head: 1, headBy: [-0.1, -1.3], bodyBy: [0, -0.3], nearUp: [0.5, 0, 0], farUp: [0, 0, 0] },
    },
    sob: {
      ...sad,
      grin: [1, 1],
      peak: {
        head: 3.2,
        headBy: [1.2, -2.7],
        grin: [1, 0.88],
        tall: 1.018,
        nearUp: [[2, 1], [1.8, 2], [2.1, 2]],
        farUp: [[2.3, 1], [2.2, 2], [2.7, 2]],
      },
    },
    laugh: {
      ...merry,
      peak: {
        head: 3.9,
        headBy: [-0.3, -3],
        tall: 1.018,
        nearUp: [[2.2, 1], [2, 1, -0.5], [2.2, 1, -0.9]],
        farUp: [[2.9, 1], [3, 1, -0.5], [3.4, 1, -0.9]],
      },
    },
    think: {
      ...thoughtful,
      pose: kneelingBuild.chinInHand,
      peak: { head: -3.9, headBy: [-0.1, 1.1], farUp: [0, [0, 3.3], [0, 29.9]] },
      order: (pemma) => [pemma.far.hand, pemma.head, pemma.near.all, pemma.body, pemma.far.forearm, pemma.far.upperArm],
    },
    hands: { normal: 0, tense: 0, sob: 1.5 },
  },
}); // prettier-ignore

/** By the leaves basket and at the tubs. */
export const atTubs = figure({ ...kneelingBuild, breaths: kneeling.breaths });

/** Where the parts of the rocking horse are as she sits on it. */
export const horseParts = {
  head: { x: -98.6, y: 94.4, scale: 1.151 },
  handle: { x: -147.2, y: 56.2, scale: 1.075 },
  body: { x: -43.1, y: 183.2, scale: 1.15 },
  rockers: { x: -32, y: 230, scale: 2.489 },
} as const;

/** Her shoulders rise, her hands stay where they are. */
const holdingOn = <B extends Breath>(breath: B): B => ({
  ...breath,
  peak: { ...breath.peak, nearUp: [2, 1, 0], farUp: [2, 1, 0] },
});

/** On the rocking horse. Parts of it lie between hers; only its rockers lie below her clips. */
export const onHorse = figure({
  ...onHorseBuild,
  hair: pemmaHair2,
  breaths: {
    ...breaths,
    normal: { ...slowly.normal, mouth: 'laughing', peak: { head: 2.2 } },
    watch: holdingOn(slowly.watch),
    tense: holdingOn(slowly.tense),
    sob: holdingOn(sad),
    laugh: holdingOn(merry),
  },
  order: ({ head, near, body, far }) => [
    [...head, ...near.all],
    horseHead.at(horseParts.head),
    body,
    horseBody.at(horseParts.body),
    far.hand,
    horseHandle.at(horseParts.handle),
    [far.forearm, far.upperArm],
  ],
});

/** In the living room she breathes slowly, too. */
export const onChair = figure({ ...onChairBuild, breaths: { ...sitting.breaths, ...slowly } });
export const onSofa = figure({ ...sittingBuild, breaths: { ...sitting.breaths, ...slowly } });

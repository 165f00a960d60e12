/** Pemma puts things where they belong: each leaves her hand in the frame in which the scene shows it in its new place. */
import { picture } from '../../../art/words.ts';
import { lookingAhead, lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { standing, type Pose } from '../../../cast/pemma/figure.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { all, playingSound, stop } from '../../../game/scripts.ts';
import { symbol, within } from '../../../stage/index.ts';
import { dustbinPlace, pemmaByDustbinPlace } from '../places.ts';
import { dustbin } from '../props.ts';
import { peelHanging, peelInHand } from './holding.ts';
import { done, reporting } from '../reports.ts';
import { setParts, shown } from '../words.ts';

/**
 * The milk is listed first and so lies over the bowl, squashed to about half its height (0.075
 * against 0.146) to look like a surface seen from the side. Move both pictures together, or the
 * milk slides out of the bowl.
 */
const catBowlInHand = symbol('milkplatcopy', {
  layers: [
    picture('animals/cat/cat-bowl-milk-leftovers').at({ x: -43.2, y: -26.4, scale: [0.146, 0.075] }),
    picture('animals/cat/cat-bowl-in-hand').at({ x: -51, y: -31, scale: 0.092 }),
  ],
});

/**
 * Only the far arm is set; the rest of her stands as in the empty pose of frame 23. By frame 9
 * this wrist goes from y 71.1 to -20, and the bowl, which has its own keyframes, from 64 to -53.
 * Retime or move one and the other must follow.
 */
const withBowl: Pose = { far: { wrist: [-79.9, 71.1], hand: 'softlyClosed' } };
/** Up on the tips of her toes, her arm clear of her face. */
const overBasin: Pose = {
  head: 8,
  lean: -4,
  tall: 1.04,
  far: { elbow: [-97, 38], wrist: [-121, -20], hand: 'softlyClosed' },
};

/** Mom looks round when it splashes. */
export const pemmaDropsBowlIntoBasin = symbol('Babystnd34dropmbowl', {
  frames: 24,
  layers: standing({
    dress: 'apron',
    eyes: { 0: lookingUpLeft.atFrame(0), 14: lookingUpLeft.inStepOnce(1), 23: lookingAhead },
    poses: { 0: withBowl, 9: overBasin, 14: overBasin, 23: {} },
    behind: catBowlInHand
      .named('milkC2')
      .at({ x: -130.8, y: 64, scale: 1.28, mirrored: true })
      .to(4, { x: -150, y: 19, skew: [3, 183] })
      .to(9, { x: -143.4, y: -53, skew: [6.5, 186.5] })
      .onFrames(0, 9),
  }),
  scripts: {
    // The bowl in her hand is last drawn in frame 9, so the one in the basin has to appear in
    // frame 10: earlier there would be two, later none. She still holds the pose until 14, and
    // reports only in 23, with her arm down again.
    10: () => setParts({ 'basin.milkC2': shown, mom3: 'look_baby4', table: shown, dirt: shown }),
    23: done('milkBowlDropped'),
  },
});

/**
 * From peelHanging her wrist moves by -74.6 and -12.8 in eight frames, and the peel by -74.8 and
 * -14.5, so it stays between her fingers.
 */
const overBin: Pose = {
  head: -9.7,
  faceBy: [-31.7, 8],
  lean: -3.3,
  near: { elbow: [-1.6, 74.1], wrist: [-55.2, 76.4], hand: 'holdingSmallThing' },
};
/**
 * The spread keeps head, face and lean, but `near` is replaced whole, so elbow, wrist and hand
 * must all be given again.
 */
const lettingGo: Pose = { ...overBin, near: { elbow: [-4, 80], wrist: [-61.1, 85.7], hand: 'nearClapping' } };
/** She looks after it. */
const watching: Pose = { ...lettingGo, head: -13, tall: 0.98 };
/** Where the peel leaves her hand. */
const peelOverBin = { x: -72.6, y: 93, turn: 3.2 } as const;

/**
 * There are two peels: one carried by her hand in frames 0 to 9, one falling by itself in 10 to
 * 18. Both are at peelOverBin when they change over, so nothing jumps. The outline cuts only the
 * falling one: its rounded bottom is at about y 160 (112.8 + 34.4 + 13), and the peel heads for
 * 198.1, so it sinks out of sight inside the bin. The clip stops and reports in its last frame,
 * when she stands straight again.
 */
export const pemmaThrowsPeelAway = symbol('Babystnd34dusbinbanana', {
  frames: 30,
  layers: standing(
    {
      dress: 'apron',
      poses: { 0: peelHanging, 8: overBin, 10: lettingGo, 17: watching, 21: watching, 29: {} },
    },
    (pemma) => [
      pemma.head,
      pemma.near.hand,
      within(
        { 0: null, 10: 'M-72 -90V34.4A57.6 13 0 0 0 43.3 34.4V-90Z', 19: null },
        [
          pemma.near.carries(peelInHand().to(8, peelOverBin).stayUntil(10).onFrames(0, 9)),
          peelInHand().at(peelOverBin).stayUntil(10).to(18, { x: -85.7, y: 198.1, turn: 16.4 }, -1).onFrames(10, 18),
        ],
        { x: -103.6, y: 112.8 },
      ),
      [pemma.near.forearm, pemma.near.upperArm],
      dustbin.atFrame(1).at(relativeToPemma(pemmaByDustbinPlace, dustbinPlace)),
      [pemma.body, ...pemma.far.all],
    ],
  ),
  scripts: { 29: all(stop, playingSound('dustbin'), reporting('bananaDropped')) },
});

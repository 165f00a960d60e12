/** Mom waits in the kitchen, in her apron: with empty hands, or with what she has just been given. */
import type { Layers } from '../../../cast/layers.ts';
import { eyesAhead, eyesDown, eyesLeft, standingEyes } from '../../../cast/mom/eyes.ts';
import { breath, standing, type Mom, type Pose, type Standing } from '../../../cast/mom/figure.ts';
import { laughing, worried } from '../../../cast/mom/moods.ts';
import { momBodyInApron } from '../../../cast/mom/parts.ts';
import { wipingCloth } from '../../../props/cutouts.ts';
import { symbol, type ClipSymbol, type Part } from '../../../stage/index.ts';
import { iceCreamCupInMomHand } from '../cutouts.ts';

/** Where her rigs show those clips in which she is seen from the other side. */
export const turnedMomAt = { x: 94.4, mirrored: true } as const;

type Order = (mom: Mom) => Layers<never>;

/** To where Pemma stands with the bowl. */
const eyesDownRight = standingEyes('mom_eye_01sideRcopy', { looks: [5.8, 1.6] });

/** How she holds things: other clips begin where these leave off. */
export const holdingCloth: Pose = { near: { wrist: [30, 52] } };
export const clothInHand = { x: 40, y: 58, scale: 0.75, mirrored: true } as const;
export const holdingCup: Pose = { near: { wrist: [36, 44] }, far: { wrist: [61, 34], hand: 'gripping' } };
export const hidingCup: Pose = {
  near: { wrist: [22, 46] },
  far: { wrist: [58, 21], bend: -122, handSize: 1.1, forearmLength: 0.8 },
};
export const holdingSpoon: Pose = { far: { wrist: [72, 30], hand: 'withSpoon' } };

const waiting = (
  name: string,
  pose: Pose,
  { eyes = eyesAhead, ...more }: Partial<Standing<never>> = {},
  order?: Order,
): ClipSymbol =>
  symbol(name, { frames: 27, layers: standing({ body: momBodyInApron, eyes, poses: breath(27, pose), ...more }, order) });

export const momWaiting = waiting('Mom_normalcopy5', {});
export const momLookingLeft = waiting('Mom_normalcopy4', {}, { eyes: eyesLeft });
export const momWithCloth = waiting('Mom_normalcopy6', holdingCloth, {
  eyes: eyesDownRight,
  held: wipingCloth.at(clothInHand),
});
export const cupInHand = () => iceCreamCupInMomHand.at({ x: 58, y: 24, scale: 0.948 });
export const momWithCup = waiting('Mom_normalice', holdingCup, { held: cupInHand() });
export const hiddenCup = () => iceCreamCupInMomHand.at({ x: 41, y: 24, scale: 0.902 });
/** Her far hand lies over the cup. */
export const withHandOver =
  (cup: Part): Order =>
  ({ head, near, far, body, hair }) => [
    head,
    [near.hand, near.forearm],
    far.hand,
    near.carries(cup),
    [near.upperArm, body],
    [far.forearm, far.upperArm],
    hair,
  ];
export const momHidingCup = waiting('Mom_normalicehide', hidingCup, { eyes: eyesDown }, withHandOver(hiddenCup()));
export const momWithSpoon = waiting('Mom_normalspoon', holdingSpoon);

export const momLaughing = laughing('Mom_happycopy', momBodyInApron);
export const momWorried = worried('Mom_tensecopy', 25, momBodyInApron);

/** Pemma with the photo of her granny: standing by the fish bowl, where she has picked it up, and on the sofa. */
import { lookingDown } from '../../../cast/pemma/eyes.ts';
import { onSofa, standingSlowly, type Pemma } from '../../../cast/pemma/figure.ts';
import { beginningToHold, framesToTake } from '../../../cast/pemma/beginning.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import type { Part } from '../../../stage/index.ts';
import { grannyPhoto } from '../props.ts';

/** She holds it before her by both ends, her fingers over it. */
export const handsOnPhoto = (y: number) =>
  ({ near: { wrist: [22, y + 2] }, far: { wrist: [-70, y + 2], hand: 'softlyClosed' } }) as const;
export const betweenHands =
  (photo: () => Part) =>
  ({ head, near, far, body }: Pemma) => [
    [...head, ...near.all, far.hand],
    far.carries(photo()),
    [body, far.forearm, far.upperArm],
  ];

const standing = handsOnPhoto(88);
const photoPlace = { x: -37, y: 100, scale: 1.42, turn: -3 } as const;
export const pemmaWithPhoto = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalphoto', tense: 'Babystnd34tensephoto', sob: 'Babystnd34sobingphoto' },
  {
    ...standing,
    order: betweenHands(() => grannyPhoto.at(photoPlace)),
    overrides: { normal: { eyes: lookingDown } },
  },
);
export const pemmaTakesPhoto = beginningToHold(
  standingSlowly,
  { ...standing, order: betweenHands(() => grannyPhoto.at(photoPlace).to(framesToTake, photoPlace)) },
  pemmaWithPhoto.normal,
);

export const handsOnLap = handsOnPhoto(110);
/** On the sofa she is mirrored, but her photo isn't. */
export const photoOnLap = () => grannyPhoto.at({ x: -32, y: 122, scale: 1.28, skew: [-3, -183] });
export const pemmaWithPhotoOnSofa = waiting(
  onSofa,
  { normal: 'Babysittingnormalphoto', tense: 'Babystnd34sittingtensecopy', sob: 'Babystnd34sittingsobingcopy' },
  { ...handsOnLap, order: betweenHands(photoOnLap) },
);

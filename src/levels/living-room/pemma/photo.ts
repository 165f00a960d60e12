/** Pemma with the photo of her granny: standing by the fish bowl, where she has picked it up, and on the sofa. */
import { lookingDown } from '../../../cast/pemma/eyes.ts';
import { onSofa, standingSlowly, type Pemma } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { grannyPhoto } from '../props.ts';

/** She holds it before her by both ends. */
const inHands = (y: number) =>
  ({
    near: { wrist: [22, y + 2] },
    far: { wrist: [-70, y + 2], hand: 'softlyClosed' },
    order: (pemma: Pemma) => [
      pemma.head,
      pemma.near.all,
      pemma.far.carries(grannyPhoto.at({ x: -32, y: y + 12, scale: 1.28, turn: -3 })),
      pemma.body,
      pemma.far.all,
    ],
  }) as const;

export const pemmaWithPhoto = waiting(
  standingSlowly,
  { normal: 'Babystnd34normalphoto', tense: 'Babystnd34tensephoto', sob: 'Babystnd34sobingphoto' },
  { ...inHands(88), but: { normal: { eyes: lookingDown } } },
);

export const pemmaWithPhotoOnSofa = waiting(
  onSofa,
  { normal: 'Babysittingnormalphoto', tense: 'Babystnd34sittingtensecopy', sob: 'Babystnd34sittingsobingcopy' },
  inHands(110),
);

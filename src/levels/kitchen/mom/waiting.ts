/** Mom waits in the kitchen, in her apron: with empty hands, or with what she has just been given. */
import { breathing, calm, merry, tense } from '../../../cast/mom/breath.ts';
import { eyesAhead, standingEyes } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { momBodyInApron } from '../../../cast/mom/parts.ts';
import { symbol } from '../../../stage/index.ts';
import { wipingClothInHand } from '../cutouts.ts';

/** Where her rigs place the clips that show her facing the other way. */
export const turnedMomAt = { x: 94.4, mirrored: true } as const;

/** To where Pemma stands with the bowl. */
const eyesDownRight = standingEyes('mom_eye_01sideRcopy', { looks: [5.8, 1.6] });

/** How she holds things. Other clips start from these poses. */
export const holdingCloth: Pose = { near: { wrist: [30, 52] } };
export const clothInHand = { x: 40, y: 58, scale: 0.75, mirrored: true } as const;
export const holdingSpoon: Pose = { far: { wrist: [72, 30], hand: 'withSpoon' } };

export const inApron = { ...calm, eyes: eyesAhead, body: momBodyInApron };

export const momWaiting = breathing('Mom_normalcopy5', standing, inApron);
/** How she bends over the table. */
export const bendingOverTable = { head: 10, lean: -6, tall: 0.88, far: { wrist: [30, 120] } } as const;
/** She straightens up from the table. The cloth starts just above the table's edge, which is drawn in front of her. */
export const momWithCloth = symbol('Mom_normalcopy6', {
  frames: 27,
  layers: standing({
    eyes: eyesDownRight,
    body: momBodyInApron,
    poses: {
      0: { ...bendingOverTable, near: { wrist: [35, 96], hand: 'flat' } },
      8: holdingCloth,
      16: { ...holdingCloth, ...calm.peak },
      26: holdingCloth,
    },
    held: wipingClothInHand.at({ ...clothInHand, x: 45, y: 112 }).to(8, clothInHand),
  }),
});
export const momWithSpoon = breathing('Mom_normalspoon', standing, { ...inApron, pose: holdingSpoon });

export const momLaughing = breathing('Mom_happycopy', standing, { ...merry, body: momBodyInApron });
export const momWorried = breathing('Mom_tensecopy', standing, { ...tense, body: momBodyInApron });

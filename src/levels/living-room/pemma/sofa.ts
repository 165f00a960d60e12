/** Pemma on the sofa beside Mom, to whom she hands the photo. */
import { lookingUpLeft } from '../../../cast/pemma/eyes.ts';
import { onSofa, type Pose } from '../../../cast/pemma/figure.ts';
import { waiting } from '../../../cast/pemma/waiting.ts';
import { relativeToPemma } from '../../../cast/standpoint.ts';
import { stop } from '../../../game/scripts.ts';
import { placeWithin, symbol } from '../../../stage/index.ts';
import { photoHandedOver } from '../mom-on-sofa/tasks.ts';
import { momOnSofaPlace, pemmaOnSofaPlace } from '../places.ts';
import { betweenHands, handsOnLap, handsOnPhoto, photoOnLap } from './photo.ts';

export const lookingAtMom = { overrides: { normal: { eyes: lookingUpLeft } } };
export const pemmaLooksAtMomOnSofa = waiting(onSofa, { normal: 'Babystnd34sittingnormalcopy2' }, lookingAtMom).normal;

const inMomHands = relativeToPemma(pemmaOnSofaPlace, placeWithin(momOnSofaPlace, photoHandedOver));
/** She takes it to her heart once more. */
const gathering: Pose = { head: -2, lean: 2, tall: 0.985, ...handsOnPhoto(100) };
const reaching: Pose = {
  head: -3,
  lean: -5,
  near: { wrist: [inMomHands.x! + 62, inMomHands.y! + 4] },
  far: { wrist: [inMomHands.x! + 44, inMomHands.y! + 30], hand: 'softlyClosed' },
};

/** Mom takes it in frame 8 of her own clip. */
export const pemmaGivesPhotoToMom = symbol('Babysittingphotomom', {
  frames: 18,
  layers: onSofa(
    { poses: { 0: handsOnLap, 2: gathering, 6: reaching, 11: reaching, 17: {} } },
    betweenHands(() => photoOnLap().to(6, inMomHands).onFrames(0, 7)),
  ),
  scripts: { 17: stop },
});

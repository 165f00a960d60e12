/** Mom folds clean clothes by the bed, lays them into the basket, and puts the white pile into the wardrobe. */
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { relativeToMom } from '../../../cast/standpoint.ts';
import { placeWithin, sequence, symbol, type ClipSymbol } from '../../../stage/index.ts';
import {
  foldedPile,
  foldingPemmaDress,
  foldingPinkStripedCloth,
  foldingWhiteCloth,
  foldingWhiteDress,
  foldingYellowDress,
  whitePile,
} from '../clothes.ts';
import { colourBasketPlace, momAtWardrobePlace, momByBedPlace, whitePileInWardrobePlace } from '../places.ts';
import { done, reporting } from '../reports.ts';
import { smoke } from '../smoke.ts';
import { setParts, shown } from '../words.ts';
import { holdingPlate as holding, pileInHands } from './holding.ts';

const gathering: Pose = { head: 9, lean: 2, tall: 0.975, near: { wrist: [26, 56] }, far: { wrist: [70, 58], hand: 'gripping' } };
/** High up and away from her, so that it falls smooth. */
const shaking: Pose = { head: -3, lean: 3, tall: 1.015, near: { wrist: [42, 34] }, far: { wrist: [92, 10], hand: 'gripping' } };
/** One half over the other, with both hands. */
const laying: Pose = { head: 12, lean: 3.5, tall: 0.97, near: { wrist: [30, 60] }, far: { wrist: [68, 62], hand: 'gripping' } };

/** Folds a cloth in a puff of smoke. `steps` gives its look by frame: spread out, half folded, folded. */
const foldingClip = (name: string, cloth: ClipSymbol, steps: Readonly<Record<number, number>>) =>
  symbol(name, {
    frames: 25,
    layers: standing({
      eyes: eyesDown,
      poses: { 0: {}, 3: holding, 6: gathering, 12: shaking, 18: laying, 24: holding },
      held: sequence(Object.fromEntries(Object.entries(steps).map(([frame, look]) => [frame, cloth.atFrame(look)])))
        .at(pileInHands)
        .stayUntil(3)
        .to(6, { x: 52, y: 66, skew: [-10, 0] })
        .to(12, { x: 72, y: 38, skew: [18, 0] })
        .to(18, { x: 54, y: 68, skew: [-6, 0] })
        .to(24, { ...pileInHands, skew: [0, 0] }),
      over: smoke.inStep(0).at({ x: 57.8, y: 36.3, scale: 0.563, alpha: 0.59 }).onFrames(0, 23),
    }),
    scripts: { 24: done('clothFold') },
  });

const dress = { 0: 0, 6: 2, 18: 1, 24: 3 };
const cloth = { 0: 0, 6: 2, 18: 3 };
export const momFoldsWhiteCloth = foldingClip('Mom_folding', foldingWhiteCloth, cloth);
export const momFoldsPinkStripedCloth = foldingClip('Mom_folding2', foldingPinkStripedCloth, cloth);
export const momFoldsWhiteDress = foldingClip('Mom_folding3', foldingWhiteDress, cloth);
export const momFoldsYellowDress = foldingClip('Mom_folding4', foldingYellowDress, dress);
export const momFoldsPemmaDress = foldingClip('Mom_folding5', foldingPemmaDress, dress);

const intoBasket = relativeToMom(momByBedPlace, placeWithin(colourBasketPlace, { x: 4, y: -66, scale: 1.7 }));
const overBasket: Pose = {
  head: 12,
  lean: 8,
  tall: 0.9,
  near: { wrist: [52, 104] },
  far: { wrist: [84, 98], hand: 'gripping' },
};
const lettingGo: Pose = { ...overBasket, near: { wrist: [52, 112] }, far: { wrist: [84, 106], hand: 'gripping' } };

/** The basket shows the pile as it leaves her hands. */
export const momFillsBasket = symbol('Mom_dropbedclouth', {
  frames: 22,
  layers: standing({
    eyes: eyesDown,
    poses: { 0: holding, 7: overBasket, 11: lettingGo, 15: lettingGo, 21: {} },
    held: foldedPile.named('cloth').at(pileInHands).to(11, intoBasket).onFrames(0, 11),
  }),
  scripts: { 12: reporting('showFoldCloth'), 21: done('clothDroppedM') },
});

const intoWardrobe = relativeToMom(momAtWardrobePlace, whitePileInWardrobePlace);
/** Pemma stands in front of Mom, so Mom holds the pile where it shows beside Pemma, and passes it over her head. */
const aside: Pose = { near: { wrist: [-4, 50] }, far: { wrist: [36, 42], hand: 'gripping' } };
const over: Pose = { head: 2, lean: 9, far: { wrist: [108, 12], hand: 'gripping', elbowUp: true } };
const reaching: Pose = { head: 8, lean: 13, tall: 0.97, far: { wrist: [136, 40], hand: 'gripping', elbowUp: true } };

export const momFillsWardrobe = symbol('Mom_clothdrop', {
  frames: 21,
  layers: standing({
    eyes: eyesDown,
    poses: { 0: {}, 3: aside, 7: over, 9: reaching, 13: reaching, 20: {} },
    held: whitePile
      .at({ x: 15, y: 48, scale: 0.855, mirrored: true })
      .stayUntil(3)
      .to(7, { x: 92, y: 12 })
      .to(9, intoWardrobe)
      .onFrames(0, 8),
  }),
  scripts: { 9: () => setParts({ white1: shown }), 20: done('foldDropped') },
});

/** Mom waits in the bedroom with something in her hands. */
import { breathing, calm } from '../../../cast/mom/breath.ts';
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { laidFlat, plate } from '../../../props/cutouts.ts';
import { symbol, type Part } from '../../../stage/index.ts';
import { foldedPile, whitePile } from '../clothes.ts';
import { cakeInMomHand, newDressInMomHand } from '../cutouts.ts';

/** Swaying, over and over. And still, for the ways on which somebody moves her. */
const swaying = (name: string, pose: Pose, held: readonly Part[] = []) => breathing(name, standing, { ...calm, pose, held });
const still = (name: string, pose: Pose, held: readonly Part[]) =>
  symbol(name, { layers: standing({ eyes: eyesDown, poses: { 0: pose }, held }) });

const holdingDress: Pose = { near: { wrist: [26, 26] } };
const dressInHand = () => [newDressInMomHand.at({ x: 44, y: 62 })];
export const momWithNewDress = swaying('Mom_normalwidnewdressinhand_l2', holdingDress, dressInHand());
export const momCarryingNewDress = still('Mom_normalD', holdingDress, dressInHand());

/** Both hands before her. */
export const holdingPlate: Pose = { near: { wrist: [30, 50] }, far: { wrist: [62, 44], hand: 'gripping' } };
export const emptyPlate = () => plate.at({ x: 50, y: 46, reg: [-8.6, 8.3], ...laidFlat(0.4) });
export const cakeInHands = () => [cakeInMomHand.at({ x: 50, y: 38 }), emptyPlate()];
export const momWithCake = swaying('Mom_normalcake', holdingPlate, cakeInHands());
export const momCarryingCake = still('Mom_normalcakecopy', holdingPlate, cakeInHands());

export const pileInHands = { x: 47, y: 52 } as const;
export const momWithWhitePile = swaying('Mom_normalclothbanch', holdingPlate, [
  whitePile.at({ ...pileInHands, scale: 0.855, mirrored: true }),
]);
export const momWithFoldedPile = swaying('Mom_normalcloth', holdingPlate, [foldedPile.at(pileInHands)]);

export const momWithCandy = swaying('Mom_normalcopycndy', { far: { wrist: [74, 26], hand: 'withCandy' } });

/** Mom waits in the bedroom with something in her hands. */
import { breathing, calm } from '../../../cast/mom/breath.ts';
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { symbol, type Part } from '../../../stage/index.ts';
import { newDressInMomHand } from '../cutouts.ts';

/** Swaying, over and over. And still, for the ways on which somebody moves her. */
export const swaying = (name: string, pose: Pose, held: readonly Part[] = []) =>
  breathing(name, standing, { ...calm, pose, held });
export const still = (name: string, pose: Pose, held: readonly Part[]) =>
  symbol(name, { layers: standing({ eyes: eyesDown, poses: { 0: pose }, held }) });

export const holdingDress: Pose = { near: { wrist: [26, 26] } };
export const dressInHand = () => [newDressInMomHand.at({ x: 44, y: 62 })];
export const momWithNewDress = swaying('Mom_normalwidnewdressinhand_l2', holdingDress, dressInHand());
export const momCarryingNewDress = still('Mom_normalD', holdingDress, dressInHand());

/** Both hands before her. */
export const holdingPlate: Pose = { near: { wrist: [30, 50] }, far: { wrist: [62, 44], hand: 'gripping' } };

export const pileInHands = { x: 47, y: 52 } as const;

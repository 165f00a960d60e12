/** Mom waits in the bedroom with something in her hands. */
import { breathing, calm } from '../../../cast/mom/breath.ts';
import { eyesDown } from '../../../cast/mom/eyes.ts';
import { standing, type Pose } from '../../../cast/mom/figure.ts';
import { symbol, type Part } from '../../../stage/index.ts';
import { newDressInMomHand } from '../cutouts.ts';

/** Swaying while she waits, and still for the moment in which she sets off or arrives. */
export const swayingClip = (name: string, pose: Pose, held: readonly Part[] = []) =>
  breathing(name, standing, { ...calm, pose, held });
export const stillClip = (name: string, pose: Pose, held: readonly Part[]) =>
  symbol(name, { layers: standing({ eyes: eyesDown, poses: { 0: pose }, held }) });

export const holdingDress: Pose = { near: { wrist: [26, 26] } };
export const dressInHand = () => [newDressInMomHand.at({ x: 44, y: 62 }).hanging({ from: [-18, -34], to: [0, 42] })];
/** She holds it up and looks it over, and has it as before when she sets off. */
const admiring: Pose = { head: 11, lean: 3, tall: 1.01, near: { wrist: [34, 8], turn: 47 } };
export const momWithNewDress = symbol('Mom_normalwidnewdressinhand_l2', {
  frames: 27,
  layers: standing({
    eyes: eyesDown,
    poses: { 0: holdingDress, 7: admiring, 10: admiring, 15: holdingDress, 26: holdingDress },
    held: dressInHand(),
  }),
});
export const momCarryingNewDress = stillClip('Mom_normalD', holdingDress, dressInHand());

/** Both hands before her. */
export const holdingPlate: Pose = { near: { wrist: [30, 50] }, far: { wrist: [62, 44], hand: 'gripping' } };

export const pileInHands = { x: 47, y: 52 } as const;

/** What the kitchen's clips report to its moves. */
import { reportFunctions } from '../../game/scripts.ts';

export type Report =
  // Mom washes
  | 'momCameIn'
  | 'soapDone'
  | 'momWashUDone'
  | 'utensilCleaned'
  | 'dropInWetRack'
  | 'washUComplete'
  | 'canPemma1Help'
  | 'momSaidHelp1'
  // Pemma dries
  | 'dryUtensilDrop'
  | 'dishDryDone'
  | 'lickingDone'
  // The cat and the milk
  | 'catCame'
  | 'catMilkDone'
  | 'scoldKitty'
  | 'milkBowlDropped'
  | 'bananaDropped'
  // Ice cream
  | 'needHelpMom'
  | 'letsEnjoy'
  | 'pemmaAteIceC'
  | 'pemmaTookIceC'
  | 'momAteIceC'
  // Clips that no move starts
  | 'chairSet'
  | 'cupPlaced'
  | 'momTookDish'
  | 'placedSalad'
  | 'pemmaHangedSpoon'
  | 'momPlacedDish'
  | 'pemmaSaidOk'
  | 'giveUtensils'
  | 'waitKitty'
  | 'momSurprise'
  | 'watMom'
  | 'iceCDropped';

export const { report, reporting, done, afterPasses } = reportFunctions<Report>();

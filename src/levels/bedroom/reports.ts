/** What the bedroom's clips report to its moves. */
import { reportFunctions } from '../../game/scripts.ts';

export type Report =
  // Mom dusts, folds and finds a new dress
  | 'cupboardCleanedM'
  | 'clothFold'
  | 'showFoldCloth'
  | 'clothDroppedM'
  | 'newDress'
  | 'goOutWidDress'
  | 'rockerThinkDone'
  // Pemma puts away the toys
  | 'showSoftToy'
  | 'softToyDropped'
  | 'dusterDoneB'
  | 'showHardToy'
  | 'hardToyDropped'
  // The laundry, and the rabbit at the curtain
  | 'showDirty'
  | 'dirtyDropped'
  | 'angryDone'
  | 'shoutOnRabbit'
  | 'rabbitRan'
  | 'curtainDropped'
  // At the table and by the pillow
  | 'pencilDone'
  | 'pilePaper'
  | 'pillowDone'
  | 'momCameIn'
  | 'momSaidURGud'
  | 'pemma6SaidThanx'
  // Both at the wardrobe
  | 'pemmaReachedCupboard'
  | 'foldDropped'
  | 'foldDroppedH'
  | 'pemma4SaidThanx'
  | 'candyDone'
  // Clips that no move starts
  | 'watMom'
  | 'letsDance'
  | 'danceDone'
  | 'wannaHelp'
  | 'separateCloths'
  | 'showCleanClothW'
  | 'showCleanClothC'
  | 'clothDroppedH'
  | 'momSaidThanku'
  | 'thinkDone'
  | 'greatJob'
  | 'plateGone'
  | 'cakeDone'
  | 'goodJob'
  | 'hurrayDone'
  | 'gotoLivingRoom';

export const { report, reporting, done, afterPasses } = reportFunctions<Report>();

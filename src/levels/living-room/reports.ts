/** What the living room's clips report to its moves. */
import { reportFunctions } from '../../game/scripts.ts';

export type Report =
  // Air and juice
  | 'acDone'
  | 'glass1Filled'
  | 'glass2Filled'
  | 'juiceDoneH'
  | 'juiceDoneM'
  // Mom cleans the room
  | 'cleanerDone'
  | 'stopPlaying'
  | 'momGoneBasket'
  | 'momCameBack'
  // Pemma tidies up
  | 'showSoftToy'
  | 'softToyDropped'
  | 'dirtyTable'
  | 'flowerDone'
  | 'bookDone'
  | 'momGonnaShout'
  | 'shoeDone'
  | 'pemma5ThinkDone'
  | 'foodDone'
  | 'foodGone'
  // The photo and the album
  | 'whoZWithGranny'
  | 'momTookPhoto'
  | 'itsYou'
  | 'giveItToMe'
  | 'pemma7SaidOk1'
  | 'albumDone'
  // Clips that no move starts
  | 'gotEnergy'
  | 'putDirtyM'
  | 'yesMom'
  | 'gotUp'
  | 'watzRemaining'
  | 'gonnaCleanTV'
  | 'pemma5SaidOk'
  | 'comeHere'
  | 'itsMe'
  | 'pemma7SaidOk'
  | 'goBackyard';

export const { report, reporting, done, afterPasses } = reportFunctions<Report>();

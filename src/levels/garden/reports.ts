/** What the garden's clips report to its moves. */
import { reportFunctions } from '../../game/scripts.ts';

export type Report =
  // Mom hangs up the laundry and the swing, and rakes
  | 'showCleanCloth'
  | 'cleanClothDropped'
  | 'swingAttached'
  | 'rakeDone'
  | 'scoldPemma1'
  | 'sorry1'
  // At the table, into the house and out again
  | 'cleanerDone'
  | 'tableCleaned'
  | 'inHouseWidSmoothie'
  | 'cameOutside'
  | 'greatJob'
  | 'pemma6SaidThanx'
  // Pemma washes her toys, and is hungry
  | 'showSoftToy'
  | 'softToyDropped'
  | 'showCleanToy'
  | 'cleanToyDropped'
  | 'cleanWaterDone'
  | 'hungryDone'
  | 'cookieDone'
  | 'pemma7GettingBore'
  | 'pemma7thinkDone'
  // Bat and ball
  | 'ballPlaced'
  | 'hitBallNear'
  | 'hitBallFar'
  | 'pemma1thinkDone'
  // Leaves, rabbit and dustbin
  | 'leavesDropped'
  | 'rabbitCame'
  | 'scoldRabbit'
  | 'putRabbit'
  | 'dustbinDone'
  // The swing, and the toys on the rack
  | 'swingTalkDone'
  | 'showHangToy'
  | 'hangToyDone'
  // Clips that no move starts
  | 'mayIHelp'
  | 'sureBaby'
  | 'yesMom1'
  | 'chairSet'
  | 'watMom'
  | 'washToy'
  | 'okMom'
  | 'dontPlay'
  | 'pinGave'
  | 'pinDropped'
  | 'greatWork'
  | 'letsRest'
  | 'pemma7SaidYes'
  | 'milkShakeDone';

export const { report, reporting, done, afterPasses } = reportFunctions<Report>();

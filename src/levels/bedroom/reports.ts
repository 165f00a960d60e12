/** What the bedroom's clips report to its moves. */
import { reports } from '../../game/scripts.ts';

export type Report = 'rockerThinkDone';

export const { report, reporting, done, afterPasses } = reports<Report>();

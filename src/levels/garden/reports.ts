/** What the garden's clips report to its moves. */
import { reports } from '../../game/scripts.ts';

export type Report = 'pemma7thinkDone' | 'rabbitCame' | 'swingTalkDone';

export const { report, reporting, done, afterPasses } = reports<Report>();

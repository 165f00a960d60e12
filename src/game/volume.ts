import { state } from './state.ts';

/** The master volumes. */
export const volume = {
  on: 1,
  /** During an advertisement, and after the app has come back until the sound is turned up again. */
  low: 0.001,
  silent: 0.0001,
} as const;

/** Whether there may be sound: not if it is switched off, nor during an advertisement or a pause, nor on a phone held upright. */
export const mayBeHeard = (): boolean => state.isSound && !state.isAdPlaying && state.lockGame === null && !state.Paused;

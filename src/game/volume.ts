import { state } from './state.ts';

/** The master volumes. */
export const volume = {
  on: 1,
  /** While an advertisement shows, and after the app has come back until something gives the sound back. */
  low: 0.001,
  silent: 0.0001,
} as const;

/** Nothing speaks against sound: neither its switch, nor an advertisement, a phone held upright or a pause. */
export const mayBeHeard = (): boolean => state.isSound && !state.isAdPlaying && state.lockGame === null && !state.Paused;

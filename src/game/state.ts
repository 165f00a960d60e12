/**
 * The state that the shell, the rules and the clips share. One object: the page's global `tidora` shows it, and a
 * console, the app container or an automated player reads the running game through it.
 */
import type { Clip } from '../stage/clip.ts';

/** Who wants something done: Pemma or Mom. The cat of the kitchen and the rabbit only wait. */
export type Side = 'H' | 'M';

/**
 * What belongs to one play of a level. Every level starts from this, whatever was played before. Told as a function, so that
 * each play gets lists of its own.
 */
export const freshPlay = () => ({
  /** What still happens in this play, and in how many ticks: see `later`. */
  pending: [] as Pending[],
  /** Everybody laughs: soon the level is won. */
  isHappy: false,
  happyCnt: 0,
  endGame: false,

  // The pending task: one channel in levels 1 and 2; Mom's own in 3 and 4, Pemma's own in 4
  nextAction: '',
  nextActionM: '',
  nextActionH: '',

  // Waiting and hints. Who "is waiting" has nothing to wish for.
  isWaitingH: true,
  isWaitingM: false,
  isWaitingC: true,
  isWaitingR: true,
  /** Ticks since somebody last got on. */
  responseTimeH: 0,
  responseTimeM: 0,
  responseTimeC: 0,
  showhintH: false,
  showhintM: false,
  hintCntH: 0,
  hintCntM: 0,

  // The carry
  /** What follows the finger. */
  dragObject: null as Clip | null,
  /** The thing on stage that it stands for. */
  targetObject: null as Clip | null,
  /** The big hand follows the mouse. */
  showHand: true,
});

interface Pending {
  ticks: number;
  readonly act: () => void;
}

export const state = {
  ...freshPlay(),

  // The page and the device
  isSound: true,
  Paused: false,
  /** The app is in the foreground. */
  active: true,
  gameStarted: false,
  isAdPlaying: false,
  /** 1 while the phone is held upright, else null. */
  lockGame: null as 1 | null,
  gameMode: undefined as 'portrait' | 'landscape' | undefined,
  isMobile: undefined as boolean | undefined,
  detectDevice: 'windows' as 'windows' | 'Android' | 'IOS',
  fullScreenMode: false,
  showLink: true,
  isAdBlocker: false,

  // Flow
  currentLevel: 1,
  maxLevel: 4,
  levelupDone: false,
  /** Pemma laughs once a game on the welcome screen. */
  entrycnt: 1,
  setting_open: false,
  root: null as Clip | null,
  welcome: null as Clip | null,
  instruction: null as Clip | null,
  creditScreen: null as Clip | null,
  levelInstruction: null as Clip | null,
  youWin: null as Clip | null,
  levelUp: null as Clip | null,
  /** The level on stage, none on every other screen. */
  currentStep: null as Clip | null,
  /** The screen or level on top. */
  currentScreen: null as Clip | null,
};

/** A new game begins, with the first level. */
export function resetGame(): void {
  Object.assign(state, freshPlay(), { currentLevel: 1, entrycnt: 1, setting_open: false });
}

/**
 * The state that the shell, the rules and the clips share. It is one object, which the page's global `tidora` exposes: through it
 * a console, the app container or an automated player can read the running game.
 */
import type { Clip } from '../stage/clip.ts';

/** Who wants something: H is Pemma, M is Mom. The kitchen's cat (C) and the rabbit (R) only wait. */
export type Side = 'H' | 'M';

/** The state of one play of a level, as every level starts. It is a function so that each play gets its own lists. */
export const initialLevelState = () => ({
  /** Actions that are still to come in this play: see `later`. */
  pending: [] as Pending[],
  /** Everybody laughs: soon the level is won. */
  isHappy: false,
  happyCnt: 0,
  endGame: false,

  // The current wish: one field for both in levels 1 and 2, Mom's own in 3 and 4, Pemma's own in 4
  nextAction: '',
  nextActionM: '',
  nextActionH: '',

  // Waiting and hints. `isWaitingH` is true while Pemma does not mind waiting, and so on
  isWaitingH: true,
  isWaitingM: false,
  isWaitingC: true,
  isWaitingR: true,
  /** Ticks since somebody's wish or mood last changed. */
  responseTimeH: 0,
  responseTimeM: 0,
  responseTimeC: 0,
  showhintH: false,
  showhintM: false,
  hintCntH: 0,
  hintCntM: 0,

  // Carrying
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
  ...initialLevelState(),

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
  /** Counts Pemma's laughs on the welcome screen, from 1: she can be heard only the first time in a game. */
  entrycnt: 1,
  setting_open: false,
  root: null as Clip | null,
  welcome: null as Clip | null,
  instruction: null as Clip | null,
  creditScreen: null as Clip | null,
  levelInstruction: null as Clip | null,
  youWin: null as Clip | null,
  levelUp: null as Clip | null,
  /** The level on stage; null on all other screens. */
  currentStep: null as Clip | null,
  /** The screen or level on stage, under the level-up panel if that is open. */
  currentScreen: null as Clip | null,
};

/** A new game begins, with the first level. */
export function resetGame(): void {
  Object.assign(state, initialLevelState(), { currentLevel: 1, entrycnt: 1, setting_open: false });
}

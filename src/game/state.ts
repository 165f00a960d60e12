/**
 * The state that the shell, the rules and the clips share. One object: the page's global `tidora` shows it, and a
 * console, the app container or an automated player reads the running game through it.
 */
import type { Clip } from '../stage/clip.ts';

/** Who wants something done: Pemma or Mom. The cat of the kitchen and the rabbit only wait. */
export type Side = 'H' | 'M';

/** What a new game and Replay put back. Told as a function, so that every reset gets lists of its own. */
export const freshPlay = () => ({
  // How a level runs
  /** The first-action delay of a level is running. */
  canShow: false,
  orderWait: 0,
  /** A laugh is being counted: the end of a level, or a happy moment within it. */
  isHappy: false,
  happyCnt: 0,
  endGame: false,
  /** The one counter that all timed steps of a level share. */
  loopCnt: 0,
  loopCntR: 0,
  /** Passes of the clips that count them: thinking, talking, eating. */
  loopCnt1: 0,
  isCan1: false,
  isCan2: false,
  isCan3: false,
  isCan4: false,
  isCan5: false,
  isCan6: false,
  isCan7: false,
  isCan01: false,
  isCan02: false,
  isCan03: false,
  isCan04: false,
  isCan05: false,
  isCan06: false,
  isCan07: false,

  // The pending task: one channel in levels 1 and 2; Mom's own in 3 and 4, Pemma's own in 4
  nextAction: '',
  nextActionM: '',
  nextActionH: '',

  // Waiting and hints
  isWaitingH: true,
  isWaitingM: false,
  isWaitingC: true,
  isWaitingR: true,
  responseTimeH: 0,
  responseTimeM: 0,
  responseTimeC: 0,
  responseTimeR: 0,
  changeExp: false,
  showhintH: false,
  showhintM: false,
  hintCntH: 0,
  hintCntM: 0,

  // Which of Pemma's and Mom's places is taken
  posH1: false,
  posH2: false,
  posH3: false,
  posH4: false,
  posH5: false,
  posH6: false,
  posH7: false,
  posH8: false,
  posM1: false,
  posM2: false,
  posM3: false,
  posM4: false,
  posM5: false,
  posC1: false,
  posR1: false,
  posR2: false,

  // The carry
  dragObject: null as Clip | null,
  targetObject: null as Clip | null,
  canPick: false,
  showHand: true,

  // The kitchen
  momUArray: [] as string[],
  dryArray: [] as string[],
  dropArray: [] as string[],
  currentUtensil: '',
  momUCnt: 0,
  loopCnt2: 0,
  talkB1: false,
  baby2UCnt: 0,
  baby2U1Cnt: false,
  giveOrd: false,
  crntUtensilH: '',

  // Screens
  setting_open: false,
  isReplay: false,
});

export type PlayState = ReturnType<typeof freshPlay>;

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

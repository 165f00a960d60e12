/**
 * Where the page and the game meet. The library's script tells which clip is the whole game; that clip's first frame sets
 * the controller up, which enters here what the page may ask of it.
 */
import type { ClipSymbol, Part } from '../stage/index.ts';

interface Controller {
  /** A new game, from the welcome screen. */
  createWelcome(): void;
  /** Silences the game and, while a level is in play, freezes it under the pause overlay. */
  callPause(): void;
  /** The overlay has been tapped away. */
  callUnpause(): void;
  /** A reward video has begun: the way to the next level is open. */
  levelupLockUnlock(): void;
}

const nothing = () => {};

/** Until the set-up has run, nothing happens. */
export const controller: Controller = {
  createWelcome: nothing,
  callPause: nothing,
  callUnpause: nothing,
  levelupLockUnlock: nothing,
};

let isSetUp = nothing;

/** Comes with the first tick, which may be long after the stage: a page in a background tab hardly ticks. */
export const controllerReady = new Promise<void>((resolve) => (isSetUp = resolve));

export function setUpController(own: Controller): void {
  Object.assign(controller, own);
  isSetUp();
}

/** What the library's script brings. */
export interface GameClips {
  /** The whole game. */
  readonly mainStage: ClipSymbol;
  /** All screens and levels that are ever laid on it. */
  readonly screens: readonly ClipSymbol[];
  /** Those that may come soon in a new game. */
  readonly firstScreens: readonly (ClipSymbol | Part)[];
}

export let bringGameClips: (clips: GameClips) => void;

export const gameClips = new Promise<GameClips>((resolve) => (bringGameClips = resolve));

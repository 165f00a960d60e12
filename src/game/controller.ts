/**
 * Where the page and the game meet. The script `src/tidora.ts` brings the clip that is the whole game. That clip's first frame
 * sets up the controller, which registers here the functions that the page may call.
 */
import type { ClipSymbol, Part } from '../stage/index.ts';

interface Controller {
  /** A new game, from the welcome screen. */
  createWelcome(): void;
  /** Silences the game and, while a level is in play, freezes it under the pause overlay. */
  callPause(): void;
  /** The player has tapped the overlay away. */
  callUnpause(): void;
  /** Called when a reward video begins: opens the way to the next level. */
  levelupLockUnlock(): void;
}

const nothing = () => {};

/** Until the controller is set up, these do nothing. */
export const controller: Controller = {
  createWelcome: nothing,
  callPause: nothing,
  callUnpause: nothing,
  levelupLockUnlock: nothing,
};

let markReady = nothing;

/** Resolves at the first tick. That may be long after the stage was made: a page in a background tab hardly ticks. */
export const controllerReady = new Promise<void>((resolve) => (markReady = resolve));

export function setUpController(own: Controller): void {
  Object.assign(controller, own);
  markReady();
}

/** What the script `src/tidora.ts` brings. */
export interface GameClips {
  /** The whole game. */
  readonly mainStage: ClipSymbol;
  /** All screens and levels that are ever shown on it. */
  readonly screens: readonly ClipSymbol[];
  /** Those that a new game may show soon. */
  readonly firstScreens: readonly (ClipSymbol | Part)[];
}

export let provideGameClips: (clips: GameClips) => void;

export const gameClips = new Promise<GameClips>((resolve) => (provideGameClips = resolve));

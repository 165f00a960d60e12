/** Starts the game: stage and ticker, first layout, welcome screen, music. */
import { controller, controllerReady, type GameClips } from '../game/controller.ts';
import { handles, playSound, sound } from '../game/sounds.ts';
import { state } from '../game/state.ts';
import { volume } from '../game/volume.ts';
import { Clip, Stage } from '../stage/index.ts';
import { contextOf } from '../stage/canvas.ts';
import { listenTo } from '../stage/pointer.ts';
import { run } from '../stage/ticker.ts';
import { canvas, gameContainer, preloader_pemmaContainer } from './elements.ts';
import { followFullScreen } from './full-screen.ts';
import { setLayoutMode, startLayout } from './layout.ts';

/** `callback` runs after the first layout. */
export function createGameStage({ mainStage }: GameClips, callback: () => void): void {
  const stage = new Stage(new Clip(mainStage));
  listenTo(canvas, stage);
  startLayout(stage);
  setLayoutMode(state.isMobile ? 'stretch' : 'fit');
  followFullScreen();
  run(stage, contextOf(canvas), isCovered);
  setTimeout(callback, 100);
}

/** Whether the game is in the background, or hidden by the pause overlay or the hint to turn the phone. */
const isCovered = (): boolean => !state.active || state.Paused || state.lockGame !== null;

export async function onClick(): Promise<void> {
  await controllerReady;
  controller.createWelcome();
  canvas.style.display = 'block';
  setTimeout(() => {
    preloader_pemmaContainer.style.display = 'none';
    gameContainer.style.background = 'white';
    // A phone that is held upright stays silent until it is turned
    sound.volume = state.lockGame ? volume.silent : volume.on;
    handles.welcomeMSC = playSound('welcomeSound', -1);
  }, 50);
}

/** The page around the game: pause overlay, pointer, guards, and the start once everything has loaded. */
import { gameClips } from './game/controller.ts';
import { usePage } from './game/page.ts';
import { playSound, sound, stopSound } from './game/sounds.ts';
import { expose } from './game/tidora.ts';
import { loaded } from './shell/boot.ts';
import { blackpatch } from './shell/elements.ts';
import { fullScreen } from './shell/full-screen.ts';
import { guardPage } from './shell/guards.ts';
import { makeResponsive } from './shell/layout.ts';
import { hideMouse, onTap, showBlackPatch, showMouse } from './shell/overlay.ts';
import { preparePictures } from './shell/sharpness.ts';
import { createGameStage, onClick } from './shell/start.ts';

usePage({ hideMouse, showMouse, showBlackPatch, preparePictures, fullScreen });
expose(sound);
expose({ playSound, stopSound, hideMouse, showMouse, showBlackPatch, makeResponsive, mainShared: '%shared%' });
guardPage();

// The stage needs both the clips and everything `loaded` waits for, so neither is used before both
// promises are fulfilled. `Promise.all` keeps the order of its list: `clips` is the first result,
// and the second is dropped. Should either promise reject, this callback doesn't run, and there is
// neither a tap handler nor a stage.
void Promise.all([gameClips, loaded]).then(([clips]) => {
  blackpatch.addEventListener('click', onTap);
  createGameStage(clips, onClick);
});

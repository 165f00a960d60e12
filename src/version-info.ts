/** The page's first script: it loads everything else and connects to the app around the page. */
import { memoryHeld, pictures } from './art/pictures.ts';
import { host, type AppContainer } from './container/container.ts';
import { HouseCard } from './container/house-card.ts';
import { messageBar } from './container/message-bar.ts';
import { standIn } from './container/stand-in.ts';
import { expose, gameName } from './game/tidora.ts';
import { game, initGame } from './shell/boot.ts';
import { getMobileOperatingSystem } from './shell/device.ts';
import { gameContainer } from './shell/elements.ts';
import { onPause, onReady, onResume } from './shell/life-cycle.ts';

declare global {
  interface Window {
    appContainer?: AppContainer;
  }
}

expose({
  shared: '%shared%',
  game,
  gameName,
  images: pictures,
  memoryHeld,
  getMobileOperatingSystem,
  onPause,
  onReady,
  onResume,
});
host.fallback = { ads: new HouseCard(gameContainer), messages: messageBar(gameContainer) };
host.container = window.appContainer ?? { ...standIn(), ...host.fallback };
void host.container.ready.then(onReady);
// A picture that never finishes loading must not hold up the game
void Promise.race([
  new Promise((resolve) => addEventListener('load', resolve)),
  new Promise((resolve) => setTimeout(resolve, 5000)),
]).then(initGame);

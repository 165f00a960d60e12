/*
 * Asks the browser to enter or leave full screen; state, layout and button follow only on its
 * `fullscreenchange` event, so leaving with the Escape key counts too.
 */
import type { FullScreen } from '../game/page.ts';
import { state } from '../game/state.ts';
import { toogleFullScreenBtn } from '../links/buttons.ts';
import { setLayoutMode } from './layout.ts';

const fail = () => alert('Please try after sometime');

export const fullScreen: FullScreen = {
  get isPossible() {
    return document.fullscreenEnabled;
  },
  get isOn() {
    return Boolean(document.fullscreenElement);
  },
  request: () => void document.documentElement.requestFullscreen().catch(fail),
  // Reads `this`, so it has to be called as a method of `fullScreen`.
  toggle() {
    if (this.isOn) void document.exitFullscreen();
    else this.request();
  },
};

export function followFullScreen(): void {
  document.addEventListener('fullscreenchange', () => {
    // Here the stored mode, the layout and the button stay as they were.
    if (state.detectDevice === 'IOS') return;
    state.fullScreenMode = fullScreen.isOn;
    setLayoutMode(fullScreen.isOn ? 'stretch' : 'fit');
    toogleFullScreenBtn();
  });
}

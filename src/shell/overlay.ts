/** The picture of sleeping Pemma that lies over a paused game until somebody taps it, and the page's pointer. */
import { controller } from '../game/controller.ts';
import type { Page } from '../game/page.ts';
import { playSound } from '../game/sounds.ts';
import { blackpatch } from './elements.ts';

export function showBlackPatch(which: 1 | 2): void {
  blackpatch.classList.toggle('shown', which !== 1);
}

export function onTap(): void {
  playSound('clickSound');
  showBlackPatch(1);
  controller.callUnpause();
}

export const hideMouse = (): void => void (document.body.style.cursor = 'none');
export const showMouse: Page['showMouse'] = (shape = 'default') => void (document.body.style.cursor = shape);

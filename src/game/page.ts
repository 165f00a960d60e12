/**
 * What the game needs from the page around the canvas. The page registers its functions once. Without a page (in tests and tools)
 * they do nothing, and the game goes on as usual.
 */
import type { ClipSymbol, Part } from '../stage/index.ts';

export interface Page {
  /** Hides the page's pointer where the game draws something in its place. */
  hideMouse(): void;
  /** As an arrow, or as a hand over what can be pressed. */
  showMouse(shape?: 'default' | 'pointer'): void;
  /** 1 hides the pause overlay, 2 shows it. */
  showBlackPatch(which: 1 | 2): void;
  /** Lists all that is shown now or may be shown soon: only pictures for these are kept at full size. */
  preparePictures(screens: readonly (ClipSymbol | Part)[]): void;
  readonly fullScreen: FullScreen;
}

export interface FullScreen {
  readonly isPossible: boolean;
  readonly isOn: boolean;
  request(): void;
  toggle(): void;
}

const nothing = () => {};

export const page: Page = {
  hideMouse: nothing,
  showMouse: nothing,
  showBlackPatch: nothing,
  preparePictures: nothing,
  fullScreen: { isPossible: false, isOn: false, request: nothing, toggle: nothing },
};

export function usePage(own: Page): void {
  Object.assign(page, own);
}

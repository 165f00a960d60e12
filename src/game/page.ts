/**
 * What the game asks of the page around the canvas. The page enters its answers once; without one (in tests and tools)
 * nothing happens, and the game goes on as usual.
 */
import type { ClipSymbol, Part } from '../stage/index.ts';

export interface Page {
  /** The pointer disappears wherever the game draws one of its own. */
  hideMouse(): void;
  /** As an arrow, or as a hand over what can be pressed. */
  showMouse(shape?: 'default' | 'pointer'): void;
  /** 1 parks the pause overlay, 2 shows it. */
  showBlackPatch(which: 1 | 2): void;
  /** This is shown now or may come soon, and nothing else. */
  expect(screens: readonly (ClipSymbol | Part)[]): void;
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
  expect: nothing,
  fullScreen: { isPossible: false, isOn: false, request: nothing, toggle: nothing },
};

export function usePage(own: Page): void {
  Object.assign(page, own);
}

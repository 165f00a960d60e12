/** A child's hands rest anywhere and press long: the page itself never scrolls, zooms, opens a menu or comes along. */
import { anim_container, portraitDiv, preloader_pemmaContainer } from './elements.ts';

const preventDrag = (event: Event): void => event.preventDefault();

export function guardPage(): void {
  addEventListener('contextmenu', (event) => {
    event.preventDefault();
    event.stopPropagation();
  });
  addEventListener('dragstart', preventDrag);
  addEventListener('touchmove', preventDrag, { passive: false });
  // Otherwise the browser adds mouse events of its own to a touch
  for (const element of [anim_container, portraitDiv, preloader_pemmaContainer])
    element.addEventListener('touchstart', preventDrag, { passive: false });
  // A small finger slides while it taps, or brings another one: no browser takes that for a click. The stage has its own touches.
  addEventListener('touchend', (event) => {
    const touched = event.target as HTMLElement;
    if (anim_container.contains(touched)) return;
    event.preventDefault();
    touched.click();
  });
}

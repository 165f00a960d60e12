/** Children rest their hands on the screen and press long: the page must not scroll, zoom, open a menu or be dragged. */
import { anim_container, portraitDiv, preloader_pemmaContainer } from './elements.ts';

const preventDrag = (event: Event): void => event.preventDefault();

export function guardPage(): void {
  addEventListener('contextmenu', (event) => {
    event.preventDefault();
    event.stopPropagation();
  });
  addEventListener('dragstart', preventDrag);
  addEventListener('touchmove', preventDrag, { passive: false });
  // Otherwise the browser sends emulated mouse events after each touch
  for (const element of [anim_container, portraitDiv, preloader_pemmaContainer])
    element.addEventListener('touchstart', preventDrag, { passive: false });
  // Children slide while they tap, or touch with a second finger: browsers send no click then. The stage handles touches itself.
  addEventListener('touchend', (event) => {
    const touched = event.target as HTMLElement;
    if (anim_container.contains(touched)) return;
    event.preventDefault();
    touched.click();
  });
}

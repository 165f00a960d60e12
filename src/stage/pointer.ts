/** Combines mouse and fingers on a canvas into one pointer. It follows the finger that was put down last and ignores others. */
import type { Stage } from './stage.ts';

export function listenTo(canvas: HTMLCanvasElement, stage: Stage): void {
  let finger: number | null = null;
  const at = (event: PointerEvent): [x: number, y: number, byFinger: boolean] => {
    const box = canvas.getBoundingClientRect();
    // From page pixels to canvas pixels, then to the stage's own: on a canvas 1000 wide, shown 500
    // wide with a `scaleX` of 4, 100 from the left edge becomes 50.
    return [
      ((event.clientX - box.left) / box.width) * (canvas.width / stage.scaleX),
      ((event.clientY - box.top) / box.height) * (canvas.height / stage.scaleY),
      event.pointerType === 'touch',
    ];
  };
  canvas.addEventListener('pointerdown', (event) => {
    finger = event.pointerId;
    // Keeps moves and the release coming here when the finger slides off the canvas; otherwise
    // `finger` could stay set and block hovering.
    canvas.setPointerCapture(finger);
    stage.press(...at(event));
  });
  canvas.addEventListener('pointermove', (event) => {
    const isHovering = finger === null && event.buttons === 0;
    if (event.pointerId === finger || isHovering) stage.move(...at(event));
  });
  for (const end of ['pointerup', 'pointercancel'] as const)
    canvas.addEventListener(end, (event) => {
      // A finger replaced by a later one no longer counts, so lifting it releases nothing.
      if (event.pointerId !== finger) return;
      finger = null;
      const [x, y] = at(event);
      stage.release(x, y);
    });
  canvas.addEventListener('pointerleave', () => {
    if (finger === null) stage.leave();
  });
}

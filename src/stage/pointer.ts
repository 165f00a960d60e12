/** Fingers and mouse on a canvas, as one pointer: a second finger counts for nothing while the first is down. */
import type { Stage } from './stage.ts';

export function listenTo(canvas: HTMLCanvasElement, stage: Stage): void {
  let finger: number | null = null;
  const at = (event: PointerEvent): [number, number] => {
    const box = canvas.getBoundingClientRect();
    return [
      ((event.clientX - box.left) / box.width) * (canvas.width / stage.scaleX),
      ((event.clientY - box.top) / box.height) * (canvas.height / stage.scaleY),
    ];
  };
  canvas.addEventListener('pointerdown', (event) => {
    // A first finger on the glass tells that all others are gone, even if a dialog of the system has swallowed their end
    if (finger !== null && !event.isPrimary) return;
    finger = event.pointerId;
    canvas.setPointerCapture(finger);
    stage.press(...at(event));
  });
  canvas.addEventListener('pointermove', (event) => {
    if (finger !== null && event.pointerId !== finger) return;
    stage.move(...at(event));
  });
  for (const end of ['pointerup', 'pointercancel'] as const)
    canvas.addEventListener(end, (event) => {
      if (event.pointerId !== finger) return;
      finger = null;
      stage.release(...at(event));
    });
  canvas.addEventListener('pointerleave', () => {
    if (finger === null) stage.leave();
  });
}

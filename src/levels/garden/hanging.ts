/** How things come to hang on the drying rack. */
import { ease, tween } from '../../stage/index.ts';
import { find } from './words.ts';

/**
 * Wherever something is to hang, it is hung up where a hand reaches the line (`x`, in the rack's own pixels). From there it slides to
 * its place, with its pins.
 */
export function hangUp(x: number, names: readonly string[]): void {
  const parts = names.map((name) => find(`rack.${name}` as 'rack.pin1'));
  const pins = parts.filter((_, i) => names[i]!.startsWith('pin'));
  const middle = pins.reduce((sum, pin) => sum + pin.x, 0) / pins.length;
  for (const part of parts) {
    const place = part.x;
    part.visible = true;
    part.x += x - middle;
    tween(part).to({ x: place }, 300, ease.sineOut);
  }
}

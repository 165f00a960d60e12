/** How things come to hang on the drying rack. */
import type { PartOf } from '../../game/scene.ts';
import { ease, tween } from '../../stage/index.ts';
import type { dryingRack } from './drying-rack.ts';
import { find } from './words.ts';

type OnRack = PartOf<NonNullable<(typeof dryingRack)['names']>>;

/**
 * Hangs something up where a hand reaches the line (`x`, in the rack's own pixels). From there it slides to its place, together
 * with its pins.
 */
export function hangUp(x: number, names: readonly OnRack[]): void {
  const parts = names.map((name) => find(`rack.${name}`));
  const pins = parts.filter((_, i) => names[i]!.startsWith('pin'));
  const middle = pins.reduce((sum, pin) => sum + pin.x, 0) / pins.length;
  for (const part of parts) {
    const targetX = part.x;
    part.visible = true;
    part.x += x - middle;
    tween(part).to({ x: targetX }, 300, ease.sineOut);
  }
}

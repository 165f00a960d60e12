/** Finds out which pictures something needs, from the definitions of its symbols, without playing them. */
import { asPart, type Look, type Part } from './part.ts';
import type { Picture } from './picture.ts';
import { largestScale } from './pose.ts';
import { ClipSymbol } from './symbol.ts';

/**
 * The pictures that some symbols or parts show, each with the largest scale at which any of them ever shows it. Clips that code
 * enlarges are not taken into account.
 */
export function largestScales(shown: Iterable<Look | Part>): Map<Picture, number> {
  const found = new Map<Picture, number>();
  const seen = new Map<ClipSymbol<string>, number>();
  const visit = (parts: readonly Part<string>[], scale: number) => {
    for (const part of parts) {
      const here = scale * Math.max(...part.keyframes.map(({ pose }) => largestScale(pose)));
      for (const { look, startFrame, advances } of part.phases) {
        if (look instanceof ClipSymbol) {
          if ((seen.get(look) ?? 0) >= here) continue;
          const isHeld = startFrame !== null && !advances;
          if (!isHeld) seen.set(look, here);
          visit(isHeld ? look.parts.filter((inner) => inner.isOn(startFrame)) : look.parts, here);
        } else if (look && 'id' in look) found.set(look, Math.max(found.get(look) ?? 0, here));
      }
    }
  };
  visit(Array.from(shown, asPart), 1);
  return found;
}

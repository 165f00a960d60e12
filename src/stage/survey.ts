/** What a symbol needs, read off what it tells, without playing it. */
import type { Part } from './part.ts';
import type { Picture } from './picture.ts';
import { largestScale } from './pose.ts';
import { ClipSymbol } from './symbol.ts';

/**
 * The pictures that some symbols show, each with the largest scale at which any of them ever shows it. Code that grows a clip
 * by hand is not seen here.
 */
export function largestScales(roots: Iterable<ClipSymbol<string>>): Map<Picture, number> {
  const found = new Map<Picture, number>();
  const seen = new Map<ClipSymbol<string>, number>();
  const visit = (symbol: ClipSymbol<string>, scale: number) => {
    if ((seen.get(symbol) ?? 0) >= scale) return;
    seen.set(symbol, scale);
    for (const part of symbol.parts) {
      const here = scale * Math.max(...part.keys.map(({ pose }) => largestScale(pose)));
      for (const look of looksOf(part)) {
        if (look instanceof ClipSymbol) visit(look, here);
        else if ('id' in look) found.set(look, Math.max(found.get(look) ?? 0, here));
      }
    }
  };
  for (const root of roots) visit(root, 1);
  return found;
}

const looksOf = (part: Part<string>) => part.acts.flatMap(({ look }) => (look ? [look] : []));

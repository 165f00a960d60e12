/**
 * The moods in which Pemma waits. Each figure breathes in its own way (`figure.ts`), so a family of moods needs only the names of
 * its clips, and what she has in her hands throughout:
 *
 *     export const pemmaWithBooks = waiting(
 *       standingSlowly,
 *       { normal: 'Babystnd34normalRcopy4', tense: 'Babystnd34tenseRcopy', sob: 'Babystnd34sobingRcopy' },
 *       { far: { wrist: [-76, 66], hand: 'softlyClosed' }, behind: () => books.at({ x: -100, y: 57 }) },
 *     );
 *
 * They are `pemmaWithBooks.normal` and so on. Her rigs take all of them at once: `...withThing('book', pemmaWithBooks)`.
 */
import type { ClipSymbol } from '../../stage/index.ts';
import type { Layers, PartOrParts } from '../layers.ts';
import { breathing, type Breathing, type Mood, type Rises } from './breath.ts';
import type { Figure, Pemma, Pose, Rise } from './puppet.ts';

type Moods<M extends Mood, N extends string = never> = Readonly<Record<M, ClipSymbol<N>>>;

/** What she holds, and how. Each clip gives these parts places of its own, so the functions make new ones for each. */
interface Holding<Dress extends string, N extends string> extends Pick<Pose, 'near' | 'far'> {
  readonly held?: () => PartOrParts<N>;
  readonly behind?: () => PartOrParts<N>;
  readonly order?: (pemma: Pemma) => Layers<N>;
  /** How far her hands rise with a breath, if not as usual. */
  readonly up?: Rises;
  /** The same for the near hand alone, if it differs. */
  readonly nearUp?: Rises;
  /** What else is special about one mood. */
  readonly overrides?: Readonly<Partial<Record<Mood, Partial<Breathing<Dress, N>>>>>;
}

const evenly = (up?: number | Rise): Rise | undefined => (typeof up === 'number' ? [up, up, up] : up);

export function waiting<Dress extends string, M extends Mood, N extends string = never>(
  figure: Figure<Dress>,
  names: Readonly<Record<M, string>>,
  { near, far, up = figure.breaths.hands, nearUp = up, held, behind, order, overrides = {} }: Holding<Dress, N> = {},
): Moods<M, N> {
  const clip = (mood: M): ClipSymbol<N> => {
    const breath = figure.breaths[mood] as Breathing<Dress, N>;
    const rising = {
      ...(near && { nearUp: evenly(nearUp[mood]) }),
      ...(far && { farUp: evenly(up[mood]) }),
    };
    return breathing(names[mood], figure, {
      ...breath,
      // Rules have to reach what she has in her hands, and can't do so within an outburst
      outburst: held || behind || order ? undefined : breath.outburst,
      pose: { ...breath.pose, near: near ?? breath.pose?.near, far: far ?? breath.pose?.far },
      peak: { ...breath.peak, ...rising },
      held: held?.(),
      behind: behind?.(),
      // The mood's own order is for empty hands
      order: order ?? (near || far ? undefined : breath.order),
      ...overrides[mood],
    });
  };
  return Object.fromEntries((Object.keys(names) as M[]).map((mood) => [mood, clip(mood)])) as Record<M, ClipSymbol<N>>;
}

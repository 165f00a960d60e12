/**
 * A child at play. She sees the pointing hand, the pictures in the bubbles and what stands about, and knows nothing of the
 * rules. All she looks at is the page's own `tidora`: so the same child plays in a browser and without a page.
 */
import type { state } from '../src/game/state.ts';
import type { Clip } from '../src/stage/clip.ts';
import { covers } from '../src/stage/hit.ts';

declare const tidora: typeof state;

export type Spot = readonly [x: number, y: number];

/** What she recognises in a picture, if it is not Pemma or Mom. */
const meaning: Record<string, string> = {
  ...{ h_apron: 'apron', h_cloth: 'cloth', h_milk: 'milkC2', h_banana: 'banana', h_broom: 'broom', h_iceSpoon: 'iceC1' },
  ...{ m_soap: 'soap', m_tapO: 'tap', m_cloth: 'clothM', m_salad: 'salad', m_apple: 'apple1', m_toy: 'pot', m_iceSpoon: 'iceC1' },
};

export class Child {
  private heard: string | undefined;

  /** Her finger comes down so many pixels beside the one that points. */
  constructor(private readonly beside: Spot = [0, 0]) {}

  /** Where she touches the stage now, if anything calls her. She is answered at once, or gives up. */
  next(): Spot | undefined {
    const hand = see('hand');
    const asking = (['hintM', 'hintH'] as const).find((bubble) => see(bubble).label === 'canAct');
    const picture = asking && see(asking).child('hint')!.label!;
    const call =
      hand.frame > 0 || asking ? `${hand.label}, ${picture}, ${tidora.dragObject ? 'full' : 'empty'} hands` : undefined;
    if (call && call === this.heard) throw new Error(`Nothing happens when she touches what she sees: ${call}`);
    this.heard = call;

    if (hand.frame > 0) return fingertip(hand).map((at, i) => at + this.beside[i]!) as unknown as Spot;
    if (!asking) return;
    return spotOn(tidora.dragObject || !meaning[picture!] ? find(asking === 'hintM' ? 'mom' : 'baby') : see(meaning[picture!]!));
  }
}

const see = (name: string): Clip => tidora.currentStep!.child(name)!;

/** Pemma or Mom, wherever she is. */
const find = (who: 'baby' | 'mom'): Clip =>
  [1, 2, 3, 4, 5, 6].map((place) => see(`${who}${place}`)).find((figure) => figure?.visible)!;

/** Spots ten pixels apart, from the middle outwards. */
export const rings = Array.from({ length: 160 * 96 }, (_, i): Spot => [
  10 * (i % 160) - 800,
  10 * Math.floor(i / 160) - 480,
]).sort((a, b) => Math.hypot(...a) - Math.hypot(...b));

/** Where there is something of it to be seen, as close to its middle as can be. */
export function spotOn(clip: Clip): Spot {
  for (const [dx, dy] of rings) {
    const spot = [clip.x + dx, clip.y + dy] as const;
    const point = clip.toOwn(...spot);
    if (covers(clip, point.x, point.y)) return spot;
  }
  throw new Error('She cannot see it');
}

/** Where the finger of the pointing hand taps, in the hand's own pixels. */
const tap = { x: 16.2, y: -8.3 };

/** The same place on the stage. */
export const fingertip = (hand: Clip): Spot => onStage(hand.children[0]!, tap.x, tap.y);

/** Where a point of the clip's own pixels lies on the stage. */
export function onStage(clip: Clip, ownX = 0, ownY = 0): Spot {
  const [origin, right, down] = [clip.toOwn(0, 0), clip.toOwn(1, 0), clip.toOwn(0, 1)];
  const [a, b, c, d] = [right.x - origin.x, right.y - origin.y, down.x - origin.x, down.y - origin.y];
  const [x, y] = [ownX - origin.x, ownY - origin.y];
  const size = a * d - b * c;
  return [(d * x - c * y) / size, (a * y - b * x) / size];
}

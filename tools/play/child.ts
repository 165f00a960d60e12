/**
 * Simulates a child who does not know the rules. She goes by what she sees: the pointing hand, the pictures in the bubbles and
 * the things in the room. She reads it all from the global `tidora`, so she can play in a browser and without a page.
 */
import type { state } from '../../src/game/state.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { covers, topmost } from '../../src/stage/hit.ts';

declare const tidora: typeof state;

export type Spot = readonly [x: number, y: number];

/** For each level, the things that a wish's picture can mean to her. A wish that is missing means Pemma or Mom herself. */
const meanings: readonly Readonly<Record<string, string>>[] = [
  {
    ...{ h_apron: 'apron', h_cloth: 'cloth', h_milk: 'milkC2', h_banana: 'banana', h_broom: 'broom', h_iceSpoon: 'iceC1' },
    ...{
      m_soap: 'soap',
      m_tapO: 'tap',
      m_cloth: 'clothM',
      m_salad: 'salad',
      m_apple: 'apple1',
      m_toy: 'pot',
      m_iceSpoon: 'iceC1',
    },
  },
  {
    ...{ m_duster: 'duster', m_clrCloth: 'cloth5', m_newDress: 'new_dress', m_foldW: 'basketC', h_foldC: 'basketW' },
    ...{ h_baby3: 'rocker', h_duster: 'duster' },
    ...{ h_soft11: 'soft1', h_soft21: 'soft2', h_soft31: 'soft3', h_soft41: 'soft4', h_soft51: 'soft5' },
    ...{ h_hard11: 'hard1', h_hard21: 'hard2', h_hard31: 'hard3', h_hard41: 'hard4', h_hard51: 'hard5' },
    ...{ h_dirty11: 'dirty1', h_dirty21: 'dirty2', h_dirty31: 'dirty3' },
  },
  {
    ...{ m_remote: 'remote', m_jug: 'jug', m_glass: 'glass2', m_cleaner: 'cleaner', m_basket: 'basketD', m_duster: 'duster' },
    ...{ h_jug: 'jug', h_glass: 'glass1', h_toy: 'soft3', h_soft11: 'soft1', h_soft21: 'soft2', h_soft31: 'soft3' },
    ...{ h_flower1: 'flower1 flower2 flower4', h_flower2: 'flower1 flower2 flower4', h_flower3: 'flower1 flower2 flower4' },
    ...{ h_book: 'book12', h_shoe1: 'shoe1', h_food: 'food', h_photo: 'photo2', m_sofa: 'mom3', m_album: 'album1' },
  },
  {
    ...{
      softToy_h: 'basketD',
      bucketD_h: 'bucketD',
      soft11_h: 'bucketC.soft13',
      soft21_h: 'bucketC.soft23',
      soft41_h: 'bucketC.soft43',
    },
    ...{ cookie_h: 'c1', bat_h: 'bat', ball1_h: 'ball1 ball2', ball2_h: 'ball1 ball2 ball3', baby6_h: 'swing' },
    ...{ rabbit_h: 'rabbit', dustbin_h: 'dustbin', basketL_h: 'leaves_basket' },
    ...Object.fromEntries(
      ['dirty11_m', 'dirty21_m', 'dirty31_m', 'dirty41_m', 'dirty61_m', 'dirty71_m'].map((key) => [key, 'basket']),
    ),
    ...{ rake_m: 'rake', cloth_m: 'cloth', cleaner_m: 'cleaner', smoothie_m: 'juiceM' },
  },
];

/** What Pemma only thinks of and does not ask for, as her face shows. */
const thoughts = ['cookie', 'bat_ball', 'convince'];

const bubbles = { hintM: 'mom', hintH: 'baby' } as const;
type Bubble = keyof typeof bubbles;

export class Child {
  private lastTry: string | undefined;

  /** If both want something, she helps the `favourite` first. She misses the pointing finger by `missBy`, in pixels. */
  constructor(
    private readonly favourite: Bubble = 'hintM',
    private readonly missBy: Spot = [0, 0],
  ) {}

  /** Where she touches the stage now, or undefined if nothing asks for it. Throws if her last touch has had no effect. */
  next(): Spot | undefined {
    const hand = partAt('hand');
    if (hand.frame > 0) {
      this.checkProgress(hand.label!);
      return fingertip(hand).map((at, i) => at + this.missBy[i]!) as unknown as Spot;
    }
    const open = (Object.keys(bubbles) as Bubble[]).filter(
      (bubble) => partAt(bubble).label === 'canAct' && !thoughts.includes(shownWish(bubble)),
    );
    open.sort((a) => (a === this.favourite ? -1 : 1));
    for (const bubble of open) {
      const wish = shownWish(bubble);
      const things = meanings[tidora.currentLevel - 1]![wish]?.split(' ').map(partAt);
      const isFor = things?.includes(tidora.targetObject!);
      if (tidora.dragObject && open.length > 1 && !isFor) continue;
      const wanted = tidora.dragObject || !things ? [visibleFigure(bubbles[bubble])] : things;
      const thing = wanted.find((clip) => clip.visible);
      if (!thing) continue;
      this.checkProgress(things ? wish : `${wish}, which she takes for ${bubbles[bubble]}`);
      return spotOn(thing, isSeen);
    }
    this.lastTry = undefined;
    return;
  }

  private checkProgress(call: string): void {
    const now = `${call}, ${tidora.dragObject ? 'full' : 'empty'} hands`;
    if (now === this.lastTry) throw new Error(`Nothing happens when she touches what she sees: ${now}`);
    this.lastTry = now;
  }
}

const partAt = (path: string): Clip => path.split('.').reduce((clip, name) => clip.child(name)!, tidora.currentStep!);

const shownWish = (bubble: Bubble): string => partAt(bubble).child('hint')!.label!;

/** Pemma or Mom, wherever she is. */
const visibleFigure = (who: 'baby' | 'mom'): Clip =>
  [1, 2, 3, 4, 5, 6, 7, 8].map((place) => partAt(`${who}${place}`)).find((figure) => figure?.visible)!;

/** Spots ten pixels apart, from the middle outwards. */
export const spotsOutwards = Array.from({ length: 160 * 96 }, (_, i): Spot => [
  10 * (i % 160) - 800,
  10 * Math.floor(i / 160) - 480,
]).sort((a, b) => Math.hypot(...a) - Math.hypot(...b));

export function isAt(clip: Clip, x: number, y: number): boolean {
  const point = clip.fromStage(x, y);
  return covers(clip, point.x, point.y);
}

const isWithin = (inner: Clip | null | undefined, outer: Clip): boolean =>
  inner === outer || (!!inner && isWithin(inner.parent, outer));

/** Whether the clip is on top at this spot, or is a part of what is. */
function isSeen(clip: Clip, x: number, y: number): boolean {
  if (!isAt(clip, x, y)) return false;
  const seen = topmost(tidora.root!, x, y, 'is seen')?.clip;
  return isWithin(seen, clip) || (!!seen && !seen.mouseChildren && isWithin(clip, seen));
}

/** The spot of the clip that is nearest to its origin. `isHit` decides which spots count. */
export function spotOn(clip: Clip, isHit = isAt): Spot {
  const [x, y] = toStage(clip);
  for (const [dx, dy] of spotsOutwards) {
    const spot = [x + dx, y + dy] as const;
    if (isHit(clip, ...spot)) return spot;
  }
  throw new Error('She cannot see it');
}

/** Where the finger of the pointing hand taps, in the hand's own pixels. */
const tap = { x: 16.2, y: -8.3 };

/** The same point on the stage. */
export const fingertip = (hand: Clip): Spot => toStage(hand.children[0]!, tap.x, tap.y);

/** Converts a point from the clip's own pixels to the stage's. */
export function toStage(clip: Clip, ownX = 0, ownY = 0): Spot {
  const [origin, right, down] = [clip.fromStage(0, 0), clip.fromStage(1, 0), clip.fromStage(0, 1)];
  const [a, b, c, d] = [right.x - origin.x, right.y - origin.y, down.x - origin.x, down.y - origin.y];
  const [x, y] = [ownX - origin.x, ownY - origin.y];
  const size = a * d - b * c;
  return [(d * x - c * y) / size, (a * y - b * x) / size];
}

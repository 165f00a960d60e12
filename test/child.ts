/**
 * A child at play. She sees the pointing hand, the pictures in the bubbles and what stands about, and touches the stage; she
 * knows nothing of the rules.
 */
import { state } from '../src/game/state.ts';
import { covers, type Clip, type Stage } from '../src/stage/index.ts';

type Spot = readonly [x: number, y: number];

/** What she recognises in a picture, if it is not Pemma or Mom. */
const meaning: Record<string, string> = {
  ...{ h_apron: 'apron', h_cloth: 'cloth', h_milk: 'milkC2', h_banana: 'banana', h_broom: 'broom', h_iceSpoon: 'iceC1' },
  ...{ m_soap: 'soap', m_tapO: 'tap', m_cloth: 'clothM', m_salad: 'salad', m_apple: 'apple1', m_toy: 'pot', m_iceSpoon: 'iceC1' },
};

export class Child {
  private readonly pointedAt = new Map<string | undefined, Spot>();

  constructor(private readonly stage: Stage) {}

  /** Does what she is asked to, if anything. */
  play(): void {
    const hand = see('hand');
    const asking = (['hintM', 'hintH'] as const).find((bubble) => see(bubble).label === 'canAct');
    if (hand.frame > 0) this.touchAround(hand);
    else if (asking) {
      const picture = see(asking).child('hint')!.label!;
      const who = find(asking === 'hintM' ? 'mom' : 'baby');
      const wanted = state.dragObject || !meaning[picture] ? who : see(meaning[picture]);
      this.touch(...spotOn(wanted, [wanted.x, wanted.y]));
    }
  }

  touch(x: number, y: number): void {
    this.stage.press(x, y);
    this.stage.release(x, y);
  }

  /** Touches where the hand points, and close by, until the hand goes. */
  private touchAround(hand: Clip): void {
    const { label } = hand;
    const tip = this.pointedAt.get(label) ?? spotOn(hand, [400, 240]);
    this.pointedAt.set(label, tip);
    let tries = 100;
    for (const spot of around(tip)) {
      this.touch(...spot);
      if (hand.label !== label) return;
      if (tries-- === 0) throw new Error(`Nothing happens where the hand points: ${label}`);
    }
  }
}

const see = (name: string): Clip => state.currentStep!.child(name)!;

/** Pemma or Mom, wherever she is. */
const find = (who: 'baby' | 'mom'): Clip =>
  [1, 2, 3, 4, 5, 6].map((place) => see(`${who}${place}`)).find((figure) => figure?.visible)!;

function isSeen(clip: Clip, [x, y]: Spot): boolean {
  const point = clip.toOwn(x, y);
  return covers(clip, point.x, point.y);
}

/** Spot by spot outwards. */
function* around([x, y]: Spot): Generator<Spot> {
  for (const [dx, dy] of rings) yield [x + dx, y + dy];
}
const rings = Array.from({ length: 160 * 96 }, (_, i): Spot => [10 * (i % 160) - 800, 10 * Math.floor(i / 160) - 480]).sort(
  (a, b) => Math.hypot(...a) - Math.hypot(...b),
);

const spotOn = (clip: Clip, near: Spot): Spot => {
  for (const spot of around(near)) if (isSeen(clip, spot)) return spot;
  throw new Error('She cannot see it');
};

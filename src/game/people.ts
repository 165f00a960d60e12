/** Pemma and Mom: what they want, and whether they are waiting for it. */
import type { Clip } from '../stage/index.ts';
import { later } from './later.ts';
import { report } from './reports.ts';
import { find } from './scene.ts';
import { startEffect } from './sounds.ts';
import { state, type Side } from './state.ts';

type Channel = 'nextAction' | 'nextActionH' | 'nextActionM';

/** `Key` are the wishes that have a picture in her bubble, `WithoutBubble` those that only the hand points at. */
export class Person<Key extends string = string, WithoutBubble extends string = string> {
  constructor(
    readonly side: Side,
    /** Her names on stage. Her figures and the areas that take them also have a number: `baby1`, `hitBaby1`. */
    readonly names: { readonly figure: string; readonly area: string; readonly carried: string },
    /**
     * The field of the state that has her wish, level by level. In the first two levels Pemma and Mom take turns and share one.
     */
    private readonly channels: readonly [Channel, Channel, Channel, Channel],
  ) {}

  private get channel(): Channel {
    return this.channels[state.currentLevel - 1]!;
  }

  /** The key of what she wants. A fulfilled wish stays here until the next one. */
  get wish(): Key {
    return state[this.channel] as Key;
  }

  get isWishing(): boolean {
    return !state[`isWaiting${this.side}`];
  }

  get isCarried(): boolean {
    return state.dragObject !== null && state.dragObject === find(this.names.carried);
  }

  get bubble(): Clip {
    return find(`hint${this.side}`);
  }

  /** Opens her bubble with a picture: of what she wants or, if there is no wish of that name, of a mere thought. */
  thinksOf(picture: Key): void {
    const { bubble } = this;
    // Most moves mirror and resize the bubble by `scaleX` alone, so its height has to follow: a ball in it should stay round
    bubble.scaleY = Math.sign(bubble.scaleY) * Math.abs(bubble.scaleX);
    const hint = bubble.child('hint')!;
    hint.goToAndStop(picture);
    hint.child('picture')!.scaleY = Math.sign(bubble.scaleY);
    bubble.goToAndPlay(1);
  }

  /** Soon her bubble shows it. */
  wants(key: Key): void {
    state[this.channel] = key;
    state[`showhint${this.side}`] = true;
    this.growsRestless();
  }

  /** No bubble shows it, and she does not mind waiting. After some ticks the hand points at it. */
  wantsWithoutBubble(key: Key | WithoutBubble, ticks: number): void {
    state[this.channel] = key;
    later(ticks, () => report(`actHint${this.side}`));
  }

  growsRestless(): void {
    state[`isWaiting${this.side}`] = false;
    state[`responseTime${this.side}`] = 0;
  }

  /** She has all she wants, or is busy. */
  stopsWishing(): void {
    state[`isWaiting${this.side}`] = true;
    state[`responseTime${this.side}`] = 0;
  }
}

export const pemma = new Person('H', { figure: 'baby', area: 'hitBaby', carried: 'Dbaby' }, [
  'nextAction',
  'nextAction',
  'nextAction',
  'nextActionH',
]);
export const mom = new Person('M', { figure: 'mom', area: 'hitMom', carried: 'Dmom' }, [
  'nextAction',
  'nextAction',
  'nextActionM',
  'nextActionM',
]);
export const people = [mom, pemma];

/** They laugh until the level is over. */
export function laugh(): void {
  startEffect('laugh', -1);
  startEffect('momLaugh');
  state.isHappy = true;
}

/**
 * The house card: what shows in the place of an advertisement where there is none. Pemma and her friends are happy for a
 * moment, and one touch leads back to the game.
 */
import { pictureNamed } from '../art/pictures.ts';
import type { PictureName } from '../art/catalogue.ts';
import type { AdKind, AdPlugin } from './container.ts';

type Event = Parameters<AdPlugin['on']>[0];

const greetings: Record<AdKind, string> = { rewardvideo: 'Well done!', interstitial: 'Once again!' };

/** Who is on the card besides Pemma; their places are in the style sheet. */
const guests: Record<string, PictureName> = {
  star1: 'effects/star-large',
  star2: 'effects/star-large',
  star3: 'effects/star-large',
  star4: 'effects/star-large',
  rabbit: 'toys/toy-rabbit-held',
  dog: 'toys/toy-dog',
  go: 'buttons/play-button',
};

const image = (className: string, src: string) => Object.assign(new Image(), { className, src, alt: '' });

/** Milliseconds before a touch closes the card, so that the finger that called it does not. */
const showTime = 1500;

/** And for how long it then keeps a second quick tap from what lies beneath, while it fades and after. */
const guardTime = 700;

export class HouseCard implements AdPlugin {
  private readonly listeners: [Event, (kind: string) => void][] = [];
  private images: HTMLImageElement[] | undefined;

  constructor(private readonly page: HTMLElement) {}

  on(event: Event, handler: (kind: string) => void): void {
    this.listeners.push([event, handler]);
  }

  private tell(event: Event, kind: AdKind): void {
    for (const [heard, handler] of this.listeners) if (heard === event) handler(kind);
  }

  /**
   * A card is always there; like any plugin, it says so a little later. Its pictures come with the next touch: while the game
   * still loads, the line is the game's.
   */
  request(kind: AdKind): void {
    addEventListener('pointerdown', () => this.fetchImages(), { once: true });
    setTimeout(() => this.tell('loaded', kind));
  }

  /** They are kept: when the card shows, there may be no connection. What was lost on the way is asked for again. */
  private fetchImages(): HTMLImageElement[] {
    this.images ??= [
      image('pemma', 'preloader_pemma.png'),
      ...Object.entries(guests).map(([className, name]) => image(className, `images/${pictureNamed(name).id}.png`)),
    ];
    for (const lost of this.images.filter(({ complete, naturalWidth }) => complete && !naturalWidth))
      lost.src = lost.getAttribute('src')!;
    return this.images;
  }

  isInterstitialReady(answer: (isReady: boolean) => void): void {
    answer(true);
  }

  createBanner(): void {}

  show(kind: AdKind): void {
    this.tell('willPresent', kind);
    const card = Object.assign(document.createElement('div'), { className: 'card' });
    card.append(...this.fetchImages(), Object.assign(document.createElement('h1'), { textContent: greetings[kind] }));
    this.page.append(card);
    this.tell('present', kind);
    setTimeout(() => {
      card.classList.add('open');
      const close = () => {
        card.classList.add('gone');
        setTimeout(() => card.remove(), guardTime);
        this.tell('dismissed', kind);
      };
      card.addEventListener('click', close, { once: true });
    }, showTime);
  }
}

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
  rabbit: 'carried/rabbit-carried-in-garden',
  dog: 'toys/toy-dog',
  go: 'buttons/play-button',
};

const image = (className: string, src: string) => Object.assign(new Image(), { className, src, alt: '' });

/** Milliseconds before a touch closes the card, so that the finger that called it does not. */
const showTime = 1500;

export class HouseCard implements AdPlugin {
  private readonly listeners: [Event, (kind: string) => void][] = [];

  constructor(private readonly page: HTMLElement) {}

  on(event: Event, handler: (kind: string) => void): void {
    this.listeners.push([event, handler]);
  }

  private tell(event: Event, kind: AdKind): void {
    for (const [heard, handler] of this.listeners) if (heard === event) handler(kind);
  }

  /** A card is always there; like any plugin, it says so a little later. */
  request(kind: AdKind): void {
    setTimeout(() => this.tell('loaded', kind));
  }

  isInterstitialReady(answer: (isReady: boolean) => void): void {
    answer(true);
  }

  createBanner(): void {}

  show(kind: AdKind): void {
    this.tell('willPresent', kind);
    const card = Object.assign(document.createElement('div'), { className: 'card' });
    card.append(
      image('pemma', 'preloader_pemma.png'),
      Object.assign(document.createElement('h1'), { textContent: greetings[kind] }),
      ...Object.entries(guests).map(([className, name]) => image(className, `images/${pictureNamed(name).id}.png`)),
    );
    this.page.append(card);
    this.tell('present', kind);
    setTimeout(() => {
      card.classList.add('open');
      const close = () => {
        card.remove();
        this.tell('dismissed', kind);
      };
      card.addEventListener('click', close, { once: true });
    }, showTime);
  }
}

/**
 * The house card, which is shown in place of advertisements where there is no advertising plugin: Pemma and her friends are
 * happy for a moment, and one touch leads back to the game.
 */
import { files, pictureNamed } from '../art/pictures.ts';
import type { PictureName } from '../art/catalogue.ts';
import type { AdKind, AdPlugin } from './container.ts';

type Event = Parameters<AdPlugin['on']>[0];

const greetings: Record<AdKind, string> = { rewardvideo: 'Well done!', interstitial: 'Once again!' };

/** The pictures besides Pemma's, by CSS class. Only pictures that the game itself shows are sharp enough for the card. */
const guests: Record<string, PictureName> = {
  star1: 'effects/star-large',
  star2: 'effects/star-large',
  star3: 'effects/star-large',
  star4: 'effects/star-large',
  bear: 'toys/teddy-bear',
  dog: 'toys/toy-dog',
  go: 'buttons/play-button',
};

/** Pemma's picture, which stays in the page after loading. */
const loadingPicture = document.querySelector('#preloader_pemma img')!;

/** Uses the file that the game has already loaded, as there may be no connection. */
function draw([className, name]: [string, PictureName]): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { className });
  const file = files.get(pictureNamed(name));
  if (file)
    void createImageBitmap(file).then((image) => {
      [canvas.width, canvas.height] = [image.width, image.height];
      canvas.getContext('2d')!.drawImage(image, 0, 0);
    });
  return canvas;
}

/** Milliseconds for which the card ignores touches, so that the tap that opened it does not close it. */
const showTime = 1500;

/** Milliseconds for which the closed card still catches touches, so that a quick second tap does not reach what is beneath. */
const guardTime = 700;

export class HouseCard implements AdPlugin {
  private readonly listeners: [Event, (kind: string) => void][] = [];

  constructor(private readonly page: HTMLElement) {}

  on(event: Event, handler: (kind: string) => void): void {
    this.listeners.push([event, handler]);
  }

  private emit(event: Event, kind: AdKind): void {
    for (const [heard, handler] of this.listeners) if (heard === event) handler(kind);
  }

  /** A card is always ready, but reports it asynchronously, like any plugin. */
  request(kind: AdKind): void {
    setTimeout(() => this.emit('loaded', kind));
  }

  isInterstitialReady(answer: (isReady: boolean) => void): void {
    answer(true);
  }

  createBanner(): void {}

  show(kind: AdKind): void {
    this.emit('willPresent', kind);
    const card = Object.assign(document.createElement('div'), { className: 'card' });
    card.append(
      Object.assign(loadingPicture.cloneNode() as Element, { className: 'pemma' }),
      ...Object.entries(guests).map(draw),
      Object.assign(document.createElement('h1'), { textContent: greetings[kind] }),
    );
    this.page.append(card);
    this.emit('present', kind);
    setTimeout(() => {
      card.classList.add('open');
      const close = () => {
        card.classList.add('gone');
        setTimeout(() => card.remove(), guardTime);
        this.emit('dismissed', kind);
      };
      card.addEventListener('click', close, { once: true });
    }, showTime);
  }
}

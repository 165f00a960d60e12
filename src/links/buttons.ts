/**
 * The row of link buttons on every screen and level: two for social sites and shops, the maker's logo, more games, and full
 * screen. None of them leads out of the game.
 */
import { page } from '../game/page.ts';
import { state } from '../game/state.ts';
import { Clip, type Place } from '../stage/index.ts';
import { asSymbol } from '../stage/symbol.ts';
import { defaultPicture, links } from './state.ts';

const names = ['BtnFacebook', 'BtnYouTube', 'BtnRuvo', 'moreBtn', 'fullScreenBtn'];

export const isLinkButton = (name = ''): boolean => names.includes(name);

/** Prepares the row on a new screen: names, pictures, and which buttons are visible and take input. */
export function allBtnName(): void {
  const { currentScreen: screen, showLink } = state;
  if (!screen) return;
  for (const name of names) {
    const button = screen.child(name);
    if (button) button.name = name;
  }
  paint(screen.child('BtnFacebook'), links.btn1Img || defaultPicture(1), { x: -30.5, y: -29.7, scale: 0.4 });
  paint(screen.child('BtnYouTube'), links.btn2Img || defaultPicture(2), { x: -31.1, y: -30.3, scale: 0.41 });

  links.fb_Link = links.youtube_Link = links.ruvologo_Link = links.circlelogo_Link = showLink;
  // Of these, only the logo stays visible when it takes input; the first one is always hidden
  setUp(screen.child('BtnFacebook'), links.fb_Link, true);
  setUp(screen.child('BtnYouTube'), links.youtube_Link, showLink);
  setUp(screen.child('BtnRuvo'), links.ruvologo_Link, false);
  setUp(screen.child('moreBtn'), links.circlelogo_Link, showLink);
  const makerArea = state.creditScreen?.child('olvarURL');
  if (makerArea) makerArea.mouseEnabled = showLink;
}

function setUp(button: Clip | undefined, takesInput: boolean, isHidden: boolean): void {
  if (!button) return;
  button.mouseEnabled = takesInput;
  if (takesInput) button.mouseChildren = false;
  if (isHidden) button.visible = false;
}

/** Lays a picture from the service on a button once it has loaded. */
function paint(button: Clip | undefined, address: string, place: Place): void {
  if (!button || !address) return;
  const image = Object.assign(new Image(), { src: address });
  image.onload = () => {
    const picture = new Clip(asSymbol({ id: address, width: image.width, height: image.height, source: image }));
    picture.place(place);
    button.add(picture);
  };
}

/** Phones have no use for the full-screen button, and on a desktop it shows neither of its icons. */
export function toogleFullScreenBtn(): void {
  const button = state.currentScreen?.child('fullScreenBtn');
  if (!button) return;
  if (state.detectDevice !== 'windows') button.visible = false;
  if (!state.isMobile) for (const name of ['fullScreen1', 'fullScreen2']) button.child(name)!.visible = false;
}

/** A link button was clicked. Only full screen does anything. */
export function allBtnLinks(btnName: string): void {
  if (btnName !== 'fullScreenBtn' || !page.fullScreen.isPossible) return;
  if (state.isMobile) page.fullScreen.request();
  else {
    page.fullScreen.toggle();
    toogleFullScreenBtn();
  }
}

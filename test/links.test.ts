/*
 * Checks how the page address and the answers of the service turn into settings for the link
 * buttons, and how those buttons then appear on a screen. The first half calls the parsers with
 * tables of inputs; the second builds small screens from plain squares and makes them the current
 * screen, because the button functions work on that.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { state } from '../src/game/state.ts';
import { allBtnName, toogleFullScreenBtn } from '../src/links/buttons.ts';
import { links } from '../src/links/state.ts';
import { embeddingDomain, getQueryString, takeAdText, takeStatus, type StatusAnswer } from '../src/links/status.ts';
import { settings } from '../src/settings.ts';
import { Clip, box, filled, show, symbol } from '../src/stage/index.ts';

test('a query parameter is returned as it is in the address, without decoding', () => {
  // The name matches in upper or lower case, but only as a whole, and the first match wins. An
  // empty parameter gives an empty string, a missing one undefined, and the value ends at the
  // fragment sign.
  for (const [address, value] of [
    ['https://a.example/?x=1', undefined],
    ['https://a.example/?ref=', ''],
    ['https://a.example/?REF=one&ref=two', 'one'],
    ['https://a.example/?xref=no', undefined],
    ['https://a.example/?ref=a%20b#c', 'a%20b'],
    ['https://a.example/#x&ref=in-the-fragment', 'in-the-fragment'],
  ] as const)
    assert.equal(getQueryString('ref', address), value, address);
});

test('the site on which the game is played is found from the address', () => {
  settings.portalHosts = ['seen.example', 'known.example'];
  // The port belongs to the answer, and a host equal to the first entry of the pair above is
  // reported as the second; the comparison is case-sensitive. For cdn.example the answer comes
  // from ref without its leading 123456, so that 123456 alone leaves an empty string.
  for (const [address, domain] of [
    ['https://games.example:8080/tidora?next=https://b.example/', 'games.example:8080'],
    ['http://games.example?x', 'games.example'],
    ['file:///games/tidora/index.html', 'file:'],
    ['https://seen.example/tidora', 'known.example'],
    ['https://Seen.example/tidora', 'Seen.example'],
    ['https://cdn.example/tidora?ref=123456site.example', 'site.example'],
    ['https://cdn.example/tidora?ref=123456', ''],
    ['https://cdn.example/tidora', ''],
  ] as const)
    assert.equal(embeddingDomain(address), domain, address);
});

test('the service chooses the pictures of the two link buttons', () => {
  settings.serviceHost = 'https://maker.example';
  const icons = {
    facebook_icon_link: 'f',
    youtube_icon_link: 'y',
    ios_icon_link: 'i',
    amazon_icon_link: 'a',
    playstore_icon_link: 'p',
  };
  const apple = 'https://maker.example/html5/TabImages/apple_img.png';
  // Facebook and YouTube together win over the stores. An empty icon link falls back to a picture
  // on the service host, as with the apple image. Play Store takes both buttons only when the
  // other two logos are explicitly 'false'; if they are absent, or a flag is spelled 'True', the
  // old pictures stay.
  const cases: [StatusAnswer, first: string, second: string][] = [
    [{ fb_Link: 'true', ios_logo: 'true', youtube_Link: 'true' }, 'f', 'y'],
    [{ ios_logo: 'true', amazon_logo: 'true' }, 'i', 'a'],
    [{ ios_logo: 'true', ios_icon_link: '', amazon_logo: 'true' }, apple, 'a'],
    [{ ios_logo: 'false', amazon_logo: 'false', playstore_logo: 'true' }, 'p', 'p'],
    [{ playstore_logo: 'true' }, 'before', 'before'],
    [{ fb_Link: 'True' }, 'before', 'before'],
  ];
  for (const [answer, first, second] of cases) {
    Object.assign(links, { btn1Img: 'before', btn2Img: 'before' });
    takeStatus({ ...icons, ...answer });
    assert.deepEqual([links.btn1Img, links.btn2Img], [first, second], JSON.stringify(answer));
  }
  settings.serviceHost = '';
  Object.assign(links, { btn1Img: '', btn2Img: '' });
});

test('the service can switch the link buttons on and off; other answers change nothing', () => {
  // The order of the rows matters, since '2' and undefined have to keep what the row before them
  // set: '1' switches to false and '2' leaves it so, then 0 switches to true and undefined leaves
  // that.
  for (const [adcode, may] of [
    ['1', false],
    ['2', false],
    [0, true],
    [undefined, true],
    [1, false],
    ['0', true],
  ] as const) {
    takeAdText({ adcode });
    assert.equal(state.showLink, may);
  }
});

const square = (name: string) => show(filled(box(0, 0, 10, 10), '#fff')).named(name);
const fullScreen = symbol('testFullScreen', { layers: ['fullScreen1', 'fullScreen2'].map(square) });
const screen = symbol('testScreen', {
  layers: [...['BtnFacebook', 'BtnYouTube', 'BtnRuvo', 'moreBtn'].map(square), fullScreen.named('fullScreenBtn')],
});

test('with link buttons switched on only the logo shows; with them off three buttons show, and take no input', () => {
  for (const [showLink, seen] of [
    [true, { BtnFacebook: false, BtnYouTube: false, BtnRuvo: true, moreBtn: false }],
    [false, { BtnFacebook: false, BtnYouTube: true, BtnRuvo: true, moreBtn: true }],
  ] as const) {
    // A new clip for each row keeps the flags set in one round from showing up in the next.
    const clip = new Clip(screen) as Clip;
    Object.assign(state, { showLink, currentScreen: clip });
    allBtnName();
    for (const [name, visible] of Object.entries(seen)) {
      const button = clip.child(name)!;
      assert.deepEqual([button.name, button.visible, button.mouseEnabled], [name, visible, showLink]);
    }
  }
});

test('the full-screen button is hidden on phones and empty elsewhere', () => {
  for (const [detectDevice, isMobile, seen] of [
    ['Android', true, [false, true, true]],
    ['windows', false, [true, false, false]],
  ] as const) {
    const clip = new Clip(screen) as Clip;
    Object.assign(state, { detectDevice, isMobile, currentScreen: clip });
    toogleFullScreenBtn();
    const button = clip.child('fullScreenBtn')!;
    // Each flag is the clip's own: on a phone the two pictures keep true although the button
    // around them is hidden.
    assert.deepEqual(
      [button, button.child('fullScreen1')!, button.child('fullScreen2')!].map(({ visible }) => visible),
      seen,
    );
  }
});

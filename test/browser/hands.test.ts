/*
 * Checks on an emulated phone which touches must press a button and which must pass by it. Each
 * test opens its own page, waits for the welcome screen and sends either plain taps or, where
 * fingers overlap, touch events through the browser's debugging protocol. Whether Play reacted is
 * read from tidora.levelInstruction, so a test has to start on the welcome screen, before that
 * value is set.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { openGame, phone, waitForWelcome } from './game.ts';

/** The middle of the welcome screen's Play button, and an empty spot, in pixels of the phone's screen. */
const play = { x: (606 / 800) * 1280, y: (307 / 480) * 720 };
const floor = { x: 60, y: 400 };

/**
 * A timeout becomes false instead of an exception, so the assert of the caller reports it. A press
 * has three seconds to take effect.
 */
const isPlayPressed = (page: Page) =>
  page.waitForFunction('tidora.levelInstruction', undefined, { timeout: 3000 }).then(
    () => true,
    () => false,
  );

test('a tap works while a thumb rests on the screen', async () => {
  const { page } = await openGame(phone);
  await waitForWelcome(page);
  const devtools = await page.context().newCDPSession(page);
  const [thumb, finger] = [
    { ...floor, id: 0 },
    { ...play, id: 1 },
  ];
  // The first item of a row is the event type and the rest are its touch points, so the second row
  // sends thumb and finger together.
  for (const [type, ...touchPoints] of [
    ['touchStart', thumb],
    ['touchStart', thumb, finger],
    ['touchEnd', finger],
  ] as const)
    await devtools.send('Input.dispatchTouchEvent', { type, touchPoints });
  assert(await isPlayPressed(page));
});

test('the house card is complete without a connection, and a double tap on it does not press the button below', async () => {
  const { page } = await openGame(phone);
  await waitForWelcome(page);
  await page.waitForFunction('tidora.isRewardLoaded');
  await page.context().setOffline(true);
  await page.evaluate(`tidora.playAd('rewardvideo', 'levelup')`);
  await page.waitForSelector('.card.open');
  assert(await page.evaluate(`document.querySelector('.card img').naturalWidth > 0`));
  const inTheMiddle = `[...document.querySelectorAll('.card canvas')].map((canvas) =>
    canvas.getContext('2d').getImageData(canvas.width / 2, canvas.height / 2, 1, 1).data[3])`;
  // The fourth byte of a pixel is its alpha value: the middle of each of the seven canvases must
  // be opaque.
  assert.deepEqual(await page.evaluate(inTheMiddle), Array(7).fill(255));
  await Promise.all([1, 2].map(() => page.touchscreen.tap(play.x, play.y)));
  await page.waitForSelector('.card', { state: 'detached' });
  assert.equal(await page.evaluate('tidora.levelInstruction'), null);
  await page.touchscreen.tap(play.x, play.y);
  assert(await isPlayPressed(page));
});

test('on a small phone a message is readable, covers no button or title, and lets touches through', async () => {
  const { page } = await openGame({ ...phone, viewport: { width: 568, height: 320 } });
  await waitForWelcome(page);
  await page.evaluate('tidora.startInternet()');
  const message = page.locator('.message');
  const { x, y, width, height } = (await message.boundingBox())!;
  // The maker's button starts to the right of it, and the title of the welcome screen below
  assert(x + width < (504 / 800) * 568 && y + height < (60 / 480) * 320);
  assert((await message.evaluate((element) => parseFloat(getComputedStyle(element).fontSize))) >= 14);
  // elementFromPoint skips elements that ignore the pointer, so finding the canvas at a spot
  // within the message shows that touches pass through it.
  assert.equal(await page.evaluate(`document.elementFromPoint(${x + width / 3}, ${y + height / 2}).id`), 'canvas');
  await page.tap('.message button');
  await message.waitFor({ state: 'detached' });
});

test('touches still work when the picture of a button comes from another host', async () => {
  const { page } = await openGame(phone);
  await waitForWelcome(page);
  await page.evaluate(`new Promise((resolve) => {
    const button = tidora.images.get('BT_01');
    button.source = new Image();
    button.source.onload = resolve;
    button.source.src = location.href.replace('localhost', '127.0.0.1') + 'images/BT_01.png';
  })`);
  await page.touchscreen.tap(play.x, play.y);
  assert(await isPlayPressed(page));
});

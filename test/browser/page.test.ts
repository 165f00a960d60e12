/*
 * Checks how the page behaves around the game: loading progress, canvas size, turning the phone,
 * hiding the tab, the house card, messages and load errors. State is mostly read through valuesOf
 * from the global tidora, and hide imitates a change of tabs. Each test opens its own page, and
 * what has to be in place before the game's scripts run is installed as an init script. Sound that
 * is turned down is seen as a tiny volume such as 0.0001, not as 0.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { computer, openGame, phone, waitForWelcome } from './game.ts';

/**
 * The first two numbers are the pixels that the canvas holds, the last two its size on the page in
 * CSS pixels. They differ by the device's scale factor.
 */
const sizes = (page: Page) =>
  page.evaluate(`[canvas.width, canvas.height, canvas.getBoundingClientRect().width, canvas.getBoundingClientRect().height]`);

/** The values of these properties of `tidora`. */
const valuesOf = (page: Page, ...names: string[]) => page.evaluate(`${JSON.stringify(names)}.map((name) => tidora[name])`);

/**
 * Shadows document.hidden with a fixed value and sends the event by hand. The property must stay
 * configurable, or the next call could not define it again.
 */
const hide = (page: Page, hidden: boolean) =>
  page.evaluate(`
    Object.defineProperty(document, 'hidden', { value: ${hidden}, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));`);

test('the percentage counts up to 100 while everything loads, and then the game starts', async () => {
  const { page, errors } = await openGame(computer, (page) =>
    page.addInitScript(`
      texts = [];
      new MutationObserver(() => {
        const text = document.getElementById('progress_count')?.textContent;
        if (text && text !== texts.at(-1)) texts.push(text);
      }).observe(document, { subtree: true, childList: true, characterData: true });`),
  );
  await waitForWelcome(page);
  const texts = (await page.evaluate('texts')) as string[];
  assert.equal(texts.shift(), 'Loading...');
  // A text that is not a whole percentage gives no match and makes the test fail here.
  const counted = texts.map((text) => Number(/^(\d+)%$/.exec(text)![1]));
  assert.ok(counted.length > 10 && counted.at(-1) === 100);
  // Equality with a sorted copy means that the percentage never went back.
  assert.deepEqual(
    counted,
    counted.toSorted((a, b) => a - b),
  );
  assert.deepEqual(errors, []);
  const sizes = (await page.evaluate(`performance.getEntriesByType('resource').map((file) => file.transferSize)`)) as number[];
  assert.ok(sizes.length < 80, `the page loads ${sizes.length} files`);
  assert.ok(sizes.reduce((sum, size) => sum + size) < 6.5e6, 'the download should stay below 6.5 MB');
});

test('the canvas fits the window, and on a phone fills it', async () => {
  let page!: Page;
  // The expected numbers are the canvas width and height, then the displayed width and height. The
  // stage is 800 by 480, so a window of 1024 by 768 gives 1024 / 800 = 1.28 and 480 * 1.28 =
  // 614.4, of which the canvas holds 614. In the second case the height is the limit: 800 by 480,
  // doubled by the scale factor. The phone fills its wider screen instead of keeping that shape.
  for (const [options, expected] of [
    [computer, [1024, 614, 1024, 614.4]],
    [{ viewport: { width: 1000, height: 480 }, deviceScaleFactor: 2 }, [1600, 960, 800, 480]],
    [phone, [2560, 1440, 1280, 720]],
  ] as const) {
    ({ page } = await openGame(options));
    await waitForWelcome(page);
    const [width, height, ...display] = (await sizes(page)) as number[];
    assert.deepEqual([width, height, ...display.map((length) => Math.round(length * 10) / 10)], expected);
  }
  // An app around the page can choose another layout
  await page.evaluate(`tidora.makeResponsive(true, 'both', true, 1)`);
  // The last page opened is the phone's. Keeping the shape of the stage, its height of 720 allows
  // a scale of 720 / 480 = 1.5 and thus a width of 1200.
  await page.waitForFunction('canvas.clientWidth === 1200');
});

test('while a phone is held upright the game is silent and frozen, also right after loading', async () => {
  const { page } = await openGame({ ...phone, viewport: { width: 720, height: 1280 } });
  await waitForWelcome(page);
  // The first turn sets the size that the page already has, so it checks the state right after
  // loading. The later turns check that both changes can be repeated.
  for (const turn of ['upright', 'wide', 'upright again', 'wide again']) {
    const isWide = turn.startsWith('wide');
    await page.setViewportSize(isWide ? { width: 1280, height: 720 } : { width: 720, height: 1280 });
    await page.waitForSelector('#portraitHint', { state: isWide ? 'hidden' : 'visible' });
    assert.deepEqual(await valuesOf(page, 'lockGame', 'volume'), isWide ? [null, 1] : [1, 0.0001], turn);
  }
});

/** The number of calls of drawImage() within 200 milliseconds. */
const drawCalls = (page: Page) =>
  page.evaluate(`new Promise((resolve) => {
    const { drawImage } = CanvasRenderingContext2D.prototype;
    let count = 0;
    CanvasRenderingContext2D.prototype.drawImage = function (...how) {
      count++;
      drawImage.apply(this, how);
    };
    setTimeout(() => {
      CanvasRenderingContext2D.prototype.drawImage = drawImage;
      resolve(count);
    }, 200);
  })`) as Promise<number>;

test('a hidden page is silent, and a level then waits for a tap before it goes on', async () => {
  const { page } = await openGame({ viewport: { width: 800, height: 480 } }, (page) =>
    page.addInitScript(`
      AudioContext = class extends AudioContext {
        constructor(...options) {
          super(...options);
          globalThis.engine = this;
        }
      };`),
  );
  // Hides the page and shows it again, and returns the values seen in each state, the hidden one
  // first.
  const leaveAndReturn = async () => {
    const heard = [];
    for (const hidden of [true, false]) {
      await hide(page, hidden);
      heard.push(await valuesOf(page, 'muted', 'volume', 'active'));
    }
    return heard;
  };
  await leaveAndReturn();
  await waitForWelcome(page);
  assert.deepEqual(await valuesOf(page, 'muted', 'volume', 'active'), [false, 1, true], 'after a short absence while it loaded');
  assert.deepEqual(await leaveAndReturn(), [
    [true, 0.0001, false],
    [false, 1, true],
  ]);

  // The window is exactly as large as the stage, so stage positions can be clicked without
  // conversion: first Play, then the button that starts the level.
  await page.mouse.click(606, 307);
  await page.waitForFunction('tidora.levelInstruction');
  await page.waitForTimeout(500);
  await page.mouse.click(743, 425);
  await page.waitForFunction('tidora.currentStep');
  // Unlike on the welcome screen, the volume stays at 0.001 after the return, until the click on
  // #tap below brings it back to 1.
  assert.deepEqual(await leaveAndReturn(), [
    [true, 0.0001, false],
    [false, 0.001, true],
  ]);
  assert.equal(await drawCalls(page), 0, 'the game must not be painted while the picture of a pause covers it');
  await page.click('#tap');
  assert.deepEqual(await valuesOf(page, 'Paused', 'volume'), [false, 1]);
  assert.ok(await drawCalls(page));
  for (const [hidden, engine] of [
    [true, 'suspended'],
    [false, 'running'],
  ] as const) {
    // The audio engine itself must also stop and resume. That takes a moment, hence the wait for
    // its state.
    await hide(page, hidden);
    await page.waitForFunction(`engine.state === '${engine}'`, undefined, { timeout: 5000 });
  }
});

/** A small child's tap: two fingers, one of which slides. */
async function tapClumsily(page: Page): Promise<void> {
  const devtools = await page.context().newCDPSession(page);
  const fingers = [
    { x: 640, y: 360, id: 1 },
    { x: 700, y: 400, id: 2 },
  ];
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers });
  // The first finger slides from 640 to 660 and then 680 while the second stays where it is. Both
  // points are sent each time, and the empty list afterwards lifts both.
  for (const x of [660, 680])
    await devtools.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ ...fingers[0]!, x }, fingers[1]!] });
  await devtools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('the house card shows instead of a reward video and closes at a touch', async () => {
  const { page } = await openGame(phone);
  await waitForWelcome(page);
  await page.evaluate(`tidora.loadAd('rewardvideo', false)`);
  await page.waitForFunction('tidora.isRewardLoaded');
  await page.evaluate(`tidora.playAd('rewardvideo', 'levelup')`);
  // The game must be marked as busy and muted as soon as the call returns, before the card has
  // opened.
  assert.deepEqual(await valuesOf(page, 'isAdPlaying', 'muted'), [true, true]);
  await page.waitForSelector('.card.open');
  await tapClumsily(page);
  await page.waitForSelector('.card', { state: 'detached' });
  assert.deepEqual(await valuesOf(page, 'isAdPlaying', 'muted', 'volume'), [false, false, 1]);
});

test('while the game loads, a message that was shown twice closes with one tap, or when the connection is back', async () => {
  // The handler never answers, so the pictures stay pending and the game keeps loading for the
  // whole test.
  const { page } = await openGame(phone, (page) => page.route('**/images.bin*', () => {}));
  for (const end of [() => page.tap('.message button'), () => page.evaluate(`dispatchEvent(new Event('online'))`)]) {
    // Two calls in a row must not leave two messages: one tap or one event has to remove whatever
    // matches the selector.
    await page.evaluate('tidora.onOffline(), tidora.onOffline()');
    await page.waitForSelector('.message');
    await end();
    await page.waitForSelector('.message', { state: 'detached' });
  }
});

test('a page opened in a background tab starts in spite of few frames, and is silent until the tab is shown', async () => {
  // The page is hidden before its first script runs, and each animation frame comes at least 400
  // milliseconds late, like in a throttled tab. A start that needed many frames would run out of
  // time.
  const { page, errors } = await openGame(computer, (page) =>
    page.addInitScript(`
      Object.defineProperty(document, 'hidden', { value: true, configurable: true });
      const soon = requestAnimationFrame;
      requestAnimationFrame = (then) => setTimeout(soon, 400, then);`),
  );
  await waitForWelcome(page);
  assert.equal(await page.evaluate('tidora.currentScreen !== null'), true);
  assert.deepEqual(await valuesOf(page, 'muted', 'active'), [true, false]);
  await hide(page, false);
  assert.deepEqual(await valuesOf(page, 'muted', 'volume', 'active'), [false, 1, true]);
  assert.deepEqual(errors, []);
});

test('the console names a file that fails to load; the game starts if a sound is missing, but not if the manifest is', async () => {
  // The sound fails at every request here, not just once, so the game has to start without it.
  const { page, errors } = await openGame(computer, (page) => page.route('**/ClickSound.mp3', (route) => route.abort()));
  await waitForWelcome(page);
  assert.ok(errors.some((error) => error.includes('sounds/ClickSound.mp3')));

  const other = await openGame(computer, (page) => page.route('**/manifest.json*', (route) => route.fulfill({ status: 404 })));
  await other.page.waitForTimeout(300);
  assert.ok(other.errors.some((error) => error.includes('manifest.json')));
  // The manifest is refused each time as well, and without it the count must not even begin.
  assert.equal(await other.page.textContent('#progress_count'), 'Loading...');
});

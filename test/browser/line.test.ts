/*
 * Checks that loading survives a lost connection, once for the whole page and once for single
 * files. Both tests take something away while the page loads, and at the end use the list of
 * missing pictures to see that nothing needed is absent.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { computer, openGame, started } from './game.ts';

/** The pictures that the game lacks, but for two old faces of buttons that it never loads. */
const missing = (page: Page) =>
  page.evaluate(`[...tidora.images.values()].filter(({ id, source }) => !source && id !== 'fb' && id !== 'utube')`);

test('in a long tunnel the loading picture stays, and behind it all comes that was lost', async () => {
  const { page } = await openGame();
  // Waiting for 20 percent makes sure that the connection goes while loading is under way.
  await page.waitForFunction('parseInt(progress_count.textContent) >= 20');
  await page.context().setOffline(true);
  await page.waitForTimeout(9000);
  const reached = (await page.evaluate('parseInt(progress_count.textContent)')) as number;
  assert.ok(reached < 100, `${reached}%`);
  await page.context().setOffline(false);
  await started(page);
  assert.deepEqual(await missing(page), []);
});

test('each kind of file is asked for again', async () => {
  const lost = new Set<string>();
  const files = ['VersionInfo.js', 'manifest.json', 'Tidora.js', 'fredoka', 'ClickSound.mp3', 'images/_73.png'];
  const { page } = await openGame(computer, (page) =>
    page.route(/./, (route) => {
      // Finds the first listed name that occurs in the address and has not been refused yet, so
      // each name fails once and its next request goes through.
      const file = files.find((name) => route.request().url().includes(name) && !lost.has(name));
      if (!file) return route.continue();
      lost.add(file);
      return route.abort();
    }),
  );
  // The page may begin anew
  await page.waitForFunction('globalThis.tidora?.currentScreen');
  assert.equal(lost.size, files.length);
  assert.deepEqual(await missing(page), []);
  assert.equal(await page.evaluate(`document.fonts.check('600 20px Fredoka') && tidora.playSound('clickSound') !== null`), true);
});

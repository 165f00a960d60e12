/*
 * Disturbs the loading of the game in many ways and checks that it still reaches the welcome
 * screen with its pictures in place. Most tests install their routes or scripts in the callback of
 * openGame, which runs before the page is opened, so that even the first requests are affected.
 * The faults are mostly limited in number or time, because the page must recover by itself, by
 * asking again or by reloading. The other tests look at caching and at the memory that pictures
 * take up.
 */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import type { Page, Request } from 'playwright-core';
import { root, www } from '../../tools/folders.ts';
import { address, computer, openGame, phone, waitForWelcome } from './game.ts';
import { startTrainProxy } from './train.ts';

/** The pictures that have not loaded, except for two old images of buttons that the game never loads. */
const missing = (page: Page) =>
  page.evaluate(`[...tidora.images.values()].filter(({ id, source }) => !source && id !== 'fb' && id !== 'utube')`);

for (const [bytesBefore, isSilent] of [
  [2e6, false],
  [4e5, true],
] as const)
  test(`after the connection ${isSilent ? 'hangs' : 'breaks'}, the game starts once everything has loaded`, async () => {
    // The limit counts the bytes of all connections together. A connection that was lost stays
    // lost even after leave(), so the page has to open new ones to get the rest.
    const train = await startTrainProxy(address, bytesBefore, isSilent);
    // Makes the timeout for a silent connection five times as short
    const speedUp = `{ const now = performance.now.bind(performance); performance.now = () => 5 * now(); }`;
    const { page } = await openGame(computer, (page) => page.addInitScript(speedUp), train.address);
    // Resolves when the limit is reached, so the nine seconds below are spent wholly in the
    // tunnel.
    await train.tunnel;
    await page.waitForTimeout(9000);
    assert.notEqual(await page.textContent('#progress_count'), '100%');
    train.leave();
    await waitForWelcome(page);
    assert.deepEqual(await missing(page), []);
  });

test('no old file is used after an update: each address has a version, or the browser revalidates the file', async () => {
  const asked: Request[] = [];
  const { page } = await openGame(computer, async (page) => page.on('request', (request) => asked.push(request)));
  await waitForWelcome(page);
  // The first request is for the page itself, whose address has no version.
  for (const request of asked.slice(1)) {
    // Accepts a version in the query, a file in the shared folder, or a font with eight capitals
    // or digits before its ending. Any other request must carry a cache-control header, which the
    // browser sends when it revalidates.
    const hasVersion = /\?v=|\/shared\/|-[A-Z0-9]{8}\.woff2$/.test(request.url());
    assert(hasVersion || (await request.allHeaders())['cache-control'], request.url());
  }
});

test('each kind of file is requested again when it fails, also under the strict policy in the README', async () => {
  // Takes the policy straight from the README, from default-src up to the next backquote, so the
  // test follows the documented text.
  const [policy] = /default-src[^`]+/.exec(readFileSync(join(root, 'README.md'), 'utf8'))!;
  // Only the test itself needs eval
  const headers = { 'Content-Security-Policy': `${policy} 'unsafe-eval'` };
  const lost = new Set<string>();
  const files = ['VersionInfo.js', 'manifest.json', 'Tidora.js', 'fredoka', 'ClickSound.mp3', 'images.bin'];
  const { page } = await openGame(computer, (page) =>
    page.route(/./, (route) => {
      // The page is answered from the disk because the header has to be added to it. A reload is a
      // navigation too and gets the same policy.
      if (route.request().isNavigationRequest()) return route.fulfill({ path: join(www, 'index.html'), headers });
      const file = files.find((name) => route.request().url().includes(name) && !lost.has(name));
      if (!file) return route.continue();
      lost.add(file);
      return route.abort();
    }),
  );
  await waitForWelcome(page);
  // Equal sizes show that each listed name was requested and refused; a name that no address
  // contains would make this fail.
  assert.equal(lost.size, files.length);
  assert.deepEqual(await missing(page), []);
  assert.equal(await page.evaluate(`document.fonts.check('600 20px Fredoka') && tidora.playSound('clickSound') !== null`), true);
});

test('a style sheet and pictures named in index.html are requested again when they fail to load', async () => {
  const { page } = await openGame(computer, async (page) => {
    for (const file of ['preloader.css', 'portrait.png', 'Bg_Pause.jpg'])
      await page.route(`**/${file}*`, (route) => route.abort(), { times: 1 });
  });
  await waitForWelcome(page);
  const [margin, ...widths] = (await page.evaluate(`[
    getComputedStyle(document.body).margin,
    ...['#portraitHint img', '#blackpatch img'].map((picture) => document.querySelector(picture).naturalWidth),
  ]`)) as [string, ...number[]];
  // Browsers give the body a margin of 8 pixels by default, so 0px shows that the style sheet was
  // applied. A picture that failed to load has a natural width of 0.
  assert.equal(margin, '0px');
  assert(widths.every((width) => width > 0));
});

test('files that the game cannot start without are requested until they load, however often the server fails', async () => {
  // The manifest comes with status 200 but a body that is not JSON, so a successful status alone
  // must not count as loaded. Each file is answered wrongly eight times before the real one gets
  // through.
  const answers = [
    ['manifest.json', 200],
    ['Tidora.js', 503],
    ['preloader.css', 503],
  ] as const;
  const { page } = await openGame(computer, async (page) => {
    // At this event the page requests failed files at once, so the test need not wait
    await page.addInitScript(`setInterval(() => dispatchEvent(new Event('online')), 100)`);
    for (const [file, status] of answers)
      await page.route(`**/${file}*`, (route) => route.fulfill({ status, body: 'Back soon' }), { times: 8 });
  });
  await waitForWelcome(page);
  assert.equal(await page.evaluate('getComputedStyle(document.body).margin'), '0px');
});

for (const file of ['main.js', 'Tidora.js'])
  test(`the page reloads if ${file} does not match the other files, as during an update`, async () => {
    // An empty script loads without an error but defines nothing. It is served once, so the page
    // gets the real file after reloading.
    const { page } = await openGame(computer, (page) =>
      page.route(`**/${file}*`, (route) => route.fulfill({ contentType: 'text/javascript', body: '' }), { times: 1 }),
    );
    await waitForWelcome(page);
  });

test('the page does not reload while a child plays, even if one of its scripts is already from an update', async () => {
  // A script from another build loads its own copy of the shared files
  const body = readFileSync(join(www, 'ads.js'), 'utf8').replaceAll('.js"', '.js?new"');
  const { page } = await openGame(computer, async (page) => {
    // Timers run in a fifth of their time, so the 3.5 seconds of waiting below cover delays of up
    // to 17.5 seconds in the page.
    await page.addInitScript(`{ const later = setTimeout; setTimeout = (then, wait) => later(then, wait / 5); }`);
    await page.route('**/ads.js*', (route) => route.fulfill({ contentType: 'text/javascript', body }));
  });
  await waitForWelcome(page);
  // A reload would wipe out this global variable, so it serves as the mark that the page is still
  // the same one.
  await page.evaluate('isPlaying = true');
  await page.waitForTimeout(3500);
  assert.equal(await page.evaluate('isPlaying'), true);
});

test('the page reloads if main.js shares only some of its files with the other scripts, as during an update', async () => {
  const read = (file: string) => readFileSync(join(www, file), 'utf8');
  // Finds the shared script that mentions images.bin by its content, since its name is not fixed
  // here.
  const loader = readdirSync(join(www, 'shared')).find((name) => /js$/.test(name) && /images\.bin/.test(read(`shared/${name}`)))!;
  // With a query the browser treats the shared script as a different module and loads a second
  // copy of it. The other replacement changes the value that follows mainShared.
  const body = read('main.js')
    .replace(loader, `${loader}?new`)
    .replace(/(?<=mainShared:")\w+/, 'new');
  let asked = 0;
  // Only the first request gets the changed script, as asked is 0 just once; the reloaded page
  // receives the real one.
  const { page } = await openGame(computer, (page) =>
    page.route('**/main.js*', (route) => (asked++ ? route.continue() : route.fulfill({ contentType: 'text/javascript', body }))),
  );
  await waitForWelcome(page);
});

for (const file of ['VersionInfo.js', 'Tidora.js'])
  test(`when a busy server refuses ${file}, the page reloads only once the server is no longer busy`, async () => {
    let isBusy = false;
    let asked = 0;
    const { page } = await openGame(computer, async (page) => {
      // While the server is busy, requests for the page succeed and fail in turn, beginning with a
      // success. A page that reloaded right after one good answer would therefore run into the 503
      // and never show the welcome screen.
      await page.route(address, (route) =>
        isBusy && asked++ % 2 ? route.fulfill({ status: 503, body: 'Back soon' }) : route.continue(),
      );
      await page.route(
        `**/${file}*`,
        (route) => {
          // Refusing the script starts the busy time, which ends four seconds later.
          isBusy = true;
          setTimeout(() => (isBusy = false), 4000);
          return route.fulfill({ status: 503 });
        },
        { times: 1 },
      );
    });
    await waitForWelcome(page);
  });

test('a picture that is missing or damaged in images.bin is loaded from its own address', async () => {
  const whole = readFileSync(join(www, 'images.bin'));
  const spoilt = Buffer.from(whole);
  // The new id is as long as the old one, so the length of the list and the places of the pictures
  // after it stay valid.
  spoilt.write('"_7x"', spoilt.indexOf('"_73"'));
  // The file starts with four bytes that hold the length of a JSON list, little end first. The
  // list gives the id and byte length of each picture, and the last picture ends the file.
  const list = JSON.parse(whole.toString('utf8', 4, 4 + whole.readUInt32LE())) as [id: string, length: number][];
  const [last, length] = list[list.length - 1]!;
  spoilt.fill(0, spoilt.length - length);
  // The first answer breaks off after a million bytes, and the second is complete but spoilt in
  // two places.
  const answers = [whole.subarray(0, 1e6), spoilt];
  const single: string[] = [];
  const { page } = await openGame(computer, async (page) => {
    await page.route('**/images.bin*', (route) => route.fulfill({ body: answers.shift()! }));
    page.on('request', (request) => single.push(...(/images\/(\w+)/.exec(request.url())?.slice(1) ?? [])));
  });
  await waitForWelcome(page);
  // Only the renamed and the zeroed picture may be fetched singly; the cut first answer must not
  // lead to more such requests.
  assert.deepEqual(single.sort(), ['_73', last].sort());
  assert.deepEqual(await missing(page), []);
});

test('a phone keeps pictures at full size only if it shows them now or may soon, and all others at half size', async () => {
  const { page } = await openGame({ ...phone, viewport: { width: 800, height: 360 }, deviceScaleFactor: 3 });
  await waitForWelcome(page);
  const backgrounds = `['Step1BG', 'Bgyouwinnew1122'].map((id) => tidora.images.get(id).source.width)`;
  assert.deepEqual(await page.evaluate(backgrounds), [1200, 600]);
  await page.evaluate('tidora.createWinScreen()');
  // The change of sizes takes time, so this waits until the two backgrounds have swapped: the old
  // one halved, the new one full.
  await page.waitForFunction(`${backgrounds}.join() === '600,1200'`);
  const held = (await page.evaluate('tidora.memoryHeld()')) as number;
  assert.ok(held < 100e6, `the pictures take up ${held} bytes of memory`);
  assert.deepEqual(await missing(page), []);
});

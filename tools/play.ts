/**
 * Serves the current game for your browser. It plays by itself up to the point that you name, and then you go on. When you save a
 * source file, the page reloads and plays up to there again.
 *
 *     npm run play -- m_iceSpoon      up to the first touch for this wish
 *     npm run play -- kitchen         from the start of a room
 *     npm run play -- kitchen 366     up to this tick, as counted by `npm run film`
 *     --seed 7 --wait 200    as for `npm run film`    --save FILE    only saves a screenshot of that point
 */
import { mkdirSync, readFileSync, watch, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { openBrowser } from './browser.ts';
import { root, www } from './folders.ts';
import { buildGame } from './build.ts';
import { readRoom } from './play/rooms.ts';
import { serveSomewhere } from './serve.ts';

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: { seed: { type: 'string', default: '1' }, wait: { type: 'string', default: '20' }, save: { type: 'string' } },
});
const { room, rest } = readRoom(positionals);
const { save, ...habits } = options;

/** A separate folder, so that the game can be built or tested meanwhile. */
const folder = join(root, '.cache/play');

async function build(): Promise<void> {
  await buildGame(folder, { 'play-on': 'tools/play/on.ts' });
  const page = join(folder, 'index.html');
  // Changed sounds leave the page as it was. The time makes it differ, so that browsers reload it
  const script = `<script type="module" src="play-on.js?v=${Date.now()}"></script>`;
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', `${script}</body>`));
}

mkdirSync(folder, { recursive: true });
await build();
const address = `${await serveSomewhere([folder, www])}/?${new URLSearchParams({ level: `${room.level}`, until: rest[0] ?? '0', ...habits })}`;

if (save) {
  const browser = await openBrowser();
  const onPhone = { isMobile: true, hasTouch: true, userAgent: 'Android Chrome Safari' };
  const page = await browser.newPage({ viewport: { width: 800, height: 480 }, deviceScaleFactor: 2, ...onPhone });
  page.on('pageerror', (error) => console.error(String(error)));
  await page.goto(address);
  await page.waitForFunction(`document.title.includes('tick')`);
  await page.screenshot({ path: save });
  console.log(`${save}: ${await page.title()}`);
  await browser.close();
  process.exit();
}

console.log(`${room.name} plays at ${address}`);
let building = Promise.resolve();
let timer: NodeJS.Timeout;
for (const name of ['src', 'art', 'sounds'])
  watch(join(root, name), { recursive: true }, (_, file) => {
    // The build itself writes this list
    if (file?.endsWith('catalogue.ts')) return;
    clearTimeout(timer);
    timer = setTimeout(() => (building = building.then(build).catch(({ message }) => console.error(message))), 50);
  });

/**
 * Measures in a real browser what a player notices: how smoothly a room plays, how fast it responds to a touch, and how long
 * the first start takes on a slow connection.
 *
 *     npm run bench                all rooms
 *     npm run bench -- kitchen     one room, by its folder or its scene's symbol
 */
import { join } from 'node:path';
import { openBrowser } from './browser.ts';
import { fail } from './fail.ts';
import { root, www } from './folders.ts';
import { coldStart } from './bench/cold-start.ts';
import type { RoomFigures } from './bench/page.ts';
import { buildGame } from './build.ts';
import { findRoom, rooms } from './play/rooms.ts';
import { serveSomewhere } from './serve.ts';

const names = process.argv.slice(2);
const chosen = names.length ? names.map((name) => findRoom(name) ?? fail(`No room is called ${name}`)) : rooms;

const folder = join(root, '.cache/bench');
await buildGame(folder, { bench: 'tools/bench/page.ts' });
const address = await serveSomewhere([folder, www]);
const browser = await openBrowser(['--enable-precise-memory-info']);

let allPass = true;
function reportFigure(what: string, figure: number, limit: number, unit: string): void {
  allPass &&= figure <= limit;
  console.log(`${figure <= limit ? 'passes' : 'FAILS '}  ${what}: ${figure.toFixed(2)} ${unit} (at most ${limit})`);
}

const page = await browser.newPage();
await page.goto(address);
await page.waitForSelector('#preloader_pemma', { state: 'hidden', timeout: 120_000 });
await page.addScriptTag({ type: 'module', url: 'bench.js' });
for (const { name, level } of chosen) {
  const { paintTime, touchTime, garbage } = (await page.evaluate(`measureRoom(${level})`)) as RoomFigures;
  console.log(`\n${name}`);
  reportFigure('painting what has changed', paintTime, 0.6, 'of the time for a full repaint');
  reportFigure('finding what a touch hits', touchTime, 0.1, 'of the time for a full repaint');
  reportFigure('garbage per frame', garbage / 1000, 60, 'kB');
}
await page.close();

const { waitRatio, megabytes, pictureMemory } = await coldStart(browser, address);
console.log('\nthe first start, on a phone with 4 Mbit/s and a round trip of 100 ms');
reportFigure('until the welcome screen', waitRatio, 1, 'of the bare download time plus a start on a fast connection');
reportFigure('the whole download', megabytes, 5, 'MB');
reportFigure('memory used by pictures', pictureMemory, 100, 'MB');
process.exit(allPass ? 0 : 1);

/** Measures the stage and the start in a real browser and says whether the figures hold: `npm run bench`. */
import { build } from 'esbuild';
import { openBrowser } from '../test/browser/browser.ts';
import { coldStart } from './bench/cold-start.ts';

const { outputFiles } = await build({
  entryPoints: ['tools/bench/page.ts'],
  bundle: true,
  format: 'iife',
  target: 'es2022',
  write: false,
});
const browser = await openBrowser(['--js-flags=--expose-gc', '--enable-precise-memory-info']);
const page = await browser.newPage();
await page.setContent('<canvas width="800" height="480"></canvas>');
await page.addScriptTag({ content: outputFiles[0]!.text });
type Compared = { ours: number; bare: number; shown: number };
const told = (await page.evaluate('bench()')) as {
  single: Compared;
  double: Compared;
  scene: number;
  play: { bytesPerTick: number; longest: number };
};
const start = await coldStart(browser);
await browser.close();

const { single, double, scene, play } = told;
const lines: [what: string, figure: number, limit: number, unit: string][] = [
  [`a frame of ${single.shown} pictures, against their bare drawing`, single.ours / single.bare, 1.5, 'times'],
  ['twice the clips, against once', double.ours / single.ours, 2, 'times'],
  ['a new scene of 5,000 parts', scene, 50, 'ms'],
  ['left for the collector by a tick', play.bytesPerTick, 1000, 'bytes'],
  ['the longest frame in a minute of play', play.longest, 25, 'ms'],
  ['the welcome screen over 10 Mbit/s', start.seconds, 8, 's'],
  ['what the pictures hold in memory', start.held, 120, 'MB'],
  ['the whole download', start.megabytes, 9, 'MB'],
];
for (const [what, figure, limit, unit] of lines)
  console.log(`${figure <= limit ? 'holds ' : 'BROKEN'}  ${what}: ${figure.toFixed(2)} ${unit} (at most ${limit})`);
process.exit(lines.every(([, figure, limit]) => figure <= limit) ? 0 : 1);

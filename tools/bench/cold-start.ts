import type { Browser } from 'playwright-core';

/** Bytes a second on a weak line, and the milliseconds there and back. */
const weakLine = { speed: 4e6 / 8, latency: 100 };

export interface ColdStart {
  /**
   * How long the first visitor waits for the welcome screen on a weak line, against what her bytes need on it and what the same
   * start takes without any line, one after the other. A busy machine slows both.
   */
  readonly wait: number;
  readonly megabytes: number;
  /** What all pictures hold in a phone's memory then. */
  readonly held: number;
}

export async function coldStart(browser: Browser, address: string): Promise<ColdStart> {
  const work = await start(browser, address);
  const { seconds, bytes, held } = await start(browser, address, weakLine);
  return { wait: seconds / (bytes / weakLine.speed + work.seconds), megabytes: bytes / 1e6, held: held / 1e6 };
}

/** Opens the game on a phone that has never seen it. */
async function start(browser: Browser, address: string, line?: typeof weakLine) {
  const page = await browser.newPage({ viewport: { width: 800, height: 360 }, deviceScaleFactor: 3, isMobile: true });
  const devtools = await page.context().newCDPSession(page);
  let bytes = 0;
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await devtools.send('Network.enable');
  if (line) {
    const { speed, latency } = line;
    const conditions = { offline: false, latency, downloadThroughput: speed, uploadThroughput: speed };
    await devtools.send('Network.emulateNetworkConditions', conditions);
  }
  const before = performance.now();
  await page.goto(address);
  await page.waitForSelector('#preloader_pemma', { state: 'hidden', timeout: 180_000 });
  const seconds = (performance.now() - before) / 1000;
  const held = (await page.evaluate('tidora.memoryHeld()')) as number;
  await page.close();
  return { seconds, bytes, held };
}

import type { Browser } from 'playwright-core';

/** A slow connection: bytes per second, and milliseconds for a round trip. */
const slowConnection = { speed: 4e6 / 8, latency: 100 };

export interface ColdStart {
  /**
   * The time until the welcome screen on a slow connection, divided by the bare download time plus the time of a start at full
   * speed. It is a ratio because a busy machine slows both.
   */
  readonly waitRatio: number;
  readonly megabytes: number;
  /** Megabytes of memory that all pictures take up on a phone after the start. */
  readonly pictureMemory: number;
}

export async function coldStart(browser: Browser, address: string): Promise<ColdStart> {
  const fastStart = await start(browser, address);
  const { seconds, bytes, held } = await start(browser, address, slowConnection);
  return {
    waitRatio: seconds / (bytes / slowConnection.speed + fastStart.seconds),
    megabytes: bytes / 1e6,
    pictureMemory: held / 1e6,
  };
}

/** Opens the game on a phone with an empty cache. */
async function start(browser: Browser, address: string, connection?: typeof slowConnection) {
  const page = await browser.newPage({ viewport: { width: 800, height: 360 }, deviceScaleFactor: 3, isMobile: true });
  const devtools = await page.context().newCDPSession(page);
  let bytes = 0;
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await devtools.send('Network.enable');
  if (connection) {
    const { speed, latency } = connection;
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

import type { Browser } from 'playwright-core';

/** Bits a second on a weak line, and the milliseconds there and back. */
const line = { speed: 4e6, latency: 100 };

interface ColdStart {
  /** How long the first visitor waits for the welcome screen, against the time that its bytes alone take on such a line. */
  readonly wait: number;
  readonly megabytes: number;
  /** What all pictures hold in a phone's memory then. */
  readonly held: number;
}

export async function coldStart(browser: Browser, address: string): Promise<ColdStart> {
  const page = await browser.newPage({ viewport: { width: 800, height: 360 }, deviceScaleFactor: 3, isMobile: true });
  const devtools = await page.context().newCDPSession(page);
  let bytes = 0;
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await devtools.send('Network.enable');
  const throughput = line.speed / 8;
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: line.latency,
    downloadThroughput: throughput,
    uploadThroughput: throughput,
  });
  const start = performance.now();
  await page.goto(address);
  await page.waitForSelector('#preloader_pemma', { state: 'hidden', timeout: 120_000 });
  const seconds = (performance.now() - start) / 1000;
  const held = ((await page.evaluate('tidora.memoryHeld()')) as number) / 1e6;
  await page.close();
  return { wait: seconds / (bytes / throughput), megabytes: bytes / 1e6, held };
}

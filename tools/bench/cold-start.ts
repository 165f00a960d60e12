import type { AddressInfo } from 'node:net';
import type { Browser } from 'playwright-core';
import { buildAll } from '../build.ts';
import { serve } from '../serve.ts';

/** How long the first visitor waits for the welcome screen over 10 Mbit/s, how much she downloads, and what the pictures hold then. */
export async function coldStart(browser: Browser): Promise<{ seconds: number; megabytes: number; held: number }> {
  await buildAll();
  const server = await serve(0);
  const page = await browser.newPage();
  const devtools = await page.context().newCDPSession(page);
  let bytes = 0;
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await devtools.send('Network.enable');
  const throughput = 10e6 / 8;
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 0,
    downloadThroughput: throughput,
    uploadThroughput: throughput,
  });
  const start = performance.now();
  await page.goto(`http://localhost:${(server.address() as AddressInfo).port}/`);
  await page.waitForSelector('#preloader_pemma', { state: 'hidden' });
  const seconds = (performance.now() - start) / 1000;
  const held = ((await page.evaluate('tidora.memoryHeld()')) as number) / 1e6;
  await page.close();
  server.closeAllConnections();
  server.close();
  return { seconds, megabytes: bytes / 1e6, held };
}

import { chromium, type Browser } from 'playwright-core';

/** Starts a browser: on Linux the one that comes with the packages, elsewhere the Chrome that is there. */
export async function openBrowser(args: string[] = []): Promise<Browser> {
  if (process.platform !== 'linux') return chromium.launch({ channel: 'chrome', args });
  const { default: packed } = await import('@sparticuz/chromium');
  return chromium.launch({ executablePath: await packed.executablePath(), args });
}

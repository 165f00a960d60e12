import { chromium, type Browser } from 'playwright-core';

/** Starts a browser: on Linux the one from the npm packages, elsewhere the installed Chrome. */
export async function openBrowser(args: string[] = []): Promise<Browser> {
  if (process.platform !== 'linux') return chromium.launch({ channel: 'chrome', args });
  const { default: packed } = await import('@sparticuz/chromium');
  return chromium.launch({ executablePath: await packed.executablePath(), args });
}

/** Opens the built game in a browser, as a player would. */
import type { AddressInfo } from 'node:net';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { after, afterEach } from 'node:test';
import { serve } from '../../tools/serve.ts';
import { openBrowser } from '../../tools/browser.ts';

const server = await serve(0);
export const address = `http://localhost:${(server.address() as AddressInfo).port}/`;
const browser = await openBrowser();

const pages: Page[] = [];

afterEach(async () => {
  for (const page of pages.splice(0)) await page.close();
});
after(async () => {
  await browser.close();
  server.closeAllConnections();
  server.close();
});

export const computer = { viewport: { width: 1024, height: 768 } };
export const phone = {
  viewport: { width: 1280, height: 720 },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
  userAgent: 'Android Chrome Safari',
};

/** `before` may prepare the page; errors on its console end up in `errors`. */
export async function openGame(
  options: BrowserContextOptions = computer,
  before: (page: Page) => Promise<unknown> = async () => {},
  from = address,
) {
  const page = await browser.newPage(options);
  pages.push(page);
  const errors: string[] = [];
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on('pageerror', (error) => errors.push(String(error)));
  await before(page);
  await page.goto(from);
  return { page, errors };
}

/** Waits for the welcome screen. While the page reloads, or the server refuses it, there is no loading picture at all. */
export const waitForWelcome = (page: Page) =>
  page.waitForFunction(`document.querySelector('#preloader_pemma')?.style.display === 'none'`, undefined, { timeout: 60_000 });

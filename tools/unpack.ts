/** Unpacks the browser before the tests start: they run in parallel, and some would find it half unpacked. */
import { openBrowser } from './browser.ts';

await (await openBrowser()).close();

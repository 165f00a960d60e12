/** Unpacks the browser before the tests begin: several that start side by side would find it half written. */
import { openBrowser } from './browser.ts';

await (await openBrowser()).close();

import { join } from 'node:path';

export const root = join(import.meta.dirname, '..');
/** All that a web server or an app needs. */
export const www = join(root, 'www');
/** What was made once and need not be made again. */
export const cache = join(root, '.cache');

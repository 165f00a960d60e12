import { join } from 'node:path';

export const root = join(import.meta.dirname, '..');
/** Everything that a web server or an app needs. */
export const www = join(root, 'www');
/** Results of earlier builds, for reuse. */
export const cache = join(root, '.cache');

/** Replaces the app's container in a plain browser, by means of the browser's own events. */
import { noConnection, type AppContainer } from './container.ts';

export function standIn(): AppContainer {
  return {
    ready: Promise.resolve(),
    on(event, handler) {
      if (event === 'offline' || event === 'online') addEventListener(event, handler);
      else document.addEventListener('visibilitychange', () => document.hidden === (event === 'pause') && handler());
      // The page may have been opened in a background tab
      if (event === 'pause' && document.hidden) handler();
    },
    network: {
      get connection() {
        return navigator.onLine ? 'unknown' : noConnection;
      },
    },
  };
}
